/*
 * Draws the head of the sign-in sheet: a title and at most one line below it. `linesOf` chooses
 * them by the step, then by whether the number is a newcomer's or whether an account from
 * elsewhere still lacks one. The component renders the pairs in order and adds the benefits on the
 * first step only.
 */
import { Text, type TextStyle, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { isNew } from "../state/askForOtp";
import type { SignIn } from "../state/useSignIn";
import { loginModalStyles, signupstyle } from "../styles";

const BENEFITS = [
  UIStrings.EASY_ORDER_TRACKING,
  UIStrings.MANAGE_RETURN,
  UIStrings.EXCLUSIVE_DEALS,
];

/**
 * The place in the list counts: the first line gets the role of a heading.
 */
type Line = [text: string, style: TextStyle];

/** The title of the step, and what stands below it. */
function linesOf({ currentStep, socialLoginData, userInfo }: SignIn): Line[] {
  const styles = loginModalStyles(currentStep);
  if (currentStep === "REGISTER") {
    const { logInstyle, contentText } = signupstyle();
    return [
      [UIStrings.ALMOST_HERE, logInstyle],
      [UIStrings.ADDREES_YOU, contentText],
    ];
  }
  if (currentStep === "VERIFY_OTP") {
    if (isNew(userInfo)) {
      return [
        [`${UIStrings.WELCOME}!`, styles.logotpInstyle],
        [`${UIStrings.START_EARNING}!`, styles.earning],
      ];
    }
    // A first name "Asha" adds ", Asha" before the exclamation mark. Without a name or a record
    // the comma goes too.
    const name = userInfo?.firstname;
    return [[`${UIStrings.WELCOME_BACK}${name ? `, ${name}` : ""}!`, styles.logotpInstyle]];
  }
  // Only LOGIN is left here, as the other two steps have returned.
  const [title, text] = socialLoginData
    ? [UIStrings.MISSING_MOBILE_NUMBER, UIStrings.MOBILE_NUMBER_REGISTRATION]
    : [UIStrings.LOG_IN_SIGN_UP, UIStrings.LOG_IN_CONTENT];
  return [
    [title, styles.logInstyle],
    [text, styles.contentText],
  ];
}

export function LoginHeading({ signIn }: { signIn: SignIn }) {
  const styles = loginModalStyles(signIn.currentStep);
  // The texts serve as keys, so the lines of one step must differ from each other.
  return (
    <View style={styles.mobileNoInputContainer}>
      {linesOf(signIn).map(([text, style], index) => (
        <Text key={text} role={index === 0 ? "heading" : undefined} style={style}>
          {text}
        </Text>
      ))}
      {signIn.currentStep === "LOGIN" && (
        <View style={styles.loginBenefitContainer}>
          {BENEFITS.map((benefit) => (
            <View key={benefit} style={styles.loginBenefitItem}>
              <Icon name="IC_TICK" size={13} color={themeColors.gr_gold} />
              <Text style={styles.loginBenefitText}>{benefit}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}
