/*
 * Turns a link into a screen of the app or hands it to a browser. After parsing, the decisions
 * come in a fixed order: the withdrawn brand, foreign hosts, the change of brand, and last the
 * screen. The screen is looked up first in a list of special paths, where order matters, and then
 * by the kind of page. Handlers receive one object with the parsed link, the navigation and the
 * brand, and the change of brand is dispatched before they run.
 */
import { adobeLoadCommon } from "../analytics/pages/loads";
import { BrandConstants } from "../config/brandConstants";
import type { BrandKey } from "../config/brandKeys";
import { UIStrings } from "../config/uiStrings";
import { openBrowserTab } from "../platform/browserTab";
import { openUrl } from "../platform/links";
import { setHomeRefresh } from "../screens/home/state/homeSlice";
import { changeAppBrand } from "../store/brand/brandThunks";
import { dispatch, getState } from "../store/holder";
import { setSecPrefUrl } from "../store/session/coreSlice";
import { logError } from "../utils/logging/log";
import { getPageNameFromPath, isWebAddress } from "../utils/text/links";
import { getBrandAEMKey, type Link, type PageKey, parseLink } from "./links";
import {
  getProductDetails,
  openAccountScreen,
  openCartScreen,
  openContactScreen,
  openHomeScreen,
  openMonogramLandingScreen,
  openOrderPage,
  openOrderTrackingScreen,
  openPLPScreen,
  openRecommendationsPLP,
  openWishlist,
  pushPDPScreen,
} from "./openers";
import type { PlainRoute } from "./params";
import { ROUTE_NAMES } from "./routes";
import { type Navigation, NavigationService } from "./service";

const { navigate, push } = NavigationService;
const {
  BRAND_ID_ZNR,
  BRAND_KEY_BRENVIK,
  BRAND_KEY_GRAVELL,
  BRAND_KEY_GRAVELL_INNERWEAR,
  BRAND_KEY_KELVO,
  BRAND_KEY_ZNR,
} = BrandConstants;

/** A link on its way to a screen, with the brand in which it opens. */
type Visit = Omit<Link, "brandKey"> & { navigation: Navigation; brandKey?: BrandKey };
/**
 * Whatever a handler returns is passed back through follow, so a returned promise is awaited and
 * its rejection gets logged by handleAEMNavigation.
 */
type Open = (visit: Visit) => unknown;

/**
 * Fits when the whole path equals one of those given. A trailing slash makes a different path, so
 * each spelling has to be listed.
 */
const at =
  (...paths: readonly string[]) =>
  ({ path }: Visit) =>
    paths.includes(path);
/**
 * Fits when the part occurs anywhere in the path, the query not included. A row using this can
 * hide later rows, so its place in the list matters.
 */
const below =
  (part: string) =>
  ({ path }: Visit) =>
    path.includes(part);

/**
 * Makes a handler for a screen that needs nothing from the link.
 */
const to =
  (route: PlainRoute): Open =>
  ({ navigation }) =>
    navigate(navigation, route);

const openHome: Open = ({ navigation, params, text }) => openHomeScreen(navigation, params, text);

/** Paths with a screen of their own. The first row that fits opens. */
const SPECIAL_PATHS: readonly [fits: (visit: Visit) => boolean, open: Open][] = [
  [at(...ROUTE_NAMES.PG_NT_FND_PATHS), to(ROUTE_NAMES.PAGE_NOT_FOUND)],
  [at(...ROUTE_NAMES.HALVIK_PATHS), to(ROUTE_NAMES.WORLD_CUP_NQ_LANDING_SCREEN)],
  [
    below(ROUTE_NAMES.TERMS_AND_CONDITION_PATH),
    ({ navigation, path }) => navigate(navigation, ROUTE_NAMES.CAMPAIGN_POLICY, { url: path }),
  ],
  [below(ROUTE_NAMES.COMMON_CONTENT_PATH), to(ROUTE_NAMES.EXCHANGE_POLICY)],
  [
    below(ROUTE_NAMES.PRIVACY),
    ({ navigation, path }) => navigate(navigation, ROUTE_NAMES.PRIVACY_POLICY, { url: path }),
  ],
  [
    ({ text }) => (ROUTE_NAMES.QUORREL_URLS as readonly string[]).includes(text),
    ({ navigation }) =>
      openOrderTrackingScreen(navigation, UIStrings.QUORREL, ROUTE_NAMES.QUORREL_URLS[0]),
  ],
  [
    ({ pageKey, brandKey }) =>
      pageKey === ROUTE_NAMES.INTIMATES_AIR_PAGE && brandKey === BRAND_KEY_GRAVELL,
    ({ navigation, isHostGRIW, path }) => {
      // The row fits under the Gravell brand key, yet the page load is reported under the
      // innerwear key.
      adobeLoadCommon("griw air page", BRAND_KEY_GRAVELL_INNERWEAR, { "&&events": "event131" });
      const pageName = getPageNameFromPath(path);
      navigate(navigation, ROUTE_NAMES.GRIW_AIR, { isHostGRIW, pathname: path, pageName });
    },
  ],
  [
    (visit) => at(ROUTE_NAMES.BN_CUST_WMEN_JNS_PATH)(visit) && visit.brandKey === BRAND_KEY_BRENVIK,
    to(ROUTE_NAMES.BN_CUSTOM_MAIN_PAGE),
  ],
  [at(ROUTE_NAMES.BOLLYWOOD_WEDDING_PATH), to(ROUTE_NAMES.BW_LANDING_SCREEN)],
  [at(ROUTE_NAMES.HALVIK_WIN_BIG_PATH), to(ROUTE_NAMES.WORLD_CUP_NQ_GAME_SCREEN)],
  [at(ROUTE_NAMES.STORE_PATH), openHome],
  [at(ROUTE_NAMES.CONTACT_US_PATH), to(ROUTE_NAMES.CONTACT_US)],
  [
    at(ROUTE_NAMES.VERIFY_EMAIL_PATH),
    ({ navigation, authKey }) =>
      navigate(navigation, ROUTE_NAMES.EMAIL_VERIFICATION_PAGE, { code: authKey }),
  ],
  [at(ROUTE_NAMES.CUST_MAIN_PATH), to(ROUTE_NAMES.CS_LANDING_SCREEN)],
  [at(ROUTE_NAMES.CUST_MEN_SHIRTS_PATH), to(ROUTE_NAMES.CS_MAIN_PAGE)],
  [
    ({ path, brandKey }) =>
      (brandKey === BRAND_KEY_BRENVIK && path === ROUTE_NAMES.STYLE_SNIPPETS_PATH) ||
      (brandKey === BRAND_KEY_KELVO && path === ROUTE_NAMES.KELVO_SPOTLIGHT_PATH),
    ({ navigation, params }) =>
      navigate(navigation, ROUTE_NAMES.BN_STYLE_SNIPPET_STACK, { url: params }),
  ],
];

/** The screen of each kind of page. Kinds without one open in the browser. */
const PAGES: Partial<Record<PageKey, Open>> = {
  [ROUTE_NAMES.HOME_PAGE]: openHome,
  // The shop's number comes from the host, so a bare path gives 0. For "/sale/summer" on a Brenvik
  // host the key becomes "microsite_summer_bn". The innerwear home page has no last segment, which
  // gives "microsite__gr", and its page name is worked out from the path instead.
  [ROUTE_NAMES.MICROSITE_PAGE]: ({ navigation, brandKey = "", shopId, ...link }) =>
    push(navigation, ROUTE_NAMES.MICROSITE, {
      brandName: brandKey,
      storeId: shopId,
      pageName: link.isHostGRIW ? getPageNameFromPath(link.path, true) : link.lastSegment,
      isHostGRIW: link.isHostGRIW,
      pageKey: `${ROUTE_NAMES.MICROSITE_PAGE}_${link.lastSegment}_${brandKey}`,
      urlParams: link.params,
      campaign: link.lastSegment,
    }),
  [ROUTE_NAMES.BLOG_PAGE]: openBlog,
  [ROUTE_NAMES.KIDS_CAMPAIGN_PAGE]: to(ROUTE_NAMES.CAMPAIGN_KIDS),
  [ROUTE_NAMES.TRIBE_CAMPAIGN_PAGE]: to(ROUTE_NAMES.TRIBE_COLLECTION),
  // Receives the campaigns that no earlier row of the page table claimed; the last segment tells
  // the screen which one to show.
  [ROUTE_NAMES.OTHER_CAMPAIGN_PAGE]: ({ navigation, lastSegment }) =>
    navigate(navigation, ROUTE_NAMES.CAMPAIGN_OTHER, { pageKey: lastSegment }),
  [ROUTE_NAMES.FLEX_CAMPAIGN_PAGE]: to(ROUTE_NAMES.LOOKBOOK_CAMPAIGN),
  [ROUTE_NAMES.LOOKBOOK_PAGE]: openLookbook,
  [ROUTE_NAMES.PDP_PAGE]: openProduct,
  [ROUTE_NAMES.RECOM_PAGE]: ({ navigation, params }) =>
    openRecommendationsPLP(navigation, params.placement, params.title),
  [ROUTE_NAMES.SALE_LANDING_PAGE]: to(ROUTE_NAMES.SALE_LANDING),
  // The last segment of the path serves as the search text here, not as the pathname.
  [ROUTE_NAMES.STYLE_UP_PAGE]: ({ navigation, lastSegment, text, params }) =>
    openPLPScreen(navigation, {
      searchProduct: lastSegment,
      urlValue: text,
      pageName: ROUTE_NAMES.PLP_STYLE_UP,
      urlParams: params,
    }),
  [ROUTE_NAMES.STORE_LOCATOR_PAGE]: ({ navigation, text }) =>
    navigate(navigation, ROUTE_NAMES.NEAREST_STORE, { urlValue: text }),
  // A segment that contains a brand's key is replaced by the key the CMS uses: "gravell-icons"
  // becomes "gravell". Other segments pass unchanged.
  [ROUTE_NAMES.BLP_PAGE]: ({ navigation, lastSegment }) =>
    navigate(navigation, ROUTE_NAMES.BLP, { aemKey: getBrandAEMKey(lastSegment) }),
  [ROUTE_NAMES.PLP_ALL]: ({ navigation, text, params }) =>
    openPLPScreen(navigation, {
      searchProduct: "",
      urlValue: text,
      pageName: ROUTE_NAMES.PLP_ALL,
      urlParams: params,
      category: { categoryid: -1 },
    }),
  [ROUTE_NAMES.PLP_CLP]: ({ navigation, text, lastSegment, params }) =>
    openPLPScreen(navigation, {
      urlValue: text,
      pageName: ROUTE_NAMES.PLP_CLP,
      pathname: lastSegment,
      urlParams: params,
    }),
  // Without a search text nothing opens. The link doesn't reach the browser either, since follow
  // stops once it has found a handler.
  [ROUTE_NAMES.SEARCH_PAGE]: ({ navigation, text, params }) =>
    params.search_query &&
    openPLPScreen(navigation, {
      searchProduct: params.search_query,
      pageName: ROUTE_NAMES.SEARCH,
      urlParams: params,
      urlValue: text,
    }),
  [ROUTE_NAMES.CLP_PAGE]: openCategory,
  [ROUTE_NAMES.CHECKOUT_PAGE]: ({ navigation }) => openCartScreen(navigation),
  [ROUTE_NAMES.CART_PAGE]: ({ navigation }) => openCartScreen(navigation),
  // The login state is read when the link is followed, so a sign-in since the app started counts.
  [ROUTE_NAMES.ORDER_PAGE]: ({ navigation, params }) =>
    openOrderPage(navigation, params, getState().CoreUserReducer.isLoggedIn),
  [ROUTE_NAMES.ABOUT_US_PAGE]: to(ROUTE_NAMES.ABOUT_US),
  [ROUTE_NAMES.MY_ACCOUNT_PAGE]: ({ navigation }) => openAccountScreen(navigation),
  [ROUTE_NAMES.CONTACT_US_PAGE]: ({ navigation }) => openContactScreen(navigation),
  [ROUTE_NAMES.WISHLIST_PAGE]: ({ navigation }) => openWishlist(navigation),
  // For "/monogram" the last segment is the page's own key and the landing page opens.
  // "/monogram/men-t-shirts" opens a product list with "men-t-shirts" as its pathname.
  [ROUTE_NAMES.MONOGRAM_PAGE]: ({ navigation, lastSegment, text, params }) =>
    lastSegment === ROUTE_NAMES.MONOGRAM_PAGE
      ? openMonogramLandingScreen(navigation)
      : openPLPScreen(navigation, {
          searchProduct: "*",
          urlValue: text,
          pageName: ROUTE_NAMES.MONOGRAM_PAGE,
          pathname: lastSegment,
          urlParams: params,
        }),
};

/** Only pages of the brands' own sites show within the app: a link can come from anybody. */
function openBlog({ navigation, isKnownHost, isHttps, address }: Visit) {
  // An address that starts with "/" had no host, or the page's own origin, and belongs to the app.
  // Foreign https links have already left in follow, so what is turned away here is a full address
  // whose text doesn't begin with https.
  const isOwn = address.startsWith("/") || (isKnownHost && isHttps);
  if (!isOwn) return openOutside(address);
  // The screen gets the address and not the text, so that it loads the very host that was checked.
  // A backslash after the host, for example, has already been turned into "/" there.
  openOrderTrackingScreen(navigation, UIStrings.BLOGS, address);
}

function openLookbook({ navigation, params, path }: Visit) {
  if (!params.uid) {
    return navigate(navigation, ROUTE_NAMES.LOOK_BOOK_GALLERY, { lookBookPath: path });
  }
  // The trailing view segment isn't part of the look book's own address: "/lookbook/summer/view"
  // becomes "/lookbook/summer".
  const lookBookUri = path.includes("/view") ? path.slice(0, path.lastIndexOf("/")) : path;
  navigate(navigation, ROUTE_NAMES.LOOK_BOOK_SCREEN, {
    uniqueID: params.uid,
    lookBookUri,
    urlParams: params,
  });
}

function openProduct({ navigation, path, shopId, params, words }: Visit) {
  // A code on a store's shelf doesn't tell the product's id; the product page finds it.
  if (path.includes("/qrscan")) return pushPDPScreen(navigation, 0, shopId, "", params, true);
  // The id is the last word of the segment, and parseInt stops at the first character that isn't a
  // digit: "blue-shirt-123.html" gives 123. A segment that ends in "-" has an empty last word and
  // gives 0.
  const id = Number.parseInt(words.at(-1) || "0", 10);
  // "/p/blue-shirt" ends in a word without a number and lands here.
  if (Number.isNaN(id)) return navigate(navigation, ROUTE_NAMES.PAGE_NOT_FOUND);
  getProductDetails(navigation, id, shopId, params, false);
}

/**
 * The checks go from fixed last segments to wedding pages and then to the number of words; the
 * first that fits decides.
 */
function openCategory({ navigation, lastSegment, words, ...link }: Visit) {
  const { isHostGRIW, kind, path, params, text } = link;
  if (lastSegment === "collections") {
    return navigate(navigation, ROUTE_NAMES.COLLECTION_LANDING, { isHostGRIW });
  }
  if (lastSegment === ROUTE_NAMES.PLP_ALL) {
    return openPLPScreen(navigation, {
      searchProduct: "",
      urlValue: text,
      pageName: ROUTE_NAMES.CLP_PAGE,
      urlParams: params,
    });
  }
  // Only the path is searched, so "/shop/men?utm_campaign=wedding" still opens the ordinary
  // category page.
  if (path.includes("wedding")) return navigate(navigation, ROUTE_NAMES.WEDDING, words);
  // A single word such as "men" names a top category.
  if (words.length === 1) {
    return navigate(navigation, ROUTE_NAMES.CLP, {
      category: words,
      isHostGRIW,
      path: kind,
      urlParams: params,
    });
  }
  // For "men-shirts" the selected item is "shirts", while the whole path goes along as catName.
  // Splitting always yields at least one word, so the fallback is there for the type.
  const selectedItem = words.at(-1) ?? "";
  navigate(navigation, ROUTE_NAMES.CLP_L2, { selectedItem, catName: path });
}

/**
 * Anything that isn't a web address is dropped without a message.
 */
const openOutside = (url: string) => isWebAddress(url) && openUrl(url);

/** Selects the brand of a link. */
function updateBrand(brandKey?: BrandKey) {
  // Leaving early when the brand is already selected also spares the home page a refresh.
  if (!brandKey || getState().BrandReducer.selectedApp === brandKey) return;
  dispatch(changeAppBrand(brandKey));
  dispatch(setHomeRefresh(true));
}

async function follow(navigation: Navigation, link: Link) {
  const { selectedApp, selectedStoreId } = getState().BrandReducer;
  const { text, host, isHttps, isKnownHost, pageKey } = link;
  // Bare paths name no brand and open in the selected one.
  const brandKey = link.brandKey ?? selectedApp;
  // This comes before any dispatch, so such a link changes neither the brand nor the remembered
  // link. Only the host is searched for the name, which is why "/c/shirts?q=zennor" opens
  // normally.
  if (selectedStoreId === BRAND_ID_ZNR || brandKey === BRAND_KEY_ZNR || host.includes("zennor")) {
    return navigate(navigation, ROUTE_NAMES.ZNR_DOWNTIME);
  }
  // The next recommendations are asked for with this link.
  dispatch(setSecPrefUrl(isHttps ? text : ""));
  // This has to precede updateBrand. Brands are matched by hosts that merely contain a known one,
  // so a foreign host can carry a brandKey and would otherwise switch the shop.
  if (host && !isKnownHost && isHttps) return openOutside(text);

  updateBrand(brandKey);
  // The resolved brand replaces the link's own, so rows that test the brand work for bare paths
  // too: "/style-snippets" fits while "bn" is selected.
  const visit: Visit = { ...link, navigation, brandKey };
  // A special row wins over the kind of page. A path can have a kind and still no handler, in
  // which case the search goes on below.
  const open = SPECIAL_PATHS.find(([fits]) => fits(visit))?.[1] ?? (pageKey && PAGES[pageKey]);
  if (open) return open(visit);
  // Not by `openUrl`: the system would hand a link to one of our own hosts straight back to the app.
  if (isKnownHost && isHttps && pageKey) await openBrowserTab(text);
}

/**
 * Brings a link to its screen: of the CMS, a banner, a push message or the web, as a full address or a bare path.
 * Selects its brand first. Foreign sites open in the browser.
 */
export async function handleAEMNavigation(navigation?: Navigation, url?: string | null) {
  const text = url?.trim();
  if (!navigation || !text || text === "/link") return;
  try {
    const link = parseLink(text);
    if (link) await follow(navigation, link);
  } catch (error) {
    // Errors stop here, so callers may start this without awaiting or catching it, as the menu
    // does.
    logError(error, "handleAEMNavigation", "handleAEMNavigation");
  }
}
