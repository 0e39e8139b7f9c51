/*
 * Checks which panel follows Proceed and which bag rows it lists, by changing one base case a
 * little at a time.
 */
import type { CartItem } from "../../bag/state/cartRecords";
import { selectedSearchStore } from "./expressItems";

/**
 * The cast allows rows with just the three fields that matter here.
 */
const row = (id_product: number, id_shop: number, id_store: number | string | null) =>
  ({ id_product, id_shop, id_store }) as CartItem;
const OWN = row(1, 2, 7);
const OTHER_BRAND = row(2, 15, 101);
const HOME = { address: "14, 2nd Cross", id_address: 501 };
const current = { enabled: true, store: { storeId: 7 }, ...HOME };
type Changes = Partial<Parameters<typeof selectedSearchStore>[0]>;

// The last two columns are the expected panel and product ids. The rows go in as 2, 1 and a new
// address must give 1, 2: those of the chosen brand come first.
test.each<[string, Changes, string, number[]]>([
  ["a bag from the warehouse", { rows: [row(1, 2, "0"), row(2, 2, null)], place: {} }, "store", []],
  ["the same store again", { store: { storeId: "7" } }, "store", []],
  ["another store for the same address", {}, "storeChange", [1]],
  ["another saved address", { place: { ...HOME, id_address: 502 } }, "addressChange", [1, 2]],
  [
    "a suggestion in place of the saved address",
    { place: { placeId: "a" } },
    "addressChange",
    [1, 2],
  ],
  [
    "a first store, elsewhere",
    { current: undefined, place: { address: "Saket" } },
    "addressChange",
    [1, 2],
  ],
  [
    "a first store at the last place",
    { current: undefined, place: { address: "14, 2ND CROSS" } },
    "store",
    [],
  ],
  ["rows of the marketplace", { rows: [row(3, 35, 9)], place: {} }, "store", []],
])("Proceed with %s", (_, changes, panel, moved) => {
  // The base case goes from store 7 to store 8 at the same address. `changes` is spread last, and
  // a key set to undefined still overrides, which is how `current` is removed.
  const next = selectedSearchStore({
    brand: "bn",
    store: { storeId: 8 },
    place: HOME,
    current,
    lastAddress: HOME.address,
    rows: [OTHER_BRAND, OWN],
    ...changes,
  });
  expect([next.panel, next.items.map(({ id_product }) => id_product)]).toEqual([panel, moved]);
});
