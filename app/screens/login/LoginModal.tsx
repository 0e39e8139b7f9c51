/*
 * Puts the sign-in sheet together and ties its end to the action that asked for it. The outer
 * component counts visits and uses the count as a key, so closing the sheet discards the whole
 * state of the inner one. The inner one runs the sign-in hook, and success or refusal leads to the
 * same closing steps.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import { useAppDispatch, useCoreState, useLoginState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { hideLoginModal } from "../../store/signIn/loginSlice";
import { useIsSigningIn } from "../../store/signIn/useIsSigningIn";
import { googleSignOut } from "./state/googleAccount";
import { getAnalyticsData, reportClose, reportSheetLoad } from "./state/reports";
import { useSignIn } from "./state/useSignIn";
import { LoginHeading } from "./steps/LoginHeading";
import { LoginViewBrands } from "./steps/LoginViewBrands";
import { LoginViewSocial } from "./steps/LoginViewSocial";
import { SignInSheet } from "./steps/SignInSheet";
import { loginModalStyles } from "./styles";

/** Lies over any screen once something asks for a signed-in shopper. */
export function LoginModal() {
  const [visit, setVisit] = useState(0);
  // Runs once for the outer component, so a reset does not report another load.
  useEffect(reportSheetLoad, []);
  // Each visit starts afresh, and an answer to the one before changes nothing any more.
  return <LoginSheet key={visit} onReset={() => setVisit((before) => before + 1)} />;
}

function LoginSheet({ onReset }: { onReset: () => void }) {
  const dispatch = useAppDispatch();
  const { currentPage, isInitialLogin } = useLoginState();
  const { currentRouteName } = useCoreState();
  const isVisible = useIsSigningIn();
  const place = getAnalyticsData(currentRouteName, currentPage);

  // The sign-out is started but not awaited; the reset follows at once.
  const resetModal = () => {
    googleSignOut();
    onReset();
  };
  // Uses currentStep, which is declared further down. That works because this runs after the
  // render has finished, never during it.
  const handleCloseButton = () => {
    dispatch(hideLoginModal());
    reportClose(currentStep, place);
    resetModal();
  };
  const signIn = useSignIn({
    place,
    // The action is read when this is called and run later by the returned function, before the
    // sheet closes, so a change of the slice in between does not swap it.
    whenSignedIn() {
      const { doAction } = getState().LoginReducer;
      return () => {
        doAction?.();
        handleCloseButton();
      };
    },
    onCloseModal() {
      // Read before closing, so that whatever the closing dispatch does to the slice cannot lose
      // it. It is called once the sheet is closed.
      const { denyAction } = getState().LoginReducer;
      handleCloseButton();
      denyAction?.();
    },
  });
  const { currentStep } = signIn;
  const styles = loginModalStyles(currentStep);

  return (
    <SignInSheet
      signIn={signIn}
      isVisible={isVisible}
      header={
        <View style={styles.headerContainer}>
          {Boolean(isInitialLogin) && (
            <IconButton icon="IC_CROSS" label="Close" area={40} onPress={signIn.onCloseModal} />
          )}
        </View>
      }
      above={<LoginHeading signIn={signIn} />}
      below={
        !signIn.socialLoginData && (
          <>
            <LoginViewSocial signIn={signIn} />
            <LoginViewBrands signIn={signIn} resetModal={resetModal} />
          </>
        )
      }
    />
  );
}
