import type { ApiResponse } from "../../../api/http";
import { dispatch, getState } from "../../../store/holder";
import { logError } from "../../../utils/logging/log";
import { duringChange } from "./answerOrder";
import { bagOutdated, dropChoice } from "./cartActionsSlice";
import { loadBag } from "./cartThunks";

type Change = {
  row?: string;
  customer: number;
  run: () => Promise<ApiResponse | null>;
  end: (answer: ApiResponse | null) => void;
};

const waiting: Change[] = [];
let isWorking = false;
let work: Promise<unknown> = Promise.resolve();

const customer = () => getState().CoreUserReducer.customerId;

/** What a guest began goes on in their account; what a customer began ends when they leave. */
const isStillWanted = (change: Change) => !change.customer || change.customer === customer();

/**
 * Every change of the bag goes this way: one runs at a time, and once none is left the bag is read again. A change for
 * a row takes the place of one that still waits for the same row. Null when it didn't run, or no answer came.
 */
export const changeBag = <Answer extends ApiResponse>(
  run: () => Promise<Answer | null>,
  row?: string,
) =>
  new Promise<Answer | null>((resolve) => {
    const change: Change = {
      row,
      customer: customer(),
      run,
      end: (answer) => resolve(answer as Answer | null),
    };
    const earlier = waiting.findIndex((other) => row && other.row === row);
    if (earlier < 0) waiting.push(change);
    else waiting.splice(earlier, 1, change)[0]?.end(null);
    if (!isWorking) work = runChanges();
  });

async function runChanges() {
  isWorking = true;
  for (let change = waiting.shift(); change; change = waiting.shift()) {
    dispatch(bagOutdated());
    const answer = isStillWanted(change) ? await runOne(change) : null;
    const { row } = change;
    const isRepeated = waiting.some((other) => other.row === row);
    if (row && !answer?.success && !isRepeated) dispatch(dropChoice(row));
    change.end(answer);
  }
  isWorking = false;
  await dispatch(loadBag(false));
}

const runOne = ({ run }: Change) =>
  duringChange(run).catch((error) => {
    logError(error, "changeBag");
    return null;
  });

const isUpToDate = () => !getState().CartActionsReducer.isOutdated;

/** Waits until every change has been made and the bag on show has them. False when it couldn't be read. */
export async function bagSettled() {
  for (let last: typeof work | undefined; last !== work; ) {
    last = work;
    await last;
  }
  if (!isUpToDate()) await dispatch(loadBag(false));
  return isUpToDate();
}
