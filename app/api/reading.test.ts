/*
 * Pins down how lenient the field readers are: what they mend, what they drop and what they
 * refuse.
 */
import * as v from "valibot";
import { listOf, maybe, numeric, requiredListOf, text, textOrEmpty } from "./reading";

const Row = v.looseObject({
  name: textOrEmpty,
  price: maybe(numeric),
  sizes: listOf(v.looseObject({ label: text })),
});

test.each([
  [{}, { name: "", sizes: [] }],
  [
    { name: 40, price: "12.50", sizes: "none", more: 1 },
    { name: "40", price: 12.5, sizes: [], more: 1 },
  ],
  [
    { name: null, price: " ", sizes: [{ label: 40 }, null, {}, { label: "M" }] },
    { name: "", sizes: [{ label: "40" }, { label: "M" }] },
  ],
  [
    { price: "free", sizes: null },
    { name: "", sizes: [] },
  ],
])("reads %j", (given, read) => {
  // `toEqual` takes an undefined field for a missing one, so an unreadable `price` needn't be
  // listed above.
  expect(v.parse(Row, given)).toEqual(read);
});

// Null is refused as a whole, while a bad entry in a real list is merely dropped.
test("a list that must be there is not made up", () => {
  expect(v.safeParse(requiredListOf(text), null).success).toBe(false);
  expect(v.parse(requiredListOf(text), [1, null])).toEqual(["1"]);
});
