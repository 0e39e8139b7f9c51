/*
 * Turns exceptions of the device store into results a caller can test: a fallback, false or a call
 * of onFailure, while a failed write is only logged.
 */
import { storage } from "../../platform/storage";
import { logError } from "../logging/log";

/** Texts kept across runs. A failing device store never fails the caller. */
export const StorageHelper = {
  async saveItem(key: string, text: string) {
    try {
      await storage.write(key, text);
    } catch (error) {
      logError(error, "StorageHelper", "saveItem", key);
    }
  },
  async readItem<Default extends string | null = null>(
    key: string,
    fallback: Default = null as Default,
  ): Promise<string | Default> {
    try {
      // An empty text counts as missing too, so it gives the fallback.
      return (await storage.read(key)) || fallback;
    } catch {
      return fallback;
    }
  },
  async deleteItem(key: string) {
    try {
      await storage.remove(key);
      return true;
    } catch {
      return false;
    }
  },
  async getAllKeys(): Promise<string[] | false> {
    try {
      return await storage.keys();
    } catch {
      return false;
    }
  },
  async multiRemove(keys: string[] = []) {
    try {
      // The removals run side by side: when one fails the result is false, though others may have
      // gone through.
      await Promise.all(keys.map(storage.remove));
      return true;
    } catch {
      return false;
    }
  },
  async multiRead(
    keys: string[],
    onRead: (texts: Record<string, string | null>) => void,
    onFailure: (error: unknown) => void,
  ) {
    let texts: Record<string, string | null>;
    try {
      const read = keys.map(async (key) => [key, await storage.read(key)] as const);
      texts = Object.fromEntries(await Promise.all(read));
    } catch (error) {
      onFailure(error);
      return;
    }
    // Stands outside the try, so that an error thrown by onRead isn't handed to onFailure as a
    // failed read.
    onRead(texts);
  },
};
