/*
 * Decides which garments a scene shows, either as whole outfits or as variants of a single cut.
 * The tables for men, women and children hold outfits by name, and `WARDROBES` lists for each
 * brand the names it may use. `outfitsFor` looks these up, while `variantsOf` gathers its garments
 * from the catalogue. Both turn their list round by the seed, so the same seed gives the same
 * choice, and both pass each item through `garment`, which swaps the colour's name for its hex
 * value.
 */
import type { BrandKey } from "../../../app/config/brandKeys";
import { DEPARTMENTS, type Look, RANGES } from "../../catalogue/assortment";
import { COLOURS, type ColourName } from "../../catalogue/colours";
import type { ClothName } from "../cloths";
import type { WearName } from "../cuts/table";
import type { Garment } from "../garmentPicture";

/**
 * Either a group of people, served by `outfitsFor`, or a single cut, served by `variantsOf`.
 */
export type Subject = "men" | "women" | "kids" | WearName;

/**
 * Cut, cloth and colour, in this order; `garment` takes them apart by position.
 */
type Item = readonly [WearName, ClothName, ColourName];
/**
 * The order is also the order of drawing: a top comes after the legs so that it covers their
 * waistband. The `cloth` scene relies on it too, taking the last piece but one.
 */
type Outfit = readonly Item[];

/** Clothes that are worn together: legs or dress first, shoes last. */
const MEN = {
  office: [
    ["trousers", "plain", "Charcoal"],
    ["formalShirt", "plain", "Sky"],
    ["derby", "leather", "Black"],
  ],
  navySuit: [
    ["trousers", "plain", "Navy"],
    ["suit", "plain", "Navy"],
    ["derby", "leather", "Brown"],
  ],
  greySuit: [
    ["trousers", "plain", "Slate"],
    ["doubleBlazer", "plain", "Slate"],
    ["loafer", "leather", "Black"],
  ],
  weekend: [
    ["chinos", "plain", "Sand"],
    ["shirt", "linen", "White"],
    ["loafer", "suede", "Tan"],
  ],
  stripes: [
    ["chinos", "plain", "Navy"],
    ["shirt", "bengal", "Blue"],
    ["sneaker", "leather", "White"],
  ],
  coast: [
    ["shorts", "plain", "Stone"],
    ["resortShirt", "tropical", "Ivory"],
    ["sneaker", "leather", "White"],
  ],
  breton: [
    ["chinos", "linen", "White"],
    ["tee", "breton", "Navy"],
    ["loafer", "suede", "Navy"],
  ],
  blazer: [
    ["chinos", "plain", "Beige"],
    ["blazer", "plain", "Navy"],
    ["loafer", "leather", "Brown"],
  ],
  tuxedo: [
    ["trousers", "plain", "Black"],
    ["tuxedo", "satin", "Jet"],
    ["derby", "leather", "Black"],
  ],
  wineTuxedo: [
    ["trousers", "plain", "Black"],
    ["tuxedo", "satin", "Wine"],
    ["loafer", "leather", "Black"],
  ],
  festive: [
    ["trousers", "plain", "Ivory"],
    ["bandhgala", "satin", "Midnight"],
    ["loafer", "suede", "Tan"],
  ],
  kurta: [
    ["trousers", "plain", "Ivory"],
    ["kurta", "plain", "Mustard"],
    ["sandal", "leather", "Tan"],
  ],
  herringbone: [
    ["trousers", "plain", "Chocolate"],
    ["overcoat", "herringbone", "Camel"],
    ["boot", "suede", "Chocolate"],
  ],
  polo: [
    ["chinos", "plain", "Stone"],
    ["polo", "pique", "Bottle Green"],
    ["loafer", "leather", "Brown"],
  ],
  checks: [
    ["chinos", "plain", "Olive"],
    ["shirt", "checks", "Red"],
    ["boot", "suede", "Camel"],
  ],
  knit: [
    ["trousers", "corduroy", "Camel"],
    ["cableJumper", "plain", "Ecru"],
    ["boot", "suede", "Chocolate"],
  ],
  fairisle: [
    ["chinos", "plain", "Navy"],
    ["jumper", "fairisle", "Bottle Green"],
    ["derby", "leather", "Brown"],
  ],
  varsity: [
    ["chinos", "plain", "Navy"],
    ["sweatshirt", "plain", "Light Grey"],
    ["sneaker", "leather", "White"],
  ],
  regatta: [
    ["shorts", "plain", "White"],
    ["polo", "breton", "Navy"],
    ["sneaker", "leather", "White"],
  ],
  redPolo: [
    ["jeans", "denim", "Indigo"],
    ["polo", "pique", "Red"],
    ["sneaker", "leather", "White"],
  ],
  puffer: [
    ["jeans", "denim", "Indigo"],
    ["puffer", "satin", "Navy"],
    ["runner", "plain", "Red"],
  ],
  street: [
    ["cargo", "plain", "Black"],
    ["blockTee", "plain", "Orange"],
    ["runner", "plain", "Black"],
  ],
  trucker: [
    ["wideJeans", "denim", "Light Wash"],
    ["trucker", "denim", "Indigo"],
    ["sneaker", "leather", "White"],
  ],
  hoodie: [
    ["joggers", "melange", "Grey"],
    ["hoodie", "plain", "Rust"],
    ["runner", "plain", "Grey"],
  ],
  bomber: [
    ["skinnyJeans", "denim", "Black"],
    ["bomber", "plain", "Olive"],
    ["boot", "suede", "Camel"],
  ],
  sunny: [
    ["jeans", "denim", "Light Wash"],
    ["sunTee", "plain", "Yellow"],
    ["sneaker", "leather", "White"],
  ],
  classic: [
    ["trousers", "plain", "Beige"],
    ["formalShirt", "stripes", "White"],
    ["derby", "leather", "Tan"],
  ],
  leather: [
    ["trousers", "plain", "Black"],
    ["bomber", "leather", "Brown"],
    ["boot", "suede", "Chocolate"],
  ],
  lounge: [
    ["pyjamas", "checks", "Navy"],
    ["tee", "melange", "Grey"],
  ],
} as const satisfies Record<string, Outfit>;

/**
 * `satisfies` checks each outfit but keeps the exact keys, which `WARDROBES` needs to reject a
 * misspelt name.
 */
const WOMEN = {
  floral: [
    ["dress", "floral", "Ivory"],
    ["heel", "leather", "Beige"],
  ],
  red: [
    ["dress", "plain", "Red"],
    ["heel", "leather", "Black"],
  ],
  maxi: [
    ["maxiDress", "block", "Indigo"],
    ["sandal", "leather", "Tan"],
  ],
  sunMaxi: [
    ["maxiDress", "plain", "Mustard"],
    ["sandal", "leather", "Tan"],
  ],
  shirtDress: [
    ["shirtDress", "stripes", "Sky"],
    ["sneaker", "leather", "White"],
  ],
  office: [
    ["pencilSkirt", "plain", "Charcoal"],
    ["womenShirt", "plain", "White"],
    ["heel", "leather", "Black"],
  ],
  palazzo: [
    ["palazzo", "plain", "Rust"],
    ["blouse", "satin", "Ivory"],
    ["heel", "suede", "Wine"],
  ],
  pleats: [
    ["pleatedSkirt", "satin", "Bottle Green"],
    ["womenJumper", "plain", "Ecru"],
    ["heel", "leather", "Beige"],
  ],
  breton: [
    ["wideJeans", "denim", "Light Wash"],
    ["boatTop", "breton", "White"],
    ["sneaker", "leather", "White"],
  ],
  kurta: [
    ["leggings", "plain", "Ivory"],
    ["womenKurta", "block", "Rust"],
    ["sandal", "leather", "Tan"],
  ],
  bomber: [
    ["skinnyJeans", "denim", "Midnight"],
    ["womenBomber", "satin", "Rose"],
    ["sneaker", "leather", "White"],
  ],
  lounge: [
    ["pyjamas", "floral", "Pink"],
    ["camisole", "plain", "White"],
  ],
} as const satisfies Record<string, Outfit>;

/**
 * Shared by all brands: no wardrobe names these, and `outfitsFor` takes them in the order written
 * here.
 */
const KIDS = {
  boy: [
    ["shorts", "plain", "Navy"],
    ["sunTee", "plain", "Yellow"],
    ["sneaker", "leather", "White"],
  ],
  girl: [
    ["dress", "dots", "Red"],
    ["sneaker", "leather", "White"],
  ],
  checks: [
    ["jeans", "denim", "Mid Blue"],
    ["shirt", "checks", "Red"],
    ["runner", "plain", "Blue"],
  ],
  gingham: [
    ["shirtDress", "gingham", "Sky"],
    ["sandal", "leather", "Tan"],
  ],
} as const satisfies Record<string, Outfit>;

/**
 * The first name is what seed 0 shows. `women` may be empty, in which case the men's outfits step
 * in; `men` has no such substitute and needs at least one name.
 */
const WARDROBES: Record<BrandKey, { men: (keyof typeof MEN)[]; women: (keyof typeof WOMEN)[] }> = {
  bn: {
    men: ["office", "navySuit", "stripes", "weekend", "blazer"],
    women: ["office", "red", "palazzo", "kurta"],
  },
  tlm: {
    men: ["breton", "weekend", "stripes", "blazer", "coast"],
    women: ["shirtDress", "breton", "pleats", "maxi"],
  },
  znr: { men: ["sunny", "street", "hoodie", "trucker"], women: ["breton", "bomber", "floral"] },
  dv: { men: ["tuxedo", "festive", "greySuit", "wineTuxedo", "kurta"], women: [] },
  nq: { men: ["polo", "checks", "fairisle", "knit", "blazer"], women: [] },
  klv: {
    men: ["regatta", "varsity", "redPolo", "puffer"],
    women: ["shirtDress", "breton", "bomber"],
  },
  ql: { men: ["trucker", "street", "bomber", "hoodie"], women: ["bomber", "sunMaxi", "breton"] },
  gr: { men: ["classic", "leather", "navySuit", "herringbone", "lounge"], women: ["lounge"] },
};

const garment = ([cut, cloth, colour]: Item): Garment => ({
  cut,
  cloth,
  colour: COLOURS[colour].hex,
});

/** The outfits that a brand shows for men, women or children, starting with another for each seed. */
export function outfitsFor(
  brand: BrandKey,
  subject: "men" | "women" | "kids",
  seed: number,
): Garment[][] {
  const { men, women } = WARDROBES[brand];
  // Children come first in the choice because they do not depend on the brand. A brand without
  // women's outfits, such as `dv`, answers a request for women with its men's list.
  const all: Outfit[] =
    subject === "kids"
      ? Object.values(KIDS)
      : subject === "women" && women.length
        ? women.map((name) => WOMEN[name])
        : men.map((name) => MEN[name]);
  // With the five men's outfits of `bn`, seed 7 gives 2: `stripes` leads, then `weekend`,
  // `blazer`, `office` and `navySuit`.
  const from = seed % all.length;
  // Turned round rather than cut short, so no outfit is lost and callers can take as many as they
  // need from the front.
  return [...all.slice(from), ...all.slice(0, from)].map((outfit) => outfit.map(garment));
}

/** One cut in the cloths and colours that a brand sells it in. */
export function variantsOf(brand: BrandKey, cut: WearName, seed: number): Garment[] {
  // Looks from all departments in one list; the brand plays no part until the colours are sorted.
  const looks = Object.values(DEPARTMENTS).flatMap(({ looks }) => looks as readonly Look[]);
  const liked: readonly ColourName[] = RANGES[brand].colours;
  // One entry for each colour of each matching look: a look with three colours gives three
  // garments of the same cloth. Nothing removes repeats, so a look listed twice shows up twice.
  const made = looks
    .filter(([name]) => name === cut)
    .flatMap(([name, cloth, ...colours]) =>
      colours.map((colour) => ({
        item: [name, cloth, colour] as const,
        liked: liked.includes(colour),
      })),
    );
  // The brand's own colours go first, in catalogue order. The others are kept behind them, so a
  // cut that comes in none of the brand's colours still gives garments.
  const sorted = [...made.filter((m) => m.liked), ...made.filter((m) => !m.liked)];
  // Only the first five can lead, which keeps the opening garment near the brand's colours: of
  // twelve, seed 7 starts at the third. The lower limit of 1 avoids a remainder by zero when the
  // cut has no looks; the result is then empty.
  const from = seed % Math.max(1, Math.min(sorted.length, 5));
  return [...sorted.slice(from), ...sorted.slice(0, from)].map(({ item }) => garment(item));
}
