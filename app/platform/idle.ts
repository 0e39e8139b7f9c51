/** Runs the work once the phone has time for it: not in the middle of a press or a transition. */
export function whenIdle(work: () => void) {
  if (typeof requestIdleCallback === "function") requestIdleCallback(() => work());
  else setTimeout(work, 0); // Safari
}
