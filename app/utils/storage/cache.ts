import { StorageHelper } from "./storage";

const PREFIX = "cache_";
const valueKey = (key: string) => PREFIX + key;
const expiryKey = (key: string) => `${PREFIX}${key}TTL`;

function parse<T>(text: string | null): T | null {
  try {
    return JSON.parse(text ?? "null");
  } catch {
    return null; // a damaged entry is as good as none
  }
}

/** An entry whose time is over may never be asked for again. */
async function removeExpired(except: string) {
  const keys = (await StorageHelper.getAllKeys()) || [];
  for (const key of keys.filter((it) => /^cache_.*TTL$/.test(it) && it !== except)) {
    const expiry = await StorageHelper.readItem(key);
    if (expiry && Date.parse(expiry) <= Date.now()) {
      StorageHelper.multiRemove([key, key.replace(/TTL$/, "")]);
    }
  }
}

/** Values that are worth keeping for a while. */
export const CacheHelper = {
  /** Writes in the background: the caller has its value already. */
  async saveCache<T>(key: string, value: T, seconds: number) {
    const expiry = new Date(Date.now() + seconds * 1000);
    StorageHelper.saveItem(expiryKey(key), expiry.toISOString());
    StorageHelper.saveItem(valueKey(key), JSON.stringify(value) ?? "null");
    removeExpired(expiryKey(key));
    return value;
  },
  async getCache<T>(key: string): Promise<T | null> {
    const expiry = await StorageHelper.readItem(expiryKey(key));
    if (!expiry) return null;
    if (Date.parse(expiry) > Date.now()) return parse(await StorageHelper.readItem(valueKey(key)));
    StorageHelper.deleteItem(valueKey(key));
    StorageHelper.deleteItem(expiryKey(key));
    return null;
  },
  async clearAll(): Promise<[]> {
    const keys = (await StorageHelper.getAllKeys()) || [];
    await StorageHelper.multiRemove(keys.filter((key) => key.startsWith(PREFIX)));
    return [];
  },
};
