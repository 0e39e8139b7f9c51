/*
 * Answers requests for the models of the splash screen, the explore tab and the account page. The
 * route takes the brand and the page name from the path, looks up a function in a table, and wraps
 * the components that it returns in a page model.
 */
import { Hono } from "hono";
import { AemConstants } from "../../app/cms/aemConstants";
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";
import { mediaOrigin } from "../http/origin";
import { myAccountPage } from "./myAccountPage";
import { pageModel } from "./pageModel";

/**
 * Brands without an entry fall back to "men", so the splash of tlm loads
 * scene/tlm/hero/women/9x19/5.webp and that of nq scene/nq/hero/men/9x19/5.webp.
 */
const SPLASH_SUBJECT: Partial<Record<BrandKey, string>> = { klv: "women", tlm: "women" };

/**
 * Each inner group becomes one banner component, so this gives two, with three items and two.
 */
const EXPLORE = [
  [
    ["New Arrivals", "/c/new-arrivals", "polo"],
    ["Icons", "/shop/icons", "womenBomber"],
    ["Spotlight", "/kelvo-spotlight", "sneaker"],
  ],
  [
    ["Sale", "/c/sale", "tee"],
    ["Store locator", "/storelocator", "tote"],
  ],
] as const;

type Page = (brand: BrandKey, images: string) => AemComponent[];

/** The pages that belong to no screen of the shop: what shows at the start, and the lists of the tabs. */
const PAGES: Record<string, Page> = {
  "splash-screen": (brand, images) => [
    {
      ":type": "qel-mallora-aem/components/splash",
      showSection: AemConstants.SHOW,
      bgImage: `${images}/scene/${brand}/hero/${SPLASH_SUBJECT[brand] ?? "men"}/9x19/5.webp?w=860`,
    },
  ],
  explore: (_brand, images) =>
    EXPLORE.map((items) => ({
      ":type": AemConstants.AEM_USP_BANNER,
      showSection: AemConstants.SHOW,
      items: items.map(([contentText, targetLink, cut]) => ({
        contentText,
        targetLink,
        image: `${images}/garment/${cut}/plain/1f2b45/front.webp?w=120`,
      })),
    })),
  "my-account": myAccountPage,
};

export const shellPages = new Hono().get("/:key/:page{.+\\.model\\.json}", async (c, next) => {
  const { key, page } = c.req.param();
  const components = PAGES[page.replace(".model.json", "")];
  // Looking the key up narrows a plain string to BrandKey, and keeps unknown text out of the image
  // paths.
  const brand = BRANDS.find((known) => known === key);
  // An unknown brand or page is left to later handlers instead of failing here.
  if (!components || !brand) return next();
  return c.json(pageModel(components(brand, `${mediaOrigin(c)}/images`)));
});
