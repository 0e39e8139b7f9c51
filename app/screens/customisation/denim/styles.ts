/*
 * Styles shared by the jeans bodies and built from the brand's fonts. The tiles for denims,
 * patterns and thumbnails have a border of their own, which chosen overrides when it comes later
 * in the style array.
 */
import { capitals, centred, type Fonts } from "../../../components/madeToOrder/look";
import { H } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { black, white, brightyellow } = themeColors;

/**
 * The denim tiles and thumbnails carry a white border as wide as the yellow one of chosen, so
 * their content does not shift when picked. The height of jeans follows H: at 800 it is 288.
 */
export const denimStyles = sheet(({ font3 }: Fonts) => ({
  fill: { flex: 1 },
  chosen: { borderWidth: 4, borderColor: brightyellow },
  caption: { ...capitals(font3, 13), paddingVertical: 10 },

  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: 10,
    marginHorizontal: "7%",
  },
  denim: { width: "48%", borderWidth: 4, borderColor: white },
  denimPicture: { aspectRatio: 0.75 },

  jeans: { height: H * 0.36, marginTop: 6 },
  chartLink: { ...centred, flexDirection: "row", alignSelf: "center", gap: 8, marginTop: 8 },
  underlined: { textDecorationLine: "underline" },

  patterns: { gap: 10, paddingHorizontal: 27 },
  pattern: { width: 80, height: 80, borderWidth: 1, borderColor: "#707070" },
  sample: { opacity: 0.45 },
  dialogPicture: { ...centred, aspectRatio: 1, marginHorizontal: "10%" },
  dialogButton: { marginHorizontal: "10%", marginTop: 14, backgroundColor: black },
  light: { color: white },

  thumbnails: { ...centred, flexDirection: "row", flexWrap: "wrap", gap: 4 },
  thumbnail: { width: 66, height: 66, borderWidth: 4, borderColor: white },
}));
