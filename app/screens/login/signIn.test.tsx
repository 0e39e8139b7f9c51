/*
 * Plays the sign-in dialog from the number to the registration, against a back end whose answers a
 * test replaces with `answer` and restores with `passOn`. The helpers build on each other: `open`
 * shows the dialog with its captcha, `openWithOtp` goes on to the one-time password, and
 * `openForm` to the newcomer's form. Outcomes are read from the screen, the requests in
 * `app.sent`, the customer id in the store and the two callbacks given to the opener.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { SETTINGS } from "../../config/settings";
import { hasGoogleSignIn, requestGoogleAccount } from "../../platform/googleAccount";
import { toast } from "../../platform/toast";
import { setDeviceData } from "../../store/session/coreSlice";
import { setShowCaptcha, showLoginModal } from "../../store/signIn/loginSlice";
import { LoginModal } from "./LoginModal";

/**
 * The back end knows this number as Asha's, customer 1001. Nobody has the next one, so it leads to
 * the registration.
 */
const KNOWN = "9876543210";
const NEW = "9812345678";
const NUMBER = "Mobile number";
const CAPTCHA = "Enter the text as shown in the image above";
const OTP = "One-time password";

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const complaint = () => screen.findByRole("alert");

async function open() {
  const app = await startWithBackEnd();
  const doAction = jest.fn();
  const denyAction = jest.fn();
  app.store.dispatch(showLoginModal({ doAction, denyAction }));
  show(<LoginModal />, { store: app.store });
  // Without this wait a test could submit before the captcha has arrived, which is a case of its
  // own further down.
  await screen.findByLabelText("Captcha");
  return {
    ...app,
    doAction,
    denyAction,
    customer: () => app.store.getState().CoreUserReducer.customerId,
    calls: (path: string) => app.sent.filter((call) => call.path === path),
  };
}

/**
 * The default captcha is one that the back end accepts; 9999, for instance, is refused.
 */
function askForOtp(mobile: string, captcha = "1234") {
  type(NUMBER, mobile);
  type(CAPTCHA, captcha);
  press("GET OTP");
}

async function openWithOtp(mobile: string) {
  const app = await open();
  askForOtp(mobile);
  await screen.findByLabelText(OTP);
  return app;
}

async function openForm() {
  const app = await openWithOtp(NEW);
  // Six digits are enough to have the code checked, so no button is pressed here.
  type(OTP, "123456");
  await screen.findByLabelText("First name");
  type("First name", "Ravi");
  type("Last name", "Iyer");
  return app;
}

beforeEach(() => jest.mocked(toast).mockClear());

test("a customer signs in, and what asked for it goes on", async () => {
  const { doAction, denyAction, customer, calls } = await open();
  // Prefix and spaces have to go: "+91 98765 43210" must arrive as 9876543210. The second press
  // comes while the first request is under way and mustn't send another.
  askForOtp("+91 98765 43210");
  press("GET OTP");
  expect(await screen.findByText("Welcome back, Asha!")).toBeTruthy();
  expect(calls("/otp").map(({ body }) => body.mobile)).toEqual([KNOWN]);

  // The complete code and both presses each give a reason to check it, yet one request is
  // expected, and one run of the opener's action.
  type(OTP, "123456");
  press("VERIFY");
  press("VERIFY");
  await waitFor(() => expect(doAction).toHaveBeenCalled());
  await act(() => wait(400)); // until the typed code would have been checked again
  expect(calls("/otp/verify")).toHaveLength(1);
  expect(doAction).toHaveBeenCalledTimes(1);
  expect(denyAction).not.toHaveBeenCalled();
  expect(customer()).toBe(1001);
  expect(screen.queryByText("Welcome back, Asha!")).toBeNull();
});

test("closing tells the opener, and an answer that comes later changes nothing", async () => {
  const app = await open();
  // Does nothing until the request is made; then the handler puts the promise's resolver here, and
  // the test decides when the answer comes.
  let answer = (_: unknown) => {};
  app.answer("/otp", () => new Promise((resolve) => (answer = resolve)));
  askForOtp(KNOWN);
  await waitFor(() => expect(app.calls("/otp")).toHaveLength(1));
  press("Close");
  expect(app.denyAction).toHaveBeenCalledTimes(1);
  answer({ success: true, results: { MaxOtpAllowed: 3 } });
  await act(() => app.settled());
  // Opened again, the dialog must show an empty number field: the late success has neither led on
  // to the password nor kept the old number.
  act(() => void app.store.dispatch(showLoginModal()));
  expect(await screen.findByLabelText(NUMBER)).toHaveProp("value", "");
});

// "98765" comes with an empty captcha too, which shows that the complaint about the number goes
// first. In the last row number and captcha are in order, and the account itself is the reason.
test.each([
  ["", "1234", "Mobile number cannot be empty"],
  ["98765", "", "Mobile Number should be 10 digits"],
  [KNOWN, "", "Please enter the captcha to continue."],
  [KNOWN, "9999", "Invalid Captcha. Retry or refresh"],
  ["9876500000", "1234", "This account is inactive. Please contact us to use it again."],
])("number %p with captcha %p: %s", async (mobile, captcha, message) => {
  await open();
  askForOtp(mobile, captcha);
  expect(await complaint()).toHaveTextContent(`* ${message}`);
  expect(screen.queryByLabelText(OTP)).toBeNull();
});

test("whoever is quicker than the captcha's picture waits for it", async () => {
  const app = await startWithBackEnd();
  let deliver = (_: unknown) => {};
  app.answer("/user/captcha", () => new Promise((resolve) => (deliver = resolve)));
  app.store.dispatch(showLoginModal());
  show(<LoginModal />, { store: app.store });
  type(NUMBER, KNOWN);
  type(CAPTCHA, "1234");
  fireEvent(screen.getByLabelText(CAPTCHA), "submitEditing");
  // The captcha's request must still be the last one sent: nothing about the number may go out
  // before the captcha's id is known.
  await waitFor(() => expect(app.sent.at(-1)?.path).toBe("/user/captcha"));
  expect(screen.queryByRole("alert")).toBeNull();

  // Comes before `deliver`, so that the requests following the captcha get the usual answers. The
  // one already pending still ends through `deliver`.
  app.passOn();
  deliver({ success: true, results: { image: "data:image/png;base64,", requestId: "late" } });
  await waitFor(() =>
    expect(app.sent.find(({ path }) => path === "/otp")?.body).toMatchObject({
      mobile: KNOWN,
      captcha: "1234",
      requestId: "late",
    }),
  );
});

test("the sign-in can be left while its captcha loads, which then covers and spoils nothing", async () => {
  const app = await startWithBackEnd();
  const loader = () => app.store.getState().RootLoaderState;
  // One resolver for each captcha request, in the order of asking, so that the older can be
  // answered after the newer.
  const replies: ((answer: unknown) => void)[] = [];
  app.answer("/user/captcha", () => new Promise((resolve) => replies.push(resolve)));
  app.store.dispatch(showLoginModal());
  show(<LoginModal />, { store: app.store });
  await waitFor(() => expect(replies).toHaveLength(1));
  expect(loader()).toMatchObject({ isLoading: true, queue: 1 });
  press("Close");
  // Closing has to give back the loader's count at once, although the request is still pending.
  expect(loader()).toMatchObject({ isLoading: false, queue: 0 });

  act(() => void app.store.dispatch(showLoginModal()));
  await waitFor(() => expect(replies).toHaveLength(2));
  replies[1]?.({ success: true, results: { image: "data:image/png;base64,", requestId: "2" } });
  await screen.findByLabelText("Captcha");
  // Set before the older request fails, because one more request follows that failure and is to
  // fail as well. With the two held back, it makes the three counted below.
  app.answer("/user/captcha", () => ({ success: false }));
  replies[0]?.({ success: false });
  await act(() => app.settled());
  expect(app.sent.filter(({ path }) => path === "/user/captcha")).toHaveLength(3);
  expect(screen.queryByRole("alert")).toBeNull();
  // The closed dialog's share was already given back, so its late answer mustn't lower the count
  // again.
  expect(loader().queue).toBe(0);
});

test("whoever starts without the back end is registered before the password is asked for", async () => {
  const app = await startWithBackEnd();
  // Takes away the device's registration, and the failing "/user/device" keeps it away while the
  // dialog opens.
  app.store.dispatch(setDeviceData({ data: {} }));
  app.store.dispatch(setShowCaptcha(0)); // only the registration asks for one
  app.answer("/user/device", () => ({ success: false }));
  app.store.dispatch(showLoginModal());
  show(<LoginModal />, { store: app.store });
  await act(() => app.settled());
  // From here registering can succeed. `askForOtp` gives up as long as the device has the
  // unregistered token, so the password field appears only if the press registers first.
  app.passOn();
  type(NUMBER, KNOWN);
  press("GET OTP");
  expect(await screen.findByLabelText(OTP)).toBeTruthy();
});

test("a captcha that doesn't load can be asked for again", async () => {
  const app = await startWithBackEnd();
  app.answer("/user/captcha", () => ({ success: false }));
  app.store.dispatch(showLoginModal());
  show(<LoginModal />, { store: app.store });
  expect(await complaint()).toHaveTextContent(/couldn't load the captcha/);
  // Without this the new request would get the failing answer again.
  app.passOn();
  press("Refresh the captcha");
  expect(await screen.findByLabelText("Captcha")).toBeTruthy();
  expect(screen.queryByRole("alert")).toBeNull();
});

// Known codes have texts of their own; an unknown one is shown with its underscore as a space.
// With "" the answer is a success, since `!code` is true, but its empty results name no customer.
test.each([
  ["INCORRECT_OTP", "Please enter the correct 6-digit OTP"],
  ["OTP_EXP", "This OTP has expired. Please request a new one."],
  ["SOMETHING_NEW", "SOMETHING NEW"],
  ["", "We could not sign you in. Please try again."],
])("a one-time password answered with %p leaves the shopper a guest", async (code, message) => {
  const app = await openWithOtp(KNOWN);
  // Success that names nobody is none.
  app.answer("/otp/verify", () => ({ success: !code, msg: [code], results: {} }));
  type(OTP, "111111");
  expect(await complaint()).toHaveTextContent(`* ${message}`);
  expect(app.customer()).toBe(0);
  expect(app.doAction).not.toHaveBeenCalled();
});

test("too many passwords: the last one still signs in, and nothing offers another", async () => {
  const app = await openWithOtp(KNOWN);
  // Back to the number, so that the same one can be asked for again and be refused this time.
  fireEvent.press(screen.getByRole("link", { name: /Change/ }));
  app.answer("/otp", () => ({ success: false, msg: ["OTP_EXCEED"] }));
  askForOtp(KNOWN);
  expect(await complaint()).toHaveTextContent(/had all your OTPs/);
  // One digit is no complete code, so the step stays open while the texts about resending are
  // looked for.
  type(OTP, "1");
  // The last count was of another number.
  expect(screen.queryByText(/Resend|We've sent|OTPs left/i)).toBeNull();
  // The refusal is about sending another message; a code received earlier must still be accepted.
  type(OTP, "123456");
  await waitFor(() => expect(app.doAction).toHaveBeenCalled());
});

test("a newcomer registers once, with an address that nobody has", async () => {
  const { doAction, customer, calls } = await openForm();
  // Asha has this address, so the back end refuses it and the form stays open for another.
  type("Email address", "asha.rao@mail.example");
  press("Save");
  expect(await complaint()).toHaveTextContent(/already in use/);

  // The space mustn't stand in the way: typed addresses are cleaned before they are judged.
  type("Email address", "ravi @mail.example");
  press("Save");
  press("Save");
  await waitFor(() => expect(doAction).toHaveBeenCalledTimes(1));
  // One refused and one accepted; the double press adds no third.
  expect(calls("/user/register")).toHaveLength(2);
  expect(customer()).toBeGreaterThan(1002);
});

// Saving again wouldn't help after either answer, so the dialog returns to the number, keeps what
// was typed there and gives the reason in a toast.
test.each([
  ["names nobody", { success: true, results: {} }, "We could not sign you in. Please try again."],
  [
    "has been made by an answer that was lost",
    { success: false, msg: ["OTP_NOT_VERIFIED"] },
    "Please verify the code that we sent first.",
  ],
])("a registration that %s begins again", async (_, answer, message) => {
  const app = await openForm();
  app.answer("/user/register", () => answer);
  type("Email address", "ravi@mail.example");
  press("Save");
  expect(await screen.findByLabelText(NUMBER)).toHaveProp("value", NEW);
  expect(toast).toHaveBeenCalledWith("error", message);
  expect(app.doAction).not.toHaveBeenCalled();
});

describe("with a Google account", () => {
  const choose = (email: string) => {
    const user = { id: "g-7", email, givenName: "Zoe", familyName: "Kapoor" };
    jest.mocked(requestGoogleAccount).mockResolvedValue({ account: { idToken: "signed", user } });
  };
  // `canUseGoogle` needs both: a platform that offers the sign-in and a client id.
  beforeEach(() => {
    jest.mocked(hasGoogleSignIn).mockReturnValue(true);
    jest.replaceProperty(SETTINGS, "googleClientId", "client-1");
  });
  afterEach(() => {
    // Puts the client id back. The `false` is set after it, so that the restoring can't undo it
    // and other tests run without Google.
    jest.restoreAllMocks();
    jest.mocked(hasGoogleSignIn).mockReturnValue(false);
  });

  test("a customer is in at once", async () => {
    const app = await open();
    const customer = { customerId: 1001, isLoggedIn: true };
    app.answer("/user/login", () => ({ success: true, results: customer }));
    choose("asha.rao@mail.example");
    press("Continue with Google");
    await waitFor(() => expect(app.doAction).toHaveBeenCalledTimes(1));
    expect(app.calls("/user/login")[0]?.body).toMatchObject({
      socialLoginType: "google",
      socialLoginId: "g-7",
      socialAuthCode: "signed",
    });
  });

  test("anybody else adds a new number, and finds the name filled in", async () => {
    await open();
    choose("zoe@mail.example");
    press("Continue with Google");
    expect(await screen.findByText("Your mobile number is missing")).toBeTruthy();
    // Alone this number would sign Asha in; joined with a Google account it is refused, because it
    // already belongs to a customer.
    type(NUMBER, KNOWN);
    press("CONTINUE");
    expect(await complaint()).toHaveTextContent(/already registered/);
    // No captcha is typed in this test: `askForOtp` sends the request as a resend when an account
    // is to be joined.
    type(NUMBER, NEW);
    press("CONTINUE");
    fireEvent.changeText(await screen.findByLabelText(OTP), "123456");
    expect(await screen.findByLabelText("First name")).toHaveProp("value", "Zoe");
    expect(screen.getByLabelText("Email address")).toHaveProp("value", "zoe@mail.example");
  });
});
