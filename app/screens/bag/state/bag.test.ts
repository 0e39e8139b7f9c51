/*
 * Runs the bag's state against the project's own back end and compares what the screen would show
 * with what the server keeps. Tests of the bag start an app, make changes, wait for `bagSettled`
 * and then read `shown` and `kept`; reading earlier would catch the bag halfway. Changes line up
 * in a queue, so several can be made without awaiting each. `app.answer` replaces the answer for a
 * path until `passOn`. Requests, sorting and grouping are also checked on rows built by hand.
 */
import { catalogue } from "../../../../backend/catalogue/catalogue";
import { cartById } from "../../../../backend/state";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { chooseSdks } from "../../../platform/sdks/sdks";
import { standIns } from "../../../platform/sdks/standIns";
import { toast } from "../../../platform/toast";
import { keepStored, restoreState } from "../../../store/persistence";
import { setCartId, setExpressDeliveryAddress } from "../../../store/signIn/coreUserSlice";
import { performLogout } from "../../../store/signIn/logout";
import { couponOperations } from "./bagCalls";
import { groupRows } from "./bagGroups";
import { bagSettled, changeBag } from "./bagQueue";
import { cartAmounts } from "./cartAmounts";
import { getCart } from "./cartOperation";
import type { CartItem } from "./cartRecords";
import { setCardRequest } from "./cartRequests";
import { loadBag } from "./cartThunks";
import { brandStoresOf, getCouponList } from "./offersAndPicks";
import {
  addBack,
  deleteAllProducts,
  deleteCartAPI,
  handleChangeQuantity,
  handleChangeSize,
  onWishlistClick,
  rowKey,
  wantedOf,
  wishUnavailable,
} from "./rowChanges";

/** A product of each brand, with the sizes of which there is plenty. */
const PRODUCTS = (["bn", "nq", "tlm", "gr"] as const).map((brand) => {
  // Gives positions, not stocks: [20, 3, 16] becomes [0, 2]. A plain filter would lose where each
  // size stood.
  const plenty = (stock: number[]) => stock.flatMap((pieces, at) => (pieces > 15 ? [at] : []));
  // At least three plentiful sizes, so that adding pieces doesn't run into the stock. The fallback
  // satisfies the types and has no sizes.
  const { id, stock } = catalogue.byBrand(brand).find(({ stock }) => plenty(stock).length > 2) ?? {
    id: 0,
    stock: [],
  };
  // A size's id is ten times the product's plus its position: position 3 of product 12 is 123. The
  // catalogue has to number its sizes the same way.
  return { id, sizes: plenty(stock).map((at) => id * 10 + at) };
});

async function start() {
  const app = await startWithBackEnd();
  const { dispatch, getState } = app.store;
  // Reads the store at each call. Rows fetched before a change are the old objects, so tests call
  // this again.
  const rows = (): CartItem[] => getState().CartReducers.mainCartData[0]?.products ?? [];
  return {
    ...app,
    rows,
    load: () => dispatch(loadBag()),
    // `at` picks the brand in the order of `PRODUCTS`, `size` one of its plentiful sizes. It calls
    // `getCart` directly, so nothing of what `addToCartApi` does besides, such as reports, comes
    // into play.
    add: (at: number, size = 0) =>
      changeBag(() =>
        getCart({
          cartOperation: "add",
          productId: PRODUCTS[at]?.id ?? 0,
          productAttributeId: PRODUCTS[at]?.sizes[size] ?? 0,
        }),
      ),
    /** Size and quantity of each row: as the bag screen shows it, and as the server keeps it. */
    shown: () =>
      rows().map((row) => {
        // The choice filed under the row's key goes in along with the row, so a tap counts before
        // the server has answered.
        const chosen = getState().CartActionsReducer.chosen[rowKey(row)];
        const { sizeId, quantity } = wantedOf(row, chosen);
        return [sizeId, quantity];
      }),
    // Undefined when the server has no such cart. An empty bag on screen then fails the comparison
    // instead of passing by chance.
    kept: () =>
      cartById(getState().CoreUserReducer.cartId)?.lines.map((line) => [
        line.sizeId,
        line.quantity,
      ]),
  };
}

/** Numbers that look random and are the same in each run. */
function dice(seed: number) {
  // The seed mustn't be 0, which would stay 0 for good.
  let state = seed;
  return (below: number) => {
    // The product stays far below the largest exact integer, so no digit is lost. Seed 7919 gives
    // 382258049 first, and `roll(8)` makes 1 of it.
    state = (state * 48271) % 2147483647;
    return state % below;
  };
}

/** Counted in turns of the event loop, so that a busy machine changes nothing. */
async function wait(turns: number) {
  // Each turn lets callbacks that are due run before the next one is counted.
  for (let turn = 0; turn < turns; turn++) await new Promise((resolve) => setImmediate(resolve));
}
const LONG = 500;

/** From now on answers take their time, some very long, and some calls fail: half of them before they arrive. */
function loseCalls(roll: (below: number) => number, outOf: number) {
  const { fetch } = globalThis;
  // One call in eight waits 500 turns, the others 0 to 39. As it is used before and after the
  // call, later requests can overtake earlier ones both ways.
  const dawdle = () => wait(roll(8) === 0 ? LONG : roll(40));
  globalThis.fetch = async (...request) => {
    await dawdle();
    // With `outOf` at 3 the roll is 0 to 5: 1 fails before the server hears of it, 2 after, so two
    // in six are lost. With a million, a loss is too rare to matter.
    const fate = roll(outOf * 2);
    if (fate === 1) throw new Error("not sent");
    const answer = await fetch(...request);
    await dawdle();
    // By now the server has done its work, though the app sees a failure. This is the case in
    // which the two can drift apart.
    if (fate === 2) throw new Error("answer lost");
    return answer;
  };
  // Puts back the `fetch` that was found at the start; without it the delays would pile up from
  // seed to seed.
  return () => {
    globalThis.fetch = fetch;
  };
}

test.each([
  ["on a good day", 1_000_000],
  ["with every third call lost", 3],
])("whatever is tapped how fast, the bag ends as the server has it, %s", async (_, outOf) => {
  const isGoodDay = outOf > 100;
  const app = await start();
  for (let seed = 1; seed <= 8; seed++) {
    const roll = dice(seed * 7919);
    // Empties what the previous seed left. It isn't awaited: the queue puts it before the
    // additions that follow.
    deleteAllProducts(app.rows());
    for (const at of PRODUCTS.keys()) app.add(at);
    await bagSettled();
    // Maps size to quantity. A Map keeps its order when a quantity is replaced, so its entries can
    // be compared with the rows one by one.
    const wished = new Map(app.rows().map((row) => [row.id_product_attribute, 1]));
    expect(wished.size).toBe(PRODUCTS.length);
    // Starts after the bag is filled, so each seed begins with one row of each product.
    const heal = loseCalls(roll, outOf);

    for (let taps = 0; taps < 25; taps++) {
      // With no rows left `roll(0)` is NaN, which finds no row and ends the tapping.
      const row = app.rows()[roll(app.rows().length)];
      if (!row) break;
      const size = row.id_product_attribute;
      // About one tap in fifteen removes the row, the others set a quantity of 1 to 5.
      if (roll(15) === 0) {
        deleteCartAPI(row);
        wished.delete(size);
      } else if (wished.has(size)) {
        // A removed row can still be among the rows until the server has answered; the check on
        // `wished` keeps it from being given a quantity again.
        const quantity = 1 + roll(5);
        handleChangeQuantity(row, quantity);
        wished.set(size, quantity);
      }
      if (roll(3) === 0) await wait(roll(200));
      // What was chosen shows at once, and stays.
      const onShow = app.shown().filter(([, quantity]) => quantity);
      // Left out when calls get lost, since a failed change may be taken back.
      if (isGoodDay) expect(onShow).toEqual([...wished]);
    }
    const isSettled = await bagSettled();
    await wait(3 * LONG); // for answers that come too late
    // Compared before the reload, which would hide a difference by fetching the server's bag.
    if (isSettled) expect(app.shown()).toEqual(app.kept());
    // Comes before the reload, so that this request can't be lost and the last comparison holds
    // for both kinds of day.
    heal();
    await app.load();
    expect(app.shown()).toEqual(app.kept());
    if (isGoodDay) expect(app.shown()).toEqual([...wished]);
  }
});

test("the guest's bag goes into the customer's, which stays theirs after they left", async () => {
  const app = await start();
  await app.add(0);
  await app.signIn();
  await bagSettled();
  await app.add(1);
  await bagSettled();
  // The guest's row and the one added after signing in both have to be in the same cart on the
  // server.
  expect(app.shown()).toEqual(app.kept());
  expect(app.shown()).toHaveLength(2);

  await app.store.dispatch(performLogout());
  await app.load();
  // The customer's rows mustn't show to the guest who comes next.
  expect(app.shown()).toEqual([]);
  // The customer left with products 0 and 1, and the guest now takes 1 and 2. Together that is one
  // piece, two pieces and one piece.
  await app.add(1);
  await app.add(2);
  await app.signIn();
  await bagSettled();
  expect(app.shown()).toEqual(app.kept());
  // Two pieces of the size that was in both bags.
  expect(app.shown().map(([, quantity]) => quantity)).toEqual([1, 2, 1]);
});

test("of what both bags had, the customer's holds all that there is", async () => {
  const app = await start();
  const FEW = 5;
  // Looks for a size with exactly five pieces, as three from each bag make six, one more than
  // there is.
  const scarce = catalogue.byBrand("bn").find(({ stock }) => stock.includes(FEW));
  const { id = 0, stock = [] } = scarce ?? {};
  const productAttributeId = id * 10 + stock.indexOf(FEW);
  const addThree = () =>
    changeBag(() =>
      getCart({ cartOperation: "add", productId: id, productAttributeId, quantity: 3 }),
    );
  await app.signIn();
  await addThree();
  // Signing out between the two additions puts them into different carts; within one cart this
  // would test the adding, not the merging.
  await app.store.dispatch(performLogout());
  await addThree();
  await app.signIn();
  await bagSettled();
  expect(app.kept()).toEqual([[productAttributeId, FEW]]);
});

test("the other size starts with one piece, and joins the row that has it", async () => {
  const app = await start();
  await app.add(0, 0);
  await app.add(0, 1);
  await app.add(0, 1);
  await bagSettled();
  const [one, two] = PRODUCTS[0]?.sizes ?? [];
  // The row added last comes first: two pieces of size `two`, then one of size `one`.
  const [joined, moving] = app.rows();
  handleChangeQuantity(moving as CartItem, 4);
  await bagSettled();
  expect(app.shown()).toEqual([
    [two, 2],
    [one, 4],
  ]);
  const size = joined?.availablesizes?.find(({ ID }) => ID === two);
  // The four pieces aren't carried over. The moving row starts with one, which joins the two
  // already there and makes three.
  handleChangeSize(moving as CartItem, size ?? {}, app.rows());
  await bagSettled();
  expect(app.shown()).toEqual([[two, 3]]);
  expect(app.kept()).toEqual([[two, 3]]);
});

test("a row that moves to the wishlist leaves only once it is there", async () => {
  const app = await start();
  await app.signIn();
  await app.add(0);
  await bagSettled();
  const [row] = app.rows() as [CartItem];
  // The wishlist refuses, so the row has to stay in the bag and the shopper gets an error.
  app.answer("/wishlist/add", () => ({ success: false, msg: ["TRY_AGAIN"] }));
  await onWishlistClick(row);
  expect(toast).toHaveBeenLastCalledWith("error", expect.any(String));
  await bagSettled();
  expect(app.shown()).toHaveLength(1);
  app.passOn();
  await onWishlistClick(row);
  await bagSettled();
  expect(app.shown()).toEqual([]);
  // The count on the home screen is brought up to date apart from the bag, so it needs a wait of
  // its own.
  await app.settled();
  expect(app.store.getState().HomeReducers.cartCount.cartMetaInfo?.productCount).toBe(0);
});

/**
 * Common to all three ways by which a row leaves the bag.
 */
const GONE = ["Remove Cart", "af_remove_from_cart_bn"];
test.each([
  ["taken out", deleteCartAPI, [...GONE, "remove"]],
  ["wished for", onWishlistClick, [...GONE, "Added to WishList", "move to wishlist", "remove"]],
  [
    "wished for as it is sold out",
    wishUnavailable,
    [...GONE, "Added to WishList", "af_add_to_wishlist_bn", "move to wishlist"],
  ],
])("what is reported of a row that is %s", async (_, remove, told) => {
  const app = await start();
  await app.signIn();
  await app.add(0);
  await bagSettled();
  const names: unknown[] = [];
  // Put in place after the row was added, so that reports of the adding don't count. Of each
  // report just the name is kept.
  chooseSdks(standIns(({ values: [name] }) => names.push(name)));
  // Spies without replacing anything: the calls still reach the back end.
  const fetched = jest.spyOn(globalThis, "fetch");
  await remove(app.rows()[0] as CartItem);
  await bagSettled();
  await app.settled();
  // Some reports travel as requests instead of through an SDK. Their name is picked out of the
  // body, and requests without one add nothing.
  for (const [, request] of fetched.mock.calls) {
    names.push(
      ...(/"(?:evtName|eventName)":"([^"]+)"/.exec(String(request?.body))?.slice(1) ?? []),
    );
  }
  // Has to follow the loop, because restoring the spy also forgets its calls.
  fetched.mockRestore();
  // Sorted, as the order of arrival isn't what is tested. Equal lists also rule out a report too
  // many or one sent twice.
  expect(names.sort()).toEqual(told.sort());
});

test("what is back in stock costs nothing until it is put back, and outlives the app on its way", async () => {
  const app = await start();
  const stop = keepStored(app.store);
  await app.signIn("9123456780");
  await app.load();
  // A function, so that each use takes the amounts from the store as it is then.
  const payable = () => cartAmounts(app.store.getState().CartReducers.mainCompleteCartData).payable;
  const [row] = groupRows(app.rows()).backInStockRows as [CartItem];
  const before = payable() ?? 0;

  const stored = async () => (await restoreState(app.store.getState())).CartReducers?.offered;
  const storedThen: unknown[] = [];
  // Looks at the storage in the very moment the server is asked to delete. The row must be stored
  // by then, or closing the app here would lose it.
  app.answer("/cart/delete", async () => void storedThen.push(await stored()));
  // The row is deleted but can't be added again, so what is kept as offered is all that is left of
  // it.
  app.answer("/cart/add", noConnection);
  await addBack(row);
  await bagSettled();
  expect(storedThen).toEqual([[row]]);
  expect(await stored()).toEqual([row]);
  expect(payable()).toBe(before);

  app.passOn();
  // Forgets the first attempt's requests. The second must not delete again what is gone already.
  app.sent.length = 0;
  await addBack(row);
  await bagSettled();
  expect(app.sent.map(({ path }) => path)).not.toContain("/cart/delete");
  expect(app.store.getState().CartReducers.offered).toEqual([]);
  expect(payable()).toBe(before + Number(row.totalproductprice));
  stop();
});

test("a cart that the session no longer has is replaced, and a refusal keeps the bag on show", async () => {
  const app = await start();
  await app.add(0);
  await bagSettled();
  // A refused load must leave the rows that were read before.
  app.answer("/cart", () => ({ success: false, msg: '["TRY_AGAIN"]' }));
  expect(await app.load()).toMatchObject({ success: false });
  expect(app.shown()).toHaveLength(1);
  app.passOn();
  // Points the app to another cart than the session's. `kept` looks up whatever id the store holds
  // after the load, so the comparison is with the replacement.
  app.store.dispatch(setCartId(5));
  await app.load();
  expect(app.shown()).toEqual(app.kept());
  expect(app.shown()).toHaveLength(1);
});

test("requests say what the back end needs to find the row and its monogram", async () => {
  const app = await start();
  // In no cart on the server: what counts is the requests, not their answers.
  const row: CartItem = {
    id_product: "11",
    id_product_attribute: 21,
    id_cart_product: 7,
    ParentCategoryName: "T-Shirts",
    default_categoryId: 9,
    monogram_initials: "AR",
    monogram_font: 4,
    monogram_placement: "2",
    quantity: 1,
    size: "M",
  };
  // The third argument goes out as `storeId`. The numbered font and placement go out as names,
  // "Nolan" and "LEFT SLEEVES", while the "Prata" of the next call is passed as it stands.
  handleChangeQuantity(row, 2, 88);
  handleChangeSize({ ...row, monogram_font: "Prata" }, { ID: 22, Name: "L" }, []);
  deleteCartAPI({ ...row, id_cart_product: 8 });
  // Two rows make one bulk request, with product and size joined by an underscore: "11_21,
  // 12_22,".
  deleteAllProducts([row, { ...row, id_product: 12, id_product_attribute: 22 }]);
  await bagSettled();
  const body = (path: string) =>
    app.sent.filter((call) => call.path === path).map((call) => call.body);
  const names = { monogramFont: "Nolan", monogramPlacement: "LEFT SLEEVES" };
  const common = { cartOperation: "update", brand: "ulmora", page: "cartSummary", chi: 9 };
  // Matching a list also fixes its length: one request for the quantity and one for the size. The
  // former size is named when the size changes and is 0 otherwise.
  expect(body("/cart/add")).toMatchObject([
    { ...common, ...names, quantity: 2, oldAttributeId: 0, storeId: 88, id_cart_product: 7 },
    { ...common, monogramFont: "Prata", quantity: 1, oldAttributeId: 21, productAttributeId: 22 },
  ]);
  expect(body("/cart/delete")).toMatchObject([{ productAttributeId: 21, id_cart_product: 8 }]);
  expect(body("/cart/delete/bulk")).toMatchObject([{ productAndAttributeId: "11_21, 12_22," }]);
  expect(
    app.sent.every(({ path, headers }) => path !== "/cart" || headers.get("shopid") === "35"),
  ).toBe(true);
});

test("a coupon takes off what it promises, also where not every row can be delivered", async () => {
  const app = await start();
  await app.signIn("9123456780");
  await app.add(0);
  await bagSettled();
  const { customerId, cartId } = app.store.getState().CoreUserReducer;
  // Reads the offers from the store after the call, for the rows as they are at that moment.
  const offers = async () => {
    await app.store.dispatch(getCouponList({ id_cart: cartId, products: app.rows() }));
    return app.store.getState().CartReducers.couponData.eligiblePromotions ?? [];
  };
  const [best] = await offers();
  expect(best).toMatchObject({ coupon_code: "BNSAVE10", best_offer: 1 });
  const coupon = { customerId, cartId, brandId: 2, promocode: "BNSAVE10" };
  await changeBag(() => couponOperations({ ...coupon, route: "/coupon/applyPromo" }));
  await bagSettled();
  const { mainCompleteCartData } = app.store.getState().CartReducers;
  // What the offer promised must be what the cart grants; the two amounts come from different
  // answers.
  expect(cartAmounts(mainCompleteCartData).couponSavings).toBe(best?.cart_offer_savings);
});

test("a coupon comes off the bag and goes again", async () => {
  const app = await start();
  await app.add(0);
  await bagSettled();
  // Not awaited: the coupon waits behind it in the queue and so meets five pieces.
  handleChangeQuantity(app.rows()[0] as CartItem, 5);
  const { customerId, cartId } = app.store.getState().CoreUserReducer;
  const coupon = { customerId, cartId, brandId: 2, promocode: "BNSAVE10", offerId: 9000 };
  // Sends one coupon request and returns the discount of the bag as read afterwards.
  const discount = async (route: Parameters<typeof couponOperations>[0]["route"]) => {
    const answer = await changeBag(() => couponOperations({ ...coupon, route }));
    await bagSettled();
    expect(answer).toMatchObject({ success: true, payableAmount: {} });
    return app.store.getState().CartReducers.mainCartData[0]?.totaldiscount;
  };
  expect(await discount("/coupon/applyPromo")).toBeGreaterThan(0);
  expect(await discount("/coupon/deletePromo")).toBe(0);
  // Brand 2 goes out as "bn". The offer's id is sent when the coupon is taken off, not when it is
  // applied.
  const offers = app.sent.flatMap(({ path, body }) =>
    path.startsWith("/coupon/") && body.promocode ? [[body.brand, body.offerId]] : [],
  );
  expect(offers).toEqual([
    ["bn", undefined],
    ["bn", 9000],
  ]);
});

test("the checkout's bag is priced for the buyer's address, else for where they had it delivered last", async () => {
  const { store } = await start();
  const expressDeliveryAddress = { postcode: "560103", latitude: 12.9, longitude: 77.6 };
  store.dispatch(setCartId(31));
  store.dispatch(setExpressDeliveryAddress({ expressDeliveryAddress }));
  const asked = { page: "checkoutPayment", customerId: 7, cartId: 31 };
  // Without an address of its own the request takes over the stored one. Customer and postcode
  // arrive as text and leave as numbers.
  expect(setCardRequest({ id_customer: "7" })).toEqual({
    ...asked,
    ...expressDeliveryAddress,
    postcode: 560103,
    regionId: "UL",
    rid: "UL",
  });
  const chosen = { customerId: 7, cartId: 31, postcode: "110001", latitude: 28.6, longitude: 77.2 };
  // An address that is given wins in all its parts, so postcode and coordinates don't get mixed
  // with the stored ones.
  expect(setCardRequest(chosen)).toMatchObject({ ...asked, ...chosen, postcode: 110001 });
});

/**
 * One piece wanted and two in stock, so a case states just what sets it apart. What is passed in
 * replaces the defaults.
 */
const sized = (more: Partial<CartItem>): CartItem => ({
  id_product: 1,
  id_product_attribute: 10,
  id_shop: 6,
  quantity: 1,
  size: "M",
  availablesizes: [{ ID: 10, Name: "M", Quantity: 2 }],
  ...more,
});

test.each<[string, Partial<CartItem>, string]>([
  ["an ordinary row", { id_store: null }, "standardRows"],
  ["a row from a store", { id_store: 4 }, "6"],
  ["an express row", { deliveryMode: { deliveryType: "express" } }, "6"],
  ["an express row of the innerwear shop", { id_shop: 17, id_store: 4 }, "17"],
  ["more than there is", { quantity: 3 }, "unavailableRows"],
  ["a row that is marked as sold out", { outofstock: "1" }, "unavailableRows"],
  ["what the payment found sold out", { id_product: "5" }, "unavailableRows"],
  [
    "a row that was sold out since",
    { LastInStockOut: "2026-02-02 10:00:00", ProductCreateDate: "2026-02-01 10:00:00" },
    "backInStockRows",
  ],
  ["a row that was sold out before", { LastInStockOut: "2026-02-02 10:00:00" }, "standardRows"],
])("%s is sorted by when and how it can be had", (_, more, group) => {
  // The second argument lists what the payment found sold out. It concerns the case with product
  // "5" alone, and shows that ids match whether they are text or numbers.
  const { expressGroups, ...others } = groupRows(
    [sized(more)],
    [{ product_id: 5, product_attribute: "10" }],
  );
  // Puts the express groups beside the others and keeps those with rows, so a row that landed in
  // two groups would fail as well.
  const filled = Object.entries({ ...others, ...expressGroups }).filter(
    ([, rows]) => rows.length > 0,
  );
  expect(filled.map(([name]) => name)).toEqual([group]);
});

test("the engine learns each shop's products once", () => {
  // Product 12 comes twice and is listed once. The first row's "S1" stands for shop 6 although 123
  // has "S2", and shop 2 is listed without a store code.
  const rows = [
    sized({ id_product: 12, store_code: "S1" }),
    sized({ id_product: 123, store_code: "S2" }),
    sized({ id_product: 12 }),
    sized({ id_product: 7, id_shop: 2 }),
  ];
  expect(brandStoresOf(rows)).toEqual({
    6: { productIds: "12,123", storeId: "S1" },
    2: { productIds: "7", storeId: undefined },
  });
});
