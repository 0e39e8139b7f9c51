import { PLATFORM } from "../platform/device";

/** Between closing the similar-products sheet and opening the login sheet: two at once never show. */
export const similarProductModelCloseTimeOut = 500;

/**
 * Runs `work` at most once in each interval and drops the calls between. Once the dropped calls have been quiet for
 * an interval, a new one begins. Without `leading` the first call doesn't run either.
 */
export function throttle<Args extends unknown[]>(
  work: (...args: Args) => unknown,
  interval: number,
  leading = true,
) {
  let last = 0;
  let runs = leading;
  let quiet: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args): void => {
    const now = Date.now();
    if (now - last < interval) {
      clearTimeout(quiet);
      quiet = setTimeout(() => {
        last = Date.now();
      }, interval);
      return;
    }
    runs ||= last !== 0;
    last = now;
    if (runs) work(...args);
  };
}

/** iOS opens no modal while another one is still closing. */
export function delayOpenModal(open: () => void, delay = 500) {
  if (PLATFORM === "ios") setTimeout(open, delay);
  else open();
}

/** What the work gives, or nothing once it has taken too long. */
export function within<Result>(time: number, work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), time);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
