export function onUncaughtError(report: (error: unknown, isFatal?: boolean) => void) {
  window.addEventListener("error", ({ error }) => report(error, true));
  window.addEventListener("unhandledrejection", ({ reason }) => report(reason, false));
}
