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
  expect(otp()).toMatchObject({ state: "counting", seconds: 60 });
  await pass(51);
  expect(otp().seconds).toBe(9);
  jest.setSystemTime(Date.now() + 60_000);
  await pass(1);
  expect(otp().state).toBe("open");
  await resend();
  expect(send).toHaveBeenCalledTimes(1);
  expect(otp()).toMatchObject({ state: "counting", seconds: 60 });
});

test("a complete code is checked by itself, and once", async () => {
  const { otp, type, check, verify } = start();
  type("12 34 5");
  await pass(1);
  expect(verify).not.toHaveBeenCalled();
  await check();
  expect(otp().error).toBe("Six digits, please");

  verify.mockResolvedValue({ refusal: "Wrong" });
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
  act(() => jest.mocked(onSms).mock.lastCall?.[0]("<#> 482913 is your code, not 111111. Xy7"));
  await pass(1);
  expect(verify).toHaveBeenCalledWith("482913");
});

test.each([
  ["refused", { refusal: "No more" }],
  ["open", "unanswered"],
] as const)("asking again leads to %p with the answer %p", async (state, outcome) => {
  const { otp, resend, send, type, verify } = start();
  send.mockResolvedValue(outcome);
  await pass(61);
  await resend();
  expect(otp().state).toBe(state);
  type("123456");
  await pass(1);
  // A refusal also ends the checking.
  expect(verify).toHaveBeenCalledTimes(state === "open" ? 1 : 0);
  expect(otp().error).toBe(state === "open" ? "" : "No more");
});
