import { eventServices } from "../../../backend/dev/events";
import type { AppConfig } from "../../config/appConfig";
import { setAppConfig } from "../../config/configSlice";
import { chooseSdks } from "../../platform/sdks/sdks";
import { type Recorded, standIns } from "../../platform/sdks/standIns";
import { setUserInfo } from "../../screens/account/state/profileSlice";
import { setSelectedApp } from "../../store/brand/brandSlice";
import { dispatch, injectStore } from "../../store/holder";
import { setAnalyticsFlags } from "../../store/session/coreSlice";
import { setUserLogin } from "../../store/signIn/coreUserSlice";
import { createStore } from "../../store/store";
import { CTCheckProfileExists, CTLogin, CTNeedHelp, CTSignUp } from "./account";
import { CTFilters, CTMenuEvent, CTSortBy } from "./browsing";
import { CTOrderConfirmed, CTPaymentInitiated } from "./orders";
import { CTAddedCart, CTAddWishlist, CTBagPage, CTRemovedCart } from "./products";

// Jest lifts this call above the imports, so modules that read the platform while loading get
// these values. PLATFORM returns in the expectations as "Source BN".
jest.mock("../../platform/device", () => ({
  PLATFORM: "android",
  getBundleId: () => "com.brenvik.dorvane",
  getAppVersion: () => "1.0.0",
  getUniqueId: async () => "test-device",
}));

let recorded: Recorded[] = [];
const fetched = jest.spyOn(globalThis, "fetch");

/** What reached the installed app's SDK, by operation. */
const toSdk = (operation: string) =>
  recorded.filter((call) => call.operation === operation).map(({ values }) => values);

/**
 * The first of the values says where the upload went, the second is what was sent.
 */
type Uploaded = { sdk: string; operation: string; values: [{ account: string }, object] };
/** What the relay uploaded to the accounts of other brands, oldest first. */
async function uploaded() {
  // Gives uploads still under way 20 ms to arrive before the service is asked.
  await new Promise((resolve) => setTimeout(resolve, 20));
  const all = (await (await eventServices.request("/dev/events")).json()) as Uploaded[];
  // The service lists the newest first, hence the reversal.
  return all.reverse().map(({ operation, values: [to, data] }) => [to.account, operation, data]);
}

beforeEach(async () => {
  recorded = [];
  chooseSdks(standIns((call) => recorded.push(call)));
  // The reset drops earlier calls and also an implementation that a test put in, such as the one
  // answering 400. The forwarding one must therefore be set again each time.
  fetched
    .mockReset()
    .mockImplementation(async (url, request) => eventServices.request(String(url), request));
  // Goes to the service directly, so it doesn't count as a call of fetch.
  await eventServices.request("/dev/events", { method: "DELETE" });
  // Must precede the dispatches below, which act on the store that was injected.
  injectStore(createStore());
  // This address is the start of the product URL expected further down.
  dispatch(setAppConfig({ WebUrl: { BN: "https://bn.test" } } as AppConfig));
  dispatch(setSelectedApp({ data: "bn" }));
});

const login = { firstName: "Asha", lastName: "Rao", email: "asha@mail.test", mobileNo: "98450" };

test("a sign-in names the customer and the event bears the brand's name", async () => {
  await CTLogin({ ...login, gender: "Ms." }, { capillary_user_id: 41 }, "bn");
  // Comparing the whole list also pins the order: the customer is named before the event is
  // recorded.
  expect(recorded).toEqual([
    {
      sdk: "crm",
      operation: "onUserLogin",
      values: [
        {
          Name: "Asha Rao",
          Identity: 41,
          Email: "asha@mail.test",
          Phone: "+9198450",
          Gender: "F",
          firstName: "Asha",
          "MSG-whatsapp": true,
          "Installed App": "bn",
        },
      ],
    },
    {
      sdk: "crm",
      operation: "recordEvent",
      values: [
        "Login",
        {
          "Channel BN": "phone",
          "Phone BN": "98450",
          "Email BN": "asha@mail.test",
          "Source BN": "android",
          "Installed App": "bn",
        },
      ],
    },
  ]);
  // The installed app's brand is served by its SDK alone, without any request.
  expect(fetched).not.toHaveBeenCalled();
});

// A number and its text must give the same numeric Identity, or one customer could end up with
// two.
test.each([
  ["a number", login, 7, { Identity: 7, Phone: "+9198450" }],
  ["a text", login, "7", { Identity: 7 }],
  ["0, so the e-mail address counts", login, 0, { Identity: "asha@mail.test" }],
])("the customer's id is %s", async (_, record, id, profile) => {
  await CTSignUp(record, { capillary_user_id: id }, "bn");
  expect(toSdk("onUserLogin")).toEqual([[expect.objectContaining(profile)]]);
});

test("a customer without id, address and number gets no made-up ones", async () => {
  await CTLogin({ firstName: "Asha" }, { capillary_user_id: 0 }, "bn");
  // The default turns a missing call into a failed expectation instead of a destructuring error.
  const [[profile] = []] = toSdk("onUserLogin");
  expect(profile).not.toHaveProperty("Identity");
  expect(profile).not.toHaveProperty("Phone");
});

test("another brand's account gets the customer's profile once, and every sign-in", async () => {
  // Signs in twice and waits for the uploads in between, so the second round meets an account that
  // has the profile already. The expected list is thus one profile followed by two logins.
  for (const _ of [1, 2]) {
    await CTLogin(login, { capillary_user_id: 41 }, "tlm");
    await uploaded();
  }
  const names = (await uploaded()).map(([account, name]) => `${account} ${name}`);
  expect(names).toEqual(["tlm (test) profile", "tlm (test) Login", "tlm (test) Login"]);
  // The SDK gets no event for another brand, although onUserLogin is still called on it.
  expect(toSdk("recordEvent")).toEqual([]);
});

test("without its profile a sign-in isn't uploaded", async () => {
  // Lookups succeed but find nothing, and whatever is posted is refused, so the profile can't be
  // created.
  fetched.mockImplementation(async (_url, request) =>
    request?.method === "POST" ? new Response("{}", { status: 400 }) : new Response("{}"),
  );
  await CTLogin(login, { capillary_user_id: 41 }, "dv");
  await uploaded();
  // Two requests, the lookup and the refused upload of the profile. A third would mean that the
  // login was sent regardless.
  expect(fetched.mock.calls.map(([url]) => new URL(String(url)).pathname)).toEqual([
    "/crm/dv/1/profile.json",
    "/crm/dv/1/upload",
  ]);
});

test("choosing another brand only sees to the profile there, and only for customers", async () => {
  // Nobody is signed in yet, so this call must leave no trace. Neither must the later one for
  // "bn", the installed app's brand; the last call accounts for the single upload.
  await CTCheckProfileExists("nq");
  dispatch(setUserLogin({ data: { ...login, isLoggedIn: true } }));
  dispatch(setUserInfo({ data: { capillary_user_id: 41 } }));
  await CTCheckProfileExists("bn");
  await CTCheckProfileExists("nq");
  expect(await uploaded()).toEqual([
    ["nq (test)", "profile", expect.objectContaining({ Identity: 41 })],
  ]);
});

/**
 * Size L has prices of its own and no stock, while M falls back on the product's prices. The two
 * spaces in LinkRewrite must become one hyphen in the URL.
 */
const product = {
  ProductID: 123,
  ShopID: 2,
  Name: "Linen Shirt",
  LinkRewrite: "Linen  Shirt",
  DefaultCategoryName: "Shirts",
  Price: 2999,
  SellingPrice: 1799,
  Sizes: [
    { Name: "M", Quantity: 2 },
    { Name: "L", Quantity: 0, Price: 3100, SellingPrice: 3100 },
  ],
};

// The discount is 2999 - 1799 = 1200. A flat amount isn't a percentage, so that column is 0.
// Without a Discount both columns are 0, although the prices differ. Size L costs 3100 before and
// after, so its discount is 0 and the 40 percent isn't reported either.
test.each([
  ["a percentage", { Amount: 40 }, undefined, ["1799.00", "2999.00", "1799", "1200", "40"]],
  [
    "a flat amount",
    { Type: "flat", Amount: 1200 },
    undefined,
    ["1799.00", "2999.00", "1799", "1200", 0],
  ],
  ["no discount", undefined, undefined, ["1799.00", "2999.00", "1799", 0, 0]],
  ["the chosen size's own price", { Amount: 40 }, "L", ["3100.00", "3100.00", "3100", 0, 0]],
])("prices of a product with %s", async (_, Discount, size, prices) => {
  await CTAddedCart({ ...product, Discount }, "bn", size);
  const [[name, data] = []] = toSdk("recordEvent") as [string, Record<string, unknown>][];
  const keys = ["Price", "Actual Price", "Discounted Price", "Discount", "Discount Percentage"];
  expect([name, ...keys.map((key) => data?.[`${key} BN`])]).toEqual(["Added to Cart", ...prices]);
  // With no size chosen, M is reported: the first in the list and the one in stock.
  expect(data).toMatchObject({
    "Size BN": size ?? "M",
    "Product URL BN": "https://bn.test/p/linen-shirt-123.html",
  });
  // The product is also added to the list of cart products in the customer's profile, with its id
  // as text.
  expect(toSdk("profileAddMultiValueForKey")).toEqual([["123", "Cart_product_ids"]]);
});

/**
 * Both shop fields get the same id, so the reports find the shop under either name.
 */
const line = (id_shop: number, name: string, more = {}) => ({
  id_shop,
  shopId: id_shop,
  id_product: 9,
  name,
  totalproductprice: 1499,
  ...more,
});
const INNERWEAR = 17;
const MARKETPLACE = 35;

test("the bag is reported brand by brand; innerwear counts as Gravell, the marketplace has no account", async () => {
  // Lines of one brand are deliberately not adjacent, so grouping can't rely on their order.
  await CTBagPage([
    line(2, "Shirt", { size: "M" }),
    line(INNERWEAR, "Vest"),
    line(MARKETPLACE, "Lamp"),
    line(2, "Chino"),
    line(6, "Jacket"),
  ]);
  // Shirt and Chino share one event. The Chino has no size, but its place is kept, giving "M,", so
  // that sizes still line up with names.
  expect(toSdk("recordEvent")).toEqual([
    [
      "Bag Page",
      expect.objectContaining({
        "Product Name DORVANE": "Shirt,Chino",
        "Size DORVANE": "M,",
        "Price DORVANE": "1499.00,1499.00",
      }),
    ],
  ]);
  const gravell = { "Product Name DORVANE": "Vest,Jacket", "Sub Brand DORVANE": "griw" };
  // Vest and Jacket come from different shops but share an account and one event. The Lamp turns
  // up in neither list.
  expect(await uploaded()).toEqual([["gr (test)", "Bag Page", expect.objectContaining(gravell)]]);
});

test("a payment is reported to each brand of the bag", async () => {
  // Shop 3 occurs twice, yet its brand must get a single report: four lines make one SDK event and
  // two uploads.
  const lines = [line(3, "Blazer"), line(INNERWEAR, "Vest"), line(2, "Shirt"), line(3, "Tie")];
  await CTPaymentInitiated("UPI", { id_cart: 55 }, 4, "bn", lines);
  const paid = { "PaymentMode DORVANE": "UPI", "OrderNumber DORVANE": "55" };
  expect(toSdk("recordEvent")).toEqual([["Payment Initiated", expect.objectContaining(paid)]]);
  expect((await uploaded()).map(([account]) => account)).toEqual(["dv (test)", "gr (test)"]);
});

test("an order is charged to each brand with its own lines and sum", async () => {
  // Amounts come as texts, so the sums below also prove that they are added as numbers, not
  // joined.
  const ordered = (shopId: number, productId: number, totalPrice: string) => ({
    shopId,
    productId,
    totalPrice,
    ProductName: "Shirt",
    unitPrice: "899.5",
    totalProductDiscount: "100",
  });
  await CTOrderConfirmed({
    results: {
      order: {
        id_order: 8,
        orderNo: "Q8",
        cod_charges: "49",
        discounts: {
          egv: [{ value_tax_incl: 100, coupon_code: "GIFT" }, { value_tax_incl: "50" }],
          coupons: [{ shop_id: "2", coupon_code: "TEN" }],
        },
      },
      productDetails: [ordered(2, 1, "800"), ordered(INNERWEAR, 2, "300"), ordered(2, 3, "700")],
    },
  });
  // 800 + 700 = 1500 for the lines of shop 2; the 300 belongs to the other account. The vouchers
  // add up to 100 + 50 = 150, though just one has a code. The actual price is 899.5 + 100 without
  // the half, so 999. The coupon's shop id "2" is text and must still match the number 2.
  expect(toSdk("recordChargedEvent")).toEqual([
    [
      {
        "Installed App": "bn",
        "Total Amount Paid": "1500",
        COD: "true",
        orderID: "8",
        orderNumber: "Q8",
        status: "Order Placed",
        voucherCode: "GIFT",
        voucherCodeValue: "150",
      },
      [
        expect.objectContaining({
          productID: "1",
          price: 800,
          actualPrice: 999,
          couponCode: "TEN",
        }),
        expect.objectContaining({ productID: "3", price: 700 }),
      ],
    ],
  ]);
  // Bought products leave the cart list in the profile. The SDK is asked for 1 and 3, not for 2,
  // which went to the other brand.
  expect(toSdk("profileRemoveMultiValueForKey")).toEqual([
    ["1", "Cart_product_ids"],
    ["3", "Cart_product_ids"],
  ]);
  const item = expect.objectContaining({ productID: "2", "Sub Brand": "griw" });
  // An upload carries the lines inside the record, under Items, while the SDK takes them as a
  // second argument.
  expect(await uploaded()).toEqual([
    [
      "gr (test)",
      "Charged",
      expect.objectContaining({ "Total Amount Paid": "300", Items: [item] }),
    ],
  ]);
});

test.each<[string, () => unknown, string, object]>([
  [
    "a bag line moved to the wishlist",
    () => CTAddWishlist({ ...line(2, "Shirt"), id_product_attribute: 4, shopname: "BN" }, "dv"),
    "Added to WishList",
    { productID: "9", subCategoryID: "4", Tags: "BN", "Price DV": "1499.00" },
  ],
  [
    "a removed line without a description",
    () => CTRemovedCart(line(2, "Shirt", { availablesizes: [{ Name: "M" }, { Name: "L" }] }), "bn"),
    "Remove Cart",
    { productDetails: "bn", size: "M,L", price: "1499.00" },
  ],
  [
    "a menu entry of the third level",
    () => CTMenuEvent({ l1: "MEN", l2: "Shirts", l3: "Formal" }, "bn"),
    "MEN - Brenvik",
    { Shirts: "Formal" },
  ],
  [
    "a menu entry of the first level",
    () => CTMenuEvent({ l1: "MEN", l2: "" }, "bn"),
    "Category - Brenvik",
    { MEN: "MEN" },
  ],
  [
    "a sort order",
    () => CTSortBy("&sort=product_effectiveprice_cents desc", "bn"),
    "Sort By",
    { "Price BN": "High to low" },
  ],
  [
    "filters",
    () => CTFilters([], { Sizes: { M: {}, L: {} }, Color: { "#00f": { name: "Blue" } } }, "bn"),
    "Filters",
    { "Sizes BN": "M,L", "Color BN": "Blue", "CT Source BN": "app" },
  ],
  [
    "a call for help",
    () => CTNeedHelp({ faq: true }, "bn"),
    "Need Help",
    { "FAQs DORVANE": "FAQs" },
  ],
])("%s", async (_, send, name, data) => {
  await send();
  // The outer list is compared exactly, so a second event would fail the test. The data may hold
  // more than what is listed.
  expect(toSdk("recordEvent")).toEqual([[name, expect.objectContaining(data)]]);
});

test("nothing goes out while the service is switched off", async () => {
  dispatch(setAnalyticsFlags({ enableCT: false }));
  await CTLogin(login, { capillary_user_id: 41 }, "bn");
  // Shop 3 would be served by an upload and the login by the SDK, so both ways out are covered.
  await CTAddedCart({ ...product, ShopID: 3 }, "bn");
  expect([recorded, fetched.mock.calls]).toEqual([[], []]);
  // Switching the flag back on in the same store shows that it is read at each report, not once at
  // the start.
  dispatch(setAnalyticsFlags({ enableCT: true }));
  await CTAddedCart(product, "bn");
  expect(toSdk("recordEvent")).toHaveLength(1);
});
