/*
 * Builds the sheets of two category carousels from a brand key. The first looks its figures up in
 * a table with a default row, while the second compares brands inline and also accepts a font.
 * Tile and picture sizes are fractions of `W`, so they scale with it, while margins and type sizes
 * are fixed.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/**
 * `width` and `image` are fractions of `W`: at 400 a default tile is 80 wide around a circle of
 * 68. `isTight` switches the line height and the paddings together.
 */
const OTHERS = { width: 0.2, image: 0.17, font: f.openSansRegular, fontSize: 11, isTight: false };
const TILES: { readonly [brand: string]: typeof OTHERS } = {
  tlm: { ...OTHERS, width: 0.18, font: f.avenir_next_lt_pro_semibold, isTight: true },
  ql: { ...OTHERS, image: 0.18, font: f.roboto_condensed_regular, fontSize: 12, isTight: true },
  znr: { ...OTHERS, font: f.din_nextlt_pro_medium, fontSize: 12, isTight: true },
};

export const homeCategoryCarouselStyle = sheet((brand?: string) => {
  // No brand becomes an empty key, which has no row, and so ends at `OTHERS` like any unlisted
  // brand.
  const { width, image, font, fontSize, isTight } = TILES[brand ?? ""] ?? OTHERS;
  const isTLM = brand === "tlm";
  return {
    itemContainer: { width: W * width, alignItems: "center", paddingTop: 7, marginEnd: 7 },
    itemImage: { ...circle(W * image), backgroundColor: c.placeholder },
    itemName: {
      marginTop: isTight ? 8 : 0,
      fontFamily: font,
      fontSize,
      lineHeight: isTight ? 12 : 20,
      letterSpacing: isTLM ? 0.5 : 0,
      textAlign: "center",
      color: isTLM ? c.tlm_navy_blue : c.textBlack3,
    },
    flatlistContainer: {
      paddingStart: isTight ? 9 : 22,
      paddingTop: isTight ? 5 : 0,
      paddingBottom: isTight ? 10 : 0,
    },
  };
});

export const homeCategoryCarouselnqStyle = sheet((brand?: string, fontFamily?: string) => {
  const isGR = brand === "gr";
  // Picks a circle for the picture instead of a slightly tall oval. The size for `gr` is spread
  // after both and replaces them: at a `W` of 400 it is 112 by 84 with corners of 4.
  const isRound = brand === "bn" || brand === "nq";
  const name: TextStyle = { fontFamily: fontFamily ?? f.interMedium, textAlign: "center" };
  return {
    container: { marginTop: isGR ? 30 : 0, marginBottom: isGR ? 50 : 0 },
    grContainer: { marginTop: 0, textAlign: "center", ...(fontFamily && { fontFamily }) },
    dots: { marginBottom: isGR ? 0 : 20 },
    animatedContainer: { paddingStart: 10, paddingBottom: brand === "bn" ? 0 : 20 },
    imageContainergr: {
      ...(isRound
        ? circle(W * 0.17)
        : { width: W * 0.19, height: W * 0.2, borderRadius: W * 0.095 }),
      ...(isGR && { width: W * 0.28, height: W * 0.21, borderRadius: 4 }),
      backgroundColor: c.placeholder,
    },
    itemContainerBN: { width: W * 0.21, alignItems: "center", paddingVertical: 5 },
    itemContainerGR: { alignItems: "center", marginEnd: 10, paddingVertical: 5 },
    subtitleBN: { ...name, marginTop: 10, fontSize: 10, lineHeight: 12, color: c.bn_night_blue },
    subtitleGR: {
      ...name,
      marginTop: 7,
      fontSize: 12,
      textTransform: "capitalize",
      color: c.black,
    },
  };
});
