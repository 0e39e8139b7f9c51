/*
 * Builds the style sheets of the flash deals. All but one start from a common layout, a heading
 * beside its countdown above a row of photo cards, and then set margins, fonts and colours for a
 * brand. The last stands alone: its head is centred, and its cards stack a picture and a gradient
 * behind a white text panel. Because spreads are shallow, the order within a slot decides which
 * value wins.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { face } from "../kinds/blockSheet";

/** A heading beside its countdown, over photo cards. */
const photoDeal = {
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 10,
    marginStart: 20,
    marginEnd: 10,
  },
  counter: { gap: 5, marginEnd: 5 },
  list: { paddingTop: 5, paddingStart: 20, paddingEnd: 11 },
  tile: { marginVertical: 10, marginEnd: 9 },
  picture: { width: 300, height: 225, backgroundColor: c.placeholder },
  caption: { gap: 2, paddingTop: 47, paddingBottom: 6, paddingHorizontal: 10 },
} as const;

/** A long heading leaves room for the countdown. */
const heading: TextStyle = { flexShrink: 1 };
/**
 * Spread in before `face`, so that a font's own settings could still replace these.
 */
const endIn: TextStyle = { paddingEnd: 5, textTransform: "uppercase" };

/**
 * Takes an optional font for the card texts and uses Open Sans bold without one. Only here is
 * `head` rebuilt, to drop the start margin of 20 while keeping the rest of the row.
 */
export const homeFlashDealBannerStyles = sheet((fontFamily?: string) => ({
  ...photoDeal,
  container: { marginVertical: 20 },
  head: { ...photoDeal.head, marginStart: 0 },
  heading,
  endIn: face(f.openSansRegular, 14, 28),
  title: face(fontFamily ?? f.opensans_bold, 10, 14, c.white),
  subTitle: face(fontFamily ?? f.opensans_bold, 15, 20, c.white),
}));

/**
 * The cards keep the common size of 300 by 225. The row ends as it begins: the last card's margin
 * of 9 and the list's end padding of 11 make 20, the same as the start padding.
 */
export const homeFlashDealBannerStylesGR = sheet(() => ({
  ...photoDeal,
  container: { marginTop: 20 },
  heading: { ...heading, ...face(f.oswaldRegular, 18, 26) },
  endIn: { ...endIn, ...face(f.oswaldRegular, 14, 28) },
  counterNumber: { fontFamily: f.oswaldRegular },
  counterLabel: { fontFamily: f.interRegular },
  title: face(f.oswaldRegular, 10, 14, c.white),
  subTitle: face(f.interBold, 15, 20, c.white),
}));

/**
 * The countdown's slots name only a font family, which leaves its sizes and colours to other
 * styles.
 */
export const homeFlashDealBannerStylesTLM = sheet(() => ({
  ...photoDeal,
  container: { marginTop: 10, marginBottom: 40 },
  heading: { ...heading, ...face(f.avenir_next_lt_pro_bold, 21, 26, c.tlm_navy_blue) },
  endIn: { ...endIn, ...face(f.avenir_next_lt_pro_medium, 12, 28, c.textGray3) },
  counterNumber: { fontFamily: f.avenir_next_lt_pro_semibold },
  counterLabel: { fontFamily: f.avenir_next_lt_pro_regular },
  title: face(f.avenir_next_lt_pro_regular, 10, 14, c.white),
  subTitle: face(f.avenir_next_lt_pro_semibold, 16, 22, c.white),
}));

/**
 * `textTransform` comes after the spread of `endIn`, so "capitalize" replaces the uppercase that
 * the constant brings; placed before it, it would be lost.
 */
export const homeFlashDealBannerStylesKLV = sheet(() => ({
  ...photoDeal,
  container: { marginTop: 30 },
  heading: { ...heading, ...face(f.neue_plak_bold, 18, 24, c.klv_navy_blue) },
  endIn: {
    ...endIn,
    ...face(f.neue_plak_regular, 12, 28, c.textBlack1),
    textTransform: "capitalize",
  },
  counterNumber: { fontFamily: f.heebo_bold },
  counterLabel: { fontFamily: f.heebo },
  title: { ...face(f.neue_plak_regular, 10, 14, c.white), textTransform: "uppercase" },
  subTitle: face(f.neue_plak_semibold, 14, 20, c.white),
}));

/**
 * With W at 400 the picture is 180 high and the gradient 120, pulled up by 1 so that no gap shows
 * between them: together 299. The text panel is about 130 high and sits 6 above the bottom, so it
 * reaches some 17 into the picture. A tile is about 209 wide and the panel 196, which leaves a
 * narrow edge of colour on both sides.
 */
export const homeFlashDealBannerBN = sheet(() => {
  // Centres the card's texts by default. `flush` undoes that for left-aligned cards, and must
  // therefore follow these styles in an array.
  const text = (fontFamily: string, size: number): TextStyle => ({
    ...face(fontFamily, size, 20, c.textBlack1),
    textAlign: "center",
  });
  // The list pads 15 at the start but 5 at the end, where the last tile's margin of 10 makes up
  // the difference.
  return {
    container: {
      marginTop: 10,
      marginBottom: 30,
      paddingVertical: 40,
      backgroundColor: c.bn_night_blue,
    },
    head: { alignItems: "center", marginHorizontal: 20 },
    heading: { ...face(f.interBold, 21, 28, c.bn_yellow), textAlign: "center" },
    timer: { gap: 6, marginTop: 25 },
    endIn: face(f.interRegular, 14, 20, c.white),
    list: { paddingStart: 15, paddingEnd: 5 },
    tile: {
      width: (W * 1.2) / 2.3,
      marginTop: 20,
      marginEnd: 10,
      overflow: "hidden",
      borderRadius: 10,
    },
    picture: { height: W * 0.45 },
    linearGradient: { height: W * 0.45 - 60, marginTop: -1 },
    textContainer: {
      position: "absolute",
      bottom: 6,
      width: W * 0.49,
      height: (W * 1.2) / 3.7,
      alignSelf: "center",
      justifyContent: "center",
      gap: 4,
      overflow: "hidden",
      paddingHorizontal: 10,
      borderRadius: 10,
      backgroundColor: c.white,
    },
    contentText: text(f.interRegular, 12),
    title: text(f.interBold, 15),
    subTitle: text(f.interRegular, 12),
    flush: { textAlign: "left" },
  };
});
