/*
 * Runs the wishlist thunks against a store with a test back end, and compares the hearts and their
 * count in `ProductWishlistReducer` with the list on show in `UserWishlistReducer`. `start` signs
 * a customer in and wraps the thunks in short helpers, and `answer` puts a test's own reply in
 * place for one path. The cases go from adding and removing through paging, crossing removals and
 * failures to logout.
 */
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { toast } from "../../../platform/toast";
import { performLogout } from "../../../store/signIn/logout";
import {
  addCartToWishlistApi,
  addWishlistApi,
  deleteCartFromWishlistApi,
  deleteFromWishlistApi,
  getMoreOfWishlist,
  getWishlistApi,
  getWishlistHomeApi,
} from "./wishlistCalls";

const customerId = 1003;
/** Twelve shirts of one brand, and an innerwear piece of another. */
const SHIRTS = Array.from({ length: 12 }, (_, i) => 101001 + i);
const INNERWEAR_SHOP = 17;

async function start() {
  const app = await startWithBackEnd();
  await app.signIn("9123456780");
  const { dispatch, getState } = app.store;
  const look = SHIRTS.map((id) => ({ productId: id, productAttributeId: id }));
  return {
    ...app,
    // These three are functions because each change gives the store a new state: a value read once
    // would go stale.
    hearts: () => getState().ProductWishlistReducer,
    list: () => getState().UserWishlistReducer,
    shown: () => getState().UserWishlistReducer.wishListData.map(({ id_product }) => id_product),
    add: (productId: number, more = {}) =>
      dispatch(addWishlistApi({ customerId, productId, brandShopId: 2, ...more })),
    remove: (productId: number, more = {}) =>
      dispatch(deleteFromWishlistApi({ customerId, productId, ...more })),
    addLook: () => dispatch(addCartToWishlistApi(customerId, look)),
    load: (page = 1, shop = 0) => dispatch(getWishlistApi(customerId, page, shop)),
  };
}

test("hearts, count and the list on show follow what is added and removed", async () => {
  const app = await start();
  // This load also records which list is open. Without it `reloadWishList` would return at once
  // and `shown()` would stay empty.
  await app.load();
  expect(await app.add(101001)).toMatchObject({ success: true });
  await app.add(101002, { brandShopId: INNERWEAR_SHOP });
  // `addWishlistApi` doesn't wait for the reload it starts, so the list is compared only once that
  // has settled.
  await app.settled();
  expect(app.hearts()).toMatchObject({
    count: 2,
    productWishList: { 101001: true, 101002: true },
  });
  expect(app.shown()).toEqual([101002, 101001]);
  // The second product was added with shop 17 but must go out with 6, the parent's shop.
  const bodies = app.sent.filter(({ path }) => path === "/wishlist/add").map(({ body }) => body);
  expect(bodies).toMatchObject([
    { brandShopId: 2, productAttributeId: 101001, wishlistOperation: "add", brand: "ulmora" },
    { brandShopId: 6 },
  ]);

  // Pressed on another device too: it is there, which is all that the heart wants to know.
  jest.mocked(toast).mockClear();
  expect(await app.add(101001)).toMatchObject({ success: true });
  expect(toast).not.toHaveBeenCalled();
  // An update marks the heart without counting it, so the count stays 2.
  await app.add(101001, { alreadyWishlisted: true });
  expect(app.hearts().count).toBe(2);

  await app.remove(101001, { isAddToBag: true });
  expect(toast).toHaveBeenCalledTimes(1); // for the update only
  expect(app.hearts()).toMatchObject({ count: 1, productWishList: { 101001: false } });
  expect(app.shown()).toEqual([101002]);
  expect(app.list().totalWishlistItems).toBe(1);
});

test("a whole look is added and removed at once, and the list comes page by page", async () => {
  const app = await start();
  await app.addLook();
  expect(app.hearts().count).toBe(12);
  await app.load(1);
  await app.load(2);
  await app.load(3); // nothing is left
  expect(app.shown()).toEqual(SHIRTS);
  await app.store.dispatch(deleteCartFromWishlistApi(customerId, SHIRTS.slice(0, 10)));
  expect(app.shown()).toEqual(SHIRTS.slice(10));
  expect(app.hearts().count).toBe(2);
  // `setWishListData` clears all hearts first, so the two that remain must be lit by the answer
  // itself.
  await app.store.dispatch(getWishlistHomeApi(customerId));
  expect(app.hearts()).toMatchObject({ count: 2, productWishList: { 101011: true, 101012: true } });
});

test("failures change nothing, and late answers of another brand are dropped", async () => {
  const app = await start();
  await app.addLook();
  await app.load();

  app.answer("/wishlist/delete", noConnection);
  expect(await app.remove(101001)).toBeNull();
  expect(app.hearts().productWishList[101001]).toBe(true);
  // An id of 0 ends the thunk before any request is made.
  expect(await app.add(0)).toBeNull();

  app.answer("/wishlist", () => new Promise((resolve) => setTimeout(resolve, 20)));
  // Not awaited yet, so shop 5 is asked for before this call has ended. The list must then be that
  // of shop 5, which is empty.
  const late = app.load(1, 2);
  app.passOn();
  await app.load(1, 5);
  await late;
  expect(app.shown()).toEqual([]);

  app.answer("/wishlist", () => ({ success: false, msg: ["TRY_AGAIN"] }));
  await app.load();
  expect(app.list().errorMessage).toBe("TRY AGAIN");
});

test.each(["before", "while"])(
  "no entry is skipped or doubled by a removal %s the next page comes",
  async (when) => {
    const app = await start();
    await app.addLook();
    await app.load();
    const more = () => app.store.dispatch(getMoreOfWishlist());
    // This takes `position` from 10 to 9 and the total from 12 to 11, so pages 1 and 2 are both
    // asked for next.
    if (when === "before") await app.remove(101003);
    else {
      // The removal begins while the page is under way, so `betweenRemovals` drops this reply and
      // asks again. `passOn` comes first to let that second request through.
      app.answer("/wishlist", async () => {
        app.passOn();
        await app.remove(101003);
      });
    }
    // Two calls at once, as from a list that reports its end twice, must not double an entry.
    await Promise.all([more(), more()]);
    expect(app.shown()).toEqual(SHIRTS.filter((id) => id !== 101003));
    app.sent.length = 0;
    // `position` and the total are both 11 now, so nothing is left to ask for.
    await more();
    expect(app.sent).toEqual([]);
  },
);

test("a failed page is asked for again", async () => {
  const app = await start();
  await app.addLook();
  await app.load();
  app.answer("/wishlist", () => ({ success: true, results: "unreadable" }));
  // The unreadable page leaves `position` at 10, which makes the next call ask for page 2 again.
  expect(await app.store.dispatch(getMoreOfWishlist())).toBe(false);
  app.passOn();
  await app.store.dispatch(getMoreOfWishlist());
  expect(app.shown()).toEqual(SHIRTS);
});

test("only real changes count", async () => {
  const app = await start();
  await app.add(101001);
  await app.addLook();
  await app.load();
  // Only the first removal counts: the second finds the heart off and the entry gone, and 101050
  // was never wished. So 12 becomes 11.
  await Promise.all([app.remove(101002), app.remove(101002), app.remove(101050)]);
  expect([app.hearts().count, app.list().totalWishlistItems]).toEqual([11, 11]);
  app.answer("/wishlist", () => ({ success: true, results: [], totalwishlistitems: 0 }));
  await app.load();
  expect([app.hearts().count, app.list().totalWishlistItems]).toEqual([0, 0]);
});

test("nothing of the wishlist is left for the next customer", async () => {
  const app = await start();
  await app.load();
  await app.add(101001);
  await app.store.dispatch(performLogout());
  // The count goes back to undefined rather than 0, since nothing is known of the next customer's
  // list.
  expect(app.hearts()).toMatchObject({ count: undefined, wishListData: [], productWishList: {} });
  expect(app.list()).toMatchObject({ totalWishlistItems: 0, wishListData: [] });
  expect(app.list().recentListParams).toBeUndefined();
});
