/** Random bytes fit for keys. Hermes has no Web Crypto, and only there may the native module load. */
export const randomBytes = (length: number): Uint8Array =>
  globalThis.crypto
    ? globalThis.crypto.getRandomValues(new Uint8Array(length))
    : require("expo-crypto").getRandomBytes(length);
