/*
 * Measures a long product list in one page: frame times, mounted cards, blank rows and memory
 * while it scrolls quickly, then how soon a filtered list shows its first row. The filter comes
 * last, as it replaces the list that was scrolled.
 */
import { heapOf, phone, scrollThrough } from "./page.mjs";

/** Scrolls through a list of 2,000 products, then filters it. */
export async function lists({ browser, app }) {
  const page = await browser.newPage(phone);
  await page.goto(`${app}/c/men-shirts`);
  await page.getByText("2000 items found").waitFor();
  await page.waitForTimeout(2000);

  const heapBefore = await heapOf(page);
  const { frames, cards, blank } = await page.evaluate(scrollThrough, 120);
  const growth = (await heapOf(page)) - heapBefore;
  // In ascending order, the value at 95 % of the length bounds the quicker frames: of 400, the one
  // at index 380. The last is the longest.
  const sorted = frames.toSorted((a, b) => a - b);

  // Measures from the engine's answer to the first row.
  await page.getByRole("button", { name: "Back to top" }).click();
  await page.getByText("Filter by size").click();
  await page.getByRole("tab", { name: "Colour" }).click();
  await page.getByRole("checkbox", { name: /Navy/ }).click();
  // Waiting begins before the press, so a quick answer isn't missed.
  const answered = page.waitForResponse((response) => response.url().endsWith("/fetchProducts"));
  await page.getByRole("button", { name: "Apply" }).click();
  // The response counts once its body has arrived, which leaves the server's time out of the
  // measurement.
  await (await answered).finished();
  const answeredAt = performance.now();
  await page.getByRole("button", { name: "Add to wishlist" }).first().waitFor();
  const firstRow = performance.now() - answeredAt;
  await page.close();

  return [
    {
      what: "95 % of frames within",
      unit: "ms",
      app: sorted[Math.floor(sorted.length * 0.95)],
      limit: 17.5,
    },
    { what: "longest frame", unit: "ms", app: sorted.at(-1), limit: 50 },
    { what: "cards mounted", unit: "", app: cards, limit: 24 },
    { what: "memory grown by", unit: "MB", app: growth, limit: 20 },
    { what: "frames with a blank row", unit: "", app: blank, limit: 0 },
    { what: "first row after a filter", unit: "ms", app: firstRow, limit: 300 },
  ];
}
