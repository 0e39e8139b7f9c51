/*
 * Plays journeys through the app's navigation in a real browser: switching brands, going Back,
 * using keys, following odd links, losing the connection and narrowing the window. Before a test
 * starts, the hook registers the handler that closes the sign-in sheet, so the steps needn't deal
 * with it. The tests find things by role and visible text, and the two locators below tell which
 * tab is meant and which one is selected.
 */
import { expect, type Page, test } from "./journey";
import { address, enterBrand, stayGuest } from "./shopper";

/**
 * Exact names matter here: by default a name matches any part in any case, so "Men" would also
 * find "Women".
 */
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
/**
 * Several tab lists can have a selected tab at once, and an assertion on more than one element
 * fails; the last in the document is taken.
 */
const selectedTab = (page: Page) => page.getByRole("tab", { selected: true }).last();

test.beforeEach(({ page }) => stayGuest(page));

test("a shopper chooses a brand, switches to others and opens the tabs", async ({ page }) => {
  await enterBrand(page, "Brenvik");
  // Gravell has to stay last, as the balance on the profile below is named after the brand that
  // was chosen last.
  for (const brand of ["Norquay", "Kelvo", "Gravell"]) {
    await tab(page, "MORE BRANDS").click();
    // Without the exact name, "Kelvo" would also match the button "Kelvo home".
    await page.getByRole("button", { name: brand, exact: true }).first().click();
    await expect(page.getByRole("button", { name: `${brand} home` })).toBeVisible();
  }
  await tab(page, "CATEGORY").click();
  await tab(page, "Men").click();
  await expect(page.getByText("Shop all Men")).toBeVisible();
  await tab(page, "PROFILE").click();
  await expect(page.getByText("My Gravell's Balance:")).toBeVisible();
});

test("Back closes what lies over a screen, then leaves the screen", async ({ page }) => {
  // The journey starts at a deep link, so the first Back must lead to the brand's home page
  // although the shopper has never been there.
  await page.goto(address("bn", "/c/men-shirts"));
  await expect(page.getByText("items found")).toBeVisible();
  await expect(page.getByLabel("Loading")).toHaveCount(0); // while the loader shows, Back does nothing
  const welcome = page.getByText("Got it");
  await expect(welcome).toBeHidden(); // it lies on the home page, below the list
  await page.goBack();
  await expect(welcome).toBeVisible();
  // The second Back takes away the welcome and leaves the home page standing.
  await page.goBack();
  // The invitation to sign in comes a moment later, and would take one of the Backs below.
  await page.waitForFunction(() => document.body.textContent.includes("GET OTP"));
  // Going Back doesn't run locator handlers, and neither does waiting for a function. This
  // assertion does, so the sheet is closed here and not by the next Back.
  await expect(welcome).toBeHidden();

  await tab(page, "CATEGORY").click();
  await tab(page, "MORE BRANDS").click();
  const kelvo = page.getByRole("button", { name: "Kelvo" });
  await expect(kelvo).toBeVisible();
  await page.goBack();
  await expect(kelvo).toBeHidden();
  // Closing the brands mustn't move the shopper to another tab: CATEGORY was open beneath them.
  await expect(selectedTab(page)).toHaveAccessibleName("CATEGORY");

  await page.getByRole("button", { name: "Menu", exact: true }).last().click();
  const closeMenu = page.getByRole("button", { name: "Close menu" });
  await expect(closeMenu).toBeVisible();
  await page.goBack();
  await expect(closeMenu).toBeHidden();
  // Nothing lies over the screen now, so the same Back leaves CATEGORY for HOME.
  await page.goBack();
  await expect(selectedTab(page)).toHaveAccessibleName("HOME");
});

test("keys press what a finger does, and reach only what lies on top", async ({ page }) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  const add = page.getByRole("button", { name: "ADD TO BAG" }).last();
  await add.press("Enter");
  const size = page.getByRole("radio", { name: "40" }).last();
  await expect(size).toBeVisible();
  await page.keyboard.press("Enter"); // a second press of the key mustn't close the sheet
  await size.press("Space");
  await expect(size).toBeChecked();
  await page.keyboard.press("Escape");

  await page.getByRole("link", { name: "Shop blazers" }).last().press("Enter");
  await expect(page.getByText("items found")).toBeVisible();

  await page.getByRole("button", { name: "Brenvik home" }).last().click();
  await page.getByText("Got it").click();
  await page.getByRole("button", { name: "Menu", exact: true }).last().click();
  // A label also finds elements that are hidden from assistive technology, which a role would
  // skip, so the field can be found while the menu covers it.
  const search = page.getByLabel("Search", { exact: true }).last();
  await search.focus();
  await expect(search).not.toBeFocused();
  await page.goBack();
  await expect(page.getByRole("button", { name: "Close menu" })).toBeHidden();
  // The field may become reachable a moment after the menu has gone, and a focus that comes too
  // early is lost. So the focus itself is repeated, and the short timeout keeps one lost try from
  // using up the time.
  await expect(async () => {
    await search.focus();
    await expect(search).toBeFocused({ timeout: 300 });
  }).toPass();
});

test("links of the withdrawn brand lead to its notice, malformed ones to the home page", async ({
  page,
}) => {
  await page.goto(address("znr", "/c/shirts"));
  await expect(page.getByText("has been shut down")).toBeVisible();
  // "%zz" is no valid percent escape, and decoding it with decodeURIComponent would throw.
  await page.goto(address("bn", "/%zz?%"));
  // The welcome covers the home page, and a role finds nothing that is hidden from assistive
  // technology unless told to.
  const underWelcome = { includeHidden: true };
  await expect(page.getByRole("button", { name: "Brenvik home", ...underWelcome })).toBeVisible();
});

test("a screen that can't be loaded comes once the connection is back", async ({
  page,
  context,
}) => {
  await page.goto("/");
  // The app must have started before the connection is cut, or the browser's own error page would
  // be tested.
  await expect(page.getByRole("button", { name: "Brenvik" })).toBeVisible();
  await context.setOffline(true);
  await tab(page, "PROFILE").click();
  await expect(page.getByText("UH-OH")).toBeVisible();
  await context.setOffline(false);
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(page.getByText("Hello, guest!")).toBeVisible();
});

test("the app follows a window that gets narrower", async ({ page }) => {
  await page.goto("/");
  const lastTab = page.getByRole("tab", { name: /profile/i });
  await expect(lastTab).toBeInViewport({ ratio: 1 });
  // The page isn't loaded anew, so the layout has to react to the change itself. A ratio of 1 asks
  // for the whole tab; one cut off at 330 points would fail.
  await page.setViewportSize({ width: 330, height: 700 });
  await expect(lastTab).toBeInViewport({ ratio: 1 });
});
