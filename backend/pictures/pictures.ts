/**
 * Draws every picture of the shop. Mounted at /images and /cdn, it answers:
 *
 *   /img/app/product/{first}/{product id}-{image id}.{ext}?w=390   a product of the catalogue
 *   /garment/{cut}/{cloth}/{rrggbb}/{view}.webp?w=390               any garment: cuts/table.ts,
 *        cloths.ts; view front, back, neck, hem or cloth
 *   /scene/{brand}/{scene}/{subject}/{ratio}/{seed}.webp?w=860      a banner without text
 *        scene    hero, rail, flatlay, shelf, hanger, tile, stack, store, cloth, plain
 *        subject  women, men, kids, or a cut ("shirt", "jeans", ...)
 *        ratio    width x height: 4x5, 3x4, 16x9, 2x1, 1x1, ... (up to 5 to 1 either way)
 *        seed     any whole number: other garments, wall and light
 *        also below /img/app, where lists look for their banners
 *   /img/app/categorymedia/production/{first}/{name}                a banner, the same for a name
 *   /monogram/{zoom or preview}/{design}.webp                       personal/monogram.ts
 *   /uploads/mallora/customselection/{brand}/...                    personal/choices.ts
 *   /img/app/brands/mallora/...                                     icons, logos, named banners
 *
 * `w` is the width in pixels (16 to 1600). Pictures are WebP whatever their name ends with, except
 * that icons named .svg are vectors.
 */

import { type Context, Hono } from "hono";
import { BRANDS, isBrandKey } from "../../app/config/brandKeys";
import { ALL_FONTS, fontLabel } from "../../app/screens/monogram/state/monogramFonts";
import { catalogue } from "../catalogue/catalogue";
import { IMAGE_VIEWS, shotsOf } from "../catalogue/record";
import { CLOTHS, type ClothName } from "./cloths";
import { CUTS, type CutName } from "./cuts/table";
import { fixedPicture } from "./fixedPictures";
import type { PictureView } from "./garmentPicture";
import { icon } from "./icons";
import { choicePicture } from "./personal/choices";
import { artOnLegs, DENIM_PATTERNS } from "./personal/denimArt";
import { designOfFile, fontSample, monogramPicture, underMarks } from "./personal/monogram";
import type { Subject } from "./scenes/outfits";
import { SCENES, type SceneName } from "./scenes/scenePicture";
import { garmentPicture, scenePicture } from "./studio";

const WEEK = 604_800;

const widthOf = (c: Context, usual: number) => {
  const asked = Math.round(Number(c.req.query("w"))) || usual;
  return Math.min(1600, Math.max(16, asked));
};

const answer = (c: Context, data: Buffer | string, type = "image/webp") =>
  c.body(typeof data === "string" ? data : new Uint8Array(data), 200, {
    "Content-Type": type,
    "Cache-Control": `public, max-age=${WEEK}`,
  });

const has = <T extends object>(table: T, key: string): key is keyof T & string =>
  Object.hasOwn(table, key);

const isSubject = (word: string): word is Subject =>
  ["men", "women", "kids"].includes(word) || has(CUTS, word);

async function scene(c: Context) {
  const { brand = "", scene = "", subject = "", ratio = "", seed = "" } = c.req.param();
  const [wide = 0, high = 0] = ratio.split("x").map(Number);
  const shape = wide / high;
  if (
    !isBrandKey(brand) ||
    !has(SCENES, scene) ||
    !isSubject(subject) ||
    !(shape >= 0.2 && shape <= 5)
  ) {
    return c.notFound();
  }
  const options = { brand, scene, subject, ratio: shape, seed: Number.parseInt(seed, 10) || 0 };
  return answer(c, await scenePicture({ ...options, width: widthOf(c, 860) }));
}

/** The same number for the same text. */
const numberOf = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0, 7);

/** A banner for a file that somebody named: its words say the brand and what it shows. */
function namedScene(path: string, width: number, ratio: number) {
  const words = path.toLowerCase().split(/[^a-z0-9]+/);
  const seed = numberOf(path) % 97;
  const scenes: SceneName[] = ["hero", "rail", "hanger", "flatlay", "tile"];
  return scenePicture({
    brand: words.find(isBrandKey) ?? BRANDS[seed % BRANDS.length] ?? "bn",
    scene: words.find((word) => has(SCENES, word)) ?? scenes[seed % scenes.length] ?? "hero",
    subject: words.find(isSubject) ?? "men",
    ratio,
    seed,
    width,
  });
}

async function productPicture(c: Context) {
  const [, id = "", image = ""] = /^(\w+)-(\w+)/.exec(c.req.param("file") ?? "") ?? [];
  // Products that nobody sells any more, in old orders and links, still get a picture.
  const product = catalogue.byId(id) ?? catalogue.all[numberOf(id) % catalogue.all.length];
  if (!product) return c.notFound();
  const { view = "front", isSold } = shotsOf(product)[(Number(image) || 1) - 1] ?? {};
  const { cut, cloth, colour, personal } = product;
  const art = isSold && personal?.pattern ? artOnLegs(DENIM_PATTERNS[personal.pattern]) : undefined;
  const picture = await garmentPicture({
    cut,
    cloth,
    colour: colour.hex,
    art,
    view,
    width: widthOf(c, 390),
  });
  const hasMarks = personal?.kind === "MONOGRAM" && view === "front";
  return answer(c, hasMarks ? await underMarks(product, picture) : picture);
}

/** What stands for each category of the shopping preferences: "categories/women tops.png". */
// biome-ignore format: a table
const CATEGORY_GARMENTS: [RegExp, CutName, ClothName, string][] = [
  [/t-shirts/, "tee", "breton", "#2f5d8a"], [/shirts/, "shirt", "oxford", "#8fb1d6"],
  [/trousers/, "chinos", "plain", "#b39b72"], [/jeans/, "jeans", "denim", "#33507a"],
  [/jackets/, "bomber", "plain", "#4b5a3c"], [/women footwear/, "heel", "leather", "#9b2d30"],
  [/footwear/, "derby", "leather", "#6b4226"], [/dresses/, "dress", "floral", "#c4526b"],
  [/tops/, "blouse", "dots", "#d9a13b"], [/knitwear/, "womenJumper", "knit", "#a8654b"],
  [/shorts/, "shorts", "plain", "#c9663a"], [/skirts/, "pleatedSkirt", "plain", "#7a5c9e"],
];

export const pictures = new Hono()
  .get("/img/app/product/:first/:file", productPicture)
  .get("/img/app/product/testing/:first/:file", productPicture)
  .get("/monogram/:shot/:file", async (c) => {
    const { shot, file } = c.req.param();
    const design = designOfFile(file);
    if (!design || (shot !== "zoom" && shot !== "preview")) return c.notFound();
    return answer(c, await monogramPicture(shot, design));
  })
  .get("/uploads/mallora/customselection/:brand/:choices{.+}", async (c) => {
    const picture = choicePicture(
      c.req
        .param("choices")
        .replace(/\.png$/, "")
        .split("/"),
    );
    return picture ? answer(c, await picture) : c.notFound();
  })
  .get("/garment/:cut/:cloth/:colour/:view", async (c) => {
    const { cut, cloth, colour, view } = c.req.param();
    const shown = view.replace(/\.\w+$/, "");
    const known =
      has(CUTS, cut) &&
      has(CLOTHS, cloth) &&
      /^[0-9a-f]{6}$/.test(colour) &&
      (IMAGE_VIEWS as readonly string[]).includes(shown);
    if (!known) return c.notFound();
    return answer(
      c,
      await garmentPicture({
        cut: cut as CutName,
        cloth: cloth as ClothName,
        colour: `#${colour}`,
        view: shown as PictureView,
        width: widthOf(c, 390),
      }),
    );
  })
  .get("/scene/:brand/:scene/:subject/:ratio/:seed", scene)
  .get("/img/app/scene/:brand/:scene/:subject/:ratio/:seed", scene)
  .get("/img/app/categorymedia/production/:first/:name", async (c) =>
    answer(c, await namedScene(c.req.param("name"), widthOf(c, 860), 16 / 9)),
  )
  .get("/img/app/brands/mallora/*", async (c) => {
    const path = decodeURIComponent(c.req.path.split("/mallora/")[1] ?? "");
    const fixed = fixedPicture(path);
    if (fixed) return answer(c, await fixed);
    const font = ALL_FONTS.find(({ fontDefault }) => fontDefault === path);
    if (font) {
      return answer(c, await fontSample(fontLabel(font.patternName ?? font.pattern), font.pattern));
    }
    const garment =
      path.startsWith("categories/") && CATEGORY_GARMENTS.find(([name]) => name.test(path));
    if (garment) {
      const [, cut, cloth, colour] = garment;
      return answer(c, await garmentPicture({ cut, cloth, colour, view: "front", width: 300 }));
    }
    // Icons and logos lie in folders of their own; everything else is a picture of something.
    if (!/^(icons|qrcode|usp|nq_cricket)\/|\.svg$/i.test(path)) {
      return answer(c, await namedScene(path, widthOf(c, 860), 1));
    }
    const { data, type } = await icon(path, widthOf(c, 160));
    return answer(c, data, type);
  });
