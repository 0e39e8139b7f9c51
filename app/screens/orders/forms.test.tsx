/*
 * Runs the cancel, return and exchange forms against a test back end and checks what the shopper
 * sees when data changes, ends or is refused beneath them. Each test signs in through start,
 * mounts a screen and lets app.settled finish inside act before it reads the result. Some changes
 * are dispatched straight to the store, so that the mounted screen has to notice them by itself.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { UIStrings } from "../../config/uiStrings";
import { performLogout } from "../../store/signIn/logout";
import { CancelOrderScreen } from "./CancelOrderScreen";
import { ExchangeOrderScreen } from "./ExchangeOrderScreen";
import { ReturnOrderScreen } from "./ReturnOrderScreen";
import { useOrderDetail } from "./shared/useOrderDetail";
import { orderReturnApi } from "./state/changeCalls";
import { getOrderDetailApi } from "./state/detailCalls";

const SHIRT = { OrderId: 1070012, uniqueId: "1-1070012001" };
const OTHER = { customerId: 1001, ordrId: 1070014, uniqueId: "1-1070014001" };

async function start() {
  const app = await startWithBackEnd();
  await app.signIn();
  return app;
}

test("another order in the slice never makes a screen's own look missing", async () => {
  const app = await start();
  // Loads the other order before the hook is mounted, so its very first render already meets data
  // that isn't its own.
  await app.store.dispatch(getOrderDetailApi(OTHER));
  const seen: unknown[] = [];
  await showScreen(app, () => {
    const { line, isMissing } = useOrderDetail(SHIRT);
    // Notes every render, not just the last. A short flash of "missing" would fail the test even
    // if the right order came in the end.
    seen.push(isMissing ? "missing" : line?.OrderId);
    return null;
  });
  // The other order is fetched once more, this time while the hook is mounted.
  await act(() => app.store.dispatch(getOrderDetailApi(OTHER)));
  await act(app.settled);
  expect(seen).not.toContain("missing");
  expect(seen.at(-1)).toBe(1070012);
});

test("a return that arrived without the form hearing of it can't be sent again", async () => {
  const app = await start();
  await showScreen(app, ReturnOrderScreen, { fetchData: SHIRT });
  await act(app.settled);
  // Looks the button up anew at each call, so the second check reads the screen as it is after the
  // return.
  const next = () => screen.getByRole("button", { name: UIStrings.NEXT });
  expect(next()).toBeEnabled();
  const { orderDetailLevels, orderDetailAddress: address } =
    app.store.getState().OrderDetailReducer;
  const [orderFetchData = { OrderId: 0, orderItemId: 0 }] = orderDetailLevels;
  const sending = { orderFetchData, address, comment: "", selectedImages: [] };
  // Sent through the store and not by a press on the form, which is how the form comes not to hear
  // of it.
  await act(() => app.store.dispatch(orderReturnApi({ ...sending, refundType: "credits" })));
  await act(app.settled);
  expect(next()).toBeDisabled();
  expect(screen.getByText(UIStrings.ALREADY_GOING_BACK)).toBeVisible();
});

test("a session that ends on a form leaves the way to log in", async () => {
  const app = await start();
  await showScreen(app, CancelOrderScreen, { fetchData: SHIRT });
  await act(() => app.store.dispatch(performLogout(true)));
  await act(app.settled);
  expect(screen.getByRole("button", { name: UIStrings.LOG_IN_SIGN_UP })).toBeVisible();
});

// One answer is a well-formed refusal with a message of its own, the other can't be read at all.
test.each([
  ["refused", { success: false, msg: ["NOT_FOUND"] }, UIStrings.PRODUCT_SIZE_NOT_AVAILABLE],
  ["unreadable", "}{", "UH-OH"],
])("the exchange tells sizes that are %s", async (_how, answer, text) => {
  const app = await start();
  // Set before the screen is shown, so that the form's request for sizes already meets it.
  app.answer("/product/priceSize", () => answer);
  await showScreen(app, ExchangeOrderScreen, { fetchData: SHIRT });
  await act(app.settled);
  expect(screen.getByText(text)).toBeVisible();
});

test("a fault shows from the press that found it until the shopper changes the field", async () => {
  const app = await start();
  // The detail call takes the id as ordrId but the screens as OrderId, hence the rebuilt object.
  const fetchData = { OrderId: OTHER.ordrId, uniqueId: OTHER.uniqueId };
  await showScreen(app, CancelOrderScreen, { fetchData });
  await act(app.settled);
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
  press(UIStrings.CANCEL_ITEM);
  await act(app.settled);
  expect(screen.getByText(UIStrings.MSG_SELECT_CANCEL_REASON)).toBeVisible();
  press(UIStrings.SELECT_A_REASON);
  fireEvent.press(screen.getByRole("radio", { name: "Another reason" }));
  // Choosing a reason clears the first fault. The reason chosen now needs a text too, but that
  // fault must wait for the next press, so neither message may show here.
  expect(screen.queryByText(UIStrings.MSG_SELECT_CANCEL_REASON)).toBeNull();
  expect(screen.queryByText(UIStrings.MSG_INPUT_CANCEL_OTHER_REASON)).toBeNull();
  expect(screen.getByText(UIStrings.MSG_CANCEL_POLICY)).toBeVisible();
  press(UIStrings.CANCEL_ITEM);
  await act(app.settled);
  expect(screen.getByText(UIStrings.MSG_INPUT_CANCEL_OTHER_REASON)).toBeVisible();
});
