import { inDatabase } from "./browserDatabase";

// The key can't be taken out of the browser; without a secure page there is no such key, and nothing is kept.
let key: Promise<CryptoKey> | undefined;
async function readOrMakeKey(): Promise<CryptoKey> {
  const known: CryptoKey | undefined = await inDatabase("keys", "readonly", (keys) =>
    keys.get("storage"),
  );
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  await inDatabase("keys", "readwrite", (keys) => keys.put(made, "storage"));
  return made;
}
const storageKey = () => {
  key ??= readOrMakeKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
};

storageKey().catch(() => undefined); // there when the app reads its state; a failure is told then

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };
const place = (name: string) => `sealed_${name}`;

export const secureStorage = {
  async read(name: string) {
    const sealed: Sealed | undefined = await inDatabase("texts", "readonly", (texts) =>
      texts.get(place(name)),
    );
    if (!sealed) return null;
    const { iv, data } = sealed;
    const plain = await crypto.subtle.decrypt({ name: "AES-GCM", iv }, await storageKey(), data);
    return new TextDecoder().decode(plain);
  },
  async write(name: string, text: string) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: "AES-GCM", iv },
      await storageKey(),
      new TextEncoder().encode(text),
    );
    await inDatabase("texts", "readwrite", (texts) => texts.put({ iv, data }, place(name)));
  },
  async remove(name: string) {
    await inDatabase("texts", "readwrite", (texts) => texts.delete(place(name)));
  },
};
