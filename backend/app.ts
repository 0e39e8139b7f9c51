import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import { cors } from "hono/cors";
import { account } from "./account";
import { blog } from "./blog";
import { cart } from "./cart";
import { chat } from "./chat";
import { checkout } from "./checkout/checkout";
import { cms } from "./cms/cms";
import { contact } from "./contact";
import { cricketDrawings } from "./cricket/drawings";
import { gameSwitch, games } from "./cricket/games";
import { delivery } from "./delivery";
import { categories, categoryRecords } from "./engine/categories";
import { collections } from "./engine/collections";
import { engage } from "./engine/engage";
import { fetchProducts } from "./engine/fetchProducts";
import { searchWords } from "./engine/searchWords";
import { eventServices } from "./events";
import { faultSwitch, withFaults } from "./faults";
import { remoteFlags } from "./flags";
import { maps } from "./maps/maps";
import { menuPictures, menus } from "./menus";
import { monogramPreviews, monogramUploads } from "./monogram";
import { courier } from "./orders/courier";
import { orderDesk } from "./orders/desk";
import { orders } from "./orders/orders";
import { isForeign } from "./origin";
import { pictures } from "./pictures/pictures";
import { product, sizeFiles } from "./product";
import { productReviews } from "./productReviews";
import { remoteConfig } from "./remoteConfig";
import { scans } from "./scans";
import { shellPages } from "./shellPages";
import { sizeAdvice } from "./sizeAdvice";
import { sounds } from "./sounds";
import { stores } from "./stores";
import { tryOn } from "./tryOn/tryOn";
import { weddingStories } from "./weddingStories";
import { wishlist } from "./wishlist";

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
  app.use("/dev/*", async (c, next) => (isForeign(c) ? c.text("Only for the app", 403) : next()));
  // Browsers ask before they send the app's own headers from another port; the answer holds for a day.
  app.use("*", cors({ origin: (from) => from, maxAge: 86400 }));
  app.use("*", withFaults);

  app.route("/dev/faults", faultSwitch);
  app.route("/", remoteConfig);
  app.route("/", remoteFlags);
  app.route("/", eventServices);
  app.route("/", account);
  for (const service of [fetchProducts, categories, searchWords, engage, collections]) {
    app.route("/engine", service);
  }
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

  for (const service of SERVICES) app.all(`${service}/*`, unknownRoute);
  app.post("*", unknownRoute);
  app.route("/", blog);
  if (webRoot) {
    app.use("*", serveStatic({ root: webRoot, onFound: keepBuiltFile }));
    app.get("*", serveStatic({ root: webRoot, path: "index.html" }));
  }
  return app;
}
