/*
 * Puts initials on a shirt and follows the design into the bag and onto the wishlist. `design`
 * fills in the editor the same way for both tests. Afterwards the design is recognised by the
 * picture's address, which contains the initials and, in the bag, the thread as well.
 */
import { expect, type Page, test } from "./journey";
import { address, button, signUp } from "./shopper";

/**
 * An earlier page may still hold a radio of the same name, so the last one is taken.
 */
const choice = (page: Page, name: string) => page.getByRole("radio", { name, exact: true }).last();

async function design(page: Page) {
  await button(page, "Monogram on the left cuff").click();
  await page.getByLabel("Enter Initials").fill("RK");
  await button(page, "PROCEED").click();
}

test("a monogram goes from the list into the bag, and gets another thread from there", async ({
  page,
}) => {
  await page.goto(address("bn", "/monogram/men-shirts"));
  await page.getByText("Monogram Oxford Formal Shirt").first().click();
  await choice(page, "42").click();
  await design(page);
  // A look at another colour, and at the editor for it, leaves the design alone.
  await button(page, "Colour Sky").click();
  await button(page, "Monogram on the left chest").click();
  // The editor of the other colour must start empty, without the RK entered for the first.
  await expect(page.getByLabel("Enter Initials").last()).toHaveValue("");
  // Two steps lead back: out of the editor, then from the other colour to the designed shirt.
  await page.goBack();
  await page.goBack();
  await button(page, "ADD TO BAG").click();
  await button(page, "VIEW BAG").click();

  await button(page, /^monogram$/i).click();
  await expect(page.getByText("Monogram : Left Cuff")).toBeVisible();
  await button(page, "Edit Monogram").click();
  await choice(page, "maroon").click();
  await button(page, "PROCEED").click();
  await button(page, "EDIT MONOGRAM").click();
  // The new thread must survive a reopening of the editor even before the cart is updated.
  await expect(choice(page, "maroon")).toBeChecked();
  await button(page, "PROCEED").click();
  await button(page, "UPDATE CART").click();
  await button(page, "VIEW BAG").click();
  await expect(button(page, "CHECKOUT (1)")).toBeVisible();
  // One picture, together with the count in the button above, shows that the update replaced the
  // shirt and added no second one.
  await expect(page.locator('img[src*="-maroon-2-RK"]').filter({ visible: true })).toHaveCount(1);
});

test("a guest's design goes onto the wishlist after signing in", async ({ page }) => {
  await page.goto(address("dv", "/p/monogram-shirt-490001.html"));
  await design(page);
  await button(page, "ADD TO WISHLIST").click();
  await signUp(page);
  await expect(button(page, "UPDATE WISHLIST")).toBeVisible();
  await page.goto(address("dv", "/wishlist"));
  // The initials were entered before there was an account, and must still be there on the saved
  // item.
  await expect(page.locator('img[src*="-2-RK"]')).toBeVisible();
});
