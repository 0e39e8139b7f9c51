/*
 * Measures category pages in two ways: how smoothly the longest one scrolls, and whether memory
 * grows as pages are opened and left. Each part uses a page of its own and returns rows for the
 * printed table, where a value above its limit counts as a miss.
 */
import { heapOf, longestTask, phone, scrollThrough, stayGuest, watchLongTasks } from "./page.mjs";

/** No category page of any brand has more widgets. */
const LONGEST = "/shop/men";
const GROUPS = ["Men", "Women"];

async function scrolled({ browser, app }) {
  const page = await browser.newPage(phone);
  // The observer is an init script, so it must be added before the page loads.
  await watchLongTasks(page);
  await page.goto(app + LONGEST);
  await page
    .getByText(/^Sharp where it counts/)
    .first()
    .waitFor();
  await page.waitForTimeout(3000);
  const { start, end } = await page.evaluate(scrollThrough, 20);
  // Tasks from before the scrolling began, such as those of loading, are left out.
  const longest = await longestTask(page, start);
  await page.close();
  return [
    { what: "the longest one scrolled", unit: "pt", app: end },
    { what: "longest task while scrolling", unit: "ms", app: longest, limit: 100 },
  ];
}

async function openedAndLeft({ browser, app }) {
  const page = await browser.newPage(phone);
  await stayGuest(page);
  await page.goto(app);
  await page.getByText("Got it").click();
  await page.getByRole("tab", { name: "CATEGORY" }).click();
  const visit = async (group) => {
    await page.getByRole("tab", { name: group, exact: true }).click();
    await page.getByText(`Shop all ${group}`).locator("visible=true").first().click();
    await page.waitForTimeout(1500);
    await page.getByRole("button", { name: "Back", exact: true }).last().click();
  };
  // The widgets' code stays once it has come, and is no leak.
  for (const group of GROUPS) await visit(group);
  const heapBefore = await heapOf(page);
  for (let time = 0; time < 20; time++) await visit(GROUPS[time % GROUPS.length]);
  // Growth in per cent: from 50 MB to 55 MB gives 10.
  const growth = 100 * ((await heapOf(page)) / heapBefore - 1);
  await page.close();
  return [{ what: "memory after twenty opened and left", unit: "%", app: growth, limit: 20 }];
}

/**
 * One after the other, so that neither measurement slows the other.
 */
export const cmsPages = async (bench) => [
  ...(await scrolled(bench)),
  ...(await openedAndLeft(bench)),
];
