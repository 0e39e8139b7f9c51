import type { MessageCode } from "../settings/messages";

/** What every service answers; `more` stands beside the results. */
export const ok = <Results, More extends object>(results: Results, more?: More) => ({
  success: true,
  msg: [] as string[],
  results,
  ...more,
});

/** A refusal is an answer like any other: its status is 200, and the app shows the code's message. */
export const refuse = (code: MessageCode) => ({ success: false, msg: [code] });
