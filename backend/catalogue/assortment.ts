/*
 * Describes what the shops sell, as plain data with types that check it. Tables of looks pair a
 * cut and a cloth with colours; departments join such a table with a list of sizes and a usual
 * price; ranges say how many products of each department a brand carries, how its prices compare
 * and which words and colours suit it. The links between them are keys, so a misspelt size list,
 * department, colour or brand fails the type check. Nothing is computed here, and no product is
 * made.
 */
import type { BrandKey } from "../../app/config/brandKeys";
import type { ClothName } from "../pictures/cloths";
import type { WearName } from "../pictures/cuts/table";
import type { ColourName } from "./colours";

/**
 * Closed on purpose of checking: a department for anyone else needs a new member here first.
 */
type Gender = "Men" | "Women" | "Boys" | "Girls";

/**
 * Departments refer to these lists by key, so a change to one list reaches each department that
 * names it; "alpha", for example, serves T-shirts, polos, jackets, knitwear and men's innerwear.
 * Each list runs from small to large. The values are strings even where they look like numbers,
 * and collar sizes have gaps (40 is followed by 42), so the next size can't be had by adding 1.
 */
export const SIZES = {
  alpha: ["XS", "S", "M", "L", "XL", "XXL"],
  collar: ["38", "39", "40", "42", "44", "46"],
  waist: ["28", "30", "32", "34", "36", "38", "40"],
  chest: ["36", "38", "40", "42", "44", "46"],
  women: ["XS", "S", "M", "L", "XL"],
  shoe: ["6", "7", "8", "9", "10", "11"],
  ladyShoe: ["3", "4", "5", "6", "7", "8"],
  kids: ["2_3Y", "4_5Y", "6_7Y", "8_9Y", "10_11Y"],
  one: ["OneSize"],
  belt: ["32", "34", "36", "38", "40"],
} as const;

/** A cut in a cloth, and the colours that it is made in. */
export type Look = readonly [WearName, ClothName, ...ColourName[]];

/**
 * The shape that each entry of DEPARTMENTS has to satisfy. It holds only what all products of a
 * department share; what tells them apart comes from the looks and from the brand's range.
 */
export interface Department {
  /**
   * Need not be unique: both men-jeans and women-jeans are called "Jeans", so the key identifies a
   * department, not this.
   */
  name: string;
  /** The heading in the menu that it stands under. */
  group: "Clothing" | "Footwear" | "Accessories" | "Innerwear";
  gender: Gender;
  /**
   * The key of a list in SIZES, not the sizes themselves.
   */
  sizes: keyof typeof SIZES;
  /** Usual list price in rupees. */
  price: number;
  /**
   * A table may serve more than one department, as DENIM does, and is readonly so that neither can
   * change it for the other.
   */
  looks: readonly Look[];
}

/**
 * Eighteen looks with 94 pairings of look and colour in all. The order within a row matters: cut,
 * then cloth, then colours from the third place on. The type accepts a row without colours, so a
 * new row needs at least one to add anything. One range asks for 2000 shirts, about 21 for each
 * pairing, so cut, cloth and colour together don't identify a product.
 */
const SHIRTS: readonly Look[] = [
  [
    "formalShirt",
    "plain",
    "White",
    "Sky",
    "Pink",
    "Lavender",
    "Mint",
    "Navy",
    "Black",
    "Light Grey",
  ],
  ["shirt", "oxford", "Sky", "White", "Pink", "Sage", "Mid Blue", "Lemon"],
  ["formalShirt", "bengal", "Blue", "Navy", "Rose", "Green", "Plum"],
  ["shirt", "linen", "White", "Sky", "Beige", "Sage", "Coral", "Mustard", "Navy"],
  ["shirt", "checks", "Green", "Red", "Navy", "Mustard", "Grey", "Teal"],
  ["formalShirt", "stripes", "White", "Sky", "Pink", "Lavender", "Light Grey"],
  ["resortShirt", "tropical", "Ivory", "Sky", "Black", "Peach"],
  ["bandShirt", "linen", "White", "Ecru", "Sky", "Olive", "Maroon", "Black"],
  ["shirt", "gingham", "Blue", "Red", "Navy", "Green", "Charcoal"],
  ["formalShirt", "dots", "White", "Navy", "Black", "Wine", "Sky"],
  ["shortShirt", "plain", "White", "Khaki", "Navy", "Rust", "Teal", "Mint"],
  ["utilityShirt", "plain", "Olive", "Navy", "Camel", "Black", "Stone"],
  ["shirt", "denim", "Indigo", "Mid Blue", "Light Wash", "Charcoal"],
  ["resortShirt", "linen", "Beige", "Coral", "Mint", "Navy", "Lemon"],
  ["shirt", "corduroy", "Camel", "Bottle Green", "Navy", "Rust", "Ecru"],
  ["formalShirt", "herringbone", "White", "Sky", "Light Grey", "Pink"],
  ["shirt", "floral", "Navy", "Ivory", "Black", "Rust"],
  ["shortShirt", "geometric", "Ivory", "Navy", "Teal", "Maroon"],
];

/**
 * Eight looks and 37 pairings with a colour. The same cut may come back in another cloth, as "tee"
 * does for plain, breton and stripes, because a row holds exactly one cloth.
 */
const TEES: readonly Look[] = [
  ["tee", "plain", "White", "Black", "Navy", "Olive", "Mustard", "Maroon", "Light Grey", "Teal"],
  ["sunTee", "plain", "White", "Navy", "Peach", "Black"],
  ["tee", "breton", "White", "Ecru", "Navy", "Red"],
  ["veeTee", "melange", "Grey", "Navy", "Maroon", "Green"],
  ["peakTee", "plain", "Ecru", "Sage", "Charcoal", "Rust"],
  ["blockTee", "plain", "Black", "White", "Lavender", "Orange", "Mint"],
  ["longTee", "plain", "Charcoal", "White", "Olive", "Wine"],
  ["tee", "stripes", "Sky", "White", "Sage", "Coral"],
];

/**
 * One cut in four cloths, so here only cloth and colour tell the 18 pairings apart. The largest
 * stock of men's polos is 60, more than three for each pairing.
 */
const POLOS: readonly Look[] = [
  ["polo", "pique", "Navy", "White", "Red", "Bottle Green", "Sky", "Mustard", "Black", "Pink"],
  ["polo", "breton", "White", "Navy", "Ecru"],
  ["polo", "melange", "Grey", "Blue", "Maroon"],
  ["polo", "knit", "Camel", "Navy", "Ecru", "Green"],
];

/**
 * Seven looks, 28 pairings. Chinos and trousers share the waist sizes and one usual price of 2299,
 * so a cut that should cost clearly more or less would need a department of its own.
 */
const TROUSERS: readonly Look[] = [
  ["trousers", "plain", "Charcoal", "Navy", "Black", "Beige", "Grey", "Brown"],
  ["chinos", "plain", "Sand", "Navy", "Olive", "Stone", "Rust", "Black"],
  ["trousers", "windowpane", "Slate", "Navy", "Camel"],
  ["chinos", "linen", "Beige", "White", "Sage", "Sky"],
  ["trousers", "pinstripes", "Navy", "Charcoal", "Black"],
  ["cargo", "plain", "Olive", "Khaki", "Black"],
  ["chinos", "corduroy", "Camel", "Bottle Green", "Navy"],
];

/**
 * Used by two departments, men-jeans and women-jeans, both with waist sizes and a price of 2599. A
 * cut or colour added here appears in both; one meant for women alone fits better in LADY_LEGS,
 * which has its own rows for jeans.
 */
const DENIM: readonly Look[] = [
  ["jeans", "denim", "Indigo", "Mid Blue", "Light Wash", "Black", "Grey"],
  ["skinnyJeans", "denim", "Midnight", "Indigo", "Mid Blue", "Black"],
  ["wideJeans", "denim", "Light Wash", "Indigo", "Ecru"],
];

/**
 * Nine looks, 29 pairings. Blazers, whole suits and waistcoats alike start from the department's
 * 7999, and are sized by chest, 36 to 46.
 */
const TAILORING: readonly Look[] = [
  ["blazer", "plain", "Navy", "Charcoal", "Beige", "Bottle Green", "Black", "Wine"],
  ["suit", "plain", "Navy", "Grey", "Midnight", "Brown"],
  ["suit", "pinstripes", "Navy", "Charcoal"],
  ["doubleBlazer", "plain", "Navy", "Camel", "Slate"],
  ["blazer", "windowpane", "Slate", "Navy", "Camel"],
  ["tuxedo", "satin", "Jet", "Midnight", "Wine"],
  ["waistcoat", "plain", "Navy", "Charcoal", "Camel"],
  ["blazer", "linen", "Stone", "Sky", "Sage"],
  ["suit", "herringbone", "Charcoal", "Brown"],
];

/**
 * Eight looks, 22 pairings. The bomber has three rows because its colours depend on the cloth:
 * olive and rust in plain, black and brown in leather, tan and chocolate in suede. Merging the
 * rows would allow pairs that aren't meant, such as an olive leather one.
 */
const OUTERWEAR: readonly Look[] = [
  ["bomber", "plain", "Olive", "Black", "Navy", "Rust"],
  ["trucker", "denim", "Indigo", "Light Wash", "Black"],
  ["puffer", "satin", "Navy", "Black", "Mustard", "Bottle Green"],
  ["overcoat", "herringbone", "Camel", "Charcoal"],
  ["gilet", "satin", "Navy", "Olive", "Black"],
  ["bomber", "leather", "Black", "Brown"],
  ["bomber", "suede", "Tan", "Chocolate"],
  ["overcoat", "houndstooth", "Ecru", "Grey"],
];

/**
 * Nine looks, 32 pairings, in letter sizes. The cloth isn't "knit" throughout: the cable jumper
 * and the sweatshirt are plain and the hoodie is melange, so a search for knitwear by cloth would
 * miss them.
 */
const KNITWEAR: readonly Look[] = [
  ["jumper", "knit", "Navy", "Camel", "Bottle Green", "Maroon", "Light Grey"],
  ["cableJumper", "plain", "Ecru", "Navy", "Olive", "Rust"],
  ["hoodie", "melange", "Grey", "Navy", "Black", "Green"],
  ["sweatshirt", "plain", "Maroon", "Navy", "Light Grey", "Mustard"],
  ["halfZip", "knit", "Slate", "Camel", "Navy"],
  ["cardigan", "knit", "Charcoal", "Ecru", "Wine"],
  ["rollNeck", "knit", "Black", "Ecru", "Camel"],
  ["jumper", "fairisle", "Navy", "Maroon", "Bottle Green"],
  ["veeJumper", "knit", "Grey", "Navy", "Wine"],
];

/**
 * Five looks, 15 pairings. Joggers are in the same department as shorts, and therefore take waist
 * sizes from 28 to 40 and not letters.
 */
const SHORTS: readonly Look[] = [
  ["shorts", "plain", "Stone", "Navy", "Olive", "Coral"],
  ["joggers", "melange", "Grey", "Black", "Navy"],
  ["sportShorts", "plain", "Black", "Navy", "Light Grey"],
  ["shorts", "linen", "White", "Sage", "Beige"],
  ["shorts", "checks", "Navy", "Grey"],
];

/**
 * Six looks, 21 pairings. The three kurta rows differ in cloth and share no colour, so here a
 * kurta's colour already tells its cloth: mustard is plain, rust is block and peach is linen.
 */
const ETHNIC: readonly Look[] = [
  ["kurta", "plain", "White", "Maroon", "Mustard", "Teal", "Ivory"],
  ["nehru", "plain", "Navy", "Maroon", "Bottle Green", "Beige"],
  ["bandhgala", "satin", "Jet", "Wine", "Midnight"],
  ["kurta", "block", "Ecru", "Indigo", "Rust"],
  ["nehru", "paisley", "Wine", "Midnight", "Bottle Green"],
  ["kurta", "linen", "Sky", "Sage", "Peach"],
];

/**
 * Three cuts in three cloths each, with 29 pairings. The cloths differ from cut to cut: satin is
 * only for the short "dress" row, denim only for the shirt dress.
 */
const DRESSES: readonly Look[] = [
  ["dress", "floral", "Ivory", "Rose", "Navy", "Mint"],
  ["maxiDress", "block", "Indigo", "Rust", "Ecru"],
  ["shirtDress", "stripes", "White", "Sky", "Sage"],
  ["dress", "plain", "Red", "Black", "Bottle Green", "Plum"],
  ["maxiDress", "plain", "Mustard", "Teal", "Coral", "White"],
  ["shirtDress", "denim", "Mid Blue", "Indigo"],
  ["dress", "satin", "Wine", "Fuchsia", "Jet"],
  ["shirtDress", "linen", "Beige", "Olive", "Coral"],
  ["maxiDress", "floral", "Black", "Peach", "Sky"],
];

/**
 * Nine looks, 30 pairings. The shirts here use the cut "womenShirt", distinct from the "shirt" of
 * the men's table, so a change to one cut leaves the other alone.
 */
const TOPS: readonly Look[] = [
  ["blouse", "satin", "Ivory", "Rose", "Bottle Green", "Black"],
  ["womenShirt", "plain", "White", "Sky", "Pink", "Black"],
  ["boatTop", "breton", "White", "Navy"],
  ["womenTee", "plain", "White", "Black", "Coral", "Lavender", "Sage"],
  ["blouse", "floral", "Ivory", "Navy", "Peach"],
  ["tunic", "block", "Ecru", "Teal", "Maroon"],
  ["camisole", "satin", "Rose", "Jet", "Ivory"],
  ["womenShirt", "stripes", "Sky", "White", "Lavender"],
  ["blouse", "dots", "Navy", "Red", "White"],
];

/**
 * Four looks, 13 pairings. "tunic" is in TOPS as well, there in block and here in floral, so the
 * cut alone doesn't tell the department.
 */
const KURTAS: readonly Look[] = [
  ["womenKurta", "block", "Ecru", "Indigo", "Rust", "Mint"],
  ["womenKurta", "plain", "Mustard", "Fuchsia", "Teal", "White"],
  ["womenKurta", "paisley", "Maroon", "Bottle Green", "Navy"],
  ["tunic", "floral", "Peach", "Ivory"],
];

/**
 * Eight looks, 22 pairings. Jeans and trousers are sized XS to XL here, like the skirts, because
 * sizes belong to the department; the cuts shared with DENIM and TROUSERS have waist sizes there.
 */
const LADY_LEGS: readonly Look[] = [
  ["palazzo", "plain", "Black", "Ecru", "Rust", "Navy"],
  ["pleatedSkirt", "satin", "Bottle Green", "Camel", "Plum"],
  ["skirt", "floral", "Navy", "Ivory"],
  ["pencilSkirt", "plain", "Black", "Charcoal", "Wine"],
  ["wideJeans", "denim", "Light Wash", "Indigo", "Black"],
  ["skinnyJeans", "denim", "Midnight", "Mid Blue"],
  ["trousers", "plain", "Beige", "Black", "Navy"],
  ["skirt", "geometric", "Camel", "Navy"],
];

/**
 * Four looks, 12 pairings: two cuts with two cloths each. No colour of the plain jumper returns in
 * the knitted one, while black comes in both bombers.
 */
const LADY_LAYERS: readonly Look[] = [
  ["womenJumper", "plain", "Ecru", "Rose", "Sage", "Navy"],
  ["womenBomber", "satin", "Blue", "Black", "Rose"],
  ["womenJumper", "knit", "Camel", "Lavender", "Red"],
  ["womenBomber", "leather", "Black", "Tan"],
];

/**
 * Seven looks, 20 pairings, in sizes 6 to 11. Loafers have a row for suede and one for leather,
 * again since colours go with the cloth.
 */
const SHOES: readonly Look[] = [
  ["sneaker", "leather", "White", "Black", "Navy", "Light Grey"],
  ["derby", "leather", "Brown", "Black", "Tan"],
  ["loafer", "suede", "Tan", "Navy", "Chocolate"],
  ["runner", "plain", "Blue", "Grey", "Black", "Red"],
  ["boot", "suede", "Camel", "Chocolate"],
  ["loafer", "leather", "Black", "Brown"],
  ["sandal", "leather", "Tan", "Black"],
];

/**
 * Five looks, 13 pairings. Sneaker, sandal and runner are the same cuts as in SHOES, but the sizes
 * run from 3 to 8. A size such as "7" is in both lists, so it says nothing without its department.
 */
const LADY_SHOES: readonly Look[] = [
  ["heel", "leather", "Red", "Black", "Beige"],
  ["sneaker", "leather", "White", "Pink", "Mint"],
  ["sandal", "leather", "Tan", "Ecru"],
  ["heel", "suede", "Wine", "Bottle Green"],
  ["runner", "plain", "Lavender", "Coral", "White"],
];

/**
 * Ten looks, 29 pairings. The department names the list with the single size "OneSize" and one
 * usual price of 1299 for the whole table, from socks to watches.
 */
const EXTRAS: readonly Look[] = [
  ["belt", "leather", "Brown", "Black", "Tan"],
  ["wallet", "leather", "Brown", "Black", "Navy"],
  ["tie", "paisley", "Wine", "Navy", "Bottle Green"],
  ["backpack", "plain", "Navy", "Olive", "Black"],
  ["watch", "leather", "Brown", "Black", "Tan"],
  ["cap", "plain", "Navy", "Olive", "Red"],
  ["socks", "plain", "Navy", "Charcoal", "Maroon"],
  ["tie", "stripes", "Navy", "Maroon", "Charcoal"],
  ["glasses", "plain", "Black", "Chocolate"],
  ["scarf", "checks", "Camel", "Red", "Grey"],
];

/**
 * Five looks, 13 pairings. Scarf, glasses and watch repeat cuts of EXTRAS, but the usual price is
 * 2499 here against 1299 there, so the price follows the department and not the cut.
 */
const LADY_EXTRAS: readonly Look[] = [
  ["handbag", "leather", "Wine", "Tan", "Black", "Teal"],
  ["tote", "leather", "Camel", "Black", "Ecru"],
  ["scarf", "floral", "Ivory", "Rose"],
  ["glasses", "plain", "Chocolate", "Black"],
  ["watch", "leather", "Tan", "White"],
];

/**
 * Seven looks, 18 pairings, all with cuts that the men's tables use too. What makes them
 * children's clothes is the department, with sizes by age from "2_3Y" to "10_11Y".
 */
const BOYS: readonly Look[] = [
  ["sunTee", "plain", "Yellow", "Sky", "White"],
  ["shirt", "checks", "Red", "Blue", "Green"],
  ["blockTee", "plain", "Orange", "Mint", "Navy"],
  ["polo", "pique", "Red", "Navy", "Yellow"],
  ["shorts", "plain", "Navy", "Khaki"],
  ["jeans", "denim", "Mid Blue", "Indigo"],
  ["hoodie", "melange", "Grey", "Blue"],
];

/**
 * Six looks, 15 pairings. The cuts are those of the women's tables, so "womenTee" can also belong
 * to a girl; take the gender from the department, not from the name of the cut.
 */
const GIRLS: readonly Look[] = [
  ["dress", "floral", "Pink", "Lemon", "White"],
  ["dress", "dots", "Red", "Navy", "Pink"],
  ["womenTee", "plain", "Lavender", "Coral", "Mint"],
  ["skirt", "gingham", "Rose", "Blue"],
  ["leggings", "plain", "Navy", "Fuchsia"],
  ["shirtDress", "gingham", "Sky", "Rose"],
];

/**
 * Eight looks, 22 pairings. Socks are sold here in letter sizes and in EXTRAS in one size. Of the
 * ranges below, only "gr" stocks this department, with 90 products, about four for each pairing.
 */
const INNER: readonly Look[] = [
  ["trunk", "plain", "Navy", "Black", "Maroon", "Light Grey"],
  ["brief", "plain", "White", "Black", "Navy"],
  ["vest", "plain", "White", "Black", "Light Grey"],
  ["boxers", "checks", "Navy", "Red", "Green"],
  ["boxers", "stripes", "White", "Sky"],
  ["pyjamas", "checks", "Navy", "Grey"],
  ["socks", "plain", "White", "Black", "Navy"],
  ["tee", "melange", "Grey", "Navy"],
];

/**
 * Five looks, 14 pairings, in sizes XS to XL. The camisole is plain here and satin in TOPS, and
 * the two belong to different menu groups.
 */
const LADY_INNER: readonly Look[] = [
  ["bra", "plain", "Rose", "Black", "Beige", "Wine"],
  ["panty", "plain", "Rose", "Black", "Beige"],
  ["camisole", "plain", "White", "Black", "Rose"],
  ["pyjamas", "floral", "Pink", "Navy"],
  ["leggings", "plain", "Black", "Charcoal"],
];

/** Every department by the word that stands for it in a web address. */
export const DEPARTMENTS = {
  "men-shirts": {
    name: "Shirts",
    group: "Clothing",
    gender: "Men",
    sizes: "collar",
    price: 1999,
    looks: SHIRTS,
  },
  "men-tshirts": {
    name: "T-Shirts",
    group: "Clothing",
    gender: "Men",
    sizes: "alpha",
    price: 999,
    looks: TEES,
  },
  "men-polos": {
    name: "Polos",
    group: "Clothing",
    gender: "Men",
    sizes: "alpha",
    price: 1499,
    looks: POLOS,
  },
  "men-trousers": {
    name: "Trousers",
    group: "Clothing",
    gender: "Men",
    sizes: "waist",
    price: 2299,
    looks: TROUSERS,
  },
  "men-jeans": {
    name: "Jeans",
    group: "Clothing",
    gender: "Men",
    sizes: "waist",
    price: 2599,
    looks: DENIM,
  },
  "men-suits-blazers": {
    name: "Suits & Blazers",
    group: "Clothing",
    gender: "Men",
    sizes: "chest",
    price: 7999,
    looks: TAILORING,
  },
  "men-jackets": {
    name: "Jackets",
    group: "Clothing",
    gender: "Men",
    sizes: "alpha",
    price: 4499,
    looks: OUTERWEAR,
  },
  "men-knitwear": {
    name: "Sweaters & Sweatshirts",
    group: "Clothing",
    gender: "Men",
    sizes: "alpha",
    price: 2499,
    looks: KNITWEAR,
  },
  "men-shorts-joggers": {
    name: "Shorts & Joggers",
    group: "Clothing",
    gender: "Men",
    sizes: "waist",
    price: 1599,
    looks: SHORTS,
  },
  "men-ethnic": {
    name: "Ethnic Wear",
    group: "Clothing",
    gender: "Men",
    sizes: "chest",
    price: 3499,
    looks: ETHNIC,
  },
  "men-footwear": {
    name: "Men's Shoes",
    group: "Footwear",
    gender: "Men",
    sizes: "shoe",
    price: 3999,
    looks: SHOES,
  },
  "men-accessories": {
    name: "Accessories",
    group: "Accessories",
    gender: "Men",
    sizes: "one",
    price: 1299,
    looks: EXTRAS,
  },
  "women-dresses": {
    name: "Dresses",
    group: "Clothing",
    gender: "Women",
    sizes: "women",
    price: 2799,
    looks: DRESSES,
  },
  "women-tops": {
    name: "Tops & Shirts",
    group: "Clothing",
    gender: "Women",
    sizes: "women",
    price: 1599,
    looks: TOPS,
  },
  "women-kurtas": {
    name: "Kurtas",
    group: "Clothing",
    gender: "Women",
    sizes: "women",
    price: 1899,
    looks: KURTAS,
  },
  "women-bottoms": {
    name: "Skirts & Trousers",
    group: "Clothing",
    gender: "Women",
    sizes: "women",
    price: 2099,
    looks: LADY_LEGS,
  },
  "women-layers": {
    name: "Jackets & Sweaters",
    group: "Clothing",
    gender: "Women",
    sizes: "women",
    price: 2999,
    looks: LADY_LAYERS,
  },
  "women-footwear": {
    name: "Women's Shoes",
    group: "Footwear",
    gender: "Women",
    sizes: "ladyShoe",
    price: 2999,
    looks: LADY_SHOES,
  },
  "women-accessories": {
    name: "Bags & Accessories",
    group: "Accessories",
    gender: "Women",
    sizes: "one",
    price: 2499,
    looks: LADY_EXTRAS,
  },
  "boys-clothing": {
    name: "Boys",
    group: "Clothing",
    gender: "Boys",
    sizes: "kids",
    price: 899,
    looks: BOYS,
  },
  "girls-clothing": {
    name: "Girls",
    group: "Clothing",
    gender: "Girls",
    sizes: "kids",
    price: 999,
    looks: GIRLS,
  },
  "men-innerwear": {
    name: "Men's Innerwear",
    group: "Innerwear",
    gender: "Men",
    sizes: "alpha",
    price: 499,
    looks: INNER,
  },
  "women-innerwear": {
    name: "Intimates",
    group: "Innerwear",
    gender: "Women",
    sizes: "women",
    price: 799,
    looks: LADY_INNER,
  },
  "women-jeans": {
    name: "Jeans",
    group: "Clothing",
    gender: "Women",
    sizes: "waist",
    price: 2599,
    looks: DENIM,
  },
} as const satisfies Record<string, Department>;

/**
 * Follows the table by itself: a department added there can be stocked at once, and one removed
 * there makes ranges that still name it fail the type check. This works because "satisfies" keeps
 * the exact keys, where a plain annotation as a Record would widen them to string.
 */
export type DepartmentKey = keyof typeof DEPARTMENTS;

/**
 * What sets one brand apart from another; cuts, cloths and sizes are common to all. A department
 * left out of the stock isn't carried, so leaving it out takes the place of a 0.
 */
export interface Range {
  /** How its prices compare with the usual ones. */
  price: number;
  /** Words that open a product's name. */
  lines: readonly string[];
  /** Colours that the brand likes best. */
  colours: readonly ColourName[];
  /** Products of each department. */
  stock: Partial<Record<DepartmentKey, number>>;
}

/**
 * The type asks for an entry for each BrandKey, so a new brand doesn't compile until it has a
 * range. The price is a factor on a department's usual one: men's T-shirts at 999 come to 599.4
 * with 0.6 and to 2197.8 with 2.2, before any rounding. Stock counts products, not pieces in each
 * size. They add up to 2620 for "bn", of which 2000 are men's shirts, against 424 for "dv", so a
 * change to that one number alters the size of the catalogue most.
 */
export const RANGES: Record<BrandKey, Range> = {
  bn: {
    price: 1,
    lines: [
      "Meridian",
      "Avenue",
      "Park Lane",
      "Signature",
      "Tempo",
      "Weekday",
      "Atlas",
      "Crest",
      "Harbour",
      "Metro",
      "Summit",
      "Verve",
    ],
    colours: ["White", "Sky", "Navy", "Blue", "Charcoal", "Yellow", "Teal"],
    stock: {
      "men-shirts": 2000,
      "men-tshirts": 60,
      "men-polos": 40,
      "men-trousers": 70,
      "men-jeans": 30,
      "men-suits-blazers": 60,
      "men-jackets": 30,
      "men-knitwear": 40,
      "men-ethnic": 24,
      "men-footwear": 40,
      "men-accessories": 40,
      "women-tops": 50,
      "women-dresses": 40,
      "women-kurtas": 40,
      "women-bottoms": 40,
      "women-layers": 16,
    },
  },
  tlm: {
    price: 1.6,
    lines: [
      "Riviera",
      "Harbour",
      "Linden",
      "Coastal",
      "Studio",
      "Ostend",
      "Marlow",
      "Quay",
      "Solent",
      "Fjord",
    ],
    colours: ["Navy", "White", "Sky", "Slate", "Beige", "Ecru", "Mid Blue"],
    stock: {
      "men-shirts": 70,
      "men-tshirts": 40,
      "men-polos": 30,
      "men-trousers": 40,
      "men-jeans": 24,
      "men-suits-blazers": 24,
      "men-jackets": 24,
      "men-knitwear": 30,
      "men-footwear": 24,
      "women-dresses": 40,
      "women-tops": 40,
      "women-bottoms": 24,
      "women-layers": 20,
      "women-footwear": 20,
      "women-accessories": 20,
    },
  },
  znr: {
    price: 0.6,
    lines: ["Pop", "Loop", "Remix", "Arcade", "Neon", "Parallel", "Glitch", "Skate", "Jump"],
    colours: ["Black", "White", "Yellow", "Red", "Pink", "Light Wash"],
    stock: {
      "men-tshirts": 60,
      "men-shirts": 40,
      "men-jeans": 40,
      "men-shorts-joggers": 30,
      "men-knitwear": 30,
      "men-footwear": 20,
      "women-tops": 40,
      "women-dresses": 30,
      "women-bottoms": 30,
    },
  },
  dv: {
    price: 2.2,
    lines: [
      "Maison",
      "Regent",
      "Opera",
      "Gala",
      "Heirloom",
      "Sovereign",
      "Atelier",
      "Ivory Hall",
      "Baroque",
    ],
    colours: ["Ivory", "Black", "Wine", "Midnight", "Camel", "Bottle Green", "Maroon"],
    stock: {
      "men-suits-blazers": 90,
      "men-ethnic": 80,
      "men-shirts": 80,
      "men-trousers": 40,
      "men-footwear": 40,
      "men-accessories": 50,
      "men-knitwear": 20,
      "men-jackets": 24,
    },
  },
  nq: {
    price: 1.1,
    lines: [
      "Heritage",
      "Orchard",
      "Meadow",
      "Pavilion",
      "Club",
      "Cotswold",
      "Ridge",
      "Paddock",
      "Lawn",
    ],
    colours: ["Bottle Green", "Navy", "Beige", "Red", "Ecru", "Olive", "Sky"],
    stock: {
      "men-polos": 60,
      "men-shirts": 80,
      "men-trousers": 60,
      "men-tshirts": 40,
      "men-knitwear": 50,
      "men-jackets": 30,
      "men-shorts-joggers": 30,
      "men-footwear": 24,
      "boys-clothing": 50,
      "girls-clothing": 30,
      "men-accessories": 24,
    },
  },
  klv: {
    price: 1.8,
    lines: [
      "Varsity",
      "Regatta",
      "Academy",
      "Captain",
      "Freestyle",
      "Legacy",
      "Sail Club",
      "Dockside",
      "Prep",
    ],
    colours: ["Navy", "White", "Red", "Light Grey", "Sky", "Camel"],
    stock: {
      "men-polos": 50,
      "men-tshirts": 50,
      "men-shirts": 50,
      "men-jeans": 40,
      "men-jackets": 40,
      "men-knitwear": 40,
      "men-footwear": 30,
      "women-dresses": 24,
      "women-tops": 30,
      "women-layers": 24,
      "women-accessories": 24,
      "women-footwear": 16,
      "boys-clothing": 24,
    },
  },
  ql: {
    price: 0.9,
    lines: ["Block", "Transit", "Workshop", "Nomad", "Ember", "Foundry", "Subway", "Rally", "Dune"],
    colours: ["Black", "Rust", "Olive", "Orange", "Indigo", "Ecru", "Mustard"],
    stock: {
      "men-tshirts": 70,
      "men-jeans": 60,
      "men-shirts": 50,
      "men-shorts-joggers": 40,
      "men-jackets": 40,
      "men-knitwear": 30,
      "men-footwear": 40,
      "men-accessories": 30,
      "women-tops": 24,
      "women-bottoms": 24,
    },
  },
  gr: {
    price: 1.3,
    lines: [
      "Classic",
      "Chairman",
      "Oak Room",
      "Guild",
      "Monarch",
      "Stateside",
      "Bespoke",
      "Keystone",
    ],
    colours: ["Black", "White", "Charcoal", "Camel", "Maroon", "Brown", "Navy"],
    stock: {
      "men-shirts": 100,
      "men-trousers": 70,
      "men-suits-blazers": 60,
      "men-polos": 30,
      "men-tshirts": 30,
      "men-jackets": 24,
      "men-ethnic": 30,
      "men-footwear": 40,
      "men-accessories": 40,
      "men-innerwear": 90,
      "women-innerwear": 60,
    },
  },
};
