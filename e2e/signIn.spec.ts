/*
 * Follows a guest who presses a product's heart and is asked to sign in, once to the end and once
 * with the server's answers held back. The handler that keeps shoppers guests isn't registered
 * here: it would close the very sheet that is tested.
 */
import { expect, test } from "./journey";
import { address, button } from "./shopper";

test("a guest's heart leads through the sign-in, and then the product is on the wishlist", async ({
  page,
}) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("button", { name: "Add to wishlist" }).first().click();

  // The country code and the spaces must be accepted as part of a typed number.
  await page.getByLabel("Mobile number").fill("+91 98765 43210");
  await page.getByPlaceholder("Enter captcha").fill("1234");
  await page.keyboard.press("Enter");
  await expect(page.getByText("Welcome back, Asha!")).toBeVisible();
  await page.getByLabel("One-time password").fill("123456");

  // The heart isn't pressed again: the sign-in has to finish what the first press began.
  await expect(page.getByText("Added to your wishlist")).toBeVisible();
  await expect(page.getByRole("button", { name: "Remove from wishlist" })).toBeVisible();
});

test("whoever is tired of waiting for the captcha leaves, but not while a password is asked for", async ({
  page,
}) => {
  // A route handler that neither answers nor aborts leaves its request pending.
  const neverAnswered = () => {};
  const heart = page.getByRole("button", { name: "Add to wishlist" }).first();
  // Just the first captcha hangs; the sheet's second opening gets one.
  await page.route("**/user/captcha", neverAnswered, { times: 1 });
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await heart.click();
  await expect(page.getByRole("progressbar")).toBeVisible();
  await button(page, "Close").click();
  await expect(page.getByText("GET OTP")).toBeHidden();

  await page.route("**/otp", neverAnswered);
  await heart.click(); // free at once
  await page.getByLabel("Mobile number").fill("9876543210");
  await page.getByPlaceholder("Enter captcha").fill("1234");
  // Listening starts before the key is pressed, or a quick request could be missed.
  const isAsked = page.waitForRequest("**/otp");
  await page.keyboard.press("Enter");
  await isAsked;
  // The click must fail because something lies over the button. Playwright's error then says what
  // "intercepts" the pointer, while a missing button would fail with other words and so fail the
  // test.
  await expect(button(page, "Close").click({ timeout: 1000 })).rejects.toThrow("intercepts");
});
