/*
 * Runs the hook of one-time passwords against mocked `send` and `verify` under fake timers, so
 * that the pause between codes and the delay before the automatic check can be stepped through.
 * `start` renders the hook and wraps its actions in `act`. Its `otp` is a function because each
 * render gives a new result: call it again after a step.
 */
import { act, renderHook } from "@testing-library/react-native";
import { onSms } from "../../../platform/smsCodes";
import { type OtpOutcome, useOtp } from "./useOtp";

function start(options: Partial<Parameters<typeof useOtp>[0]> = {}) {
  const send = jest.fn(async (): Promise<OtpOutcome> => "done");
  const verify = jest.fn(async (_: string): Promise<OtpOutcome> => "done");
  const given = { sentAt: Date.now(), incomplete: "Six digits, please", send, verify, ...options };
  const { result } = renderHook(() => useOtp(given));
  return {
    send,
    verify,
    otp: () => result.current,
    type: (text: string) => act(() => result.current.type(text)),
    check: () => act(() => result.current.check()),
    resend: () => act(() => result.current.resend()),
  };
}
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("another code may be asked for after a minute, also when the timers slept", async () => {
  const { otp, resend, send } = start();
  expect(otp()).toMatchObject({ hasMore: true, seconds: 60 });
  await pass(51);
  expect(otp().seconds).toBe(9);
  // Moves the clock without running a timer, as if the app had slept. The single tick of the next
  // second then finds the 60 seconds long over, and the count stops at 0.
  jest.setSystemTime(Date.now() + 60_000);
  await pass(1);
  expect(otp().seconds).toBe(0);
  await resend();
  expect(send).toHaveBeenCalledTimes(1);
  expect(otp().seconds).toBe(60);
});

test("a complete code is checked by itself, and once", async () => {
  const { otp, type, check, verify } = start();
  // Leaves 12345, one digit short, so no automatic check is planned. Only the explicit check
  // complains.
  type("12 34 5");
  await pass(1);
  expect(verify).not.toHaveBeenCalled();
  await check();
  expect(otp().error).toBe("Six digits, please");

  verify.mockResolvedValue({ refusal: "Wrong" });
  // Cut to 123456. The explicit check notes this code before the delayed one fires, which then
  // finds nothing new.
  type("123456789");
  expect(otp().error).toBe("");
  await check();
  await pass(1);
  expect(verify.mock.calls).toEqual([["123456"]]);
  expect(otp().error).toBe("Wrong");
  type("123457");
  await pass(1);
  expect(verify).toHaveBeenLastCalledWith("123457");
});

test("the code is read from the message", async () => {
  const { verify } = start();
  // The first six digits in a row win, so 111111 is ignored.
  act(() => jest.mocked(onSms).mock.lastCall?.[0]("<#> 482913 is your code, not 111111. Xy7"));
  await pass(1);
  expect(verify).toHaveBeenCalledWith("482913");
});

test("whoever gets no other code may still type the last one", async () => {
  expect(start({ sendsLeft: 0 }).otp().hasMore).toBe(false);
  expect(start({ refusal: "No more" }).otp()).toMatchObject({ hasMore: false, error: "No more" });

  const { otp, resend, send, type, verify } = start();
  await pass(61);
  send.mockResolvedValue("unanswered");
  await resend();
  expect(otp()).toMatchObject({ hasMore: true, error: "" });
  // Unlike "unanswered", a refusal ends the offer of further codes, but not typing and checking.
  send.mockResolvedValue({ refusal: "No more" });
  await resend();
  expect(otp()).toMatchObject({ hasMore: false, error: "No more" });
  type("123456");
  await pass(1);
  expect(verify).toHaveBeenCalledWith("123456");
});
