/*
 * Keeps texts in the browser's database, in the same "texts" store as the sealed ones, so `keys`
 * lists their `sealed_` names too. A missing key reads as null.
 */
import { inDatabase } from "./browserDatabase";
import type { TextStore } from "./textStore";

export const storage: TextStore = {
  read: async (key) => (await inDatabase("texts", "readonly", (texts) => texts.get(key))) ?? null,
  write: async (key, text) => {
    await inDatabase("texts", "readwrite", (texts) => texts.put(text, key));
  },
  remove: async (key) => {
    await inDatabase("texts", "readwrite", (texts) => texts.delete(key));
  },
  keys: async () =>
    (await inDatabase("texts", "readonly", (texts) => texts.getAllKeys())).map(String),
};
