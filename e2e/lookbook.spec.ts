/*
 * Opens a shared look as a guest, wishes it, signs up and looks for it in the wishlist. A second
 * test shares a look from the lookbook and follows the link that the app hands over.
 */
import { expect, test } from "./journey";
import { address, signUp } from "./shopper";

test("a guest follows a shared look, wishes all of it and finds it in the wishlist", async ({
  page,
}) => {
  await page.goto(address("dv", "/lookbook/wedding-season/view?uid=dv-look-10"));
  await expect(page.getByRole("heading", { name: "Turmeric morning" })).toBeVisible();
  await expect(page.getByText("Similar products")).toBeVisible();
  const kurta = page.getByRole("button", { name: /Kurta/ }).first();
  // Read now, because the look will be gone when the wishlist is checked.
  const name = (await kurta.getByText(/Kurta/).last().textContent()) ?? "";
  await page.getByText("ADD TO WISHLIST", { exact: true }).click();

  await signUp(page);
  // Nothing is pressed again after the sign-up, so the guest's wish must have been carried through
  // it.
  await expect(page.getByText("REMOVE FROM WISHLIST", { exact: true })).toBeVisible();

  await page.getByRole("button", { name: /^Wishlist/ }).click();
  await expect(page.getByText("Similar products")).toBeHidden();
  await expect(page.getByText(name).filter({ visible: true }).first()).toBeVisible();
});

test("a look's share link opens that look", async ({ page }) => {
  await page.addInitScript(() => {
    // Replaces the system's share sheet by a visit to the shared link. It must be installed before
    // the page loads.
    navigator.share = async (shared) => location.assign(shared?.url ?? "");
  });
  await page.goto(address("dv", "/lookbook/wedding-season"));
  await page.getByRole("button", { name: "Share The best man" }).click();

  await expect(page.getByRole("heading", { name: "The best man" })).toBeVisible();
  await expect(page.getByText("Similar products")).toBeVisible();
});
