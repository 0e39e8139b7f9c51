import { storage } from "../../platform/storage";
import { logError } from "../../utils/logging/log";

/*
 * No answer of the session says whose it is. So a mark is stored from before the request that signs in until its
 * result is stored: while it is there, the session may be a customer's though the stored state says "guest".
 */
const KEY = "signingIn";
const logged = (error: unknown) => logError(error, "signInMark");

export const signInMark = {
  isSet: async () => Boolean(await storage.read(KEY).catch(logged)),
  set: () => storage.write(KEY, "1").catch(logged),
  clear: () => storage.remove(KEY).catch(logged),
};
