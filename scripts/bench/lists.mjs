// Measures the product list in the exported web app: scrolls through 2,000 products, then filters them.
// Run it with `node --import tsx`. WEB_ROOT says where the export is; BENCH_URL takes a server that runs already.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { chromium } from "@playwright/test";
import { browserOptions } from "../../e2e/chromium.ts";

const port = process.env.PORT ?? "4174";
const url = process.env.BENCH_URL ?? `http://localhost:${port}`;

const server =
  !process.env.BENCH_URL &&
  spawn(process.execPath, ["--import", "tsx", "backend/main.ts"], {
    env: { ...process.env, PORT: port, WEB_ROOT: process.env.WEB_ROOT ?? "dist/web" },
    stdio: ["ignore", "pipe", "inherit"],
  });
if (server) await once(server.stdout, "data"); // it says where it listens

/** Runs in the page: scrolls by `step` points a frame to the end, and tells how that went. */
const scrollThrough = (step) =>
  new Promise((resolve) => {
    const scroller = [...document.querySelectorAll("div")]
      .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
      .sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
    const content = scroller.firstElementChild;
    const { left, top, height } = scroller.getBoundingClientRect();
    const frames = [];
    let cards = 0;
    let blank = 0;
    let before = performance.now();
    let still = 0;
    const frame = (now) => {
      frames.push(now - before);
      before = now;
      cards = Math.max(cards, document.querySelectorAll('[aria-label="Add to wishlist"]').length);
      const isBlank = [0.1, 0.5, 0.9].some((part) => {
        const found = document.elementFromPoint(left + 60, top + height * part);
        return found === scroller || found === content || found?.parentElement === scroller;
      });
      if (isBlank) blank++;
      const position = scroller.scrollTop;
      scroller.scrollTop += step;
      still = scroller.scrollTop === position ? still + 1 : 0;
      if (still < 60) return requestAnimationFrame(frame);
      resolve({ frames: frames.slice(1, -60), cards, blank, end: scroller.scrollTop });
    };
    requestAnimationFrame(frame);
  });

const browser = await chromium.launch(browserOptions());
const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
const devtools = await page.context().newCDPSession(page);
const heap = async () => {
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  return usedSize / 2 ** 20;
};

await page.goto(`${url}/c/men-shirts`);
await page.getByText("Got it").click();
await page.getByRole("button", { name: "Brenvik" }).click();
await page.getByText("2000 items found").waitFor();
await page.waitForTimeout(2000);

const heapBefore = await heap();
const { frames, cards, blank, end } = await page.evaluate(scrollThrough, 120);
const growth = (await heap()) - heapBefore;
const sorted = frames.toSorted((a, b) => a - b);

// A filter: from the engine's answer to the first row.
await page.getByRole("button", { name: "Back to top" }).click();
await page.getByText("Filter by size").click();
await page.getByRole("tab", { name: "Colour" }).click();
await page.getByRole("checkbox", { name: /Navy/ }).click();
const answered = page.waitForResponse((response) => response.url().endsWith("/fetchProducts"));
await page.getByRole("button", { name: "Apply" }).click();
await (await answered).finished();
const answeredAt = performance.now();
await page.getByRole("button", { name: "Add to wishlist" }).first().waitFor();
const firstRow = performance.now() - answeredAt;

await browser.close();
if (server) server.kill();

const results = [
  ["95 % of frames within", sorted[Math.floor(sorted.length * 0.95)], 17.5, "ms"],
  ["longest frame", sorted.at(-1), 50, "ms"],
  ["cards mounted", cards, 24, ""],
  ["memory grown by", growth, 20, "MB"],
  ["frames with a blank row", blank, 0, ""],
  ["first row after a filter", firstRow, 300, "ms"],
];
console.log(`Scrolled ${end} points in ${frames.length} frames.`);
for (const [name, value, limit, unit] of results) {
  const verdict = value <= limit ? "ok  " : "MISS";
  console.log(`${verdict} ${name}: ${value.toFixed(1)} ${unit} (limit ${limit})`);
}
process.exitCode = results.every(([, value, limit]) => value <= limit) ? 0 : 1;
