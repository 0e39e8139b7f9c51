/*
 * Checks the catalogue as it is built, walking through `all` for ids, colour links and prices, and
 * taking one reduced product for the discount dates.
 */
import { catalogue } from "./catalogue";
import { productRecord, sellingPrice } from "./record";

it("gives every product an id of its own, and a long list to scroll through", () => {
  expect(new Set(catalogue.all.map(({ id }) => id)).size).toBe(catalogue.all.length);
  const shirts = catalogue.category({ brand: "bn", linkRewrite: "men-shirts" });
  expect(shirts?.products.length).toBeGreaterThanOrEqual(2000);
});

it("links the colours of a design with each other", () => {
  for (const product of catalogue.all) {
    // An id that leads nowhere gives undefined here, which fails the last check below.
    const others = product.colours.map((id) => catalogue.byId(id));
    expect(others).toContain(product);
    expect(new Set(others.map((other) => other?.colour.name)).size).toBe(others.length);
    // Compares by reference: the colours of a design must share one array, and equal copies would
    // fail.
    expect(others.every((other) => other?.colours === product.colours)).toBe(true);
  }
});

it("asks sane prices, and shows a discount only within its dates", () => {
  for (const product of catalogue.all) {
    expect(product.price).toBeGreaterThan(150);
    expect(sellingPrice(product)).toBeLessThanOrEqual(product.price);
  }
  const reduced = catalogue.all.find(({ discount }) => discount > 0);
  const { Discount } = productRecord(reduced ?? (catalogue.all[0] as never));
  expect(Date.parse(Discount.StartDate ?? "")).toBeLessThan(Date.now());
  expect(Date.parse(Discount.EndDate ?? "")).toBeGreaterThan(Date.now());
});
