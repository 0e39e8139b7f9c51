/*
 * Sends the code from the route for verification as soon as the screen opens, shows a loader until
 * the answer comes, then displays the outcome and goes back after a pause. A success also reloads
 * the profile, whose own record of the address can change the heading.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Loader } from "../../components/loading/Loader";
import { SpokenText } from "../../components/texts/Spoken";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useAppDispatch, useCoreUserState, useProfileState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { verifyEmail } from "../account/state/emailVerification";
import { getUserInfo } from "../account/state/profileCalls";

/** Long enough to read the outcome. */
const STAY = 3000;

type Props = ScreenProps<typeof ROUTE_NAMES.EMAIL_VERIFICATION_PAGE>;

/** Where the link leads that verifies the shopper's address. */
export function EmailVerification({ navigation, route }: Props) {
  // A link without a code is still sent, as an empty string.
  const code = route.params?.code ?? "";
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const [outcome, setOutcome] = useState<"verified" | "failed">();

  // Effect events read the latest customer id and navigation without being dependencies, so a
  // change in either does not verify the code a second time.
  const loadProfile = useEffectEvent(() => dispatch(getUserInfo({ customerId })));
  const goBack = useEffectEvent(() => NavigationService.goBack(navigation));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Marks this run as ended, because the request itself is not cancelled and its answer may come
    // late.
    let isOver = false;
    dispatch(verifyEmail(code)).then((isVerified) => {
      if (isOver) return;
      if (isVerified) loadProfile();
      setOutcome(isVerified ? "verified" : "failed");
      timer = setTimeout(goBack, STAY);
    });
    // Runs on leaving or when the code changes. Without it the timer could navigate back from a
    // screen the shopper has already left.
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [code, dispatch]);

  const isDone = outcome === "verified";
  // Leaving out isDone keeps the success heading in place when the reloaded profile says "true".
  // After a failed attempt, a profile that is already verified wins over the failure text.
  const wasDone = !isDone && userInfo.emailVerified === "true";
  // Undefined while the answer is pending, which leaves the heading empty unless the profile is
  // already verified.
  const failure = outcome && UIStrings.VERIFY_EMAIL_FAILED;
  const other = isDone ? UIStrings.VERIFY_EMAIL_SUCCESS : failure;
  return (
    <View style={emailVerificationStyles.container}>
      <SpokenText role="heading" aria-live="polite" style={emailVerificationStyles.title}>
        {wasDone ? UIStrings.EMAIL_ALREADY_VERIFIED : other}
      </SpokenText>
      <Text style={emailVerificationStyles.subText}>
        {(isDone || wasDone) && UIStrings.VERIFY_EMAIL_GO_BACK_TEXT}
      </Text>
      <Loader loading={!outcome} type="nonmodal" />
    </View>
  );
}

const bold = {
  fontFamily: themeFonts.heebo_bold,
  color: themeColors.textBlack,
  textAlign: "center",
} as const;

const emailVerificationStyles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 30,
    backgroundColor: themeColors.white,
  },
  title: { ...bold, fontSize: 20 },
  subText: { ...bold, marginTop: 20, fontSize: 14 },
});
