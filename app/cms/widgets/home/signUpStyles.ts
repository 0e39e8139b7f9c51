/*
 * Holds the sheets of the sign-up banners, one function per look, put together from the fragments
 * at the top. DV, TLM, QL and NQ share the same seven keys, so a component written for one can
 * take another. BN is a card with keys of its own and has neither `subText` nor
 * `signupmodelcontainer`.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * White unless a colour is given; the button labels pass their own, as white would not show on a
 * white button.
 */
const text = (fontFamily: string, fontSize: number, color: string = c.white): TextStyle => ({
  fontFamily,
  fontSize,
  color,
});
const upper: TextStyle = { textTransform: "uppercase" };
const capitalized: TextStyle = { textTransform: "capitalize" };
const centred: TextStyle = { textAlign: "center" };

/**
 * Used by DV and QL, and by TLM through DV, so a change here moves all three.
 */
const block: ViewStyle = { marginBottom: 50, paddingVertical: 20, paddingHorizontal: 16 };
const signupmodelcontainer: ViewStyle = { flexDirection: "row", marginTop: 20, marginBottom: 10 };
/**
 * `flex` makes the button take the free width of the row in `signupmodelcontainer`. It belongs
 * with that row: NQ stacks and centres instead, and gets its button width from padding.
 */
const buttonWhite: ViewStyle = {
  flex: 1,
  marginEnd: 5,
  paddingVertical: 10,
  paddingHorizontal: 15,
  backgroundColor: c.white,
};

export const homeSignUpBannerDVStyle = sheet(() => ({
  container: block,
  title: { ...text(f.openSansRegular, 10), ...upper, marginVertical: 1 },
  subTitle: { ...text(f.kaiseitokuminRegular, 18), ...capitalized, marginVertical: 2 },
  subText: { ...text(f.openSansRegular, 12), marginVertical: 2 },
  signupmodelcontainer,
  buttonWhite,
  buttonWhiteText: { ...text(f.openSansSemiBold, 14, c.black), ...upper },
}));

/**
 * Starts from the DV sheet, so changes there arrive here too, apart from what is overridden.
 */
export const homeSignUpBannerTLMStyle = sheet(() => {
  // The label is taken out by name to be recoloured, keeping its font, size and capitals.
  const { buttonWhiteText, ...dv } = homeSignUpBannerDVStyle();
  return {
    ...dv,
    buttonWhite: { ...buttonWhite, borderRadius: 5 },
    buttonWhiteText: { ...buttonWhiteText, color: c.tlm_navy_blue },
  };
});

/**
 * Same layout as DV with other fonts. The padding of 15 must follow the spread of `buttonWhite` to
 * replace its 10.
 */
export const homeSignUpBannerQLStyle = sheet(() => ({
  container: block,
  title: { ...text(f.akshar_bold, 10), ...upper, marginVertical: 1 },
  subTitle: { ...text(f.akshar_bold, 18), ...capitalized, marginVertical: 2 },
  subText: { ...text(f.roboto_condensed_regular, 12), marginVertical: 2 },
  signupmodelcontainer,
  buttonWhite: { ...buttonWhite, paddingVertical: 15, borderRadius: 8 },
  buttonWhiteText: { ...text(f.akshar_bold, 16, c.ql_orange), ...upper },
}));

/**
 * Spaces its texts by line height and not by vertical margins: a title of 12 in a line of 28
 * leaves 16 free.
 */
export const homeSignUpBannerNQStyle = sheet(() => ({
  container: { marginVertical: 20, paddingVertical: 25, paddingHorizontal: 20 },
  title: { ...text(f.cabin, 12), ...upper, lineHeight: 28 },
  subTitle: { ...text(f.cabin, 21), ...upper, lineHeight: 26 },
  subText: { ...text(f.lato_regular, 14), lineHeight: 22, marginEnd: 30 },
  signupmodelcontainer: { alignItems: "center", marginTop: 30 },
  buttonWhite: {
    paddingVertical: 10,
    paddingHorizontal: 30,
    borderRadius: 6,
    backgroundColor: c.white,
  },
  buttonWhiteText: text(f.lato_bold, 14, c.black),
}));

/** A card on a picture. */
export const homeSignUpBannerBNStyle = sheet(() => ({
  imageContainer: { width: W, marginBottom: 40 },
  container: {
    marginHorizontal: 30,
    marginVertical: 40,
    padding: 20,
    borderRadius: 8,
    backgroundColor: c.bn_yellow,
  },
  Iclogo: { alignSelf: "center", marginBottom: 10 },
  subTitle: { ...text(f.interBold, 11, c.bn_night_blue), ...centred, marginBottom: 7 },
  title: { ...text(f.interBold, 21, c.bn_night_blue), ...centred, lineHeight: 24 },
  title2: { ...text(f.cabin, 21, c.bn_night_blue), ...centred, lineHeight: 24, marginBottom: 10 },
  contentText: { ...text(f.interRegular, 14, c.textBlack1), ...centred, lineHeight: 22 },
  buttonWhite: {
    marginTop: 30,
    marginHorizontal: 8,
    paddingVertical: 15,
    borderRadius: 8,
    backgroundColor: c.bn_night_blue,
  },
  buttonWhiteText: text(f.interBold, 16, c.bn_yellow),
}));
