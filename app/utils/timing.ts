import { PLATFORM } from "../platform/device";

/** Between closing the similar-products sheet and opening the login sheet: two at once never show. */
export const similarProductModelCloseTimeOut = 500;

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
