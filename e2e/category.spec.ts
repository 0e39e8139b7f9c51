/*
 * Checks the way from the menu to a product, and that a shop page recovers from a failed request.
 * Both tests begin as a guest.
 */
import { expect, type Page, test } from "./journey";
import { address, enterBrand, stayGuest } from "./shopper";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

test("from the menu over a category's page to a product", async ({ page }) => {
  await stayGuest(page);
  await enterBrand(page, "Kelvo");
  await page.getByRole("tab", { name: "CATEGORY" }).click();
  // Hidden elements can match the same text, so only visible ones count.
  await page.getByText(/^Men$/i).locator("visible=true").last().click();
  await page.getByText(/Shop all Men/i).click();
  await expect(heading(page, "Jump to")).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 700);
  await page.getByText(/^₹/).locator("visible=true").last().click();
  await expect(page.getByText("ADD TO BAG").first()).toBeVisible();
});

test("a page that failed is tried again, and stands without the engine", async ({ page }) => {
  await stayGuest(page);
  // Only the first request fails, so the one after "Retry" gets through.
  await page.route("**/category-pages/*", (route) => route.abort(), { times: 1 });
  await page.route(/getCategoryInfo|getEngageData|fetchProducts/, (route) => route.abort());
  await page.goto(address("klv", "/shop/icons"));
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(heading(page, "Icons")).toBeVisible();
  await expect(page.getByRole("link", { name: "Polos" }).first()).toBeVisible();
});
