/*
 * Plays two shoppers who need help or small print. The first, a guest, looks up an order by its
 * number and mobile number and sends a complaint with a picture. The second signs up during a
 * purchase, starts it again with an address on file, and reads a coupon's terms. The photo is a
 * screenshot of the page itself, so no image file is needed.
 */
import { browserOptions } from "./chromium";
import { expect, test } from "./journey";
import { addAddress, address, button, signUp } from "./shopper";

// With pictures: the picker measures the photo.
test.use({ launchOptions: browserOptions() });

test("a guest finds an order and writes to customer care about it, with a picture", async ({
  page,
}) => {
  await page.goto(address("bn", "/contactus"));
  await button(page, "Select your query").click();
  await button(page, "I got a damaged or wrong item").click();
  await page.getByPlaceholder("Enter your order number").fill("MQ1070012");
  await page.getByPlaceholder("Enter 10-digit mobile number").fill("9876543210");
  await button(page, "Find my order").click();
  await button(page, /Avenue Checked Casual Shirt/).click();
  await page.getByPlaceholder("Tell us how we can help").fill("A button is missing.");

  const photo = { name: "shirt.png", mimeType: "image/png", buffer: await page.screenshot() };
  await button(page, /Attach a picture/).click();
  // The wait has to begin before the click, or the event could fire with nobody listening.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "Gallery").click();
  await (await chooser).setFiles(photo);
  await expect(button(page, "Remove photo")).toBeVisible();

  await button(page, "SUBMIT").click();
  await button(page, "CLOSE").click();
  // The form must be back at its start, ready for another query.
  await expect(button(page, "Select your query")).toBeVisible();
});

test("the coupons of buy now are back after a look at one's terms", async ({ page }) => {
  // Triples the time limit, as the test goes through the purchase twice.
  test.slow();
  const buyNow = async () => {
    await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
    await page.getByRole("radio", { name: "40" }).click();
    await button(page, "BUY NOW").click();
  };
  await buyNow();
  await signUp(page);
  await addAddress(page);
  await button(page, "UPI").waitFor();

  await buyNow(); // only a customer with an address gets the sheet
  await button(page, /^(more|view).* coupons/i).click();
  await page.getByText("T&C").last().click();
  await expect(page.getByText(/^Terms & conditions of this offer - ./)).toBeVisible();
  await page.goBack();
  // The click succeeds only if Back has brought the coupons back.
  await page.getByPlaceholder("Enter coupon code").click();
});
