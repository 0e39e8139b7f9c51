/*
 * Tests signing in, registering and changing an e-mail address by sending requests to the account
 * app itself, without a server. device registers a device and returns a function that posts with
 * its token, so a test can play several devices side by side. Customers, devices and one-time
 * passwords are shared state in memory and are reset before each test.
 */
import { createHash } from "node:crypto";
import { resetState } from "../state";
import { account } from "./account";
import { resetOtps } from "./otp";

/**
 * Belongs to the customer with the id 1001 in the reset state, as the tests below expect.
 */
const KNOWN = "9876543210";
/**
 * Belongs to a customer who exists but is not active.
 */
const INACTIVE = "9876500000";
/**
 * Belongs to nobody until a test registers it.
 */
const NEW = "9000000001";

/**
 * Sends JSON and returns the parsed envelope, whether the request succeeded or was refused.
 */
async function post(path: string, body: object, headers: Record<string, string> = {}) {
  const reply = await account.request(`/api${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
  });
  return reply.json();
}

/** A newly registered device: posts as that device. */
async function device(deviceId = "phone") {
  const body = { deviceId };
  // The hash must cover exactly the text that post sends. Both stringify the same object, so they
  // agree.
  const hash = createHash("md5").update(JSON.stringify(body)).digest("hex");
  const { results } = await post("/user/device", body, { hash });
  return async (path: string, fields: object = {}) => {
    const {
      success,
      msg,
      results: given,
    } = await post(path, fields, {
      devicetoken: results.deviceToken,
    });
    // A success gives its results, or true when it has none; a refusal gives its first message
    // code. Tests can thus compare either one directly.
    return success ? (given ?? true) : msg[0];
  };
}

type Ask = Awaited<ReturnType<typeof device>>;
/**
 * The empty captcha is accepted without a picture, so tests that are about something else can skip
 * that step.
 */
const sendTo = (ask: Ask, mobile: string, mode = "loginWithOTP") =>
  ask("/otp", { mobile, mode, captcha: "" });
const verify = (ask: Ask, mobile: string, otp = "123456") => ask("/otp/verify", { mobile, otp });

// The one-time passwords lie outside the state of resetState. Without the second call, the sends
// of one test would count against the limit of the next.
beforeEach(() => {
  resetState();
  resetOtps();
});
// Gives the real clock back even if the test with fake timers fails halfway.
afterEach(() => jest.useRealTimers());

test("three one-time passwords are sent, then none for ten minutes", async () => {
  // These three stay real because the awaited requests may need them to finish.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"] });
  const ask = await device();
  const used = [];
  for (let time = 0; time < 3; time++) used.push(await sendTo(ask, KNOWN));
  expect(used.map(({ completedOTPAttempts }) => completedOTPAttempts)).toEqual([1, 2, 3]);
  expect(await sendTo(ask, KNOWN)).toBe("OTP_EXCEED");
  // Exactly ten minutes is already too old, since a pass is fresh only while its age is below the
  // limit.
  jest.advanceTimersByTime(10 * 60_000);
  expect(await verify(ask, KNOWN)).toBe("OTP_EXP");
  // The count starts again at 1 instead of going on from 3.
  expect(await sendTo(ask, KNOWN)).toMatchObject({ MaxOtpAllowed: 3, completedOTPAttempts: 1 });
});

test("a one-time password serves once and can't be guessed", async () => {
  const ask = await device();
  await sendTo(ask, KNOWN);
  // A wrong code uses up one try but leaves the password usable, as the next line shows.
  expect(await verify(ask, KNOWN, "000000")).toBe("INCORRECT_OTP");
  expect(await verify(ask, KNOWN)).toMatchObject({ customerId: 1001 });
  // Success deletes the pass, so the same code now finds none and counts as expired.
  expect(await verify(ask, KNOWN)).toBe("OTP_EXP");

  await sendTo(ask, KNOWN);
  // Tries 000000 to 000004, all wrong. The five tries are then spent, and even the right code is
  // refused.
  for (let guess = 0; guess < 5; guess++) await verify(ask, KNOWN, `00000${guess}`);
  expect(await verify(ask, KNOWN)).toBe("OTP_EXP");
});

// Each row has the number, the mode, the captcha text and the code expected. Only the fourth sends
// a text, so only there does the captcha decide.
test.each([
  [INACTIVE, "loginWithOTP", "", "MOBILE_NUMBER_INACTIVE"],
  [KNOWN, "register", "", "MOBILE_ALREADY_REGISTERED"],
  [NEW, "loginWithOTP", "", "MOBILE_NOT_REGISTERED"],
  [KNOWN, "loginWithOTP", "9999", "INVALID_CAPTCHA"],
  ["123", "register", "", "INVALID_MOBILE"],
])("%s may not %s with captcha %j: %s", async (mobile, mode, captcha, code) => {
  const ask = await device();
  // The request id is a real one, so the refusal in the captcha row comes from the text alone.
  const { requestId } = await ask("/user/captcha");
  expect(await ask("/otp", { mobile, mode, captcha, requestId })).toBe(code);
});

test("only a number that was verified on this device is registered, and an address once", async () => {
  const ask = await device();
  const person = { mobile: NEW, firstName: "Mira", lastName: "Sen", email: "mira@mail.example" };
  expect(await ask("/user/register", person)).toBe("OTP_NOT_VERIFIED");

  await sendTo(ask, NEW, "register");
  await verify(ask, NEW);
  // The verification is kept on the device, so another device can't make use of it.
  expect(await (await device("other"))("/user/register", person)).toBe("OTP_NOT_VERIFIED");
  // Differs from the saved address in its capitals only, and still counts as taken.
  const taken = { ...person, email: "Asha.Rao@mail.example" };
  expect(await ask("/user/register", taken)).toBe("EMAIL_EXISTS");
  // The refusal before this didn't use up the verification, so no new one-time password is needed.
  const { customerId } = await ask("/user/register", person);
  expect(await ask("/user/info", { customerId })).toMatchObject([{ firstname: "Mira" }]);
});

test("a customer's data is given to the device on which that customer signed in, until the sign-out", async () => {
  const [ask, other] = [await device(), await device("other")];
  await sendTo(ask, KNOWN);
  await verify(ask, KNOWN);
  // One row for each of the seven shops in CREDIT_SHOPS.
  expect(await ask("/user/credits", { customerId: 1001 })).toHaveLength(7);
  expect(await ask("/user/credits", { customerId: 1002 })).toBe("INVALID_SESSION");
  // Naming the right customer is not enough on a device where that customer didn't sign in.
  expect(await other("/user/credits", { customerId: 1001 })).toBe("INVALID_SESSION");
  expect(await other("/user/credits")).toBe("LOGIN_REQUIRED");
  await ask("/user/logout");
  // The function still sends the old token, which no longer opens a session.
  expect(await ask("/user/credits", { customerId: 1001 })).toBe("INVALID_SESSION");
});

test("an e-mail address changes after both one-time passwords only", async () => {
  const ask = await device();
  await sendTo(ask, KNOWN);
  await verify(ask, KNOWN);
  const email = "new@mail.example";
  const change = { mobile: KNOWN, otp: "123456", email, type: "emailUpdate" };
  // Signing in with a one-time password doesn't count towards the change: both halves are still
  // open here.
  expect(await ask("/user/updateEmail", { email })).toBe("OTP_NOT_VERIFIED");
  expect(await ask("/user/updateProfile", { email })).toBe("OTP_NOT_VERIFIED");

  await sendTo(ask, KNOWN, "emailUpdate");
  await ask("/otp/verify", change);
  // Half done: the number is confirmed, the new address is not.
  expect(await ask("/user/updateEmail", { email })).toBe("OTP_NOT_VERIFIED");
  await ask("/user/emailOtp", { email });
  await ask("/user/emailOtpVerify", change);
  await ask("/user/updateEmail", { email });
  // No customerId is sent here; the device alone tells whose data it is.
  expect(await ask("/user/info")).toMatchObject([{ email, emailVerified: "true" }]);
});
