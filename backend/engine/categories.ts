/*
 * Describes categories to the app: the filters and colours of the panel, and the names, ids and
 * banners of a single category. Both category routes resolve the brand with `brandOf` and the
 * category with `find`; `infoOf` then builds the full answer and leaves the pictures to `mediaOf`,
 * which asks `subjectOf` and `partsOf` what to show. Nothing here changes the catalogue, and the
 * filter and colour lists are built once at start.
 */
import { type Context, Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import { DEPARTMENTS } from "../catalogue/assortment";
import { type Category, catalogue } from "../catalogue/catalogue";
import { COLOUR_FAMILIES } from "../catalogue/colours";
import { CUT_FACTS } from "../catalogue/wear";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { brandOf } from "./brandOf";
import { FACETS } from "./facets";

/**
 * Price is added by hand because it is a range and not one of the `FACETS`. It comes last, and the
 * order of the array alone sets `sequence` and `priority`, from 1.
 */
const filtersData = [...FACETS, { name: "Price", displayName: "Price", quick: false }].map(
  ({ name, displayName, quick }, i) => ({
    name,
    displayName,
    show: 1,
    sequence: i + 1,
    priority: i + 1,
    quickFilter: quick ? 1 : 0,
    key: name,
    algonomyFormat: name,
    esFormat: name,
  }),
);

const colorsData = COLOUR_FAMILIES.map(({ name, hex }) => ({ name, hex_code: hex }));

/** Who or what a category's banners show. */
function subjectOf({ linkRewrite, department }: Category): string {
  // A department is shown by the cut of its first look. The test for children comes first below,
  // so a boys' department shows "kids" and not a garment.
  const cut = department && DEPARTMENTS[department].looks[0]?.[0];
  if (/kids|boys|girls/.test(linkRewrite)) return "kids";
  return cut ?? (linkRewrite === "women" ? "women" : "men");
}

/** What a category is made of: a department of its cuts, all else of departments. */
function partsOf({ brand, linkRewrite, department, products }: Category) {
  if (!department) {
    // Only direct children of the same brand count, since two brands can use the same
    // `linkRewrite`.
    return catalogue.categories
      .filter((one) => one.brand === brand && one.parent === linkRewrite)
      .map((part) => ({
        name: part.name,
        subject: subjectOf(part),
        link: `/c/${part.linkRewrite}`,
      }));
  }
  // The set keeps one entry for each cut, in the order in which the cuts first appear among the
  // products. These parts link to a search for the cut's noun, not to a category.
  return [...new Set(products.map(({ cut }) => cut))].map((subject) => {
    const name = CUT_FACTS[subject].noun;
    const link = `/c/search?search_query=${encodeURIComponent(name.toLowerCase())}`;
    return { name, subject, link };
  });
}

/**
 * Two banners between the products of a long list, and one below those of a short one. The one above has its address
 * in both fields that pages read, `path` and `Path`.
 */
function mediaOf(c: Context, category: Category) {
  const { brand, linkRewrite, name, products, department } = category;
  const subject = subjectOf(category);
  const scene = department ? "rail" : "hero";
  // With exactly 40 products a list is still short. A long one gets page breakers at positions 6
  // and 14, or fewer if the category has fewer than two parts; a short one gets the promotional
  // banner instead.
  const isLong = products.length > 40;
  const offer = { path: `scene/${brand}/shelf/${subject}/100x68/1.webp` };
  return {
    banners: [
      {
        Title: name,
        path: `scene/${brand}/${scene}/${subject}/16x9/1.webp`,
        Path: `${brand}-${scene}-${subject}.webp`,
        cta: "",
        link: `/c/${linkRewrite}`,
      },
    ],
    promotionalBanners: isLong ? [] : [{ Media: [{ PLP_Promotional_Banner: [offer] }] }],
    pageBreakers: (isLong ? partsOf(category).slice(0, 2) : []).map((part, i) => ({
      Title: part.name,
      Path: `${origin(c)}/images/scene/${brand}/${i ? "flatlay" : "hanger"}/${part.subject}/100x79/${i + 2}.webp`,
      Sequence: i + 1,
      position: 6 + i * 8,
      cta: part.link,
      link: part.link,
    })),
  };
}

function infoOf(c: Context, category: Category) {
  // A category whose parent isn't found, or that has none, is given its own id as
  // `parentCategoryId`, so that field is filled either way.
  const { id, linkRewrite, name, parent, department, brand } = category;
  // Goes out base64-encoded as `metaDescription`, so a reader has to decode it before showing the
  // markup.
  const about = `<p>Discover ${name.toLowerCase()} made to be worn often: honest fabrics, considered fits and colours that work together. New pieces arrive every week.</p>`;
  return {
    categoryId: id,
    parentCategoryId: catalogue.category({ brand, linkRewrite: parent ?? "" })?.id ?? id,
    linkRewrite,
    name,
    Name: name,
    displayName: name,
    DefaultCategoryName:
      department && DEPARTMENTS[department].group === "Footwear" ? "Footwear" : name,
    ParentCategoryName: department ? DEPARTMENTS[department].group : name,
    realURL: "",
    media: mediaOf(c, category),
    metaDescription: Buffer.from(about).toString("base64"),
    categoryInfo: { _source: { Name: name } },
  };
}

/** The word in an address, or a whole path with more words before it. */
const find = (brand: BrandKey, link: string) =>
  link
    .split(/[/?]/)
    .reverse()
    .flatMap((linkRewrite) => catalogue.category({ brand, linkRewrite }) ?? [])[0];

export const categories = new Hono()
  .get("/getFilters", (c) => c.json(ok([{ colorsData }, { filtersData }])))
  .get("/getCategoryInfo", (c) => {
    const { brand, shopId, linkrewrite = "" } = c.req.query();
    // `find` tries the words from the end, so the most specific one wins: "men/men-shirts" is
    // looked up as "men-shirts" first, and as "men" only if that is unknown.
    const category = find(brandOf(brand, shopId), linkrewrite);
    // An unknown category is answered with status 200 and `success: false`, so callers must look
    // at the body.
    return c.json(category ? ok(infoOf(c, category)) : { success: false, msg: ["NOT_FOUND"] });
  });

/** The main service knows categories too, and describes them in its own way. */
export const categoryRecords = new Hono().get("/category", (c) => {
  const { brand, categoryName = "" } = c.req.query();
  const category = find(brandOf(brand), categoryName);
  // Built before the check below, hence the optional chaining; it is used only when a category was
  // found.
  const _source = { CategoryID: category?.id, Name: category?.name };
  return c.json(category ? ok({ categoryInfo: { _source } }) : refuse("NOT_FOUND"));
});
