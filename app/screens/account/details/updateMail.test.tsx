/*
 * Runs the e-mail change through the real modal against the test back end: once to its end, with a
 * taken address and a wrong password on the way, and once when the password is refused. Both tests
 * begin with `open`, which signs in and shows the modal as the "profileverify" pop-up would.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { UpdateMailModal } from "./UpdateMailModal";

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const goOn = () => fireEvent.press(screen.getByRole("button", { name: "CONTINUE" }));
const complaint = () => screen.findByRole("alert");

/**
 * The visibility is fixed and its handler does nothing, so the modal stays up after CANCEL and its
 * reset can be seen.
 */
async function open() {
  const app = await startWithBackEnd();
  await app.signIn();
  const setInputEmailError = jest.fn();
  show(
    <UpdateMailModal
      visibility
      onChangeVisibility={() => {}}
      mobileNumber="9876543210"
      from="profileverify"
      setInputEmailError={setInputEmailError}
    />,
    app,
  );
  return { ...app, setInputEmailError };
}

test("an address changes after a password from the phone and one from the new mailbox", async () => {
  const { store, setInputEmailError } = await open();
  const updateEmail = () => store.getState().AccountDetailsReducer.updateEmail;
  await type("NEW EMAIL ADDRESS", "kabir.shah@mail.example");
  goOn();
  expect(await complaint()).toHaveTextContent(/EMAIL EXISTS/);

  // The space is typed on purpose: the address stored at the end has none.
  await type("NEW EMAIL ADDRESS", "asha @mail.example");
  goOn();
  expect(await screen.findByText(/\*{6}3210/)).toBeTruthy();
  // Six digits are enough to start the check, with no press on CONTINUE.
  await type("OTP", "123456");
  expect(await screen.findByText("STEP 2")).toBeTruthy();
  await type("OTP", "111111");
  expect(await complaint()).toBeTruthy();
  // A wrong second password must leave the stored address alone.
  expect(updateEmail()).toBeUndefined();

  await type("OTP", "123456");
  expect(await screen.findByText("EMAIL ADDRESS UPDATED SUCCESSFULLY")).toBeTruthy();
  expect(updateEmail()).toBe("asha@mail.example");
  expect(setInputEmailError).toHaveBeenCalledWith("");
});

test("when no other password is sent, the last one may be typed or the change given up", async () => {
  const app = await open();
  // From here the password requests are refused with a reason, which takes the form on to its
  // password step.
  app.answer("/otp", () => ({ success: false, msg: ["OTP_EXCEED"] }));
  await type("NEW EMAIL ADDRESS", "asha@mail.example");
  goOn();
  expect(await complaint()).toBeTruthy();
  expect(screen.queryByText(/RESEND/i)).toBeNull();
  expect(screen.getByRole("button", { name: "CONTINUE" })).toBeEnabled();
  fireEvent.press(screen.getByRole("button", { name: "CANCEL" }));
  // The empty address field shows that cancelling went back to the start.
  expect(await screen.findByLabelText("NEW EMAIL ADDRESS")).toHaveProp("value", "");
  await act(() => app.settled());
});
