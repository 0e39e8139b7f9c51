/*
 * Builds a shirt as a guest, puts it in the bag, then reopens it from there and buys again with
 * another collar. Both rounds run through `buy`, which makes each choice with `choose`, so they
 * differ in the collar alone.
 */
import { expect, test } from "./journey";
import { address, stayGuest } from "./shopper";

test("a shirt is put together, bought, and edited from the bag with another collar", async ({
  page,
}) => {
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  const choose = async (name: string, onwards = "NEXT") => {
    // A colour's middle enlarges it.
    const corner = { x: 10, y: 10 };
    await page.getByRole("radio", { name, exact: true }).click({ position: corner });
    await press(onwards);
  };
  const buy = async (collar: string) => {
    for (const name of ["Sky", collar, "40"]) await choose(name);
    await choose("Relaxed Fit", "PREVIEW");
    await press("ADD TO BAG");
    await press("GO TO BAG");
  };
  await stayGuest(page);
  await page.goto(address("gr", "/customization"));
  await press("Design your shirt");
  await buy("Spread");

  await press("CUSTOMISED");
  await press("EDIT CUSTOMISATION");
  await press("EDIT SHIRT");
  // Nothing has been picked in this round yet, so a checked Sky can only come from the saved
  // design.
  await expect(page.getByRole("radio", { name: "Sky" })).toBeChecked();
  await buy("Cutaway");
  // The first shirt must still be there after the second purchase.
  for (const collar of ["Spread", "Cutaway"]) {
    await expect(page.getByText(`Custom Oxford ${collar} Collar Shirt`)).toBeVisible();
  }
});
