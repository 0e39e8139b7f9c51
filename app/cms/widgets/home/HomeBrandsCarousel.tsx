/*
 * Shows a heading and a grid of brand tiles, each a square picture with a logo under it. The
 * entries of the CMS section go to `TileList`, which calls back with an item to draw its content
 * or to handle a press. A press only opens the item's link; unlike the other home sections, no
 * banner report goes with it.
 */
import { View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import type { BrandColors } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { open, press } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { SectionGate } from "../parts/SectionGate";
import { TileList } from "../parts/TileList";

type Props = { carouselData?: AemComponent };

/** Other brands of the house, two to a row. */
export function HomeBrandsCarousel({ carouselData = {} }: Props) {
  // The sheet needs colours alone, since the heading's font is a fixed one from the theme.
  const s = homeBrandsCarouselstyle(useAppTheme().colors);
  // The cast adds `brandLogo`, which the general item type lacks. It checks nothing at run time,
  // so the field stays optional and passes through `usable` before it is drawn. A section without
  // data gives an empty list.
  const brands = (carouselData.data ?? []) as (AemItem & { brandLogo?: string })[];
  return (
    <SectionGate of={carouselData}>
      <View style={s.container}>
        <BannerText isHeading style={s.trendingStyle}>
          {carouselData.sectionHeader}
        </BannerText>
        <TileList
          items={brands}
          layout="grid"
          tileStyle={s.itemContainer}
          onPress={({ targetLink }) => press(open(targetLink))}
        >
          {({ appImage, brandLogo }) => (
            <>
              <Picture source={usable(appImage)} style={s.itemImage} />
              <Picture source={usable(brandLogo)} fit="contain" style={s.itemLogo} />
            </>
          )}
        </TileList>
      </View>
    </SectionGate>
  );
}

/**
 * A picture is 0.43 of the page's width, so two with their padding of 5 at each side fit: on a
 * page 390 wide, 2 × 177.7 = 355.4. The logo's box is fixed at 100 by 50, and with "contain" a
 * logo keeps its proportions: one of 200 by 50 is drawn 100 by 25.
 */
const homeBrandsCarouselstyle = sheet((colors: BrandColors) => ({
  container: { paddingVertical: 15 },
  trendingStyle: {
    marginHorizontal: 20,
    marginBottom: 10,
    fontFamily: themeFonts.kaiseitokuminRegular,
    fontSize: 18,
    lineHeight: 26,
    color: colors.mainText,
  },
  itemContainer: { alignItems: "center", paddingVertical: 10, paddingHorizontal: 5 },
  itemImage: { width: W * 0.43, height: W * 0.43, backgroundColor: colors.placeholder },
  itemLogo: { width: 100, height: 50, backgroundColor: themeColors.transparent },
}));
