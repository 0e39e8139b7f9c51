/*
 * Checks the rules behind choosing a size: which size is settled on, how sizes compare, what the
 * advice panel says, how the guide becomes a table, and which messages of the size service count.
 * The functions are called directly with small made-up data, so nothing is rendered or requested.
 * The guide below is shared by the table and measurement tests, so a change to it affects both.
 */
import { UIStrings } from "../../../config/uiStrings";
import type { SizeGuide } from "../state/pdpSlice";
import { settledSize } from "../state/sizeRules";
import { adviceLook } from "./adviceLook";
import { measurementsOf } from "./measurements";
import { productSizeChart } from "./productSizeChart";
import { readSizeMessage } from "./sizeMessage";
import { compareSizes } from "./sizeOrder";

const sizes = (...names: string[]) => names.map((Name, at) => ({ ID: at + 1, Name, Quantity: 3 }));

// In the second case the chosen "m" finds M whatever its case and goes before the linked L. A name
// that the product lacks settles nothing, and a sole size is taken unasked.
test.each([
  [["S", "M", "L"], undefined, undefined, undefined, true],
  [["S", "M", "L"], "m", "L", "M", false],
  [["S", "M", "L"], undefined, "L", "L", true],
  [["S", "M", "L"], "XL", undefined, undefined, true],
  [["S", "M", "L"], undefined, "XL", undefined, true],
  [["M"], undefined, undefined, "M", false],
  [["OneSize"], undefined, undefined, "OneSize", true],
  [["Free Size"], "Free Size", undefined, "Free Size", false],
])("of %j, chosen %s, linked %s: %s", (names, chosen, linked, expected, needsAdvice) => {
  const settled = settledSize(sizes(...names), chosen, linked);
  expect([settled.size?.Name, settled.needsAdvice]).toEqual([expected, needsAdvice]);
});

test("sizes are ordered as they are worn", () => {
  const places = ["2XL", "40"].map((size) => compareSizes("XXL", size));
  // XXL and 2XL share a place, hence 0. For 40 it matters only that letters and numbers can be
  // compared at all, not which comes first.
  expect(places).toEqual([0, expect.any(Number)]);
  expect(compareSizes("L", "M")).toBeGreaterThan(0);
  expect(compareSizes("38", "40")).toBeLessThan(0);
  expect(compareSizes("4_5Y", "2_3Y")).toBeGreaterThan(0);
  expect(compareSizes("M", "Petite")).toBeUndefined();
});

const { SELECTED_SIZE_LOOSE, SELECTED_SIZE_TIGHT, OOS_TEXT, NOT_AVAILABLE_SIZE } = UIStrings;
// An advice of "-1" counts as none, and XXL isn't among the sizes S, M and L that each case is
// given.
test.each([
  ["M", false, "M", "happy", ""],
  ["M", false, undefined, "happy", ""],
  ["M", false, "L", "sad", SELECTED_SIZE_LOOSE],
  ["M", false, "S", "sad", SELECTED_SIZE_TIGHT],
  ["M", true, undefined, "sad", OOS_TEXT],
  ["XXL", true, undefined, "sad", NOT_AVAILABLE_SIZE],
  ["-1", true, "M", "tape", ""],
  [{ a: 32.7, b: 34 }, true, undefined, "sad", ""],
])("advice %j, out of stock %s, chosen %s: %s", (advice, isOut, chosen, face, note) => {
  const look = adviceLook({ advice, isOut, sizes: sizes("S", "M", "L"), chosen });
  expect(look.face).toBe(face);
  // A note can have a second line with a suggestion, so only the first is compared; an empty note
  // gives an empty first line.
  expect(look.note.split("\n")[0]).toBe(note);
  // An advice in two parts is shown in whole numbers, 32.7 as 32.
  if (typeof advice === "object") expect(look.text).toContain("W32 - L34");
});

/**
 * Centimeters are simply twice the inches, which keeps the expected cells easy to work out: 38
 * gives 76.
 */
const measured = (name: string, value: number) => ({
  measurement_name: name,
  measurement_inches_value: value,
  measurement_centimeter_value: value * 2,
});
/**
 * The space after Front_Length checks that headings are trimmed, and M lacks that measurement so
 * that its cell becomes a dash.
 */
const guide: SizeGuide = {
  Headings: ["Chest", "Front_Length "],
  sizes: ["S", "M", "L"],
  sizeguide: [
    { S: [measured("Chest", 38), measured("Front_Length", 27)] },
    { M: [measured("Chest", 40)] },
    { L: [measured("Chest", 42), measured("Front_Length", 28)] },
  ],
};

test("the size guide becomes a table of the sizes that the product has", () => {
  // L is left out, so its row must go; the empty quantity of M must count as out of stock.
  const stock = [
    { Name: "S", Quantity: 2 },
    { Name: "M", Quantity: "" },
  ];
  const cm = productSizeChart(guide, stock, { inInches: false });
  expect(cm.headings).toEqual(["size", "chest", "front length"]);
  expect(cm.rows).toEqual([
    { name: "S", isInStock: true, cells: ["76", "54"] },
    { name: "M", isInStock: false, cells: ["80", "-"] },
  ]);
  // An exchange also keeps L, which the product doesn't have, and names the rows from the guide's
  // sizes.
  const exchange = { inInches: true, from: UIStrings.EXCHANGE_ORDER_PAGE };
  expect(productSizeChart(guide, stock, exchange).rows.map(({ name }) => name)).toEqual(
    guide.sizes,
  );
});

test("measurements are told for sizes that are none themselves", () => {
  const product = { Gender: "Men", ParentCategoryName: "Clothing", DefaultCategoryName: "Shirts" };
  // Clothing has no entry, so the lookup falls back to Shirts. "Chest (in)" matches since it
  // contains the measurement's name.
  const details = { Men: { Shirts: { Measurement: "Front_Length", Size: "Chest (in)" } } };
  const found = measurementsOf(product, "S", guide, details);
  // The guide lists Chest before Front_Length, while the garment's length is expected first, hence
  // the reversal.
  expect([found.garment, found.ofSize]).toEqual(guide.sizeguide?.[0]?.S?.toReversed());
  const numbers = { sizeguide: [{ "38": guide.sizeguide?.[0]?.S ?? [] }] };
  expect(measurementsOf(product, "38", numbers, details)).toEqual({});
});

const SERVICE = "https://sizes.example/api/";
/**
 * Passing undefined as the address keeps the default one, so a case can change canGoBack alone.
 */
const from = (data: unknown, url = `${SERVICE}page.php`, canGoBack = false) => ({
  data,
  url,
  canGoBack,
});
// An empty object means that the service answered without a usable size or product; undefined
// means that the message is ignored. A different scheme or host makes another origin.
test.each([
  [from("M,"), { size: "M" }],
  [from("32 x 34"), { size: "32 x 34" }],
  [from("M,1010010"), { productId: "1010010" }],
  [from("None,"), {}],
  [from("<b>M</b>,"), {}],
  [from(",1/../../cart"), {}],
  [from({ size: "M" }), {}],
  [from("M,", undefined, true), undefined],
  [from("M,", "https://sizes.example.evil.example/"), undefined],
  [from("M,", "http://sizes.example/"), undefined],
  [from("M,", "about:blank"), undefined],
])("the size service's message %j", (message, expected) => {
  expect(readSizeMessage(message, SERVICE)).toEqual(expected);
});
