/*
 * Wraps the native Google sign-in module, which is looked up once and may be absent. A request
 * configures the module, lets the shopper choose and gives either the account or a known refusal;
 * any other failure is thrown on to the caller.
 */
import { type TurboModule, TurboModuleRegistry } from "react-native";
import { SETTINGS } from "../config/settings";
import { PLATFORM } from "./device";
import { answerOf } from "./systemWindow";

export type GoogleAccount = {
  /** Signed by Google: proves who signed in. */
  idToken?: string | null;
  user: { id: string; email: string; givenName?: string | null; familyName?: string | null };
};

/** Why a shopper came back without an account. */
export type GoogleRefusal = "cancelled" | "inProgress" | "noPlayServices";
export type GoogleAnswer = { account: GoogleAccount } | { refusal: GoogleRefusal };

interface GoogleSdk extends TurboModule {
  configure(options: object): Promise<void>;
  playServicesAvailable(offersUpdate: boolean): Promise<boolean>;
  signIn(options: object): Promise<GoogleAccount>;
  signOut(): Promise<null>;
  getConstants(): Record<string, string>;
}
const sdk = TurboModuleRegistry.get<GoogleSdk>("RNGoogleSignin");

/**
 * Keyed by the names of the module's constants; their values are looked up only when a sign-in
 * fails.
 */
const REFUSALS: Record<string, GoogleRefusal> = {
  SIGN_IN_CANCELLED: "cancelled",
  IN_PROGRESS: "inProgress",
  PLAY_SERVICES_NOT_AVAILABLE: "noPlayServices",
};

const { googleIosClientId: iosClientId } = SETTINGS;

/**
 * On iOS the module alone isn't enough: the settings must also hold a client id.
 */
export const hasGoogleSignIn = () => Boolean(sdk) && (PLATFORM !== "ios" || Boolean(iosClientId));

/** Lets the shopper choose an account. Rejects when the service fails. */
export async function requestGoogleAccount(webClientId: string): Promise<GoogleAnswer> {
  if (!sdk) throw new Error("This app comes without Google's sign-in");
  try {
    await sdk.configure({
      scopes: ["profile", "email"],
      webClientId,
      iosClientId,
      offlineAccess: true,
    });
    // Within the try, so that its rejection can become a refusal as well.
    if (PLATFORM === "android") await sdk.playServicesAvailable(true);
    return { account: await answerOf(sdk.signIn({})) };
  } catch (error) {
    // The error carries only a code, so the way leads back from value to name. If the module gave
    // IN_PROGRESS the value "7", an error with code "7" would find that name and become
    // "inProgress". A code that no constant has ends up as "", matches no refusal and is thrown
    // on.
    const names = Object.entries(sdk.getConstants());
    const name = names.find(([, code]) => code === (error as { code?: string }).code)?.[0];
    const refusal = REFUSALS[name ?? ""];
    if (refusal) return { refusal };
    throw error;
  }
}

/** The next sign-in asks again which account it is to be. */
export const leaveGoogle = async () => {
  await sdk?.signOut();
};
