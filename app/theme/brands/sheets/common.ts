/*
 * Builds a brand's sheets for shared buttons and headers, for listing controls and for the profile
 * heading. A property usually starts from a look such as `ink` or `title`, and `but` swaps it for
 * the brands it names, while `only` yields undefined for those it leaves out. `entries` then
 * deletes the undefined properties from the fresh object. An undefined written inside `but` counts
 * as an exception too: it drops the property and does not fall back to the usual value.
 */
import { themeFonts as f } from "../../fonts";
import { themeColors as c } from "../../palette";
import type { Brand } from "../brand";
import { entries } from "../entries";

/**
 * The view-more control has two forms that must be changed together. For bn, dv and nq the text
 * itself carries the border and padding, so the container gives up its underline and centring; the
 * other five have a bare text over an underlined, centred container. The plain `button` splits
 * differently: dv gets 12 point text on white with a 1 point outline and neither radius nor
 * clipping, whereas znr gets 14 point text, a radius of 25 and no outline.
 */
export const commonSheet = ({
  by,
  but,
  only,
  text,
  label,
  strong,
  title,
  heading,
  ink,
  muted,
  colors,
}: Brand) =>
  entries({
    button: {
      margin: 10,
      paddingHorizontal: 15,
      paddingVertical: 10,
      textAlign: "center",
      textTransform: "uppercase",
      backgroundColor: but(colors.selected, {
        bn: c.bn_yellow,
        dv: c.white,
        nq: c.white,
        klv: c.klv_red,
        gr: colors.buttonBackBlack,
      }),
      color: but(ink, {
        bn: c.bn_night_blue,
        tlm: colors.primary,
        klv: c.white,
        ql: colors.primary,
        gr: colors.themeGolden,
      }),
      fontFamily: but(strong, { bn: f.oswaldMedium, nq: f.openSansSemiBold, ql: f.akshar_bold }),
      fontSize: but(15, { znr: 14, dv: 12, nq: 12 }),
      borderRadius: but(5, { znr: 25, dv: undefined, nq: undefined }),
      // White buttons need an outline on white pages.
      borderWidth: only({ dv: 1, nq: 1 }),
      borderColor: only({ dv: c.textBlack3, nq: c.black }),
      overflow: but("hidden", { dv: undefined, nq: undefined }),
    },
    viewMoreButtonContainer: {
      borderBottomWidth: but(1, { bn: undefined, dv: undefined, nq: undefined }),
      borderBottomColor: but(ink, {
        bn: undefined,
        tlm: c.tlm_navy_blue,
        dv: undefined,
        nq: undefined,
        ql: c.ql_orange,
      }),
      alignSelf: but("center", { bn: undefined, dv: undefined, nq: undefined }),
    },
    viewMoreButton: {
      fontFamily: but(title, {
        dv: f.openSansSemiBold,
        nq: f.lato_bold,
        klv: f.neue_plak_extended_black,
      }),
      fontSize: by(14, 14, 16, 12, 14, 12, 12, 14),
      lineHeight: by(undefined, 21, 21, undefined, undefined, 20, 20, 21),
      color: but(ink, {
        bn: c.bn_night_blue,
        tlm: c.tlm_navy_blue,
        dv: c.textBlack3,
        ql: c.ql_orange,
      }),
      textTransform: "uppercase",
      textAlign: only({ bn: "center", dv: "center", nq: "center" }),
      alignSelf: but("center", { bn: undefined, dv: undefined, nq: undefined }),
      letterSpacing: only({ dv: 0.86, nq: 1 }),
      borderWidth: only({ bn: 1, dv: 1, nq: 1 }),
      borderColor: only({ bn: c.bn_night_blue, dv: c.textBlack3, nq: c.black }),
      borderRadius: only({ bn: 10, nq: 5 }),
      paddingHorizontal: only({ bn: 15, dv: 20, nq: 15 }),
      paddingVertical: only({ bn: 10, dv: 12, nq: 10 }),
    },
    modalHeaderText: {
      fontFamily: but(text, {
        bn: f.interBold,
        dv: f.kaiseitokuminRegular,
        nq: f.cabin_bold,
        gr: f.oswaldRegular,
      }),
      fontSize: but(16, { dv: 18, nq: 18 }),
      color: but(ink, {
        bn: c.bn_night_blue,
        tlm: c.tlm_navy_blue,
        dv: c.textBlack3,
        klv: c.black,
      }),
      textTransform: but("uppercase", { dv: undefined }),
    },
    plpHeaderLabel: {
      marginLeft: 20,
      marginTop: 20,
      fontFamily: but(heading, { bn: f.interMedium }),
      fontSize: but(21, { znr: 20, klv: 24, ql: 24 }),
      lineHeight: but(24, { klv: 32, ql: 32 }),
      color: but(muted, { bn: c.textGray2, ql: c.textGray3 }),
      textTransform: "uppercase",
    },
    plpHeaderTitle: {
      fontFamily: but(heading, { bn: f.interMedium }),
      fontSize: but(21, { znr: 20, klv: 24, ql: 24 }),
      color: but(ink, { tlm: c.tlm_navy_blue, ql: c.ql_orange }),
    },
    plpText: {
      fontFamily: but(label, { bn: f.interBold, ql: f.akshar_bold }),
    },
    plpTextFontWeight: {
      fontFamily: but(heading, { dv: f.opensans_bold, nq: f.lato_bold, gr: f.oswaldMedium }),
    },
    filterOnSelect: {
      color: but(c.white, { klv: c.klv_navy_blue }),
    },
  });

/**
 * Select-all text is set apart most for bn, with 12 point on a line of 18, in white and in the
 * case it was written; other brands have 14 point and no line height of their own. znr capitalizes
 * and underlines it instead of using capitals. The quick filter label keeps a line height of 18
 * for both its sizes, 13 and 14, so its row is equally high across brands.
 */
export const listingSheet = ({ but, only, title, ink }: Brand) =>
  entries({
    selectAllText: {
      fontFamily: but(title, { bn: f.cabin, nq: f.cabin_bold, gr: f.oswaldRegular }),
      fontSize: but(14, { bn: 12 }),
      lineHeight: only({ bn: 18 }),
      color: but(ink, { bn: c.white, tlm: c.tlm_navy_blue, ql: c.ql_orange }),
      textTransform: but("uppercase", { bn: undefined, znr: "capitalize", dv: undefined }),
      textDecorationLine: only({ znr: "underline" }),
    },
    quickFilterLabel: {
      fontFamily: but(title, {
        znr: f.source_sans_pro_regular,
        dv: f.openSansSemiBold,
        nq: f.cabin_bold,
        gr: f.oswaldRegular,
      }),
      fontSize: but(13, { znr: 14, ql: 14 }),
      lineHeight: 18,
      color: but(ink, { tlm: c.tlm_navy_blue, ql: c.textBlack }),
      textTransform: but("uppercase", { znr: "capitalize" }),
      marginVertical: 10,
    },
  });

/**
 * The colour comes from `common_toolbar_title` and not from `ink`, so changing that toolbar role
 * recolours this heading as well. Unlike the sheets behind getters, this one is built together
 * with the pack, so it adds to the cost of the first read of a brand. dv keeps the case of the
 * text as written.
 */
export const profileSheet = ({ but, title, colors }: Brand) =>
  entries({
    profileHeading: {
      fontFamily: but(title, { znr: f.din_nextlt_pro_bold, nq: f.cabin_bold }),
      fontSize: but(16, { bn: 14 }),
      color: colors.common_toolbar_title,
      textAlign: "center",
      textTransform: but("uppercase", { dv: undefined }),
    },
  });
