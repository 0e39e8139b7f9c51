/*
 * Checks the home pages of several brands as a guest sees them: banners, blocks drawn on approach,
 * the style-up form, failed loads and films. Each test starts with `openHome`, which settles the
 * guest state before it enters the brand, and most find their place by a heading. Where an answer
 * has to be empty or fail, the test intercepts the request with a route, so the order of routing
 * and opening matters.
 */
import { expect, type Page, test } from "./journey";
import { enterBrand, stayGuest } from "./shopper";

async function openHome(page: Page, brand: string) {
  await stayGuest(page);
  await enterBrand(page, brand);
}
const heading = (page: Page, name: string) => page.getByRole("heading", { name });

test("a personal banner opens the page, and the brand's own one when the engine has none", async ({
  page,
}) => {
  await openHome(page, "Tolmere");
  await expect(heading(page, "Back for you")).toBeVisible();
  // Set up after the first load, which therefore got the back end's own answer. Just the requests
  // from here on, such as the one that the home button causes, see an empty list.
  await page.route("**/getEngageData*", (route) =>
    route.fulfill({ json: { success: true, results: { engageData: [] } } }),
  );
  await page.getByRole("button", { name: "Tolmere home" }).click();
  await expect(heading(page, "The long summer")).toBeVisible();
});

test("widgets come as the shopper nears them, down to the last one", async ({ page }) => {
  await openHome(page, "Brenvik");
  await expect(heading(page, "Trending now")).toBeVisible();
  await page.waitForTimeout(2000); // time enough to draw too much
  const last = heading(page, "Right around the corner");
  // Absence has to be checked after the wait. Straight after the opening it would prove nothing,
  // as the block might merely be late.
  await expect(last).toHaveCount(0);
  // The page grows as it is scrolled, so one long scroll might not reach the end. Each round turns
  // the wheel by 2000 pixels and gives the heading 300 ms to show up, and a failed round is
  // followed by the next without a pause.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
});

test("a style-up leads to the products of its choices", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 3600 });
  await openHome(page, "Dravemont");
  await page.getByRole("combobox", { name: "I need" }).click();
  await page.getByRole("radio", { name: "Trousers" }).click();
  await page.getByRole("button", { name: "Style me up" }).click();
  await expect(page.getByText(/^Trousers \w+ \w+$/i).first()).toBeVisible();
  // Counting starts at 0, so `nth(1)` asks for a second visible name ending in Trousers or Chinos.
  // A single product would not do.
  await expect(
    page
      .getByText(/ (Trousers|Chinos)$/)
      .locator("visible=true")
      .nth(1),
  ).toBeVisible();
});

test("Back isn't spent on a list of choices that has closed", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 3600 });
  await openHome(page, "Dravemont");
  await page.getByRole("combobox", { name: "I need" }).click();
  await page.getByRole("radio", { name: "Trousers" }).click();
  const button = page.getByRole("button", { name: "Style me up" });
  await button.click();
  await expect(
    page
      .getByText(/ (Trousers|Chinos)$/)
      .locator("visible=true")
      .nth(1),
  ).toBeVisible();
  // Back has to wait until no dialog is still showing progress.
  await expect(page.locator("[aria-modal] [role=progressbar]")).toHaveCount(0);
  // One Back must be enough to return to the form. An entry left in the history by the closed list
  // would use it up.
  await page.goBack();
  await expect(button).toBeVisible();
});

test("a page that doesn't come offers a retry, and comes by itself with the connection", async ({
  page,
  context,
}) => {
  const PAGE = "**/cms/bn.model.json";
  // Must be in place before the page opens, and be lifted before Retry, which would otherwise get
  // the same 500 again.
  await page.route(PAGE, (route) => route.fulfill({ status: 500 }));
  await openHome(page, "Brenvik");
  await expect(page.getByText("UH-OH")).toBeVisible();
  await page.unroute(PAGE);
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(heading(page, "Trending now")).toBeVisible();

  await context.setOffline(true);
  await page.getByRole("button", { name: "Brenvik home" }).click();
  await expect(page.getByText("UH-OH")).toBeVisible();
  await expect(page.getByText("You're offline")).toBeHidden(); // a shorter loss doesn't count
  await context.setOffline(false);
  // Nothing is pressed after the connection returns, so the page has to load of its own accord.
  await expect(heading(page, "Trending now")).toBeVisible();
});

test("a banner's film plays, and its sound can be turned on", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 1200 }); // scrolling to the button would pause it
  await openHome(page, "Quillan");
  await expect(heading(page, "Own the block")).toBeVisible();
  await expect(page.getByRole("img", { name: "Page 2 of 3" })).toBeVisible();
  await page.getByRole("button", { name: "Play" }).first().click();
  await page.getByRole("button", { name: "Sound on" }).click();
  await expect(page.locator("video").first()).toHaveJSProperty("muted", false);
  // Turning the sound on must not stop the film.
  await expect(page.locator("video").first()).toHaveJSProperty("paused", false);
});
