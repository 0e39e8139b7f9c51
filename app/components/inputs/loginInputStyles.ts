/*
 * Builds two style sheets with the same keys from one plain object, so that a field can take
 * either. The mobile one drops the outer margins, makes the text medium and narrows its start
 * padding to leave the number close to the code.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors as c } from "../../theme/palette";

export const text = { fontFamily: themeFonts.heebo, fontSize: 14 } as const;
export const small = {
  fontFamily: themeFonts.heebo,
  fontSize: 12,
  textTransform: "uppercase",
} as const;

/**
 * Shared by the error and the description, so both stand at the same place under the field.
 */
const belowField = { ...text, marginTop: 3, marginHorizontal: 4 } as const;

/**
 * Kept as a plain object because the mobile sheet spreads it and its parts. The error line's
 * offsets of -1 match the border's width of 1, to lie over it.
 */
const input = {
  containerStyle: { marginTop: 8, marginBottom: 9 },
  inputLabel: { ...small, marginBottom: 8, color: c.textGray2 },
  inputContainer: {
    minHeight: 46,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderColor: c.black,
    borderRadius: 5,
    backgroundColor: c.textInputBg,
  },
  textInput: {
    ...text,
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    paddingVertical: 10,
    paddingHorizontal: 15,
    color: c.textBlack,
    // No ring of the browser's around the text: the box shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  textInputErrorLine: {
    position: "absolute",
    start: -1,
    end: -1,
    bottom: -1,
    height: 3,
    borderBottomStartRadius: 5,
    borderBottomEndRadius: 5,
    backgroundColor: c.textInputBorderError,
  },
  errorMessage: { ...belowField, color: c.textRed },
  inputDescription: { ...belowField, color: c.textGray2 },
  textUnderLine: { textDecorationLine: "underline" },
} as const;

/**
 * `nintyOneText` is empty here only to keep the keys alike.
 */
export const loginInputStyles = StyleSheet.create({ ...input, nintyOneText: {} });

/** Of the field with the country's code before the number. */
export const loginInputMobileStyles = StyleSheet.create({
  ...input,
  containerStyle: {},
  inputContainer: { ...input.inputContainer, paddingStart: 21 },
  nintyOneText: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: c.textBlack },
  textInput: { ...input.textInput, fontFamily: themeFonts.heebo_medium, paddingStart: 5 },
});
