import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";
import { ok } from "../envelope";
import { origin } from "../origin";
import { pageModel } from "./pageModel";
import { bn } from "./pages/bn";
import { dv } from "./pages/dv";
import { gr } from "./pages/gr";
import { klv } from "./pages/klv";
import { nq } from "./pages/nq";
import { ql } from "./pages/ql";
import { tlm } from "./pages/tlm";

type Pages = { home: () => AemComponent[]; header: () => AemComponent[] };

// Written anew for each request: what shows today depends on the date.
const PAGES: { readonly [key in BrandKey]?: Pages } = { bn, tlm, dv, nq, klv, ql, gr };

const pagesOf = (key = "") => PAGES[key as BrandKey];

/** The components of a brand's home page, for the engine that fills its rails. */
export const homeComponents = (brand: BrandKey) => pagesOf(brand)?.home() ?? [];

/** The pages name pictures and videos of this server by their path. */
const answer = (c: Context, components?: readonly AemComponent[]) =>
  components
    ? c.body(
        JSON.stringify(pageModel(components)).replace(/"\/(images|cms)\//g, `"${origin(c)}/$1/`),
        200,
        { "Content-Type": "application/json" },
      )
    : c.notFound();

/** The CMS, mounted at /cms: `/tlm.model.json` and `/tlm/header.model.json` for each brand, and its media. */
export const cms = new Hono()
  .get(
    "/media/*",
    serveStatic({ root: __dirname, rewriteRequestPath: (path) => path.replace("/cms", "") }),
  )
  .get("/:brand/header.model.json", (c) => answer(c, pagesOf(c.req.param("brand"))?.header()))
  .get("/:page{[a-z]+\\.model\\.json}", (c) =>
    answer(c, pagesOf(c.req.param("page").split(".")[0])?.home()),
  );

/** What components of pages ask of the main service, mounted at /api. */
export const pageCompanions = new Hono()
  .post("/games/info", async (c) => {
    const { color1 = "", color2 = "" } = await c.req.json();
    const share = 35 + (new Date().getDate() % 7) * 5;
    return c.json(ok({ [color1]: share, [color2]: 100 - share }));
  })
  .get("/collection/lookbook/count", (c) => {
    const ids = (c.req.query("categoryId") ?? "").split(",").map(Number).filter(Boolean);
    return c.json(ok({ collections: ids.map((CategoryID) => ({ CategoryID })) }));
  });
