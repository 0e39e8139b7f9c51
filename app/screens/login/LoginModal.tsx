import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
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
import { themeColors } from "../../theme/palette";
import { logDebug } from "../../utils/log";
import { googleSignOut } from "./googleAccount";
import { LoginHeading } from "./LoginHeading";
import { LoginViewBrands } from "./LoginViewBrands";
import { LoginViewMobileNo } from "./LoginViewMobileNo";
import { LoginViewOtpVerify } from "./LoginViewOtpVerify";
import { LoginViewSignup } from "./LoginViewSignup";
import { LoginViewSocial } from "./LoginViewSocial";
import { placeOf, reportLink, reportPress, reportStep, reportView } from "./reports";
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
    reportView("login modal load", { login_status });
  }, []);
  // Each visit starts afresh, and an answer to the one before changes nothing any more.
  return <LoginSheet key={visit} onLeave={() => setVisit((before) => before + 1)} />;
}

function LoginSheet({ onLeave }: { onLeave: () => void }) {
  const dispatch = useAppDispatch();
  const { loginModalVisible, currentPage, isInitialLogin } = useLoginState();
  const { customerId } = useCoreUserState();
  const { currentRouteName } = useCoreState();
  const { selectedApp } = useBrandState();
  const { isLoading } = useRootLoaderState();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const isVisible = !customerId && loginModalVisible && selectedApp !== "znr";
  const place = placeOf(currentRouteName, currentPage);

  const leave = () => {
    googleSignOut();
    onLeave();
  };
  const end = () => {
    dispatch(hideLoginModal());
    reportLink("close", signIn.step, place);
    reportPress("login close cta");
    leave();
  };
  const signIn = useSignIn({
    place,
    whenSignedIn() {
      const { doAction } = getState().LoginReducer;
      return () => {
        doAction?.();
        end();
      };
    },
    close() {
      const { denyAction } = getState().LoginReducer;
      end();
      denyAction?.();
    },
  });

  const { step } = signIn;
  const open = useEffectEvent(() => {
    reportStep(step, place);
    // They come with a brand, and the shopper may have chosen none yet.
    if (getState().CoreReducers.messagesList.length === 0) dispatch(getMessages());
  });
  useEffect(() => {
    if (loginModalVisible) open();
  }, [loginModalVisible]);

  const StepView = VIEWS[step];
  return (
    <Overlay
      visible={isVisible}
      onClose={() => logDebug("Login Popup Close Attempted")}
      place="bottom"
      dim={0.8}
    >
      {isVisible && (
        <MovingView
          style={[styles.sheet, { paddingBottom: bottom }, slideFrom([{ translateY: H }])]}
        >
          <View style={styles.header}>
            {Boolean(isInitialLogin) && (
              <IconButton icon="IC_CROSS" label="Close" area={36} onPress={signIn.close} />
            )}
          </View>
          <ScrollView
            key={step}
            ref={scroll}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <LoginHeading signIn={signIn} />
            <StepView
              signIn={signIn}
              scrollTo={(y) => scroll.current?.scrollTo({ y, animated: true })}
            />
            {!signIn.identity && (
              <>
                <LoginViewSocial signIn={signIn} />
                <LoginViewBrands signIn={signIn} onLeave={leave} />
              </>
            )}
          </ScrollView>
          <Loader loading={isLoading} type="nonmodal" />
        </MovingView>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: "100%",
    maxHeight: "85%",
    paddingTop: 10,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: themeColors.white,
    overflow: "hidden",
  },
  header: { minHeight: 15, alignItems: "flex-end", paddingHorizontal: 10 },
  content: { paddingBottom: 15 },
});
