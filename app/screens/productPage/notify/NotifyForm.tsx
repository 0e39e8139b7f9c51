import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Input } from "../../../components/Input";
import { ListButton } from "../../../components/ListButton";
import { UIStrings } from "../../../config/uiStrings";
import { getNotifyEmail } from "../../../store/commonCalls";
import { getState } from "../../../store/holder";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { typedEmail, typedMobile } from "../../../utils/inputs";
import { parseErrfromList } from "../../../utils/messages";
import { showToast } from "../../../utils/toast";
import { contactErrors } from "./contacts";

const { EMAIL_ID_LABEL, MOBILE_NOTIFY_NUMBER, NOTIFY_ME, NOTIFY_TEXT, THANK_YOU } = UIStrings;

type Id = number | string;

/** A size of a product that is sold out. */
export type Missed = {
  productId: Id | undefined;
  attributeId: Id | undefined;
  shopId: number;
  contacts?: "either" | "both";
};

const Problem = ({ text }: { text: string }) =>
  !!text && (
    <Text role="alert" style={styles.problem}>
      {text}
    </Text>
  );

/** Takes down whom to tell when a size is back. It begins with what is known of the shopper. */
export function NotifyForm({ productId, attributeId, shopId, contacts = "either" }: Missed) {
  const [email, setEmail] = useState(() => getState().CoreUserReducer.email);
  const [mobile, setMobile] = useState(() => typedMobile(getState().CoreUserReducer.mobileNo));
  const [errors, setErrors] = useState({ email: "", mobile: "" });
  const [step, setStep] = useState<"asking" | "sending" | "noted">("asking");

  const submit = async () => {
    const found = contactErrors(email, mobile, contacts);
    setErrors(found);
    if (found.email || found.mobile || !productId || !attributeId) return;
    setStep("sending");
    const answer = await getNotifyEmail({
      productId,
      productAttributeId: attributeId,
      emailId: email,
      mobile,
      productShopId: shopId,
    });
    setStep(answer?.success ? "noted" : "asking");
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  };
  if (step === "noted") {
    return (
      <Text role="status" style={[styles.form, styles.text]}>
        {THANK_YOU}
      </Text>
    );
  }
  return (
    <View style={styles.form}>
      <Text style={styles.text}>{NOTIFY_TEXT}</Text>
      <Text style={[styles.label, !!errors.email && styles.wrong]}>{EMAIL_ID_LABEL}</Text>
      <Input
        placeholder={EMAIL_ID_LABEL}
        value={email}
        onChangeText={(text) => setEmail(typedEmail(text))}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
      />
      <Problem text={errors.email} />
      <Text style={[styles.label, !!errors.mobile && styles.wrong]}>{MOBILE_NOTIFY_NUMBER}</Text>
      <View style={styles.mobile}>
        <Text style={styles.prefix}>+91</Text>
        <Input
          placeholder={MOBILE_NOTIFY_NUMBER}
          value={mobile}
          onChangeText={(text) => setMobile(typedMobile(text))}
          keyboardType="phone-pad"
          autoComplete="tel"
          style={styles.number}
        />
      </View>
      <Problem text={errors.mobile} />
      <ListButton
        buttonText={NOTIFY_ME}
        mode="filled"
        disabled={step === "sending"}
        onPress={submit}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingBottom: 20, gap: 8 },
  text: {
    fontFamily: themeFonts.interRegular,
    fontSize: 14,
    lineHeight: 21,
    color: themeColors.black,
  },
  label: {
    marginTop: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 11,
    color: themeColors.textGray2,
    textTransform: "uppercase",
  },
  wrong: { color: themeColors.textRed },
  mobile: {
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 6,
    borderColor: themeColors.textInputBorderDefault,
    backgroundColor: themeColors.textInputBg,
  },
  prefix: { paddingStart: 12, fontFamily: themeFonts.interMedium, fontSize: 14 },
  number: { flex: 1, borderWidth: 0, backgroundColor: themeColors.transparent },
  problem: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.textRed },
  button: { marginTop: 12 },
});
