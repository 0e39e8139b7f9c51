import { randomHex } from "../utils/storage/crypto";
import { claimsOf } from "../utils/storage/idToken";
import type { GoogleAnswer } from "./googleAccount";

const GOOGLE = "https://accounts.google.com/o/oauth2/v2/auth";
const LOOK_AGAIN = 300;

export const hasGoogleSignIn = () => true;

/** Waits until Google's window comes back to the app's own page, and gives what it brought; nothing once it's closed. */
const answerIn = (popup: Window, page: string) =>
  new Promise<URLSearchParams | null>((resolve) => {
    const timer = setInterval(() => {
      let address = "";
      try {
        address = popup.location.href;
      } catch {
        // The page is still Google's.
      }
      if (!popup.closed && !address.startsWith(page)) return;
      clearInterval(timer);
      resolve(popup.closed ? null : new URLSearchParams(new URL(address).hash.slice(1)));
      popup.close();
    }, LOOK_AGAIN);
  });

/** Lets the shopper choose an account in a window of Google's. Rejects when that fails. */
export async function requestGoogleAccount(webClientId: string): Promise<GoogleAnswer> {
  // A light page: the app itself would start a second time.
  const page = `${window.location.origin}/signed-in.html`;
  const state = randomHex(16);
  const nonce = randomHex(16);
  const query = new URLSearchParams({
    client_id: webClientId,
    redirect_uri: page,
    response_type: "id_token",
    scope: "openid profile email",
    prompt: "select_account",
    state,
    nonce,
  });
  const opened = window.open(`${GOOGLE}?${query}`, "google", "popup,width=480,height=640");
  if (!opened) throw new Error("The browser blocked Google's window");

  const answer = await answerIn(opened, page);
  if (!answer || answer.get("error") === "access_denied") return { refusal: "cancelled" };
  const idToken = answer.get("id_token") ?? "";
  const { sub, email, given_name, family_name, ...claims } = claimsOf(idToken);
  if (answer.get("state") !== state || claims.nonce !== nonce || !sub || !email) {
    throw new Error("Google's answer belongs to no request of ours");
  }
  const user = { id: sub, email, givenName: given_name, familyName: family_name };
  return { account: { idToken, user } };
}

export const leaveGoogle = async () => {}; // nothing to leave: each sign-in asks for the account anew
