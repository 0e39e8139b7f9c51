/*
 * Asks for an e-mail address in a modal, writes it to the customer's profile and then puts a
 * confirmation in the form's place. The form holds the typed text, the error and the saving flag,
 * while the modal itself holds only whether a save has succeeded. A press on submit runs from the
 * check of the address to the profile call, and just a successful answer gets back to the modal,
 * through onEmailChangePress. Success changes what the modal shows and not its visibility, so the
 * confirmation stays until the modal asks to be closed.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { SpokenView } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState, useProfileState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { isEmail } from "../../../utils/text/inputs";
import { getMessage, parseErrorMsg } from "../../../utils/text/messages";
import { updateUserProfileApi } from "../../account/state/accountDetailsCalls";
import { successEmailStyle, updatecartmailStyle } from "./emailStyles";

/** Saves the address in the profile as it was typed. */
function CartEmailUpdate({ onEmailChangePress }: { onEmailChangePress: () => void }) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const [email, setEmail] = useState("");
  const [error, setError] = useState("");
  const [isSaving, setSaving] = useState(false);
  const styles = updatecartmailStyle();

  const submit = async () => {
    // This runs before the early return, so a good address also wipes the message of an earlier
    // failure before the request goes out.
    setError(isEmail(email) ? "" : UIStrings.EMAIL_ERROR);
    if (!isEmail(email)) return;
    // Disables the button while the answer is awaited, so that a second press can't send the same
    // update again.
    setSaving(true);
    // The call takes the name, gender and birthday along with the address, so they are sent back
    // as the profile has them. Names are trimmed, and a missing one goes out as an empty string.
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
    // Comes before the answer is looked at, so that the button works again after a refusal too.
    setSaving(false);
    // An answer that is missing counts as a refusal, and its absent msg still goes through the
    // same two message helpers.
    if (answer?.success) onEmailChangePress();
    else setError(getMessage(parseErrorMsg(answer?.msg)));
  };
  return (
    <>
      <Text role="heading" style={styles.updatemail}>
        UPDATE EMAIL
      </Text>
      <Text style={styles.updateText}>
        We do not have your email id in our records, to get timely updates on your order kindly
        provide your email address
      </Text>
      <View style={styles.containerStyle}>
        <LoginTextInput
          label="EMAIL ADDRESS*"
          labelStyle={styles.labelStyle}
          keyboardType={UIStrings.EMAIL_KEYBOARD}
          autoCapitalize="none"
          autoComplete="email"
          value={email}
          onChangeText={(text) => {
            // The message belongs to the text that was submitted, so the first change takes it
            // away. The new text isn't checked until the next submit.
            setError("");
            setEmail(text);
          }}
          error={error}
        />
      </View>
      <Text style={styles.verification}>
        The email id provided will reflect in your My Account details
      </Text>
      <ListButton
        buttonText={UIStrings.SUBMIT_BUTTON}
        mode="filled"
        disabled={isSaving}
        onPress={submit}
        buttonStyle={styles.buttonText}
        containerStyle={styles.buttonStyle}
      />
    </>
  );
}

function SuceesCartEmail() {
  const styles = successEmailStyle();
  return (
    <SpokenView role="status" style={styles.mainContainer}>
      <Icon name="IC_TICK" size={60} color={themeColors.greenshade} style={styles.greenTick} />
      <Text style={styles.updatemail}>EMAIL ADDRESS ADDED SUCCESSFULLY</Text>
    </SpokenView>
  );
}

type Props = { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** Asks a customer without an e-mail address for one before a purchase goes on. */
export function CartEmailUpdateModal({ visibility, onChangeVisibility }: Props) {
  const [isSaved, setSaved] = useState(false);
  // Going back to the form matters because this component can stay mounted while hidden: without
  // the reset, the next opening would start with the old confirmation.
  const close = () => {
    onChangeVisibility(false);
    setSaved(false);
  };
  return (
    <ModalView visibility={visibility} title="" isCommon onChangeVisibility={close}>
      {isSaved ? (
        <SuceesCartEmail />
      ) : (
        <CartEmailUpdate onEmailChangePress={() => setSaved(true)} />
      )}
    </ModalView>
  );
}
