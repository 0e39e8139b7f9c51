import { act, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { UIStrings } from "../../config/uiStrings";
import { CategoryLandingScreen } from "./CategoryLandingScreen";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
jest.mock("../../components/toolbar/HomeTitle", () => ({ HomeTitle: () => null }));
jest.mock("../../cms/widget", () => ({ widget: () => () => null }));

test.each([
  [{ path: "shop" }, "/cms/gr/category-pages/men.model.json", "clp_men"],
  [{ path: "m" }, "/cms/gr/category-pages/men.model.json", "landingPage_men"],
  [
    { path: "shop", isHostGRIW: true },
    "/cms/gr/griw/category-pages/griw-men.model.json",
    "griwClp_men",
  ],
] as const)("a link with %j asks for its own page and rails", async (params, page, pageName) => {
  const app = await startWithBackEnd();
  app.sent.length = 0;
  show(<CategoryLandingScreen route={{ params: { category: ["men"], ...params } }} />, {
    ...app,
    brand: "gr",
  });
  for (let step = 0; step < 4; step++) await act(app.settled);
  const rails = app.sent.filter(({ path }) => path.endsWith("fetchProducts"));
  expect(app.sent.map(({ path }) => path)).toContain(page);
  expect(rails.map(({ body }) => [body.pageName, Number(body.categoryId) > 0])).toEqual([
    [pageName, true],
  ]);
});

test("a category without a page says so, and offers no second try", async () => {
  const app = await startWithBackEnd();
  show(<CategoryLandingScreen route={{ params: { category: ["nonsense"], path: "shop" } }} />, app);
  expect(await screen.findByText(UIStrings.ERROR_BN_TITLE)).toBeTruthy();
  expect(screen.queryByText("Retry")).toBeNull();
});
