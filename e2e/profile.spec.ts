import { expect, type Page, test } from "@playwright/test";
import { signIn, signUp } from "./customer";
import { address } from "./shopper";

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
  await button(page, /^UPDATE$/).click();
  await button(page, "Save").click();
  await expect(page.getByText("Hello, Irawati Sen!")).toBeVisible();
  await expect(page.getByText("17/05/1994")).toBeVisible();

  await button(page, "Edit: Personal information").click();
  await button(page, "Edit the date of birth").click();
  await expect(page.getByRole("alert").filter({ hasText: "once every 365 days" })).toBeVisible();
});

test("a wished product goes from the wishlist into the bag", async ({ page }) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("button", { name: "Add to wishlist" }).first().click();
  await signUp(page);
  await expect(page.getByText("Added to your wishlist")).toBeVisible();

  await page.waitForTimeout(1000); // until the sign-in has been stored
  await page.goto(address("bn", "/wishlist"));
  await expect(page.getByText(/^My list \(1 /)).toBeVisible();
  await button(page, "ADD TO BAG").click();
  await button(page, /^\d\d$/).click();
  await expect(page.getByText("Your wishlist is empty")).toBeVisible();
  await button(page, /^Bag/).click();
  await expect(page.getByText("Avenue Checked Casual Shirt").first()).toBeVisible();
});

// Only the customer with a history has received anything. No other journey touches this order.
test("a review is written with a photo, read and deleted", async ({ page }) => {
  await page.goto("/");
  await page.getByRole("button", { name: "Dravemont" }).click();
  await page.getByText("Got it").click();
  await signIn(page, "9876543210");
  await page.getByRole("tab", { name: /profile/i }).click();
  await button(page, "My reviews").click();
  await page.getByLabel("Search by order number").fill("MQ36208");
  await page.keyboard.press("Enter");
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
  await expect(button(page, "Remove photo")).toBeVisible();
  await button(page, "SUBMIT REVIEW").click();

  await button(page, "VIEW REVIEW").click();
  await expect(page.getByText("It’s a keeper")).toBeVisible();
  await expect(button(page, "Enlarge photo 1 of 1")).toBeVisible();
  await button(page, "DELETE REVIEW").click();
  await expect(button(page, "REVIEW PRODUCT")).toBeVisible();
  await expect(page.getByRole("listitem")).toHaveCount(1);
});
