import type { MessageCode } from "../settings/messages";

const CODE = "123456";
const SENDS = 3;
const TRIES = 5;
const LIFETIME = 10 * 60_000;

type Pass = { sends: number; tries: number; sentAt: number };
const passes = new Map<string, Pass>();

const isFresh = (pass?: Pass): pass is Pass => !!pass && Date.now() - pass.sentAt < LIFETIME;

export const resetOtps = () => passes.clear();

/** Sends a one-time password; no message goes out, as the code is always the same. Null once it was sent too often. */
export function sendOtp(to: string) {
  const before = passes.get(to);
  const sends = isFresh(before) ? before.sends : 0;
  if (sends >= SENDS) return null;
  passes.set(to, { sends: sends + 1, tries: 0, sentAt: Date.now() });
  return { MaxOtpAllowed: SENDS, completedOTPAttempts: sends + 1 };
}

/** What is wrong with a code. It serves once, and only a few tries are free. */
export function checkOtp(to: string, code: unknown): MessageCode | undefined {
  const pass = passes.get(to);
  if (!isFresh(pass) || pass.tries >= TRIES) return "OTP_EXP";
  pass.tries++;
  if (code !== CODE) return "INCORRECT_OTP";
  passes.delete(to);
}
