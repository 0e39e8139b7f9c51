/*
 * Renders the rails with small made-up widgets and checks what a user meets: the heading, the
 * tabs, the products of the chosen tab and where the button leads. Component and widgets are both
 * built on `rail`, so they agree in name, selection and position. Navigation is replaced by mocks,
 * so a press on the button ends in a recorded call instead of a change of screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import * as openers from "../../../navigation/openers";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import {
  HomeNewArrivalsGR,
  HomePageTrendingQL,
  HomePageTrendingTLM,
  HomeRecommended,
  TrendingNowNQHomePage,
} from "./RecomRails";

jest.mock("../../../navigation/linkRouter");

const rail = { componentName: "rail", componentSelection: "new-arrivals", componentPosition: 1 };
/**
 * The product's name doubles as its `_id`, which keeps the list's keys apart even where the ids
 * made from the name's length are equal, as 5 for both Shirt and Dress.
 */
const list = (strategyMessage: string, product: string): RecomWidget => ({
  ...rail,
  strategyMessage,
  hits: [{ _id: product, _source: { ProductID: product.length, Name: product } }],
});
const component: AemComponent = {
  ...rail,
  ":type": "rail",
  title: "Just landed",
  ctaLabel: "View all",
  targetLink: "/c/new",
};

test("each tab shows its products and leads to all of them", () => {
  const items = [
    { title: "Men", targetLink: "/c/men" },
    { title: "Women", targetLink: "/c/women" },
  ];
  const lists = [list("Men", "Shirt"), list("Women", "Dress")];
  show(<HomePageTrendingTLM carouselData={{ ...component, items }} productsRawData={lists} />);
  expect(screen.getByRole("heading", { name: "Just landed" })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("tab", { name: "Women" }));
  expect(screen.getByText("Dress")).toBeOnTheScreen();
  expect(screen.queryByText("Shirt")).toBeNull();
  fireEvent.press(screen.getByText("View all"));
  // The link of the pressed tab must win over the component's own "/c/new".
  expect(handleAEMNavigation).toHaveBeenCalledWith(expect.anything(), "/c/women");
});

test("over Norquay's tabs stands the name of the first list", () => {
  const items = [{ title: "Just in" }, { title: "Polos" }];
  const lists = [list("Just in", "Shirt"), list("Polos", "Polo")];
  show(<TrendingNowNQHomePage carouselData={{ ...component, items }} productsRawData={lists} />);
  // The component's title is "Just landed", so this heading can only come from the first widget.
  expect(screen.getByRole("heading", { name: "Just in" })).toBeOnTheScreen();
  expect(screen.getAllByRole("tab")).toHaveLength(2);
});

const alone = { ...component, items: [] };
const day = 86_400_000;
/**
 * Both offsets are days from now: (-1, 1) runs from yesterday to tomorrow, while (-2, -1) ended a
 * day ago.
 */
const dated = (from: number, to: number) => ({
  ...alone,
  startDate: new Date(Date.now() + from * day).toISOString(),
  endDate: new Date(Date.now() + to * day).toISOString(),
});
const shirts = list("For you", "Shirt");
/**
 * Two products under the one name "For you", enough for a rail that needs two. Only the hits of
 * the nameless second list are taken.
 */
const two = { ...shirts, hits: [...(shirts.hits ?? []), ...(list("", "Dress").hits ?? [])] };
const listed = { ...component, showSection: "show", items: [{ title: "Men" }] };

test("new arrivals among the recommendations lead to the engine's whole list", () => {
  const open = jest.spyOn(openers, "openRecommendationsPLP").mockImplementation(() => {});
  show(<HomeRecommended carouselData={listed} productData={two} />);
  fireEvent.press(screen.getByText("View all"));
  // `two` sets no placement, so the second argument is expected to be undefined. The third is the
  // engine's name, which goes before the title "Just landed".
  expect(open).toHaveBeenCalledWith(expect.anything(), two.placement, "For you");
});

test.each([
  ["recommendations have no tabs to wait for", HomeRecommended, listed, two, "Just landed"],
  ["one product is no recommendation", HomeRecommended, listed, shirts, null],
  ["a single list goes by the engine's name", HomePageTrendingQL, alone, shirts, "For you"],
  ["a failed engine leaves no empty section", HomePageTrendingQL, alone, {}, null],
  ["Gravell's shows between its dates", HomeNewArrivalsGR, dated(-1, 1), shirts, "Just landed"],
  ["Gravell's goes after them", HomeNewArrivalsGR, dated(-2, -1), shirts, null],
])("%s", (_, Rail, carouselData, productData, heading) => {
  show(<Rail carouselData={carouselData} productData={productData} />);
  // Where null is expected, no text at all may be left: /./ matches as soon as a text has one
  // character.
  if (heading) expect(screen.getByRole("heading", { name: heading })).toBeOnTheScreen();
  else expect(screen.queryByText(/./)).toBeNull();
});
