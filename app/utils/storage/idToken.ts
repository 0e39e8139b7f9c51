import { base64urlnopad, utf8 } from "@scure/base";

/** What Google and Apple say of an account. */
type Claims = {
  sub?: string;
  email?: string;
  given_name?: string;
  family_name?: string;
  nonce?: string;
};

/** Reads a signed token without checking the signature: the back end does that. Throws when it's none. */
export const claimsOf = (token: string): Claims =>
  JSON.parse(utf8.encode(base64urlnopad.decode(token.split(".")[1]?.replace(/=/g, "") ?? "")));
