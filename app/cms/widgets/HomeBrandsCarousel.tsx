/*
 * Shows a heading and a grid of brands, each a square picture with a logo below it. TileList lays
 * out the entries and hands back the pressed one, whose link is then opened; no report is sent
 * from here. Without carouselData an empty object stands in, which leaves the grid with no
 * entries.
 */
import { StyleSheet, View } from "react-native";
import { Picture } from "../../components/Picture";
import { useAppTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import type { AemComponent, AemItem } from "../../utils/cms";
import { open, press } from "../press";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import { SectionGate } from "./SectionGate";
import { TileList } from "./TileList";

type Props = { carouselData?: AemComponent };

/** Other brands of the house, two to a row. */
export function HomeBrandsCarousel({ carouselData = {} }: Props) {
  const { colors } = useAppTheme();
  // The cast only tells the compiler about brandLogo; nothing checks it at run time, so it stays
  // optional.
  const brands = (carouselData.data ?? []) as (AemItem & { brandLogo?: string })[];
  // Leaves room for two tiles: with W = 375 a picture is 161.25 wide, or 171.25 with the tile's
  // padding, and two take 342.5.
  const side = W * 0.43;
  return (
    <SectionGate of={carouselData}>
      <View style={styles.container}>
        <BannerText isHeading style={[styles.trendingStyle, { color: colors.mainText }]}>
          {carouselData.sectionHeader}
        </BannerText>
        <TileList
          items={brands}
          layout="grid"
          tileStyle={styles.itemContainer}
          onPress={({ targetLink }) => press(open(targetLink))}
        >
          {({ appImage, brandLogo }) => (
            <>
              <Picture source={usable(appImage)} style={{ width: side, height: side }} />
              <Picture source={usable(brandLogo)} fit="contain" style={styles.itemLogo} />
            </>
          )}
        </TileList>
      </View>
    </SectionGate>
  );
}

/**
 * The logo box has the same size on all screens, and the logo is fitted whole into it.
 */
const styles = StyleSheet.create({
  container: { paddingVertical: 15 },
  trendingStyle: {
    marginHorizontal: 20,
    marginBottom: 10,
    fontFamily: themeFonts.kaiseitokuminRegular,
    fontSize: 18,
    lineHeight: 26,
  },
  itemContainer: { alignItems: "center", paddingVertical: 10, paddingHorizontal: 5 },
  itemLogo: { width: 100, height: 50, backgroundColor: themeColors.transparent },
});
