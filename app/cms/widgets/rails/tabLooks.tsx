/*
 * Gathers the props that give a `TabStrip` its brand look, keyed by brand code, so a caller
 * spreads one entry and adds the tabs, the index and the handler itself. The entries are plain
 * objects built once when the module loads. `satisfies` checks each entry against the strip's
 * props yet keeps the exact keys, so a misspelt brand code fails to compile.
 */
import type { ComponentProps } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import type { TabStrip } from "../../../components/TabStrip";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";

/**
 * Without the three props that belong to the caller, so a look that tries to set one of them is a
 * type error.
 */
type TabLook = Omit<ComponentProps<typeof TabStrip>, "tabs" | "index" | "onChange">;

/**
 * The size is 12 unless given, as `tlm` and `nq` do with 14.
 */
const label = (fontFamily: string, color: string, fontSize = 12): TextStyle => ({
  fontFamily,
  fontSize,
  color,
});
/**
 * `as const` keeps "center" a literal; widened to a string it would not fit the type of
 * `justifyContent`.
 */
const centred = { justifyContent: "center", paddingHorizontal: 10 } as const;

/** Norquay's colours, half and half. */
const greenOnRed = <View style={{ width: "50%", height: "100%", backgroundColor: c.nq_green }} />;

/** The tabs of rails and blocks, as each brand has them: `<TabStrip {...TAB_LOOKS.bn} tabs={…} />`. */
export const TAB_LOOKS = {
  bn: {
    style: centred,
    textStyle: label(f.interMedium, c.bn_night_blue),
    markerStyle: { backgroundColor: c.bn_bright_pink },
  },
  znr: {
    style: { paddingHorizontal: 10 },
    textStyle: label(f.din_nextlt_pro_bold, c.znr_black),
    markerStyle: { height: 1, backgroundColor: c.znr_black_2 },
  },
  tlm: {
    style: centred,
    textStyle: label(f.avenir_next_lt_pro_semibold, c.tlm_medium_blue, 14),
    activeTextStyle: { color: c.tlm_navy_blue },
    markerStyle: { backgroundColor: c.tlm_navy_blue },
  },
  nq: {
    style: centred,
    textStyle: label(f.lato_bold, c.black, 14),
    markerStyle: { height: 3, backgroundColor: c.nq_red },
    marker: greenOnRed,
  },
  klv: {
    style: { paddingHorizontal: 8, alignItems: "flex-end" },
    textStyle: { ...label(f.neue_plak_semibold, c.klv_navy_blue), lineHeight: 30 },
    activeTextStyle: { fontFamily: f.neue_plak_black, fontSize: 20 },
    markerStyle: {
      start: 12,
      end: "auto",
      width: 35,
      height: 4,
      borderRadius: 10,
      backgroundColor: c.klv_red,
    },
  },
  /** Segments of one control. */
  gr: {
    style: centred,
    tabStyle: {
      flexGrow: 1,
      minHeight: 36,
      alignItems: "center",
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: c.textGray2,
    },
    activeTabStyle: { backgroundColor: c.black, borderColor: c.black },
    textStyle: label(f.oswaldMedium, c.textGray2),
    activeTextStyle: { color: c.gr_gold },
    markerStyle: { height: 0 },
  },
} satisfies Record<string, TabLook>;
