/*
 * Runs the shared sign-in steps in a sheet with wording of its own, and carries out a stored
 * action once the sign-in succeeds. The outer component holds just a counter, used as the key of
 * the inner one, so that a close throws away the half-finished sign-in and starts a fresh one.
 * Within a visit, useSignIn supplies the step, and the step decides the heading and whether the
 * social buttons are there.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import { Gradient } from "../../components/media/Gradient";
import { UIStrings } from "../../config/uiStrings";
import { useCoreUserState, useLoginState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { googleSignOut } from "../login/state/googleAccount";
import { AFTER_SCAN, reportClose, reportSheetLoad } from "../login/state/reports";
import { useSignIn } from "../login/state/useSignIn";
import { LoginViewSocial } from "../login/steps/LoginViewSocial";
import { SignInSheet } from "../login/steps/SignInSheet";

/**
 * Each entry is a title and a subtitle. The keys must cover the values of currentStep;
 * MISSING_MOBILE is picked by socialLoginData instead.
 */
const HEADINGS = {
  LOGIN: [UIStrings.YOU_WON_POINTS, `${UIStrings.LOG_IN_SIGN_UP} ${UIStrings.TO_CLAIM}`],
  VERIFY_OTP: [UIStrings.HEY_GOOD_LOOKING, UIStrings.WELCOME_1],
  REGISTER: [UIStrings.ALMOST_THERE, UIStrings.LETS_GET_TO],
  MISSING_MOBILE: [UIStrings.MISSING_MOBILE_NUMBER, UIStrings.MOBILE_NUMBER_REGISTRATION],
};
const WORDS = { mark: "", belowGetOtp: UIStrings.CLAIM_POINTS_1, verify: UIStrings.VERIFY_OTP_1 };

type Props = { qrLoginModalVisible: boolean; onclose: () => void };

/** The sign-in for whoever has scanned a tag. */
export function QrLoginModal(props: Props) {
  const [visit, setVisit] = useState(0);
  // The effect sits outside the keyed component, so a reset of the visit doesn't report another
  // load.
  useEffect(reportSheetLoad, []);
  // A new key unmounts the old Visit with all its state. The updater form counts from the latest
  // value, even if two resets fall into one render.
  return <Visit key={visit} {...props} onReset={() => setVisit((before) => before + 1)} />;
}

function Visit({ qrLoginModalVisible, onclose, onReset }: Props & { onReset: () => void }) {
  // A customer id hides the sheet, even while the parent still passes qrLoginModalVisible as true.
  const { customerId } = useCoreUserState();
  // The cross is drawn just when this is truthy; otherwise the header offers no way to close.
  const { isInitialLogin } = useLoginState();
  // The report reads the step that was showing, and the reset comes last because it discards this
  // component. currentStep is declared further down, which works because close runs after the
  // render has set it.
  const close = () => {
    reportClose(currentStep, AFTER_SCAN);
    onclose();
    googleSignOut();
    onReset();
  };
  const signIn = useSignIn({
    place: AFTER_SCAN,
    words: WORDS,
    onCloseModal: close,
    // Returns the function to run after sign-in rather than running it here. doAction is taken
    // from the store at the moment of this call, so a later change in the store doesn't alter what
    // the returned function does.
    whenSignedIn(isSocial) {
      const { doAction } = getState().LoginReducer;
      // An account at Google or Apple signs in at once: the sheet goes without a report that it was closed.
      const leave = isSocial ? onclose : close;
      // The stored action goes first, if there is one, and then the sheet is left. On the social
      // path that is onclose alone: no Google sign-out and no new visit either.
      return () => {
        doAction?.();
        leave();
      };
    },
  });
  const { currentStep, socialLoginData } = signIn;
  // Social data without a mobile number outranks the step: at LOGIN with such data the heading is
  // the one for the missing number, and the social buttons below are gone.
  const [title, subtitle] = HEADINGS[socialLoginData ? "MISSING_MOBILE" : currentStep];
  return (
    <SignInSheet
      signIn={signIn}
      isVisible={qrLoginModalVisible && !customerId}
      header={
        <Gradient colors={themeColors.qrLoginGradient} angle={90} style={styles.header}>
          <Text role="heading" style={[styles.text, styles.title]}>
            {title}
          </Text>
          <Text style={styles.text}>{subtitle}</Text>
          {Boolean(isInitialLogin) && (
            <IconButton
              icon="IC_CROSS"
              label="Close"
              color={themeColors.white}
              onPress={close}
              style={styles.close}
            />
          )}
        </Gradient>
      }
      below={currentStep === "LOGIN" && !socialLoginData && <LoginViewSocial signIn={signIn} />}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingVertical: 24, paddingHorizontal: 44 },
  text: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    textAlign: "center",
    color: themeColors.white,
  },
  title: { fontFamily: themeFonts.heebo_bold, fontSize: 18, textTransform: "capitalize" },
  close: { position: "absolute", top: 0, end: 0 },
});
