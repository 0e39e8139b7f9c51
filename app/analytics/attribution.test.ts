/*
 * Checks which account each event goes to, what it carries, and how campaigns and short links are
 * treated. Every test starts with a new store, a cleared `fetch` spy that answers `{}`, and SDKs
 * that push their calls to `recorded`. Product and purchase events leave over HTTP and are read
 * back with `sent`; sign-ins go through the SDK and are read from `recorded`.
 */
import { getBundleId } from "../platform/device";
import { chooseSdks } from "../platform/sdks/sdks";
import { type Recorded, standIns } from "../platform/sdks/standIns";
import { dispatch, getState, injectStore } from "../store/holder";
import { setAnalyticsFlags } from "../store/session/coreSlice";
import { createStore } from "../store/store";
import {
  AF_performOnAppAttribution,
  af_add_to_cart_bn,
  af_login,
  af_purchase,
  af_remove_from_cart_bn,
  initAfListeners,
} from "./attribution";
import { set_af_utm_parameters, set_appsflyer_id } from "./attributionSlice";

// Jest lifts this above the imports, so the tested module already sees Android when it loads.
// There an account is the bundle id itself, with no store id to look up. `getBundleId` is a mock
// so that a test can choose the installed app.
jest.mock("../platform/device", () => ({
  PLATFORM: "android",
  getBundleId: jest.fn(),
  getAppVersion: () => "1.0.0",
  getUniqueId: async () => "test-device",
}));

const BN = "com.brenvik.dorvane";
const DV = "com.dravemont.dorvane";
const GR = "com.gravellindia.dorvane";

let recorded: Recorded[] = [];
const fetched = jest.spyOn(globalThis, "fetch");

const sent = () =>
  fetched.mock.calls.map(([url, request]) => {
    // The account is the last part of the request's path, and the rest is in its JSON body.
    const { eventName, eventValue, appsflyer_id } = JSON.parse(String(request?.body));
    return { to: String(url).split("/").at(-1), eventName, eventValue, appsflyer_id };
  });

// The store has to be injected before `dispatch`, which works on the injected one.
beforeEach(() => {
  jest.mocked(getBundleId).mockReturnValue(BN);
  recorded = [];
  chooseSdks(standIns((call) => recorded.push(call)));
  fetched.mockReset().mockImplementation(async () => new Response("{}"));
  injectStore(createStore());
  dispatch(set_appsflyer_id({ data: "install-1" }));
});

// The columns are the installed app, the product's shop, the accounts in the order they are told,
// and the event's name. Shop 17 yields two brands in the name but one account, because innerwear
// is counted under its parent's app.
test.each([
  ["the app's own brand", BN, 2, [BN], "af_add_to_cart_bn"],
  ["another brand", BN, 3, [BN, DV], "af_add_to_cart_bn_dv"],
  ["innerwear, sold under its parent's name", GR, 17, [GR], "af_add_to_cart_gr_griw"],
  ["a brand, in the app with all brands", "com.mallora.qelmallora", 3, [DV], "af_add_to_cart_dv"],
])("a product of %s", async (_, installed, ShopID, accounts, name) => {
  jest.mocked(getBundleId).mockReturnValue(installed);
  await af_add_to_cart_bn({ ShopID, Price: "2999", SellingPrice: 1799 });
  expect(sent().map(({ to, eventName }) => [to, eventName])).toEqual(
    accounts.map((account) => [account, name]),
  );
  // The discount is worked out from text and number alike: "2999" less 1799 is 1200.
  expect(sent()[0]).toMatchObject({
    appsflyer_id: "install-1",
    eventValue: { af_price: 1799, af_actual_price: 2999, af_discount: 1200 },
  });
});

test("a bag line keeps its values in other fields", async () => {
  await af_remove_from_cart_bn({
    id_shop: 2,
    id_product: 9,
    unitproductprice: "899",
    reduction_percent: "10",
    discounttype: "percentage",
  });
  expect(sent()[0]?.eventValue).toMatchObject({
    af_content_id: 9,
    af_price: 899,
    af_discount_percentage: 10,
  });
});

test("an order is a purchase for each of its brands", async () => {
  const line = (shopId: number, productId: number, totalPrice: string) => ({
    shopId,
    productId,
    totalPrice,
  });
  // The lines are deliberately out of order: events come by ascending shop id, so shop 2 is
  // reported before shop 3. Shop 35 belongs to no known brand and gets no event.
  const productDetails = [
    line(3, 1, "500"),
    line(2, 2, "800"),
    line(2, 3, "700"),
    line(35, 4, "1"),
  ];
  await af_purchase({ results: { order: { orderNo: "Q8" }, productDetails } });
  // Two lines of one brand give lists and a sum, 800 + 700 = 1500; a single line gives plain
  // values. The second brand isn't the installed one, so its event goes to both accounts.
  expect(sent().map(({ to, eventName, eventValue }) => [to, eventName, eventValue])).toEqual([
    [
      BN,
      "af_purchase_bn",
      expect.objectContaining({ af_content_id: [2, 3], af_price: [800, 700], af_revenue: 1500 }),
    ],
    ...[BN, DV].map((account) => [
      account,
      "af_purchase_bn_dv",
      expect.objectContaining({ af_content_id: 1, af_price: 500, af_revenue: 500 }),
    ]),
  ]);
});

test("the campaign of the last link counts for one sign-in", async () => {
  // The link has both `source` and `utm_source`, to show that the latter wins, and an encoded
  // space that must come out decoded.
  const url = "https://bn.test/c/sale?source=paper&utm_source=mail&campaign=May%20Day";
  dispatch(set_af_utm_parameters({ data: { url } }));
  dispatch(setAnalyticsFlags({ enableAppsFlyer: false }));
  const signIn = () => af_login({}, { capillary_user_id: 41 }, "bn", { type: "loginWithOTP" });
  await signIn();
  // With the flag off nothing is sent, and the campaign must stay in the store for the next
  // sign-in that is reported.
  expect([recorded, getState().AfSlice.utmParameters]).toEqual([[], { url }]);

  dispatch(setAnalyticsFlags({ enableAppsFlyer: true }));
  await signIn();
  await signIn();
  const who = { "user id": "41", "registration method": "mobile" };
  const campaign = { Source: "mail", Channel: "", Medium: "", Campaign: "May Day" };
  expect(recorded.map(({ values }) => values)).toEqual([
    ["af_login", { ...who, ...campaign }],
    ["af_login", who],
  ]);
});

test("a short link opens the page that it stands for", () => {
  const opened: string[] = [];
  const stop = initAfListeners((link) => opened.push(link));
  const short = "https://mallora-bn.onelink.me/x1";
  AF_performOnAppAttribution(short);
  // `color` is kept as the page's own parameter, while the `deep_link_` values become the path and
  // `af_x` is dropped. The bare link before it opens nothing, nor does the one after `stop`.
  AF_performOnAppAttribution(`${short}?deep_link_value=c&deep_link_sub1=shirts&af_x=1&color=red`);
  stop();
  AF_performOnAppAttribution(`${short}?deep_link_value=c&deep_link_sub1=jeans`);
  expect(opened).toEqual([expect.stringMatching(/^https:\/\/bn\..+\/c\/shirts\?color=red$/)]);
});
