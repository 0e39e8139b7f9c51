import { PLATFORM } from "./device";

/** An iPhone's own windows answer before they have left the screen. */
const LEAVING = 600;

let shown: Promise<unknown> | undefined;

/** Ends once the phone's own window has left the screen; nothing where none lies over the app. */
export const systemWindow = () => shown;

/**
 * The answer of a window of the phone's own that always gives one, such as the photo picker; the share sheet may not.
 * On iOS, a sheet of React Native 0.86 that closed under such a window would stay for good, unseen: so the answer comes
 * once the window has left, and sheets wait for that too.
 */
export async function answerOf<Answer>(asked: Promise<Answer>): Promise<Answer> {
  if (PLATFORM !== "ios") return asked;
  const left = asked
    .catch(() => {})
    .then(() => new Promise((resolve) => setTimeout(resolve, LEAVING)));
  shown = left;
  await left;
  if (shown === left) shown = undefined;
  return asked;
}
