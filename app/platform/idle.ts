/** Chromium may grant no idle time at all while something is animated. */
const AT_THE_LATEST = 1000;

/** Runs the work once the phone has time for it: not in the middle of a press or a transition. */
export function whenIdle(work: () => void) {
  if (typeof requestIdleCallback === "function")
    requestIdleCallback(() => work(), { timeout: AT_THE_LATEST });
  else setTimeout(work, 0); // Safari
}
