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

export async function register(page: Page, mobile: string) {
  await page.getByLabel("Mobile number").fill(mobile);
  await page.getByPlaceholder("Enter captcha").fill("1234");
  await expect(async () => {
    await button(page, "GET OTP").click(); // not before the captcha has come
    await expect(page.getByLabel("One-time password")).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.getByLabel("One-time password").fill("123456");
  await page.getByPlaceholder("Enter your first name").fill("Nisha");
  await page.getByPlaceholder("Enter your last name").fill("Menon");
  await page.getByPlaceholder("name@example.com").fill(`${mobile}@mail.example`);
  await button(page, /^save$/i).click();
}

export async function addAddress(page: Page) {
  await page.getByPlaceholder("Enter your PIN Code").fill("560038");
  await page.getByPlaceholder("Enter your House No.").fill("21, Temple Street");
  await expect(page.getByPlaceholder("Enter your City")).toHaveValue("Bengaluru");
  await button(page, /^save/i).click();
}

export const newMobile = () => `7${String(Math.random()).slice(2, 11)}`;
