import { log } from "./logging/log";

/** Norquay's cricket campaign shows in its lists, its menu and its loader. */
export const showCricketItems = true;

export const getNumOfColumns = (isHorizontal = false, numColumns = 2) =>
  isHorizontal ? {} : { numColumns };

type ScrollEvent = {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
};

/** Time to load the next page of an endless list. */
export const isCloseToBottom = (
  { layoutMeasurement, contentOffset, contentSize }: ScrollEvent,
  margin = 0,
) => layoutMeasurement.height + contentOffset.y >= contentSize.height - margin;

/** For screens that the hardware back button must not leave. */
export const handleBackButtonClick = () => true;

export function ProfilerLog(
  id: string,
  phase: string,
  actualDuration: number,
  baseDuration: number,
  startTime: number,
  commitTime: number,
  interactions?: unknown,
) {
  log({ id, phase, actualDuration, baseDuration, startTime, commitTime, interactions });
}
