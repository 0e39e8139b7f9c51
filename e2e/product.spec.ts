import { expect, test } from "./journey";
import { enterBrand, stayGuest } from "./shopper";

test("from home to a product, by its size guide into the bag, and on to another colour and back", async ({
  page,
}) => {
  await stayGuest(page);
  await enterBrand(page, "Brenvik");
  await page.getByRole("tab", { name: "CATEGORY" }).click();
  await page.getByRole("tab", { name: "Men", exact: true }).click();
  await page.getByText("Linen Casual Shirt").click();
  await page.getByText("Verve Linen Band Collar Shirt").first().click();

  await page.getByText("VIEW SIZE CHART").click();
  const guide = page.getByRole("table");
  await expect(guide).toContainText("chest");
  await guide.getByRole("radio", { disabled: false }).first().click();
  await page.getByRole("button", { name: /^ADD SIZE \S+ TO BAG$/ }).click();
  await expect(page.getByRole("dialog", { name: "ADDED IN YOUR CART" })).toBeVisible();
  await page.getByText("CONTINUE SHOPPING").click();
  await expect(page.getByText("GO TO BAG")).toBeVisible();

  const colours = page.getByRole("button", { name: /^Colour / });
  await colours.nth(1).click();
  await expect(page.getByText("ADD TO BAG").last()).toBeVisible();
  await page.goBack();
  await expect(page.getByText("GO TO BAG").last()).toBeVisible();
});
