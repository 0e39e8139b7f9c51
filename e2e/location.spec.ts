/*
 * Ties shopping to a place in two ways. A new customer signs up, bags a shirt and reaches an
 * address form through a search for a place. A guest whose position is known enters a store,
 * changes it with the shirt in the bag and then switches back to the full range. Each test makes
 * one request fail on purpose and repeats the step, so an error must leave the shopper able to try
 * again.
 */
import { expect, type Page, test } from "./journey";
import { address, signUp, stayGuest } from "./shopper";

const SHIRT = "/p/avenue-checked-casual-shirt-101003.html";
/**
 * Several buttons can match at once, hidden ones included, so this takes the last of those that
 * are visible.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).last();

async function bagTheShirt(page: Page) {
  await page.getByRole("radio", { name: "40" }).click();
  await button(page, "ADD TO BAG").click();
  await expect(page.getByText("VIEW BAG")).toBeVisible();
}

test("a new customer pins an address on the way to the checkout", async ({ page }) => {
  test.slow();
  await page.goto(address("bn", "/store?brand=bn&storeId=1"));
  await page.getByText("Got it").click();
  await signUp(page, "Meera", "Nair");
  await expect(page.getByLabel("First name")).toBeHidden();
  await expect(page.getByText("BRENVIK INDIRANAGAR")).toBeVisible();
  await page.waitForTimeout(1000); // until the sign-in has been stored

  await page.goto(address("bn", SHIRT));
  await bagTheShirt(page);
  await page.getByText("VIEW BAG").click();
  await button(page, "CHECKOUT").click();

  // No permission has been granted in this test, so the browser refuses and the place has to be
  // searched for.
  await button(page, "Enable Location Permission").click();
  await expect(page.getByText("Location access blocked")).toBeVisible();
  await page.getByPlaceholder("Search for a place").fill("Koram");
  await button(page, /^Koramangala/).click();
  await expect(page.getByText(/80 Feet Road/)).toBeVisible();
  await button(page, "CONFIRM DELIVERY LOCATION").click();
  // The PIN code comes from the chosen place and the first name from the sign-up. Neither has been
  // typed into this form.
  await expect(page.getByLabel("PIN Code")).toHaveValue("560095");
  await expect(page.getByLabel("First name")).toHaveValue("Meera");
  await page.getByLabel("Address Line 1").fill("7, Lakeview Lane");

  // Fails the first save only. The second press of the same button goes through, with the form
  // still filled in.
  await page.route("**/address/add", (route) => route.abort(), { times: 1 });
  await button(page, "Save").click();
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  // Has to listen before the click, or a quick response would be missed.
  const added = page.waitForResponse("**/address/add");
  await button(page, "Save").click();
  // Other fields may be present, but the PIN code must be sent as a number and not as the text of
  // the field.
  expect((await added).request().postDataJSON()).toMatchObject({
    address1: "7, Lakeview Lane",
    postCode: 560095,
    latlongVerified: 1,
  });
  await expect(page.getByLabel("Address Line 1")).toBeHidden();
  await expect(page.getByText(/7, Lakeview Lane/)).toBeVisible();
});

test("a shopper enters a store, changes it with an item in the bag, and switches off", async ({
  page,
  context,
}) => {
  await context.grantPermissions(["geolocation"]);
  // Set before the page opens, so that "Locate Me" has a position to work with.
  await context.setGeolocation({ latitude: 12.9719, longitude: 77.6412 });
  await stayGuest(page);
  await page.goto(address("bn", SHIRT));
  await expect(page.getByRole("radio", { name: "40" })).toBeVisible(); // the home page has the strip too
  await button(page, "Express home delivery").click();
  await button(page, "Locate Me").click();
  await page.getByRole("radio", { name: /Brenvik Indiranagar/ }).click();
  await button(page, "PROCEED").click();
  await button(page, "ENTER STORE").click();
  await expect(page.getByRole("switch").filter({ visible: true })).toBeChecked();
  await bagTheShirt(page);

  await page.goto(address("bn", "/c/men-shirts"));
  // This is the range of the entered store. With the switch off, the same list must count 2000.
  await expect(page.getByText("/ 800 items found")).toBeVisible();
  await button(page, "Change store").click();
  await page.getByRole("radio", { name: /Brenvik Jayanagar/ }).click();
  await button(page, "PROCEED").click();
  // The warning concerns the shirt that was bagged in the first store.
  await expect(page.getByText(/will move to Standard Delivery and will arrive by/)).toBeVisible();
  // Only the first move fails, and the dialog must stay open for the second CONFIRM.
  await page.route("**/moveToCart", (route) => route.abort(), { times: 1 });
  await button(page, "CONFIRM").click();
  await expect(page.getByText(/Something went wrong/).last()).toBeVisible();
  await button(page, "CONFIRM").click();
  await button(page, "ENTER STORE").click();
  await expect(page.getByText("BRENVIK JAYANAGAR").filter({ visible: true })).toBeVisible();

  await page.getByRole("switch").filter({ visible: true }).click();
  await expect(page.getByText("/ 2000 items found")).toBeVisible();
});
