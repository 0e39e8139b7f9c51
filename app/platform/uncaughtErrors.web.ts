/** The browser's word for a video that is paused before it has begun. expo-video 57 leaves it unhandled. */
const isVideoBrokenOff = (reason: unknown) =>
  reason instanceof DOMException && reason.name === "AbortError" && /play\(\)/.test(reason.message);

export function onUncaughtError(report: (error: unknown, isFatal?: boolean) => void) {
  window.addEventListener("error", ({ error }) => report(error, true));
  window.addEventListener("unhandledrejection", (event) => {
    if (isVideoBrokenOff(event.reason)) event.preventDefault();
    else report(event.reason, false);
  });
}
