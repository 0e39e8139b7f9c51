/**
 * Both branches share this one handler, so repeated calls add it once and one removal ends the
 * warning.
 */
const warn = (event: BeforeUnloadEvent) => event.preventDefault();

export function warnBeforeLeaving(isWanted: boolean) {
  if (isWanted) window.addEventListener("beforeunload", warn);
  else window.removeEventListener("beforeunload", warn);
}
