import { expect, test } from "./journey";
import { address } from "./shopper";

test("a guest's heart leads through the sign-in, and then the product is on the wishlist", async ({
  page,
}) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("button", { name: "Add to wishlist" }).first().click();

  await page.getByLabel("Mobile number").fill("+91 98765 43210");
  await page.getByPlaceholder("Enter captcha").fill("1234");
  await page.keyboard.press("Enter");
  await expect(page.getByText("Welcome back, Asha!")).toBeVisible();
  await page.getByLabel("One-time password").fill("123456");

  await expect(page.getByText("Added to your wishlist")).toBeVisible();
  await expect(page.getByRole("button", { name: "Remove from wishlist" })).toBeVisible();
});
