/*
 * Runs the engine's requests against a real store and looks at what reaches `fetch`, the one part
 * replaced here. Before each test a new store gets a configuration, a brand, a device token and a
 * referring link, so a test dispatches just what it varies. The checks then read the last request
 * back through one helper, whichever way its fields travelled.
 */
import type { AppConfig } from "../config/appConfig";
import { setAppConfig } from "../config/configSlice";
import { UIStrings } from "../config/uiStrings";
import { setCartData } from "../screens/bag/state/cartSlice";
import { setBrandStoreData } from "../screens/location/state/hyperlocalSlice";
import { setSelectedApp } from "../store/brand/brandSlice";
import { dispatch, injectStore } from "../store/holder";
import { setDeviceData, setPrefUrlValue, setSecPrefUrl } from "../store/session/coreSlice";
import { createStore } from "../store/store";
import {
  engageDataApi,
  engageDataPlpEngineApi,
  parseTrackingData,
  recommendationDataEngineApi,
} from "./engine";

const fetched = jest.spyOn(globalThis, "fetch");

/** What was sent last. */
function sent() {
  // When nothing was fetched the address is undefined, and `new URL` throws, so the test fails
  // here.
  const [url, request] = fetched.mock.lastCall ?? [];
  const { origin, pathname, searchParams } = new URL(String(url));
  // A JSON body keeps its types, but fields from a query string come back as text. That is why the
  // banner test expects "0" and "true".
  const fields = request?.body
    ? JSON.parse(String(request.body))
    : Object.fromEntries(searchParams);
  return { to: origin + pathname, headers: request?.headers as Record<string, string>, fields };
}

beforeEach(() => {
  // The reset also forgets earlier calls. A new Response is made per call because a body can be
  // read just once.
  fetched.mockReset().mockImplementation(async () => new Response("{}"));
  injectStore(createStore());
  const config = {
    APIBaseUrl: "https://main.test",
    PLPEngineBaseUrl: "https://engine.test",
    PLPEngineSecureKey: "0123",
  };
  // Without `APIBaseUrl` the HTTP core sends nothing, not even to the engine's host.
  dispatch(setAppConfig(config as AppConfig));
  dispatch(setSelectedApp({ data: "znr" }));
  // The session id is expected to be "session", the part of this token before the dot.
  dispatch(setDeviceData({ data: { results: { deviceToken: "session.rest", hash: "h" } } }));
  dispatch(setPrefUrlValue("https://referring.test"));
});

test("recommendations depend on brand, store, bag and link", async () => {
  dispatch(setBrandStoreData({ znr: { enabled: true, store: { storeId: "S7" } } }));
  // 1499 rupees become a `cv` of 149900 paise.
  const results = [{ id_cart: 1, finalcartvalue: 1499 }];
  dispatch(setCartData({ data: { success: true, results } }));
  // This link replaces `pref` but not `referer`, so the two differ below.
  dispatch(setSecPrefUrl("https://opened.test"));
  // An undefined `categoryId` counts as not given and leaves the default of -1 in place.
  await recommendationDataEngineApi({ pageName: "pdp", categoryId: undefined }, { shopid: 35 });
  expect(sent()).toMatchObject({
    to: "https://engine.test/fetchProducts",
    headers: { secureKey: "0123", deviceToken: "session.rest", requestBrand: "MQ", shopid: "35" },
    fields: {
      pageName: "pdp",
      brand: "Zennorline",
      storeId: "S7",
      categoryId: -1,
      limit: 24,
      cv: 149900,
      pref: "https://opened.test",
      referer: "https://referring.test",
      regionID: "UL",
      sessionId: "session",
    },
  });
  // Zero is a given value, so it beats the chosen store S7, as the payload's brand beats the
  // selected one.
  await recommendationDataEngineApi({ storeId: 0, brand: "bn" });
  expect(sent().fields).toMatchObject({ storeId: 0, brand: "Brenvik" });
});

test("banners are asked for with the brand's key, by either service", async () => {
  await engageDataPlpEngineApi({ placements: "home.hero" });
  expect(sent()).toMatchObject({
    to: "https://engine.test/getEngageData",
    fields: { brand: "znr", placements: "home.hero", excludeHtml: "true", storeId: "0", cv: "0" },
  });
  await engageDataApi({ pageName: "home", placements: "home.hero" });
  const { to, fields } = sent();
  expect(to).toBe("https://main.test/assets/home");
  expect(fields).toMatchObject({ brand: "znr", regionId: "UL", rid: "UL", sessionId: "session" });
  // The page name has gone into the route, so it must not be repeated as a field.
  expect(fields).not.toHaveProperty("pageName");
});

test("a press is reported two seconds later, if there is where to", () => {
  jest.useFakeTimers();
  parseTrackingData({ clickURL: UIStrings.NA });
  parseTrackingData({});
  expect(jest.getTimerCount()).toBe(0);
  // The nested address is the last one tried, and it is used here because the others are absent.
  parseTrackingData({ productsClickAndLabelData: { clickURL: "https://click.test/1" } });
  jest.advanceTimersByTime(1999);
  expect(fetched).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(sent().to).toBe("https://click.test/1");
  jest.useRealTimers();
});
