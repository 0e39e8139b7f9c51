/*
 * Offers the sign-in services that this device supports and signs the shopper in with the account
 * they choose. Each service turns its own answer into an Account, so that the rest of the way is
 * the same for all. The account's e-mail is looked up first: a known customer is logged in with
 * the proof, while for a new one only the identity is handed to signIn.
 */
import { Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { hasAppleSignIn } from "../../../platform/appleAccount";
import { useAppDispatch } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import {
  checkUserExist,
  performLogin,
  type SocialLoginRequest,
} from "../../../store/signIn/signInRequests";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { useOnce } from "../../../utils/useOnce";
import { appleSingIn } from "../state/appleAccount";
import { isNew } from "../state/askForOtp";
import { canUseGoogle, googleSignIn } from "../state/googleAccount";
import { adobeBtnEvent, adobeClick } from "../state/reports";
import type { SignIn, SocialIdentity } from "../state/useSignIn";
import { loginModalStyles } from "../styles";

/**
 * What performLogin needs besides the identity. It goes no further than that request: a newcomer's
 * is dropped.
 */
type Proof = Pick<SocialLoginRequest, "socialLoginType" | "socialAuthCode"> & {
  identityToken?: string;
};
type Account = { identity: SocialIdentity; proof: Proof };

/**
 * A name or token that Google leaves out becomes an empty string. Undefined means that there is no
 * account to go on with, and the press then ends without a message.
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
  // The names are spread after the blanks, so those that came replace them. Apple shares a name
  // only when a person first authorizes an app, so blanks are normal.
  return {
    identity: { socialLoginId: id, firstName: "", lastName: "", ...names },
    // The back end keeps Apple's accounts under this type.
    proof: { socialLoginType: "facebook", socialAuthCode: "", identityToken },
  };
}

type Service = {
  /**
   * Also the button's React key, so no two services may share it.
   */
  text: string;
  icon: IconName;
  isOffered: () => boolean;
  link: string;
  loginMethod: string;
  choose: () => Promise<Account | undefined>;
};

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
  const { place, currentStep } = signIn;
  const dispatch = useAppDispatch();
  const [once] = useOnce();
  const styles = loginModalStyles(currentStep);
  const offered = SERVICES.filter(({ isOffered }) => isOffered());
  // Takes the "or" heading away with the buttons. It has to stay below the hooks, which must run
  // in the same order on each render.
  if (offered.length === 0) return null;

  const enter = async ({ identity, proof }: Account) => {
    const { email, socialLoginId } = identity;
    const found = await dispatch(checkUserExist({ email }));
    // No answer gives the general toast; a refusal gives its own reason.
    if (!found) return showToast();
    if (!found.success) return showToast(parseErrfromList(found.msg), "error");
    if (isNew(found.results?.[0])) return signIn.onSocialLoginRegister(identity);
    // Has to come before performLogin, whose success changes what the store knows of the sign-in.
    const finish = signIn.whenSignedIn(true);
    const request = { socialLogin: 1, socialLoginId, mobileoremail: email, ...proof } as const;
    const answer = await dispatch(performLogin(request));
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    // Only a completed login gets here. Both services report the same method, while the click
    // before it named the service.
    adobeBtnEvent(place, { isDone: true, loginMethod: "login with social" });
    finish();
  };

  const press = ({ link, loginMethod, choose }: Service) =>
    once(async () => {
      // Reported before the service's own dialog opens, so a press that is then cancelled counts
      // too.
      adobeClick(link, currentStep, place, loginMethod);
      const account = await choose();
      // The loader starts only once an account is chosen, and stayFor gets the promise of the
      // whole lookup and login.
      if (account) await signIn.stayFor(dispatch(underLoader(() => enter(account))));
    });

  return (
    <View style={styles.shadow}>
      <Text style={styles.OrTextStyle}>{UIStrings.OR}</Text>
      {offered.map((service) => (
        <Touch key={service.text} onPress={() => press(service)} style={styles.buttonContainer}>
          <Icon name={service.icon} size={25} />
          <Text style={styles.googleButton}>{service.text}</Text>
        </Touch>
      ))}
    </View>
  );
}
