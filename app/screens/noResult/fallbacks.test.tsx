/*
 * Runs the no-result and dead-link pages against a test back end, to check how long answers are
 * kept and what shoppers read when the CMS gives little or nothing. Each test calls start for a
 * fresh app, sets answers on it and then calls visit, which shows a page and returns the kinds of
 * request it caused.
 */
import { act, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { pageModel } from "../../../backend/cms/pageModel";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { AemConstants } from "../../cms/aemConstants";
import { UIStrings } from "../../config/uiStrings";
import { setSelectedApp } from "../../store/brand/brandSlice";
import { PageNotFoundScreen } from "../pageNotFound/PageNotFoundScreen";
import { NoResult } from "./NoResult";

// The real navigation module stays in use except for the focus hook, which says that the screen is
// focused.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
jest.mock("../../components/toolbar/HomeTitle", () => ({ HomeTitle: () => null }));
jest.mock("../../utils/logging/log");
// Sections made with widget draw nothing here, so the texts looked for must come from the rest of
// the page.
jest.mock("../../cms/widget", () => ({ widget: () => () => null }));

// Puts the real clock back after a test that replaced Date.now.
afterEach(jest.restoreAllMocks);

async function start() {
  const app = await startWithBackEnd();
  let leave = () => {};
  /** Shows a page in a brand until all is answered, and tells what was asked. */
  async function visit(brand: string, page: ReactElement = <NoResult />) {
    // The former page is unmounted first, so that each visit mounts anew and screen finds only the
    // present page.
    leave();
    app.store.dispatch(setSelectedApp({ data: brand }));
    // Emptied in place, so that the list holds the requests of this visit alone.
    app.sent.length = 0;
    leave = show(page, app).unmount;
    // Rails are asked for only once the page has come, so one round of settling isn't enough.
    for (let step = 0; step < 3; step++) await act(app.settled);
    // Other paths drop out. Sorting makes the order of requests irrelevant, but a repeated request
    // would still show up twice.
    return app.sent
      .flatMap(({ path }) => /no-search-result|fetchProducts|getEngageData/.exec(path) ?? [])
      .sort();
  }
  return { ...app, visit };
}

test("each brand's good answers serve for 15 s, and a failure never does", async () => {
  const ALL = ["fetchProducts", "getEngageData", "no-search-result"];
  const app = await start();
  const begin = Date.now();
  const at = (seconds: number) => jest.spyOn(Date, "now").mockReturnValue(begin + seconds * 1000);

  at(0);
  // Without a page there are no rails to fill, so the page itself is the only request.
  app.answer("/cms/bn/no-search-result.model.json", noConnection);
  expect(await app.visit("bn")).toEqual(["no-search-result"]);
  app.passOn();
  expect(await app.visit("bn")).toEqual(ALL);
  at(5);
  expect(await app.visit("klv")).toEqual(ALL);
  expect(screen.getByText("Keep moving")).toBeTruthy();
  at(14);
  // Kept since 0 s, bn's page and its rails are 14 s old and need no request, though klv was
  // visited in between.
  expect(await app.visit("bn")).toEqual([]);
  expect(screen.queryByText("Keep moving")).toBeNull();

  // The visit at 14 s didn't prolong the time.
  at(15);
  // The latest request decides: a CMS path is left to the usual answer, any other fails.
  app.answer("*", () => (app.sent.at(-1)?.path.includes("/cms/") ? undefined : noConnection()));
  expect(await app.visit("bn")).toEqual(ALL);
  app.passOn();
  // The page fetched at 15 s is still good, while the two failed rail requests go out again.
  expect(await app.visit("bn")).toEqual(["fetchProducts", "getEngageData"]);
});

const hidden = { ":type": AemConstants.AEM_FASHION_SEASON, showSection: "hide" };

// biome-ignore format: a table
test.each<[when: string, brand: string, page: ReactElement, model: () => unknown, text: string]>([
  ["a search, without the CMS", "tlm", <NoResult key="" />, noConnection, UIStrings.SORRY_TLM_TITLE],
  ["an empty list, with an empty page", "klv", <NoResult key="" type="empty" />, () => pageModel([]), UIStrings.SORRY_KLV_CONTENT],
  ["a search, when its component is hidden", "dv", <NoResult key="" />, () => pageModel([hidden]), UIStrings.SORRY],
  ["a dead link, without the CMS", "bn", <PageNotFoundScreen key="" />, noConnection, UIStrings.ERROR_BN_TITLE],
  ["a dead link, with an empty page", "nq", <PageNotFoundScreen key="" />, () => pageModel([]), UIStrings.ERROR_BUTTONDV],
])("the shopper is told of %s", async (_, brand, page, model, text) => {
  const app = await start();
  // Both page names get the same answer, so one row can test either screen.
  for (const name of ["404", "no-search-result"]) app.answer(`/cms/${brand}/${name}.model.json`, model);
  await app.visit(brand, page);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText("Retry")).toBeNull();
});
