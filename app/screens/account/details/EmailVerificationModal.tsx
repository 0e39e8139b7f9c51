import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useProfileState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { useOnce } from "../../../utils/useOnce";
import { maskedEmail } from "../masks";
import { sendEmailVerificationLink } from "../state/emailVerification";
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
        <Text style={[pageStyles.text, styles.mainText]}>
          {"Verify your email "}
          <Text style={styles.email}>{maskedEmail(userInfo.email)}</Text>
          {
            " for an uninterrupted shopping experience. Please click on the authentication link in your inbox to proceed."
          }
        </Text>
        <Text style={[pageStyles.hint, styles.subText]}>{UIStrings.VERIFY_EMAIL_PRIVACY_TEXT}</Text>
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
  mainText: { fontFamily: themeFonts.interRegular, fontSize: 14 },
  email: { fontFamily: themeFonts.interMedium, fontWeight: "bold" },
  subText: { fontFamily: themeFonts.interRegular, fontSize: 11 },
  buttons: { paddingTop: 16, borderTopWidth: 1, borderTopColor: themeColors.mercury },
  filled: {
    flex: 1.3,
    borderColor: themeColors.transparent,
    backgroundColor: themeColors.bn_yellow,
  },
});
