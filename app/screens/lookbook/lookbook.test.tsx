/*
 * Checks look-books from address to wishlist: which model an address leads to, which looks a page
 * opens with, when the engine is called, and how products and the wish button follow the look in
 * view. The first two groups call plain functions; the rest render screens against a test back
 * end, whose recorded calls and replaced answers they use. Those tests await app.settled before
 * they check the results of a request.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { lookProducts, looksOf } from "../../../backend/cms/looks";
import { startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { AemConstants } from "../../cms/aemConstants";
import { Pager } from "../../components/layout/Pager";
import { UIStrings } from "../../config/uiStrings";
import { setUserSession } from "../../store/session/coreSlice";
import { addWishlistApi } from "../wishlist/state/wishlistCalls";
import { LookBookGalleryScreen } from "./LookBookGalleryScreen";
import { LookBookScreen } from "./LookBookScreen";
import { lookBookModel } from "./state/address";
import { type LookBookRouteParams, lookSource } from "./state/looks";

const DEFAULT = "/dv/look-book.model.json";
const SUMMER = "/dv/looks/summer.model.json";

// Only the last part of an address counts, with or without its ending. The last two rows hold
// characters that no name may have, such as dots, "%" and "?", and so fall back to the default
// book.
test.each([
  [undefined, DEFAULT],
  ["/lookbook", DEFAULT],
  ["/lookbook/", DEFAULT],
  ["/dv/look-book", DEFAULT],
  [DEFAULT, DEFAULT],
  ["/lookbook/summer", SUMMER],
  ["/content/qel-mallora-aem/dv/looks/summer", SUMMER],
  ["dv/looks/summer.model.json", SUMMER],
  ["/lookbook/..", DEFAULT],
  ["/lookbook/a%2Fb?c", DEFAULT],
])("the address %p is the look-book %s", (address, model) => {
  expect(lookBookModel("dv", address)).toBe(model);
});

/**
 * Each letter becomes one look, so "cdd" makes three entries, two of them alike.
 */
const entries = (ids: string) => [...ids].map((uniqueId) => ({ uniqueId }));
const book = (...tabs: string[]) => ({
  ":type": AemConstants.AEM_LOOKBOOK,
  items: tabs.map((ids) => ({ ichildItems: entries(ids) })),
});

// Without tabs, the looks of both books are joined in order: "ab", "cdd" and "be" give "abcddbe",
// duplicates kept. Handed-over items count for the feed, and by tab for tab 0, but not for tab 2.
test.each<[LookBookRouteParams, byTab: boolean, looks: string]>([
  [{ uniqueID: "c" }, false, "abcddbe"],
  [{ uniqueID: "c", currentTab: 0, items: entries("xy") }, false, "abcddbe"],
  [{ isInstaFeed: true, items: entries("xy") }, false, "xy"],
  [{ uniqueID: "c", currentTab: 0, items: entries("xy") }, true, "xy"],
  [{ uniqueID: "c", currentTab: 2, items: entries("xy") }, true, "cdd"],
  [{ uniqueID: "b" }, true, "be"],
  [{ uniqueID: "d" }, true, ""],
])("opened with %j, by tab %p, the looks are %p", (params, byTab, looks) => {
  const page = { one: book("ab", "cdd"), two: book("be") };
  expect(lookSource(page, params, byTab)).toEqual(entries(looks));
});

test("the engine hears of a visit to the gallery once the device is registered", async () => {
  const app = await startWithBackEnd();
  const register = (deviceToken: string) =>
    void app.store.dispatch(setUserSession({ data: { deviceToken } }));
  const asked = () => app.sent.filter(({ path }) => path.endsWith("fetchProducts")).length;
  register("123");
  await showScreen(app, LookBookGalleryScreen);
  await act(app.settled);
  // Checked after everything has settled, so the zero means that no call was made, not that one is
  // still on its way.
  expect(asked()).toBe(0);
  act(() => register("issued"));
  await act(app.settled);
  expect(asked()).toBe(1);
});

const PRODUCTS = "/products/lookbook/collection";
const productsOf = (at: number) => lookProducts(Number(looksOf("bn")[at]?.collectionId)) ?? [];
/**
 * Calls the pager's callback directly, as a finished swipe would, without any scrolling.
 */
const turnTo = (at: number) => act(() => screen.UNSAFE_getByType(Pager).props.onIndexChange(at));
/**
 * Looks for the name of the first product only, which stands for the whole look.
 */
const shows = (at: number) => !!screen.queryByText(productsOf(at)[0]?.name ?? "");
const row = (name: string) => screen.getByText(name);

async function open(app: Awaited<ReturnType<typeof startWithBackEnd>>) {
  await showScreen(app, LookBookScreen, { uniqueID: "bn-look-2" });
  // The page, the count, the products: each follows the one before.
  for (let step = 0; step < 3; step++) await act(app.settled);
}

test("products belong to the look in view, whatever comes late or fails", async () => {
  const app = await startWithBackEnd();
  await open(app);
  expect(shows(1)).toBe(true);

  let comeLate = () => {};
  // Holds back the products of look 0 by keeping the promise's resolver, so that the test can
  // release them later.
  app.answer(PRODUCTS, () => new Promise<void>((resolve) => (comeLate = resolve)));
  await turnTo(0);
  // The held answer is still pending, so a short real delay stands in for settling.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(shows(1)).toBe(false);
  expect(screen.queryByText(UIStrings.SIMILAR_PRODUCT)).toBeNull();

  app.answer(PRODUCTS, () => ({ success: false }));
  await turnTo(4);
  // The answer for look 0 arrives when look 4 is in view and its own request fails; it must not
  // fill the grid.
  comeLate();
  await act(app.settled);
  expect(shows(0)).toBe(false);
  // A failed collection leaves no products, and the button is disabled without them.
  expect(row(UIStrings.WISHLIST_LOOKBOOK)).toBeDisabled();

  app.passOn();
  fireEvent.press(screen.getByText(UIStrings.PRODUCTS_DID_NOT_COME));
  await act(app.settled);
  expect(shows(4)).toBe(true);
});

test("a whole look adds what is missing, once, and takes all out again", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  const { customerId } = app.store.getState().CoreUserReducer;
  const [first, ...others] = productsOf(1).map(({ id }) => String(id));
  // One product is wished beforehand, so that the look starts out incomplete.
  await app.store.dispatch(addWishlistApi({ customerId, productId: first }));
  await open(app);
  const sent = (path: string) => app.sent.filter((call) => call.path === path);

  fireEvent.press(row(UIStrings.WISHLIST_LOOKBOOK));
  // The second press meets a button that is already busy. If it got through, the products sent
  // would be listed twice below.
  fireEvent.press(row(UIStrings.WISHLIST_LOOKBOOK));
  await act(app.settled);
  const added = sent("/cart/moveToWishlist").flatMap(({ body }) => body.products as object[]);
  expect(added.map((entry) => String(Reflect.get(entry, "productId")))).toEqual(others);

  fireEvent.press(row(UIStrings.REMOVE_WISHLIST));
  await act(app.settled);
  // Removal names all products of the look in one string joined by commas, including the one
  // wished before.
  expect(sent("/wishlist/delete")[0]?.body.productId).toBe([first, ...others].join());
  expect(row(UIStrings.WISHLIST_LOOKBOOK)).toBeEnabled();
});
