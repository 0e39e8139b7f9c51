/*
 * Starts on pages that are not products and checks that they lead somewhere. An empty search and a
 * campaign must each end at a product that can be put in the bag, and a dead link must end at the
 * home page. The hook makes the visitor a guest before any test opens a page.
 */
import { expect, test } from "./journey";
import { address, enterBrand, stayGuest } from "./shopper";

test.beforeEach(({ page }) => stayGuest(page));

test("from a search that finds nothing to a product", async ({ page }) => {
  await page.goto(address("ql", "/c/search?search_query=zzzz"));
  await expect(page.getByRole("heading", { name: "Sorry!" })).toBeVisible();
  await page.getByText(/^₹/).locator("visible=true").first().click();
  await expect(page.getByText("ADD TO BAG").first()).toBeVisible();
});

test("from the home page through a campaign to a product", async ({ page }) => {
  await enterBrand(page, "Brenvik");
  const card = page.getByRole("link", { name: "Find your tribe" });
  // The card is not in the document until the page has been scrolled far enough, so the wheel
  // turns until it is attached.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 1500);
    await expect(card).toBeAttached({ timeout: 300 });
  }).toPass({ intervals: [100] });
  await card.click();
  await page.getByRole("tab", { name: "Commuters" }).click();
  await page
    .getByRole("button", { name: /Jacket|Coat|Bomber/ })
    .locator("visible=true")
    .first()
    .click();
  await expect(page.getByText("ADD TO BAG").first()).toBeVisible();
});

test("without the CMS a dead link still says so, and leads home", async ({ page }) => {
  // Fails the request for the error page's content, so the message has to come from the app.
  await page.route("**/404.model.json", (route) => route.abort());
  await page.goto(address("nq", "/c"));
  await page.getByRole("button", { name: "GO TO HOME PAGE" }).click();
  // Lets the role query match a tab that is hidden from assistive technology, while `toBeVisible`
  // still requires it to be displayed.
  const underWelcome = { includeHidden: true };
  await expect(page.getByRole("tab", { name: "HOME", ...underWelcome })).toBeVisible();
  await expect(page.getByText("Page not found")).toBeHidden();
});
