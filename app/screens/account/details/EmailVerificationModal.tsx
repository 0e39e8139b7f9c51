/*
 * Shows a dialog that offers to mail a verification link to the shopper's address, which is
 * displayed masked. The parent decides when it is visible; the dialog asks to be closed through
 * `onClose`. Pressing the send button runs the request, closes the dialog and reports the outcome
 * in a toast. The dialog doesn't learn whether the link was followed: that shows only in the
 * profile, which the parent reads.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { ListButton } from "../../../components/buttons/ListButton";
import { Overlay } from "../../../components/overlays/Overlay";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useProfileState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { useOnce } from "../../../utils/useOnce";
import { maskedEmail } from "../masks";
import { sendEmailVerificationLink } from "../state/emailVerification";

/**
 * `onClose` is called for the cross, for continuing to shop and after a send, so it must not be
 * taken as a sign that a link went out.
 */
type Props = { isVisible: boolean; onClose: () => void };

/** Offers a link that verifies the shopper's address. */
export function EmailVerificationModal({ isVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { userInfo } = useProfileState();
  // Outlives the closing of the dialog as long as the parent keeps this component mounted and only
  // switches `isVisible`. After a successful send, the reopened dialog therefore offers to resend
  // the link.
  const [wasSent, setSent] = useState(false);
  // `isBusy` disables the send button, and the handler runs through `once`, so that a second press
  // during a request doesn't ask for another link.
  const [once, isBusy] = useOnce();
  const handleSendLink = async () => {
    // The thunk reports a failure in `isSent` with a message, so both outcomes are handled from
    // one result.
    const { isSent, message } = await dispatch(sendEmailVerificationLink());
    // Closes after the answer but before the outcome is looked at, so the dialog goes away after a
    // failure as well. The shopper has to open it again for another try.
    onClose();
    // Returning here keeps `wasSent` as it was: after a failed first try the button still offers
    // to send, not to resend.
    if (!isSent) return showToast(message, "error");
    setSent(true);
    // An empty message from the back end falls back to the fixed text, so success never shows a
    // blank toast.
    showToast(message || UIStrings.SENT);
  };
  // `Overlay` gets the same `onClose` as the buttons, so a dismissal by the overlay itself reaches
  // the parent in the same way. The role, label and `aria-modal` on the inner view present it to
  // screen readers as a dialog with a name.
  return (
    <Overlay visible={isVisible} onClose={onClose}>
      <View
        role="dialog"
        aria-label={UIStrings.VERIFY_EMAIL_LABEL}
        aria-modal
        style={emailVerificationModalStyles.container}
      >
        <View style={emailVerificationModalStyles.header}>
          <Text role="heading" style={emailVerificationModalStyles.headerText}>
            {UIStrings.VERIFY_EMAIL_LABEL}
          </Text>
          <IconButton
            icon="IC_CROSS"
            label="Close"
            onPress={onClose}
            style={emailVerificationModalStyles.crossIcon}
          />
        </View>
        <View style={emailVerificationModalStyles.paddingStyle}>
          <Text style={[pageStyles.text, emailVerificationModalStyles.mainText]}>
            {"Verify your email "}
            <Text style={emailVerificationModalStyles.email}>{maskedEmail(userInfo.email)}</Text>
            {
              " for an uninterrupted shopping experience. Please click on the authentication link in your inbox to proceed."
            }
          </Text>
          <Text style={[pageStyles.hint, emailVerificationModalStyles.subText]}>
            {UIStrings.VERIFY_EMAIL_PRIVACY_TEXT}
          </Text>
        </View>
        <View style={emailVerificationModalStyles.body}>
          <ListButton
            buttonText={wasSent ? UIStrings.RESEND_LINK : UIStrings.SEND_LINK}
            disabled={isBusy}
            onPress={() => once(handleSendLink)}
            containerStyle={emailVerificationModalStyles.button}
            buttonStyle={emailVerificationModalStyles.buttonText}
          />
          <ListButton
            buttonText={UIStrings.CONTINUE_SHOPPING}
            onPress={onClose}
            containerStyle={[
              emailVerificationModalStyles.button,
              emailVerificationModalStyles.filled,
            ]}
            buttonStyle={emailVerificationModalStyles.buttonText}
          />
        </View>
      </View>
    </Overlay>
  );
}

const emailVerificationModalStyles = StyleSheet.create({
  container: {
    width: "90%",
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: themeColors.white,
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 40,
    paddingStart: 16,
    boxShadow: "0px 0px 3px rgba(0, 0, 0, 0.2)",
  },
  headerText: { fontFamily: themeFonts.interMedium, fontSize: 14, color: themeColors.black },
  crossIcon: { opacity: 0.7 },
  paddingStyle: { gap: 12, padding: 16 },
  mainText: { fontFamily: themeFonts.interRegular, fontSize: 14 },
  email: { fontFamily: themeFonts.interBold },
  subText: { fontFamily: themeFonts.interRegular, fontSize: 11 },
  body: {
    width: "95%",
    alignSelf: "center",
    flexDirection: "row",
    gap: 10,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: themeColors.mercury,
  },
  // The buttons share the row: with fixed widths they wouldn't fit on a narrow phone.
  button: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: "center",
    paddingVertical: 15,
    borderRadius: 6,
  },
  filled: { borderWidth: 0, backgroundColor: themeColors.bn_yellow },
  buttonText: { fontFamily: themeFonts.interMedium, fontSize: 13 },
});
