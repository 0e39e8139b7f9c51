/*
 * Runs the home and promo thunks on a real store against a simulated back end, whose answers a
 * test can replace by path. The tests follow a page from its request to its rails and banners, and
 * check what happens when the brand changes midway or an answer fails. The loader's queue is
 * checked along the way: it must be back at 0 once the requests have settled.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { fetchPicture } from "../../../platform/picture";
import { changeAppBrand } from "../../../store/brand/brandThunks";
import { setHomeRefresh } from "./homeSlice";
import {
  getGameInfo,
  getHomeAEMData,
  getHomeEngageApi,
  getHomeRecommendationApi,
  referralCodeApi,
} from "./homeThunks";
import { getHeaderData } from "./promoThunks";

type App = Awaited<ReturnType<typeof startWithBackEnd>>;
let app: App;
beforeEach(async () => {
  app = await startWithBackEnd();
});

/**
 * A function, because each dispatch can put a new state object in the store; a saved one would go
 * stale.
 */
const home = () => app.store.getState().HomeReducers;
const loader = () => app.store.getState().RootLoaderState;

test("a brand's page comes with its rails and personal banners", async () => {
  app.store.dispatch(changeAppBrand("tlm"));
  await app.store.dispatch(getHomeAEMData("tlm"));
  expect(Object.keys(home().aemHomeData).length).toBeGreaterThan(15);
  // The page must be there first, as its placements decide which banners are requested.
  await Promise.all([
    app.store.dispatch(getHomeEngageApi(home().aemHomeData)),
    app.store.dispatch(getHomeRecommendationApi()),
  ]);
  expect(Object.keys(home().engageData)).toContain("home_page-hero_1");
  expect(home().recomProductsData).toHaveProperty("productsRawData");
  expect(home().rcsValue).toBe("tlm-home");
  expect(loader().queue).toBe(0);
});

test("the picture that opens a page is fetched before the page is drawn", async () => {
  jest.mocked(fetchPicture).mockClear();
  await app.store.dispatch(getHomeAEMData("nq"));
  // The store doesn't hold this page yet, so the picture is fetched once, from the new answer. A
  // held page would have its own picture fetched before the request as well.
  expect(fetchPicture).toHaveBeenCalledTimes(1);
  expect(fetchPicture).toHaveBeenCalledWith(expect.stringMatching(/hero.*\.webp\?auto=format$/));
});

test("the last run's page stays until the new one is there, unless the shopper asks for it", async () => {
  await app.store.dispatch(getHomeAEMData("bn"));
  const { aemHomeData } = home();
  const again = app.store.dispatch(getHomeAEMData("bn"));
  // The thunk runs up to its first await within dispatch, so a loader would already be in the
  // queue here.
  expect(loader().queue).toBe(0);
  await again;
  // The new answer equals the held page, so nothing is dispatched and the object stays the same.
  expect(home().aemHomeData).toBe(aemHomeData);

  app.store.dispatch(setHomeRefresh(true));
  const asked = app.store.dispatch(getHomeAEMData("bn"));
  expect(loader().queue).toBe(1);
  await asked;
  expect(home().aemHomeData).not.toBe(aemHomeData); // a new object, so that its rails load anew
  expect(home().aemHomeData).toEqual(aemHomeData);
  expect(loader().queue).toBe(0);
});

test("what arrives after its brand was left is dropped", async () => {
  await app.store.dispatch(getHomeAEMData("bn"));
  // The added fields give the page a place for a personal banner. Without one no engine request
  // would go out, and there would be no late banners to drop.
  const page = {
    hero: {
      ...Object.values(home().aemHomeData)[1],
      enableAlgonomy: "true",
      algonomyPlaceHolder: "a",
    },
  };
  const { CoreUserReducer, gameInfoReducer } = app.store.getState();
  app.answer("/api/user/refer", () => ({ success: true, results: { referralCode: "OLD" } }));
  // None of these is awaited yet. Each notes the selected brand as it starts, so all five must
  // start before the switch below.
  const late = [
    app.store.dispatch(getGameInfo("red", "blue")),
    app.store.dispatch(referralCodeApi("bn", String(CoreUserReducer.customerId), 1)),
    app.store.dispatch(getHomeAEMData("bn")),
    app.store.dispatch(getHomeEngageApi(page)),
    app.store.dispatch(getHomeRecommendationApi()),
  ];
  app.store.dispatch(changeAppBrand("gr"));
  await Promise.all(late);
  const { aemHomeData, engageData, recomProductsData, referralCodeData } = home();
  // Late answers must not leave the markers for "none" either: banners and products stay empty
  // records, which still count as awaited for the new brand.
  expect([aemHomeData, engageData, recomProductsData, referralCodeData]).toEqual([{}, {}, {}, {}]);
  expect(app.store.getState().gameInfoReducer).toEqual(gameInfoReducer);
});

test("a page that doesn't come is told, until another try brings it", async () => {
  // An empty answer maps to no components, which the thunk treats as an error that names the key.
  app.answer("/cms/tlm.model.json", () => ({}));
  await app.store.dispatch(getHomeAEMData("tlm"));
  expect(home()).toMatchObject({ aemHomeData: {}, errorMessage: expect.stringContaining("tlm") });
  expect(loader().queue).toBe(0);
  await app.store.dispatch(getHomeAEMData("bn"));
  // The second load has a different key from the empty one in the store, so it resets the page and
  // with it the error.
  expect(home().errorMessage).toBe("");
});

test("promo messages stay until others come, and go when none come", async () => {
  const messages = () => app.store.getState().PromostripReducer.brandPromoStripData.tlm;
  await app.store.dispatch(getHeaderData("tlm"));
  const before = messages();
  expect(before).not.toHaveLength(0);
  app.answer("/cms/tlm/header.model.json", () => ({}));
  const loading = app.store.dispatch(getHeaderData("tlm"));
  // The same array, not just an equal one: nothing is stored until the answer is in.
  expect(messages()).toBe(before);
  await loading;
  expect(messages()).toEqual([]);
});

test("a page without places for personal banners asks for none", async () => {
  const calls = app.sent.length;
  await app.store.dispatch(getHomeEngageApi({}));
  expect(home().engageData).toEqual({ success: false });
  // The number of sent requests is unchanged, so the result was set without asking the engine.
  expect(app.sent).toHaveLength(calls);
});

// A refusal, an empty result and a thrown error must all end in the same state.
test.each<[string, () => unknown]>([
  ["refuses", () => ({ success: false })],
  ["has nothing", () => ({ success: true, results: { engageData: [] } })],
  [
    "fails",
    () => {
      throw new Error("No connection");
    },
  ],
])("no widget waits for an engine that %s", async (_, answer) => {
  app.answer("/engine/getEngageData", answer);
  app.answer("/engine/fetchProducts", answer);
  const page = {
    hero: {
      ":type": "qel-mallora-aem/components/hero-banner-container",
      enableAlgonomy: "true",
      algonomyPlaceHolder: "a",
    },
  };
  await app.store.dispatch(getHomeEngageApi(page));
  await app.store.dispatch(getHomeRecommendationApi());
  // This record isn't empty, so banner widgets take it as an answer and stop waiting. For the
  // rails the empty array below does the same.
  expect(home().engageData).toEqual({ success: false });
  expect(home().recomProductsData).toEqual([]);
  expect(loader().queue).toBe(0);
});
