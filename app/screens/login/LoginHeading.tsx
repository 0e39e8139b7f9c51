/*
 * Shows the heading of the sign-in sheet, worded by the current step and by what is already known
 * of the shopper. The first step also lists the benefits of an account.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { isNew } from "./askForOtp";
import { styles } from "./styles";
import type { SignIn } from "./useSignIn";

/**
 * The texts double as list keys, so they must differ.
 */
const BENEFITS = [
  UIStrings.EASY_ORDER_TRACKING,
  UIStrings.MANAGE_RETURN,
  UIStrings.EXCLUSIVE_DEALS,
];

/** The title of the step, and what stands below it. */
function wordsFor({ step, identity, record }: SignIn): [title: string, text?: string] {
  if (step === "REGISTER") return [UIStrings.ALMOST_HERE, UIStrings.ADDREES_YOU];
  if (step === "VERIFY_OTP") {
    // Checked before the name is used, so a new shopper gets the welcome without one.
    if (isNew(record)) return [`${UIStrings.WELCOME}!`, `${UIStrings.START_EARNING}!`];
    // A missing or empty name drops the comma too: "Asha" adds ", Asha" before the exclamation
    // mark, and no name adds nothing.
    const name = record?.firstname;
    return [`${UIStrings.WELCOME_BACK}${name ? `, ${name}` : ""}!`];
  }
  // An identity at this point means that the mobile number is still to be given.
  return identity
    ? [UIStrings.MISSING_MOBILE_NUMBER, UIStrings.MOBILE_NUMBER_REGISTRATION]
    : [UIStrings.LOG_IN_SIGN_UP, UIStrings.LOG_IN_CONTENT];
}

/**
 * The benefits depend on the step alone, so they also appear under the title about a missing
 * number.
 */
export function LoginHeading({ signIn }: { signIn: SignIn }) {
  const [title, text] = wordsFor(signIn);
  return (
    <View style={own.block}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
      {signIn.step === "LOGIN" && (
        <View style={own.benefits}>
          {BENEFITS.map((benefit) => (
            <View key={benefit} style={own.benefit}>
              <Icon name="IC_TICK" size={13} color={themeColors.gr_gold} />
              <Text style={own.benefitText}>{benefit}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  block: { alignItems: "center", gap: 8, marginHorizontal: 38, marginBottom: 12 },
  benefits: { marginTop: 6 },
  benefit: { flexDirection: "row", alignItems: "center", gap: 7, paddingVertical: 3 },
  benefitText: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack1 },
});
