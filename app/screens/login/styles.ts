/*
 * Holds the styles of the sign-in sheet and of its registration form. The plain objects at the top
 * are the looks that several entries share; both sheets spread them and add their own margins.
 * Each sheet is a function to call while rendering: loginModalStyles takes the current step,
 * signupstyle takes nothing.
 */
import { small, text } from "../../components/inputs/loginInputStyles";
import { PLATFORM } from "../../platform/device";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import type { Step } from "./state/reports";

/** The text of a link within others: it moves to the next line as a whole. */
export const unbroken = (text: string) => text.replaceAll(" ", "\u00a0");

/** What stands in the sheet keeps this distance from its sides. */
const EDGE = 38;

/**
 * The colour follows the spread, so it wins over one that text may bring. Without "as const"
 * TypeScript would widen "center" to string, which React Native's style types refuse.
 */
const centred = { ...text, color: c.black, textAlign: "center" } as const;

/**
 * Has no margins, so that each user sets its own: 10 below in most entries, none under the plain
 * one.
 */
const logInstyle = {
  fontFamily: themeFonts.heebo,
  fontSize: 18,
  color: c.gr_gold,
  textAlign: "center",
  textTransform: "uppercase",
} as const;

/**
 * The space below is left to the sheets: 35 in the steps' sheet, 10 in the registration form.
 */
const buttonView = {
  marginTop: 20,
  paddingVertical: 12,
  borderRadius: 5,
  backgroundColor: c.black,
  overflow: "hidden",
} as const;

const buttonText = {
  fontFamily: themeFonts.heebo_medium,
  fontSize: 12,
  color: c.gr_gold,
  textAlign: "center",
  textTransform: "uppercase",
} as const;

/**
 * Grows to fill its row. In the date row it takes what the 40 wide calendar box leaves.
 */
const textInput = {
  ...text,
  flex: 1,
  marginBottom: 9,
  paddingVertical: 10,
  paddingHorizontal: 15,
  borderWidth: 1,
  borderColor: c.textGray2,
  borderRadius: 5,
  color: c.textBlack,
} as const;

/**
 * The step changes only the space under the logos: 30 after the number step, and at that step 25
 * on iOS or 20 elsewhere. Some sizes depend on each other. A 50 high headerContainer with a margin
 * of -30 takes up 20, and the content's padding of 30 makes it start at 50, just where the strip
 * ends. Change one and the others must follow. Logos stand four to a row: in 340 each takes 68 +
 * 10 = 78, so four need 312 and a fifth would need 390.
 */
export const loginModalStyles = sheet((step: Step) => ({
  modalView: {
    width: "100%",
    maxHeight: 0.85 * H,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: c.white,
    overflow: "hidden",
  },
  /** Hides what scrolls under the header, and is dimmed by the loader with the rest. */
  strip: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    height: 50,
    backgroundColor: c.white,
  },
  header: { zIndex: 1 },
  /** Over the loader, too: nobody has to wait for the captcha to leave. */
  freeHeader: { zIndex: 100000 },
  headerContainer: {
    flexDirection: "row",
    justifyContent: "flex-end",
    height: 50,
    marginBottom: -30,
    paddingTop: 10,
    paddingHorizontal: 15,
  },
  contentContainer: { paddingTop: 30, paddingBottom: 15 },

  logInstyle,
  logotpInstyle: { ...logInstyle, marginBottom: 10 },
  earning: { ...logInstyle, marginBottom: 10 },
  contentText: { ...centred, marginTop: 8, marginBottom: 19, marginHorizontal: 10 },
  loginBenefitContainer: { alignSelf: "center", paddingBottom: 25 },
  loginBenefitItem: { flexDirection: "row", alignItems: "center", paddingVertical: 4 },
  loginBenefitText: { ...text, paddingStart: 7, color: c.black },

  mobileNoInputContainer: { marginHorizontal: EDGE },
  privacyStyle: { ...text, marginTop: 7, color: c.textGray2 },
  privacyLinkStyle: { color: c.extraLight, textDecorationLine: "underline" },
  captchaContainer: { marginVertical: 5 },
  touchableContainer: { flexDirection: "row", alignItems: "center" },
  captchaImage: { width: 140, height: 80, backgroundColor: c.faintGray },
  refetchicon: { marginStart: 10 },
  captchaDownTextstyle: { ...small, fontSize: 11, color: c.textGray2 },

  nintyOneText: { ...centred, marginBottom: 20 },
  changenumberText: {
    fontFamily: themeFonts.babasNeueRegular,
    textDecorationLine: "underline",
    textTransform: "uppercase",
  },
  attemtstyle: { ...text, marginTop: -5, marginBottom: 8, color: c.black },
  countdown: { alignSelf: "flex-start", marginTop: 5 },
  countdownTouch: { borderBottomWidth: 1, borderBottomColor: c.extraLight },
  ResendOTP: { ...text, color: c.extraLight },
  counter: { color: c.textGray2 },

  buttonView: { ...buttonView, marginBottom: 35 },
  buttonText,
  secondLine: { fontFamily: themeFonts.heebo_bold, fontSize: 16 },

  shadow: {
    marginBottom: 5,
    paddingHorizontal: EDGE,
    backgroundColor: c.secondaryWhite,
    boxShadow: "0px 0px 4px rgba(0, 0, 0, 0.25)",
  },
  OrTextStyle: { ...centred, marginTop: 20, marginBottom: 15 },
  buttonContainer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    marginBottom: 10,
    paddingVertical: 8,
    borderWidth: 1.5,
    borderRadius: 4,
  },
  googleButton: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 12,
    lineHeight: 21,
    letterSpacing: 0.43,
    color: c.black,
  },

  logoContainer: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    marginHorizontal: 10,
    marginBottom: step !== "LOGIN" ? 30 : PLATFORM === "ios" ? 25 : 20,
  },
  logoTouch: {
    width: "20%",
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: 5,
    borderRadius: 5,
  },
}));

/**
 * Only the registration form's own look. Its mainContainer keeps the EDGE distance for all fields
 * at once, so they need no side margins of their own. The calendar box is 40 square, with its icon
 * at the end of the row.
 */
export const signupstyle = sheet(() => ({
  logInstyle: { ...logInstyle, marginBottom: 10 },
  contentText: { ...centred, marginBottom: 10, marginHorizontal: 30 },
  mainContainer: { paddingHorizontal: EDGE },
  inputLabel: { ...small, marginTop: 8, marginBottom: 3, color: c.textGray2 },
  dateContainer: { flexDirection: "row", alignItems: "flex-start" },
  calendar: { width: 40, height: 40, alignItems: "flex-end", justifyContent: "center" },
  textInput,
  signuptext: { ...text, marginBottom: 10, color: c.textGray2 },
  buttonView: { ...buttonView, marginBottom: 10 },
  buttonText,
}));
