import { type AppleCredential, requestAppleAccount } from "../../../platform/appleAccount";
import { logError } from "../../../utils/logging/log";
import { claimsOf } from "../../../utils/storage/idToken";
import { StorageHelper } from "../../../utils/storage/storage";

// Apple tells name and address only once for each app, so they are kept. No token is.
const KEPT_AS = "appleLoginData";
type Kept = Partial<Pick<AppleCredential, "user" | "email" | "fullName">> & { sub?: string };

async function kept(): Promise<Kept> {
  try {
    return JSON.parse(await StorageHelper.readItem(KEPT_AS, "{}"));
  } catch {
    return {}; // damaged: Apple's token still holds the address
  }
}

async function identityOf(credential: AppleCredential): Promise<Kept> {
  const { user, email, fullName, identityToken } = credential;
  const before = await kept();
  if ((before.user ?? before.sub) === user) return before;
  const { sub, email: claimed } = !email && identityToken ? claimsOf(identityToken) : {};
  if (!email && !claimed) return {};
  const identity = email ? { user, email, fullName } : { sub, email: claimed };
  await StorageHelper.saveItem(KEPT_AS, JSON.stringify(identity));
  return identity;
}

/** Who the shopper is to Apple; nothing when they didn't sign in. */
export async function appleSingIn() {
  try {
    const credential = await requestAppleAccount();
    if (!credential) return undefined;
    const { user, sub, email, fullName } = await identityOf(credential);
    return {
      id: user ?? sub ?? "",
      email: email ?? "",
      firstName: fullName?.givenName ?? "",
      lastName: fullName?.familyName ?? "",
      identityToken: credential.identityToken ?? "",
    };
  } catch (error) {
    logError(error, "appleSingIn");
    return undefined;
  }
}
