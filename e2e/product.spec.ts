/*
 * Covers the product page from two sides. One journey buys by way of the size guide and checks
 * that each colour keeps its own state in the bag. The other holds back two answers of the back
 * end and lets them go one at a time, measuring whether the page jumps when their content arrives.
 */
import { expect, test } from "./journey";
import { address, enterBrand, stayGuest } from "./shopper";

test("from home to a product, by its size guide into the bag, and on to another colour and back", async ({
  page,
}) => {
  await stayGuest(page);
  await enterBrand(page, "Brenvik");
  await page.getByRole("tab", { name: "CATEGORY" }).click();
  await page.getByRole("tab", { name: "Men", exact: true }).click();
  await page.getByText("Linen Casual Shirt").click();
  await page.getByText("Verve Linen Band Collar Shirt").first().click();

  await page.getByText("VIEW SIZE CHART").click();
  const guide = page.getByRole("table");
  await expect(guide).toContainText("chest");
  // Passes over the sizes that can't be chosen. The button that follows therefore accepts any size
  // in its name.
  await guide.getByRole("radio", { disabled: false }).first().click();
  await page.getByRole("button", { name: /^ADD SIZE \S+ TO BAG$/ }).click();
  await expect(page.getByRole("dialog", { name: "ADDED IN YOUR CART" })).toBeVisible();
  await page.getByText("CONTINUE SHOPPING").click();
  await expect(page.getByText("GO TO BAG")).toBeVisible();

  const colours = page.getByRole("button", { name: /^Colour / });
  await colours.nth(1).click();
  await expect(page.getByText("ADD TO BAG").last()).toBeVisible();
  await page.goBack();
  // The first colour is in the bag and the second isn't, so its button must be remembered on the
  // way back.
  await expect(page.getByText("GO TO BAG").last()).toBeVisible();
});

test("what comes late moves neither the page below the sizes nor the reviews that were asked for", async ({
  page,
}) => {
  // Stops the requests for a path until the returned function is called. From then on the gate
  // stays open, and later requests pass at once.
  const held = async (path: string) => {
    // Replaced before `held` goes on, because a promise runs its executor immediately.
    let release = () => {};
    const gate = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(path, async (route) => {
      await gate;
      await route.continue();
    });
    return release;
  };
  const top = async (text: RegExp) =>
    Math.round((await page.getByText(text).first().boundingBox())?.y ?? 0);
  // Both gates have to be closed before the page is opened, or the answers might arrive early.
  const sendSizes = await held("**/product/priceSize*");
  const sendOffers = await held("**/coupon/eligible*");

  await page.goto(address("bn", "/p/atlas-bengal-stripe-formal-shirt-101010.html"));
  await page.addStyleTag({ content: "* { overflow-anchor: none !important }" }); // as on phones
  const rating = page.getByRole("button", { name: /ratings$/ });
  await rating.waitFor();
  // Measured while the sizes are still missing, for comparison with the place after they have
  // come.
  const colours = await top(/^colour:/i);
  sendSizes();
  await page.getByText("FIND MY FIT").waitFor();
  // A move from 412 to 415 passes, one from 412 to 417 doesn't.
  expect(Math.abs((await top(/^colour:/i)) - colours)).toBeLessThan(5); // a font may come late, too

  await rating.click();
  const reviews = () => top(/^ratings & reviews$/i);
  await expect.poll(reviews).toBeLessThan(200);
  sendOffers();
  await page.getByText("OFFERS FOR YOU").waitFor();
  // Offers that appear higher up would push the reviews down. The browser's own correction is
  // switched off above, so the page has to hold its place itself.
  await expect.poll(reviews).toBeLessThan(200);
});
