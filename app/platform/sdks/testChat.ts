import { SERVER } from "../../config/hosts";
import type { ChatSdk, Fields } from "./interfaces";

export type ChatWindow = { address: string; barColor: string; closeColor: string };

const watchers = new Set<() => void>();
let shown: ChatWindow | undefined;

function show(next?: ChatWindow) {
  shown = next;
  for (const watcher of watchers) watcher();
}

/** For the view that draws the window. */
export const testChat = {
  current: () => shown,
  close: () => show(),
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};

/** The chat's client where the service's own can't run: the local back end has a page that chats. */
export function testChatSdk(
  record: (operation: keyof ChatSdk, ...values: unknown[]) => void,
): ChatSdk {
  const told: Fields = {};
  const keep = (operation: keyof ChatSdk) => (value: unknown) => {
    told[operation] = value;
    record(operation, value);
  };
  return {
    setBotId: keep("setBotId"),
    setPayload: keep("setPayload"),
    setVersion: keep("setVersion"),
    setStatusBarColor: keep("setStatusBarColor"),
    setCloseButtonColor: keep("setCloseButtonColor"),
    setAuthenticationToken: keep("setAuthenticationToken"),
    async startChatbot() {
      record("startChatbot");
      // Who is chatting travels in a body: addresses end up in logs.
      const answer = await fetch(`${SERVER}/chat`, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(told.setPayload ?? {}),
      });
      if (!answer.ok) throw new Error(`Status ${answer.status}`);
      show({
        address: `${SERVER}/chat/${(await answer.json()).id}`,
        barColor: String(told.setStatusBarColor),
        closeColor: String(told.setCloseButtonColor),
      });
    },
  };
}
