/*
 * Runs the order calls against a test back end and checks both what lands in the store and which
 * requests went out. Tests that need the app begin with `start`, which signs a customer in and
 * returns helpers around the store and the log of requests. Sending an item back takes a fixed
 * order: open the line, ask the courier about it, then send the return or exchange with what the
 * look-up handed over. Overlapping calls are staged by holding one answer back while others go
 * through.
 */
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { getUserCreditApi } from "../../account/state/creditCalls";
import { addProductReviewApi, getReviewDetailApi } from "../../reviews/state/reviewCalls";
import { reviewedItem, saveReview } from "../../reviews/state/saveReview";
import { paise, refundRows, wasPaidWithMoney } from "./amounts";
import { orderCancelApi, orderExchangeApi, orderReturnApi } from "./changeCalls";
import { getClickPostReturnInfo } from "./courier";
import { getOrderDetailApi, reloadOrderDetail } from "./detailCalls";
import { getNextOrders, getOrderListApi, reloadOrderList } from "./listCalls";
import { resetOrderDetail } from "./orderSlices";

const customerId = 1001;
/**
 * All three belong to one order, whose number is left when the last three digits are dropped:
 * floor(1070012001 / 1000) is 1070012.
 */
const [SHIRT, DRESS, IN_TRANSIT] = [1070012001, 1070012002, 1070012003];
const RETURN_INFO = "/courier/returns/fetch_return_info/";
const reason = { id: 2, name: "Size too small" };

async function start() {
  const app = await startWithBackEnd();
  await app.signIn();
  const { dispatch, getState } = app.store;
  // A function, not a value, so that each call reads the store as it is at that moment.
  const shown = () =>
    getState().OrderDetailReducer.orderDetailData?.selectedOrder.selectedItemShipment;
  // The `uniqueId` names no shipment and no reference; the item's number alone has to find the
  // line.
  const ask = (item: number) =>
    dispatch(
      getOrderDetailApi({ customerId, ordrId: Math.floor(item / 1000), uniqueId: `1-${item}` }),
    );
  // Paths are compared whole, so "/order" doesn't count calls to "/order/details" or
  // "/order/return".
  const bodies = (path: string) =>
    app.sent.filter((call) => call.path === path).map(({ body }) => body);
  async function open(item: number) {
    await ask(item);
    const line = shown();
    if (!line) throw new Error(`No line ${item}`);
    return line;
  }
  return {
    ...app,
    dispatch,
    getState,
    shown,
    ask,
    open,
    bodies,
    /** The parts of the list that were asked for. */
    pages: () => bodies("/order").map(({ offSet, limit }) => `${offSet}+${limit}`),
    // The list holds lines, and an order with several lines would otherwise be counted more than
    // once.
    orders: () => [...new Set(getState().OrderReducer.orderList.map(({ OrderId }) => OrderId))],
    /** Opens a line and asks the courier about it. */
    async lookUp(item: number) {
      // The line has to be open before the address is read, since both come into the store with
      // the same reply.
      const orderFetchData = await open(item);
      const address = getState().OrderDetailReducer.orderDetailAddress;
      await dispatch(getClickPostReturnInfo(orderFetchData, address));
      return { orderFetchData, address, reason, comment: "", selectedImages: [] };
    },
    /** Keeps the next answer of a call back until it is let go. */
    hold(path: string) {
      // A promise runs its executor at once, so the empty function is replaced before `hold`
      // returns.
      let letGo = () => {};
      const held = new Promise<void>((resolve) => {
        letGo = resolve;
      });
      // Passing on from within the answer limits the hold to a single call; later calls to the
      // same path go through meanwhile.
      app.answer(path, () => {
        app.passOn();
        return held;
      });
      // Also waits for what the late answer sets off, so that a check after it sees the final
      // store.
      return async () => {
        letGo();
        await app.settled();
      };
    },
  };
}

/**
 * Gives a call that isn't awaited time to send its request.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 20));

describe("the list", () => {
  test("asks for one page at a time, and a late page stays out of another filter's list", async () => {
    const app = await start();
    await app.dispatch(getOrderListApi({ customerId }));
    const letGo = app.hold("/order");
    app.dispatch(getNextOrders());
    // The first call has set `isAsking` before it returns, so this one asks for nothing. That is
    // why offset 5 is sent once.
    app.dispatch(getNextOrders());
    await turn();
    await app.dispatch(getOrderListApi({ customerId, orderStatus: "Payment Error" }));
    // By now the filter's parameters have replaced those of the held page, whose answer therefore
    // is dropped.
    await letGo();
    expect(app.bodies("/order").map(({ offSet }) => offSet)).toEqual([0, 5, 0]);
    expect(app.orders()).toEqual([1070013]);
  });

  test("asks again for a page that failed, and reloads all pages at once", async () => {
    const app = await start();
    await app.dispatch(getOrderListApi({ customerId }));
    app.answer("/order", () => ({ success: true, results: null }));
    // Only the first round gets the empty answer, as `passOn` ends it. The failed call has already
    // raised `overAllLimit` to 10, which alone would make page 2 the next one; `failedPage` brings
    // the second round back to page 1, at offset 5. The reload then takes all 10 at once, and the
    // last round goes on at 10.
    for (const next of [getNextOrders, getNextOrders, reloadOrderList, getNextOrders]) {
      app.dispatch(next());
      await app.settled();
      app.passOn();
    }
    expect(app.pages()).toEqual(["0+5", "5+5", "5+5", "0+10", "10+5"]);
    expect(app.orders()).toHaveLength(15);
  });

  test("is read again behind an order that has moved on, and only then", async () => {
    const app = await start();
    await app.dispatch(getOrderListApi({ customerId }));
    app.dispatch(getNextOrders());
    await app.settled();
    await app.open(1070014001);
    // The list and the order agree on the status, so opening the order sends no third request.
    expect(app.pages()).toEqual(["0+5", "5+5"]);
    await fetch("http://localhost/dev/orders?order=MQ1070014&to=Delivered");
    app.answer("/order", noConnection);
    await app.open(1070014001);
    await app.settled();
    // An unseen reload that fails leaves no failed page behind. If it did, the next opening would
    // not ask again.
    expect(app.getState().OrderReducer.failedPage).toBeUndefined();
    app.passOn();
    await app.open(1070014001);
    // `open` doesn't wait for the reload of the list, so it can be caught on its way: asking, but
    // with no loader.
    expect(app.getState().OrderReducer).toMatchObject({ isAsking: true, isLoading: false });
    await app.settled();
    expect(app.pages()).toEqual(["0+5", "5+5", "0+10", "0+10"]);
    expect(app.getState().OrderReducer.orderList[0]?.groupByOrderStatus).toBe("Delivered");
  });
});

test("the open order stays through a reload, and one that was left doesn't come back", async () => {
  const app = await start();
  await app.open(SHIRT);
  const letGo = app.hold("/order/details");
  app.dispatch(reloadOrderDetail());
  await turn();
  expect(app.shown()?.orderItemId).toBe(SHIRT);
  // The reset comes while the reload is still held, so its answer arrives when no order is open
  // any more.
  app.dispatch(resetOrderDetail());
  await letGo();
  expect(app.shown()).toBeUndefined();
});

describe("sending an item back", () => {
  test("a return carries its own line's courier facts, and goes through once", async () => {
    const app = await start();
    // The shirt's look-up comes first on purpose: were its facts kept, they would turn up in the
    // dress's return.
    await app.lookUp(SHIRT);
    const sending = { ...(await app.lookUp(DRESS)), refundType: "credits" as const };
    expect(await app.dispatch(orderReturnApi(sending))).toBe(true);
    expect(await app.dispatch(orderReturnApi(sending))).toBe(false);
    // The return is answered before the order has been read again; the new status shows only after
    // that.
    await app.settled();
    expect(app.bodies("/order/return")[0]).toMatchObject({
      orderItemId: DRESS,
      domain: "local",
      item_info: [{ id: `item-${DRESS}`, reason_id: 2, product_image_link: "" }],
      return_info: { return_pin_code: "560038", return_email: "asha.rao@mail.example" },
    });
    expect(app.shown()).toMatchObject({ orderItemId: DRESS, groupbystatus: "Return Initiated" });
    // A request that was never sent gives undefined here, not false, and fails the check too.
    expect(app.sent.find(({ path }) => path === RETURN_INFO)?.headers.has("devicetoken")).toBe(
      false,
    );
  });

  test("an exchange adds a line that knows the old one", async () => {
    const app = await start();
    // Without a list that was asked for before, there would be nothing to reload and no place for
    // the new line to show.
    await app.dispatch(getOrderListApi({ customerId }));
    await app.lookUp(DRESS);
    const sending = await app.lookUp(SHIRT);
    const size = { ID: 1010033, Name: "42" };
    expect(await app.dispatch(orderExchangeApi({ ...sending, size }))).toBe(true);
    await app.settled();
    expect(app.getState().OrderReducer.orderList[0]).toMatchObject({
      size: "42",
      totalPrice: sending.orderFetchData.totalPrice,
      orderStatusMsg: "", // no word of cancelling
      exchangeparentorderinfo: { orderItemId: SHIRT, orderStatus: "Exchange Initiated" },
    });
  });

  test.each([
    ["an item that is refused", IN_TRANSIT, /not eligible/, undefined],
    ["a pincode without pickup", 1070007001, /pincode/, undefined],
    ["a look-up without verdict", DRESS, /couldn't check/, true],
  ])("after %s nothing of the item before is sent", async (_what, item, message, canRetry) => {
    const app = await start();
    await app.lookUp(SHIRT);
    // Set only after the shirt's look-up, which must succeed so that there is something to be left
    // over.
    if (canRetry) app.answer(RETURN_INFO, () => ({ meta: { success: false } }));
    const sending = await app.lookUp(item);
    const courier = app.getState().OrderReturnClickPostReducer;
    expect([courier.errorMessage, courier.canRetry]).toEqual([
      expect.stringMatching(message),
      canRetry,
    ]);
    expect(await app.dispatch(orderReturnApi({ ...sending, refundType: "credits" }))).toBe(false);
    expect(app.bodies("/order/return")).toEqual([]);
  });

  test("a late look-up says nothing about the next item", async () => {
    const app = await start();
    const letGo = app.hold(RETURN_INFO);
    app.lookUp(SHIRT);
    // `lookUp` opens the line first, so the courier is asked after an unknown number of turns.
    // Going on earlier would let the next item's request be the one that is held.
    while (app.bodies(RETURN_INFO).length === 0) await turn();
    await app.lookUp(IN_TRANSIT);
    await letGo();
    // The item in transit is refused; true could only come from the shirt's late answer.
    expect(app.getState().OrderReturnClickPostReducer.isServiceable).toBe(false);
  });
});

describe("money", () => {
  test("each line's refund rows add up to its price, and the lines' shares to the order's discounts", async () => {
    const app = await start();
    await app.open(SHIRT);
    const lines = app.getState().OrderDetailReducer.orderDetailLevels;
    // The defaults count an absent amount as 0. There is no start value, so an empty list would
    // throw.
    const sum = (amounts: (number | undefined)[]) => amounts.reduce((a = 0, b = 0) => a + b);
    for (const line of lines) {
      const rows = refundRows(line, "originalMode").map(([, amount]) => amount);
      // The first row is the money paid, and all rows together make up the line's full price.
      expect([rows[0], sum(rows)]).toEqual([paise(line.netPrice), paise(line.totalPrice)]);
    }
    const shared = (
      ["couponDiscountPerPiece", "loyaltyDiscount", "creditDiscount", "egvDiscount"] as const
    ).map((field) => sum(lines.map((line) => paise(line[field]))));
    // In the order of the fields above: coupon 40000, loyalty 5000, credits 25000, vouchers 50000.
    expect(shared).toEqual([40000, 5000, 25000, 50000]);
  });

  test.each([
    ["0", false],
    ["0.00", false],
    [null, false],
    ["0.01", true],
    [undefined, true],
  ])("a net price of %j offers the original source: %s", (netPrice, isOffered) => {
    // The text "0.00" is truthy, so the amount has to be read as a number before it is judged.
    // Null counts as nothing paid, while an absent price leaves the original source on offer.
    expect(wasPaidWithMoney({ OrderId: 1, orderItemId: 1, netPrice })).toBe(isOffered);
  });

  test("cancelling gives credits back once; a shipped order can't be cancelled", async () => {
    const app = await start();
    const balance = async () => {
      await app.dispatch(getUserCreditApi(customerId));
      const { creditList } = app.getState().UserCreditReducer;
      return Number(creditList.find(({ shop_id }) => shop_id === 2)?.a_points);
    };
    const cancel = (orderId: number) =>
      app.dispatch(orderCancelApi({ customerId, orderId, reasonId: 1, reasonText: "" }));
    const before = await balance();
    // Each call is awaited before the next begins, so the second one meets an order that is
    // already cancelled.
    expect([await cancel(1070014), await cancel(1070014), await cancel(1070011)]).toEqual([
      true,
      false,
      false,
    ]);
    expect(await balance()).toBe(before + 200);
  });
});

test("stars keep what was written, and another item's stars make a review of their own", async () => {
  const app = await start();
  const written = {
    customerId,
    star_rating: 2,
    title: "Too stiff",
    comment: "It softens, though.",
  };
  await app.dispatch(addProductReviewApi({ ...reviewedItem(await app.open(SHIRT)), ...written }));
  // The shirt is opened again because only a freshly read line carries the `reviewid` of the
  // review just written.
  const shirt = await app.dispatch(saveReview(4, await app.open(SHIRT)));
  const dress = await app.dispatch(saveReview(5, await app.open(DRESS)));
  expect(dress?.reviewid).not.toBe(shirt?.reviewid);
  const line = await app.open(SHIRT);
  expect(line.reviewrating).toBe(4);
  await app.dispatch(getReviewDetailApi(customerId, line.reviewid));
  // The stars went from 2 to 4, while title and comment, which `saveReview` wasn't given, are
  // still there.
  expect(app.getState().UserReviewDetailReducer.userReviewData).toMatchObject({
    title: written.title,
    product_review: written.comment,
  });
});
