/*
 * Asks for an e-mail address in a modal and stores it in the customer's profile. The form checks
 * the address, sends it together with the profile data already known, and tells the modal only
 * when the answer reports success. The modal then swaps the form for a confirmation, which stays
 * until it is closed.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { ListButton } from "../../components/ListButton";
import { ModalView } from "../../components/ModalView";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useCoreUserState, useProfileState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { isEmail } from "../../utils/inputs";
import { getMessage, parseErrorMsg } from "../../utils/messages";
import { updateUserProfileApi } from "../account/accountDetailsCalls";
import { LoginTextInput } from "../login/LoginTextInput";

/** Saves the address in the profile as it was typed. */
function CartEmailUpdate({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const [email, setEmail] = useState("");
  const [error, setError] = useState("");
  // Disables the button while a request is under way, so that a second press doesn't send the
  // address twice.
  const [isSaving, setSaving] = useState(false);

  const submit = async () => {
    // A valid address also clears the message of an earlier attempt.
    setError(isEmail(email) ? "" : UIStrings.EMAIL_ERROR);
    // The check is repeated because error still holds its old value in this run; setError takes
    // effect only with the next render.
    if (!isEmail(email)) return;
    setSaving(true);
    // The known fields are sent back along with the new address. Names are trimmed, and a missing
    // one goes as an empty string.
    const answer = await dispatch(
      updateUserProfileApi({
        customerId,
        firstName: userInfo.firstname?.trim() ?? "",
        lastName: userInfo.lastname?.trim() ?? "",
        gender: userInfo.id_gender,
        dateOfBirth: userInfo.birthday,
        email,
      }),
    );
    setSaving(false);
    // A missing answer counts as a failure too. The form then stays open with what was typed.
    if (answer?.success) onSaved();
    else setError(getMessage(parseErrorMsg(answer?.msg)));
  };
  return (
    <>
      <Text role="heading" style={styles.title}>
        UPDATE EMAIL
      </Text>
      <Text style={styles.text}>
        We do not have your email id in our records, to get timely updates on your order kindly
        provide your email address
      </Text>
      <LoginTextInput
        label="EMAIL ADDRESS*"
        keyboardType={UIStrings.EMAIL_KEYBOARD}
        autoCapitalize="none"
        autoComplete="email"
        value={email}
        onChangeText={(text) => {
          // The message belongs to the address as it was submitted, so the first edit takes it
          // away.
          setError("");
          setEmail(text);
        }}
        error={error}
      />
      <Text style={styles.note}>The email id provided will reflect in your My Account details</Text>
      <ListButton
        buttonText={UIStrings.SUBMIT_BUTTON}
        mode="filled"
        disabled={isSaving}
        onPress={submit}
        buttonStyle={styles.label}
        containerStyle={styles.button}
      />
    </>
  );
}

/**
 * The parent owns the visibility; the modal only asks for it to change.
 */
type Props = { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** Asks a customer without an e-mail address for one before a purchase goes on. */
export function CartEmailUpdateModal({ visibility, onChangeVisibility }: Props) {
  // Kept here and not in the form, which gives way to the confirmation as soon as this turns true.
  const [isSaved, setSaved] = useState(false);
  // The parent may keep this component mounted while it is hidden. Without the reset the next
  // opening would then start with the confirmation instead of the form.
  const close = () => {
    onChangeVisibility(false);
    setSaved(false);
  };
  return (
    <ModalView visibility={visibility} title="" isCommon onChangeVisibility={close}>
      <View style={styles.content}>
        {isSaved ? (
          <View role="status" style={styles.saved}>
            <Icon name="IC_TICK" size={60} color={themeColors.greenshade} />
            <Text style={styles.title}>EMAIL ADDRESS ADDED SUCCESSFULLY</Text>
          </View>
        ) : (
          <CartEmailUpdate onSaved={() => setSaved(true)} />
        )}
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 30 },
  title: {
    marginVertical: 10,
    fontFamily: themeFonts.interBold,
    fontSize: 20,
    lineHeight: 26,
    textAlign: "center",
    color: themeColors.gold,
  },
  text: {
    marginBottom: 20,
    fontFamily: themeFonts.interRegular,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: themeColors.textBlack,
  },
  note: {
    fontFamily: themeFonts.interRegular,
    fontSize: 12,
    lineHeight: 18,
    color: themeColors.textBlack1,
  },
  button: { marginTop: 30, marginHorizontal: 50, paddingVertical: 15 },
  label: { color: themeColors.gold },
  saved: { alignItems: "center", paddingVertical: 30 },
});
