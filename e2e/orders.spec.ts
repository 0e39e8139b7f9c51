/*
 * Takes one order through its whole life: a new customer buys a shirt, has it delivered, rates it
 * and returns it for credits. Each stage needs the one before, so the test makes its own order and
 * can't be split. Delivery is brought about by a direct call to the back end, and the return is
 * checked by the request that the app sends.
 */
import { browserOptions } from "./chromium";
import { expect, test } from "./journey";
import { addAddress, address, button, signUp } from "./shopper";

test.slow(); // it buys what it returns
// With pictures: the picker measures the photo.
test.use({ launchOptions: browserOptions() });

test("a shirt is bought, delivered, rated, and returned with a photo", async ({
  page,
  request,
}) => {
  await page.goto(address("bn", "/p/avenue-checked-casual-shirt-101003.html"));
  await page.getByRole("radio", { name: "40" }).click();
  await button(page, "BUY NOW").click();
  await signUp(page);
  await addAddress(page);
  await button(page, "UPI").click();
  await page.getByPlaceholder("Enter your UPI ID").fill("nisha@ybl");
  await button(page, "PLACE ORDER").click();
  await button(page, "Pay").click();

  await expect(page.getByText("Could you please rate our app?")).toBeVisible();
  await button(page, "Close").click();

  const number = page.getByText(/MQ\d{7}/).last();
  // Cuts the bare order number out of the text, as the call below needs it without the words
  // around it.
  const [order] = (await number.innerText()).match(/MQ\d{7}/) ?? [];
  // Must happen before the order is opened, so that its page already shows the delivery.
  await request.get(`/dev/orders?order=${order}&to=Delivered`);
  await number.click();
  await expect(page.getByText("Your item was delivered")).toBeVisible();
  await page.getByRole("radio", { name: "4 stars" }).click();
  await expect(button(page, "View review")).toBeVisible();

  // The first request for the return's details fails, so NEXT has to stay disabled until Retry has
  // fetched them.
  await page.route("**/fetch_return_info/**", (route) => route.abort(), { times: 1 });
  await button(page, "Return item").click();
  await expect(button(page, "NEXT")).toBeDisabled();
  await button(page, "Retry").click();
  await button(page, "Select a reason").click();
  await page.getByRole("radio", { name: "It arrived damaged" }).click();
  await button(page, "NEXT").click();
  // A damaged item can't go on without a photo, and the form has to say so.
  await expect(page.getByText("Please add a picture of the product").first()).toBeVisible();

  const photo = { name: "tear.png", mimeType: "image/png", buffer: await page.screenshot() };
  await button(page, /^ADD PHOTOS/).click();
  const chooser = page.waitForEvent("filechooser");
  await button(page, "Gallery").click();
  await (await chooser).setFiles(photo);
  await expect(button(page, "Remove photo")).toBeVisible();
  await button(page, "NEXT").click();
  await page.getByRole("radio", { name: "Brenvik Credits" }).click();
  await button(page, "NEXT").click();
  await page.getByRole("checkbox").last().click();

  const sent: unknown[] = [];
  // Collects the calls from before the click on, so that a second one can't slip by.
  page.on(
    "request",
    (call) => call.url().endsWith("/order/return") && sent.push(call.postDataJSON()),
  );
  // An impatient double click must not return the item twice.
  await button(page, "RETURN ITEM").dblclick();
  await button(page, "OK").click();
  await expect(button(page, "TRACK RETURN")).toBeVisible();
  // Arrays are compared by length too, so exactly one request with one item passes. Its picture
  // has to be a web address.
  expect(sent).toMatchObject([
    { refundType: "credits", item_info: [{ product_image_link: expect.stringMatching(/^http/) }] },
  ]);
});
