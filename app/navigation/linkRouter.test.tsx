/*
 * Checks where links lead by running the real router and parser against a fresh store and a fake
 * navigator, with the two ways out to a browser mocked. The helper records the route that the
 * router dispatches and then reads the selected brand and the remembered link from the store. A
 * large table covers links that stay in the app; smaller tests cover the browser, the secret key,
 * orders and the page's own origin.
 */
import type { BrandKey } from "../config/brandKeys";
import { openBrowserTab } from "../platform/browserTab";
import { openUrl } from "../platform/links";
import { setSelectedApp } from "../store/brand/brandSlice";
import { injectStore } from "../store/holder";
import { setUserLogin } from "../store/signIn/coreUserSlice";
import { createStore } from "../store/store";
import { handleAEMNavigation } from "./linkRouter";
import { parseLink } from "./links";
import { ROUTE_NAMES as R, STACK_ROUTE_NAMES, TAB_ROUTE_NAMES } from "./routes";
import type { Navigation } from "./service";

// Jest hoists these mocks above the imports, so the router already receives them. The spread keeps
// the module's other exports real.
jest.mock("../platform/links", () => ({
  ...jest.requireActual("../platform/links"),
  openUrl: jest.fn(),
}));
jest.mock("../platform/browserTab", () => ({ openBrowserTab: jest.fn() }));

// The recorded calls are shared by the whole file. Without clearing them, one row that opens a
// browser would fail later rows that expect no such call.
afterEach(() => jest.clearAllMocks());

/**
 * Both items are optional, so an empty list stands for a link that opened no screen.
 */
type Opened = [route?: string, params?: unknown];

/** Follows a link and tells where it led, and in which brand. */
async function follow(link: string, brand?: BrandKey, isLoggedIn = false) {
  // A new store for each link keeps the brand, the login and the remembered link of one row out of
  // the next. It has to be injected before the router runs, because the router reaches the store
  // through the holder.
  const store = createStore();
  injectStore(store);
  if (brand) store.dispatch(setSelectedApp({ data: brand }));
  if (isLoggedIn) store.dispatch(setUserLogin({ data: { isLoggedIn, customerId: 7 } }));

  let opened: Opened = [];
  // The fake navigator claims the stack and tab routes together and has no parent, so a route is
  // looked for in one place and its action arrives at the dispatch below.
  const routeNames = [...STACK_ROUTE_NAMES, ...TAB_ROUTE_NAMES] as string[];
  const navigation: Navigation = {
    dispatch: ({ payload }) => {
      const { name, params, routes } = payload as {
        name: string;
        params: unknown;
        routes?: Opened;
      };
      // An action carries either a name with params or a list of routes. For a list, the first
      // entry counts as the screen that opened.
      const [only] = (routes ?? []) as { name: string; params: unknown }[];
      opened = only ? [only.name, only.params] : [name, params];
    },
    canGoBack: () => false,
    goBack: () => {},
    getState: () => ({ key: "s", type: "stack", index: 0, stale: false, routeNames, routes: [] }),
    getParent: () => undefined,
  };
  // The router logs its errors instead of throwing them, so a failure inside shows up as a wrong
  // or empty result and not as a rejected promise.
  await handleAEMNavigation(navigation, link);
  const { BrandReducer, CoreReducers } = store.getState();
  return { opened, brand: BrandReducer.selectedApp, remembered: CoreReducers.secPrefUrlValue };
}

const BN = "https://www.brenvik.example";
const GR = "https://www.gravell.example";
/**
 * Links to this host select "gr" just as the one above does, but they also set isHostGRIW. That is
 * why "/air" opens a screen here and nothing on the other host.
 */
const INNERWEAR = "https://innerwear.gravell.example";

/**
 * Matches the params of a product list loosely: a row names the fields it cares about and may
 * leave out the others.
 */
const list = (urlValue: string, pageName: string, more: object) =>
  expect.objectContaining({ urlValue, pageName, ...more });

// A row holds the link, the brand selected beforehand, the expected screen and, if the link
// changes it, the brand afterwards. In the row with "a=x=y" the pair is cut at the first "=",
// which leaves "x=y". There "%zz" can't be decoded and stays as it is, "%2541" is decoded once to
// "%41", and "empty=" is dropped for want of a value.
test.each<[link: string, selected: BrandKey | undefined, opened: Opened, brand?: BrandKey]>([
  // Pages of the selected brand
  [
    "/c/men-shirts/?utm_source=a%20b",
    "nq",
    [
      R.PLP,
      list("/c/men-shirts/?utm_source=a%20b", "plp_clp", {
        pathname: "men-shirts",
        urlParams: { utm_source: "a b" },
      }),
    ],
  ],
  [
    "c/allproducts",
    "nq",
    [R.PLP, list("c/allproducts", "allproducts", { category: { categoryid: -1 } })],
  ],
  [
    "/c/search?search_query=blue%20shirt",
    "nq",
    [R.PLP, list("/c/search?search_query=blue%20shirt", R.SEARCH, { searchProduct: "blue shirt" })],
  ],
  ["/c/search", "nq", []],
  [
    "/c/shirts?fp[]=Sizes__fq:M|All_Discount__fq:0-*",
    "nq",
    [
      R.PLP,
      expect.objectContaining({
        prefillItems: [
          { label: "Sizes", value: "M" },
          { label: "AllDiscount", value: "0-*" },
        ],
      }),
    ],
  ],
  [
    "/c/recommendations?placement=home.one&title=For%20you",
    "nq",
    [R.RECOMMENDATION_PLP, { placementName: "home.one", title: "For you" }],
  ],
  [
    "/shop/men/",
    "nq",
    [R.CLP, { category: ["men"], isHostGRIW: false, path: "shop", urlParams: {} }],
  ],
  ["/shop/men-shirts", "nq", [R.CLP_L2, { selectedItem: "shirts", catName: "/shop/men-shirts" }]],
  ["/shop/collections", "nq", [R.COLLECTION_LANDING, { isHostGRIW: false }]],
  ["/shop/men-weddingstore", "nq", [R.WEDDING, ["men", "weddingstore"]]],
  ["/shop/men?utm_campaign=wedding", "nq", [R.CLP, expect.anything()]],
  ["/shop", "nq", [R.PAGE_NOT_FOUND, undefined]],
  ["/b/gravell-icons", "nq", [R.BLP, { aemKey: "gravell" }]],
  [
    "/p/blue-shirt-123.html",
    "nq",
    [R.PDP, expect.objectContaining({ productId: 123, brandShopId: 0, isQrProduct: false })],
  ],
  ["/p/blue-shirt", "nq", [R.PAGE_NOT_FOUND, undefined]],
  [
    "/qrscan?ean=890&storeId=7&x=1",
    "nq",
    [
      R.PDP,
      expect.objectContaining({
        productId: 0,
        urlParams: { ean: "890", storeId: "7" },
        isQrProduct: true,
      }),
    ],
  ],
  [
    "/lookbook/summer/view?uid=4",
    "nq",
    [
      R.LOOK_BOOK_SCREEN,
      { uniqueID: "4", lookBookUri: "/lookbook/summer", urlParams: { uid: "4" } },
    ],
  ],
  ["/lookbook", "nq", [R.LOOK_BOOK_GALLERY, { lookBookPath: "/lookbook" }]],
  ["/myaccount/", "nq", [R.MY_ACCOUNT, undefined]],
  ["/halvik-league/", "nq", [R.WORLD_CUP_NQ_LANDING_SCREEN, undefined]],
  [
    "/terms-and-conditions/refer-earn",
    "nq",
    [R.CAMPAIGN_POLICY, { url: "/terms-and-conditions/refer-earn" }],
  ],
  ["/verifyemail?authkey=s3cret", "nq", [R.EMAIL_VERIFICATION_PAGE, { code: "s3cret" }]],
  ["/style-snippets", "bn", [R.BN_STYLE_SNIPPET_STACK, { url: {} }]],
  ["/style-snippets", "nq", []],
  ["/monogram", "dv", [R.MONOGRAM_LANDING_PAGE, undefined]],
  [
    "/monogram/men-t-shirts",
    "dv",
    [
      R.PLP,
      list("/monogram/men-t-shirts", "monogram", { searchProduct: "*", pathname: "men-t-shirts" }),
    ],
  ],
  ["/orders", "nq", []],
  ["/", "nq", [R.MENU, { urlValue: "/" }]],
  ["/xyz", "nq", []],

  // The host names the brand, whatever the query says
  [`${BN}/c/shirts?next=www.gravell.example`, "nq", [R.PLP, expect.anything()], "bn"],
  [
    `${BN}/p/shirt-5`,
    undefined,
    [R.PDP, expect.objectContaining({ productId: 5, brandShopId: 2 })],
    "bn",
  ],
  [
    `${BN}/sale/summer`,
    "nq",
    [
      R.MICROSITE,
      expect.objectContaining({
        brandName: "bn",
        storeId: 2,
        pageName: "summer",
        pageKey: "microsite_summer_bn",
      }),
    ],
    "bn",
  ],
  [
    `${INNERWEAR}/`,
    "nq",
    [
      R.MICROSITE,
      expect.objectContaining({
        brandName: "gr",
        pageName: "griwHome",
        pageKey: "microsite__gr",
        isHostGRIW: true,
      }),
    ],
    "gr",
  ],
  [
    `${INNERWEAR}/air`,
    "nq",
    [R.GRIW_AIR, expect.objectContaining({ isHostGRIW: true, pathname: "/air" })],
    "gr",
  ],
  [`${GR}/air`, "nq", [], "gr"],
  ["https://www.mallora.example/cart", "nq", [R.CART_SCREEN, undefined]],
  ["/cart", undefined, [R.CART_SCREEN, undefined]],

  // The withdrawn brand
  ["https://www.zennor.example/c/shirts", "nq", [R.ZNR_DOWNTIME, undefined]],
  ["/c/shirts?q=zennor", "nq", [R.PLP, expect.anything()]],
  ["https://elsewhere.example/", "znr", [R.ZNR_DOWNTIME, undefined]],

  // Malformed and hostile links
  [
    "/c/shirts?a=x=y&boolean=1&bad=%zz&empty=&b=%2541",
    "nq",
    [
      R.PLP,
      expect.objectContaining({ urlParams: { a: "x=y", boolean: "1", bad: "%zz", b: "%41" } }),
    ],
  ],
  ["/c/%zz", "nq", [R.PLP, expect.objectContaining({ pathname: "%zz" })]],
  ["http://[", "nq", []],
  ["javascript:alert(1)//blog", "nq", []],
  ["data:text/html,/blog", "nq", []],
  [
    "https://www.brenvik.example\\@evil.example/blog",
    "bn",
    [
      R.MY_ORDER_TRACKING,
      { title: "Blogs", url: "https://www.brenvik.example/@evil.example/blog" },
    ],
  ],
  ["qelmallora://cart", "nq", [R.CART_SCREEN]],
  ["qelmallora-nq://cart", "nq", [R.CART_SCREEN]],
  ["qelmallora://www.brenvik.example/cart", "bn", [R.CART_SCREEN]],
  ["/link", "nq", []],
  ["  ", "nq", []],
  [
    "/.//evil.example/blog",
    "nq",
    [R.MY_ORDER_TRACKING, { title: "Blogs", url: "http://nq.localhost:3000//evil.example/blog" }],
  ],
])("%s with %s selected", async (link, selected, opened, brand = selected) => {
  const result = await follow(link, selected);
  // The comparison ignores undefined array items, so a row may write the route alone or add
  // undefined for its params.
  expect(result.opened).toEqual(opened);
  expect(result.brand).toBe(brand);
  // An empty result can't tell a link that was dropped from one that went to a browser, so both
  // openers are checked as well.
  expect(openUrl).not.toHaveBeenCalled();
  expect(openBrowserTab).not.toHaveBeenCalled();
});

// In the second row the text before "@" is a user name and the host is what follows it. In the
// last row the path is a known kind of page on a known host, but it has neither a special row nor
// a handler, so it gets a browser tab.
test.each([
  ["a foreign site", "https://elsewhere.example/c/shirts", openUrl],
  ["a host that only looks like an own one", "https://www.brenvik.example@evil.example/", openUrl],
  ["a blog that isn't ours", "https://elsewhere.example/blog/x", openUrl],
  ["an own page without a screen", `${BN}/bollywood-wedding/x`, openBrowserTab],
])("%s opens in the browser", async (_, link, opener) => {
  expect((await follow(link, "nq")).opened).toEqual([]);
  // The opener must receive the link exactly as it came in.
  expect(opener).toHaveBeenCalledWith(link);
});

test("the key that verifies an e-mail address is not kept", async () => {
  // "%6B" decodes to "k", so this parameter is "authkey" in disguise and is found only because
  // names are compared after decoding. The other parameter and the fragment must survive the
  // removal.
  const { remembered } = await follow(`${BN}/verifyemail?auth%6Bey=s3cret&a=1#x`, "bn");
  expect(remembered).toBe(`${BN}/verifyemail?a=1#x`);
});

// The two parameters lead to different screens and treat the prefix differently: "mq123" in
// orderId becomes "123", while ordernumber keeps "MQ123".
test.each([
  ["orderId=mq123&eannumber=55", R.MY_ORDER_DETAIL, { orderId: "123", orderEanNumber: "55" }],
  ["ordernumber=MQ123", R.MY_ORDER, { orderId: "MQ123" }],
])("an order link with %s opens %s for a signed-in shopper", async (query, route, params) => {
  const { opened } = await follow(`/orders?${query}`, "nq", true);
  expect(opened).toEqual([route, expect.objectContaining(params)]);
});

// The origin is passed as the second argument, which takes the place of the browser's location.
test("in a browser the page's own address is a link of the selected brand", () => {
  const origin = "https://shop.example:8443";
  // This origin is the page's own and no brand's host, so the host is emptied and the text shrinks
  // to path and query.
  expect(parseLink(`${origin}/c/shirts?a=1`, origin)).toMatchObject({
    host: "",
    text: "/c/shirts?a=1",
  });
  // Here the page's own origin is also a brand's host. The brand is still recognised, but the
  // address becomes a bare path because the origins are equal.
  expect(parseLink("http://bn.localhost:3000/blog", "http://bn.localhost:3000")).toMatchObject({
    brandKey: "bn",
    address: "/blog",
  });
});
