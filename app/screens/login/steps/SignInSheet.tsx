/*
 * Frames whichever step the sign-in has reached: a fixed header, the scrolled step with the
 * caller's content around it, and a loader over them. The step comes from signIn, which each view
 * gets and moves on by itself. While the sheet is hidden its content is unmounted, so what was
 * typed into a step is lost, but signIn's progress lives outside it.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MovingView } from "../../../components/layout/MovingView";
import { Loader } from "../../../components/loading/Loader";
import { Overlay } from "../../../components/overlays/Overlay";
import { slideFrom } from "../../../components/overlays/slideFrom";
import { useAppDispatch, useRootLoaderState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { getMessages } from "../../../store/session/shopContent";
import { H } from "../../../theme/metrics";
import { logDebug } from "../../../utils/logging/log";
import { reportStep } from "../state/reports";
import type { SignIn } from "../state/useSignIn";
import { loginModalStyles } from "../styles";
import { LoginViewMobileNo } from "./LoginViewMobileNo";
import { LoginViewOtpVerify } from "./LoginViewOtpVerify";
import { LoginViewSignup } from "./LoginViewSignup";

/**
 * Needs a view for each step that signIn can be in. Each is given the same two props, signIn and
 * scrollToTop.
 */
const VIEWS = {
  LOGIN: LoginViewMobileNo,
  VERIFY_OTP: LoginViewOtpVerify,
  REGISTER: LoginViewSignup,
};

type Props = {
  signIn: SignIn;
  isVisible: boolean;
  /** Stays at the top. */
  header: ReactNode;
  /** They scroll with the step. */
  above?: ReactNode;
  below?: ReactNode;
};

/** The sheet around the steps of a sign-in. Back doesn't close it. */
export function SignInSheet({ signIn, isVisible, header, above, below }: Props) {
  const dispatch = useAppDispatch();
  const { isLoading } = useRootLoaderState();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const { currentStep, isAsking, place } = signIn;
  const styles = loginModalStyles(currentStep);
  // True only at the number step while isAsking is false. The header then lies over the loader and
  // can still be pressed; otherwise the loader covers it.
  const isFree = currentStep === "LOGIN" && !isAsking;

  // Reads the step and place of the latest render without making the effect depend on them. A
  // change of step therefore doesn't run this again; signIn reports later steps itself.
  const open = useEffectEvent(() => {
    reportStep(currentStep, place);
    // The messages are loaded with a brand, and the shopper may not have chosen one yet.
    if (getState().CoreReducers.messagesList.length === 0) dispatch(getMessages());
  });
  // Runs each time the sheet turns visible, so a reopened sheet reports its step anew.
  useEffect(() => {
    if (isVisible) open();
  }, [isVisible]);

  // Another step means another component, and the ScrollView's key changes too: the new step
  // starts at the top with fresh local state.
  const StepView = VIEWS[currentStep];
  return (
    <Overlay
      visible={isVisible}
      onClose={() => logDebug("Login Popup Close Attempted")}
      place="bottom"
      dim={0.8}
    >
      {isVisible && (
        <MovingView
          style={[styles.modalView, { paddingBottom: bottom }, slideFrom([{ translateY: H }])]}
        >
          <View style={styles.strip} />
          <View style={isFree ? styles.freeHeader : styles.header}>{header}</View>
          <ScrollView
            key={currentStep}
            ref={scroll}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.contentContainer}
          >
            {above}
            <StepView
              signIn={signIn}
              scrollToTop={(y) => scroll.current?.scrollTo({ y, animated: true })}
            />
            {below}
          </ScrollView>
          <Loader loading={isLoading} type="nonmodal" />
        </MovingView>
      )}
    </Overlay>
  );
}
