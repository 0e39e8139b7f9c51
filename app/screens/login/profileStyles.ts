/*
 * Builds the styles of the profile form on top of those of the sign-up form, so that shared parts
 * such as the text input and the date container follow changes made there. Fonts and colors come
 * from the theme, and entries that differ from the sign-up form copy its style and override single
 * values.
 */
import { themeFonts } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { signupstyle } from "./styles";

/** Of the form in which a customer corrects their details. */
export const profileVerifystyle = sheet(() => {
  // Called within the builder, so the sign-up styles are read when `sheet` runs it and not when
  // this module loads.
  const form = signupstyle();
  const bold = { fontFamily: themeFonts.heebo_medium, color: c.black };
  // Has no color on purpose of reuse: the entries that spread it each add their own.
  const note = { fontFamily: themeFonts.heebo, fontSize: 12 };
  // In the entries below the later value wins, so overrides must follow the spread: `inputLabel`
  // takes font and color from `bold`, and `buttonView` ends with a bottom margin of 0 whatever the
  // sign-up form has.
  return {
    safeAreaContainer: { flex: 1 },
    parentcontainer: {
      flex: 1,
      width: W,
      alignSelf: "center",
      paddingTop: 10,
      backgroundColor: c.white,
    },
    signmodalView: { paddingVertical: 30 },
    logInstyle: { ...form.logInstyle, marginHorizontal: 30, textAlign: "left" },
    contentText: { ...note, marginBottom: 10, marginHorizontal: 30, color: c.updateinfo },
    mainContainer: form.mainContainer,
    boldlabel: bold,
    inputLabel: { ...form.inputLabel, ...bold },
    dateContainer: form.dateContainer,
    textInput: form.textInput,
    textInputError: { borderBottomWidth: 3, borderBottomColor: c.textInputBorderError },
    editContainer: { height: 35, flexDirection: "row", alignItems: "center", gap: 5 },
    editText: {
      fontFamily: themeFonts.babasNeueRegular,
      fontSize: 14,
      color: c.black,
      textTransform: "uppercase",
    },
    datewarn1: {
      ...note,
      position: "absolute",
      start: 0,
      bottom: 50,
      padding: 8,
      borderRadius: 5,
      backgroundColor: c.semitransparentblack2,
      color: c.white,
    },
    contactUs: { ...note, marginVertical: 10, color: c.black },
    updateInfo: { color: c.updateinfo },
    lineshadow: {
      height: 3,
      backgroundColor: c.white,
      boxShadow: "0px 3px 3.84px rgba(0, 0, 0, 0.25)",
    },
    buttonView: { ...form.buttonView, marginBottom: 0, marginHorizontal: 20, borderRadius: 10 },
    buttonText: { ...form.buttonText, color: c.white },
  };
});
