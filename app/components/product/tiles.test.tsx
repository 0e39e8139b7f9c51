/*
 * Renders product tiles and their parts and checks what a shopper sees and what a press sets off.
 * Navigation and the wishlist calls are mocked, while sign-in and wishlist changes go through the
 * store that `show` returns. The mocked calls share one `answer`, which a test may change and
 * `beforeEach` restores.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { openPDPScreen } from "../../navigation/openers";
import { setAddToWishlist } from "../../screens/wishlist/state/productWishlistSlice";
import { addWishlistApi, deleteFromWishlistApi } from "../../screens/wishlist/state/wishlistCalls";
import { setUserLogin } from "../../store/signIn/coreUserSlice";
import type { ProductRecord } from "../../utils/catalogue/product";
import { ProductItemHorizontal } from "./ProductItemHorizontal";
import { ProductItemRenderColor } from "./ProductItemRenderColor";
import { ProductItemRenderLabel } from "./ProductItemRenderLabel";
import { ProductItemRenderPrice } from "./ProductItemRenderPrice";
import { ProductItemVertical } from "./ProductItemVertical";

// Without a factory Jest replaces the module's functions with mocks, so a press opens no page but
// its arguments can be checked.
jest.mock("../../navigation/openers");
/**
 * The mocked calls resolve to this very object, so setting `success` to false makes the back end
 * refuse without new mocks.
 */
const answer = { success: true };
jest.mock("../../screens/wishlist/state/wishlistCalls", () => ({
  addWishlistApi: jest.fn(() => async () => answer),
  deleteFromWishlistApi: jest.fn(() => async () => answer),
}));

/**
 * The prices fit the discount: 30% off 2499 leaves 1749.3, here 1749. The dates reach from 2020 to
 * 2099, so that the discount is running whenever the tests are.
 */
const shirt: ProductRecord = {
  ProductID: 7,
  ShopID: 5,
  Name: "Linen Shirt",
  DefaultCategoryName: "Shirts",
  Price: 2499,
  SellingPrice: 1749,
  Discount: { Amount: 30, StartDate: "2020-01-01", EndDate: "2099-01-01" },
};
const hit = { _source: shirt };
const customer = { data: { isLoggedIn: true, customerId: 12 } };
/**
 * The button's name changes with its state, so finding it by name also proves whether the heart is
 * filled.
 */
const heart = (name: "Add to wishlist" | "Remove from wishlist" = "Add to wishlist") =>
  screen.getByRole("button", { name });

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the wishlist mocks still answer.
  jest.clearAllMocks();
  answer.success = true;
});

test.each([
  ["rail", <ProductItemHorizontal key="tile" data={hit} />],
  ["list", <ProductItemVertical key="tile" data={hit} index={0} />],
])("a press on a tile of a %s opens its product", (_, tile) => {
  show(tile, { brand: "bn" });
  expect(screen.getByText("Shirts")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "Linen Shirt" }));
  // 7 and 5 are the shirt's `ProductID` and `ShopID`; the navigation object that comes first
  // doesn't matter here.
  expect(openPDPScreen).toHaveBeenCalledWith(expect.anything(), 7, 5);
});

test("in lists of all brands a tile names its own", () => {
  show(<ProductItemHorizontal data={hit} isCommon />, { brand: "bn" });
  // The name comes from the shirt's shop, 5, and not from the selected brand, "bn".
  expect(screen.getByText("Norquay - Shirts")).toBeOnTheScreen();
});

describe("the heart of a tile", () => {
  test("wishes the product and takes it off again, for a customer", async () => {
    const { store } = show(<ProductItemHorizontal data={hit} />);
    act(() => void store.dispatch(setUserLogin(customer)));
    // Both presses fall into one `act`, before the first is answered or the heart is drawn anew.
    // The second therefore still finds "Add to wishlist", and must not send another request.
    await act(async () => {
      fireEvent.press(heart());
      fireEvent.press(heart()); // in haste
    });
    const wish = { customerId: 12, productId: 7, brandShopId: 5, productName: "Linen Shirt" };
    expect(addWishlistApi).toHaveBeenCalledTimes(1);
    expect(addWishlistApi).toHaveBeenCalledWith(expect.objectContaining(wish));

    // Finding the heart under this name shows that the first answer has filled it.
    await act(async () => fireEvent.press(heart("Remove from wishlist")));
    expect(deleteFromWishlistApi).toHaveBeenCalledWith(
      expect.objectContaining({ customerId: 12, productId: 7 }),
    );
  });

  test("stays empty when the back end refuses", async () => {
    answer.success = false;
    const setLoadPage = jest.fn();
    const { store } = show(<ProductItemHorizontal data={hit} setLoadPage={setLoadPage} />);
    act(() => void store.dispatch(setUserLogin(customer)));
    await act(async () => fireEvent.press(heart()));
    expect(heart()).toBeOnTheScreen();
    expect(setLoadPage).not.toHaveBeenCalled();
  });

  test("follows the wishlist, whoever changes it", () => {
    const { store } = show(<ProductItemHorizontal data={hit} />);
    // The ID is a string here and a number in the shirt; the two must still match.
    act(() => void store.dispatch(setAddToWishlist({ ProductID: "7" })));
    expect(heart("Remove from wishlist")).toBeOnTheScreen();
  });

  test("closes its own sheet and asks a guest to sign in first", async () => {
    const close = jest.fn();
    const { store } = show(<ProductItemHorizontal data={hit} similarProductModalClose={close} />);
    // A function, because the state has to be read anew after each dispatch.
    const prompt = () => store.getState().LoginReducer;
    fireEvent.press(heart());
    expect(close).toHaveBeenCalledTimes(1);
    expect(prompt().loginModalVisible).toBe(true);

    // The prompt keeps the guest's interrupted wish as `doAction`. Run after the sign-in, it must
    // send the new customer's ID, 12, although there was none at the press.
    await act(async () => {
      store.dispatch(setUserLogin(customer));
      prompt().doAction?.();
    });
    expect(addWishlistApi).toHaveBeenCalledWith(expect.objectContaining({ customerId: 12 }));
  });
});

// Brands word the discount differently. Without a `Discount` the full price stands alone, even
// though the shirt still has a lower `SellingPrice`.
test.each([
  ["bn", shirt, ["₹ 1,749", "₹ 2,499", "30% OFF"]],
  ["znr", shirt, ["₹ 1,749", "₹ 2,499", "30%"]],
  ["bn", { ...shirt, Discount: undefined }, ["₹ 2,499"]],
])("with %s selected a price reads as it should", (brand, productData, texts) => {
  show(<ProductItemRenderPrice productData={productData} />, { brand });
  // The pattern matches any text that isn't empty, so the comparison also fails on an extra text
  // or another order.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test("the price of the chosen size shows", () => {
  show(<ProductItemRenderPrice productData={shirt} selectedSize={{ Price: 999 }} />);
  expect(screen.getByText("₹ 999")).toBeOnTheScreen();
});

/**
 * Starting from 100 makes the difference equal the percentage: `drop(5)` goes from 100 to 95.
 */
const drop = (priceDiff: number) => ({
  priceFlag: true,
  priceAlready: 100,
  priceLatest: 100 - priceDiff,
  priceDiff,
});
// The two drops mark the threshold: 5 percent earns a badge, 4 doesn't. Missing stock wins over
// the back end's label.
test.each([
  ["the back end's word", { productData: { productLabel: "Best Seller" } }, "Best Seller"],
  ["a drop of 5 percent", { priceDrop: drop(5) }, "Price Drop"],
  ["a drop of 4 percent", { priceDrop: drop(4) }, null],
  ["no stock", { productData: { productLabel: "New" }, isOutOfStock: true }, "Out of Stock"],
  ["nothing", {}, null],
])("the badge for %s", (_, props, text) => {
  show(<ProductItemRenderLabel {...props} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.queryByText(/./)).toBeNull();
});

test("five colours show, the others are counted, and each leads to its product", () => {
  // None of these IDs is the shirt's own 7, so the 3 expected below can come only from the pressed
  // colour. The shop, 5, is the shirt's, as the colours name none.
  const ColorWayData = [1, 2, 3, 4, 5, 6].map((ProductID) => ({
    ProductID,
    Color: `c${ProductID}`,
  }));
  show(<ProductItemRenderColor productData={{ ...shirt, ColorWayData }} />);
  expect(screen.getAllByRole("button")).toHaveLength(5);
  expect(screen.getByText("+2")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "Colour c3" }));
  expect(openPDPScreen).toHaveBeenCalledWith(expect.anything(), 3, 5);
});
