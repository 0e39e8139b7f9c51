/*
 * Tests the filter and order controls of a product list by pressing them as a shopper would.
 * `open` builds a real list on a fake source, loads it and renders the given parts in its context.
 * The tests then compare the last query that the source received with what was pressed. Because
 * `turnTo` swaps the parts but keeps the list, a choice made in one control can be followed into
 * another.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { show } from "../../../test/show";
import type { FacetBucket, FilterSettings } from "../../api/productLists";
import { SORT } from "../../config/plpConstants";
import { UIStrings } from "../../config/uiStrings";
import { PLPFitSelector, PLPSizeSelector } from "./filters/FacetSelector";
import { PLPFilterModal } from "./filters/PLPFilterModal";
import { PLPQuickFilter } from "./filters/PLPQuickFilter";
import { PLPSortModal } from "./filters/PLPSortModal";
import { PLPEmptyHlModal } from "./list/PLPEmptyHlModal";
import { ListContext } from "./listContext";
import { NO_FILTERS } from "./state/filters";
import { createProductList, type ListQuery } from "./state/productList";

/**
 * The engine's answer nests each facet twice under its own name, as in `Fit.Fit.buckets`.
 */
const wrap = (name: string, buckets: FacetBucket[]) => ({ [name]: { [name]: { buckets } } });
const keys = (...all: string[]) => all.map((key) => ({ key, doc_count: 3 }));
const aggregations = {
  ...wrap("Sizes", keys("L", "S", "28_x_30", "M", "OneSize")),
  ...wrap("Fit", keys("Slim_Fit", "Regular")),
  ...wrap("Color", keys("#000000")),
  ...wrap("Price", [{ key: "", min: 49_950, max: 150_000 }]),
};
/**
 * The index serves as the sequence, so Sizes comes first and Price last. Only Fit is a quick
 * filter.
 */
const filtersData = ["Sizes", "Fit", "Color", "Price"].map((name, sequence) => ({
  name,
  displayName: name,
  show: 1,
  quickFilter: name === "Fit",
  sequence,
}));

const noop = () => {};

const settings: FilterSettings = [
  { colorsData: [{ hex_code: "#000000", name: "Black" }] },
  { filtersData },
];

/** A loaded list, with these parts of its page. `asked` is what it asked the engine for last. */
async function open(
  parts: ReactNode,
  loadSettings = async (): Promise<FilterSettings | null> => settings,
) {
  const queries: ListQuery[] = [];
  const list = createProductList({
    loadPage: async (query) => {
      queries.push(query);
      return { products: { hits: [{ _id: 1 }], total: 1 }, aggregations };
    },
    loadSettings,
  });
  // The list is loaded before anything renders, so the parts find products and facets at their
  // first render.
  await list.open(async () => ({ appliedFilters: NO_FILTERS, fp: "", sort: SORT.popular }));
  const about = { plpID: "", plpProductCategory: "" };
  const page = (content: ReactNode) => (
    <ListContext value={{ list, about, from: "", openVtr: noop, openFilters: noop }}>
      {content}
    </ListContext>
  );
  show(page(parts), { brand: "nq" });
  // An empty act lets promises that the first render started settle before the test goes on.
  await act(async () => {});
  return {
    // Hands out the recorded query itself, not a copy, so a test can tell by identity whether a
    // new request went out.
    asked: () => queries.at(-1),
    turnTo: (other: ReactNode) => screen.rerender(page(other)),
  };
}

const panel = (facet?: string) => (
  <PLPFilterModal visible facet={facet} onSelect={noop} onClose={noop} />
);

const press = async (name: string | RegExp, role: "button" | "checkbox" | "radio" = "button") => {
  await act(async () => fireEvent.press(screen.getByRole(role, { name })));
};

test("what is ticked in the panel goes out when it is applied, and can be dropped again", async () => {
  const { asked, turnTo } = await open(panel());
  const labels = screen.getAllByRole("checkbox").map((box) => box.props.accessibilityLabel);
  // The sizes come out in wearing order, not in that of the answer, which began with L. The number
  // in brackets is the bucket's `doc_count`.
  expect(labels).toEqual(["One size (3)", "S (3)", "M (3)", "L (3)", "28 x 30 (3)"]);
  await press("M (3)", "checkbox");
  await press("28 x 30 (3)", "checkbox");
  turnTo(panel("Color"));
  await press("Black (3)", "checkbox");
  // Ticks are only a draft: three are set by now, yet the last query still has no filter.
  expect(asked()?.fp).toBe("");
  await press("Remove M");
  await press("Apply");
  // M was removed before applying, so it is missing here. The size ticked under the first facet
  // survived the turn to Color.
  expect(asked()?.fp).toBe("Sizes_fq:28_x_30|Color_fq:#000000");

  await press("Clear all");
  await press("Clear");
  expect(asked()).toMatchObject({ fp: "", appliedFilters: {} });
});

test("the panel asks again for filters that didn't come, when it opens and when the shopper wants it", async () => {
  // One answer for each attempt: the first null meets the opening of the list, the second the
  // opening of the panel, and the settings arrive after the press.
  const answers = [null, null, settings];
  await open(panel(), async () => answers.shift() ?? null);
  await press(UIStrings.FILTERS_DID_NOT_COME);
  expect(screen.getByRole("checkbox", { name: "M (3)" })).toBeOnTheScreen();
});

test("prices start at the list's own, and an emptied field counts as its bound", async () => {
  const { asked } = await open(panel("Price"));
  const type = (name: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(name), text);
  type("₹ max", "900");
  type("₹ min", "");
  await press("Apply");
  // The emptied minimum falls back to the list's lowest price: 49_950 hundredths are 499.5,
  // rounded down to 499.
  expect(asked()?.fp).toBe("Price_fq:499 TO 900");
  type("₹ min", "0");
  // Text that isn't a number is refused and the 0 before it stays. That 0 also shows that zero
  // counts as a price and not as an emptied field.
  type("₹ min", "7x");
  await press("Apply");
  expect(asked()?.fp).toBe("Price_fq:0 TO 900");
});

test("chips above the products filter at once, those of all facets together", async () => {
  const { asked } = await open(
    <>
      <PLPSizeSelector isFootwear={false} />
      <PLPFitSelector />
    </>,
  );
  await press("Slim-Fit");
  await press("M");
  // The facets stand in the order in which they were pressed, Fit before Sizes, not in that of the
  // selectors on the page.
  expect(asked()?.fp).toBe("Fit_fq:Slim_Fit|Sizes_fq:M");
  await press("Slim-Fit");
  expect(asked()?.fp).toBe("Sizes_fq:M");
});

test("pressing the chosen order again gives it up, without asking for the list anew", async () => {
  const { asked, turnTo } = await open(<PLPSortModal visible onClose={noop} />);
  await press("Price - High to Low", "radio");
  const before = asked();
  expect(before?.sorting).toBe("price:desc");
  await press("Price - High to Low", "radio");
  // Compares identity: an equal query from a second request would fail here.
  expect(asked()).toBe(before);
  turnTo(<PLPSizeSelector isFootwear={false} />);
  await press("M");
  // The dropped order shows only with the next request, which a size chip sets off.
  expect(asked()?.sorting).toBe("");
});

test("quick filters: all are selected and applied; once cleared, the empty choice can be applied again", async () => {
  const { asked } = await open(<PLPQuickFilter />);
  const apply = { name: UIStrings.VIEW_PRODUCTS };
  // With nothing chosen and nothing applied there is no button to apply.
  expect(screen.queryByRole("button", apply)).toBeNull();
  await press("Select All");
  await press(apply.name);
  expect(asked()?.fp).toBe("Fit_fq:Slim_Fit|Fit_fq:Regular");
  await press("Regular");
  await press("Clear All");
  // The apply button wasn't pressed since, so clearing sent the empty filter by itself.
  expect(asked()?.fp).toBe("");
  expect(screen.getByRole("button", apply)).toBeOnTheScreen();
});

// Only the search page keeps the announcement away; a page without a name is treated like a list
// page.
test.each([
  [undefined, true],
  ["plp_clp", true],
  ["search_screen", false],
])("an empty store is announced on the page %p: %p", (pageName, isShown) => {
  show(
    <PLPEmptyHlModal modalVisible title="Shirts" pageName={pageName} closeEmptyHlModal={noop} />,
  );
  expect(screen.queryByText(UIStrings.SWITCH_GLOBAL) !== null).toBe(isShown);
});
