/*
 * Follows a guest from home to a list of shirts, which is narrowed to white, sorted by price and
 * widened again. The steps build on one another: the total read at the start must return once the
 * filter is gone. Totals come from the line about the items found, and the order from the prices
 * as they are laid out.
 */
import { expect, type Page, test } from "./journey";
import { enterBrand, stayGuest } from "./shopper";

const found = (page: Page) => page.getByText("items found").first();
/**
 * Takes the number after the slash, so "/ 800 items" gives 800. Without one the result is NaN, and
 * the comparisons below fail.
 */
const countIn = async (page: Page) =>
  Number(/\/ (\d+)/.exec((await found(page).textContent()) ?? "")?.[1]);

/** What the products on show cost, row by row. Struck prices have a label. */
const prices = (page: Page) =>
  page
    .locator("div:not([aria-label])")
    .filter({ hasText: /^₹ [\d,]+$/, visible: true })
    .evaluateAll((elements) =>
      elements
        .map((element) => {
          // Makes one sortable number of row and column. Tops of 412 and 405 both round to row 4,
          // so lefts of 200 and 16 give 4200 and 4016, and the left one comes first. This holds
          // while `left` stays below 1000.
          const { top, left } = element.getBoundingClientRect();
          return { place: Math.round(top / 100) * 1000 + left, text: element.textContent ?? "" };
        })
        .sort((a, b) => a.place - b.place)
        .map(({ text }) => Number(text.replace(/\D/g, ""))),
    );

test("from home to a list that is filtered, sorted and widened again", async ({ page }) => {
  await stayGuest(page);
  await enterBrand(page, "Brenvik");
  await page.getByRole("tab", { name: "CATEGORY" }).click();
  await page.getByRole("tab", { name: "Men", exact: true }).click();
  await page.getByText("Linen Casual Shirt").click();
  await expect(found(page)).toBeVisible();
  const all = await countIn(page);

  await page.getByRole("button", { name: "Filter by size" }).click();
  await page.getByRole("tab", { name: "Colour" }).click();
  const white = page.getByRole("checkbox", { name: /^White/ });
  // The label of the filter states how many items it will leave, and the list has to keep that
  // promise.
  const promised = Number(/\d+/.exec((await white.getAttribute("aria-label")) ?? "")?.[0]);
  await white.click();
  await page.getByRole("button", { name: "Apply" }).click();
  await expect(found(page)).toContainText(`/ ${promised} items`);
  expect(promised).toBeLessThan(all);

  await page.getByRole("button", { name: "Sort" }).click();
  await page.getByRole("radio", { name: "Price - Low to High" }).click();
  await expect
    .poll(async () => {
      // Polled, since the old order may still be on show. An empty list would count as sorted,
      // hence the demand for more than three prices.
      const shown = await prices(page);
      return shown.length > 3 && shown.every((price, i) => price >= (shown[i - 1] ?? 0));
    })
    .toBe(true);

  await page.getByRole("button", { name: "Filter by size" }).click();
  await page.getByRole("button", { name: "Remove White" }).click();
  await page.getByRole("button", { name: "Apply" }).click();
  await expect(found(page)).toContainText(`/ ${all} items`);
});
