/*
 * Writes, reads and deletes one review of a delivered order, as a customer who already has an
 * account. The order is found by its number, and the photo is a screenshot taken on the way.
 * Deleting is part of the check and also cleans up, as the next run needs the order without a
 * review.
 */
import { browserOptions } from "./chromium";
import { expect, type Page, test } from "./journey";
import { enterBrand, signIn } from "./shopper";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();

// The picker measures a photo by loading it, and so this journey needs pictures.
test.use({ launchOptions: browserOptions() });

// Only the customer with a history has received anything. No other journey touches this order.
test("a review is written with a photo, read and deleted", async ({ page }) => {
  await page.route("**/images/**", (route) => route.abort()); // but not the shop's own
  await enterBrand(page, "Dravemont");
  await signIn(page, "9876543210");
  await page.getByRole("tab", { name: /profile/i }).click();
  await button(page, "My reviews").click();
  await page.getByLabel("Search by order number").fill("MQ1036208");
  await page.keyboard.press("Enter");
  // The search must leave one entry, since the buttons below are found by name alone.
  await expect(page.getByRole("listitem")).toHaveCount(1);

  await button(page, "REVIEW PRODUCT").click();
  await page.getByRole("radio", { name: "4 stars" }).last().click();
  await page.getByLabel("Title").fill("It’s a keeper");
  const buffer = await page.screenshot();
  await button(page, "ADD PHOTOS").click();
  const chooser = page.waitForEvent("filechooser");
  await button(page, "Gallery").click();
  await (await chooser).setFiles({
    name: "photo.png",
    mimeType: "image/png",
    buffer,
  });
  // Submitting has to wait until the photo has been accepted.
  await expect(button(page, "Remove photo")).toBeVisible();
  await button(page, "SUBMIT REVIEW").click();

  await button(page, "VIEW REVIEW").click();
  // The title and photo are checked on the review as opened again, not in the form.
  await expect(page.getByText("It’s a keeper")).toBeVisible();
  await expect(button(page, "Enlarge photo 1 of 1")).toBeVisible();
  await button(page, "DELETE REVIEW").click();
  await expect(button(page, "REVIEW PRODUCT")).toBeVisible();
  // Only the review goes. The order stays in the list and can be reviewed afresh.
  await expect(page.getByRole("listitem")).toHaveCount(1);
});
