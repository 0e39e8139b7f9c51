/*
 * Renders a brand's blog as one self-contained HTML page from a fixed list of posts. The brand
 * comes from the path under /shops, or from the host name when the page is opened in a frame; a
 * request that fits neither goes on to the next handler.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { BrandTable } from "../../app/config/brands";
import { MOODS } from "../pictures/scenes/moods";

/**
 * The order counts: a post's index picks the variant of its picture, and the CMS derives reading
 * time and date from it, so the first post reads as the newest. Each scene is two path segments,
 * the scene and its subject.
 */
export const POSTS = [
  {
    title: "A shirt, ironed in four minutes",
    scene: "hanger/shirt",
    text: "Collar first, while the cloth is still damp. Then the yoke, the cuffs, the sleeves, and the front last: it is what people see, and it creases while you iron the rest.",
  },
  {
    title: "What linen is for",
    scene: "flatlay/men",
    text: "It creases because the fibre is strong, and that strength is why it lasts. Wear it loose, dry it flat, and let the creases be: they are half of the charm.",
  },
  {
    title: "One pair of sneakers, five outfits",
    scene: "tile/sneaker",
    text: "With chinos and a navy polo. With a grey suit and no tie. With denim, of course. With shorts and a linen shirt. And, if the invitation doesn't say otherwise, with a dinner jacket.",
  },
  {
    title: "Packing for a wedding weekend",
    scene: "shelf/men",
    text: "Three days, four occasions, one bag. Roll what knits, fold what weaves, and put the shoes at the bottom, stuffed with tomorrow's socks.",
  },
];

const page = (brand: BrandKey) => {
  // The table's keys are upper case, so bn is looked up as BN.
  const { brandTitle } = BrandTable[brand.toUpperCase() as Uppercase<BrandKey>];
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${brandTitle} blog</title>
        <style>
          body { margin: 0; font: 16px/1.6 Georgia, serif; color: #222; }
          header { padding: 28px 20px; font: 700 28px system-ui; color: #fff; background: ${MOODS[brand].ink}; }
          article { padding: 20px 20px 8px; }
          img { width: 100%; aspect-ratio: 16 / 10; object-fit: cover; background: #eee; }
          h2 { margin: 12px 0 4px; font-size: 22px; line-height: 1.25; }
          p { margin: 0; }
        </style>
      </head>
      <body>
        <header>The ${brandTitle} Journal</header>
        ${POSTS.map(
          ({ title, scene, text }, seed) => html`<article>
            <img src="/images/scene/${brand}/${scene}/16x10/${seed}.webp?w=780" alt="" />
            <h2>${title}</h2>
            <p>${text}</p>
          </article>`,
        )}
      </body>
    </html>`;
};

/** The brands' blogs, on their own hosts. Typed into a browser, the same address starts the app with that link. */
export const blog = new Hono()
  // A phone can't reach those hosts.
  .get("/shops/:brand/*", (c, next) => {
    // Looked up in the list rather than cast, so an unknown brand falls through to the next
    // handler.
    const brand = BRANDS.find((key) => key === c.req.param("brand"));
    return brand ? c.html(page(brand)) : next();
  })
  .get("/:page{blogs?}/*", (c, next) => {
    const host = new URL(c.req.url).hostname;
    // The dot makes the whole first label count: bn.shop.test is bn, bnx.shop.test isn't.
    const brand = BRANDS.find((key) => host.startsWith(`${key}.`));
    // Browsers send "iframe" here for a framed page and "document" for a typed address, which is
    // passed on.
    const isWithinApp = c.req.header("sec-fetch-dest") === "iframe";
    return brand && isWithinApp ? c.html(page(brand)) : next();
  });
