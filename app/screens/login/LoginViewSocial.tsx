/*
 * Offers sign-in through Google and Apple where the device supports them. Each service has a
 * function that turns its own answer into a common pair, an identity to fill forms with and a
 * proof for the back end, so the rest of the path is the same for both. After a press the account
 * is chosen, its email is looked up, and the customer is either signed in or passed on to join
 * with a mobile number. Without an offered service nothing is drawn.
 */
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../assets/icons/registry";
import { Icon } from "../../components/Icon";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { hasAppleSignIn } from "../../platform/appleAccount";
import { useAppDispatch } from "../../store/accessors";
import { checkUserExist, performLogin, type SocialLoginRequest } from "../../store/signInRequests";
import { underLoader } from "../../store/underLoader";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { parseErrfromList } from "../../utils/messages";
import { showToast } from "../../utils/toast";
import { appleSingIn } from "./appleAccount";
import { isNew } from "./askForOtp";
import { canUseGoogle, googleSignIn } from "./googleAccount";
import { reportLink, reportOtpAnswer } from "./reports";
import { useOnce } from "./useOnce";
import type { SignIn, SocialIdentity } from "./useSignIn";

/**
 * The part of the login request that differs between the services. It is spread into the request
 * as it stands, so its keys must be those the back end reads.
 */
type Proof = Pick<SocialLoginRequest, "socialLoginType" | "socialAuthCode"> & {
  identityToken?: string;
};
/**
 * The identity outlives a failed lookup, because joining needs it later. The proof is used only to
 * log in an existing customer.
 */
type Account = { identity: SocialIdentity; proof: Proof };

/**
 * Gives undefined when Google returns no answer, which ends the attempt without a message.
 */
async function googleAccount(): Promise<Account | undefined> {
  const answer = await googleSignIn();
  if (!answer) return undefined;
  const { id, email, givenName, familyName } = answer.user;
  return {
    identity: {
      socialLoginId: id,
      email,
      firstName: givenName ?? "",
      lastName: familyName ?? "",
    },
    proof: { socialLoginType: "google", socialAuthCode: answer.idToken ?? "" },
  };
}

async function appleAccount(): Promise<Account | undefined> {
  const { id, identityToken, ...names } = (await appleSingIn()) ?? { id: "", email: "" };
  if (!id || !names.email) return undefined;
  // The empty names come before the spread, so names in Apple's answer replace them and absent
  // ones stay empty strings.
  return {
    identity: { socialLoginId: id, firstName: "", lastName: "", ...names },
    // The back end keeps Apple's accounts under this type.
    proof: { socialLoginType: "facebook", socialAuthCode: "", identityToken },
  };
}

type Service = {
  text: string;
  icon: IconName;
  isOffered: () => boolean;
  link: string;
  loginMethod: string;
  choose: () => Promise<Account | undefined>;
};

/**
 * The order here is the order of the buttons. The text serves as the React key too and must differ
 * between entries.
 */
const SERVICES: Service[] = [
  {
    text: UIStrings.GOOGLE,
    icon: "IC_GOOGLE",
    isOffered: canUseGoogle,
    link: "sign in with google",
    loginMethod: "login with google",
    choose: googleAccount,
  },
  {
    text: UIStrings.APPLE,
    icon: "IC_APPLE",
    isOffered: hasAppleSignIn,
    link: "apple login",
    loginMethod: "login with apple",
    choose: appleAccount,
  },
];

/** Signs in with an account elsewhere. One that no customer has waits for a mobile number. */
export function LoginViewSocial({ signIn }: { signIn: SignIn }) {
  const { place, step } = signIn;
  const dispatch = useAppDispatch();
  const [once] = useOnce();
  const offered = SERVICES.filter(({ isOffered }) => isOffered());
  // Has to stay below the hooks, because React needs them called in the same order on every
  // render.
  if (offered.length === 0) return null;

  // Looks up the email first, since performLogin is meant for somebody the back end already has. A
  // missing answer and a refused one get different toasts, and both leave the customer where they
  // were.
  const enter = async ({ identity, proof }: Account) => {
    const { email, socialLoginId } = identity;
    const found = await dispatch(checkUserExist({ email }));
    if (!found) return showToast();
    if (!found.success) return showToast(parseErrfromList(found.msg), "error");
    // Only the first record counts. An answer without results passes undefined to isNew.
    if (isNew(found.results?.[0])) return signIn.join(identity);
    const finish = signIn.whenSignedIn();
    // The proof adds what is particular to the service: "google" with the id token, or "facebook"
    // with an empty code and the identityToken. The constant assertion keeps socialLogin the
    // literal 1 instead of any number.
    const request = { socialLogin: 1, socialLoginId, mobileoremail: email, ...proof } as const;
    const answer = await dispatch(performLogin(request));
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    reportOtpAnswer(place, { isDone: true, loginMethod: "login with social" });
    finish();
  };

  // The link is reported before the account is chosen, so an abandoned attempt counts as a press.
  // The loader covers only the calls to the back end and not the time spent in the dialog of the
  // service.
  const press = ({ link, loginMethod, choose }: Service) =>
    once(async () => {
      reportLink(link, step, place, loginMethod);
      const account = await choose();
      if (account) await dispatch(underLoader(() => enter(account)));
    });

  return (
    <View style={styles.block}>
      <Text style={styles.or}>{UIStrings.OR}</Text>
      {offered.map((service) => (
        <Touch key={service.text} onPress={() => press(service)} style={styles.button}>
          <Icon name={service.icon} size={22} />
          <Text style={styles.text}>{service.text}</Text>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: 20,
    paddingHorizontal: 38,
    paddingBottom: 15,
    backgroundColor: themeColors.secondaryWhite,
  },
  or: {
    marginTop: 15,
    marginBottom: 12,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.black,
    textAlign: "center",
  },
  button: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    marginBottom: 10,
    borderWidth: 1.5,
    borderRadius: 4,
    backgroundColor: themeColors.white,
  },
  text: { fontFamily: themeFonts.heebo_medium, fontSize: 13, color: themeColors.black },
});
