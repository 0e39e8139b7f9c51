export const phone = { viewport: { width: 390, height: 844 } };

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Guests are asked to sign in whenever they come to a home page. */
export const stayGuest = (page) =>
  page.addLocatorHandler(page.getByText("GET OTP"), () =>
    page.getByRole("button", { name: "Close", exact: true }).last().click(),
  );

export const watchLongTasks = (page) =>
  page.addInitScript(() => {
    window.longTasks = [];
    new PerformanceObserver((list) => window.longTasks.push(...list.getEntries())).observe({
      type: "longtask",
    });
  });

/** In milliseconds, since a time of the page's clock. The browser reports none below 50. */
export const longestTask = (page, since) =>
  page.evaluate(
    (from) =>
      Math.max(0, ...window.longTasks.filter((it) => it.startTime > from).map((it) => it.duration)),
    since,
  );

/** Runs in a page: scrolls by `step` points a frame to the end, and tells how that went. */
export const scrollThrough = (step) =>
  new Promise((resolve) => {
    const scroller = [...document.querySelectorAll("div")]
      .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
      .sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
    const content = scroller.firstElementChild;
    const { left, top, height } = scroller.getBoundingClientRect();
    const start = performance.now();
    const frames = [];
    let cards = 0;
    let blank = 0;
    let before = start;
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
      resolve({ start, frames: frames.slice(1, -60), cards, blank, end: scroller.scrollTop });
    };
    requestAnimationFrame(frame);
  });

/** The memory that a page's scripts hold, in megabytes. */
export async function heapOf(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  return usedSize / 2 ** 20;
}
