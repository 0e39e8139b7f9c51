/*
 * Builds two style tables from a `Brand`: one for a block of texts and a button, one for picker
 * inputs. Each property is decided on its own, by brand: `but` takes a general value and a table
 * of exceptions by brand key, `only` takes just such a table, and `by` takes its values by
 * position. The finished objects go through `entries`. Fonts and colours come partly from the
 * `Brand` argument, partly from the fixed tables.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../fonts";
import { W } from "../../metrics";
import { themeColors as c } from "../../palette";
import type { Brand } from "../brand";
import { entries } from "../entries";

/**
 * The `undefined` entries in the exception tables matter: in `label`, `bn: undefined` sets that
 * brand apart from the general size of 14. Values given to `by` count by place, so the `undefined`
 * in fourth place keeps the later radii in line. `?? {}` leaves an empty style where `only` yields
 * nothing. `W - 50` is worked out on each call: with a W of 430 the button is 380 wide.
 */
export const styleUpSheet = ({ by, but, only, text, strong, heading, colors }: Brand) =>
  entries({
    subTitle:
      only<TextStyle>({
        znr: { fontFamily: f.source_sans_pro_regular, fontSize: 10, color: c.textWhite1 },
      }) ?? {},
    title: {
      fontFamily: but(heading, { bn: undefined, klv: undefined, ql: undefined, gr: undefined }),
      fontSize: only({ tlm: 21, znr: 24, dv: 19, nq: 16 }),
      color: only({ tlm: c.white, znr: c.white, dv: c.white, nq: c.white }),
      textTransform: only({ tlm: "uppercase", znr: "uppercase" }),
      width: only({ tlm: "80%", znr: "80%" }),
      marginTop: only({ tlm: 30, znr: 8, nq: 6 }),
      marginHorizontal: only({ tlm: 10 }),
      marginLeft: only({ nq: 10 }),
      padding: only({ dv: 10 }),
    },
    contentText:
      only<TextStyle>({
        znr: {
          fontFamily: f.source_sans_pro_regular,
          fontSize: 14,
          color: c.textWhite1,
          marginTop: 6,
        },
      }) ?? {},
    label: {
      fontFamily: but(text, { bn: undefined, tlm: f.avenir_next_lt_pro_bold, gr: f.oswaldRegular }),
      fontSize: but(14, { bn: undefined, tlm: 12, znr: 12 }),
      color: but(c.white, { bn: undefined, klv: c.black2, ql: c.black2, gr: c.black2 }),
      textTransform: only({ tlm: "uppercase", klv: "uppercase", ql: "uppercase", gr: "uppercase" }),
      width: but("30%", { bn: undefined }),
      marginVertical: but(5, { bn: undefined, znr: 3 }),
    },
    button: {
      backgroundColor: but(colors.styleUpButton, {
        bn: c.bn_night_blue,
        tlm: colors.selectedBrand,
        klv: c.klv_red,
        ql: colors.selected,
        gr: colors.buttonBackBlack,
      }),
      borderRadius: by(10, 5, 20, undefined, 6, 6, 8, 6),
      overflow: only({ tlm: "hidden", klv: "hidden", ql: "hidden", gr: "hidden" }),
      height: only({ bn: 40 }),
      width: only({ bn: W - 50 }),
      alignSelf: only({ bn: "center" }),
      alignItems: only({ bn: "center", dv: "center" }),
      justifyContent: only({ bn: "center" }),
      paddingHorizontal: but(15, { bn: undefined }),
      paddingVertical: but(10, { bn: undefined, znr: 14 }),
      marginHorizontal: but(10, { bn: undefined, znr: undefined }),
      marginTop: only({ nq: 20 }),
      marginBottom: but(20, { bn: undefined, tlm: 40, znr: 5 }),
    },
    buttonText: {
      fontFamily: but(strong, {
        tlm: f.avenir_next_lt_pro_bold,
        znr: f.din_nextlt_pro_bold,
        ql: f.akshar_bold,
      }),
      fontSize: by(12, 12, 14, 14, 14, 15, 16, 15),
      color: but(c.white, {
        znr: colors.styleUpButtonText,
        dv: colors.styleUpButtonText,
        nq: colors.styleUpButtonText,
        ql: colors.primary,
        gr: colors.themeGolden,
      }),
      textAlign: but("center", { bn: undefined, dv: undefined }),
      textTransform: but("uppercase", { bn: undefined }),
    },
    pickerContainer:
      only<TextStyle>({ znr: { height: 25, borderBottomWidth: 1, borderBottomColor: c.white } }) ??
      {},
    pickerPlaceholder:
      only<TextStyle>({
        znr: { fontFamily: f.source_sans_pro_semibold, fontSize: 13, color: c.white },
      }) ?? {},
  });

/**
 * The two inputs start from different defaults: iOS from the brand's own text font at 21, Android
 * from a fixed face at 22. Both list 14 for dv and nq, so a change of size there has to be made
 * twice.
 */
export const styleUpPickerSheet = ({ but, text }: Brand) => {
  // Shared by both inputs. `as const` keeps "uppercase" a literal type; as a plain string it would
  // not fit `textTransform`.
  const input = {
    color: but(c.black, {
      tlm: c.tlm_black_neutral,
      znr: c.tlm_black_neutral,
      dv: c.white,
      nq: c.white,
    }),
    textTransform: "uppercase",
  } as const;
  // `input` is spread last, so its colour and capitals win over the same properties written
  // earlier in an entry.
  return entries({
    iconContainer: {
      top: 20,
      right: 10,
    },
    inputIOS: {
      fontFamily: but(text, {
        znr: f.avenir_next_lt_pro_regular,
        dv: f.opensans_bold,
        nq: f.opensans_bold,
        ql: f.neue_plak_regular,
        gr: f.oswaldRegular,
      }),
      fontSize: but(21, { dv: 14, nq: 14 }),
      ...input,
    },
    inputAndroid: {
      fontFamily: but(f.avenir_next_lt_pro_regular, {
        bn: f.interBold,
        dv: f.opensans_bold,
        nq: f.opensans_bold,
        klv: f.neue_plak_bold,
        ql: f.neue_plak_bold,
        gr: f.oswaldMedium,
      }),
      fontSize: but(22, { dv: 14, nq: 14 }),
      ...input,
    },
  });
};
