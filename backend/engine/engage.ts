/*
 * Answers with one banner for each placement that a page asks for. The names come from the request
 * or, failing that, from the page's own components through `placementsOf`; `creativeFor` then
 * picks text, picture and shape by the placement's name and its position in the list. The same
 * request therefore gets the same banners as long as the page and the posts don't change.
 */
import { Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import { checkAlogonomyEnabled } from "../../app/utils/cms";
import { POSTS } from "../cms/blog";
import { pageNamed } from "../cms/pageTable";
import { ok } from "../http/envelope";
import { origin } from "../http/origin";
import { brandOf } from "./brandOf";

/**
 * `scene` is the middle of a picture's path, a setting and a subject such as "rail/shirt"; brand,
 * shape and number are put around it later.
 */
interface Creative {
  title: string;
  text: string;
  label: string;
  link: string;
  scene: string;
}

/**
 * Handed out in turn by position, starting again after the last: with four entries, the fifth
 * placement gets the first one.
 */
const CREATIVES: Creative[] = [
  {
    title: "Back for you",
    text: "The colours you looked at, now in your size.",
    label: "Take a look",
    link: "/c/new-arrivals",
    scene: "hero/men",
  },
  {
    title: "Because you like linen",
    text: "Washed, soft and ready for the heat.",
    label: "Shop linen",
    link: "/c/men-shirts",
    scene: "rail/shirt",
  },
  {
    title: "Your weekend, sorted",
    text: "Easy pieces that pack small.",
    label: "See the edit",
    link: "/c/men-tshirts",
    scene: "flatlay/men",
  },
  {
    title: "Finish the look",
    text: "Shoes and leather to go with it.",
    label: "Shop shoes",
    link: "/c/footwear",
    scene: "shelf/men",
  },
];

/** The same for a place among the posts of the brand's blog. */
const postFor = (i: number): Creative => {
  // Starts at the third post and wraps round: with five posts, positions 0 to 4 give the posts at
  // 2, 3, 4, 0 and 1.
  const { title, text, scene } = POSTS[(i + 2) % POSTS.length] as (typeof POSTS)[number];
  return { title, text, label: "Read on", link: "/blog", scene };
};

/**
 * Order matters, as the first match decides: a name with both "hero" and "blog" in it gets "4x5".
 */
const SHAPES: [placement: RegExp, shape: string][] = [
  [/hero/, "4x5"],
  [/trending/, "3x4"],
  [/blog/, "100x93"],
  [/categor|discover/, "1x1"],
];

/** One creative for each placement; its picture has the shape that the placement's place needs. */
function creativeFor(server: string, brand: BrandKey, placement: string, i: number) {
  // `i` counts all placements, not only those of one kind, so a blog placement also moves the next
  // banner on by one.
  const { title, text, label, link, scene } = /blog/.test(placement)
    ? postFor(i)
    : (CREATIVES[i % CREATIVES.length] as Creative);
  const shape = SHAPES.find(([word]) => word.test(placement))?.[1] ?? "4x3";
  // The number follows the position, so two placements that share a scene still ask for different
  // pictures: the first asks for 5, the fifth for 9.
  const image = `${server}/images/scene/${brand}/${scene}/${shape}/${i + 5}.webp`;
  // Label and link go out under two names each, and one picture serves app, mobile and desktop.
  return {
    ALT: title,
    APPIMAGE: image,
    MOBILEIMAGE: image,
    DESKTOPIMAGE: image,
    BANNERTYPE: "hero-banner",
    BANNERTEXTCOLOR: "#ffffff",
    TITLE: title,
    SUBTITLE: "ignore-empty",
    CONTENTTEXT: text,
    CTALABELONE: label,
    TARGETLINKONE: link,
    CTALABEL: label,
    TARGETLINK: link,
    DEFAULTBANNER: "true",
    CLICKTRACKINGURL: "N/A",
  };
}

/** For a request that names no placements: those of its page. */
const placementsOf = (brand: BrandKey, pageName: string) =>
  (pageNamed(brand, pageName)?.components() ?? [])
    .filter(checkAlogonomyEnabled)
    .map(({ algonomyPlaceHolder }) => algonomyPlaceHolder)
    .join();

/** Banners chosen for the shopper. */
export const engage = new Hono().get("/getEngageData", (c) => {
  const { brand: named, shopId, pageName = "", placements } = c.req.query();
  const brand = brandOf(named, shopId);
  // Only a missing `placements` falls back to the page. An empty one stays empty, and
  // `filter(Boolean)` removes the blank name that splitting it leaves, so no banners come back.
  const names = (placements ?? placementsOf(brand, pageName)).split(",").filter(Boolean);
  const engageData = names.map((placement, i) => ({
    placement,
    creatives: [creativeFor(origin(c), brand, placement, i)],
  }));
  return c.json(ok({ engageData }, { rcs: `${brand}-engage` }));
});
