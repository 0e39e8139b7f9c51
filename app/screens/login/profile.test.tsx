/*
 * Runs the profile dialog and the screen behind an e-mail link against the back end of
 * `startWithBackEnd`. The tests judge by the requests sent, the store and the screen. `open` signs
 * a customer in, sets the answer of the validation and shows the dialog; what it returns lets a
 * test change that answer later and press the button.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { toast } from "../../platform/toast";
import { setIsProfileVerified, setProfileValPopUp } from "../../store/signIn/loginSlice";
import { EmailVerification } from "./EmailVerification";
import { ProfileVerification } from "./ProfileVerification";

const faulty = { instancePath: "/lastname", message: "Please enter your full last name." };
/**
 * The person form has no field for "/mobile", so this mistake must not keep a profile from being
 * saved.
 */
const other = { instancePath: "/mobile", message: "Not here" };

async function open(errors: object[] | undefined) {
  const app = await startWithBackEnd();
  await app.signIn();
  const results = { current: errors };
  // `results.current` is read at each request, so a test can change the verdict between two
  // updates. Undefined turns `success` to false, which stands for a validation that gave no
  // verdict.
  app.answer("/validatePost", () => ({ success: !!results.current, results: results.current }));
  app.store.dispatch(setIsProfileVerified(0));
  app.store.dispatch(setProfileValPopUp(true));
  show(<ProfileVerification />, { store: app.store });
  await act(() => app.settled());
  return {
    ...app,
    results,
    isOpen: () => app.store.getState().LoginReducer.profileValPopUp,
    saved: () => app.sent.filter(({ path }) => path === "/user/updateProfile"),
    async update() {
      fireEvent.press(screen.getByRole("button", { name: "UPDATE" }));
      // The second press comes before the first has settled, and must not save again.
      fireEvent.press(screen.getByRole("button", { name: "UPDATE" }));
      await act(() => app.settled());
    },
  };
}
beforeEach(() => jest.mocked(toast).mockClear());

// Each row is a list of arguments: `[[]]` passes an empty list of errors, `[[other]]` a list with
// one.
test.each([[[]], [[other]]])(
  "a corrected profile is saved once, when %p is wrong with it",
  async (errors) => {
    const app = await open([faulty]);
    expect(screen.getByRole("alert")).toHaveTextContent(`* ${faulty.message}`);
    fireEvent.changeText(screen.getByLabelText("Last name"), "Raoson");
    // Typing alone has to remove the complaint, before the back end is asked again.
    expect(screen.queryByRole("alert")).toBeNull();
    app.results.current = errors;
    await app.update();
    // Just the last name was typed; "Asha" is what was known of the customer.
    expect(app.saved().map(({ body }) => [body.firstName, body.lastName])).toEqual([
      ["Asha", "Raoson"],
    ]);
    expect(app.isOpen()).toBe(false);
    expect(toast).toHaveBeenCalledWith("success", "Your profile has been updated");
  },
);

test.each([
  ["is still wrong", [faulty]],
  ["couldn't be judged", undefined],
])("a profile that %s isn't saved", async (_, errors) => {
  const app = await open(errors);
  await app.update();
  expect(app.saved()).toEqual([]);
  expect(app.isOpen()).toBe(true);
});

describe("the link that verifies an address", () => {
  const goBack = jest.fn();
  const navigation = { canGoBack: () => true, goBack } as never;
  const route = { key: "", name: "", params: { code: "abc" } };
  beforeEach(() => goBack.mockClear());
  afterEach(() => jest.useRealTimers());

  test.each([
    [{ success: true }, "Your email address is verified"],
    [{ success: false }, "We couldn't verify your email address"],
    [undefined, "We couldn't verify your email address"], // the call fails
  ])("with the answer %p says: %s", async (answer, text) => {
    const app = await startWithBackEnd();
    app.answer("/user/updateEmail/verified", () => {
      if (!answer) throw new Error("No connection");
      return answer;
    });
    // Faked before the screen is mounted, so that the timer it starts can be moved by hand. The
    // three left real let promises go on settling.
    jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
    const view = show(<EmailVerification navigation={navigation} route={route} />, app);
    expect(await screen.findByText(text)).toBeTruthy();
    expect(screen.queryByRole("progressbar")).toBeNull();
    if (!answer) view.unmount(); // the shopper leaves first
    act(() => jest.advanceTimersByTime(3000));
    // The screen goes back after success and refusal alike, but not once it has been unmounted.
    expect(goBack).toHaveBeenCalledTimes(answer ? 1 : 0);
  });
});
