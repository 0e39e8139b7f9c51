/*
 * Holds the measurements of the garments and turns them into CUTS, a table from a garment's name
 * to a function that draws it for a needle and a view. Shared bases are spread first and then
 * overridden, so the order inside a row decides which number wins. sewn binds the rows of a table
 * to the function that draws them; shoes and accessories have no measurements here and hand over
 * their own name instead. The types of the names are read off the finished table, so a new row
 * extends them by itself.
 */
import type { Needle, Piece } from "../drawing";
import { type AccessoryName, accessory } from "./accessories";
import { type BottomSpec, bottom } from "./bottoms";
import { type ShoeName, shoe } from "./footwear";
import { type BriefSpec, bra, brief, socks } from "./innerwear";
import { type JacketSpec, jacket } from "./jackets";
import { shirtRows } from "./madeToOrder";
import { folded, swatch } from "./props";
import type { View } from "./sewing";
import { type DressSpec, dress, type SkirtSpec, skirt } from "./skirts";
import { type TopSpec, top } from "./tops";

/**
 * The base for men's tops, in half widths around the middle line; a row that sets no seed of its
 * own keeps 3.
 */
const men = { seed: 3, shoulder: 98, chest: 104, waist: 99, hem: 104, bottom: 440 };
/**
 * sleeves treats a length above 200 as long, which gives the arm a slight bow and more folds; the
 * 82 of short falls well under that.
 */
const long = { length: 290, end: 19, stand: 8 };
const short = { length: 82, end: 31, stand: 24 };
/**
 * as const keeps cuff as the literal "shirt"; as a plain string it would not fit the choices in
 * TopSpec. The bases that hold only numbers don't need it.
 */
const shirtSleeve = { ...long, cuff: "shirt" } as const;
const ribSleeve = { ...long, cuff: "rib" } as const;
const knitted = {
  ...men,
  crumple: 0.35,
  heavy: true,
  hemline: "rib",
  sleeve: ribSleeve,
} as const;
/**
 * Has no hem or bottom, because dress works those out from the waist and the waistline; womenTop
 * adds them for tops that stand alone.
 */
const women = { seed: 21, shoulder: 84, chest: 86, waist: 72 };
const womenTop = { ...women, hem: 88, bottom: 400 };

/**
 * What a chosen fit changes in the men's base. Slim takes the chest from 104 to 94, which is 20
 * less across the body, while Regular brings only the sleeve and keeps the base widths.
 */
const SHIRT_FITS = {
  Slim: { shoulder: 93, chest: 94, waist: 76, hem: 86, sleeve: { ...shirtSleeve, end: 16 } },
  Regular: { sleeve: shirtSleeve },
  Relaxed: {
    shoulder: 106,
    chest: 118,
    waist: 121,
    hem: 125,
    crumple: 0.7,
    sleeve: { ...shirtSleeve, end: 22, stand: 10 },
  },
};

/**
 * Each row is a full TopSpec, and satisfies checks that while keeping the row names for CutName.
 * In the rows from shirtRows the fit is spread last, so its widths replace those of men. gilet
 * sets sleeve to undefined to take off the one that knitted brings: sleeves then returns nothing
 * and torso leaves out the armhole seams. A dip in a row replaces the one that goes with its neck,
 * as the 118 of cardigan does for the 72 of vee.
 */
export const TOPS = {
  shirt: {
    ...men,
    neck: "collar",
    hemline: "tail",
    front: "buttons",
    pocket: "chest",
    sleeve: shirtSleeve,
  },
  formalShirt: {
    ...men,
    seed: 6,
    waist: 94,
    crumple: 0.3,
    neck: "collar",
    hemline: "tail",
    front: "buttons",
    sleeve: shirtSleeve,
  },
  ...shirtRows<TopSpec>((leaves, fit) => ({
    ...men,
    crumple: 0.3,
    neck: "collar",
    leaves,
    hemline: "tail",
    front: "buttons",
    ...SHIRT_FITS[fit],
  })),
  bandShirt: {
    ...men,
    seed: 9,
    neck: "band",
    hemline: "tail",
    front: "buttons",
    sleeve: shirtSleeve,
  },
  utilityShirt: {
    ...men,
    seed: 10,
    neck: "collar",
    hemline: "tail",
    front: "buttons",
    pocket: "flaps",
    sleeve: shirtSleeve,
    heavy: true,
  },
  shortShirt: {
    ...men,
    seed: 12,
    neck: "collar",
    front: "buttons",
    pocket: "chest",
    sleeve: { ...short, length: 92 },
  },
  resortShirt: {
    ...men,
    seed: 14,
    neck: "camp",
    front: "buttons",
    sleeve: { ...short, length: 92, end: 34 },
  },
  tee: { ...men, seed: 5, neck: "crew", sleeve: short },
  veeTee: { ...men, seed: 7, neck: "vee", dip: 56, sleeve: short },
  longTee: { ...men, seed: 16, neck: "crew", sleeve: { ...long, end: 17 } },
  sunTee: { ...men, seed: 17, neck: "crew", sleeve: short, print: "sun" },
  peakTee: { ...men, seed: 18, neck: "crew", sleeve: short, print: "peaks" },
  blockTee: {
    ...men,
    seed: 19,
    neck: "crew",
    sleeve: { ...short, length: 92, end: 34 },
    print: "blocks",
  },
  polo: { ...men, seed: 20, neck: "polo", front: "halfButtons", sleeve: { ...short, cuff: "rib" } },
  vest: { ...men, seed: 22, shoulder: 70, chest: 92, waist: 90, hem: 94, neck: "scoop", dip: 62 },
  sweatshirt: { ...knitted, seed: 23, neck: "crew", print: "college" },
  hoodie: { ...knitted, seed: 24, neck: "hood", pocket: "kangaroo" },
  jumper: { ...knitted, seed: 25, neck: "crew" },
  cableJumper: { ...knitted, seed: 26, neck: "crew", surface: "cables", crumple: 0.2 },
  veeJumper: { ...knitted, seed: 27, neck: "vee" },
  rollNeck: { ...knitted, seed: 28, neck: "turtle" },
  halfZip: { ...knitted, seed: 29, neck: "stand", front: "halfZip" },
  cardigan: { ...knitted, seed: 30, neck: "vee", dip: 118, front: "buttons", pocket: "hip" },
  bomber: { ...knitted, seed: 31, neck: "stand", front: "zip", pocket: "welt" },
  puffer: {
    ...knitted,
    seed: 32,
    neck: "stand",
    front: "zip",
    surface: "quilted",
    crumple: 0.5,
    chest: 110,
    waist: 108,
    hem: 108,
  },
  gilet: {
    ...knitted,
    seed: 33,
    neck: "stand",
    front: "zip",
    surface: "quilted",
    crumple: 0.5,
    sleeve: undefined,
    shoulder: 84,
  },
  trucker: {
    ...men,
    seed: 34,
    bottom: 400,
    hem: 96,
    neck: "collar",
    front: "buttons",
    pocket: "flaps",
    heavy: true,
    sleeve: shirtSleeve,
    crumple: 0.8,
  },
  waistcoat: {
    ...men,
    seed: 35,
    shoulder: 66,
    chest: 94,
    waist: 86,
    hem: 92,
    bottom: 380,
    neck: "vee",
    dip: 124,
    front: "buttons",
    pocket: "welt",
    crumple: 0.15,
    heavy: true,
  },
  nehru: {
    ...men,
    seed: 36,
    shoulder: 74,
    chest: 94,
    waist: 86,
    hem: 94,
    bottom: 420,
    neck: "band",
    front: "buttons",
    pocket: "welt",
    crumple: 0.15,
    heavy: true,
  },
  bandhgala: {
    ...men,
    seed: 37,
    shoulder: 101,
    waist: 94,
    bottom: 450,
    neck: "band",
    front: "buttons",
    pocket: "welt",
    crumple: 0.15,
    heavy: true,
    sleeve: { ...long, end: 24, cuff: "jacket" },
  },
  kurta: {
    ...men,
    seed: 38,
    bottom: 560,
    hem: 116,
    neck: "band",
    front: "halfButtons",
    pocket: "chest",
    sleeve: { ...long, end: 24 },
  },
  womenShirt: {
    ...womenTop,
    seed: 39,
    hemline: "tail",
    neck: "collar",
    front: "buttons",
    sleeve: { ...long, length: 270, end: 17, cuff: "shirt" },
  },
  womenTee: { ...womenTop, seed: 40, neck: "crew", sleeve: { ...short, length: 66, end: 27 } },
  blouse: {
    ...womenTop,
    seed: 41,
    waist: 80,
    neck: "vee",
    dip: 60,
    sleeve: { length: 200, end: 18, stand: 12, puff: 13, cuff: "shirt" },
  },
  boatTop: { ...womenTop, seed: 42, neck: "boat", sleeve: { length: 180, end: 22, stand: 10 } },
  camisole: { ...womenTop, seed: 43, shoulder: 50, chest: 80, neck: "vee", dip: 78, waist: 74 },
  tunic: {
    ...womenTop,
    seed: 44,
    bottom: 480,
    waist: 82,
    hem: 86,
    neck: "vee",
    dip: 50,
    sleeve: { length: 190, end: 26, stand: 10 },
  },
  womenKurta: {
    ...womenTop,
    seed: 45,
    bottom: 590,
    waist: 80,
    hem: 112,
    neck: "band",
    front: "halfButtons",
    sleeve: { length: 200, end: 23, stand: 9 },
  },
  womenJumper: {
    ...womenTop,
    seed: 46,
    shoulder: 92,
    chest: 96,
    waist: 94,
    hem: 94,
    crumple: 0.3,
    heavy: true,
    hemline: "rib",
    neck: "crew",
    surface: "cables",
    sleeve: { ...ribSleeve, length: 280 },
  },
  womenBomber: {
    ...womenTop,
    seed: 47,
    shoulder: 90,
    chest: 94,
    waist: 90,
    hem: 90,
    bottom: 380,
    heavy: true,
    hemline: "rib",
    neck: "stand",
    front: "zip",
    pocket: "welt",
    sleeve: { ...ribSleeve, length: 270 },
  },
} satisfies Record<string, TopSpec>;

/**
 * The base for everything in BOTTOMS; a row that sets no seed keeps 11.
 */
const legs = { seed: 11, waist: 80, hip: 91, knee: 36, hem: 30, length: 470, stance: 56 };

/**
 * Rows state just what differs from legs. shorts, for one, cuts the length from 470 to 250 and
 * sets knee and hem both to 50, so the two widths agree.
 */
const BOTTOMS = {
  trousers: { ...legs, band: "belted", pockets: "slant", crease: true, crumple: 0.3 },
  jeans: {
    ...legs,
    knee: 35,
    hem: 29,
    band: "belted",
    pockets: "jeans",
    faded: true,
    crumple: 0.8,
  },
  joggers: {
    ...legs,
    hip: 98,
    knee: 40,
    hem: 24,
    length: 440,
    band: "drawstring",
    end: "rib",
    pockets: "slant",
  },
  shorts: {
    ...legs,
    hip: 96,
    knee: 50,
    hem: 50,
    length: 250,
    stance: 60,
    band: "belted",
    pockets: "slant",
  },
  chinos: { ...legs, seed: 13, knee: 38, hem: 31, band: "belted", pockets: "slant", crumple: 0.7 },
  skinnyJeans: {
    ...legs,
    seed: 15,
    waist: 72,
    hip: 90,
    knee: 30,
    hem: 23,
    stance: 50,
    band: "belted",
    pockets: "jeans",
    faded: true,
    crumple: 0.6,
  },
  wideJeans: {
    ...legs,
    seed: 17,
    waist: 70,
    hip: 94,
    knee: 48,
    hem: 52,
    stance: 62,
    band: "belted",
    pockets: "jeans",
    faded: true,
    crumple: 0.8,
  },
  leggings: {
    ...legs,
    seed: 19,
    waist: 68,
    hip: 86,
    knee: 28,
    hem: 19,
    stance: 46,
    band: "plain",
    crumple: 0.2,
  },
  pyjamas: {
    ...legs,
    seed: 21,
    hip: 102,
    knee: 48,
    hem: 46,
    stance: 60,
    band: "drawstring",
    crumple: 0.8,
    flowing: true,
  },
  sportShorts: {
    ...legs,
    seed: 23,
    hip: 100,
    knee: 53,
    hem: 54,
    length: 222,
    stance: 62,
    band: "drawstring",
    crumple: 0.6,
  },
  cargo: { ...legs, knee: 44, hem: 38, band: "belted", pockets: "cargo", crumple: 0.9 },
  palazzo: {
    ...legs,
    waist: 70,
    hip: 92,
    knee: 54,
    hem: 72,
    stance: 76,
    band: "plain",
    flowing: true,
  },
} satisfies Record<string, BottomSpec>;

/**
 * sewn passes no height, so these hang from the default 90, and the sides of skirt end at 90 + 300
 * = 390. That row also leaves out from: at the default 0.12 its folds begin 36 below the waist,
 * while the pleats start at the waist with from at 0.
 */
const SKIRTS = {
  skirt: { seed: 4, waist: 68, hip: 104, hem: 150, length: 300, flutes: 4, depth: 9 },
  pleatedSkirt: {
    seed: 4,
    waist: 68,
    hip: 98,
    hem: 136,
    length: 340,
    flutes: 13,
    depth: 4,
    from: 0,
    pleated: true,
  },
  pencilSkirt: {
    seed: 4,
    waist: 68,
    hip: 88,
    hem: 78,
    length: 290,
    flutes: 1,
    depth: 2,
    slit: true,
  },
} satisfies Record<string, SkirtSpec>;

/**
 * The waist and seed come from the bodice, so the skirt rows leave them out. maxiDress joins at 86
 * + 168 = 254, so its tiers begin at 254 + 0.36 * 400 = 398 and 254 + 0.68 * 400 = 526 at the
 * sides. It names no belt and gets the plain seam.
 */
const DRESSES = {
  dress: {
    bodice: { ...women, neck: "scoop" },
    waistline: 178,
    belt: "tie",
    skirt: { hip: 110, hem: 158, length: 270, flutes: 4, depth: 9, from: 0 },
  },
  shirtDress: {
    bodice: {
      ...women,
      shoulder: 88,
      neck: "collar",
      front: "buttons",
      sleeve: { length: 150, end: 25, stand: 12 },
    },
    waistline: 186,
    belt: "leather",
    skirt: { hip: 102, hem: 130, length: 280, flutes: 3, depth: 6, from: 0 },
  },
  maxiDress: {
    bodice: { ...women, neck: "vee", sleeve: { length: 80, end: 30, stand: 24, puff: 9 } },
    waistline: 168,
    skirt: { hip: 108, hem: 170, length: 400, flutes: 6, depth: 7, from: 0, tiers: [0.36, 0.68] },
  },
} satisfies Record<string, DressSpec>;

/**
 * The base of all rows in JACKETS. As with the sleeves above, as const is there for the cuff,
 * which must stay the literal "jacket".
 */
const tailored = {
  ...men,
  seed: 8,
  shoulder: 102,
  chest: 104,
  waist: 94,
  hem: 102,
  bottom: 452,
  crumple: 0.2,
  heavy: true,
  sleeve: { length: 300, end: 24, stand: 7, cuff: "jacket" },
  button: 168,
  buttons: 2,
} as const;

/**
 * blazer is the base itself, not a copy, so a change to tailored reaches every row that doesn't
 * override the field. overcoat moves the bottom from 452 down to 560 and widens waist and hem with
 * it.
 */
const JACKETS = {
  blazer: tailored,
  suit: { ...tailored, under: "tie" },
  doubleBlazer: { ...tailored, double: true, lapel: "peak", button: 176, under: "shirt" },
  tuxedo: { ...tailored, lapel: "shawl", buttons: 1, button: 186, under: "shirt" },
  overcoat: {
    ...tailored,
    bottom: 560,
    hem: 112,
    waist: 104,
    button: 150,
    buttons: 3,
    under: "tee",
  },
} satisfies Record<string, JacketSpec>;

/**
 * brief and panty have the same leg and differ by plain alone.
 */
const BRIEFS = {
  brief: { leg: -1 },
  trunk: { leg: 26 },
  boxers: { leg: 64, loose: true },
  panty: { leg: -1, plain: true },
} satisfies Record<string, BriefSpec>;

/**
 * Maps each name to itself, so same("boot") gives { boot: "boot" } and sewn can pass the name on
 * as the spec. The cast is needed because Object.fromEntries forgets which keys it was given.
 */
const same = <K extends string>(...names: K[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Record<K, K>;

/**
 * The shape that sewn gives to all its entries, whatever spec lies behind them.
 */
type Cut = (n: Needle, view: View) => Piece[];

/**
 * Wraps each spec in a function that remembers it. Nothing is drawn while the table is built: sew
 * runs when a cut is called, and again on each further call. The type of the keys is lost on the
 * way through Object.entries and is put back by the cast.
 */
const sewn = <K extends string, S>(
  specs: Record<K, S>,
  sew: (spec: S, n: Needle, view: View) => Piece[],
) =>
  Object.fromEntries(
    Object.entries(specs).map(([name, spec]) => [
      name,
      (n: Needle, view: View) => sew(spec as S, n, view),
    ]),
  ) as Record<K, Cut>;

/**
 * CUTS.dress(n, "front") runs dress(DRESSES.dress, n, "front"), and CUTS.boot passes "boot" to
 * shoe in the same way. The tables are spread into one object, so a name must be unique across all
 * of them; a later one would silently replace an earlier one. The type arguments widen the rows to
 * the spec type, so that one drawing function fits them all. bra, socks, folded and swatch take no
 * spec from here and go in as they are.
 */
export const CUTS = {
  ...sewn<keyof typeof TOPS, TopSpec>(TOPS, top),
  ...sewn<keyof typeof BOTTOMS, BottomSpec>(BOTTOMS, bottom),
  ...sewn<keyof typeof SKIRTS, SkirtSpec>(SKIRTS, skirt),
  ...sewn<keyof typeof DRESSES, DressSpec>(DRESSES, dress),
  ...sewn<keyof typeof JACKETS, JacketSpec>(JACKETS, jacket),
  ...sewn<keyof typeof BRIEFS, BriefSpec>(BRIEFS, brief),
  ...sewn<ShoeName, ShoeName>(
    same("sneaker", "runner", "derby", "loafer", "boot", "heel", "sandal"),
    shoe,
  ),
  ...sewn<AccessoryName, AccessoryName>(
    same(
      "belt",
      "tote",
      "handbag",
      "backpack",
      "wallet",
      "tie",
      "cap",
      "watch",
      "glasses",
      "scarf",
    ),
    accessory,
  ),
  bra,
  socks,
  folded,
  swatch,
};
/**
 * Follows the keys of CUTS, so renaming a row breaks the build wherever the old name is still
 * typed as a CutName.
 */
export type CutName = keyof typeof CUTS;
/** What can be sold: all but the props. */
export type WearName = Exclude<CutName, "folded" | "swatch">;
