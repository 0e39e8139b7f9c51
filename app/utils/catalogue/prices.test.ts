/*
 * Checks how amounts become Indian price texts, which source a product's price comes from and when
 * a price drop earns a badge. The price cases run against a clock fixed at noon, because a
 * discount counts only between its start and its end.
 */
import { calculatePrice, checkPriceDropLabel, toIndianCurrency } from "./prices";

// Zero is answered before any formatting, so it stays "0" even with two decimals asked for. With
// -1 the amount 1299.75 is cut, not rounded.
test.each([
  [2000000, 0, "20,00,000"],
  ["1299", 0, "1,299"],
  [1299, 2, "1,299.00"],
  [1234.5, 0, "1,234.50"],
  [1299.75, -1, "1,299"],
  [0, 2, "0"],
  [undefined, 0, "0"],
  ["free", 0, "free"],
])("writes %p with %i decimals as %s", (amount, decimals, text) => {
  expect(toIndianCurrency(amount, decimals)).toBe(text);
});

describe("the price of a product", () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date("2026-05-10T12:00:00") }));
  afterEach(() => jest.useRealTimers());

  // The price 1999.5 rounds up to "2,000", while the 40.9 percent are floored to 40.
  const discount = (EndDate: string, StartDate?: string) => ({
    Price: 1999.5,
    SellingPrice: "1199",
    Discount: { Amount: 40.9, StartDate, EndDate },
  });
  const reduced = {
    price: "2,000",
    sellingPrice: "1,199",
    discount: 40,
    isShowDiscountedPrice: true,
  };
  const full = {
    price: "2,000",
    sellingPrice: "2,000",
    discount: false,
    isShowDiscountedPrice: false,
  };
  const live = discount("2026-05-11 00:00:00", "2026-05-10 00:00:00");

  // The prices 1 and 2 mark the sources that must lose: picking one of them would give "1" or "2"
  // instead of "2,000".
  test.each([
    ["its own while it has no sizes", live, [], reduced],
    [
      "that of its default size",
      { Price: 1, Sizes: [{ Price: 2 }, { ...live, IsDefault: 1 }] },
      [],
      reduced,
    ],
    ["that of its first size", { Price: 1, Sizes: [live, { Price: 2 }] }, [], reduced],
    ["that of the chosen size", { Price: 1, Sizes: [{ Price: 2 }] }, [live], reduced],
    ["full once the discount is over", discount("2026-05-10 11:00:00", "2026-05-01"), [], full],
    ["full when the discount has no start", discount("2026-05-11"), [], full],
  ])("is %s", (_, product, sizes, price) => {
    expect(calculatePrice(product, sizes)).toEqual(price);
  });
});

test("a price drop is worth a badge from five percent on", () => {
  // Five percent of 1000 is 50, so a difference of 50 just suffices and 49 doesn't.
  const drop = { priceFlag: true, priceAlready: "1000", priceLatest: 950, priceDiff: 50 };
  expect(checkPriceDropLabel(drop)).toBe(true);
  expect(checkPriceDropLabel({ ...drop, priceDiff: 49 })).toBe(false);
  expect(checkPriceDropLabel({ ...drop, priceLatest: 1050 })).toBe(false);
  expect(checkPriceDropLabel()).toBe(false);
});
