/*
 * Visits two campaign pages, a sale and a wedding special, whose content is drawn on approach.
 * `scrollTo` brings a button into reach on either page. From the sale a guest goes on to a
 * product, and from the wedding page a guest signs up and sends in a story with a picture.
 */
import { browserOptions } from "./chromium";
import { expect, type Page, test } from "./journey";
import { address, signUp, stayGuest } from "./shopper";

// The picker has to read the chosen photo; the shop's own pictures stay away.
test.use({ launchOptions: browserOptions() });
test.beforeEach(({ page }) => page.route("**/images/**", (route) => route.abort()));

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/** A page draws its blocks as the shopper nears them. */
async function scrollTo(page: Page, name: string) {
  // The button may not exist yet, so waiting for it without scrolling could take forever. Each
  // round turns the wheel by 600 pixels and allows 200 ms for the button, until it can be scrolled
  // to. The wheel acts on what lies under the pointer, which is why the mouse moves first.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 600);
    await button(page, name).first().scrollIntoViewIfNeeded({ timeout: 200 });
  }).toPass({ intervals: [50] });
  return button(page, name).first();
}

test("from a microsite to a product", async ({ page }) => {
  await stayGuest(page);
  await page.goto(address("ql", "/sale/discount"));
  await expect(page.getByRole("heading", { name: "Final reductions" })).toBeVisible();
  // Called for the scrolling alone, so that the products further down get drawn.
  await scrollTo(page, "View the whole sale");
  await page.getByText(/^₹/).locator("visible=true").first().click();
  await expect(page.getByText("ADD TO BAG").first()).toBeVisible();
});

test("a guest signs in from the wedding campaign and shares a story", async ({ page }) => {
  await page.goto(address("nq", "/bollywood-wedding"));
  await expect(page.getByRole("heading", { name: "The big fat wedding" })).toBeVisible();
  await (await scrollTo(page, "LOG IN / SIGN UP")).click();
  await signUp(page);
  await page.getByLabel("Couple Names*").fill("Ira & Dev");
  await page.getByLabel("Share your wedding journey*").fill("We met in the rain.");
  await page.getByText("Upload Picture*").click();
  // Listening starts before the click that opens the chooser.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "Gallery").click();
  const buffer = await page.screenshot();
  await (await chooser).setFiles({ name: "photo.png", mimeType: "image/png", buffer });
  // Shows that the picture was taken over, which must precede the submission.
  await expect(page.getByText("Change Picture")).toBeVisible();
  await button(page, "SUBMIT YOUR STORY").click();
  await expect(page.getByText("Thank you for sharing your story!")).toBeVisible();
});
