import { expect, test } from "./journey";
import { address } from "./shopper";

test("a shared reel plays first, and a guest buys from it", async ({ page }) => {
  await page.goto(address("bn", "/style-snippets?id=22001"));
  await expect(page.getByText("After six")).toBeVisible();
  const reel = page.locator("video").filter({ visible: true });
  await expect(reel).toHaveJSProperty("paused", false);

  await page.getByRole("button", { name: "ADD TO CART" }).first().click();
  await page
    .getByRole("button", { name: /^(XS|S|M|L|XL)$/ })
    .first()
    .click();
  // While the sheet still covers the button, Playwright would scroll, and that turns the page to the next reel.
  await expect(page.getByRole("heading", { name: "ADD TO BAG" })).toBeHidden();
  await page.getByRole("button", { name: "GO TO CART" }).click();

  await expect(page.getByText(/Dress/).filter({ visible: true }).first()).toBeVisible();
  await expect(page.locator("video[src*='evening']")).toHaveCount(0);
});
