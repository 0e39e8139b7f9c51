import { requireOptionalNativeModule } from "expo";
import { answerOf } from "./systemWindow";

/** After the first time Apple tells only who it is, without name and address. */
export type AppleCredential = {
  user: string;
  email?: string | null;
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
  /** Signed by Apple: proves who signed in. */
  identityToken?: string | null;
};

type AppleSdk = {
  requestAsync: (options: object) => Promise<AppleCredential>;
  getCredentialStateAsync: (user: string) => Promise<number>;
};
const sdk = requireOptionalNativeModule<AppleSdk>("ExpoAppleAuthentication");

const LOGIN = 1;
const FULL_NAME = 0;
const EMAIL = 1;
const AUTHORIZED = 1;

export const hasAppleSignIn = () => Boolean(sdk);

/** Lets the shopper sign in with Apple. Rejects when they don't; nothing when Apple has withdrawn the account. */
export async function requestAppleAccount(): Promise<AppleCredential | undefined> {
  if (!sdk) return undefined;
  const credential = await answerOf(
    sdk.requestAsync({ requestedOperation: LOGIN, requestedScopes: [FULL_NAME, EMAIL] }),
  );
  const state = await sdk.getCredentialStateAsync(credential.user);
  return state === AUTHORIZED ? credential : undefined;
}
