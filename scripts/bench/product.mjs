import { median, phone } from "./page.mjs";

const PRODUCTS = 6;

/** Runs in a page: the time from the next press to the frame that has a product's first picture. */
function timeNextPress() {
  window.pictureAfter = new Promise((resolve) => {
    const look = (pressedAt) => {
      const picture = document.querySelector('[aria-label^="Enlarge picture 1 of"] img');
      if (picture?.complete && picture.naturalWidth > 0) resolve(performance.now() - pressedAt);
      else requestAnimationFrame(() => look(pressedAt));
    };
    addEventListener("pointerup", ({ timeStamp }) => look(timeStamp), {
      once: true,
      capture: true,
    });
  });
}

/** From a list's card to the product's first picture. The first product also waits for the page's code. */
export async function product({ browser, app }) {
  const page = await browser.newPage(phone);
  await page.goto(`${app}/c/men-shirts`);
  await page.getByText("2000 items found").waitFor();
  const cards = page.getByRole("button", { name: /Shirt.*₹/ }).filter({ has: page.locator("img") });
  const times = [];
  for (let index = 0; index < PRODUCTS; index++) {
    await cards.nth(index).scrollIntoViewIfNeeded();
    await page.waitForTimeout(1500); // a shopper presses what they have seen
    await page.evaluate(timeNextPress);
    await cards.nth(index).click();
    const firstPicture = page.getByLabel(/^Enlarge picture 1 of/);
    await firstPicture.locator("img").first().waitFor();
    times.push(await page.evaluate(() => window.pictureAfter));
    await page.getByRole("button", { name: "Back", exact: true }).last().click();
    await firstPicture.waitFor({ state: "detached" });
  }
  await page.close();
  const [first, ...later] = times;
  return [
    { what: "from a card to the first picture", unit: "ms", app: first },
    { what: "... for later products", unit: "ms", app: median(later) },
  ];
}
