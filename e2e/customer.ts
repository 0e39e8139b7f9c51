import type { Page } from "@playwright/test";

/** In the sheet that is open. */
export async function signIn(page: Page, mobile: string) {
  await page.getByLabel("Mobile number").fill(mobile);
  await page.getByRole("img", { name: "Captcha" }).waitFor();
  await page.getByPlaceholder("Enter captcha").fill("1234");
  await page.keyboard.press("Enter");
  await page.getByLabel("One-time password").fill("123456");
}

/** A customer whom no other journey knows, named Ira Sen. */
export async function signUp(page: Page) {
  const mobile = `7${String(Math.random()).slice(2, 11).padEnd(9, "0")}`;
  await signIn(page, mobile);
  await page.getByLabel("First name").fill("Ira");
  await page.getByLabel("Last name").fill("Sen");
  await page.getByLabel("Email address").fill(`${mobile}@mail.example`);
  await page.getByRole("button", { name: "Save", exact: true }).click();
}
