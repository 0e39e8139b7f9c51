/*
 * Follows new customers through their account and their wishlist. The first confirms an address by
 * link, changes name, gender and date of birth, and finds the date locked afterwards. The second
 * wishes a product as a guest, signs up and moves it into the bag.
 */
import { expect, type Page, test } from "./journey";
import { address, signUp } from "./shopper";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();

test("a new customer is asked to verify their address, and completes their details", async ({
  page,
}) => {
  await page.goto(address("nq", "/myaccount/"));
  await button(page, "Log in or sign up").click();
  await signUp(page);
  await button(page, "SEND LINK").click();
  await expect(page.getByText("Hello, Ira Sen!")).toBeVisible();

  await button(page, "Edit: Personal information").click();
  await page.getByLabel("First name").fill("Irawati");
  await page.getByRole("radio", { name: "Female" }).click();
  await button(page, "Edit the date of birth").click();
  await page.locator("input[type=date]").fill("1994-05-17");
  // The anchored pattern matches this exact word in capitals, whereas a plain string would match
  // any name that contains it, in any case.
  await button(page, /^UPDATE$/).click();
  await button(page, "Save").click();
  await expect(page.getByText("Hello, Irawati Sen!")).toBeVisible();
  // The field takes the date as 1994-05-17, while the profile shows day, month and year.
  await expect(page.getByText("17/05/1994")).toBeVisible();

  await button(page, "Edit: Personal information").click();
  await button(page, "Edit the date of birth").click();
  // The first change used up the allowance, so a second attempt must be refused.
  await expect(page.getByRole("alert").filter({ hasText: "once every 365 days" })).toBeVisible();
});

test("a wished product goes from the wishlist into the bag", async ({ page }) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("button", { name: "Add to wishlist" }).first().click();
  await signUp(page);
  // The wish was made before the sign-up and must be completed without another press.
  await expect(page.getByText("Added to your wishlist")).toBeVisible();

  await page.waitForTimeout(1000); // until the sign-in has been stored
  await page.goto(address("bn", "/wishlist"));
  await expect(page.getByText(/^My list \(1 /)).toBeVisible();
  await button(page, "ADD TO BAG").click();
  // Any size of two digits will do, as the bag asks for one before it takes the shirt.
  await button(page, /^\d\d$/).click();
  // Moving the only product must also take it off the list.
  await expect(page.getByText("Your wishlist is empty")).toBeVisible();
  await button(page, /^Bag/).click();
  await expect(page.getByText("Avenue Checked Casual Shirt").first()).toBeVisible();
});
