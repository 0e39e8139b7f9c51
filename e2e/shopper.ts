import { expect, type Page, test } from "@playwright/test";

/** The app at a brand's own host, with a link of its web shop. */
export const address = (brand: string, path: string) => {
  const { port = "" } = new URL(test.info().project.use.baseURL ?? "");
  return `http://${brand}.localhost:${port}${path}`;
};

/** Guests are asked to sign in whenever they come to a home page, and sometimes twice. */
export const stayGuest = (page: Page) =>
  page.addLocatorHandler(
    page.getByText("GET OTP"),
    () => page.getByRole("button", { name: "Close", exact: true }).last().click(),
    { noWaitAfter: true },
  );

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).last();

/** From the first screen to a brand's home page. */
export async function enterBrand(page: Page, brand: string) {
  await page.goto("/");
  await page.getByRole("button", { name: brand }).click();
  await page.getByText("Got it").click();
}

/** In the sheet that is open. */
export async function signIn(page: Page, mobile: string) {
  await page.getByLabel("Mobile number").fill(mobile);
  await page.getByRole("img", { name: "Captcha" }).waitFor();
  await page.getByPlaceholder("Enter captcha").fill("1234");
  await page.keyboard.press("Enter");
  await page.getByLabel("One-time password").fill("123456");
}

/** In the sheet that is open, as a customer whom no other journey knows. */
export async function signUp(page: Page, firstName = "Ira", lastName = "Sen") {
  const mobile = `7${String(Math.random()).slice(2, 11).padEnd(9, "0")}`;
  await signIn(page, mobile);
  await page.getByLabel("First name").fill(firstName);
  await page.getByLabel("Last name").fill(lastName);
  await page.getByLabel("Email address").fill(`${mobile}@mail.example`);
  await button(page, /^save$/i).click();
}

export async function addAddress(page: Page) {
  await page.getByPlaceholder("Enter your PIN Code").fill("560038");
  await page.getByPlaceholder("Enter your House No.").fill("21, Temple Street");
  await expect(page.getByPlaceholder("Enter your City")).toHaveValue("Bengaluru");
  await button(page, /^save/i).click();
}
