import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "../../components/IconButton";
import { Loader } from "../../components/Loader";
import { MovingView } from "../../components/MovingView";
import { Overlay } from "../../components/Overlay";
import { slideFrom } from "../../components/slideFrom";
import { UIStrings } from "../../config/uiStrings";
import {
  useAppDispatch,
  useBrandState,
  useCoreState,
  useCoreUserState,
  useLoginState,
  useRootLoaderState,
} from "../../store/accessors";
import { getMessages } from "../../store/contents";
import { getState } from "../../store/holder";
import { hideLoginModal } from "../../store/loginSlice";
import { H } from "../../theme/metrics";
import { logDebug } from "../../utils/log";
import { googleSignOut } from "./googleAccount";
import { LoginHeading } from "./LoginHeading";
import { LoginViewBrands } from "./LoginViewBrands";
import { LoginViewMobileNo } from "./LoginViewMobileNo";
import { LoginViewOtpVerify } from "./LoginViewOtpVerify";
import { LoginViewSignup } from "./LoginViewSignup";
import { LoginViewSocial } from "./LoginViewSocial";
import {
  adobeClick,
  analyticsPress,
  getAnalyticsData,
  onLoadOtpAnalytics,
  reportStep,
} from "./reports";
import { loginModalStyles } from "./styles";
import { useSignIn } from "./useSignIn";

const VIEWS = {
  LOGIN: LoginViewMobileNo,
  VERIFY_OTP: LoginViewOtpVerify,
  REGISTER: LoginViewSignup,
};

/** Lies over any screen once something asks for a signed-in shopper. */
export function LoginModal() {
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    const { isLoggedIn } = getState().CoreUserReducer;
    const login_status = isLoggedIn ? UIStrings.LOGGED_IN : UIStrings.GUEST;
    onLoadOtpAnalytics("login modal load", { login_status });
  }, []);
  // Each visit starts afresh, and an answer to the one before changes nothing any more.
  return <LoginSheet key={visit} onReset={() => setVisit((before) => before + 1)} />;
}

function LoginSheet({ onReset }: { onReset: () => void }) {
  const dispatch = useAppDispatch();
  const { loginModalVisible, currentPage, isInitialLogin } = useLoginState();
  const { customerId } = useCoreUserState();
  const { currentRouteName } = useCoreState();
  const { selectedApp } = useBrandState();
  const { isLoading } = useRootLoaderState();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const isVisible = !customerId && loginModalVisible && selectedApp !== "znr";
  const place = getAnalyticsData(currentRouteName, currentPage);

  const resetModal = () => {
    googleSignOut();
    onReset();
  };
  const handleCloseButton = () => {
    dispatch(hideLoginModal());
    adobeClick("close", currentStep, place);
    analyticsPress("login close cta");
    resetModal();
  };
  const signIn = useSignIn({
    place,
    whenSignedIn() {
      const { doAction } = getState().LoginReducer;
      return () => {
        doAction?.();
        handleCloseButton();
      };
    },
    onCloseModal() {
      const { denyAction } = getState().LoginReducer;
      handleCloseButton();
      denyAction?.();
    },
  });
  const { currentStep } = signIn;
  const styles = loginModalStyles(currentStep);

  const open = useEffectEvent(() => {
    reportStep(currentStep, place);
    // They come with a brand, and the shopper may have chosen none yet.
    if (getState().CoreReducers.messagesList.length === 0) dispatch(getMessages());
  });
  useEffect(() => {
    if (loginModalVisible) open();
  }, [loginModalVisible]);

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
          {Boolean(isInitialLogin) && (
            <View style={styles.headerContainer}>
              <IconButton icon="IC_CROSS" label="Close" area={40} onPress={signIn.onCloseModal} />
            </View>
          )}
          <ScrollView
            key={currentStep}
            ref={scroll}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.contentContainer}
          >
            <LoginHeading signIn={signIn} />
            <StepView
              signIn={signIn}
              scrollToTop={(y) => scroll.current?.scrollTo({ y, animated: true })}
            />
            {!signIn.socialLoginData && (
              <>
                <LoginViewSocial signIn={signIn} />
                <LoginViewBrands signIn={signIn} resetModal={resetModal} />
              </>
            )}
          </ScrollView>
          <Loader loading={isLoading} type="nonmodal" />
        </MovingView>
      )}
    </Overlay>
  );
}
