/*
 * Keeps texts encrypted in the ordinary storage, under prefixed names, with one key from the
 * phone's secure store. The key is fetched or made when a text is first sealed or opened; removing
 * needs none.
 */
import * as SecureStore from "expo-secure-store";
import { decryptText, encryptText, randomHex } from "../utils/storage/crypto";
import { storage } from "./storage";

// The phone's secure store takes short values only: it keeps a key, and the texts lie encrypted beside the others.
const KEY_NAME = "storageKey";
const place = (name: string) => `sealed_${name}`;

let key: Promise<string> | undefined;
async function readOrMakeKey() {
  const known = await SecureStore.getItemAsync(KEY_NAME);
  if (known) return known;
  const made = randomHex(32);
  await SecureStore.setItemAsync(KEY_NAME, made);
  return made;
}
const storageKey = () => {
  // Calls that come together share one promise, or each could make a key and leave texts sealed
  // with a lost one. A failure clears it, so the next call tries again.
  key ??= readOrMakeKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
};

export const secureStorage = {
  async read(name: string) {
    const sealed = await storage.read(place(name));
    return sealed ? decryptText(sealed, await storageKey()) : null;
  },
  async write(name: string, text: string) {
    await storage.write(place(name), encryptText(text, await storageKey()));
  },
  remove: (name: string) => storage.remove(place(name)),
};
