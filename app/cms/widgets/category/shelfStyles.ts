import { StyleSheet } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { button, centred, text, upper } from "./shapes";

export const clListStyle = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  shelf: { marginVertical: 20 },

  card: { width: W - 35, alignSelf: "center" },
  labelBanner: { height: W * 0.44, alignItems: "center", justifyContent: "center", gap: 8 },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: c.transparentBlack3 },
  logo: { width: 60, height: 60, backgroundColor: c.fullTransparent },
  labelName: centred(fonts.font1, 18, c.white, upper),
  pair: { flexDirection: "row", justifyContent: "space-between", marginTop: 12 },
  half: { width: "48%" },
  halfPicture: { height: W * 0.54 },
  halfName: centred(fonts.font2, 12, colors.mainText, { marginTop: 8, height: 36, lineHeight: 18 }),
  shopAll: {
    ...button(undefined, 5),
    width: "65%",
    alignSelf: "center",
    marginVertical: 12,
    borderWidth: 1,
  },
  shopAllText: centred(fonts.font1, 12, colors.mainText),
  dotStyle: { width: 5, height: 5 },

  large: { height: W, borderRadius: 4 },
  page: { marginHorizontal: 38 },
  row: { flexDirection: "row", alignItems: "center", marginTop: 8 },
  counter: text(f.oswaldMedium, 18, colors.mainText, { flex: 1 }),
  total: { fontFamily: f.oswaldLight },
  name: text(fonts.font2, 14, colors.mainText, { flex: 1 }),
}));
