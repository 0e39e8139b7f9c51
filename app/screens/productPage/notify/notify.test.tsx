/*
 * Checks the notify form through its visible fields and button, and the contact rules on their
 * own. The shared request is replaced by a mock, while the form's own checks and the store's
 * handling of the answer run as they are.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { UIStrings } from "../../../config/uiStrings";
import { toast } from "../../../platform/toast";
import { getNotifyEmail } from "../../../store/requests/sharedRequests";
import { contactErrors } from "./contacts";
import { NotifyForm } from "./NotifyForm";

jest.mock("../../../store/requests/sharedRequests", () => ({ getNotifyEmail: jest.fn() }));
/**
 * The cast satisfies the mock's type and changes nothing in the value.
 */
const answerWith = (answer: unknown) =>
  jest.mocked(getNotifyEmail).mockResolvedValue(answer as null);

const { NOTIFY_ME, EMAIL_ID_LABEL, THANK_YOU } = UIStrings;
/**
 * The awaited `act` lets the mocked answer settle and the form draw again before the test goes on.
 */
const ask = async (email: string) => {
  fireEvent.changeText(screen.getByLabelText(EMAIL_ID_LABEL), email);
  await act(async () => fireEvent.press(screen.getByRole("button", { name: NOTIFY_ME })));
};

// The same form passes through three tries: a malformed email stops before the request, a null
// answer raises an error toast without thanks, and a success replaces the fields.
test("thanks only once the request was noted", async () => {
  show(<NotifyForm productId={7} productAttributeId={71} productShopId={2} />);
  await ask("asha@example");
  expect(screen.getByText(UIStrings.NOTIFY_EMAILID)).toBeOnTheScreen();
  expect(getNotifyEmail).not.toHaveBeenCalled();

  answerWith(null);
  await ask("asha@mallora.example");
  expect(screen.queryByText(THANK_YOU)).toBeNull();
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));

  answerWith({ success: true });
  await ask("asha@mallora.example");
  expect(screen.getByText(THANK_YOU)).toBeOnTheScreen();
  expect(getNotifyEmail).toHaveBeenLastCalledWith({
    productId: 7,
    productAttributeId: 71,
    emailId: "asha@mallora.example",
    mobile: "",
    productShopId: 2,
  });
});

const { NOTIFY_EMAIL, NOTIFY_EMAILID, NOTIFY_NUMBER, NOTIFY_MOBILE } = UIStrings;
test.each([
  ["", "", "either", NOTIFY_EMAIL, NOTIFY_NUMBER],
  ["", "9876543210", "either", "", ""],
  ["a@b.example", "98", "either", "", NOTIFY_MOBILE],
  ["a@b", "9876543210", "either", NOTIFY_EMAILID, ""],
  ["a@b.example", "", "both", "", NOTIFY_NUMBER],
] as const)("contacts %j and %j of %s", (email, mobile, wanted, ...errors) => {
  // Relies on `contactErrors` returning the email's error before the mobile's. In the third row
  // the email is enough, but "98" is still reported as wrong.
  expect(Object.values(contactErrors(email, mobile, wanted))).toEqual(errors);
});
