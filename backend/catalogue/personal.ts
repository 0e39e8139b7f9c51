/*
 * Expands small tables of cuts, cloths and colours into the products made for one shopper:
 * monogrammed wear, custom shirts and custom jeans. Table rows first become drafts, and
 * `personalProducts` then gives the drafts ids, names, prices and stock for one brand. The custom
 * drafts are worked out once on load and shared by the brands, while monogram drafts are picked by
 * brand. Ids, discounts, ages and stock follow from a draft's position, so a row inserted or moved
 * in a table changes the products after it.
 */
import type { BrandKey, ShopId } from "../../app/config/brandKeys";
import type { ClothName } from "../pictures/cloths";
import { FITS, SHIRT_CUTS } from "../pictures/cuts/madeToOrder";
import type { WearName } from "../pictures/cuts/table";
import type { DenimPattern } from "../pictures/personal/denimArt";
import { DEPARTMENTS, type DepartmentKey, type Look, RANGES, SIZES } from "./assortment";
import type { Product } from "./catalogue";
import { COLOURS, type ColourName } from "./colours";
import { CLOTH_FACTS, CUT_FACTS } from "./wear";

/** The lists of what is made for one shopper, by the word in their address. */
export const PERSONAL_LISTS = {
  "men-shirts": { name: "Shirts", department: "men-shirts" },
  "men-t-shirts": { name: "T-Shirts", department: "men-tshirts" },
  "women-shirts": { name: "Women's Shirts", department: "women-tops" },
  "women-t-shirts": { name: "Women's T-Shirts", department: "women-tops" },
  "boys-shirts": { name: "Boys' Shirts", department: "boys-clothing" },
  "boys-t-shirts": { name: "Boys' T-Shirts", department: "boys-clothing" },
  "girls-t-shirts": { name: "Girls' T-Shirts", department: "girls-clothing" },
  "men-formal-shirts": { name: "Formal Shirts", department: "men-shirts" },
  "women-jeans": { name: "Jeans", department: "women-jeans" },
} as const satisfies Record<string, { name: string; department: DepartmentKey }>;
type ListName = keyof typeof PERSONAL_LISTS;

/** How a product becomes the shopper's own. No ordinary list holds such a product. */
export interface Personal {
  kind: "MONOGRAM" | "CUSTOM SELECTION";
  list: ListName;
  /** What custom jeans are adorned with. */
  pattern?: DenimPattern;
}

/** The colours that a monogram is stitched in. */
export const THREADS = {
  Navy: "#1d2c5b",
  Maroon: "#7a1f30",
  Green: "#1f6045",
  Black: "#1b1b1d",
  Gold: "#d4a93c",
  White: "#f7f5ef",
} as const;

const FOR_MEN: [ListName, Look[]][] = [
  [
    "men-shirts",
    [
      ["formalShirt", "oxford", "White", "Sky", "Pink", "Lavender"],
      ["shirt", "linen", "Ecru", "Sage", "Navy"],
      ["formalShirt", "herringbone", "Light Grey", "Mint", "Black"],
    ],
  ],
  [
    "men-t-shirts",
    [
      ["polo", "pique", "White", "Navy", "Sky", "Bottle Green"],
      ["tee", "plain", "Ivory", "Black", "Sage", "Maroon"],
    ],
  ],
];

/**
 * A brand without an entry here gets no custom shirts either, as `personalProducts` returns early
 * for it.
 */
const MONOGRAMMED: Partial<Record<BrandKey, [ListName, Look[]][]>> = {
  gr: FOR_MEN,
  dv: FOR_MEN,
  bn: [
    ...FOR_MEN,
    ["women-shirts", [["womenShirt", "oxford", "White", "Sky", "Pink"]]],
    ["women-t-shirts", [["womenTee", "plain", "Ivory", "Lavender", "Navy"]]],
  ],
  nq: [
    ...FOR_MEN,
    ["boys-shirts", [["shirt", "oxford", "White", "Sky"]]],
    ["boys-t-shirts", [["polo", "pique", "Yellow", "Red", "Navy"]]],
    ["girls-t-shirts", [["womenTee", "plain", "Pink", "Mint", "Lemon"]]],
  ],
};

/**
 * The row number decides in `customShirts` which cuts drop out. Row 1, Sky, loses those at 3, 7,
 * 11 and so on, where (at + 1) % 4 is 0; row 2, Mid Blue, loses the block 3 to 5, where at / 3
 * rounds down to 1. White must stay in row 0 to keep every cut.
 */
const SHIRT_CLOTHS: [ColourName, ClothName][] = [
  ["White", "oxford"],
  ["Sky", "oxford"],
  ["Mid Blue", "oxford"],
  ["Pink", "oxford"],
  ["Light Grey", "herringbone"],
  ["Navy", "plain"],
];

const JEANS: [ColourName, WearName, DenimPattern][] = [
  ["Indigo", "skinnyJeans", "Paint Splash"],
  ["Mid Blue", "jeans", "Ripped"],
  ["Light Wash", "wideJeans", "Floral Embroidery"],
  ["Black", "skinnyJeans", "Star Studs"],
  ["Grey", "jeans", "Patchwork"],
];

/** One product; those that share `design` are colours of each other. */
type Draft = Pick<Product, "cut" | "cloth" | "fit"> & {
  shade: ColourName;
  personal: Personal;
  design?: Look;
};

/**
 * Gives one draft for each shade of each look, so `FOR_MEN` alone makes 10 shirts and 8 T-shirts.
 */
const monogrammed = (brand: BrandKey): Draft[] =>
  (MONOGRAMMED[brand] ?? []).flatMap(([list, looks]) =>
    looks.flatMap((design) => {
      const [cut, cloth, ...shades] = design;
      const personal = { kind: "MONOGRAM", list } as const;
      // The drafts of one look carry the very same `design` array, which is how `personalProducts`
      // finds sibling colours later; a copy would break the match.
      return shades.map((shade) => ({ cut, cloth, shade, fit: "Regular", personal, design }));
    }),
  );

/** White comes in everything; the other colours lack a collar or some fits, so that choices narrow. */
const customShirts = SHIRT_CLOTHS.flatMap(([shade, cloth], row) =>
  SHIRT_CUTS.filter(
    (_, at) => !row || (row % 2 ? (at + row) % 4 !== 0 : Math.floor(at / 3) !== row / 2),
  ).map(
    ({ cut, fit }): Draft => ({
      cut,
      cloth,
      shade,
      fit: FITS[fit],
      personal: { kind: "CUSTOM SELECTION", list: "men-formal-shirts" },
    }),
  ),
);

const customJeans = JEANS.map(
  ([shade, cut, pattern]): Draft => ({
    cut,
    cloth: "denim",
    shade,
    fit: CUT_FACTS[cut].fits?.[0] ?? "Regular",
    personal: { kind: "CUSTOM SELECTION", list: "women-jeans", pattern },
  }),
);

/** A brand's monogram products from `firstId` on, its custom shirts 100 and its jeans 200 further. */
export function personalProducts(brand: BrandKey, shopId: ShopId, firstId: number): Product[] {
  if (!MONOGRAMMED[brand]) return [];
  // The order fixes the id blocks: with `firstId` 5000, monograms start at 5000, shirts at 5100
  // and jeans at 5200. A block must stay within 100 drafts, or its ids run into the next.
  const ranges = [monogrammed(brand), customShirts, brand === "bn" ? customJeans : []];
  return ranges.flatMap((drafts, range) =>
    drafts.map(({ cut, cloth, shade, fit, personal, design }, at) => {
      const first = firstId + range * 100;
      const id = first + at;
      const { department } = PERSONAL_LISTS[personal.list];
      // A base price of 1000 in a range with factor 1 becomes 1300 with the 30% surcharge, and
      // 1299 on the label.
      const { price, sizes } = DEPARTMENTS[department];
      // Missing patterns and empty cloth words are filtered out of the name, which gives "Custom
      // Ripped Straight Jeans" for denim.
      const word = personal.kind === "MONOGRAM" ? "Monogram" : "Custom";
      // Compares by identity. Custom drafts have no `design` and would all match one another,
      // which is why `colours` falls back to the product's own id.
      const siblings = drafts.flatMap((other, i) => (other.design === design ? [first + i] : []));
      return {
        id,
        brand,
        shopId,
        department,
        name: [word, personal.pattern, CLOTH_FACTS[cloth].word, CUT_FACTS[cut].noun]
          .filter(Boolean)
          .join(" "),
        cut,
        cloth,
        colour: COLOURS[shade],
        fit,
        price: Math.round((price * RANGES[brand].price * 1.3) / 100) * 100 - 1,
        discount: at % 3 === 1 ? 15 : 0,
        age: 30 + at,
        sold15: 5,
        sold60: 20,
        stock: SIZES[sizes].map((_, size) => ((at + size) % 7 === 5 ? 0 : 25)),
        colours: design ? siblings : [id],
        personal,
      };
    }),
  );
}
