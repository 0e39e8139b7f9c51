/*
 * Renders the look section for one brand at a time, with the count request mocked and navigation
 * replaced by a spy, then reads the links and buttons on screen. The builders below make looks, a
 * component that holds them in groups, and the answer that says which collections have products. A
 * look and a product are matched by number, so look(4) counts as soon as the answer has a
 * CategoryID of 4.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { show } from "../../../../test/show";
import { lookBookCountApi } from "../../../api/catalogueRequests";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { W } from "../../../theme/metrics";
import type { AemComponent } from "../../../utils/cms";
import { HomeShopTheLookNQ } from "./HomeShopTheLookNQ";

// Jest hoists this above the imports, so the component gets the mock too. Each test sets the
// answer before it renders.
jest.mock("../../../api/catalogueRequests", () => ({ lookBookCountApi: jest.fn() }));
const navigate = jest.spyOn(NavigationService, "navigate").mockImplementation(() => {});

/**
 * The collectionId is a string while the answer has numbers, so the tests also cover the match
 * between the two. The tag sits on the first of itemsImages, where the slides look for it.
 */
const look = (id: number, tagCarousel?: string) => ({
  collectionId: String(id),
  uniqueId: `look-${id}`,
  title: `Look ${id}`,
  appImage: "https://cms.test/a.webp",
  itemsImages: [{ tagCarousel }],
});
const component = (groups: ReturnType<typeof look>[][], more = {}) =>
  ({
    title: "Shop the look",
    data: { items: groups.map((ichildItems) => ({ ichildItems })) },
    ...more,
  }) as unknown as AemComponent;
const withProducts = (...ids: number[]) => ({
  status: 200,
  headers: {},
  data: { success: true, results: { collections: ids.map((CategoryID) => ({ CategoryID })) } },
});
/**
 * Labels come in the order of rendering, so the expectations check order as well as choice.
 */
const links = () => screen.queryAllByRole("link").map((link) => link.props.accessibilityLabel);

test.each([
  ["bn", "of all groups that have products, up to the fourth place", ["Look 1", "Look 4"]],
  ["dv", "of the first group that have products", ["Look 1"]],
  ["ql", "of the first group, whatever they have", ["Look 1", "Look 2"]],
  ["griw", "never", []],
])("%s shows looks %s", async (brand, _, expected) => {
  // Look 5 has products but is fifth of all: for "bn" it falls outside the four places, which are
  // counted before looks without products drop out.
  jest.mocked(lookBookCountApi).mockResolvedValue(withProducts(1, 4, 5));
  const groups = [
    [look(1), look(2)],
    [look(3), look(4), look(5)],
  ];
  show(<HomeShopTheLookNQ dataList={component(groups)} />, { brand });
  // Lets the mocked answer arrive and the state settle before the links are read.
  await act(async () => {});
  expect(links()).toEqual(expected);
});

test("looks that return into view stand at once, with or without an answer", async () => {
  const looks = <HomeShopTheLookNQ dataList={component([[look(7), look(8)]])} />;
  jest.mocked(lookBookCountApi).mockResolvedValue(withProducts(7));
  show(looks, { brand: "dv" });
  await act(async () => {});
  screen.unmount();
  // This promise never settles, so the link seen after the second mount can only come from the
  // answer of the first.
  jest.mocked(lookBookCountApi).mockReturnValue(new Promise(() => {}));
  show(looks, { brand: "dv" });
  expect(links()).toEqual(["Look 7"]);
});

test("the looks follow the slide, and one opens among all of them", async () => {
  jest.mocked(lookBookCountApi).mockResolvedValue(withProducts(1, 2, 3));
  const itemsCarousel = ["sea", "town"].map((tagCarousel) => ({ tagCarousel, title: tagCarousel }));
  const looks = [look(1, "sea"), look(2, "town"), look(3, "town")];
  show(<HomeShopTheLookNQ dataList={component([looks], { itemsCarousel })} />, { brand: "tlm" });
  await act(async () => {});
  expect(links()).toEqual(["Look 1"]);

  jest.useFakeTimers();
  const [pager] = screen.UNSAFE_getAllByType(ScrollView);
  // One page is W - 40 wide, the width given to the pager, so this offset is exactly the second
  // slide.
  fireEvent.scroll(pager as never, { nativeEvent: { contentOffset: { x: W - 40 } } });
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  expect(links()).toEqual(["Look 2", "Look 3"]);
  fireEvent.press(screen.getByRole("link", { name: "Look 3" }));
  // The row shows two looks by now, yet the opened screen gets all three.
  expect(navigate).toHaveBeenLastCalledWith(expect.anything(), ROUTE_NAMES.LOOK_BOOK_SCREEN, {
    id: "3",
    uniqueID: "look-3",
    items: looks,
  });
});

// Only "nq" passes the component's path on. "gr" falls back to the empty default, and "klv" opens
// the gallery without a path.
test.each([
  ["nq", "/nq/book"],
  ["gr", ""],
  ["klv", undefined],
])("the button of %s opens the lookbook %p", async (brand, lookBookPath) => {
  jest.mocked(lookBookCountApi).mockResolvedValue(withProducts(1));
  const more = { ctaLabel: "More looks", lookBookPath: "/nq/book" };
  show(<HomeShopTheLookNQ dataList={component([[look(1)]], more)} />, { brand });
  fireEvent.press(await screen.findByRole("button", { name: "More looks" }));
  expect(navigate).toHaveBeenLastCalledWith(expect.anything(), ROUTE_NAMES.LOOK_BOOK_GALLERY, {
    lookBookPath,
  });
});
