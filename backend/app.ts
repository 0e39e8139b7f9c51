import { serveStatic } from "@hono/node-server/serve-static";
import { Hono } from "hono";
import { cors } from "hono/cors";
import { account } from "./account";
import { cart } from "./cart";
import { eventServices } from "./events";
import { faultSwitch, withFaults } from "./faults";
import { remoteConfig } from "./remoteConfig";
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
  "/sizes",
  "/dev",
];

/** The local stand-in for all back ends, and the exported web app when webRoot says where it is. */
export function createApp({ webRoot }: { webRoot?: string } = {}) {
  const app = new Hono();
  // Browsers ask before they send the app's own headers from another port; the answer holds for a day.
  app.use("*", cors({ origin: (from) => from, maxAge: 86400 }));
  app.use("*", withFaults);

  app.route("/dev/faults", faultSwitch);
  app.route("/", remoteConfig);
  app.route("/", eventServices);
  app.route("/", account);
  app.route("/api", cart);
  app.route("/api", wishlist);

  for (const service of SERVICES) {
    app.all(`${service}/*`, (c) => {
      console.warn(`Nothing answers ${c.req.method} ${c.req.path}`);
      return c.json({ success: false, msg: ["NOT_FOUND"] }, 404);
    });
  }
  if (webRoot) {
    app.use("*", serveStatic({ root: webRoot }));
    app.get("*", serveStatic({ root: webRoot, path: "index.html" }));
  }
  return app;
}
