/*
 * Builds the styles shared by the customisation screens: the page and its toast, the bar of steps,
 * the chips, the footer buttons, the size boxes and the table of details. The sheet is a function
 * of the brand's fonts, so a component calls frameStyles with its fonts before it can read a
 * style. Colours come from the palette and don't depend on the fonts.
 */
import { capitals, centred, type Fonts } from "../../../components/madeToOrder/look";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { black, white } = themeColors;

/**
 * Variants such as stepDone, stepCurrent, filled and light hold only what differs, so they must
 * come after their base style in a style array. Where capitals or centred is spread, it stands
 * first, so that the keys after it win. A button grows to fill the footer but stops at 60%: one
 * alone stays narrower than the row, and two share it evenly. The dashes are 4 high inside a slit
 * of 1 that clips them, which leaves just their top border in sight. Size boxes have a minimum
 * width, not a fixed one, so a long size name widens its box.
 */
export const frameStyles = sheet(({ font1, font2, font3 }: Fonts) => ({
  page: { flex: 1, backgroundColor: white },
  column: { paddingBottom: 24 },
  inset: { marginHorizontal: "7%" },
  title: { ...capitals(font1, 16), alignSelf: "flex-start", paddingTop: 14, paddingBottom: 4 },
  heading: { ...capitals(font1, 16), marginVertical: 14 },
  toast: {
    position: "absolute",
    // On a short screen it reaches over the toolbar.
    zIndex: 1,
    alignSelf: "center",
    maxWidth: "90%",
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: themeColors.semitransparentblack2,
    pointerEvents: "none",
  },
  toastText: { ...capitals(font1, 13), color: white },

  steps: { flexDirection: "row", paddingVertical: 12 },
  step: { alignItems: "center", minWidth: 56, gap: 6 },
  stepName: {
    ...capitals(font2, 12),
    color: themeColors.znr_light_gray,
    textDecorationLine: "underline",
  },
  stepDone: { color: black },
  stepCurrent: { color: black, fontFamily: font3, textDecorationLine: "none" },
  // On iOS, React Native 0.86 dashes a border only where it runs all around. A slit shows one side of it.
  slit: { flex: 1, height: 1, marginTop: 25, overflow: "hidden" },
  dashes: { height: 4, borderWidth: 1, borderStyle: "dashed", borderColor: themeColors.black2 },

  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10, marginVertical: 6 },
  chip: {
    ...capitals(font2, 12),
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: themeColors.znr_light_gray,
  },

  footer: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 12,
    padding: 14,
    borderTopWidth: 1,
    borderColor: themeColors.bluishblack,
    backgroundColor: white,
  },
  button: { ...centred, flex: 1, maxWidth: "60%", height: 46, borderWidth: 1, borderColor: black },
  filled: { backgroundColor: black },
  faded: { opacity: 0.4 },
  buttonText: capitals(font3, 14),
  light: { color: white },

  sizes: { ...centred, flexDirection: "row", flexWrap: "wrap", gap: 12, marginHorizontal: "10%" },
  size: { ...centred, minWidth: 48, height: 44, paddingHorizontal: 8, borderWidth: 1 },
  sizeText: capitals(font1, 13),

  marks: { justifyContent: "flex-end", marginHorizontal: "7%", marginVertical: 10 },
  details: { alignSelf: "center", width: "76%", gap: 12, marginTop: 10 },
  detail: { flexDirection: "row" },
  detailName: { ...capitals(font2, 14), textAlign: "left", width: "30%" },
  detailValue: { flex: 1, fontFamily: font2, fontSize: 14, color: black },
  prices: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  sellingPrice: {
    fontFamily: font2,
    fontSize: 14,
    color: themeColors.textGray1,
    textDecorationLine: "line-through",
  },
  costPrice: { fontFamily: font2, fontSize: 14, color: themeColors.textBlack },
  discountPrice: { fontFamily: font2, fontSize: 14, color: themeColors.greenLine },
}));
