import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/ListButton";
import { ModalView } from "../../../components/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useProfileState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/toast";
import { useOnce } from "../../login/useOnce";
import { sendEmailVerificationLink } from "../emailVerification";
import { maskedEmail } from "../masks";
import { pageStyles } from "../styles";

type Props = { isVisible: boolean; onClose: () => void };

/** Offers a link that verifies the shopper's address. */
export function EmailVerificationModal({ isVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { userInfo } = useProfileState();
  const [wasSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();
  const handleSendLink = async () => {
    const { isSent, message } = await dispatch(sendEmailVerificationLink());
    onClose();
    if (isSent) setSent(true);
    else showToast(message, "error");
  };
  return (
    <ModalView
      isCommon
      title={UIStrings.VERIFY_EMAIL_LABEL}
      visibility={isVisible}
      onChangeVisibility={onClose}
    >
      <View style={styles.body}>
        <Text style={pageStyles.text}>
          {"Verify your email "}
          <Text style={pageStyles.strong}>{maskedEmail(userInfo.email)}</Text>
          {
            " for an uninterrupted shopping experience. Please click on the authentication link in your inbox to proceed."
          }
        </Text>
        <Text style={pageStyles.hint}>{UIStrings.VERIFY_EMAIL_PRIVACY_TEXT}</Text>
        <View style={[pageStyles.row, styles.buttons]}>
          <ListButton
            buttonText={wasSent ? UIStrings.RESEND_LINK : UIStrings.SEND_LINK}
            disabled={isBusy}
            onPress={() => once(handleSendLink)}
            containerStyle={pageStyles.grow}
          />
          <ListButton
            buttonText={UIStrings.CONTINUE_SHOPPING}
            onPress={onClose}
            containerStyle={styles.filled}
          />
        </View>
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16 },
  buttons: { paddingTop: 16, borderTopWidth: 1, borderTopColor: themeColors.mercury },
  filled: {
    flex: 1.3,
    borderColor: themeColors.transparent,
    backgroundColor: themeColors.bn_yellow,
  },
});
