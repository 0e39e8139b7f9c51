/*
 * Draws the looping picture pager of the monogram product page and lays pulsing plus marks over
 * its first picture. The pictures come from the page's product record and are wrapped once into a
 * list that feeds both the pager and the gallery, so an index means the same picture in both. A
 * press on a picture opens the gallery there; a press on a mark opens the editor with that mark's
 * placement and then reports the click.
 */
import { View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { type MovingStyle, MovingView } from "../../../components/layout/MovingView";
import { Pager } from "../../../components/layout/Pager";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { getMonogramProductImagePath } from "../../../utils/catalogue/images";
import { usePage } from "../../productPage/page";
import { pageClick } from "../../productPage/reports";
import { placementsOf } from "../editor/design";
import { styles } from "./styles";
import { useOpenEditor } from "./useOpenEditor";

/**
 * Both numbers are fractions of the width W, the top one too. They place the corner of the
 * 75-point box of `styles.mark`, not its middle: were W 400, the shirt spot would be top 232, left
 * 168, with the disc centred 37.5 further down and right.
 */
const at = (top: number, left: number) => ({ top: top * W, left: left * W });
const SPOTS = { shirt: at(0.58, 0.42), chest: at(0.5, 0.5), sleeve: at(0.53, 0.73) };

/**
 * Without a `from`, the halo starts from its own style, at opacity 0.6 and full size. It grows
 * from 30 to 57 points while it fades, which still fits the 75-point mark.
 */
const PULSE: MovingStyle = {
  animationName: { to: { opacity: 0, transform: [{ scale: 1.9 }] } },
  animationDuration: "1600ms",
  animationIterationCount: "infinite",
};

/** One mark for each place on the garment that takes a monogram. */
function PlusMarks() {
  const { pdpData } = usePage();
  const openEditor = useOpenEditor();
  const isShirt = pdpData.ParentCategoryName === "Shirts";
  return placementsOf(pdpData).map(({ Placement, Position }, index) => {
    // On shirts the first placement listed is the main one; on other garments it is the one at
    // position "4", the same number `useOpenEditor` falls back on. The rest share the single
    // sleeve spot, so a further placement would need a spot of its own.
    const isMain = isShirt ? index === 0 : Position === "4";
    const enter = () => {
      openEditor(Placement);
      pageClick(ADOBE_LINK_NAME.MONOGRAM_PLUS);
    };
    return (
      <Touch
        key={Placement}
        label={`Monogram on the ${Placement.toLowerCase()}`}
        onPress={enter}
        style={[styles.mark, isMain ? SPOTS[isShirt ? "shirt" : "chest"] : SPOTS.sleeve]}
      >
        <MovingView style={[styles.disc, styles.halo, PULSE]} />
        <View style={styles.disc}>
          <Icon name="IC_PLUS" size={16} color={themeColors.white} />
        </View>
      </Touch>
    );
  });
}

/** The product's pictures, each whole. */
export function MonogramPDPMedia() {
  const { ProductID: productId, Name, Media } = usePage().pdpData;
  const { productSize, selectedPdpApp: brandKey } = usePDPState();
  const { colors } = usePdpTheme();
  const media = (Media?.Images ?? []).map((image) => ({ type: "image", media: image }) as const);
  // Without pictures there is neither pager nor marks. The return has to stay below the hooks,
  // which must run on each render.
  if (media.length === 0) return null;
  const openGallery = (index: number) =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY, {
      productId,
      brandKey,
      media,
      index,
    });
  // The marks are siblings drawn after the picture's Touch, so they lie on top and their press
  // does not open the gallery. They wait until the page has sizes, and the pager's copies of the
  // first picture go without them. Labels count from one: index 0 of 4 reads "Enlarge picture 1 of
  // 4".
  return (
    <Pager
      data={media}
      loop
      showArrows
      arrowColor={themeColors.gray_swiper}
      previousStyle={styles.arrow}
      nextStyle={styles.arrow}
      dotsStyle={[styles.dots, { backgroundColor: colors.pdpSwiperBackground }]}
      dotStyle={[styles.dot, { backgroundColor: colors.pdpSwiperDot }]}
      activeDotStyle={{ backgroundColor: colors.pdpSwiperActiveDot }}
      renderItem={({ media: { ID, Extension } }, index, _, isCopy) => (
        <>
          <Touch
            label={`Enlarge picture ${index + 1} of ${media.length}`}
            onPress={() => openGallery(index)}
          >
            <Picture
              source={getMonogramProductImagePath(productId, ID, Extension, 500)}
              fit="contain"
              priority={index === 0 ? "high" : "normal"}
              label={Name}
              style={styles.picture}
            />
          </Touch>
          {index === 0 && !isCopy && productSize.length > 0 && <PlusMarks />}
        </>
      )}
    />
  );
}
