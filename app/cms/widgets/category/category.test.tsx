/*
 * Renders category widgets through the show helper and checks what a shopper would see or where a
 * press would lead. Requests, navigation and logging are mocked at module level, so a test sets
 * the answers it needs and reads the recorded calls. The cases centre on fallbacks: personalised
 * tiles that haven't come, a countdown that ends, a choice not made, a request that fails.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { getProductCollection } from "../../../api/catalogueRequests";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { openPLPScreen } from "../../../navigation/openers";
import { type EngageData, NO_ENGAGE_DATA } from "../../placements";
import { CLShopList } from "./CLShopList";
import { CLPRecommendations } from "./Rails";
import { ShopByCategoryQL } from "./ShopByCategory";
import { ShopTheLookBNCLP } from "./ShopTheLookCLP";
import { tileSize } from "./ShopTilesGR";
import { StyleUpBN, StyleUpGRDV } from "./StyleUps";
import { IVTSectionKLV } from "./TopBottomBlocks";

jest.mock("../../../api/catalogueRequests");
jest.mock("../../../navigation/linkRouter");
jest.mock("../../../navigation/openers");
jest.mock("../../../utils/logging/log");
// An empty module is enough to keep the native video code from loading.
jest.mock("expo-video", () => ({}));

// Clears the recorded calls but not the implementations, so an answer set with mockReturnValue
// would last into later tests.
beforeEach(jest.clearAllMocks);
// Undoes the fake timers of the countdown test, even when that test fails.
afterEach(jest.useRealTimers);

test.each<[when: string, EngageData, shown: string]>([
  ["before the engine answers", {}, "Own"],
  ["when it has failed", NO_ENGAGE_DATA, "Own"],
  ["once it has chosen", { "clp-tiles": [{ TITLE: "Chosen", APPIMAGE: "a.webp" }] }, "Chosen"],
])("personalised tiles %s", (_, engageData, shown) => {
  // The placeholder is written with a dot, "clp.tiles", while the engine's answer is keyed
  // "clp-tiles", so the last case also covers that conversion.
  const carouselData = {
    enableAlgonomy: "true",
    algonomyPlaceHolder: "clp.tiles",
    data: [{ title: "Own", appImage: "a.webp" }],
  };
  // Starts without an answer and then rerenders, as on a page where the engine replies after the
  // first paint.
  const { rerender } = show(<ShopByCategoryQL carouselData={carouselData} engageData={{}} />);
  rerender(<ShopByCategoryQL carouselData={carouselData} engageData={engageData} />);
  // getByText throws on more than one match, so the test also fails if both sets of tiles are
  // shown.
  expect(screen.getByText(/Own|Chosen/)).toHaveTextContent(shown);
});

test("a rail outlives its countdown, and the countdown's label doesn't", () => {
  // Must come before the end date is worked out, because the fake timers replace Date too and the
  // countdown has to run on the same clock.
  jest.useFakeTimers();
  const endDate = new Date(Date.now() + 2000).toISOString();
  const data = { title: "Last call", enablePromoTimer: true, startDate: "2020-01-01", endDate };
  show(<CLPRecommendations data={data} />, { brand: "klv" });
  expect(screen.getByText(/Ends In/)).toBeTruthy();
  // Four seconds take the clock well past the end, which is two seconds away.
  act(() => jest.advanceTimersByTime(4000));
  expect(screen.queryByText(/Ends In/)).toBeNull();
  expect(screen.getByText("Last call")).toBeTruthy();
});

test("Kelvo's invitation opens the login, also from its picture", () => {
  const data = { title: "Join", appImage: "a.webp", targetLink: "/signup" };
  const { store } = show(<IVTSectionKLV data={data} />, { brand: "klv" });
  // The data has no button label, so the press has to be answered by the picture.
  fireEvent.press(screen.getByLabelText("Join"));
  expect(store.getState().LoginReducer.loginModalVisible).toBe(true);
  expect(handleAEMNavigation).not.toHaveBeenCalled();
});

// Separators in the values become spaces: "casual-wear" and "shirts/tees" give "casual wear shirts
// tees", with the category in front. StyleUpGRDV searches for the outer item alone.
test.each([
  [StyleUpBN, "men", "men casual wear shirts tees", "Casual Shirts"],
  [StyleUpGRDV, undefined, "casual wear", "Casual"],
])("a style-up without a choice made: %#", (StyleUp, categoryName, searchProduct, pageTitle) => {
  const ichildItems = [{ label: "Shirts", value: "shirts/tees" }];
  const data = { ctaLabel: "Go", items: [{ label: "Casual", value: "casual-wear", ichildItems }] };
  show(<StyleUp data={data} categoryName={categoryName} />, { brand: "bn" });
  fireEvent.press(screen.getByText("Go"));
  // Looks at the second argument of the first call; toMatchObject lets it hold further fields.
  expect(jest.mocked(openPLPScreen).mock.calls[0]?.[1]).toMatchObject({ searchProduct, pageTitle });
});

test("looks are those of the page's category, however either is written", () => {
  // "Women" contains "men", so a match on part of the word would wrongly let it through.
  const items = ["Men", "Women", "MEN"].map((categoryTitle) => ({
    categoryTitle,
    ichildItems: [{ title: `For ${categoryTitle}`, appImage: "a.webp" }],
  }));
  show(<ShopTheLookBNCLP dataList={{ data: { items } as never }} categoryName="Men" />);
  // The label may sit under either prop name on the host element, so both are read.
  expect(
    screen
      .getAllByLabelText(/^For /)
      .map(({ props }) => props.accessibilityLabel ?? props["aria-label"]),
  ).toEqual(["For Men", "For MEN"]);
});

// Each row's last column lists the sizes of tiles 0 to 4, in order, in a list of five.
test.each([
  ["SHIRTS", "/c/men", { isFirst: true }, "tall half half half half"],
  ["Shirts", "/c/men", { isFirst: true, isWomenLastKey: true }, "half half half half tall"],
  ["TOPS", "/c/women", {}, "tall half half half tall"],
  ["Tops", "/shop/women", {}, "half half half half square"],
])("Gravell's tiles titled %s that lead to %s, in %j", (title, targetLink, place, sizes) => {
  const shown = [0, 1, 2, 3, 4].map((at) => tileSize({ title, targetLink }, at, 5, place));
  expect(shown.join(" ")).toBe(sizes);
});

test("a label whose collection fails keeps its card, and the others their products", async () => {
  // Copies the nesting of the search answer, where each product sits under _source.
  const hits = [1, 2].map((id) => ({ _source: { ProductID: id, Name: `Shirt ${id}` } }));
  // The first request is rejected and the second answered, so one label has products and the other
  // must do without.
  jest
    .mocked(getProductCollection)
    .mockRejectedValueOnce(new Error("down"))
    .mockResolvedValueOnce({ data: { success: true, results: { products: { hits } } } } as never);
  const items = ["Sport", "Guild"].map((title) => ({ title, collectionId: title }));
  const shelf = <CLShopList grShopLabelData={{ items }} />;
  show(shelf, { brand: "gr" });
  expect(await screen.findByText("Shirt 2")).toBeTruthy();
  expect(screen.getByText("Sport")).toBeTruthy();

  // A long page unmounts a block that is far out of view.
  screen.unmount();
  // This request never settles, so "Shirt 2" can only come from what the first mount left behind.
  jest.mocked(getProductCollection).mockReturnValue(new Promise(() => {}));
  show(shelf, { brand: "gr" });
  expect(screen.getByText("Shirt 2")).toBeTruthy();
});
