/*
 * Builds a brand's styles for home page carousels and headings, the social feed and the wedding
 * slider. Each builder takes the resolved `Brand`, mixes its looks with palette colours and
 * returns the sheet through `entries`, so a property that is undefined for the brand is missing
 * from the result. The slider's size is the one value taken from the screen: it is worked out
 * once, when the module loads, and shared by `wrapper` and both arrows.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../fonts";
import { W } from "../../metrics";
import { themeColors as c } from "../../palette";
import type { Brand } from "../brand";
import { entries } from "../entries";

/**
 * Zero and undefined differ here: klv and ql set a carousel radius of 0, which overrides a radius
 * beneath it, while dv leaves that radius alone. For nq the heading's padding of 10 and the
 * `marginStart` of 10 in `sectionHead` add up to 20, the same inset dv gets from
 * `marginHorizontal`. Price, struck price and discount share a line height of 18 for tlm, znr, klv
 * and ql, so texts of different sizes keep equal lines. The discount's usual colour is in effect
 * bn's, as the other seven brands are all named.
 */
export const homeSheet = ({ by, but, only, label, strong, heading, ink, muted }: Brand) =>
  entries({
    sectionHeading: {
      fontFamily: but(heading, { bn: f.oswaldMedium, nq: f.kaiseitokuminRegular }),
      fontSize: by(20, 21, 18, 18, 19, 24, 24, 18),
      lineHeight: only({ tlm: 28, znr: 28, klv: 32, ql: 28 }),
      color: but(ink, { tlm: c.tlm_navy_blue, ql: c.black }),
      textTransform: but("uppercase", { nq: undefined, klv: "capitalize" }),
      textAlign: but("center", { dv: "left", nq: "left", klv: "left" }),
      flexGrow: but(1, { dv: undefined, nq: undefined }),
      alignSelf: but("center", { dv: undefined, nq: undefined }),
      padding: only({ bn: 10, nq: 10 }),
      paddingHorizontal: by(undefined, 10, 10, undefined, undefined, 20, 20, 10),
      paddingVertical: only({ dv: 10 }),
      marginHorizontal: only({ dv: 20 }),
      marginBottom: but(15, { bn: undefined, dv: undefined, nq: undefined }),
    },
    /** For what stands around a `sectionHeading`: Norquay's brings only half of the page's margin. */
    sectionHead: { marginStart: only({ nq: 10 }) },
    carouselItemImageContainer: {
      borderRadius: by(5, 5, 5, undefined, undefined, 0, 0, 5),
      overflow: but("hidden", { dv: undefined, nq: undefined }),
    },
    carouselItemImage: {
      borderRadius: by(5, 5, 5, undefined, 8, 0, 0, 5),
      overflow: but("hidden", { dv: undefined }),
    },
    carouselMediaLabelText: {
      fontFamily: but(strong, {
        znr: f.avenir_next_lt_pro_semibold,
        dv: f.opensans_bold,
        nq: f.cabin_bold,
      }),
      fontSize: but(8, { bn: 9, dv: 7, nq: 9 }),
      lineHeight: only({ bn: 14, dv: 9, nq: 14 }),
      letterSpacing: but(0.5, { bn: 0.33, dv: 0.33 }),
      color: c.textWhite,
      textTransform: "uppercase",
      paddingVertical: only({ tlm: 3, znr: 3 }),
    },
    carouselItemCategory: {
      fontFamily: but(label, { bn: f.interRegular, dv: f.openSansRegular, nq: f.cabin }),
      fontSize: but(12, { bn: 11, klv: 10 }),
      lineHeight: only({ tlm: 16, klv: 16, ql: 16 }),
      color: but(c.textGray2, {
        tlm: c.textGray3,
        znr: c.textGray3,
        dv: c.textBlack3,
        nq: c.lightGray,
        klv: c.klv_navy_blue,
      }),
      letterSpacing: by(undefined, 0.5, undefined, 0.5, 0.5, 0.1, 0.1, 0.5),
      textTransform: "uppercase",
      marginTop: but(6, { bn: 8, dv: 15, nq: 10 }),
      marginBottom: but(1, { dv: 4 }),
    },
    carouselItemName: {
      fontFamily: but(label, { dv: f.kaiseitokuminRegular, nq: f.cabin_bold }),
      fontSize: but(14, { ql: 16 }),
      lineHeight: but(18, { bn: 20, tlm: 21, znr: 21 }),
      color: but(ink, { tlm: c.textBlack1, znr: c.black, ql: c.textBlack }),
      textTransform: only({ dv: "capitalize" }),
      letterSpacing: only({ klv: 0.5, ql: 0.1 }),
      marginTop: 3,
      marginBottom: 1,
    },
    carouselItemPrice: {
      fontFamily: but(strong, { nq: f.lato_regular, klv: f.neue_plak_bold }),
      fontSize: 14,
      lineHeight: only({ tlm: 18, znr: 18, klv: 18, ql: 18 }),
      color: but(ink, { znr: c.black, ql: c.textBlack }),
      marginRight: 5,
    },
    carouselItemPriceCut: {
      fontFamily: but(label, { bn: f.interRegular }),
      fontSize: but(13, { ql: 14 }),
      lineHeight: only({ tlm: 18, znr: 18, klv: 18, ql: 18 }),
      color: but(muted, { znr: c.textGray3, ql: c.textGray1, gr: c.textGray1 }),
      textDecorationLine: "line-through",
      marginRight: 5,
    },
    carouselItemPriceDiscount: {
      fontFamily: but(label, { bn: f.interRegular }),
      fontSize: but(12, { ql: 14 }),
      lineHeight: only({ tlm: 18, znr: 18, klv: 18, ql: 18 }),
      color: but(c.bn_bright_pink, {
        tlm: c.tlm_lava_red,
        znr: c.white,
        dv: c.textRed,
        nq: c.nq_red,
        klv: c.klv_red,
        ql: c.ql_red,
        gr: c.lightred,
      }),
      marginRight: but(5, { znr: undefined }),
    },
    plpCardRadius: {
      borderRadius: but(0, { nq: 8 }),
    },
    cardRowSpace: {
      marginBottom: but(20, { bn: 15, dv: 15, nq: 15 }),
    },
    filterColor: {
      color: but(ink, { bn: c.white, znr: c.tlm_black_neutral, nq: c.textBlack3, ql: c.white }),
    },
  });

/**
 * For dv and nq the heading's side margins are percentages of the parent's width, leaving it the
 * middle 60%. Only dv has a `carouselMoreButton` style; for the rest `only` returns undefined, and
 * the empty object takes its place because `entries` calls `Object.entries` on each entry, which
 * throws on undefined. The key thus exists for every brand and can be laid over other styles
 * without a check.
 */
export const socialFeedSheet = ({ but, only, text, ink }: Brand) =>
  entries({
    heading: {
      fontFamily: but(text, {
        bn: f.interBold,
        znr: f.avenir_next_lt_pro_regular,
        dv: f.kaiseitokuminRegular,
        nq: f.kaiseitokuminRegular,
        ql: f.neue_plak_regular,
        gr: f.oswaldRegular,
      }),
      fontSize: but(18, { bn: 20, dv: 20, nq: 20 }),
      color: but(ink, { znr: c.tlm_black_neutral, klv: c.black, ql: c.black }),
      textTransform: but("uppercase", { dv: undefined, nq: undefined }),
      textAlign: "center",
      marginVertical: 10,
      marginHorizontal: only({ dv: "20%", nq: "20%" }),
    },
    carouselMoreButton:
      only<TextStyle>({
        dv: {
          fontFamily: f.openSansSemiBold,
          fontSize: 12,
          color: c.black,
          letterSpacing: 0.86,
          textAlign: "center",
          textTransform: "uppercase",
          borderWidth: 1,
          borderColor: c.textBlack3,
          marginHorizontal: 20,
          marginVertical: 22,
          paddingHorizontal: 15,
          paddingVertical: 10,
        },
      }) ?? {},
  });

// Banners of 330 by 500, across the whole width, shown without their lower edge.
const slider = (W * 500) / 330 - 64;

/**
 * With `W` at 396 the banner would be 396 * 500 / 330 = 600 high, so `slider` is 536 and the
 * arrows start at 268. nq has a fixed height of 435 and its arrows at half of that, 217.5; change
 * these numbers together. dv uses the same arrow offset but sets no wrapper height, leaving that
 * to the content or another style. `top` places an arrow's upper edge, not its centre, at the
 * middle.
 */
export const weddingSheet = ({ but }: Brand) =>
  entries({
    wrapper: {
      height: but(slider, { dv: undefined, nq: 435 }),
    },
    previousButton: {
      position: "absolute",
      top: but(slider / 2, { dv: 217.5, nq: 217.5 }),
      left: 8,
    },
    nextButton: {
      position: "absolute",
      top: but(slider / 2, { dv: 217.5, nq: 217.5 }),
      right: 8,
    },
  });
