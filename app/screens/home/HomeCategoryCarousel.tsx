/*
 * Draws a brand's categories as tiles, each a round picture with its title below. useCmsItems
 * makes the items from the CMS component and engageData, and a press on a tile tracks it, opens
 * its link and reports the title and index as a press on the home page. Sizes come from a style
 * sheet worked out per brand, while the font comes from the theme.
 */
import type { EngageData } from "../../cms/placements";
import { bannerPressed, HOME, open, press, track } from "../../cms/press";
import { BannerText } from "../../cms/widgets/BannerText";
import { SectionGate } from "../../cms/widgets/SectionGate";
import { TileList } from "../../cms/widgets/TileList";
import { useCmsItems } from "../../cms/widgets/useCmsItems";
import { Picture } from "../../components/Picture";
import type { BrandKey } from "../../config/brandKeys";
import { useBrandState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import type { AemComponent } from "../../utils/cms";

type Props = { carouselData?: AemComponent; engageData?: EngageData };

/** The brand's categories, above all that its home page has. */
export function HomeCategoryCarousel({ carouselData = {}, engageData }: Props) {
  const { selectedApp } = useBrandState();
  const { fonts } = useAppTheme();
  const { items } = useCmsItems(carouselData, engageData, { meanwhile: "own" });
  const styles = homeCategoryCarouselStyle(selectedApp);
  // BannerText gets two colours: this one in its style, and the item's own titleColor as a prop.
  const color = selectedApp === "tlm" ? themeColors.tlm_navy_blue : themeColors.textBlack3;
  return (
    <SectionGate of={carouselData}>
      <TileList
        items={items}
        style={styles.flatlistContainer}
        tileStyle={styles.itemContainer}
        onPress={(item, index) =>
          press(
            track(item),
            open(item.targetLink),
            bannerPressed({ name: item.title, index, on: HOME }),
          )
        }
      >
        {({ appImage, title, titleColor }) => (
          <>
            <Picture source={appImage} priority="high" style={styles.itemImage} />
            <BannerText
              color={titleColor}
              style={[styles.itemName, { color, fontFamily: fonts.category }]}
            >
              {title}
            </BannerText>
          </>
        )}
      </TileList>
    </SectionGate>
  );
}

/**
 * Without a brand each comparison fails and the defaults hold: a tile of 0.2 W, a picture of 0.17
 * W, and a name of size 11 on a line of 20.
 */
const homeCategoryCarouselStyle = sheet((brand?: BrandKey) => {
  // These three brands start at 9 instead of 22, have padding above and below the list, and set
  // the name 8 below the picture on a line of 12 instead of 20.
  const isTight = brand === "tlm" || brand === "ql" || brand === "znr";
  // Must stay below the tile's width. With W at 400, "ql" has a picture of 72 in a tile of 80, and
  // "tlm" one of 68 in a tile of 72.
  const diameter = W * (brand === "ql" ? 0.18 : 0.17);
  return {
    flatlistContainer: {
      paddingStart: isTight ? 9 : 22,
      paddingTop: isTight ? 5 : 0,
      paddingBottom: isTight ? 10 : 0,
    },
    itemContainer: {
      width: W * (brand === "tlm" ? 0.18 : 0.2),
      alignItems: "center",
      paddingTop: 7,
      marginEnd: 7,
    },
    itemImage: {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      backgroundColor: themeColors.placeholder,
    },
    itemName: {
      marginTop: isTight ? 8 : 0,
      fontSize: brand === "ql" || brand === "znr" ? 12 : 11,
      lineHeight: isTight ? 12 : 20,
      letterSpacing: brand === "tlm" ? 0.5 : undefined,
      textAlign: "center",
    },
  };
});
