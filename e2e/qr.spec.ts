/*
 * Scans a tag as a newcomer, who signs up for the promised points, opens the chat and then looks
 * the points up.
 */
import { expect, test } from "./journey";
import { address, signUp } from "./shopper";

test("a newcomer scans a tag, registers, is greeted in the chat and finds the points", async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: "reduce" });
  await page.goto(address("bn", "/qrscan?ean=8900001010012&code=A1"));
  await expect(page.getByText("You've won loyalty points!")).toBeVisible();
  await signUp(page);
  await expect(page.getByText("50 loyalty points credited!")).toBeVisible();

  await page.getByRole("button", { name: "Reach Out To Us" }).click();
  // The chat lives in a frame of its own, and must know the name given at the sign-up.
  await expect(page.frameLocator("iframe").getByText("Hello Ira Sen!")).toBeVisible();
  await page.getByRole("button", { name: "Close", exact: true }).click();

  await page.getByRole("button", { name: "View Loyalty Points" }).click();
  // This is the code from the scanned address, so the points belong to that tag.
  await expect(page.getByText("8900001010012")).toBeVisible();
});
