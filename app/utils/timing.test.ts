import { throttle } from "./timing";

const SECOND = 1000;
beforeEach(() => jest.useFakeTimers({ now: 1_800_000_000_000 }));
afterEach(() => jest.useRealTimers());

/** The seconds at which the work ran. */
function runs(callsAt: number[], leading?: boolean) {
  const start = Date.now();
  const ran: number[] = [];
  const work = throttle(() => ran.push((Date.now() - start) / SECOND), 15 * SECOND, leading);
  for (const at of callsAt) {
    jest.advanceTimersByTime(start + at * SECOND - Date.now());
    work();
  }
  return ran;
}

test("work runs at most once in an interval", () => {
  // The call that was dropped after 5 s starts a new interval after 20 s.
  expect(runs([0, 5, 16, 30, 60])).toEqual([0, 16, 60]);
  expect(runs([0, 16], false)).toEqual([16]);
});
