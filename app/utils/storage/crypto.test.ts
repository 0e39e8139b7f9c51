/*
 * Checks decryption against a text from OpenSSL as well as its own output, so a mistake made alike
 * in both directions would show.
 */
import { base64Decode, decryptText, encryptText, md5Hex } from "./crypto";

test("reads what OpenSSL wrote, and its own", () => {
  const fromOpenSsl = "U2FsdGVkX1++CjgtabBnDOk+YWJE5k7auAXFKiGLMWoDBee9UgpjiT1JArw6pMm6";
  expect(decryptText(fromOpenSsl, "secret")).toBe("Größe: ₹ 499");
  const own = encryptText("Größe: ₹ 499", "secret");
  // Each call draws a fresh salt, so equal inputs give different texts.
  expect(own).not.toBe(encryptText("Größe: ₹ 499", "secret"));
  expect(decryptText(own, "secret")).toBe("Größe: ₹ 499");
});

test.each(["", "no cipher text", "U2FsdGVkX18=", encryptText("text", "another passphrase")])(
  "refuses %p",
  (text) => {
    expect(() => decryptText(text, "secret")).toThrow();
  },
);

test("digests and decodes UTF-8 texts", () => {
  expect(md5Hex("₹")).toBe("990659031c9560e5b37f06b75ca7e94a");
  // Ten characters aren't a multiple of four: the padding is missing, and decoding must cope.
  expect(base64Decode("4oK5IDQ5OQ")).toBe("₹ 499");
});
