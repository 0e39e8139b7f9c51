import { UIStrings } from "../../config/uiStrings";
import { chooseSdks } from "../../platform/sdks/sdks";
import { type Recorded, standIns } from "../../platform/sdks/standIns";
import { setBrandStoreData } from "../../screens/location/state/hyperlocalSlice";
import { setSelectedApp } from "../../store/brand/brandSlice";
import { dispatch, injectStore } from "../../store/holder";
import { setAnalyticsFlags } from "../../store/session/coreSlice";
import { createStore } from "../../store/store";
import {
  abobeClickDeleteCart,
  adobeClickPaymentInitiate,
  adobeClickPlp,
  adobeClickPopUp,
  adobeOrderResponse,
  bannerClick,
  buttonClick,
  widgetBannerClick,
} from "./clicks";
import { createProductData, getCurrentPage, setUTMData } from "./core";
import { adobeLoadCart, adobeLoadCommon, adobeLoadCouponPromotion, adobeLoadPdp } from "./loads";

let recorded: Recorded[] = [];
/** The reports that went out: their kind, name and fields. */
const reports = () =>
  recorded.map(({ operation, values: [name, context] }) => ({
    operation,
    name,
    context: context as Record<string, unknown>,
  }));

beforeEach(() => {
  recorded = [];
  // Must run before a test sends anything, or the calls would go to the SDKs chosen before and
  // recorded would stay empty.
  chooseSdks(standIns((call) => recorded.push(call)));
  // A new store drops the flags, the brand and the chosen store that an earlier test dispatched,
  // so the tests don't depend on their order.
  injectStore(createStore());
  // The expected values rely on this brand, for example in "bn-cart page", "TEN-bn" and the icid
  // texts.
  dispatch(setSelectedApp({ data: "bn" }));
});

describe("the text of a product", () => {
  // Takes a product text apart again: six parts between semicolons, the last one made of
  // name=value pairs between bars. The named fields are spread beside the parts, so a case can
  // expect just the ones it is about. A value that holds one of these separators would be cut
  // here.
  const parts = (text: string) => {
    const [category, id, quantity, price, events = "", fields = ""] = text.split(";");
    const named = Object.fromEntries(fields.split("|").map((item) => item.split("=")));
    return { category, id, quantity, price, events, ...named };
  };

  test("holds its six parts", () => {
    const product = {
      ProductID: 12,
      ShopID: 3,
      Name: "Shirt",
      DefaultCategoryName: "Shirts",
      Color: "Blue",
      Gender: "Men",
      StyleCode: "S1",
      Price: 2999.9,
      SellingPrice: "1799",
      Quantity: 4,
    };
    // Lower-cased because the whole delivery field is, whatever the case of the text in UIStrings.
    const delivery = `normal mode-${UIStrings.FREE_STANDARD_DELIVERY}`.toLowerCase();
    // The size's prices win over the product's: 3100 and 1900 are reported, not 2999.9 and 1799,
    // and event15 is their difference, 3100 - 1900 = 1200. The position 0 becomes eVar23=1, so
    // positions count from one, and the quantity is 1 although the product has a Quantity of 4.
    expect(
      createProductData(product, 0, { Name: "M", Price: 3100, SellingPrice: 1900 }, "plp"),
    ).toBe(
      ";12;1;1900;event13=3100|event14=1900|event15=1200|event61=1;" +
        "eVar19=Shirts|eVar23=1|eVar30=Shirt|eVar32=dv|eVar33=available|eVar34=Blue|eVar35=M|" +
        "eVar36=Men|eVar44=S1|eVar90=na|eVar91=na|eVar92=regular|" +
        `eVar94=${delivery}|eVar59=plp|eVar188=na`,
    );
  });

  // Each row gives a few fields of a product and the parts they must lead to. Separators in a name
  // become one space each, so "; " turns into two spaces. An order's line takes both amounts in
  // priceUniqueId off its price: 999 - 100 - 50 = 849. For a bag line outofstock decides about the
  // stock, as a number or as text, while a plain product goes by its Quantity.
  test.each([
    ["a name with separators", { Name: "Tie; silk, red|blue" }, { eVar30: "Tie  silk  red blue" }],
    ["a bag line without stock", { outofstock: 1, Quantity: 5 }, { eVar33: "out of stock" }],
    ["a bag line with stock", { outofstock: "0" }, { eVar33: "available" }],
    ["a product without stock", { Quantity: 0 }, { eVar33: "out of stock" }],
    ["a shop without storefront", { ShopID: 35 }, { eVar32: "2" }],
    [
      "an order's line with its discounts",
      { sellingprice: 999, priceUniqueId: "100-50" },
      { price: "849" },
    ],
    [
      "a monogram",
      { personalisation: "MONOGRAM", monogram_initials: "AR", monogram_color: "Red" },
      {
        eVar92: "monogram",
        eVar188:
          "mono1:initials-AR_mono2:fontstyle-na_mono3:color-Red_mono4:monogramstyle-na_mono5:placement-na",
      },
    ],
    [
      "a custom shirt",
      {
        personalisation: UIStrings.CUSTOM_SELECTION,
        brand: "Dravemont",
        size: "40",
        features: { Color: "White", Collar: "Cutaway", Fit: "Slim" },
      },
      {
        eVar91: "Cust1:colour-White_Cust2:collar-Cutaway_Cust3:size-40_Cust4:fit-Slim",
        eVar92: "customization",
      },
    ],
  ])("%s", (_, product, expected) => {
    // toMatchObject ignores the fields that a row doesn't mention, so a new field in the text
    // breaks only the full comparison above.
    expect(parts(createProductData(product))).toMatchObject(expected);
  });

  // The brand has store "12" chosen in all three rows. A bag line is judged by its own id_store
  // instead, where 0 means no store, so the second row stays in normal mode despite the brand's
  // choice.
  test.each([
    ["chosen for the brand", {}, "store mode"],
    ["not of a bag line without one", { adobeCallFrom: "cart", id_store: 0 }, "normal mode"],
    ["of a bag line", { adobeCallFrom: "cart", id_store: "12" }, "store mode"],
  ])("the store is the one %s", (_, line, mode) => {
    dispatch(setBrandStoreData({ bn: { enabled: true, store: { storeId: "12" } } }));
    // Only the start of the delivery field is checked, since the text after the dash depends on
    // the delivery.
    expect(parts(createProductData(line)).eVar94).toMatch(`${mode}-`);
  });
});

test("routes have a page, except those that reports don't know", () => {
  // An unknown route gives empty strings and not undefined, so callers can take pageName and
  // channel from the result without a check.
  expect([getCurrentPage("LookBookGalleryScreen"), getCurrentPage("nowhere")]).toEqual([
    { pageName: "lookbook page", channel: "lookbook" },
    { pageName: "", channel: "" },
  ]);
});

test("a campaign needs one of its own words", () => {
  // The campaign text has six places between colons, and utm_term fills the fifth, hence four
  // colons before "sale" and one after it. A gclid alone doesn't make a campaign and gives
  // undefined.
  expect([setUTMData({ utm_term: "sale" }), setUTMData({ gclid: "1" })]).toEqual([
    "::::sale:",
    undefined,
  ]);
});

/**
 * The bag behind the payment and order rows. The coupon's id is the number 7 in one list and the
 * text "7" in another, so matching has to work across both types. Just the first itemized discount
 * carries a couponFlag of 1, which is why the coupon amount is 60 and leaves out the other 40. The
 * credits are the discount with the credits text in its name.
 */
const bag = {
  products: [{ id_product: 1 }, { id_product: 2 }],
  finalcartvalue: 1500,
  totaldiscount: 100,
  itemizeddiscounts: [
    { couponFlag: 1, specific_coupon_id: 7, a_shopid: 2, value_tax_incl: "60" },
    { couponFlag: 0, specific_coupon_id: 8, a_shopid: 3, value_tax_incl: 40 },
  ],
  cartDiscounts: [{ specific_coupon_id: "7", coupon_code: "TEN" }],
  discounts: [
    { specific_coupon_id: 7, coupon_code: "TEN" },
    { offer_name: `${UIStrings.CREDITS} used`, actual_discount: "40" },
  ],
};
/**
 * The events whose values stand in the product texts; both order rows expect them at the end of
 * the event list.
 */
const tail = ",event13,event14,event15,event61";

// A row holds its title, the sender to run, the SDK operation, the report's name and the fields to
// look for. The paid order shows that the id " Q8 " is trimmed and lower-cased and that
// total_paid, 1400, goes before the bag's 1500; the failed one has no such amount and reports
// 1500. Its voucher total of 50 comes from the redeemAmount given as text.
test.each<[string, () => unknown, string, string, object]>([
  [
    "a page keeps the type that its screen gives",
    () => adobeLoadCommon("plp", "product listing", { pageType: "own" }),
    "trackState",
    "plp",
    { pageType: "own", pageName: "plp", channel: "android|product listing", pincode: "na" },
  ],
  [
    "the bag",
    () => adobeLoadCart({ cartMetaInfo: { productCount: 3 } }, [bag], { utm_source: "mail" }),
    "trackState",
    "cart page",
    {
      "&&events": expect.stringMatching(/event22=3$/),
      "&&products": expect.stringMatching(/^;1;.+, ;2;/),
      cartValue: 1500,
      pageType: "bn-cart page",
      utm_tracking: "mail:::::",
    },
  ],
  [
    "a product that was scanned in a store",
    () => adobeLoadPdp({ ProductID: 1, ShopID: 3, hasSizeChart: 1 }, "", true),
    "trackState",
    "product page",
    {
      pageName: "Intermediate product page",
      pageType: "Intermediate",
      brand: "Dravemont",
      sizeChartAvailability: "available",
    },
  ],
  [
    "the coupons of the bag",
    () => adobeLoadCouponPromotion("CartScreen"),
    "trackState",
    "coupons and promotions",
    { parentPage: "cart page", pageType: "shopping page - cart" },
  ],
  [
    "a banner without a campaign",
    () =>
      bannerClick({
        linkName: "banner click",
        linkPageName: "home page",
        channel: "home",
        bannerName: "Sale",
        widgetName: "Hero",
      }),
    "trackAction",
    "banner click",
    { icid: "home page-bn|sale|na|na|na|hero|na", linkPageName: "home page" },
  ],
  [
    "a widget without a banner",
    () =>
      widgetBannerClick({
        linkName: "widget click",
        pageName: "home page",
        channel: "home",
        ctaName: "Shop",
      }),
    "trackAction",
    "widget click",
    { icid: "home page-bn|na|na|shop|na|shop|na" },
  ],
  [
    "a button of a pop-up",
    () => adobeClickPopUp("coupon pop-up", "cart page", "cart", undefined, "apply"),
    "trackAction",
    "apply",
    { linkPageName: "coupon pop-up", parentPage: "cart page", linkName: "apply" },
  ],
  [
    "a hit of the search",
    () => adobeClickPlp({ ProductID: 1, Quantity: 0 }, 0, "search", "plp_screen"),
    "trackAction",
    "product click",
    { productPosition: 0, stockStatus: "out of stock", linkPageName: "search listing page" },
  ],
  [
    "a payment that starts",
    () => adobeClickPaymentInitiate("place order", bag, "CheckoutScreen"),
    "trackAction",
    "place order",
    {
      "&&events": expect.stringMatching(/event62=2$/),
      couponDetails: "TEN-bn",
      pageType: "checkout page",
      linkPageName: "checkout payment method",
    },
  ],
  [
    "an order",
    () =>
      adobeOrderResponse(" Q8 ", { results: [bag] }, "order confirmation page", 2, "UPI", {
        order: { total_paid: 1400 },
      }),
    "trackState",
    "order confirmation page",
    {
      orderID: "q8",
      "&&events": `purchase,event33=1400:q8,event34=100,event43=0,event44=2${tail}`,
      finalAmount: 1400,
      couponDetails: "TEN-bn",
      totalCouponAmount: 60,
      totalCreditAmount: "40",
      totalVoucherAmount: 0,
      paymentMethod: "UPI",
    },
  ],
  [
    "an order that failed",
    () =>
      adobeOrderResponse(
        9,
        { results: [bag], appliedEGV: [{ redeemAmount: "50" }] },
        "order failure page",
      ),
    "trackState",
    "order failure page",
    {
      "&&events": `event56,event57=1500:9,event64=100,event65=2${tail}`,
      totalVoucherAmount: 50,
    },
  ],
])("%s", async (_, send, operation, name, context) => {
  // Awaited because senders are asynchronous; without it the list would be compared before the
  // report arrived.
  await send();
  // Comparing the whole list proves that exactly one report went out, while objectContaining
  // leaves room for the common fields that a row doesn't name.
  expect(reports()).toEqual([{ operation, name, context: expect.objectContaining(context) }]);
});

// The button click is sent as a counterpart: it shows that the brand is left out for the order
// alone and isn't missing from the reports in general.
test("bags and orders name no brand, as they hold several", async () => {
  await adobeOrderResponse(9, { results: [bag] }, "order confirmation page");
  await buttonClick("share", "product page", "product");
  expect(reports().map(({ context }) => context.brand)).toEqual([undefined, "bn"]);
});

// The order of the steps matters. The deleted line and the unreadable product are tried while
// Adobe is still on, so their silence is not owed to the switch, which is turned off only for the
// button click.
test("nothing is sent while switched off, of a line that moved, or of what can't be read", async () => {
  await abobeClickDeleteCart(true, {});
  await adobeLoadPdp(undefined as never);
  dispatch(setAnalyticsFlags({ enableAdobe: false }));
  await buttonClick("share", "product page", "product");
  expect(recorded).toEqual([]);
});
