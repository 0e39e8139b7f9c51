import { type Page, test } from "@playwright/test";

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
