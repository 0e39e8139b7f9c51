/*
 * Collects what the app reports to outside services in one list in memory, and shows it as a page
 * or as JSON. Reports come as ready events posted to `/dev/events`, as attribution calls or as CRM
 * uploads; the latter two pass through `keepOne`, and all end in `keep`, which orders and trims
 * the list. CRM uploads also fill `profiles`, which the profile lookup reads.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import { BRANDS } from "../../app/config/brandKeys";

/** What the app told an outside service. The last ones are kept, newest first: the app sends some in bundles. */
type Event = { at: number; sdk: string; operation: string; values: unknown[] };
const MAX_EVENTS = 2000;
let events: Event[] = [];

/**
 * The last entry of a bundle counts as its newest, so the bundle is turned round before it goes
 * ahead of the kept events. The sort is stable, so of two events in the same millisecond the later
 * one stays on top.
 */
const keep = (more: Event[]) => {
  const all = [...more].reverse().concat(events);
  // Sorting by time is needed because a bundle can arrive after younger events; the cut then drops
  // the oldest.
  events = all.sort((a, b) => b.at - a.at).slice(0, MAX_EVENTS);
};
export const keepOne = (sdk: string, operation: string, ...values: unknown[]) =>
  keep([{ at: Date.now(), sdk, operation, values }]);

/**
 * Only the page's menu. An event with another `sdk` is still kept and shows under "all".
 */
const SERVICES = [
  "attribution",
  "crm",
  "crm upload",
  "pages",
  "appAnalytics",
  "crash",
  "performance",
  "try-on",
];

const asText = (value: unknown) =>
  typeof value === "string" ? value : JSON.stringify(value, null, 2);

/**
 * The `html` tag escapes plain strings and leaves nested `html` results as markup, so rows, links
 * and the `aria-current` attribute are built with the tag too.
 */
const page = (shown: Event[], chosen?: string) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <meta http-equiv="refresh" content="5" />
      <title>Events</title>
      <style>
        body { font: 14px/1.4 system-ui, sans-serif; margin: 2rem; color: #222; }
        nav a { margin-right: 1rem; color: #06c; }
        nav a[aria-current] { color: inherit; font-weight: 600; text-decoration: none; }
        table { border-collapse: collapse; margin-top: 1rem; width: 100%; }
        td, th { border-top: 1px solid #ddd; padding: 0.4rem 1rem 0.4rem 0; text-align: left; vertical-align: top; }
        pre { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere; }
      </style>
    </head>
    <body>
      <h1>What the app reported</h1>
      <nav>
        ${["", ...SERVICES].map(
          (sdk) =>
            html`<a href="?sdk=${encodeURIComponent(sdk)}" ${sdk === (chosen ?? "") ? html`aria-current="page"` : ""}>${sdk || "all"}</a>`,
        )}
      </nav>
      ${shown.length === 0 ? html`<p>Nothing yet.</p>` : ""}
      <table>
        ${shown.map(
          ({ at, sdk, operation, values }) => html`<tr>
            <td>${new Date(at).toLocaleTimeString("en-GB")}</td>
            <td>${sdk}</td>
            <td>${operation}</td>
            <td>${values.map((value) => html`<pre>${asText(value)}</pre>`)}</td>
          </tr>`,
        )}
      </table>
    </body>
  </html>`;

/** Profiles of the CRM accounts, by account and e-mail address. */
const profiles = new Map<string, unknown>();

type Upload = {
  type: "event" | "profile";
  identity: unknown;
  evtName?: string;
  evtData?: unknown;
  profileData?: { Email?: string };
};

/** Stands for the relay, which knows the accounts' passcodes, and for the CRM service behind it. */
const crm = new Hono<{ Variables: { account: string } }>()
  .basePath("/:brand/1")
  .use(async (c, next) => {
    const brand = c.req.param("brand");
    if (!BRANDS.some((key) => key === brand)) return c.json({ error: "No such account" }, 404);
    // Test builds get an account of their own: a profile uploaded without the `PROD` header isn't
    // found by a request that has it.
    c.set("account", c.req.header("x-build-mode") === "PROD" ? brand : `${brand} (test)`);
    return next();
  })
  // The app only needs to know whether there is a profile; the rest is the customer's own.
  .get("/profile.json", (c) => {
    const email = c.req.query("email");
    // The key must be put together exactly as in the upload below.
    const isKnown = email && profiles.has(`${c.get("account")} ${email}`);
    return c.json(isKnown ? { record: { email } } : {});
  })
  .post("/upload", async (c) => {
    const account = c.get("account");
    const { d } = await c.req.json<{ d: Upload[] }>();
    for (const { type, identity, evtName, evtData, profileData } of d) {
      // A later profile for the same address replaces the earlier one whole; nothing is merged.
      if (type === "profile") profiles.set(`${account} ${profileData?.Email}`, profileData);
      keepOne("crm upload", evtName ?? type, { account, identity }, evtData ?? profileData);
    }
    return c.json({ status: "success", processed: d.length });
  });

/** Takes what the app reports to outside services, and shows it at /dev/events. */
export const eventServices = new Hono()
  .get("/dev/events", (c) => {
    const { sdk } = c.req.query();
    const shown = sdk ? events.filter((event) => event.sdk === sdk) : events;
    // Browsers name `text/html` in their accept header and get the page; other callers get plain
    // data.
    return c.req.header("accept")?.includes("text/html") ? c.html(page(shown, sdk)) : c.json(shown);
  })
  .post("/dev/events", async (c) => {
    // These keep the `at` they were sent with, while `keepOne` stamps its events on arrival.
    keep(await c.req.json<Event[]>());
    return c.body(null, 204);
  })
  .delete("/dev/events", (c) => {
    events = [];
    return c.body(null, 204);
  })
  .post("/attribution/inappevent/:app", async (c) => {
    const { eventName, ...body } = await c.req.json<{ eventName: string }>();
    keepOne("attribution", eventName, { app: c.req.param("app") }, body);
    return c.json({ status: "success" });
  })
  .route("/crm", crm);
