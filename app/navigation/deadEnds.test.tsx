/*
 * Follows the links that a brand's menu, pages and search propose, and reports those that lead
 * nowhere. The links are gathered from the back end's answers, then sent through the real link
 * router with a navigation that only records the destination. What counts as arrival depends on
 * the route: a product must be found, a list must have entries, and other screens are rendered to
 * learn which CMS pages they ask for. The links run in sequence, because they share the store, the
 * recorded pages and the mock of openUrl.
 */
import "../../test/wholeApp/nativeModules";
import { screen } from "@testing-library/react-native";
import { PAGES } from "../../backend/cms/pageTable";
import { startWithBackEnd } from "../../test/backEnd";
import { showScreen } from "../../test/showScreen";
import { AppConstants } from "../config/appConstants";
import { BRANDS, type BrandKey } from "../config/brandKeys";
import { GET_APP_CONFIG } from "../config/environment";
import { openUrl } from "../platform/links";
import {
  createSecondLevelList,
  findCategory,
} from "../screens/productList/categoryLevelTwo/secondLevelList";
import { findList } from "../screens/productList/state/findList";
import { engineSource } from "../screens/productList/state/listSource";
import { createProductList } from "../screens/productList/state/productList";
import { changeAppBrand } from "../store/brand/brandThunks";
import { handleAEMNavigation } from "./linkRouter";
import { lookUpProduct } from "./openers";
import { ROUTE_NAMES, STACK_ROUTE_NAMES, TAB_ROUTE_NAMES } from "./routes";
import type { Navigation } from "./service";
import { SCREENS } from "./shell/screens";

// Two minutes for each brand, as one test follows all of its links.
jest.setTimeout(120_000);
jest.mock("../platform/links", () => ({
  ...jest.requireActual("../platform/links"),
  openUrl: jest.fn(),
}));

// A screen only tells which pages it wants: drawing them all would take minutes.
const mockWanted = new Set<string>();
// Jest moves this call above the imports and lets its factory use outer variables only if their
// names begin with "mock", so mockWanted must keep that prefix.
jest.mock("../cms/page/useCmsPage", () => {
  const actual = jest.requireActual("../cms/page/useCmsPage");
  return {
    ...actual,
    useCmsPage({ path }: { path: string | string[] }) {
      for (const one of [path].flat()) mockWanted.add(one);
      // The real hook still runs, but with no path, so a screen gets a result of the usual shape.
      return actual.useCmsPage({ path: [] });
    },
  };
});

type App = Awaited<ReturnType<typeof startWithBackEnd>>;
type Place = { name: string; params?: { productId?: number; catName?: string; pathname?: string } };

/**
 * Without a body this is a GET. An answer that isn't ok becomes undefined, which is how a missing
 * page shows later; a failed connection still throws.
 */
const read = async (url: string, body?: object) => {
  const answer = await fetch(url, body && { method: "POST", body: JSON.stringify(body) });
  return answer.ok ? answer.json() : undefined;
};
const cmsPage = (path: string) => read(`${GET_APP_CONFIG()?.AEMApiBaseUrl}${path}`);

/** All links of an answer, wherever they stand, also within rich text. */
function linksIn(value: unknown, name = ""): string[] {
  // Goes down through objects and arrays, handing on only the nearest key. Strings directly in an
  // array are thus judged by their index, not by the array's name.
  if (typeof value === "object" && value) {
    return Object.entries(value).flatMap(([key, inner]) => linksIn(inner, key));
  }
  if (typeof value !== "string") return [];
  // Under a key such as "buttonLink", "/c/shirts" counts as a whole. Other text is searched for
  // href attributes: <a href="/p/1"> gives "/p/1".
  if (/link|collectionURL/i.test(name) && /^(\/|http)/.test(value)) return [value];
  return [...value.matchAll(/href="((?:\/|http)[^"]*)"/g)].map(([, link = ""]) => link);
}

/** Searches that the engine answers with a link instead of products. */
const NO_PRODUCTS = ["store", "refund", "track order", "voucher", "offer"];

/** What a brand's menu, pages and search propose. */
async function linksOf(brand: BrandKey) {
  const { APIBaseUrl, PLPEngineBaseUrl } = GET_APP_CONFIG() ?? {};
  const suggest = (searchword: string) =>
    read(`${PLPEngineBaseUrl}/autoSearchcomplete`, { brand, searchword });
  const { searchWordsData } = await suggest("");
  // Trending words, completions of "shirt" and the words without products are all turned into
  // search links below.
  const words: string[] = [
    ...searchWordsData.trending.map(({ name }: { name: string }) => name),
    ...(await suggest("shirt")).results.map(({ terms }: { terms: string }) => terms),
    ...NO_PRODUCTS,
  ];
  // The search words are wrapped in objects with the key "link", since linksIn would skip bare
  // strings. A page without a brand of its own counts for the brand at hand.
  const links = linksIn([
    await read(`${APIBaseUrl}/menu/${brand}`),
    PAGES.filter((page) => (page.brand ?? brand) === brand).map((page) => page.components()),
    await cmsPage(`/${brand}/my-account.model.json`),
    brand === "klv" && (await cmsPage("/klv/explore.model.json")),
    searchWordsData,
    words.map((word) => ({ link: `/c/search?search_query=${encodeURIComponent(word)}` })),
  ]);
  // Pictures are no pages, and the banner that invites guests opens the sign-in itself.
  return [...new Set(links)].filter(
    (link) => !/\/(images|cms)\//.test(link) && link !== AppConstants.SIGN_UP_LINK,
  );
}

/**
 * Returns the place that the router asked for last, or undefined if it dispatched nothing.
 */
async function follow(link: string) {
  let place: Place | undefined;
  const routeNames = [...STACK_ROUTE_NAMES, ...TAB_ROUTE_NAMES] as string[];
  const navigation: Navigation = {
    dispatch: ({ payload }) => {
      // A reset carries a list of routes, of which the first counts; other actions carry the name
      // and params themselves.
      const asked = payload as Place & { routes?: Place[] };
      place = asked.routes?.[0] ?? asked;
    },
    canGoBack: () => false,
    goBack: () => {},
    // All route names are listed, so a router that looks for a name finds it in this navigator and
    // needs no parent.
    getState: () => ({ key: "s", type: "stack", index: 0, stale: false, routeNames, routes: [] }),
    getParent: () => undefined,
  };
  // Forgets the calls of earlier links, so that faultOf counts only this one's.
  jest.mocked(openUrl).mockClear();
  await handleAEMNavigation(navigation, link);
  return place;
}

/** Why a link is a dead end, if it is one. */
async function faultOf(link: string, app: App): Promise<string | undefined> {
  const place = await follow(link);
  // Nothing was dispatched: that is fine if the link was handed to openUrl instead.
  if (!place) return jest.mocked(openUrl).mock.calls.length > 0 ? undefined : "no route";
  const { name, params = {} } = place;
  const { dispatch } = app.store;
  if (name === ROUTE_NAMES.PAGE_NOT_FOUND) return "not found";
  if (name === ROUTE_NAMES.MENU) return undefined;
  if (params.productId) {
    return (await lookUpProduct(params.productId)).ProductID ? undefined : "no product";
  }
  if (name === ROUTE_NAMES.PLP || name === ROUTE_NAMES.CLP_L2) {
    const { catName } = params;
    // A category name asks for the second-level list, other params for a search by the engine.
    const list = catName
      ? createSecondLevelList(dispatch)
      : createProductList(engineSource(dispatch, "test"));
    await list.open(() => dispatch(catName ? findCategory(catName) : findList(params)));
    const { directLink, productList } = list.getState();
    // The engine answered with a link, so that link is judged in place of the list.
    if (directLink) return faultOf(directLink, app);
    return productList.length > 0 ? undefined : "an empty list";
  }
  // Must be empty before the screen renders, as the mocked hook fills it during rendering.
  mockWanted.clear();
  await showScreen(app, SCREENS[name as keyof typeof SCREENS], params, name);
  screen.unmount();
  const pages = await Promise.all([...mockWanted].map(cmsPage));
  // One page found is enough, and a screen that asks for none passes. Only when all the wanted
  // pages are missing is it a fault.
  return pages.length === 0 || pages.some(Boolean) ? undefined : `no ${[...mockWanted]}`;
}

// Zennor is withdrawn: all its links lead to the notice.
test.each(BRANDS.filter((brand) => brand !== "znr"))(
  "no link of %s is a dead end",
  async (brand) => {
    const app = await startWithBackEnd();
    await app.signIn();
    const links = await linksOf(brand);
    // Guards against passing with hardly any links, for instance when linksIn no longer recognises
    // the keys.
    expect(links.length).toBeGreaterThan(40);
    const deadEnds: string[] = [];
    for (const link of links) {
      // Set anew for each link, as the one before may have switched the brand.
      app.store.dispatch(changeAppBrand(brand));
      const fault = await faultOf(link, app);
      if (fault) deadEnds.push(`${link}: ${fault}`);
    }
    // Comparing the whole list shows all faults with their reasons in one run.
    expect(deadEnds).toEqual([]);
  },
);
