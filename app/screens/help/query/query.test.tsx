/*
 * Drives the support-case form through the rendered screen and compares what reaches the back
 * end's supportCases with what was typed and chosen. Each test starts its own app with a
 * registered device, kept in one variable that the helpers share. The last test leaves the screen
 * out and calls the order search and the submit request directly.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { supportCases } from "../../../../backend/state";
import { startWithBackEnd } from "../../../../test/backEnd";
import { showScreen } from "../../../../test/showScreen";
import { UIStrings as t } from "../../../config/uiStrings";
import { contactUsSubmitApi } from "../../../store/requests/supportCase";
import { ensureRegistered } from "../../../store/session/device";
import { findGuestOrder } from "../state/contactUsCalls";
import { QueryChooser } from "./QueryChooser";

let app: Awaited<ReturnType<typeof startWithBackEnd>>;
beforeEach(async () => {
  app = await startWithBackEnd();
  await app.store.dispatch(ensureRegistered());
});

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
async function press(text: string | RegExp) {
  // Several elements may carry the same text; the first is pressed, where getByText would throw.
  fireEvent.press(screen.getAllByText(text)[0] as never);
  // Assertions after a press must see the settled app, not a request in mid-flight.
  await act(app.settled);
}
async function choose(reason: string) {
  await showScreen(app, QueryChooser);
  await press(t.PLEASE_SELECT_QUERY);
  await press(reason);
}
/**
 * useQuery waits 1000 ms after posting before it thanks, which is as long as findByText waits by
 * default, hence the longer timeout.
 */
const thanks = () => screen.findByText(t.QUERY_SUBMIT_MESSAGE, {}, { timeout: 5000 });

test("a general query outlives the open list, a sign-in and a failure, and is sent once with the profile", async () => {
  await choose("Something else");
  type(t.ENTER_NAME, "Somebody Else");
  type(t.ENTER_DETAILS, "मेरे अंक कहाँ हैं? 🙂");
  // Pressing the chosen reason again must not cost the details typed so far: the stored case still
  // has them.
  await press("Something else");
  // From here the profile's name replaces the typed one, so the case says "Asha" and not "Somebody
  // Else".
  await act(() => app.signIn());
  fireEvent.press(screen.getByLabelText(t.BRANDS));
  await press("Kelvo");

  app.answer("/contact", () => ({ success: false }));
  await press(t.SUBMIT_BUTTON);
  expect(screen.getByText(t.SOMETHIN_WENT_GRONG)).toBeTruthy();
  app.passOn();
  await press(t.SUBMIT_BUTTON);
  // This second press must add nothing: supportCases ends with a single entry.
  await press(t.SUBMIT_BUTTON);
  await thanks();

  expect(screen.queryByText(t.SOMETHIN_WENT_GRONG)).toBeNull();
  expect(supportCases).toEqual([
    expect.objectContaining({
      customerId: "1001",
      name: "Asha",
      mobile: "9876543210",
      orderId: "0",
      query: "Something else",
      issueDetails: "मेरे अंक कहाँ हैं? 🙂",
      productBrand: "Kelvo",
      productName: "",
    }),
  ]);
});

test("a guest's case names the order that was found, and a changed number drops its rows", async () => {
  await choose("Where is my order?");
  type(t.ENTER_ORDER_NUMBER, "123456");
  await press(t.FIND_MY_ORDER);
  expect(screen.getByText(`* ${t.PLEASE_ENTER_VALID_ORDERID}`)).toBeTruthy();
  // A malformed number is refused on the form itself, before any request goes out.
  expect(app.sent.filter(({ path }) => path.includes("guestOrder"))).toEqual([]);

  type(t.ENTER_ORDER_NUMBER, "MQ1070011");
  type(t.ENTER_MOB_NUMBER, "9876543210");
  await press(t.FIND_MY_ORDER);
  await press(/Out For Delivery/);
  type(t.ENTER_ORDER_NUMBER, "1070012");
  // The submit button leaves with the rows of the former order, so a case can't name an order that
  // no longer matches the field.
  expect(screen.queryByText(t.SUBMIT_BUTTON)).toBeNull();
  await press(t.FIND_MY_ORDER);
  await press(/In-Transit/);
  type(t.ENTER_DETAILS, "It is late.");
  await press(t.SUBMIT_BUTTON);
  await thanks();

  expect(supportCases).toEqual([
    expect.objectContaining({
      customerId: "0",
      name: "",
      mobile: "9876543210",
      orderId: "1070012",
      productBrand: "Tolmere",
      productStatus: "In-Transit",
      agent: "Mallora",
    }),
  ]);
});

test("a customer chooses among the pieces of five orders, after a retry if need be", async () => {
  await app.signIn();
  app.answer("/order", () => ({ success: false }));
  await choose("Where is my order?");
  app.passOn();
  await press(t.RETRY);
  expect(screen.getAllByText(/^Status/)).toHaveLength(3);
  await press(t.VIEW_MORE_ORDERS);
  expect(screen.getAllByText(/^Status/)).toHaveLength(9);
  // The orders offered in this form stay out of the shared order list.
  expect(app.store.getState().OrderReducer.orderList).toEqual([]);
});

test.each([
  ["1070012", "9123456780"],
  ["1099999", "9876543210"],
  ["1070012", ""],
])("order %s with the number %j is neither shown nor written about", async (orderId, mobile) => {
  // Order 1070012 is found above with 9876543210, so the first row fails by its number alone. An
  // empty number becomes 0 in findGuestOrder. All three rows get the same message.
  expect(await findGuestOrder({ orderId, mobile })).toEqual({ error: t.PH_ORDERID_ERR });
  const answer = await contactUsSubmitApi({ orderId, mobile, issueDetails: "Mine?" });
  expect(answer?.msg).toEqual(["ORDER_NOT_FOUND"]);
});
