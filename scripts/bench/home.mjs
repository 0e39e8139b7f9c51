/*
 * Measures the home page: loading time and script size beside the blank page's, then scrolling,
 * pictures and the memory that switching brands leaves behind. The visits come first, each round
 * in a fresh browser context. A single page then serves for the rest, so the order of its steps
 * matters: pictures are counted before and after scrolling, and memory is compared on the same
 * brand.
 */
import { readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import {
  heapOf,
  longestTask,
  median,
  phone,
  scrollThrough,
  stayGuest,
  watchLongTasks,
} from "./page.mjs";

/**
 * An odd number, so the median is a visit that took place.
 */
const VISITS = 7;

// Both functions run in the measured pages.
const hasText = () => document.body?.textContent.includes("Blank");
/**
 * A banner is a loaded picture wider than half the window that begins above its lower edge: on the
 * 390 by 844 phone, wider than 195 with its top above 844.
 */
const hasBanner = () =>
  [...document.images].some((image) => {
    // A picture that failed to load is complete too, but has no width.
    if (!image.complete || image.naturalWidth === 0) return false;
    const { width, top } = image.getBoundingClientRect();
    return width > innerWidth / 2 && top < innerHeight;
  });

/** Opens a page. Answers when its first content showed, and which scripts it had loaded by then. */
async function visit(context, address, isThere) {
  const page = await context.newPage();
  // The check is pasted in as source text, so it can't use anything from this module. It looks
  // once a frame, and the time it notes counts from the start of the navigation.
  await page.addInitScript(`
    const isThere = ${isThere};
    const look = () => {
      if (isThere()) console.log("seen", (window.seenAt = performance.now()));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  `);
  // The page tells by itself: asking it again and again would slow it down.
  const isSeen = page.waitForEvent("console", (message) => message.text().startsWith("seen"));
  await page.goto(address);
  await isSeen;
  // Scripts that arrived after the first content don't count. Their paths are kept without the
  // host, to find the same files in the export's folder.
  const seen = await page.evaluate(() => ({
    at: window.seenAt,
    scripts: performance
      .getEntriesByType("resource")
      .filter(({ name, responseEnd }) => name.endsWith(".js") && responseEnd < window.seenAt)
      .map(({ name }) => new URL(name).pathname),
  }));
  await page.waitForTimeout(1500); // until the state is written
  await page.close();
  return seen;
}

/** First and later visits, turn about with the blank page's. */
async function visits({ browser, app, blank, rootOf }) {
  const times = { app: { first: [], later: [] }, blank: { first: [], later: [] } };
  const scripts = {};
  const pages = [
    ["blank", blank, hasText],
    ["app", app, hasBanner],
  ];
  // The two pages alternate, so a machine that slows down meanwhile affects both.
  for (let round = 0; round < VISITS; round++) {
    for (const [name, address, isThere] of pages) {
      // A new context has an empty cache and storage, which makes its first visit a true first
      // one. The later two share what it has kept.
      const context = await browser.newContext(phone);
      const seen = await visit(context, address, isThere);
      scripts[name] = seen.scripts;
      times[name].first.push(seen.at);
      await visit(context, address, isThere); // by now everything that is kept has come
      times[name].later.push((await visit(context, address, isThere)).at);
      await context.close();
    }
  }
  // Compresses each file by itself and adds up the sizes. The limit is relative: with 500 KB for
  // the blank page, the app may have 800.
  const packed = (name) =>
    scripts[name].reduce(
      (sum, path) => sum + gzipSync(readFileSync(rootOf(name) + path)).length,
      0,
    );
  const first = { app: median(times.app.first), blank: median(times.blank.first) };
  const later = { app: median(times.app.later), blank: median(times.blank.later) };
  return [
    {
      what: "scripts, gzipped",
      unit: "KB",
      app: packed("app") / 1024,
      blank: packed("blank") / 1024,
      limit: (1.6 * packed("blank")) / 1024,
    },
    { what: "first banner (text) on a first visit", unit: "ms", ...first },
    { what: "... to the blank page's", unit: "×", app: first.app / first.blank },
    { what: "... on later visits", unit: "ms", ...later },
    { what: "... to the blank page's", unit: "×", app: later.app / later.blank },
  ];
}

/**
 * Brenvik must stay last: the switches below take the first six, and start and end at Brenvik.
 */
const BRANDS = ["Tolmere", "Dravemont", "Norquay", "Kelvo", "Quillan", "Gravell", "Brenvik"];

export async function home(bench) {
  const rows = await visits(bench);

  const page = await bench.browser.newPage(phone);
  // A set, so a picture requested twice counts once.
  const pictures = new Set();
  page.on(
    "request",
    (request) => request.resourceType() === "image" && pictures.add(request.url()),
  );
  await watchLongTasks(page);
  await stayGuest(page);
  await page.goto(bench.app);
  await page.getByText("Got it").click();
  await page.waitForTimeout(4000);
  // Playwright closes the sign-in sheet first. A press would load the page anew, and leave nothing to scroll.
  await page.getByRole("button", { name: "Brenvik home" }).hover();
  await page.waitForTimeout(1000);

  const picturesBefore = pictures.size;
  const { start, end } = await page.evaluate(scrollThrough, 20);
  await page.getByText("Right around the corner").waitFor(); // the page's last widget
  // Long tasks in the first second of scrolling are left out.
  const longest = await longestTask(page, start + 1000);
  rows.push(
    { what: "scrolled", unit: "pt", app: end },
    { what: "longest task while scrolling", unit: "ms", app: longest, limit: 100 },
    { what: "pictures loaded before scrolling", unit: "", app: picturesBefore },
    { what: "... and after it", unit: "", app: pictures.size },
  );

  const switchTo = async (brand) => {
    await page.getByRole("tab", { name: "MORE BRANDS" }).click();
    await page.getByRole("button", { name: brand, exact: true }).first().click();
    await page.getByRole("button", { name: `${brand} home` }).waitFor();
    await page.waitForTimeout(1500);
  };
  // One switch there and back before the first measurement, so that what loads once for switching
  // isn't taken for growth.
  await switchTo("Gravell");
  await switchTo("Brenvik");
  const heapBefore = await heapOf(page);
  // Ten switches go through the six brands once and then through the first four again. The return
  // to Brenvik makes both heaps those of the same page.
  for (let time = 0; time < 10; time++) await switchTo(BRANDS[time % 6]);
  await switchTo("Brenvik");
  const growth = 100 * ((await heapOf(page)) / heapBefore - 1);
  rows.push({ what: "memory after ten switches of brand", unit: "%", app: growth, limit: 20 });
  await page.close();
  return rows;
}
