import type { BrandKey } from "../../app/config/brandKeys";
import { DEPARTMENTS } from "../catalogue/assortment";
import { catalogue, type Product } from "../catalogue/catalogue";
import type { Personal } from "../catalogue/personal";
import { sellingPrice } from "../catalogue/record";
import { CLOTH_FACTS, CUT_FACTS } from "../catalogue/wear";
import { countFacets, matches, readFilters } from "./facets";

export interface Query {
  brand: BrandKey;
  /** The category's id or its word in the address; neither for all products. */
  categoryId?: number;
  categoryName?: string;
  /** Asks for what is made for one shopper, in place of the ordinary products. */
  personal?: Personal["kind"];
  searchWord?: string;
  fp?: string;
  sorting?: string;
  storeId?: number;
  offset?: number;
  limit?: number;
}

const SORTS: Record<string, (a: Product, b: Product) => number> = {
  "position:desc": (a, b) => a.age - b.age,
  "mostsold:desc": (a, b) => b.sold60 - a.sold60,
  "price:asc": (a, b) => sellingPrice(a) - sellingPrice(b),
  "price:desc": (a, b) => sellingPrice(b) - sellingPrice(a),
  "discount:desc": (a, b) => b.discount - a.discount,
  // What sells now, with new things in between.
  "popular:asc": (a, b) => b.sold15 * 3 - b.age / 20 - (a.sold15 * 3 - a.age / 20),
};

/** The sorts as a filter text may name them. */
const FIELDS: Record<string, string> = {
  product_release_date: "position",
  OrdersCount: "mostsold",
  product_effectiveprice_cents: "price",
  DiscountAmount: "discount",
};

function sortOf({ sorting = "", fp = "" }: Query) {
  const [, field = "", way] = /&sort=(\w+) (asc|desc)/.exec(fp) ?? [];
  const asked = sorting && sorting !== "popular:asc" ? sorting : `${FIELDS[field]}:${way}`;
  return SORTS[asked] ?? SORTS["popular:asc"];
}

/** Words that mean the same here. Shorts aren't the plural of "short". */
const SAME: Record<string, string> = {
  teeshirt: "tshirt",
  tee: "tshirt",
  poloshirt: "polo",
  man: "men",
  woman: "women",
  lady: "women",
  child: "kid",
  children: "kid",
  pant: "trouser",
  gray: "grey",
  sweater: "knitwear",
  jumper: "knitwear",
  shoe: "footwear",
  underwear: "innerwear",
  // Of sleeves.
  long: "full",
  shorts: "shorts",
};

const wordsIn = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f'’]/g, "")
    .replace(/\bt[-\s]+/g, "t")
    .replace(/\b(tee|polo|sweat)[-\s]+shirt/g, "$1shirt")
    .replace(/\bnavy blue\b/g, "navy")
    .split(/[^a-z0-9]+/)
    .filter(
      (word) => word && !["for", "in", "the", "and", "with", "of", "fit", "wear"].includes(word),
    );

/** One word for the singular and the plural, and for all that mean the same. */
function meaningOf(word: string) {
  const single = word
    .replace(/(?<=..)ies?$/, "y")
    .replace(/(?<=ss|sh|ch|x)es$/, "")
    .replace(/(?<=..[^s])s$/, "");
  return SAME[word] ?? SAME[single] ?? single;
}

const known = new WeakMap<Product, Set<string>>();

function wordsOf(product: Product): Set<string> {
  const held = known.get(product);
  if (held) return held;
  const { name, colour, fit, cut, cloth, department } = product;
  const { gender, group, name: where } = DEPARTMENTS[department];
  const { noun, type, occasion = "casual", sleeves = "" } = CUT_FACTS[cut];
  const kids = gender === "Boys" || gender === "Girls" ? "kids" : "";
  const text = [
    name,
    colour.name,
    colour.family.name,
    fit,
    noun,
    type,
    occasion,
    sleeves,
    gender,
    kids,
    group,
    // "Jackets & Sweaters" doesn't say which of them this is.
    where.includes("&") ? "" : where,
    cloth,
    CLOTH_FACTS[cloth].pattern,
    CLOTH_FACTS[cloth].material,
  ];
  const written = wordsIn(text.join(" "));
  const set = new Set([...written, ...written.map(meaningOf)]);
  known.set(product, set);
  return set;
}

/** Every word must be there. If nothing has them all, the last one may be half typed. */
export function findWords(products: Product[], text: string): Product[] {
  const asked = wordsIn(text).map(meaningOf);
  const last = asked.pop();
  if (!last) return [];
  const fitting = products.filter((product) => asked.every((word) => wordsOf(product).has(word)));
  const found = fitting.filter((product) => wordsOf(product).has(last));
  return found.length
    ? found
    : fitting.filter((product) => [...wordsOf(product)].some((word) => word.startsWith(last)));
}

/** Stores hold a part of what the brand sells, always the same part. */
const inStore = (product: Product, store: number) => (product.id * 31 + store * 17) % 5 < 2;

function scopeOf(query: Query): Product[] {
  const { brand, categoryId = -1, categoryName, searchWord, storeId } = query;
  const named = categoryName ? catalogue.category({ brand, linkRewrite: categoryName }) : undefined;
  const category = (categoryId > 0 && catalogue.category(categoryId)) || named;
  if (query.personal) {
    // The category may be another brand's: only its word counts.
    return catalogue.personal.filter(
      ({ personal, ...product }) =>
        product.brand === brand &&
        personal?.kind === query.personal &&
        (!category || personal?.list === category.linkRewrite),
    );
  }
  const unknown = categoryId > 0 || (categoryName && categoryName !== "allproducts");
  const scope = category?.products ?? (unknown && !searchWord ? [] : catalogue.byBrand(brand));
  const found = searchWord ? findWords(scope, searchWord) : scope;
  return storeId ? found.filter((product) => inStore(product, storeId)) : found;
}

/** One page of the products that fit, how many there are, and what they can be filtered by. */
export function search(query: Query) {
  const { fp = "", offset = 0, limit = 32 } = query;
  const scope = scopeOf(query);
  const filters = readFilters(fp);
  const found = filters.size ? scope.filter((product) => matches(product, filters)) : scope;
  const sorted = [...found].sort(sortOf(query));
  return {
    total: found.length,
    products: sorted.slice(offset, offset + limit),
    aggregations: countFacets(scope, filters),
  };
}
