/*
 * Defines the style sheets of the brands' filter tabs, built from a few shared pieces for label,
 * marker bar and row. An export is a function that its user calls for the styles, and the one for
 * GR needs a border width as well. Active styles name just what changes, so they have to be laid
 * over the plain ones.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const label = (fontFamily: string, color: string, fontSize = 12): TextStyle => ({
  fontFamily,
  fontSize,
  color,
});
/**
 * The marker under a tab is 2 high unless a height is given.
 */
const bar = (backgroundColor: string, height = 2) => ({ height, backgroundColor });
const row = { paddingHorizontal: 15, marginBottom: 10 };
/**
 * Spreads `row`, so a new padding or margin there reaches the centred strips too.
 */
const centred = { ...row, justifyContent: "center" } as const;

export const filterTabBNStyles = sheet(() => ({
  container: centred,
  tabText: label(f.interMedium, c.bn_night_blue),
  redViewContainer: bar(c.bn_bright_pink),
  redViewContainerKlv: bar(c.klv_red),
}));

export const filterTabZNRStyles = sheet(() => ({
  container: row,
  tabText: label(f.din_nextlt_pro_bold, c.znr_black),
  redViewContainer: bar(c.znr_black_2, 1),
}));

export const filterTabTLMStyles = sheet(() => ({
  container: centred,
  tabText: { ...label(f.avenir_next_lt_pro_semibold, c.tlm_medium_blue, 14), lineHeight: 21 },
  tabTextActive: { color: c.tlm_navy_blue },
  redViewContainer: bar(c.tlm_navy_blue),
}));

/**
 * The green bar has the same height of 3 as the red one, so that it can cover exactly half of it;
 * change both together.
 */
export const filterTabNQStyle = sheet(() => ({
  container: { justifyContent: "center", paddingHorizontal: 20 },
  tabText: label(f.lato_bold, c.black, 14),
  redViewContainer: bar(c.nq_red, 3),
  greenViewContainer: { ...bar(c.nq_green, 3), width: "50%" },
}));

/**
 * With both edges on "auto", the width of 28 and `alignSelf` decide where the marker stands.
 */
export const filterTabKLVStyles = sheet(() => ({
  container: { paddingHorizontal: 8 },
  tabText: { ...label(f.neue_plak_semibold, c.klv_navy_blue, 14), lineHeight: 22 },
  tabTextActive: { fontFamily: f.neue_plak_black },
  redViewContainer: {
    ...bar(c.klv_red, 3),
    start: "auto",
    end: "auto",
    alignSelf: "center",
    width: 28,
    borderRadius: 10,
  },
}));

/**
 * The line height of 30 holds the 12 of a plain label and the 20 of the active one, so choosing a
 * tab does not change the height of the strip.
 */
export const filterTabHomeKLVStyles = sheet(() => ({
  container: { paddingHorizontal: 8, alignItems: "flex-end" },
  tabText: { ...label(f.neue_plak_semibold, c.klv_navy_blue), lineHeight: 30 },
  tabTextActive: { fontFamily: f.neue_plak_black, fontSize: 20 },
  redViewContainer: { ...bar(c.klv_red, 4), start: 12, end: "auto", width: 35, borderRadius: 10 },
}));

/**
 * The same `borderWidth` goes to the frame, the line between tabs and the negative margin, which
 * keeps them aligned. With W at 400 a tab is at least 160 wide. The NotGR styles are alternatives
 * to the plain active ones.
 */
export const newArrivalGRTabStyles = sheet((borderWidth: number) => ({
  container: {
    minWidth: 0,
    marginHorizontal: "auto",
    borderWidth,
    borderRadius: 5,
    borderColor: c.textGray2,
    overflow: "hidden",
  },
  tabContainer: {
    minWidth: W / 2.5,
    alignItems: "center",
    // So the first tab's border lies on that of the frame.
    marginStart: -borderWidth,
    borderStartWidth: borderWidth,
    borderColor: c.textGray2,
  },
  tabActive: { backgroundColor: c.black },
  tabActiveNotGR: { backgroundColor: c.nq_dark_blue },
  tabText: { ...label(f.oswaldMedium, c.textGray2), lineHeight: 21 },
  tabTextActive: { color: c.gr_gold },
  tabTextActiveNotGR: { color: c.white },
  redViewContainer: { height: 0 },
}));
