import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";
import { mediaOrigin } from "../http/origin";
import { pageModel } from "./pageModel";
import { pageAt } from "./pageTable";

/** The components of a brand's home page. */
export const homeComponents = (brand: BrandKey) => pageAt(`/${brand}`)?.components() ?? [];

/** The pages name pictures and videos of this server by their path. */
const answer = (c: Context, components?: readonly AemComponent[]) =>
  components
    ? c.body(
        JSON.stringify(pageModel(components)).replace(
          /"\/(images|cms)\//g,
          `"${mediaOrigin(c)}/$1/`,
        ),
        200,
        { "Content-Type": "application/json" },
      )
    : c.notFound();

/** The CMS, mounted at /cms: the pages of `pageTable.ts`, and their media. */
export const cms = new Hono()
  .get(
    "/media/*",
    serveStatic({ root: __dirname, rewriteRequestPath: (path) => path.replace("/cms", "") }),
  )
  .get("/:page{.+\\.model\\.json}", (c) =>
    answer(c, pageAt(`/${c.req.param("page").replace(".model.json", "")}`)?.components()),
  );
