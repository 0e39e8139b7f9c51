/*
 * Holds the looks of the recommendation rails as plain data, one entry for each brand or variant.
 * Small builders make the parts that recur, namely thumb, heading and button, and an entry spreads
 * their result and then overrides what differs, so the order of the spreads decides which value
 * stands. `satisfies` checks the entries against `RecomLook` while the type still knows exactly
 * which keys exist and what each one sets.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import type { CtaLook } from "../CtaGroup";
import type { RailLook } from "../ProductRail";
import { TAB_LOOKS } from "./tabLooks";

/**
 * Adds to the plain look the rules for when a rail shows and what heads it, so that one entry
 * describes both. The flags are optional and the entries set only those that apply.
 */
export type RecomLook = RailLook & {
  /** The CMS's title always; else only over tabs, and a single list is headed by what the engine calls it. */
  hasOwnTitle?: boolean;
  /** Norquay's cricket balls frame the heading. */
  hasBalls?: boolean;
  /** Shows between the component's dates only. */
  isDated?: boolean;
  /** How many products it takes to show. */
  least?: number;
};

/**
 * `colour` paints the moving part and `track` the line under it. With one argument the line is
 * `lightGray3`, as for `tlm` and `ql`; `bn` and `znr` pass their own. The calls here leave the
 * space above at 20.
 */
const thumb = (colour: string, track = c.lightGray3, marginTop = 20): RailLook["thumb"] => ({
  style: { marginHorizontal: 20, marginTop, borderRadius: 8, backgroundColor: track },
  thumbStyle: { borderRadius: 8, backgroundColor: colour },
});
/**
 * Gives the base that entries spread first and then extend. A value written after the spread
 * replaces the one from here, as when `nqHead` brings the side padding from 20 down to 8 to leave
 * room for the balls.
 */
const heading = (fontFamily: string, fontSize: number, color: string): TextStyle => ({
  fontFamily,
  fontSize,
  color,
  textAlign: "center",
  paddingHorizontal: 20,
});
/**
 * `style` is spread last, so an entry can undo any default of the box: `nq` turns the padding of
 * 12 and 25 into 4 and 4, and `bn` replaces the centring with "stretch". The result holds no
 * underlay colours. An entry that wants them adds them beside the spread, and `znr` does without.
 */
const button = (
  style: ViewStyle,
  fontFamily: string,
  fontSize: number,
  color: string,
): CtaLook => ({
  style: {
    alignSelf: "center",
    marginTop: 25,
    paddingVertical: 12,
    paddingHorizontal: 25,
    ...style,
  },
  textStyle: { fontFamily, fontSize, color },
});
/**
 * One object serves `znr`, `tlm` and `ql`, so a change here moves what follows all three rails.
 */
const end: ViewStyle = { marginBottom: 40 };
/**
 * Without `as const` the value would widen to `string`, and the objects that spread it would no
 * longer fit `TextStyle`.
 */
const upper = { textTransform: "uppercase" } as const;

/**
 * Shared by `nq` and `nqRecommended`, which keeps their headings alike. It sets only the two head
 * styles, so spreading it after `style` in an entry leaves that entry's margins alone.
 */
const nqHead: RailLook = {
  headStyle: { marginBottom: 15 },
  headingStyle: { ...heading(f.cabin_bold, 18, c.black), ...upper, paddingHorizontal: 8 },
};
/**
 * Shared by `klv` and `klvRecommended`. The row begins at the start edge, while the text inside
 * its own box is still centred by `heading`, whose side padding of 20 also keeps it off the edge
 * of the screen.
 */
const klvHead: RailLook = {
  headStyle: { justifyContent: "flex-start", marginBottom: 10 },
  headingStyle: heading(f.neue_plak_bold, 24, c.klv_navy_blue),
};

/** The brands' rails of products that the engine chose. */
export const RAIL_LOOKS = {
  bn: {
    hasOwnTitle: true,
    style: { marginBottom: 40, paddingBottom: 40, backgroundColor: c.bn_night_blue },
    headingStyle: { ...heading(f.interBold, 21, c.bn_yellow), paddingVertical: 35 },
    tabs: { ...TAB_LOOKS.bn, textStyle: { ...TAB_LOOKS.bn.textStyle, color: c.white } },
    listStyle: { paddingTop: 20 },
    card: { textColor: c.white },
    thumb: thumb(c.bn_yellow, c.tlm_medium_blue),
    cta: {
      ...button(
        { alignSelf: "stretch", marginHorizontal: 50, borderRadius: 10, backgroundColor: c.white },
        f.interMedium,
        12,
        c.bn_night_blue,
      ),
      underlayColor: c.bn_yellow,
      underlayTextColor: c.bn_night_blue,
    },
  },
  znr: {
    hasOwnTitle: true,
    style: end,
    headingStyle: {
      ...heading(f.din_nextlt_pro_bold, 18, c.black),
      marginTop: 32,
      marginBottom: 25,
    },
    tabs: TAB_LOOKS.znr,
    thumb: thumb(c.black, c.lightGray2),
    cta: button(
      { backgroundColor: c.black, borderRadius: 25 },
      f.din_nextlt_pro_medium,
      14,
      c.white,
    ),
  },
  tlm: {
    style: end,
    headingStyle: {
      ...heading(f.avenir_next_lt_pro_bold, 21, c.tlm_navy_blue),
      ...upper,
      paddingVertical: 20,
    },
    tabs: TAB_LOOKS.tlm,
    minTabs: 2,
    listStyle: { paddingTop: 10 },
    thumb: thumb(c.tlm_navy_blue),
    cta: {
      ...button(
        { borderRadius: 5, backgroundColor: c.tlm_navy_blue },
        f.avenir_next_lt_pro_semibold,
        12,
        c.white,
      ),
      underlayColor: c.tlm_light_blue,
      underlayTextColor: c.tlm_navy_blue,
    },
  },
  ql: {
    style: end,
    headingStyle: {
      ...heading(f.akshar_bold, 24, c.black),
      textTransform: "capitalize",
      paddingVertical: 20,
    },
    thumb: thumb(c.ql_orange),
    cta: {
      ...button(
        { width: 220, borderRadius: 5, backgroundColor: c.ql_orange },
        f.akshar_bold,
        16,
        c.white,
      ),
      underlayColor: c.ql_yellow,
      underlayTextColor: c.textBlack1,
    },
  },
  nq: {
    hasBalls: true,
    style: { marginVertical: 40 },
    ...nqHead,
    tabs: TAB_LOOKS.nq,
    listStyle: { paddingTop: 15 },
    cta: {
      ...button(
        { borderBottomWidth: 2, paddingHorizontal: 4, paddingVertical: 4 },
        f.lato_bold,
        14,
        c.black,
      ),
      underlayColor: c.textBlack3,
      underlayTextColor: c.textWhite,
    },
  },
  nqRecommended: {
    hasOwnTitle: true,
    hasBalls: true,
    least: 2,
    style: { marginVertical: 40 },
    ...nqHead,
  },
  gr: {
    hasOwnTitle: true,
    isDated: true,
    style: { marginTop: 30, marginBottom: 10 },
    headingStyle: { ...heading(f.oswaldRegular, 18, c.textBlack), ...upper, marginBottom: 15 },
    tabs: TAB_LOOKS.gr,
    listStyle: { paddingTop: 20 },
  },
  klv: {
    hasOwnTitle: true,
    style: { marginVertical: 30 },
    ...klvHead,
    tabs: TAB_LOOKS.klv,
    listStyle: { paddingTop: 16 },
    card: { showColor: false },
  },
  klvRecommended: {
    isDated: true,
    least: 2,
    style: { marginVertical: 15 },
    ...klvHead,
    card: { showColor: false },
  },
} satisfies Record<string, RecomLook>;
