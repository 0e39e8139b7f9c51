/*
 * Checks which filters a store link ticks, and that an address or origin stays a single value in a
 * directions link.
 */
import { directionsLink } from "./directions";
import { extractCategoryData } from "./filters";

// The second row shows that a list of services ticks nothing, because the whole text has to be
// "alteration".
test.each([
  ["/storelocator?services=ALTERATION&brand=gravellwomen", "gr", ["women"], ["alteration_1"]],
  ["/storelocator?services=alteration,express&brand=gravellwomen", "dv", [], []],
  ["/storelocator", "bn", [], []],
])("what %s ticks for %s", (url, brand, category, services) => {
  expect(extractCategoryData(url, brand)).toEqual({ category, services });
});

test("no text can add to the query of a directions link", () => {
  const store = { storeId: 1, address: "A&B #1", latitude: 12.9, longitude: 77.6 };
  expect(directionsLink(store, "", "ios")).toBe("maps:?daddr=A%26B%20%231@12.9,77.6");
  // An unescaped origin would add a second daddr here.
  const { searchParams } = new URL(directionsLink(store, "x&daddr=y", "android"));
  expect([...searchParams]).toEqual([
    ["saddr", "x&daddr=y"],
    ["daddr", "A&B #1"],
  ]);
});
