/*
 * Checks when the product section shows, when it counts down, and where its button leads. Each
 * table row draws the component for a brand and looks for the heading, the timer or the button.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { ProductListCarousel } from "./ProductListCarousel";

jest.mock("../../../navigation/linkRouter");

/**
 * The message is the heading that the tests look for.
 */
const products = (...names: string[]): RecomWidget => ({
  strategyMessage: "For you",
  hits: names.map((Name, i) => ({ _id: Name, _source: { ProductID: i + 1, Name } })),
});
const two = products("Shirt", "Coat");
const day = 86_400_000;
/**
 * Days from now, negative for the past, with the deal's timer switched on.
 */
const dated = (from: number, to: number): AemComponent => ({
  enablePromoTimer: true,
  startDate: new Date(Date.now() + from * day).toISOString(),
  endDate: new Date(Date.now() + to * day).toISOString(),
});

// The last two rows have the same past dates; they hide the section only where the timer is on.
test.each<[string, AemComponent, RecomWidget, shows: boolean, counts: boolean]>([
  ["two products", {}, two, true, false],
  ["a single product", {}, products("Shirt"), false, false],
  ["a hidden component", { showSection: "hide" }, two, false, false],
  ["a deal that runs", dated(-1, 1), two, true, true],
  ["a deal to come", dated(1, 2), two, false, false],
  ["a deal that is over", dated(-2, -1), two, false, false],
  ["old dates without a deal", { ...dated(-2, -1), enablePromoTimer: false }, two, true, false],
])("%s", (_, component, widget, shows, counts) => {
  // The row's component comes second, so its "hide" replaces the default.
  const carouselData = { showSection: "show", ...component };
  show(<ProductListCarousel carouselData={carouselData} productData={widget} />, { brand: "tlm" });
  expect(screen.queryAllByRole("heading", { name: "For you" })).toHaveLength(shows ? 1 : 0);
  expect(screen.queryAllByRole("timer")).toHaveLength(counts ? 1 : 0);
});

// Without a link only "dv" has one to fall back on. "recommend-you" gets no button even with a
// link and a label.
test.each<[selection: string, brand: string, link: string | undefined, opened: string | null]>([
  ["new-arrivals", "tlm", "/c/new", "/c/new"],
  ["product-list", "gr", "/c/all", "/c/all"],
  ["new-arrivals", "tlm", undefined, null],
  ["new-arrivals", "dv", undefined, "/c/new-arrivals?page=1&orderway=asc&orderby=position"],
  ["recommend-you", "tlm", "/c/new", null],
])("%s of %s with the link %p", (componentSelection, brand, targetLink, opened) => {
  const component = { showSection: "show", componentSelection, targetLink, ctaLabel: "View all" };
  // The rail and the two columns must treat the button alike.
  for (const isVertical of [false, true]) {
    const { unmount } = show(
      <ProductListCarousel carouselData={component} productData={two} isVertical={isVertical} />,
      { brand },
    );
    if (opened) {
      fireEvent.press(screen.getByText("View all"));
      expect(handleAEMNavigation).toHaveBeenLastCalledWith(expect.anything(), opened);
    } else expect(screen.queryByText("View all")).toBeNull();
    // Otherwise the next pass would find two buttons with the same text.
    unmount();
  }
});
