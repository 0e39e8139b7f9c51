import { browserOptions } from "./chromium";
import { expect, test } from "./journey";
import { address } from "./shopper";

// With pictures: the picker measures the photo.
test.use({ launchOptions: browserOptions() });

test("a guest finds an order and writes to customer care about it, with a picture", async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  await page.goto(address("bn", "/contactus"));
  await button("Select your query").click();
  await button("I got a damaged or wrong item").click();
  await page.getByPlaceholder("Enter your order number").fill("MQ1070012");
  await page.getByPlaceholder("Enter your 10-digit mobile number").fill("9876543210");
  await button("Find my order").click();
  await button(/Avenue Checked Casual Shirt/).click();
  await page.getByPlaceholder("Tell us how we can help").fill("A button is missing.");

  const photo = { name: "shirt.png", mimeType: "image/png", buffer: await page.screenshot() };
  await button(/Attach a picture/).click();
  const chooser = page.waitForEvent("filechooser");
  await button("Gallery").click();
  await (await chooser).setFiles(photo);
  await expect(button("Remove photo")).toBeVisible();

  await button("Submit").click();
  await button("Close").click();
  await expect(button("Select your query")).toBeVisible();
});
