import { getReduxStore } from "../../store/holder";
// biome-ignore lint/style/noRestrictedImports: only a type
import type { ServerMessage } from "../../store/session/coreSlice";

/** How back ends name what went wrong: a code, a list of codes, or the JSON text of such a list. */
export type MessageCode = string | readonly string[] | null | undefined;

const serverMessages = (): ServerMessage[] =>
  getReduxStore()?.getState().CoreReducers.messagesList ?? [];

const find = (list: readonly ServerMessage[], code: string) =>
  list.find((entry) => entry.message_code === code)?.message;

const inWords = (code: string) => code.replaceAll("_", " ");

/** The one code that counts. */
export function parseErrorMsg(code: MessageCode): string | null | undefined {
  if (typeof code !== "string") return Array.isArray(code) ? code[0] : (code as null | undefined);
  if (!code.includes("[")) return code;
  try {
    const list: unknown = JSON.parse(code);
    return Array.isArray(list) ? list[0] : code;
  } catch {
    return code; // a message may well hold a bracket
  }
}

/** The text for a code in the given list; without one, the code in words. */
const getMessageFromList = (
  list: readonly ServerMessage[] | null | undefined,
  code: string | null | undefined,
) => (code ? find(list ?? [], code) || inWords(String(code)) : "");

/** The text to show for what a back end answered. */
export const parseErrfromList = (code: MessageCode) =>
  getMessageFromList(serverMessages(), parseErrorMsg(code));

/** Unlike the others it takes an empty message as it is: some codes are to show nothing. */
export function getMessage(code: MessageCode) {
  const one = typeof code === "string" ? code : code?.[0];
  return one ? (find(serverMessages(), one) ?? one.replace("_", " ")) : "";
}
