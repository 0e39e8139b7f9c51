/*
 * Tests a payment from the press of the button to the placed order, against a back end and a bank
 * that run in the test. atCheckout brings a signed-in shopper to the payment step and returns
 * helpers to press, pay, restart and count requests; paid() reads the back end's orders, and
 * placed() what the app has opened as confirmed. The tests lose answers, move the clock or restart
 * the app in between, and then check that the shopper pays once, pays what was shown, and sees the
 * order in the end.
 */
import { offersOf } from "../../../../backend/bag/pricing";
import { setStatus } from "../../../../backend/checkout/charges";
import type { Order } from "../../../../backend/orders/order";
import { type Cart, cartById, customerById } from "../../../../backend/state";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { fillBag } from "../../../../test/purchase";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { chooseSdks } from "../../../platform/sdks/sdks";
import { type Outcome, testBank, testBankSdk } from "../../../platform/sdks/testBank";
import { storage } from "../../../platform/storage";
import { stateRestored } from "../../../store/actions";
import { setCurrentRouteName } from "../../../store/session/coreSlice";
import { performLogout } from "../../../store/signIn/logout";
import { showToast } from "../../../utils/device/toast";
import { couponOperations } from "../../bag/state/bagCalls";
import { loadBag } from "../../bag/state/cartThunks";
import { setAddressConfirmedInfo } from "../../location/state/addressSlice";
import { orderCancelApi } from "../../orders/state/changeCalls";
import { AttemptSlice } from "./attemptSlice";
import { settleOpenAttempt } from "./followUp";
import { cartIn, changePurchase, payableIn, readCart, rowsIn } from "./purchase";
import {
  applyCreditPoint,
  applyLoyaltyPoint,
  applyVoucher,
  removeEGVPointApi,
} from "./redemptions";
import {
  askCardInfo,
  initiateTransaction,
  landingOnPaymentPage,
  offerPayment,
} from "./startPayment";
import { storeAttempt } from "./storedAttempt";
import type { TransactionRequest } from "./transaction";

jest.mock("../../../utils/device/toast");
jest.mock("../../../navigation/openers", () => ({ openCartScreen: jest.fn() }));
jest.mock("../../../navigation/service", () => ({
  NavigationService: { navigate: jest.fn(), openOnMenu: jest.fn(), pop: jest.fn() },
}));
const { navigate, openOnMenu, pop } = jest.mocked(NavigationService);

const ASHA = 1001;
const OFFICE = 502;
/**
 * Also compared by identity in a test below, so pass this object itself and not a copy.
 */
const BANK: TransactionRequest = { paymentMethod: "NB", selectedNbBank: "NB_HDFC" };
const upi = (id: string): TransactionRequest => ({
  paymentMethod: "UPI",
  upi: id,
  isIntent: false,
});

// Some tests choose another SDK or leave an open payment in storage. Both are reset here, or the
// next test would start with them.
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask"] });
  jest.clearAllMocks();
  chooseSdks({ payment: testBankSdk });
  await storage.remove(`paymentAttempt_${ASHA}`);
});
afterEach(() => jest.useRealTimers());

/** Two shirts in the bag, and a third one beside them for buy now. */
async function atCheckout(buyNow: 0 | 1 = 0) {
  const app = await startWithBackEnd();
  await app.signIn();
  await fillBag({ quantity: 2 });
  // The buy-now shirt is a row beside the two in the bag, so a test can see whether paying for one
  // leaves the other alone.
  if (buyNow) await fillBag({ buyNow });
  // Needed before any payment: without a confirmed address no transaction starts, as a test below
  // shows.
  app.store.dispatch(setAddressConfirmedInfo("confirmed"));
  offerPayment({ buyNow, addressId: OFFICE, showAddress: jest.fn() });
  await app.settled();

  const state = app.store.getState;
  return {
    ...app,
    state,
    phase: () => state().PaymentAttemptReducer.attempt.phase,
    payable: () => payableIn(state().PurchaseReducer, buyNow),
    // Built anew on each call, so that it holds the cart as it is after the last change. Call it
    // again for each redemption instead of keeping the result.
    purchase: () => ({
      buyNow,
      cart: cartIn(state().PurchaseReducer, buyNow),
      readCart: () => readCart(buyNow),
    }),
    count: (path: string) => app.sent.filter((sent) => sent.path.endsWith(path)).length,
    /** Presses the button, and does at the bank what is named, if it opens. */
    async pay(request: TransactionRequest, outcome: Outcome = "pay") {
      // The press isn't awaited; settling lets it get as far as the bank. When no bank page opens,
      // as for a free order or a refused press, visit() gives nothing and the outcome is skipped.
      initiateTransaction(request);
      await app.settled();
      await testBank.visit()?.end(outcome);
      await app.settled();
    },
    async bag() {
      return rowsIn(await app.store.dispatch(loadBag(false))).map(({ quantity }) => quantity);
    },
    /** What a restart keeps of the payment is what was stored. */
    restart: () =>
      app.store.dispatch(stateRestored({ PaymentAttemptReducer: AttemptSlice.getInitialState() })),
  };
}

/**
 * Paid orders as the back end has them, whatever the app knows. Orders whose cart id is 100,000 or
 * lower are left out.
 */
const paid = () =>
  customerById(ASHA)?.orders.filter(
    ({ cartId, payment }) => cartId > 100_000 && payment.state === "paid",
  ) ?? [];
/**
 * One entry for each time the app opened a confirmed order, taken from the third argument of
 * openOnMenu.
 */
const placed = () =>
  openOnMenu.mock.calls.map(
    ([, , params]) => (params as { data: { results: Record<string, never> } }).data.results,
  );
/**
 * Covers the whole bag, which turns the order into a free one.
 */
const LARGE_VOUCHER = { gcnumber: "6000100020009000", gcpin: "123456" };
const BRENVIK = [{ shopId: 2, brand: "", points: 500, rupees: 70, isOffered: true }];

test("a bag with coupon, points, credits and voucher costs what was shown, and spends each once", async () => {
  const app = await atCheckout();
  const { customerId, cartId } = app.state().CoreUserReducer;
  const coupon = { customerId, cartId, brandId: 2, promocode: "BNSAVE10" };
  await changePurchase(app.purchase(), () =>
    couponOperations({ ...coupon, route: "/coupon/applyPromo" }),
  );
  await applyLoyaltyPoint(app.purchase(), BRENVIK);
  await applyCreditPoint(app.purchase(), BRENVIK);
  expect(
    await applyVoucher(app.purchase(), { gcnumber: "6000100020003000", gcpin: "123456" }),
  ).toBeUndefined();
  // Two shirts at 1609 make 3218. The coupon takes a tenth, cut to 321, the points 70, the credits
  // 500 and the voucher 500, which leaves 1827.
  const shown = 3218 - 321 - 70 - 500 - 500;
  expect(app.payable()).toBe(shown);

  // A first press right before the one in pay(): two presses, yet one transaction.
  initiateTransaction(BANK);
  await app.pay(BANK);
  expect(app.count("/txns")).toBe(1);
  expect(placed()).toMatchObject([
    { order: { total_paid: shown }, address: { id_address: OFFICE } },
  ]);
  expect(paid()).toMatchObject([{ payable: shown }]);
  expect(await app.bag()).toEqual([]);
  expect(await settleOpenAttempt()).toBe("none");

  // A new bag with the same voucher number: what was spent on the first order can't be used again,
  // so a reason comes back.
  await fillBag();
  await readCart(0);
  expect(
    await applyVoucher(app.purchase(), { gcnumber: "6000100020003000", gcpin: "123456" }),
  ).toMatch(/EGV.EMPTY|used up/);
});

test("buy now spends on its own row, which alone leaves the bag", async () => {
  const app = await atCheckout(1);
  await applyCreditPoint(app.purchase(), BRENVIK);
  await app.pay(BANK);
  // One shirt at 1609 less 500 in credits is 1109. The bag still has its row of two afterwards.
  expect(placed()).toMatchObject([{ order: { total_paid: 1609 - 500 } }]);
  expect(await app.bag()).toEqual([2]);
});

test("a free order that got no answer is tried again as the same order", async () => {
  const app = await atCheckout();
  await applyVoucher(app.purchase(), LARGE_VOUCHER);
  app.answer("/payments/v1/txns", noConnection);
  await app.pay({ paymentMethod: "freeorder" });
  app.passOn();
  await app.pay({ paymentMethod: "freeorder" });
  // Two presses but one order: the second goes on with the order that the first had made.
  expect(app.count("/v1/order")).toBe(1);
  expect(placed()).toMatchObject([{ order: { total_paid: 0, module: "freeorder" } }]);
});

test.each<[string, (app: Awaited<ReturnType<typeof atCheckout>>) => Promise<unknown>]>([
  ["a restart", (app) => Promise.resolve(app.restart()).then(landingOnPaymentPage)],
  [
    "a wish to pay in another way",
    async (app) => {
      await removeEGVPointApi(app.purchase(), { cardNumber: LARGE_VOUCHER.gcnumber });
      await app.pay(BANK);
    },
  ],
])("a free order whose answer was lost is found after %s", async (_, goOn) => {
  const app = await atCheckout();
  await applyVoucher(app.purchase(), LARGE_VOUCHER);
  // The request reaches the back end and just the reply to /txns is thrown away. The order is
  // therefore paid there while the app doesn't know it.
  const sound = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const reply = await sound(...request);
    return String(request[0]).includes("/txns") ? noConnection() : reply;
  };
  await app.pay({ paymentMethod: "freeorder" });
  globalThis.fetch = sound;
  await goOn(app);
  expect(app.count("/v1/orderStatus")).toBe(0);
  // Even when the shopper has removed the voucher and pressed for the bank, the free order is
  // found and placed, and no second one is paid.
  expect(placed()).toMatchObject([{ order: { total_paid: 0 } }]);
  expect(paid()).toHaveLength(1);
});

test("a second window that stood ready follows the first one's payment instead of paying", async () => {
  const app = await atCheckout();
  // The state of a window that is ready to pay. It is put back after the first payment, to act as
  // the second window that hasn't heard of it.
  const { PaymentAttemptReducer } = app.state();
  await landingOnPaymentPage();
  // Keeps the first payment paid but not placed, so that the second window has something to
  // follow.
  app.answer("/payment/orderConfirm", noConnection);
  await app.pay(BANK);
  app.passOn();
  app.store.dispatch(stateRestored({ PaymentAttemptReducer }));
  await app.pay(BANK);
  expect([app.count("/txns"), paid().length, placed().length]).toEqual([1, 1, 1]);
});

test.each<Outcome>(["pending", "pay"])(
  "another device can't pay for a bag whose payment is open after %s",
  async (outcome) => {
    const app = await atCheckout();
    app.answer("/payment/orderConfirm", noConnection);
    await app.pay(BANK, outcome);
    // With the stored attempt and the state both gone, the app is like another device: the refusal
    // can come only from the back end.
    await storage.remove(`paymentAttempt_${ASHA}`);
    app.restart();
    await landingOnPaymentPage();
    await app.pay(BANK);
    expect(app.state().PaymentReducer.paymentError).toMatch(/PAYMENT.OPEN|still open/);
    expect(paid()).toHaveLength(outcome === "pay" ? 1 : 0);
  },
);

test("what was changed on another device is shown before it is paid, and the address is the one on show", async () => {
  const app = await atCheckout();
  // The back end's own cart. Three shirts at 1609 make 4827, while this app still shows 3218, so
  // the first press sends no transaction and brings the new amount into view.
  const cart = cartById(app.state().CoreUserReducer.cartId) as Cart;
  for (const line of cart.lines) line.quantity = 3;
  offersOf(cart, false).shown = 3 * 1609;
  await app.pay(BANK);
  expect([app.count("/txns"), app.payable()]).toEqual([0, 3 * 1609]);
  expect(app.state().PaymentReducer.paymentError).toMatch(/has changed/);

  // The cart now names another address than the checkout. The second press pays, and the order
  // must still go to OFFICE.
  cart.addressId = 501;
  await app.pay(BANK);
  expect(placed()).toMatchObject([
    { order: { total_paid: 3 * 1609 }, address: { id_address: OFFICE } },
  ]);
});

test("the time spent at the bank doesn't shorten the wait for its word", async () => {
  const app = await atCheckout();
  initiateTransaction(BANK);
  await app.settled();
  // Thirty-one minutes pass with the bank's page open, more than the 30 that an undecided payment
  // bars others. Had the wait begun at the press, it would be over by now.
  jest.setSystemTime(Date.now() + 31 * 60_000);
  await testBank.visit()?.end("pending");
  await app.settled();
  expect(app.phase()).toBe("waiting");
});

test("a payment that bars no other any more is still confirmed when its money comes", async () => {
  const app = await atCheckout();
  await app.pay(BANK, "pending");
  const order = customerById(ASHA)?.orders[0] as Order;
  // After 31 minutes the undecided payment no longer stands in the way, but it is still
  // remembered.
  jest.setSystemTime(Date.now() + 31 * 60_000);
  await landingOnPaymentPage();
  expect(app.phase()).toBe("ready");
  // The money comes late, and after a restart the order is found through what was stored. Once it
  // is placed, nothing is left to settle.
  setStatus(order, "CHARGED");
  app.restart();
  expect(await settleOpenAttempt()).toBe("placed");
  expect(placed()).toMatchObject([{ order: { id_order: order.id } }]);
  expect(await settleOpenAttempt()).toBe("none");
});

test("earlier payments are followed up for their own customer alone", async () => {
  const app = await atCheckout();
  for (const orderId of [1, 2]) {
    const order = { orderId, orderNumber: `MQ${orderId}`, cartId: 1, buyNow: 0 } as const;
    await storeAttempt(ASHA, order, { isLapsed: true });
  }
  app.restart();
  // The shopper signs out while the first of two status requests is being answered. The second
  // must not be sent, hence a count of 1. The handler returns nothing, so the back end gives its
  // usual answer.
  app.answer("/payments/v1/orderStatus", async () => {
    await app.store.dispatch(performLogout());
  });
  await settleOpenAttempt();
  expect(app.count("/v1/orderStatus")).toBe(1);
});

test("a declined payment lands on a new cart with its address and a new order", async () => {
  const app = await atCheckout();
  const { cartId } = app.state().CoreUserReducer;
  await app.pay(BANK, "decline");
  expect(app.state().PaymentReducer.paymentError).toMatch(/declined/);
  // The decline leads to a new cart. The payment after it must go through on that cart and keep
  // the address.
  expect(app.state().CoreUserReducer.cartId).not.toBe(cartId);
  await app.pay(BANK);
  expect(placed()).toMatchObject([{ address: { id_address: OFFICE } }]);
  expect(paid()).toHaveLength(1);
});

test("an undecided payment bars another for 30 minutes, also after a restart and with a clock put back", async () => {
  const app = await atCheckout();
  await app.pay(BANK, "pending");
  // The clock goes back a day after the payment began, so its start lies in the future. The bar
  // must hold now and still end after 30 minutes, not after a day.
  jest.setSystemTime(Date.now() - 24 * 3_600_000);
  expect(navigate.mock.lastCall?.[1]).toBe(ROUTE_NAMES.PAYMENT_POLLING_PAGE);
  app.restart();
  await landingOnPaymentPage();
  await app.pay(BANK);
  expect([app.phase(), app.count("/restore"), app.count("/txns")]).toEqual(["waiting", 1, 1]);

  jest.setSystemTime(Date.now() + 31 * 60_000);
  // Without an answer the attempt stays open even though its time is over; once the status can be
  // read, the way is free.
  app.answer("/payments/v1/orderStatus", noConnection);
  expect(await settleOpenAttempt()).toBe("open");
  app.passOn();
  await landingOnPaymentPage();
  expect(app.phase()).toBe("ready");
});

test.each(["/payments/v1/orderStatus", "/payment/orderConfirm"])(
  "a paid order outlasts a failure of %s and a restart",
  async (path) => {
    const app = await atCheckout();
    app.answer(path, noConnection);
    await app.pay(BANK);
    // A second press while the paid order can't be confirmed: it must not send another
    // transaction.
    await app.pay(BANK);
    expect([app.count("/txns"), placed().length]).toEqual([1, 0]);
    app.restart();
    app.passOn();
    let isCovered: boolean | undefined;
    // Records whether the loader is up while the status is being asked for. It has to be false,
    // and not undefined, which would mean that nothing was asked.
    app.answer("/payments/v1/orderStatus", () => {
      isCovered = app.state().RootLoaderState.isLoading;
    });
    expect(await settleOpenAttempt()).toBe("placed");
    expect([placed().length, isCovered]).toEqual([1, false]);
  },
);

/**
 * An answer that says no, unlike noConnection, which gives no answer at all.
 */
const refusal = () => ({ success: false, msg: ["TRY_AGAIN"] });

test("a placed free order outlasts a refused confirmation and a restart", async () => {
  const app = await atCheckout();
  await applyVoucher(app.purchase(), LARGE_VOUCHER);
  app.answer("/payment/orderConfirm", refusal);
  await app.pay({ paymentMethod: "freeorder" });
  app.restart();
  expect(await settleOpenAttempt()).toBe("open");
  app.passOn();
  expect(await settleOpenAttempt()).toBe("placed");
});

test("a paid order that the shop doesn't confirm bars others for a day, and is still placed later", async () => {
  const app = await atCheckout();
  const start = Date.now();
  app.answer("/payment/orderConfirm", refusal);
  await app.pay(BANK);
  // Counts from the start of the test and not from the last call: 23, then 25, then 192 hours.
  // Each call restarts the app and comes back to the payment page.
  const afterHours = async (hours: number) => {
    jest.setSystemTime(start + hours * 3_600_000);
    app.restart();
    await landingOnPaymentPage();
    return app.phase();
  };
  expect(await afterHours(23)).toBe("unconfirmed");
  // After a day the way is free even though the status can't be read, and the message names the
  // order that was paid but not placed.
  app.answer("/payments/v1/orderStatus", noConnection);
  expect(await afterHours(25)).toBe("ready");
  const { paymentError } = app.state().PaymentReducer;
  expect(paymentError).toMatch(/payment for order MQ\d+, but couldn't place it.*don't pay/);

  app.passOn();
  await app.pay(BANK);
  expect(placed()).toHaveLength(1);
  // The first order is placed eight days later, so there are two in all: this one and the one paid
  // in between.
  expect(await afterHours(8 * 24)).toBe("placed");
  expect(placed()).toHaveLength(2);
});

test.each<[string, TransactionRequest, RegExp]>([
  ["paid", BANK, /cancelled. Your bank gives your money back/],
  ["free", { paymentMethod: "freeorder" }, /cancelled\.$/],
])(
  "a %s order that was cancelled is never confirmed, and frees the way at once",
  async (_, request, notice) => {
    const app = await atCheckout();
    await applyCreditPoint(app.purchase(), BRENVIK);
    if (request !== BANK) await applyVoucher(app.purchase(), LARGE_VOUCHER);
    // Counted after the credits were applied and before the payment. After the cancellation there
    // must be just as many.
    const credits = customerById(ASHA)?.credits.length;
    app.answer("/payment/orderConfirm", refusal);
    await app.pay(request);
    await landingOnPaymentPage();
    expect(app.phase()).toBe("unconfirmed");
    // The shop would confirm from here on, so it is the cancellation, not the refusal, that keeps
    // the order from being placed.
    app.passOn();
    const reason = { reasonId: 1, reasonText: "" };
    const [order] = paid();
    await app.store.dispatch(
      orderCancelApi({ customerId: ASHA, orderId: order?.id ?? 0, ...reason }),
    );
    await landingOnPaymentPage();
    expect([app.phase(), placed().length]).toEqual(["ready", 0]);
    expect(app.state().PaymentReducer.paymentError).toMatch(notice);
    expect(customerById(ASHA)?.credits).toHaveLength(credits ?? 0);
  },
);

test.each<[string, TransactionRequest, (app: Awaited<ReturnType<typeof atCheckout>>) => unknown]>([
  ["an unconfirmed address", BANK, (app) => app.store.dispatch(setAddressConfirmedInfo(""))],
  ["a bank that is down", { paymentMethod: "NB", selectedNbBank: "NB_NILGIRI" }, () => {}],
  ["an order that isn't free", { paymentMethod: "freeorder" }, () => {}],
  ["a build without an SDK", BANK, () => chooseSdks({ payment: undefined })],
  ["a change on its way", BANK, (app) => void applyCreditPoint(app.purchase(), BRENVIK)],
  [
    "a cart that couldn't be read",
    BANK,
    (app) => {
      app.answer("/cart", noConnection);
      return readCart(0);
    },
  ],
])("no transaction starts with %s", async (_, request, arrange) => {
  const app = await atCheckout();
  // The redemption case returns nothing on purpose, so the press comes while that change is still
  // on its way. What returns a promise is awaited before the press.
  const arranging = arrange(app);
  if (arranging) await arranging;
  await app.pay(request);
  expect(app.count("/txns")).toBe(0);
});

test("what is sold out leads to the bag, and a changed price to a new order", async () => {
  const app = await atCheckout();
  app.store.dispatch(setCurrentRouteName(ROUTE_NAMES.CHECKOUT));
  await app.pay(upi("stale@ybl"));
  // Two orders were asked for, the one with the old price and its replacement, and the shopper can
  // press again.
  expect([app.phase(), app.count("/v1/order")]).toEqual(["ready", 2]);
  await app.pay(upi("stock@ybl"));
  expect(pop).toHaveBeenCalledTimes(1); // else Back would lead to the checkout, and that to the bag
  expect(navigate.mock.lastCall?.slice(1)).toMatchObject([
    ROUTE_NAMES.CART_SCREEN,
    { outOfStockProducts: [{ product_id: 101003 }] },
  ]);
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/out of stock/), "error");
});

test("only the result of its own transaction takes a payment out of the SDK's hands", async () => {
  // Holds the SDK's listener once it is added, so that the test can send events of its own.
  let tell = (_event: object) => {};
  const addListener: typeof testBankSdk.addListener = (name, listener) => {
    tell = (event) => listener(JSON.stringify(event));
    return testBankSdk.addListener(name, listener);
  };
  chooseSdks({ payment: { ...testBankSdk, addListener, isInitialised: async () => false } });
  const app = await atCheckout();
  initiateTransaction(BANK);
  await app.settled();
  // A log line, the result of another action, and a charge for another order. None of them may end
  // the payment, which stays in the SDK until the bank's own result arrives.
  tell({ event: "log_stream" });
  tell({ event: "process_result", payload: { action: "upiTxn", availableApps: [] } });
  tell({ event: "process_result", payload: { status: "charged", orderId: "MQ1" } });
  await app.settled();
  expect(app.phase()).toBe("inSdk");
  await testBank.visit()?.end("pay");
  await app.settled();
  expect(app.phase()).toBe("placed");
});

test("after a long stay in the checkout, card and payment get a token that still holds", async () => {
  const tokens: string[] = [];
  const process: typeof testBankSdk.process = (json) => {
    const { action, clientAuthToken } = JSON.parse(json).payload;
    // Notes the token of each card lookup before passing it on to the test bank.
    if (action === "cardInfo") tokens.push(clientAuthToken);
    testBankSdk.process(json);
  };
  chooseSdks({ payment: { ...testBankSdk, process } });
  const app = await atCheckout();
  await askCardInfo("5555555555554444");
  jest.setSystemTime(Date.now() + 16 * 60_000);
  // Leaving the field and pressing the button both ask.
  await Promise.all([askCardInfo("5555555555554444"), askCardInfo("5555555555554444")]);
  // Three lookups and two tokens: after 16 minutes the first is replaced, and the two lookups made
  // together share the new one instead of fetching one each.
  const [first, second] = tokens;
  expect(first).not.toBe(second);
  expect(tokens).toEqual([first, second, second]);

  await app.pay(BANK);
  expect([app.count("/v1/order"), placed().length]).toEqual([2, 1]);
});

test("a card's data reaches neither log, store, storage nor a back end", async () => {
  const app = await atCheckout();
  app.store.dispatch(
    stateRestored({ CoreReducers: { ...app.state().CoreReducers, isShowCopyBtn: true } }),
  );
  const cardNumber = "5555555555554444";
  await askCardInfo(cardNumber);
  const card = { cardNumber, cardExpMonth: "12", cardExpYear: "39", saveToLocker: true };
  // Left undecided, so that the attempt is still in storage when its contents are searched.
  await app.pay(
    { paymentMethod: "CARD", card, cardSecurityCode: "code", tokenize: true },
    "pending",
  );
  const stored = await Promise.all((await storage.keys()).map(storage.read));
  // Proves that the card transaction was logged at all; otherwise the search below would pass on
  // an empty log.
  expect(JSON.stringify(app.state().CoreReducers.logs)).toContain("Req: cardTxn");
  expect(JSON.stringify([app.state(), stored, app.sent])).not.toMatch(
    /555555555555|"code"}|Code":"code|ExpYear":"39/,
  );
});

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12])(
  "with delays, lost requests and lost answers the shopper pays once (seed %i)",
  async (seed) => {
    // A generator of its own makes each seed repeat the same run. Seed 1 starts from 7919; the
    // first step gives 382258049, which is about 0.178 after the division.
    let last = seed * 7919;
    const random = () => {
      last = (last * 48271) % 2147483647;
      return last / 2147483647;
    };
    // Odd seeds pay for the bag, even ones for buy now.
    const app = await atCheckout(seed % 2 ? 0 : 1);
    const sound = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      // Waits nought to three turns: 3.5 runs the loop at 3.5, 2.5 and 1.5, and anything up to 1
      // doesn't run it.
      for (let turns = random() * 4; turns > 1; turns--) await new Promise(setImmediate);
      // Below 0.1 the request is lost before the back end sees it. From 0.1 to 0.2 the back end
      // acts and its answer is lost. Everything else arrives.
      const fate = random();
      if (fate < 0.1) noConnection();
      const reply = await sound(...request);
      return fate < 0.2 ? noConnection() : reply;
    };

    let shown: number | undefined;
    for (let round = 0; round < 60 && placed().length === 0; round++) {
      if (app.phase() === "ready" && app.payable() !== undefined) {
        if (random() < 0.3) await applyCreditPoint(app.purchase(), BRENVIK);
        // Read after the credits and just before the press, as this is the amount the shopper
        // agrees to.
        shown = app.payable();
        initiateTransaction(BANK);
        await app.pay(BANK, random() < 0.3 ? "decline" : "pay");
      } else {
        // While a payment is open, each round moves the clock ten minutes and lands on the page
        // again, now and then after a restart, so a 30-minute bar runs out within a few rounds.
        if (random() < 0.3) app.restart();
        jest.setSystemTime(Date.now() + 10 * 60_000);
        await landingOnPaymentPage();
      }
      await app.settled();
    }
    // Put back before the checks, since reading the bag below is a request too.
    globalThis.fetch = sound;

    // Exactly one paid order, at the amount last shown, and it is the one that was placed. The bag
    // is empty afterwards, or still has its two shirts after buy now.
    expect(paid()).toMatchObject([{ payable: shown }]);
    expect(placed()).toMatchObject([{ order: { id_order: paid()[0]?.id, total_paid: shown } }]);
    expect(await app.bag()).toEqual(seed % 2 ? [] : [2]);
  },
);
