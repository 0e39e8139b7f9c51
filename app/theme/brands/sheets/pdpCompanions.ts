/*
 * Builds the styles of what accompanies the product page: delivery pincode, size chart, sticky
 * footer and coupons. Each builder reads the same resolved `Brand`, taking faces from its looks
 * and some colours from the roles in `colors`, so a change to such a role shows up here too. All
 * four pass their sheet through `entries`, which strips what the brand leaves undefined. An entry
 * may end up empty but must be an object, since `entries` walks the properties of each one.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../fonts";
import { themeColors as c } from "../../palette";
import { themeStyles } from "../../themeStyles";
import type { Brand } from "../brand";
import { entries } from "../entries";

/**
 * `deliveryPincode` has a line height for every brand, `pincodeSelect` only for tlm, znr, klv and
 * ql; elsewhere the select text takes its line height from the style beneath or from the font. The
 * two agree for znr at 15, for klv at 18 and for ql at 16, while tlm has 20 and 18, so a change to
 * one can put the pair out of step. bn, dv, nq and gr colour the select text with the role
 * `pdpStylingTips`.
 */
export const pincodeSheet = ({ by, but, only, text, label, ink, colors }: Brand) =>
  entries({
    deliveryPincode: {
      fontFamily: text,
      fontSize: but(12, { tlm: 14, ql: 14 }),
      lineHeight: by(22, 20, 15, 22, 22, 18, 16, 22),
      color: but(ink, { tlm: c.textBlack1, znr: c.znr_black_2, ql: c.ql_black_2 }),
    },
    pincodeSelect: {
      fontFamily: but(label, {
        znr: f.source_sans_pro_semibold,
        nq: f.cabin_bold,
        ql: f.akshar_bold,
        gr: f.interBold,
      }),
      fontSize: but(12, { tlm: 14, klv: 14, ql: 14 }),
      lineHeight: only({ tlm: 18, znr: 15, klv: 18, ql: 16 }),
      color: but(colors.pdpStylingTips, {
        tlm: c.textBlack1,
        znr: c.znr_black,
        klv: c.klv_navy_blue,
        ql: c.ql_black,
      }),
    },
  });

/**
 * An active table cell shares its size, line height, colour and alignment with a resting one and
 * differs at most in its face, so choosing a cell does not change its line height; keep the two
 * entries equal in those properties. ql is the larger variant, with headers of 16 on 19 and rows
 * of 14 on 16, against 12 point elsewhere. The switch text is lowercased for display only: a label
 * "CM" appears as "cm" while the string stays as it was. `noSizeChartText` sets no colour and
 * takes the one beneath it.
 */
export const sizeChartSheet = ({ but, only, text, label, ink, colors }: Brand) =>
  entries({
    sizeChartProductName: {
      fontFamily: but(label, {
        tlm: f.avenir_next_lt_pro_regular,
        dv: f.openSansRegular,
        nq: f.cabin,
      }),
      fontSize: but(14, { znr: 12, ql: 16 }),
      lineHeight: only({ znr: 18, ql: 19 }),
      color: but(ink, {
        tlm: c.gr_gold,
        dv: c.dv_old_gold,
        klv: c.gr_gold,
        ql: c.ql_black_2,
        gr: c.gr_gold,
      }),
      textTransform: only({ tlm: "uppercase", klv: "uppercase", gr: "uppercase" }),
    },
    sizeChartSwitchText: {
      fontFamily: but(label, {
        bn: f.interBold,
        tlm: f.avenir_next_lt_pro_regular,
        nq: f.cabin_bold,
      }),
      fontSize: but(12, { ql: 14 }),
      lineHeight: only({ znr: 16, ql: 16 }),
      color: but(c.black, {
        znr: c.znr_black,
        dv: c.textBlack3,
        nq: c.textBlack3,
        ql: c.ql_black_2,
      }),
      textTransform: "lowercase",
    },
    sizeTableHeaderTextStyle: {
      fontFamily: but(text, {
        bn: f.lato_regular,
        znr: f.source_sans_pro_semibold,
        gr: f.oswaldRegular,
      }),
      fontSize: but(12, { ql: 16 }),
      lineHeight: only({ znr: 24, ql: 19 }),
      color: but(c.black, { znr: c.znr_black, dv: c.textBlack3, ql: c.ql_black_2 }),
      textTransform: "capitalize",
      textAlign: "center",
    },
    sizeTableRowTextStyle: {
      fontFamily: but(text, { nq: f.interRegular }),
      fontSize: but(12, { ql: 14 }),
      lineHeight: only({ ql: 16 }),
      color: colors.sizeChartRowText,
      textAlign: "center",
    },
    sizeTableRowTextStyleActive: {
      fontFamily: but(f.interBold, {
        znr: f.source_sans_pro_regular,
        dv: f.openSansSemiBold,
        nq: f.lato_bold,
        ql: f.akshar_bold,
      }),
      fontSize: but(12, { ql: 14 }),
      lineHeight: only({ ql: 16 }),
      color: colors.sizeChartRowText,
      textAlign: "center",
    },
    noSizeChartText: {
      fontFamily: but(text, { gr: f.oswaldRegular }),
      fontSize: 14,
      textTransform: but("uppercase", { dv: undefined, nq: undefined }),
    },
  });

/**
 * The add and buy buttons have identical radius rows, so edit both to keep the pair matching; the
 * size picker differs from them only for klv, with 0 against 5. The picker sets a border colour
 * but no width, so the width has to come from another style. A dropdown option is 21 + 2 * 20 = 61
 * high, or 51 for dv. Its active style is a bare colour for nq, meant to lie over `dropDownText`,
 * a full style for znr and an empty object for the rest.
 */
export const stickyFooterSheet = ({ by, but, only, label, strong, ink, colors }: Brand) =>
  entries({
    sizePickerContainer: {
      borderRadius: by(10, 5, 25, undefined, 6, 0, 8, 5),
      borderColor: but(ink, {
        bn: c.bn_night_blue,
        tlm: c.tlm_navy_blue,
        dv: colors.buttonBackBlack,
        nq: colors.themeBlack,
        ql: c.ql_orange_2,
        gr: colors.buttonBackBlack,
      }),
    },
    btnAddToBag: {
      marginHorizontal: 5,
      paddingHorizontal: 15,
      borderWidth: 1,
      borderRadius: by(10, 5, 25, undefined, 6, 5, 8, 5),
      borderColor: but(colors.buttonBackBlack, {
        bn: c.bn_night_blue,
        tlm: c.tlm_navy_blue,
        znr: c.black,
        nq: colors.themeBlack,
        klv: c.klv_navy_blue,
        ql: c.ql_orange_2,
      }),
      overflow: but("hidden", { dv: undefined }),
    },
    btnAddToBagText: {
      fontFamily: but(strong, { klv: f.neue_plak_extended_black, gr: f.oswaldRegular }),
      fontSize: 12,
      lineHeight: but(21, { klv: undefined, ql: undefined }),
      color: colors.pdpAddToBagTextColor,
      textAlign: "center",
      textTransform: "uppercase",
    },
    btnAddToBagTextActive: {
      fontFamily: but(strong, { klv: f.neue_plak_extended_black, gr: f.oswaldRegular }),
      fontSize: 12,
      lineHeight: 21,
      color: but(c.textWhite, { znr: colors.primary, ql: colors.pdpBuyNowTextColorHover }),
      textAlign: "center",
      textTransform: "uppercase",
    },
    btnBuyNow: {
      marginHorizontal: 5,
      paddingHorizontal: 15,
      borderRadius: by(10, 5, 25, undefined, 6, 5, 8, 5),
      backgroundColor: only({ znr: c.black, nq: c.nq_green, ql: c.ql_orange_2 }),
      overflow: but("hidden", { znr: undefined }),
      boxShadow: only({ znr: themeStyles.buttonShadow.boxShadow }),
    },
    btnBuyNowText: {
      fontFamily: but(strong, { klv: f.neue_plak_extended_black, ql: f.akshar_bold }),
      fontSize: 12,
      lineHeight: but(21, { klv: undefined, ql: undefined }),
      color: but(colors.pdpBuyNowTextColor, { znr: c.white }),
      textAlign: "center",
      textTransform: "uppercase",
    },
    dropDownPlaceholder: {
      fontFamily: but(label, { nq: f.lato_bold }),
      fontSize: 12,
      lineHeight: 21,
      color: colors.pdpAddToBagTextColor,
      textTransform: "uppercase",
    },
    dropDownText: {
      fontFamily: but(strong, { klv: f.oswaldMedium, ql: f.oswaldMedium }),
      fontSize: 14,
      lineHeight: 21,
      color: but(c.textBlack1, { znr: c.ql_black }),
      textTransform: "uppercase",
      paddingLeft: 10,
      paddingVertical: but(20, { dv: 15 }),
    },
    dropDownTextActive:
      only<TextStyle>({
        // Norquay's chosen option lies on a dark colour.
        nq: { color: c.white },
        znr: {
          fontFamily: f.din_nextlt_pro_medium,
          fontSize: 14,
          lineHeight: 21,
          color: c.white,
          textTransform: "uppercase",
          paddingLeft: 10,
          paddingVertical: 20,
        },
      }) ?? {},
  });

/**
 * Sizes and colours are set mainly for tlm, znr, klv and ql; the others largely keep the coupon's
 * own styles. For bn, `buyNow` comes down to a single property, the face `interMedium`, whereas
 * klv gets 12 on 18, spacing of 0.5, white and capitals. An undefined in a `by` row holds a
 * brand's place: without it the values after it would move to the wrong brand. klv and ql write in
 * white, so their coupons need a dark ground. The empty `cardView` keeps the key present for
 * whoever reads it.
 */
export const couponSheet = ({ by, but, only, text, strong }: Brand) =>
  entries({
    cardView: {},
    buyNow: {
      fontFamily: but(strong, { dv: f.opensans_bold, gr: f.interBold }),
      fontSize: only({ tlm: 12, znr: 14, klv: 12, ql: 16 }),
      lineHeight: only({ tlm: 18, znr: 21, klv: 18, ql: 19 }),
      letterSpacing: only({ klv: 0.5 }),
      color: only({ tlm: c.tlm_navy_blue, znr: c.znr_black, klv: c.white, ql: c.white }),
      textTransform: only({ tlm: "uppercase", klv: "uppercase", ql: "uppercase" }),
    },
    price: {
      fontFamily: but(strong, { dv: f.lato_bold, gr: f.interMedium }),
      fontSize: only({ tlm: 12, znr: 14, klv: 12, ql: 16 }),
      lineHeight: only({ tlm: 18, znr: 21, klv: 18, ql: 19 }),
      letterSpacing: only({ klv: 0.5, ql: 0.5 }),
      color: only({ tlm: c.tlm_navy_blue, znr: c.znr_black, klv: c.white, ql: c.white }),
      textTransform: only({
        tlm: "uppercase",
        znr: "uppercase",
        klv: "uppercase",
        ql: "uppercase",
      }),
    },
    saveAmount: {
      fontFamily: but(strong, { bn: f.interBold, dv: f.lato_bold, gr: f.interBold }),
      fontSize: by(undefined, 12, 14, undefined, undefined, 12, 16, 12),
      lineHeight: only({ tlm: 18, znr: 21, klv: 18, ql: 19 }),
      letterSpacing: only({ klv: 0.5 }),
      color: only({ tlm: c.tlm_navy_blue, znr: c.znr_black, klv: c.white, ql: c.white }),
      textTransform: only({ tlm: "uppercase", klv: "uppercase", ql: "uppercase" }),
    },
    couponDesc: {
      fontFamily: text,
      fontSize: but(12, { dv: undefined, ql: 14 }),
      lineHeight: only({ tlm: 18, znr: 15, klv: 18, ql: 19 }),
      color: only({ tlm: c.tlm_medium_blue, znr: c.znr_black_2, klv: c.white, ql: c.white }),
    },
    tcLink: {
      fontFamily: but(text, {
        bn: f.interBold,
        dv: f.opensans_bold,
        nq: f.lato_bold,
        gr: f.interBold,
      }),
      fontSize: only({ tlm: 12, znr: 12, klv: 12, ql: 14 }),
      lineHeight: only({ tlm: 18, znr: 15, klv: 18, ql: 19 }),
      color: only({ tlm: c.tlm_medium_blue, znr: c.znr_black_2, klv: c.white, ql: c.white }),
    },
    couponCodeText: {
      fontFamily: but(strong, {
        nq: f.cabin,
        klv: f.neue_plak_extended_black,
        ql: f.akshar_bold,
        gr: f.oswaldRegular,
      }),
      fontSize: by(undefined, 12, 12, undefined, undefined, 12, 15, 14),
      lineHeight: only({ tlm: 20, znr: 16, klv: 20, ql: 18 }),
      color: only({ tlm: c.tlm_navy_blue, znr: c.znr_black, klv: c.white, ql: c.white }),
    },
    eligibileProducts: {
      fontFamily: but(text, { dv: f.openSansSemiBold, nq: f.lato_bold, gr: f.interMedium }),
      fontSize: by(undefined, 12, 12, 14, undefined, 12, 14, undefined),
      lineHeight: only({ tlm: 16, znr: 16, klv: 18, ql: 19 }),
      color: only({ tlm: c.tlm_navy_blue, znr: c.znr_black, klv: c.white, ql: c.white }),
    },
    moreOffersText: {
      fontFamily: but(text, { nq: f.cabin, gr: f.oswaldRegular }),
      fontSize: by(14, 12, 12, undefined, 14, 12, 14, undefined),
      lineHeight: only({ tlm: 18, znr: 16, klv: 18, ql: 19 }),
    },
  });
