/*
 * Draws a row of category tiles, a picture with a name below, that scrolls freely or snaps page by
 * page. useCmsItems makes the tiles from the CMS component and the engage data. The brand and
 * isMicrosite then decide on paging, heading, dots and measures. While a paged row scrolls, its
 * offset sets the page state, which picks the dark dot. A press tracks the item, opens its link
 * and reports a banner named after the section heading.
 */
import { useState } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import { Picture } from "../../components/Picture";
import type { BrandKey } from "../../config/brandKeys";
import { useBrandTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import type { AemComponent } from "../../utils/cms";
import type { EngageData } from "../placements";
import { bannerPressed, HOME, open, press, track } from "../press";
import { BannerText } from "./BannerText";
import { SectionGate } from "./SectionGate";
import { TileList } from "./TileList";
import { useCmsItems } from "./useCmsItems";

type Props = {
  carouselData?: AemComponent;
  engageData?: EngageData;
  /** Microsites head it, and all but Brenvik's turn it page by page. */
  isMicrosite?: boolean;
  /**
   * Takes the place of the theme's category font in the tile names; the heading doesn't use it.
   */
  fontFamily?: string;
  icid?: string;
};

/**
 * The dots to draw, three whatever the number of tiles. Each number is compared with the page
 * state to find the current one.
 */
const PAGES = [0, 1, 2];

/** A brand's categories in a row. Most brands pin it above all else that their home page has. */
export function HomeCategoryCarousel({
  carouselData = {},
  engageData,
  isMicrosite = false,
  fontFamily,
  icid,
}: Props) {
  const { selectedApp, selectedBrand, fonts } = useBrandTheme();
  const { items } = useCmsItems(carouselData, engageData, { meanwhile: "own" });
  // Rounded up from the scroll offset, so a last page that is only partly filled still counts:
  // with W = 375 a row that ends at 500 gives 500 / 375, rounded up to 2. Offset and width lose
  // their fractions first, as otherwise an offset a hair over one page would already give 2. A
  // small pull before the start gives -0, which equals 0, so the first dot stays dark.
  const [page, setPage] = useState(0);
  const { sectionHeader } = carouselData;
  // \"gr\" is paged outside microsites too. The heading has a wider condition than the dots: a
  // \"bn\" microsite shows it although its row scrolls freely.
  const isPaged = selectedApp === "gr" || (isMicrosite && selectedApp !== "bn");
  const styles = homeCategoryCarouselStyle(selectedApp as BrandKey | undefined, isMicrosite);
  // Drops the heading and dots along with the empty row. It must stay below the hooks, which React
  // needs to run on each render.
  if (items.length === 0) return null;
  return (
    <SectionGate of={carouselData}>
      <View style={styles.container}>
        {(isPaged || isMicrosite) && (
          <BannerText
            isHeading
            style={[selectedBrand?.brand_style.homepage.sectionHeading as TextStyle, dots.heading]}
          >
            {sectionHeader}
          </BannerText>
        )}
        <TileList
          items={items}
          style={styles.list}
          tileStyle={styles.tile}
          scroll={
            isPaged && {
              snapToInterval: W,
              decelerationRate: "fast",
              scrollEventThrottle: 100,
              // The last page is seldom a whole one.
              onScroll: ({ nativeEvent }) =>
                setPage(Math.ceil(Math.floor(nativeEvent.contentOffset.x) / Math.floor(W))),
            }
          }
          onPress={(item, index) =>
            press(
              track(item),
              open(item.targetLink),
              bannerPressed({
                name: item.title,
                widget: sectionHeader?.toLowerCase(),
                index,
                icid,
                on: HOME,
              }),
            )
          }
        >
          {({ appImage, title, titleColor }) => (
            <>
              <Picture source={appImage} priority="high" style={styles.image} />
              <BannerText
                color={titleColor}
                style={[styles.name, { fontFamily: fontFamily ?? fonts.category }]}
              >
                {title}
              </BannerText>
            </>
          )}
        </TileList>
        {isPaged && (
          <View aria-hidden style={dots.row}>
            {PAGES.map((at) => (
              <View key={at} style={[dots.dot, at === page && dots.current]} />
            ))}
          </View>
        )}
      </View>
    </SectionGate>
  );
}

const homeCategoryCarouselStyle = sheet((brand: BrandKey | undefined, isMicrosite: boolean) => {
  // isTight and isBlue never hold together, so the order in which the choices below test them
  // doesn't matter. A brand in no group, or none at all, falls through to the last value of each
  // choice.
  const isTight = brand === "tlm" || brand === "ql" || brand === "znr";
  const isBlue = brand === "bn" || brand === "nq";
  const isGR = brand === "gr";
  const isLarge = isMicrosite && !isBlue;
  // The order of the tests counts: a \"gr\" microsite is also isLarge, but must keep its own
  // width. With W = 375 the widths are 105 for \"gr\", 71.25 for large ones, 67.5 for \"ql\" and
  // 63.75 for the rest. \"gr\" gets a height of 78.75 and slightly rounded corners; for the others
  // the height equals the width and the radius is half of it, which makes a circle.
  const width = W * (isGR ? 0.28 : isLarge ? 0.19 : brand === "ql" ? 0.18 : 0.17);
  return {
    container: { marginTop: isGR ? 30 : 0, marginBottom: isGR ? 50 : 0 },
    list: {
      paddingStart: isTight ? 9 : isGR || isBlue ? 10 : 22,
      paddingTop: isTight ? 5 : 0,
      paddingBottom: isTight || isBlue ? 10 : 0,
    },
    tile: {
      width: isGR || isLarge ? undefined : W * (brand === "tlm" ? 0.18 : isBlue ? 0.21 : 0.2),
      alignItems: "center",
      paddingTop: 7,
      marginEnd: isGR ? 10 : isBlue ? 0 : 7,
    },
    image: {
      width,
      height: isGR ? W * 0.21 : width,
      borderRadius: isGR ? 4 : width / 2,
      backgroundColor: c.placeholder,
    },
    name: {
      marginTop: isGR ? 7 : isTight || isBlue ? 8 : 0,
      fontSize: isGR || brand === "ql" || brand === "znr" ? 12 : isBlue ? 10 : 11,
      lineHeight: isTight || isBlue ? 12 : 20,
      letterSpacing: brand === "tlm" ? 0.5 : undefined,
      textTransform: isGR ? "capitalize" : undefined,
      textAlign: "center",
      color: brand === "tlm" ? c.tlm_navy_blue : isBlue ? c.bn_night_blue : c.textBlack3,
    },
  };
});

/**
 * The heading comes after the brand's own heading style in the list, so its top margin and
 * alignment win over the brand's. In the same way, current only recolours a dot because it follows
 * the base style.
 */
const dots = StyleSheet.create({
  heading: { marginTop: 0, textAlign: "center" },
  row: { flexDirection: "row", justifyContent: "center", gap: 10, marginTop: 13 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: c.textGray1 },
  current: { backgroundColor: c.black },
});
