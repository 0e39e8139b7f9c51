/*
 * Holds the looks of the similar products list by brand key, and the card props that go with them.
 * `similarLookOf` picks an entry for the title, the button and the shortened length; `lookCardOf`
 * gives what is passed on to a card. Entries are put together from shared pieces that are spread
 * first, so a value written after a spread replaces the shared one.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts as f } from "../../theme/fonts";
import { themeColors as c } from "../../theme/palette";

type SimilarLook = {
  title: TextStyle;
  /** The button's label while some are hidden. */
  more: string;
  /** How many products stay when the list is shortened again. */
  few: number;
  button: ViewStyle;
  label: TextStyle;
  /**
   * Colours for `ButtonHighlight` while it is pressed. Where an entry has none, spreading
   * undefined adds no props. The "klv" list uses another button, which isn't given them.
   */
  held?: { underlayColor: string; underlayTextColor: string };
};

/**
 * `nq` spreads this and then sets `few` to 6, so its list shortens to 6 and not 4.
 */
const VIEW = { more: UIStrings.VIEW_MORE_LOOKBOOK, few: 4 };
const LOAD = { more: UIStrings.LOAD_MORE_LOOKBOOK, few: 4 };
const text = (fontFamily: string, fontSize: number, color = c.textBlack3) => ({
  fontFamily,
  fontSize,
  color,
});
const held = (underlayColor: string, underlayTextColor = c.white) => ({
  underlayColor,
  underlayTextColor,
});
/**
 * `as const` keeps the literal type; widened to string, the value would no longer fit `TextStyle`.
 */
const CAPITALS = { textTransform: "uppercase" } as const;
/**
 * `dv` replaces the radius with 0 and adds a minimum height of 40, which also beats the 34 of the
 * list's own button style, because the look is applied after it.
 */
const HALF = { width: "50%", borderWidth: 1.5, borderRadius: 10 } as const;

/**
 * The look for a missing brand and for any key that `LOOKS` lacks, "bn" among them.
 */
const BRENVIK: SimilarLook = {
  ...VIEW,
  title: text(f.interMedium, 20),
  button: HALF,
  label: text(f.interMedium, 14),
};

/**
 * The keys must equal the brand strings that callers pass; a misspelt one raises no error and
 * falls back to `BRENVIK`.
 */
const LOOKS: Record<string, SimilarLook> = {
  nq: {
    ...VIEW,
    few: 6,
    title: text(f.cabin_bold, 18),
    button: HALF,
    label: text(f.lato_bold, 14),
    held: held(c.nq_green),
  },
  dv: {
    ...VIEW,
    title: text(f.kaiseitokuminRegular, 18),
    button: { ...HALF, minHeight: 40, borderRadius: 0 },
    label: text(f.openSansRegular, 14),
    held: held(c.underlayColor, c.textBlack3),
  },
  gr: {
    ...VIEW,
    title: text(f.oswaldRegular, 18),
    button: { alignSelf: "stretch", marginHorizontal: 10, borderWidth: 1.5 },
    label: text(f.oswaldRegular, 14),
  },
  tlm: {
    ...LOAD,
    title: {
      ...text(f.avenir_next_lt_pro_bold, 21, c.tlm_navy_blue),
      ...CAPITALS,
      textAlign: "center",
    },
    button: { borderWidth: 1, borderRadius: 5, borderColor: c.tlm_navy_blue },
    label: text(f.avenir_next_lt_pro_semibold, 12, c.tlm_navy_blue),
    held: held(c.tlm_light_blue, c.tlm_navy_blue),
  },
  klv: {
    ...LOAD,
    title: text(f.neue_plak_bold, 24, c.klv_navy_blue),
    button: { minWidth: 150, paddingVertical: 10 },
    label: text(f.neue_plak_extended_extrablack, 12, c.klv_navy_blue),
  },
  ql: {
    ...LOAD,
    title: { ...text(f.akshar_bold, 24), ...CAPITALS },
    button: { borderWidth: 1, borderRadius: 5 },
    label: text(f.roboto_condensed_regular, 12),
    held: held(c.ql_orange),
  },
  znr: {
    ...LOAD,
    title: { ...text(f.din_nextlt_pro_bold, 18), ...CAPITALS },
    button: { borderRadius: 20, backgroundColor: c.znr_black },
    label: text(f.din_nextlt_pro_medium, 12, c.white),
    held: held(c.znr_yellow_bright, c.znr_black),
  },
};

/** How a brand's list of similar products looks. */
export const similarLookOf = (brand = "") => LOOKS[brand] ?? BRENVIK;

/** What makes a `ProductItemVertical` the card of a brand's looks and similar products. */
export const lookCardOf = (brand?: string) => ({
  sectionName: "LookBook",
  isTracked: true,
  fit: brand === "dv" ? ("cover" as const) : undefined,
  wishlistActiveColor: brand === "nq" ? c.nq_green : undefined,
});
