/*
 * Collects an email and a mobile number in local state, checks them with `contactErrors` on a
 * press, and sends them with the product's ids through the store. The step decides what is drawn:
 * the fields while asking or sending, and the thanks alone once the request was noted. A failed
 * check or a falsy answer leaves the fields as typed, so the shopper can press again.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { Input } from "../../../components/inputs/Input";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { typedEmail, typedMobile } from "../../../utils/text/inputs";
import { notifyEmailAPI } from "../state/productCalls";
import { contactErrors } from "./contacts";
import { PrimaryButtonView } from "./PrimaryButtonView";
import { notifySizeModalStyles } from "./styles";

const {
  EMAIL_ID_LABEL,
  MOBILE_NOTIFY_NUMBER,
  NOTIFY_ME,
  NOTIFY_TEXT,
  NOTIFY_TEXT_BOTH,
  THANK_YOU,
} = UIStrings;

type Id = number | string;

/** A size of a product that is sold out. */
type Missed = {
  productId: Id | undefined;
  productAttributeId: Id | undefined;
  /** Only rows of the bag name it. */
  productShopId?: Id;
};
type Props = Missed & { contacts?: "either" | "both" };

/** Takes down whom to tell when a size is back. It begins with what is known of the shopper. */
export function NotifyForm({ contacts = "either", ...missed }: Props) {
  const dispatch = useAppDispatch();
  // Read from the store once, when the form mounts; a later change there does not overwrite what
  // the shopper types.
  const [email, setEmail] = useState(() => getState().CoreUserReducer.email);
  const [mobile, setMobile] = useState(() => typedMobile(getState().CoreUserReducer.mobileNo));
  const [errors, setErrors] = useState({ email: "", mobile: "" });
  const [step, setStep] = useState<"asking" | "sending" | "noted">("asking");
  // The mobile error goes first. Both are strings, so swapping them would pass the type check and
  // redden the wrong label.
  const styles = notifySizeModalStyles(errors.mobile, errors.email);

  const submit = async () => {
    const found = contactErrors(email, mobile, contacts);
    setErrors(found);
    // Looks at the fresh result, since `errors` still holds the value of this render. With "both",
    // a right email and no mobile stops here; with "either", the same input goes on.
    if (found.email || found.mobile) return;
    // Disables the button while the request runs, so that a second press does not send it again.
    setStep("sending");
    const isNoted = await dispatch(notifyEmailAPI({ ...missed, emailId: email, mobile }));
    setStep(isNoted ? "noted" : "asking");
  };
  // An empty text becomes false, which renders nothing.
  const problem = (text: string) =>
    !!text && <SpokenText style={styles.inputLabelError}>{text}</SpokenText>;
  if (step === "noted") {
    return (
      <SpokenText role="status" style={[styles.contentContainer, styles.textStyle]}>
        {THANK_YOU}
      </SpokenText>
    );
  }
  return (
    <View style={styles.contentContainer}>
      <Text style={styles.textStyle}>{contacts === "both" ? NOTIFY_TEXT_BOTH : NOTIFY_TEXT}</Text>
      <Text style={styles.inputLabeEmail}>{EMAIL_ID_LABEL}</Text>
      <Input
        placeholder={EMAIL_ID_LABEL}
        value={email}
        onChangeText={(text) => setEmail(typedEmail(text))}
        keyboardType="email-address"
        autoComplete="email"
        autoCorrect={false}
        autoCapitalize="none"
        style={styles.textInputEmailConatiner}
      />
      {problem(errors.email)}
      <Text style={[styles.inputLabelMobile, styles.number]}>{MOBILE_NOTIFY_NUMBER}</Text>
      <View style={styles.textInputMobileContainer}>
        <Text style={styles.textInputText}>+91</Text>
        <Input
          placeholder={MOBILE_NOTIFY_NUMBER}
          value={mobile}
          onChangeText={(text) => setMobile((held) => typedMobile(text, held))}
          keyboardType="phone-pad"
          autoComplete="tel"
          style={styles.textInputMovile}
        />
      </View>
      {problem(errors.mobile)}
      <PrimaryButtonView
        text={NOTIFY_ME}
        disabled={step === "sending"}
        onPress={submit}
        style={styles.button}
      />
    </View>
  );
}
