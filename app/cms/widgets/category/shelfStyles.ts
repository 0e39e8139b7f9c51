/*
 * Styles for shelves of labels and their products, in one sheet built from the brand's fonts and
 * colours. The first group is for a card with a banner, a pair of half-width pictures and a
 * button; the second is for large pictures with a counter and a name. Sizes follow the screen
 * width W, so the proportions hold on every phone.
 */
import { StyleSheet } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { button, centred, text, upper } from "../parts/shapes";

/**
 * Fonts come before colours here, the reverse of most sheets in this folder. On a screen 400 wide
 * the card is 365, the banner 176 high and the half pictures 216 high. The negative top margin
 * pulls the pair 32 up over what stands above it, so changing the banner's height or padding
 * shifts what it covers.
 */
export const clListStyle = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  shelf: { marginVertical: 20 },

  card: { width: W - 35, alignSelf: "center" },
  labelBanner: { height: W * 0.44, alignItems: "center", gap: 8, paddingTop: 23, borderRadius: 2 },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: c.transparentBlack3 },
  logo: { width: 60, height: 60, backgroundColor: c.fullTransparent },
  labelName: centred(fonts.font1, 18, c.white, { ...upper, lineHeight: 26 }),
  pair: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginTop: -32,
    marginHorizontal: 23,
  },
  half: { width: "48%" },
  halfPicture: { height: W * 0.54, borderRadius: 4 },
  halfName: centred(fonts.font1, 14, colors.primary, {
    width: "80%",
    minHeight: 40,
    alignSelf: "center",
    marginTop: 8,
    lineHeight: 20,
  }),
  shopAll: {
    ...button(undefined, 4),
    width: "65%",
    alignSelf: "center",
    marginVertical: 12,
    borderWidth: 1,
    borderColor: colors.mainText,
  },
  shopAllText: centred(fonts.font1, 12, colors.mainText),
  dotStyle: { width: 5, height: 5 },

  large: { height: W, borderRadius: 4 },
  mainContainer: { marginHorizontal: 20 },
  page: { marginHorizontal: 38 },
  row: { flexDirection: "row", alignItems: "center", marginTop: 8 },
  counter: text(f.oswaldMedium, 16, colors.mainText, { flex: 1 }),
  total: { fontFamily: f.oswaldRegular },
  name: text(fonts.font1, 21, c.black, { flex: 1, lineHeight: 28 }),
}));
