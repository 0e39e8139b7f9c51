import { SERVER } from "../../config/hosts";
import { SETTINGS } from "../../config/settings";
import type { Sdks } from "./interfaces";
import { type Recorded, standIns } from "./standIns";

const SEND_AFTER = 300;
let waiting: (Recorded & { at: number })[] = [];

/** The local back end lists what was sent at /dev/events. */
function recordAtBackEnd(call: Recorded) {
  waiting.push({ ...call, at: Date.now() });
  if (waiting.length > 1) return;
  setTimeout(() => {
    const body = JSON.stringify(waiting);
    waiting = [];
    // Past the HTTP core, whose calls are themselves recorded.
    fetch(`${SERVER}/dev/events`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body,
    }).catch(() => {}); // a developer's help only
  }, SEND_AFTER);
}

// A browser has none of the SDKs, and a development build must not fill real accounts.
const isDeveloping = SETTINGS.buildMode === "DEV" && process.env.NODE_ENV !== "test";
const isRecording = process.env.EXPO_OS === "web" || isDeveloping;

/** The outside services in use. */
export let sdks: Sdks = standIns(isRecording ? recordAtBackEnd : undefined);

/** Puts other implementations in place of some; for start-up, before anything is sent. */
export function chooseSdks(chosen: Partial<Sdks>) {
  sdks = { ...sdks, ...chosen };
}
