import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { concatBytes } from "@noble/hashes/utils.js";
import { base64, base64nopad, hex, utf8 } from "@scure/base";
import { randomBytes } from "../../platform/random";

// The back ends and the maker's other apps exchange texts in OpenSSL's passphrase format:
// Base64 of "Salted__", 8 bytes of salt and the AES-256-CBC cipher text.
const MARK = utf8.decode("Salted__");
const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const IV_LENGTH = 16;

function cipher(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8.decode(passphrase), salt);
  let block = md5(secret);
  let derived = block;
  while (derived.length < KEY_LENGTH + IV_LENGTH) {
    block = md5(concatBytes(block, secret));
    derived = concatBytes(derived, block);
  }
  return cbc(derived.subarray(0, KEY_LENGTH), derived.subarray(KEY_LENGTH));
}

export function encryptText(text: string, passphrase: string) {
  const salt = randomBytes(SALT_LENGTH);
  return base64.encode(
    concatBytes(MARK, salt, cipher(passphrase, salt).encrypt(utf8.decode(text))),
  );
}

/** Throws when the text is damaged or the passphrase is another one. */
export function decryptText(cipherText: string, passphrase: string) {
  const bytes = fromBase64(cipherText);
  const start = MARK.length + SALT_LENGTH;
  if (!MARK.every((byte, at) => bytes[at] === byte)) throw new Error("Not an encrypted text");
  return utf8.encode(
    cipher(passphrase, bytes.subarray(MARK.length, start)).decrypt(bytes.subarray(start)),
  );
}

export const md5Hex = (text: string) => hex.encode(md5(utf8.decode(text)));

// Senders wrap lines and leave out the padding as they like.
const fromBase64 = (text: string) => base64nopad.decode(text.replace(/[\s=]/g, ""));

export const randomHex = (bytes: number) => hex.encode(randomBytes(bytes));

/** The text that a Base64 text holds. */
export const base64Decode = (text?: string) => (text ? utf8.encode(fromBase64(text)) : "");
