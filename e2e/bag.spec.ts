/*
 * Follows one shirt from its page into the bag, through a change of quantity, to the sign-in that
 * a guest meets at checkout.
 */
import { expect, test } from "./journey";
import { address } from "./shopper";

test("a product goes into the bag, changes there, and leads a guest to the sign-in", async ({
  page,
}) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("radio", { name: "40" }).click();
  await page.getByRole("button", { name: "ADD TO BAG" }).last().click();
  await page.getByText("VIEW BAG").click();

  // A locator is looked up anew at each use, so this one also reads the total after the change.
  const total = page.getByText(/^Total:/);
  await expect(page.getByRole("heading", { name: "MY SHOPPING BAG (1)" })).toBeVisible();
  await expect(total).toHaveText(/1,609/);
  await expect(page.getByRole("button", { name: /was ₹ 2,299 ₹ 1,609/ })).toBeVisible();
  // The page of the product is still there, below the bag.
  await page.getByLabel("Qty: 1").click();
  await page.getByText("3", { exact: true }).last().click();
  await expect(page.getByRole("combobox", { name: "Qty: 3" })).toBeVisible();
  // Three shirts at 1,609 make 4,827.
  await expect(total).toHaveText(/4,827/);

  // The number counts pieces, not products: one shirt, three times.
  await page.getByRole("button", { name: "CHECKOUT (3)" }).click();
  await expect(page.getByText("GET OTP")).toBeVisible();
});
