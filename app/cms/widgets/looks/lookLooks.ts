/*
 * Describes, brand by brand, how a shop-the-look section is drawn: text and button styles, picture
 * sizes, and switches for which looks show and how. Small helpers build the style shapes that
 * recur, and four of the entries spread a shared base first, so whatever follows the spread
 * replaces it. The styles are plain objects made once, when the module loads. Picture sizes are
 * functions instead, so they read W when they are called. The mapped type over the brand keys
 * makes the compiler ask for an entry for each key.
 */
import type { ComponentType } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import type { BrandKey } from "../../../config/brandKeys";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { CtaLook } from "../CtaGroup";
import { KlvBannerButton } from "../hero/KlvBannerButton";
import type { RailLook } from "../ProductRail";

export type LooksLook = {
  style: ViewStyle;
  title: TextStyle;
  hasBalls?: boolean;
  /** Size of a look's picture. */
  image: () => ViewStyle;
  /** Shows it whole. */
  isWhole?: boolean;
  /** Of the mark on each look. Left out, a button there shares the look. */
  badge?: number;
  shareColor?: string;
  /**
   * Required even where Button replaces the usual button; such an entry gives an empty object,
   * since the component brings its own look.
   */
  cta: CtaLook;
  /** On microsites, where it differs. */
  micrositeCta?: CtaLook;
  /**
   * Typed for the label and the press handler alone, so colours and spacing have to come from the
   * component itself.
   */
  Button?: ComponentType<{ label: string; onPress: () => void }>;
  /** Left out, the list has no thumb. */
  thumb?: RailLook["thumb"];

  /** All groups of looks show, not only the first. */
  hasAllGroups?: boolean;
  /** Only looks whose products can be had show. */
  isCounted?: boolean;
  /** No look behind this place shows. */
  most?: number;
  /** The component says which of a look's pictures shows. */
  isTagged?: boolean;
  /** A component can bring its own lookbook, to which looks and button lead. */
  hasOwnBook?: boolean;
  /** Large pictures above the looks: to turn, each with looks of its own, or all below each other. */
  slides?: "turning" | "stacked";
};

/**
 * Width and height come from one number, so the picture can't lose its square shape. Without a
 * radius the corners stay sharp.
 */
const square = (side: number, borderRadius = 0): ViewStyle => ({
  width: side,
  height: side,
  borderRadius,
});
/**
 * The line height follows the font size at 1.4 times, rounded to whole units: 18 gives 25, 21
 * gives 29 and 26 gives 36. Centring is only the default; an entry that wants its title on the
 * left sets textAlign after spreading the result.
 */
const title = (fontFamily: string, fontSize: number, color: string): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight: Math.round(fontSize * 1.4),
  color,
  textAlign: "center",
});
/**
 * The defaults stand before the spread, so an entry names only what differs: one that passes a
 * vertical padding of 2 and a horizontal one of 0 loses both defaults, while one that passes no
 * font size keeps 12. The result holds just the two styles; colours for the held state are added
 * next to it by spreading it into a larger object.
 */
const button = (style: ViewStyle, textStyle: TextStyle): CtaLook => ({
  style: { paddingVertical: 12, paddingHorizontal: 25, ...style },
  textStyle: { fontSize: 12, ...textStyle },
});
/**
 * Without "as const" the value would widen to string, which TextStyle doesn't accept for
 * textTransform.
 */
const upper = { textTransform: "uppercase" } as const;

/** What the four oldest brands have in common. */
const classic = {
  style: { marginVertical: 20 },
  // At a W of 400 this is 400 * 0.75 - 85, a square of 215.
  image: () => square(W * 0.75 - 85, 15),
  isWhole: true,
  isCounted: true,
  most: 4,
} satisfies Partial<LooksLook>;

/** "Shop the look" of each brand. The others have none. */
export const SHOP_THE_LOOK: { readonly [key in BrandKey]: LooksLook } = {
  bn: {
    ...classic,
    style: { marginVertical: 30 },
    title: title(f.interBold, 21, c.bn_night_blue),
    // Replaces the shared size, since it stands after the spread: at a W of 400 the side is 300
    // instead of 215. The limit of four looks and the check for products still come from the base.
    image: () => square(W * 0.75, 15),
    hasAllGroups: true,
    cta: {
      ...button(
        {
          paddingVertical: 15,
          paddingHorizontal: 80,
          borderRadius: 10,
          backgroundColor: c.bn_yellow,
        },
        { fontFamily: f.interMedium, color: c.bn_night_blue },
      ),
      underlayColor: c.bn_night_blue,
    },
    micrositeCta: {
      ...button(
        {
          paddingVertical: 15,
          paddingHorizontal: 80,
          borderRadius: 10,
          backgroundColor: c.bn_night_blue,
        },
        { fontFamily: f.interMedium, color: c.white },
      ),
      underlayColor: c.bn_yellow,
      underlayTextColor: c.bn_night_blue,
    },
  },
  dv: {
    ...classic,
    style: { marginTop: 20, marginBottom: 30 },
    title: {
      ...title(f.kaiseitokuminRegular, 18, c.black),
      marginHorizontal: 20,
      textAlign: "left",
      flex: 1,
    },
    // Same side as the shared picture, but with no radius passed the corners are sharp instead of
    // rounded by 15.
    image: () => square(W * 0.75 - 85),
    hasOwnBook: true,
    cta: button(
      { alignSelf: "stretch", marginTop: 5, marginHorizontal: 20, borderWidth: 1 },
      { fontFamily: f.openSansSemiBold, color: c.textBlack3 },
    ),
  },
  nq: {
    ...classic,
    title: { ...title(f.cabin_bold, 18, c.black), ...upper, paddingHorizontal: 8 },
    hasBalls: true,
    hasOwnBook: true,
    cta: button(
      { paddingVertical: 2, paddingHorizontal: 0, borderBottomWidth: 1 },
      { fontFamily: f.lato_bold, fontSize: 14, lineHeight: 21, color: c.textBlack },
    ),
  },
  gr: {
    ...classic,
    style: { marginVertical: 40 },
    title: title(f.oswaldRegular, 18, c.black),
    cta: button(
      { paddingVertical: 10, paddingHorizontal: 35, borderRadius: 5, backgroundColor: c.black },
      { fontFamily: f.oswaldMedium, color: c.gr_gold, ...upper },
    ),
  },
  tlm: {
    style: { marginBottom: 40 },
    title: {
      ...title(f.avenir_next_lt_pro_bold, 21, c.tlm_navy_blue),
      ...upper,
      marginBottom: 20,
    },
    // Width and height scale separately, so the proportions change with the screen: a W of 400
    // gives 210 by 235, a W of 500 gives 260 by 325.
    image: () => ({ width: W / 2 + 10, height: W * 0.9 - 125 }),
    badge: 36,
    cta: {
      ...button(
        { borderRadius: 5, backgroundColor: c.tlm_navy_blue },
        { fontFamily: f.avenir_next_lt_pro_semibold, color: c.white, ...upper },
      ),
      underlayColor: c.tlm_light_blue,
      underlayTextColor: c.tlm_navy_blue,
    },
    isCounted: true,
    slides: "turning",
  },
  klv: {
    style: { marginVertical: 40, paddingBottom: 40, backgroundColor: c.klv_navy_blue },
    title: {
      ...title(f.neue_plak_bold, 26, c.white),
      marginTop: 30,
      marginBottom: 20,
      marginHorizontal: 20,
      textAlign: "left",
      flex: 1,
    },
    // As wide as half of W plus 10, but taller than wide: 210 by 310 at a W of 400.
    image: () => ({ width: W / 2 + 10, height: W * 0.9 - 50, borderRadius: 8 }),
    badge: 30,
    cta: {},
    Button: KlvBannerButton,
    isCounted: true,
    isTagged: true,
  },
  ql: {
    style: { marginVertical: 30 },
    title: { ...title(f.akshar_bold, 21, c.black), ...upper, marginBottom: 20 },
    // At a W of 400 this is 220 by 320. The height is a pure share of W here, with nothing taken
    // off.
    image: () => ({ width: W / 2 + 20, height: W * 0.8, borderRadius: 12 }),
    shareColor: c.ql_orange,
    thumb: {
      style: { marginHorizontal: 20, borderRadius: 8, backgroundColor: c.lightGray2 },
      thumbStyle: { borderRadius: 8, backgroundColor: c.ql_orange },
    },
    cta: {
      ...button(
        {
          marginTop: 30,
          paddingVertical: 15,
          minWidth: 150,
          borderRadius: 8,
          backgroundColor: c.ql_orange,
        },
        { fontFamily: f.akshar_bold, fontSize: 16, color: c.white, ...upper },
      ),
      underlayColor: c.ql_yellow,
      underlayTextColor: c.textBlack1,
    },
    slides: "stacked",
  },
  znr: {
    style: { marginBottom: 40 },
    title: title(f.din_nextlt_pro_bold, 18, c.black),
    // This entry doesn't spread the shared base, so it has to give its own size, 230 at a W of
    // 400, and has no limit on the number of looks.
    image: () => square(W * 0.75 - 70, 10),
    cta: button(
      { paddingVertical: 8, paddingHorizontal: 40, borderRadius: 18, backgroundColor: c.black },
      { fontFamily: f.din_nextlt_pro_bold, fontSize: 11, lineHeight: 16, color: c.white, ...upper },
    ),
  },
};
