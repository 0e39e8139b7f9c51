/*
 * Builds one Hono app from the route groups of the other modules. Hono runs matching handlers in
 * the order in which they were registered, so the order here decides who answers. Middleware comes
 * first, then the services, then the catch-alls for unknown service paths, and last the blog and
 * the web app's files. A request falls through this chain until something answers it.
 */
import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import { cors } from "hono/cors";
import { account } from "./account/account";
import { scans } from "./account/scans";
import { weddingStories } from "./account/weddingStories";
import { wishlist } from "./account/wishlist";
import { cart } from "./bag/bag";
import { delivery } from "./bag/delivery";
import { checkout } from "./checkout/checkout";
import { blog } from "./cms/blog";
import { cms } from "./cms/cms";
import { menuPictures, menus } from "./cms/menus";
import { shellPages } from "./cms/shellPages";
import { sounds } from "./cms/sounds";
import { cricketDrawings } from "./cricket/drawings";
import { gameSwitch, games } from "./cricket/games";
import { eventServices } from "./dev/events";
import { faultSwitch, withFaults } from "./dev/faults";
import { categories, categoryRecords } from "./engine/categories";
import { collections } from "./engine/collections";
import { engage } from "./engine/engage";
import { fetchProducts } from "./engine/fetchProducts";
import { searchWords } from "./engine/searchWords";
import { chat } from "./help/chat";
import { contact } from "./help/contact";
import { isForeign } from "./http/origin";
import { maps } from "./maps/maps";
import { stores } from "./maps/stores";
import { courier } from "./orders/courier";
import { orderDesk } from "./orders/desk";
import { orders } from "./orders/orders";
import { pictures } from "./pictures/pictures";
import { monogramPreviews, monogramUploads } from "./product/monogram";
import { product, sizeFiles } from "./product/product";
import { productReviews } from "./product/productReviews";
import { sizeAdvice } from "./product/sizeAdvice";
import { remoteFlags } from "./settings/flags";
import { remoteConfig } from "./settings/remoteConfig";
import { tryOn } from "./tryOn/tryOn";

// Everything below these paths is an answer to the app; all other paths are the web app's own pages.
const SERVICES = [
  "/api",
  "/engine",
  "/cms",
  "/payments",
  "/images",
  "/cdn",
  "/maps",
  "/courier",
  "/sizes",
  "/stitching",
  "/try-on",
  "/dev",
];

/** The names of built files tell what is in them, so browsers may keep them. */
function keepBuiltFile(path: string, c: Context) {
  // Matches names with exactly 32 hex digits between a dash or dot and another dot. The age is 365
  // days in seconds. Other files, such as index.html, get no such header here, so a new build
  // isn't hidden behind a kept page.
  if (/[-.][0-9a-f]{32}\./.test(path)) c.header("Cache-Control", "max-age=31536000, immutable");
}

/** The header tells it from a page or picture that doesn't exist: the journeys fail on it. */
function unknownRoute(c: Context) {
  console.warn(`Nothing answers ${c.req.method} ${c.req.path}`);
  return c.json({ success: false, msg: ["NOT_FOUND"] }, 404, { "x-unknown-route": "true" });
}

/** The local stand-in for all back ends, and the exported web app when webRoot says where it is. */
export function createApp({ webRoot }: { webRoot?: string } = {}) {
  const app = new Hono();
  // Has to stand before the /dev routes below: registered after them, it would run too late to
  // stop a request that they answer.
  app.use("/dev/*", async (c, next) => (isForeign(c) ? c.text("Only for the app", 403) : next()));
  // Browsers ask before they send the app's own headers from another port; the answer holds for a day.
  app.use("*", cors({ origin: (from) => from, maxAge: 86400 }));
  // Stands after cors, so answers from here on still carry the headers that let a browser read
  // them. Preflight requests don't get this far, because cors answers OPTIONS itself.
  app.use("*", withFaults);

  app.route("/dev/faults", faultSwitch);
  app.route("/", remoteConfig);
  app.route("/", remoteFlags);
  app.route("/", eventServices);
  app.route("/", account);
  for (const service of [fetchProducts, categories, searchWords, engage, collections]) {
    app.route("/engine", service);
  }
  // Three groups share /images. Where more than one matches a path, the one mounted first answers,
  // so check for overlaps before reordering them.
  app.route("/images", menuPictures);
  app.route("/images", cricketDrawings);
  app.route("/images", pictures);
  app.route("/cdn", sounds);
  app.route("/cdn", pictures);
  app.route("/api", menus);
  app.route("/cms", shellPages);
  app.route("/cms", cms);
  app.route("/api", games);
  app.route("/dev/games", gameSwitch);
  // The second mount of collections: the same routes answer under /engine and /api.
  app.route("/api", collections);
  app.route("/api", cart);
  app.route("/", checkout);
  app.route("/api", delivery);
  app.route("/api", product);
  app.route("/api", productReviews);
  app.route("/cdn/size-charts", sizeFiles);
  app.route("/sizes", sizeAdvice);
  app.route("/stitching", monogramPreviews);
  app.route("/api", monogramUploads);
  app.route("/try-on", tryOn);
  app.route("/api", categoryRecords);
  app.route("/api", orders);
  app.route("/courier", courier);
  app.route("/dev/orders", orderDesk);
  app.route("/api", contact);
  app.route("/chat", chat);
  app.route("/api", scans);
  app.route("/api", wishlist);
  app.route("/api", weddingStories);
  app.route("/api", stores);
  app.route("/maps", maps);

  // Has to follow all service routes, or it would answer in their place. Without it, an unknown
  // GET under these paths would fall through to index.html and look like a success.
  for (const service of SERVICES) app.all(`${service}/*`, unknownRoute);
  // Pages and files are fetched with GET, so a POST that gets here has no taker. The blog is
  // mounted later, so a POST route added there would never be reached.
  app.post("*", unknownRoute);
  app.route("/", blog);
  if (webRoot) {
    // A path without a file goes on to the next handler, which sends index.html so that the web
    // app can show its own routes. Without webRoot, such a GET ends in Hono's plain 404.
    app.use("*", serveStatic({ root: webRoot, onFound: keepBuiltFile }));
    app.get("*", serveStatic({ root: webRoot, path: "index.html" }));
  }
  return app;
}
