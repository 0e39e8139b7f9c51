/*
 * Takes a shopper from a list of shirts through size and skin tone to the drawn model, on to the
 * monogram, and back step by step. A second visit then checks that the size is remembered.
 */
import { expect, test } from "./journey";
import { address, stayGuest } from "./shopper";

test("a shirt is tried on with the shopper's measures and goes on to its monogram", async ({
  page,
}) => {
  test.slow(); // each body is drawn when it is first asked for
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const radio = (name: string) => page.getByRole("radio", { name, exact: true });
  await stayGuest(page);
  await page.goto(address("gr", "/monogram/men-shirts"));
  await button("Try on").first().click();
  await button("Personalise here").click();
  await radio("40").click();
  await button("NEXT").click();
  await radio("Skin Tone 2").click();
  await button("DONE").click();
  await button("Turn left").click();
  await button("Size").click();
  await expect(radio("40")).toBeChecked();

  await button("Add Monogram").click();
  const model = page.getByRole("img", { name: "The model from behind" });
  await expect(model).toBeHidden();
  // Three Backs undo the way one step at a time: from the monogram to the model, then to a screen
  // that offers "Customize", then to one without the model.
  await page.goBack();
  await expect(model).toBeVisible();
  await page.goBack();
  await expect(button("Customize")).toBeVisible();
  await page.goBack();
  await expect(model).toBeHidden();

  // This loads the document anew, so the size can't come from the page's memory. "Size" is pressed
  // without personalising first.
  await page.goto(address("gr", "/monogram/men-shirts"));
  await button("Try on").first().click();
  await button("Size").click();
  await expect(radio("40")).toBeChecked();
});
