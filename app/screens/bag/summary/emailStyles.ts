/*
 * Holds the styles for the two states of the e-mail modal: the form and the confirmation. Each is
 * made by sheet from a function, and the component calls the result while it renders to get its
 * styles.
 */
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { text } from "../commonStyles";

const { interRegular, interMedium, interBold } = themeFonts;

/**
 * The helper's font values are spread first, so that the keys written after them add to them or
 * win over them.
 */
export const updatecartmailStyle = sheet(() => ({
  updatemail: {
    ...text(20, interBold, themeColors.gold),
    lineHeight: 24,
    marginTop: 10,
    marginBottom: 20,
    textAlign: "center",
  },
  updateText: {
    ...text(16, interRegular),
    lineHeight: 22,
    marginHorizontal: 70,
    textAlign: "center",
  },
  containerStyle: { marginStart: 46, marginEnd: 40, marginTop: 30, marginBottom: 15 },
  labelStyle: text(16, interMedium, themeColors.label_gray),
  verification: {
    ...text(12, interRegular),
    lineHeight: 18,
    marginStart: 46,
    marginEnd: "20%",
  },
  buttonStyle: { marginTop: 30, marginBottom: 10, marginHorizontal: 80, paddingVertical: 15 },
  buttonText: { color: themeColors.gold },
}));

/**
 * The name updatemail is used in both sheets with different values, so a change to one title
 * leaves the other as it was.
 */
export const successEmailStyle = sheet(() => ({
  mainContainer: { paddingVertical: 30 },
  greenTick: { alignSelf: "center" },
  updatemail: {
    ...text(20, interBold),
    lineHeight: 26,
    width: "70%",
    marginTop: 20,
    alignSelf: "center",
    textAlign: "center",
  },
}));
