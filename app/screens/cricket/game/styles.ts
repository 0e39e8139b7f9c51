/*
 * Holds the looks of the game screen, its oval and its popup. Many sizes are shares of the H and W
 * metrics and so grow with them, while the rest are fixed. The value box takes its layout from
 * gameStyles and its colours from WC_DROPDOWN_STYLES, which stands apart because it depends on the
 * state of the game.
 */
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * The const assertion keeps "center" a literal type; widened to string it wouldn't fit React
 * Native's textAlign.
 */
const bold = (size: number, lineHeight: number) =>
  ({ ...face(f.cabin_bold, size, lineHeight, c.white), textAlign: "center" }) as const;

/** The box of the chosen value. */
export const WC_DROPDOWN_STYLES = (isHighlighted: boolean, hasValue: boolean) => ({
  borderColor: isHighlighted ? c.darkgreen : c.brightlightgreen,
  borderWidth: isHighlighted ? 5 : 4,
  backgroundColor: hasValue ? c.darkgreen : c.brightlightgreen,
});

/**
 * The oval is at least 400 high: an H of 800 gives 440, but 600 gives 400 and not 330. At a W of
 * 375 each of the seven letters is 25 wide, so the strip takes 175 plus 18 of gaps and 8 of
 * padding, 201 in all. The popup doesn't grow, so a short list stays short. The terms link is
 * turned about its centre without changing its layout box: 80 wide and 26 past the end, it has its
 * centre 14 inside the edge.
 */
export const gameStyles = sheet(() => ({
  screen: { flex: 1, backgroundColor: c.darkGreen },
  page: { flexGrow: 1, alignItems: "center", paddingBottom: 20 },
  topImage: { width: "80%", height: H * 0.22, marginVertical: 8 },
  oval: {
    width: "90%",
    minHeight: Math.max(H * 0.55, 400),
    alignItems: "center",
    justifyContent: "center",
    gap: 26,
    borderRadius: 250,
    borderWidth: 2,
    borderColor: c.white,
    backgroundColor: c.brick,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  strip: {
    flexDirection: "row",
    gap: 3,
    padding: 4,
    marginStart: 14,
    backgroundColor: c.lightgreen,
  },
  letter: { ...bold(20, 34), width: W / 15, backgroundColor: c.darkgreen },
  question: { ...bold(W / 18, W / 13), textTransform: "uppercase" },
  raised: { transform: [{ translateY: -6 }] },
  superscript: { ...bold(12, 14), textTransform: "lowercase" },
  valueBox: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    width: "40%",
    height: 62,
  },
  value: bold(32, 40),
  button: { minWidth: 130, paddingVertical: 11, borderRadius: 6, backgroundColor: c.red },
  buttonText: { ...bold(16, 22), textTransform: "uppercase" },
  popup: {
    flexGrow: 0,
    width: "40%",
    maxHeight: H * 0.42,
    marginBottom: H * 0.1,
    borderRadius: 6,
    backgroundColor: c.brightlightgreen,
  },
  option: { paddingVertical: 9 },
  chosenOption: { backgroundColor: c.darkGreen },
  optionText: bold(20, 26),
  rule: { width: W / 5, height: 2, backgroundColor: c.white },
  ball: { width: 36, height: 36, transform: [{ rotate: "270deg" }] },
  note: { ...bold(16, 23), fontFamily: f.cabin, marginHorizontal: 40 },
  end: { gap: 4, marginTop: 16, marginHorizontal: 30 },
  endText: bold(13, 18),
  terms: {
    position: "absolute",
    end: -26,
    bottom: 70,
    width: 80,
    transform: [{ rotate: "270deg" }],
  },
}));
