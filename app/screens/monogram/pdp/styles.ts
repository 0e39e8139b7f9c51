/*
 * Gives the product page's monogram parts, the preview and the edit screen one common sheet.
 * Several entries are fragments to be stacked in a style array, where the later one wins: `halo`
 * has no size and relies on `disc`, and `outlined`, `half` and `small` adjust `button` and
 * `buttonText`. Marks, arrows and dots are placed over `picture`, so their numbers depend on its
 * size.
 */
import { StyleSheet } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { bold, plain } from "../editor/styles";

const { black, white, textError } = themeColors;
/**
 * `as const` keeps "row" and "center" as literal types. Widened to string, they would no longer
 * fit the style types where they are spread.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * Where this follows `row`, as in `button`, it repeats the same `alignItems` and adds the centring
 * along the row.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * Grows with the width: were W 400 and the scale 1.25, it would be (500 + 20) * 0.85 = 442. The
 * pictures are fitted whole into this box, so a change of height can scale or shift the garment,
 * while the plus marks follow W alone and stay put. Check the marks after changing it.
 */
const MEDIA_HEIGHT = (W * AppConstants.PRODUCT_IMAGE_SCALE + 20) * 0.85;

/** Of what the monogram page, the preview and the edit screen have of their own. */
export const styles = StyleSheet.create({
  row: { ...row, gap: 10 },
  grown: { flex: 1, gap: 2 },
  strong: bold(14),
  note: { ...plain(13), color: themeColors.textGray2 },
  small: { fontSize: 12 },
  struck: { textDecorationLine: "line-through" },
  capitals: { textTransform: "uppercase" },
  underlined: { textDecorationLine: "underline" },
  faded: { opacity: 0.5 },

  picture: { width: W, height: MEDIA_HEIGHT, backgroundColor: themeColors.secondaryWhite },
  // Clear of the mark on the sleeve.
  arrow: { top: 70 },
  dots: {
    position: "absolute",
    bottom: 8,
    alignSelf: "center",
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 20,
  },
  dot: { width: 7, height: 7 },
  mark: { ...centred, position: "absolute", width: 75, height: 75 },
  disc: {
    ...centred,
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1.5,
    borderColor: white,
    backgroundColor: themeColors.transparentBlack7,
  },
  halo: { position: "absolute", opacity: 0.6 },
  enlarge: {
    position: "absolute",
    top: 20,
    end: 20,
    borderRadius: 22,
    backgroundColor: themeColors.transparentBlack7,
  },

  offer: {
    ...centred,
    minHeight: 120,
    gap: 8,
    padding: 15,
    backgroundColor: themeColors.secondaryWhite,
  },
  offerText: { ...plain(13), lineHeight: 19, textAlign: "center" },
  fee: bold(18),
  free: { ...bold(14), color: themeColors.vibrantOrange },

  entries: { gap: 10, paddingHorizontal: 20, paddingVertical: 14, backgroundColor: white },
  button: { ...row, ...centred, gap: 6, height: 50 },
  outlined: { borderWidth: 1, borderColor: black, backgroundColor: white },
  half: { flex: 1, height: 40 },
  footerButton: { flex: 1 },
  buttonText: { ...bold(14), textTransform: "uppercase" },
  returns: { alignItems: "flex-start", gap: 10, paddingVertical: 10 },

  sheet: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
  field: { ...plain(16), height: 44, borderBottomWidth: 1, borderColor: black },
  fieldWrong: { borderBottomWidth: 3, borderColor: textError },
  error: { color: textError },
  choice: { ...row, gap: 12, minHeight: 44 },

  screen: { flex: 1, backgroundColor: white },
  header: {
    ...row,
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderColor: themeColors.lightGray2,
  },
  summary: { flexDirection: "row", gap: 14 },
  thumbnail: {
    width: 150,
    height: 150,
    borderWidth: 1,
    borderColor: themeColors.lightGray2,
    backgroundColor: white,
  },
  facts: { flex: 1, gap: 6 },
  fact: plain(13),
});
