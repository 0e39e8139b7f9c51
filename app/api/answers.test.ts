import { type GenericSchema, safeParse } from "valibot";
import { startWithBackEnd } from "../../test/backEnd";
import { addToCartApi } from "../screens/bag/state/addToCart";
import { bagSettled } from "../screens/bag/state/bagQueue";
import { bagsReader } from "../screens/bag/state/cartRecords";
import { loadBag } from "../screens/bag/state/cartThunks";
import { addressListsReader } from "../screens/location/state/addressSlice";
import { productRatingsReader, sizeGuideReader } from "../screens/productPage/state/pdpSlice";
import { adviceReader } from "../screens/productPage/state/primeAiSlice";
import { productDetailAPI } from "../screens/productPage/state/productCalls";
import { sessionReader } from "../store/session/coreSlice";
import { SessionApi } from "../store/session/session";
import { productReader } from "../utils/catalogue/product";
import { recommendationDataEngineApi } from "./engine";
import { menuReader } from "./menu";
import { filterSettingsReader, productPageReader } from "./productLists";

/**
 * Expected where the reader must reject the whole answer rather than repair it.
 */
const UNREADABLE = "unreadable";
/**
 * Spares a row from repeating its input; the table then expects the given value itself.
 */
const AS_IT_CAME = "as it came";
type Case = [what: string, given: unknown, expected: unknown];

/**
 * Registers one test per row. The reader's output is compared, not just its success, so a row also
 * shows how values are converted.
 */
const table = (name: string, reader: GenericSchema, cases: Case[]) =>
  test.each(cases)(`${name}: %s`, (_, given, expected) => {
    const { success, output } = safeParse(reader, given);
    // toEqual treats a property that is undefined like one that is absent, so a row expecting {}
    // allows a reader to blank a field as well as to drop it.
    expect(success ? output : UNREADABLE).toEqual(expected === AS_IT_CAME ? given : expected);
  });

// biome-ignore format: one line a case
table("product", productReader, [
  ["ids, amounts and unknown fields", { ProductID: "7", ShopID: 2, Price: "99.5", New: [1] }, AS_IT_CAME],
  ["a size named by a number", { Sizes: [{ ID: 1, Name: 40 }] }, { Sizes: [{ ID: 1, Name: "40" }] }],
  ["unusable sizes", { Sizes: [null, { ID: 2 }, { Name: "M" }] }, { Sizes: [{ Name: "M" }] }],
  ["lists that are none", { Sizes: "M", ColorWayData: {} }, { Sizes: [], ColorWayData: [] }],
  ["prices that are none", { Price: "free", SellingPrice: null }, {}],
  ["odd features", { Features: { Fit: 2, Neck: {} } }, { Features: { Fit: "2" } }],
]);

// biome-ignore format: one line a case
table("reviews", productRatingsReader, [
  ["none", null, {}],
  ["counts that are none", { ratingcount: { ratings: null, all_reviews: null } }, { ratingcount: { all_reviews: [] } }],
  ["an unusable review", { ratingcount: { all_reviews: [{}, { customer_rating_id: 1, review_helpful: null }] } }, { ratingcount: { all_reviews: [{ customer_rating_id: 1 }] } }],
]);

/**
 * The size guide fills gaps with "" or {} instead of removing them, since headings and rows belong
 * together by position; removing one entry would shift the others.
 */
const chest = { measurement_name: "Chest" };
// biome-ignore format: one line a case
table("size guide", sizeGuideReader, [
  ["no guide", null, {}],
  ["what stands by its place", { Headings: [null, "Chest"], sizeguide: [null, { M: [null, chest] }] }, { Headings: ["", "Chest"], sizeguide: [{}, { M: [{}, chest] }] }],
]);

// Null means that nothing was saved and becomes an empty list, at the top and within a group. Any
// text in its place is an error, so it isn't mistaken for a customer without addresses.
table("saved addresses", addressListsReader, [
  ["none", null, []],
  ["none of them named", [{ addresses: null }], [{ addresses: [] }]],
  ["something else", "odd", UNREADABLE],
]);

/**
 * The one usable hit; the row with unusable hits expects it to survive between null and a hit
 * whose _source is a number.
 */
const hit = { _source: { ProductID: 1 } };
/**
 * Wraps buckets into a full list answer with one facet. It builds both the input and the expected
 * value, so a row differs only in the buckets.
 */
const sized = (buckets: unknown) => ({
  products: { hits: [] },
  aggregations: { Sizes: { Sizes: { buckets } } },
});
// biome-ignore format: one line a case
table("list", productPageReader, [
  ["no products", { products: null }, UNREADABLE],
  ["products that are no list", { products: { hits: "x", total: 9 } }, UNREADABLE],
  ["nothing found", { products: { total: 0 } }, AS_IT_CAME],
  ["unusable hits", { products: { hits: [null, { _source: 1 }, hit], total: "3" } }, { products: { hits: [hit], total: 3 } }],
  ["odd values of a facet", sized([{ key: 40 }, {}, null]), sized([{ key: "40" }])],
  ["the bounds of prices", sized([{ min: "1", max: 2 }]), sized([{ key: "", min: 1, max: 2 }])],
]);

// biome-ignore format: one line a case
table("facets", filterSettingsReader, [
  ["no list", {}, UNREADABLE],
  ["a facet without a name", [null, { filtersData: [{ show: 1 }, { name: "Fit" }] }], [undefined, { filtersData: [{ name: "Fit" }] }]],
  ["colours by name", [{ colorsData: { red: { hex_code: "#f00" } } }, {}], AS_IT_CAME],
]);

// biome-ignore format: one line a case
table("menu", menuReader, [
  ["no list", { name: "Men" }, UNREADABLE],
  ["no usable group", [{}], UNREADABLE],
  ["a group without a name", [{ link: "/a" }, { name: "Men", groupData: 1 }], [{ name: "Men", groupData: [] }]],
]);

// biome-ignore format: one line a case
table("session", sessionReader, [
  ["an empty token", { deviceToken: "" }, UNREADABLE],
  ["odd switches", { deviceToken: "t", popUpConfiguration: 1, expressDelivery: "0" }, { deviceToken: "t", popUpConfiguration: [], expressDelivery: false }],
]);

/**
 * One id is a number and the other is text, and both must come through unchanged, unlike the
 * quantity, which is turned into a number.
 */
const row = { id_product: 1, id_product_attribute: "12" };
/**
 * A bag with a single cart. The amount to pay is what a cart can't do without: "?" there makes the
 * bag unreadable, while a "?" as a row's price only drops that field.
 */
const bag = (products: unknown[], finalcartvalue: unknown = "99") => [
  { id_cart: 5, products, finalcartvalue },
];
// biome-ignore format: one line a case
table("bag", bagsReader, [
  ["no list", null, UNREADABLE],
  ["no cart", [{}], UNREADABLE],
  ["no amount to pay", bag([row], "?"), UNREADABLE],
  ["odd rows", bag([{}, { ...row, size: 40, quantity: "2", totalproductprice: "?" }]), bag([{ ...row, size: "40", quantity: 2 }])],
]);

// Advice is either one size, read as text, or an object of measures. The last row makes sure that
// an answer with nothing but a success flag isn't taken for such an object.
table("size advice", adviceReader, [
  ["a number", 40, "40"],
  ["waist and length", { a: "32", b: 34 }, AS_IT_CAME],
  ["something else", { success: true }, UNREADABLE],
]);

// Three results that carry no data although the call reports success. The empty list is wrapped
// twice because each row is a list of arguments.
describe.each([[[]], [null], [{}]])("a success with the results %j", (results) => {
  const spoilt = () => ({ success: true, results });

  test("leaves the session as it is", async () => {
    const { store, answer } = await startWithBackEnd();
    // Kept before the answer is spoilt, so the comparison shows that the device data was neither
    // cleared nor partly overwritten.
    const before = store.getState().CoreReducers.deviceData;
    answer("/user/session", spoilt);
    expect(await SessionApi()).toBeNull();
    expect(store.getState().CoreReducers.deviceData).toEqual(before);
  });

  test("has the product page offer its retry", async () => {
    const { store, answer } = await startWithBackEnd();
    answer("*", spoilt);
    await store.dispatch(productDetailAPI({ productId: 101003 }));
    // Only the presence of a message matters here, as the retry depends on it and not on its
    // wording.
    expect(store.getState().PDPReducers.errorMessage).not.toBe("");
  });
});

test("rails are read for whoever asks", async () => {
  const { answer } = await startWithBackEnd();
  // Builds the nested answer for both sides of the comparison. Sizes goes in as "M", which is no
  // list, and must come out as [], just as the product reader does it.
  const rails = (Sizes: unknown) => ({ products: [{ hits: [{ _source: { Sizes } }] }] });
  answer("*", () => ({ success: true, results: rails("M") }));
  expect((await recommendationDataEngineApi())?.data.results).toEqual(rails([]));
});

// The refusal is read as a statement about the bag and not as a failure: the rows kept in the
// store have to go, or the product page would still show the product as added.
test("a bag that is refused as empty is empty for the product page too", async () => {
  const { store, answer } = await startWithBackEnd();
  const product = { productData: { ProductID: 101003 }, sizeData: { ID: 1010032 } };
  await store.dispatch(addToCartApi(product));
  // Adding must have settled before the bag is read or loaded again, so that a late result can't
  // change it in between.
  await bagSettled();
  // Proves that there was something to remove; without this check the empty list at the end could
  // be the initial state.
  expect(store.getState().CartReducers.cartData).toHaveLength(1);
  // Set only now, so that adding the product above still got its normal answer.
  answer("/cart", () => ({ success: false, msg: ["EMPTY_CART"] }));
  await store.dispatch(loadBag());
  expect(store.getState().CartReducers.cartData).toEqual([]);
});
