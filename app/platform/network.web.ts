/**
 * Passes on the browser's own online flag; a new listener hears the present state at once, before
 * any change.
 */
export const isOnline = () => navigator.onLine !== false;

export function onConnectionChange(listener: (online: boolean) => void) {
  const report = () => listener(isOnline());
  report();
  window.addEventListener("online", report);
  window.addEventListener("offline", report);
  return () => {
    window.removeEventListener("online", report);
    window.removeEventListener("offline", report);
  };
}
