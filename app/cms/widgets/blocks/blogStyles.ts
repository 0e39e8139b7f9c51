/*
 * Builds the style sheets of the blog rows, one for each brand's look. They start from a common
 * row of cards, computed from a card width and a ratio of height to width, and then add or replace
 * slots for headings, texts and buttons. Spreading is shallow: a slot named again replaces the
 * whole earlier slot unless that one is spread in too.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { face } from "../kinds/blockSheet";

/** A row of cards of one width. */
const cards = (width: number, heightToWidth: number, borderRadius = 0) => ({
  container: { marginVertical: 30 },
  list: { paddingStart: 20, paddingTop: 20 },
  tile: { width, marginEnd: 20 },
  picture: { height: width * heightToWidth, borderRadius, backgroundColor: c.placeholder },
});

/**
 * The side space of 20 equals the row's start padding, so a heading begins in line with the first
 * card.
 */
const heading: TextStyle = { marginHorizontal: 20 };
/**
 * The end margin makes a title wrap before the card's edge. Sheets that don't spread this in, such
 * as the one for TLM, let titles use the full width.
 */
const title: TextStyle = { marginTop: 10, marginEnd: 35 };
const upper: TextStyle = { textTransform: "uppercase" };

/**
 * The card's width grows faster than the screen: with W at 400 it is 460 - 260 = 200 and the
 * picture 260 high, while at 440 the width is already 246. Spacing between the texts comes from
 * the caption's `gap`, so they carry no margins.
 */
export const homeBlogsTLM = sheet(() => ({
  ...cards(W * 1.15 - 260, 1.3),
  heading: {
    ...heading,
    ...face(f.avenir_next_lt_pro_bold, 21, 26, c.tlm_navy_blue),
    textAlign: "center",
  },
  caption: { gap: 4, marginTop: 8 },
  lastUpdate: { ...face(f.avenir_next_lt_pro_medium, 12, 16, c.lightGray5), ...upper },
  title: face(f.avenir_next_lt_pro_semibold, 16, 23),
  subTitle: face(f.avenir_next_lt_pro_medium, 14, 22),
  tileCta: {
    alignSelf: "flex-start",
    marginTop: 10,
    borderBottomWidth: 1,
    borderColor: c.tlm_navy_blue,
  },
  tileCtaText: { ...face(f.avenir_next_lt_pro_medium, 12, 20, c.tlm_navy_blue), ...upper },
  cta: { alignSelf: "center", marginTop: 30, borderRadius: 5, backgroundColor: c.tlm_navy_blue },
  ctaText: {
    ...face(f.avenir_next_lt_pro_semibold, 12, 40, c.white),
    ...upper,
    marginHorizontal: 30,
  },
}));

/**
 * With W at 400 a card is 460 - 222 = 238 wide and its picture 178.5 high, with corners of 4.
 */
export const homeBlogsBN = sheet(() => ({
  ...cards(W * 1.15 - 222, 0.75, 4),
  heading: {
    ...heading,
    ...face(f.interBold, 16, 26, c.bn_night_blue),
    ...upper,
    textAlign: "center",
  },
  title: { ...title, ...face(f.cabin, 15, 22) },
  subTitle: face(f.interRegular, 13, 22),
  cta: {
    width: "50%",
    alignSelf: "center",
    marginTop: 25,
    borderRadius: 10,
    backgroundColor: c.bn_yellow,
  },
  ctaText: { ...face(f.interMedium, 12, 18, c.bn_night_blue), marginVertical: 12 },
}));

/**
 * Has the same card size as the sheet for BN but leaves out the radius, so the corners stay square
 * at the default of 0.
 */
export const homeBlogsDV = sheet(() => ({
  ...cards(W * 1.15 - 222, 0.75),
  heading: { ...heading, ...face(f.kaiseitokuminRegular, 18, 26) },
  title: { ...title, ...face(f.kaiseitokuminRegular, 14, 24) },
  subTitle: face(f.openSansRegular, 12, 24),
  cta: { marginTop: 25, marginHorizontal: 20, borderWidth: 1, borderColor: c.textBlack3 },
  ctaText: face(f.openSansSemiBold, 12, 40),
}));

/**
 * Takes a plain share of the screen: with W at 390 a card is 260 wide and its picture 241.8 high.
 */
export const homeBlogsKLV = sheet(() => ({
  ...cards(W / 1.5, 0.93, 4.6),
  heading: { ...heading, ...face(f.neue_plak_bold, 24, 34, c.klv_navy_blue) },
  title: { ...title, ...face(f.neue_plak_narrow_black, 15, 25, c.klv_navy_blue) },
  subTitle: face(f.neue_plak_regular, 12, 20),
  tileCta: { alignSelf: "flex-start", marginTop: 6 },
  tileCtaText: {
    ...face(f.neue_plak_bold, 14, 24, c.klv_navy_blue),
    ...upper,
    textDecorationLine: "underline",
  },
}));

export const homeBlogCarouselNQ = sheet(() => {
  // Kept in a constant because `tile` below needs its width again: spreading `base.tile` keeps
  // that and changes only the end margin from 20 to 10. `list` is written out in full, start
  // padding included. `...heading` in `text` and `link` means the margin constant above, not the
  // `heading` slot, which needs no margin as `head` already has one.
  const base = cards(W * 1.33 - 222, 0.75, 8);
  return {
    ...base,
    head: { marginHorizontal: 20 },
    kicker: face(f.cabin, 12, 20),
    kickerBar: { width: 98, marginBottom: 10 },
    heading: face(f.cabin_bold, 18, 32),
    text: { ...heading, ...face(f.lato_regular, 14, 22), width: W / 1.3 },
    link: {
      ...heading,
      alignSelf: "flex-start",
      marginTop: 10,
      borderBottomWidth: 1.5,
      borderColor: c.textBlack3,
    },
    linkText: face(f.lato_bold, 12, 21),
    list: { paddingStart: 20, paddingTop: 34 },
    tile: { ...base.tile, marginEnd: 10 },
    subTitle: { ...face(f.lato_regular, 12, 24), marginTop: 8 },
    title: { ...face(f.cabin_bold, 16, 24), marginEnd: 70 },
  };
});
