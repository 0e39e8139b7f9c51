/*
 * Generates the products and categories of the brands once, when the module loads, and keeps them
 * in memory behind a few lookups. `build` walks the brands in order: `makeDepartment` rolls the
 * products of a department, `categoriesOf` sorts them into categories, and personalised products
 * are added apart, with categories of their own. Categories hold the same product objects that
 * `all` and `byId` give out, so a change to one shows in each. Ids follow from position, so the
 * order of brands and departments matters.
 */
import { BRANDS, type BrandKey, type ShopId } from "../../app/config/brandKeys";
import type { ClothName } from "../pictures/cloths";
import type { WearName } from "../pictures/cuts/table";
import { DEPARTMENTS, type DepartmentKey, type Look, RANGES, SIZES } from "./assortment";
import { COLOURS, type Colour, type ColourName } from "./colours";
import { PERSONAL_LISTS, type Personal, personalProducts } from "./personal";
import { CLOTH_FACTS, CUT_FACTS } from "./wear";

/**
 * Also shifts the choice of looks and sets the hundred that a brand's category ids fall in, so two
 * brands must not share a number.
 */
const SHOPS: Record<BrandKey, ShopId> = {
  bn: 2,
  tlm: 15,
  znr: 16,
  dv: 3,
  nq: 5,
  klv: 32,
  ql: 12,
  gr: 6,
};
const INNERWEAR_SHOP = 17;

/** A product in one colour; its other colours are products of their own. */
export interface Product {
  id: number;
  brand: BrandKey;
  shopId: ShopId | typeof INNERWEAR_SHOP;
  department: DepartmentKey;
  name: string;
  cut: WearName;
  cloth: ClothName;
  colour: Colour;
  fit: string;
  /** List price in rupees, and percent off (0 for none). */
  price: number;
  discount: number;
  /** Days since it was published. */
  age: number;
  sold15: number;
  sold60: number;
  /** Pieces of each of the department's sizes. */
  stock: number[];
  /** Every colour of the design, this one included. */
  colours: number[];
  personal?: Personal;
}

export interface Category {
  id: number;
  brand: BrandKey;
  linkRewrite: string;
  name: string;
  department?: DepartmentKey;
  parent?: string;
  products: Product[];
}

/** New arrivals and sale have fixed ids, which links and filters of the app know. */
const FIXED: Record<BrandKey, { "new-arrivals": number; sale: number }> = {
  bn: { "new-arrivals": 457, sale: 464 },
  tlm: { "new-arrivals": 8082, sale: 3131 },
  znr: { "new-arrivals": 2799, sale: 2800 },
  dv: { "new-arrivals": 458, sale: 465 },
  nq: { "new-arrivals": 460, sale: 467 },
  klv: { "new-arrivals": 9222, sale: 9223 },
  ql: { "new-arrivals": 1378, sale: 1381 },
  gr: { "new-arrivals": 461, sale: 468 },
};

/** Random numbers that are the same at every start. */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    // `>>> 0` makes the number unsigned, so the division by 2^32 gives at least 0 and less than 1,
    // as `pick` needs.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/**
 * Repeats act as weights: 4 of the 14 entries are 0, and 8 are high enough for the sale category.
 */
const DISCOUNTS = [0, 0, 0, 0, 10, 15, 20, 20, 25, 30, 30, 40, 50, 50];
const DEFAULT_FITS = ["Slim", "Regular", "Relaxed"];

/**
 * `at` must be at least 0 and below 1, and the list not empty, because the cast hides an undefined
 * result. With the 14 discounts, 0.5 gives index 7, which is 20.
 */
const pick = <T>(list: readonly T[], at: number) => list[Math.floor(at * list.length)] as T;

function makeDepartment(brand: BrandKey, key: DepartmentKey, count: number, firstId: number) {
  const {
    looks,
    gender,
    sizes,
    price: usual,
  }: (typeof DEPARTMENTS)[DepartmentKey] = DEPARTMENTS[key];
  const range = RANGES[brand];
  // The first id is the seed, so moving a department's block of ids changes its products. An added
  // or removed `roll` call changes what is rolled after it.
  const roll = dice(firstId);
  const innerwear = key.endsWith("innerwear");
  const products: Product[] = [];
  // Ends because a design adds at least one product, so each look must name at least one colour.
  for (let design = 0; products.length < count; design++) {
    // Steps of the golden ratio spread the designs evenly over the looks without a roll. For `bn`
    // the positions are 0.26, 0.878, then 1.496 - 1 = 0.496.
    const [cut, cloth, ...made] = pick<Look>(looks, (design * 0.618034 + SHOPS[brand] * 0.13) % 1);
    const liked = (name: ColourName) => Number(!range.colours.includes(name)) + roll() * 1.6;
    // Low scores come first, and a colour outside the brand's range starts at 1 instead of 0.
    // Scores are rolled before the sort, since a comparator that rolled would contradict itself
    // and use up an unpredictable number of rolls.
    const order = new Map(made.map((name) => [name, liked(name)]));
    const shades = [...made]
      .sort((a, b) => (order.get(a) ?? 0) - (order.get(b) ?? 0))
      .slice(0, Math.min(1 + Math.floor(roll() * 5), count - products.length));
    const facts = CUT_FACTS[cut];
    const fit = pick(facts.fits ?? DEFAULT_FITS, roll());
    const name = [pick(range.lines, roll()), CLOTH_FACTS[cloth].word, facts.noun]
      .filter(Boolean)
      .join(" ");
    // Ends in 99 and is never below 199. With a usual price of 1000, a range factor of 1 and a
    // roll of 0.5, 1075 rounds to 1100 and gives 1099.
    const price = Math.max(
      199,
      Math.round((usual * range.price * (0.7 + roll() * 0.75)) / 100) * 100 - 1,
    );
    // The power favours recent designs: a roll of 0.5 gives 148 days, not 210. All colours of a
    // design share the result.
    const age = Math.floor(roll() ** 1.5 * 420);
    const popular = roll() ** 4;
    const first = firstId + products.length;
    // Worked out before the first push, while `first` still matches the position in `products`.
    // The colours of the design all get this same array.
    const colours = shades.map((_, i) => first + i);
    for (const [i, shade] of shades.entries()) {
      const scarce = roll() < 0.12;
      // Products younger than 25 days are never reduced, and skip that roll. A scarce colour has
      // each size sold out with a chance of 0.6 and otherwise holds up to 4 pieces; for others it
      // is 0.12 and up to 60.
      products.push({
        id: first + i,
        brand,
        shopId: innerwear ? INNERWEAR_SHOP : SHOPS[brand],
        department: key,
        name: gender === "Women" || gender === "Girls" ? name.replace("Fitted ", "") : name,
        cut,
        cloth,
        colour: COLOURS[shade],
        fit,
        price,
        discount: age < 25 ? 0 : pick(DISCOUNTS, roll()),
        age,
        sold15: Math.floor(popular * 40 * roll()),
        sold60: Math.floor(popular * 180 * roll()),
        stock: SIZES[sizes].map(() =>
          roll() < (scarce ? 0.6 : 0.12) ? 0 : Math.ceil(roll() ** 2 * (scarce ? 4 : 60)),
        ),
        colours,
      });
    }
  }
  return products;
}

/**
 * The position here becomes part of the category id, and a department takes the first group that
 * accepts it as its parent, so reordering changes both.
 */
const CATEGORY_GROUPS: [string, string, (key: DepartmentKey) => boolean][] = [
  [
    "men",
    "Men",
    (key) => DEPARTMENTS[key].gender === "Men" && DEPARTMENTS[key].group !== "Innerwear",
  ],
  [
    "women",
    "Women",
    (key) => DEPARTMENTS[key].gender === "Women" && DEPARTMENTS[key].group !== "Innerwear",
  ],
  ["kids", "Kids", (key) => key === "boys-clothing" || key === "girls-clothing"],
  ["footwear", "Footwear", (key) => DEPARTMENTS[key].group === "Footwear"],
  ["accessories", "Accessories", (key) => DEPARTMENTS[key].group === "Accessories"],
  ["innerwear", "Innerwear", (key) => DEPARTMENTS[key].group === "Innerwear"],
];

/**
 * Gives each shop a hundred ids: groups from 0, departments from 20, the collection at 70 and
 * personalised categories from 80. For `bn`, shop 2, "men" is 10200 and the first department
 * 10220. More than 50 departments would run into the collection's id.
 */
function categoriesOf(brand: BrandKey, products: Product[]): Category[] {
  const shop = SHOPS[brand];
  const keys = Object.keys(DEPARTMENTS) as DepartmentKey[];
  const groups = CATEGORY_GROUPS.map(([linkRewrite, name, holds], i) => ({
    id: 10_000 + shop * 100 + i,
    brand,
    linkRewrite,
    name,
    products: products.filter(({ department }) => holds(department)),
  }));
  const departments = keys.map((key, i) => ({
    id: 10_000 + shop * 100 + 20 + i,
    brand,
    linkRewrite: key as string,
    name: DEPARTMENTS[key].name,
    department: key,
    parent: CATEGORY_GROUPS.find(([, , holds]) => holds(key))?.[0],
    products: products.filter(({ department }) => department === key),
  }));
  const special = [
    {
      linkRewrite: "new-arrivals",
      name: "New Arrivals",
      products: products.filter(({ age }) => age < 60),
    },
    {
      linkRewrite: "sale",
      name: "Sale",
      products: products.filter(({ discount }) => discount >= 20),
    },
  ].map((category) => ({ ...category, brand, id: FIXED[brand][category.linkRewrite as "sale"] }));
  const cricket = {
    id: 10_000 + shop * 100 + 70,
    brand,
    linkRewrite: "halvik-league-collection",
    name: "Halvik League Collection",
    products: products.filter(
      ({ department }) => brand === "nq" && ["men-polos", "men-knitwear"].includes(department),
    ),
  };
  // Ids are set before empty categories drop out, so a brand without some department has a gap in
  // its ids and the others stay put.
  return [...groups, ...departments, ...special, cricket].filter(
    (category) => category.products.length,
  );
}

/** The categories of personalised products. They list none: a search for that kind of product finds them. */
const personalCategories = (brand: BrandKey, products: Product[]): Category[] =>
  Object.entries(PERSONAL_LISTS).flatMap(([linkRewrite, list], i) =>
    products.some(({ personal }) => personal?.list === linkRewrite)
      ? [{ id: 10_000 + SHOPS[brand] * 100 + 80 + i, brand, linkRewrite, ...list, products: [] }]
      : [],
  );

function build() {
  const byBrand = {} as Record<BrandKey, Product[]>;
  const categories: Category[] = [];
  const personal: Product[] = [];
  const unlisted: Category[] = [];
  for (const [at, brand] of BRANDS.entries()) {
    const stock = Object.entries(RANGES[brand].stock) as [DepartmentKey, number][];
    let id = (at + 1) * 100_000 + 1001;
    byBrand[brand] = stock.flatMap(([key, count]) => {
      const products = makeDepartment(brand, key, count, id);
      // Moves on by whole thousands, so 2300 products take up 3000 ids. A brand has room for 89
      // such blocks before its personalised products begin at 90,001.
      id += Math.ceil(count / 1000) * 1000;
      return products;
    });
    categories.push(...categoriesOf(brand, byBrand[brand]));
    const own = personalProducts(brand, SHOPS[brand], (at + 1) * 100_000 + 90_001);
    personal.push(...own);
    unlisted.push(...personalCategories(brand, own));
  }
  const all = Object.values(byBrand).flat();
  // Lets `category` find the personalised categories too, although `categories` leaves them out.
  const known = [...categories, ...unlisted];
  const ids = new Map([...all, ...personal].map((product) => [product.id, product]));
  return {
    all,
    /** Monogram products, custom shirts and jeans. They are not among `all`. */
    personal,
    categories,
    byBrand: (brand: BrandKey) => byBrand[brand],
    byId: (id: number | string) => ids.get(Number(id)),
    /** By its id, or by its brand and the word in its address. */
    category: (which: number | { brand: BrandKey; linkRewrite: string }) =>
      known.find((category) =>
        typeof which === "number"
          ? category.id === which
          : category.brand === which.brand && category.linkRewrite === which.linkRewrite,
      ),
  };
}

/** Everything that the eight brands sell, the same at every start. */
export const catalogue = build();
