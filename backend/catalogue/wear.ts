/*
 * Holds the wording for cloths and cuts in two lookup tables, from which product names,
 * descriptions and feature lists are put together. Both are typed as a Record over the full set of
 * names, so a new cloth or cut doesn't compile until it has an entry here. Cuts that have much in
 * common spread a shared base and then state what differs; the spread has to come first, or the
 * base would overwrite the details. The made-to-order shirts are the exception: `shirtRows` makes
 * their entries from the list of collars.
 */
import type { ClothName } from "../pictures/cloths";
import { COLLARS, shirtRows } from "../pictures/cuts/madeToOrder";
import type { WearName } from "../pictures/cuts/table";

/** What a shopper reads about a cloth: its word in a name, its pattern, what it is made of. */
export interface ClothFacts {
  /**
   * Stands before the cut's noun in a product name, as in "Monogram Oxford Formal Shirt". It may
   * be empty, as for plain cotton and denim, so code that joins names has to drop empty parts or a
   * double space remains.
   */
  word: string;
  /**
   * Becomes the Pattern feature, unless the product has a pattern of its own: custom jeans with
   * patchwork say "Patchwork" instead of denim's "Washed".
   */
  pattern: string;
  material: string;
  /**
   * Has to read on within a sentence, after "Made from" and before "in" with the colour: "Made
   * from comfort-stretch denim in indigo." So it takes no full stop, and no capital unless it
   * starts with a name.
   */
  feel: string;
  /**
   * Left out where the usual machine wash will do, since `productRecord` fills that in. A delicate
   * cloth must therefore state its care. An empty string would not bring in the default, only a
   * missing value does.
   */
  care?: string;
}

/**
 * Shared by many cloths, from plain to camo, so an edit here changes the material shown for all of
 * them.
 */
const COTTON = "100% Cotton";
/**
 * Each cloth that uses this blend also sets its care to `DRY`. Keep the two together, as without
 * it a wool cloth would be given the machine wash text.
 */
const WOOL = "55% Wool, 45% Polyester";
/**
 * Also used by paisley, which is silk.
 */
const DRY = "Dry clean only";

/**
 * The type annotation lets readers ask any entry for `care`, even one that leaves it out.
 */
export const CLOTH_FACTS: Record<ClothName, ClothFacts> = {
  plain: {
    word: "",
    pattern: "Solid",
    material: COTTON,
    feel: "soft, mid-weight cotton that keeps its shape",
  },
  satin: {
    word: "Satin",
    pattern: "Solid",
    material: "97% Polyester, 3% Elastane",
    feel: "fluid satin with a quiet sheen",
    care: "Hand wash cold",
  },
  leather: {
    word: "Leather",
    pattern: "Solid",
    material: "Full-grain leather",
    feel: "full-grain leather that softens with wear",
    care: "Wipe with a soft dry cloth",
  },
  suede: {
    word: "Suede",
    pattern: "Solid",
    material: "Suede leather",
    feel: "brushed suede with a velvety hand",
    care: "Brush gently when dry",
  },
  oxford: {
    word: "Oxford",
    pattern: "Textured",
    material: COTTON,
    feel: "breathable Oxford cotton with a fine basket weave",
  },
  linen: {
    word: "Linen",
    pattern: "Textured",
    material: "55% Linen, 45% Cotton",
    feel: "airy linen blend that gets better with every wash",
  },
  denim: {
    word: "",
    pattern: "Washed",
    material: "98% Cotton, 2% Elastane",
    feel: "comfort-stretch denim",
    care: "Machine wash cold, inside out",
  },
  corduroy: {
    word: "Corduroy",
    pattern: "Textured",
    material: "98% Cotton, 2% Elastane",
    feel: "fine-wale corduroy",
  },
  pique: { word: "Piqué", pattern: "Textured", material: COTTON, feel: "breathable cotton piqué" },
  knit: {
    word: "Knitted",
    pattern: "Textured",
    material: "60% Cotton, 40% Acrylic",
    feel: "soft mid-gauge knit",
    care: "Hand wash cold, dry flat",
  },
  melange: {
    word: "Mélange",
    pattern: "Mélange",
    material: "60% Cotton, 40% Polyester",
    feel: "heathered jersey",
  },
  pinstripes: {
    word: "Pinstriped",
    pattern: "Stripes",
    material: WOOL,
    feel: "wool blend with a sharp drape",
    care: DRY,
  },
  stripes: {
    word: "Striped",
    pattern: "Stripes",
    material: COTTON,
    feel: "crisp yarn-dyed cotton",
  },
  bengal: {
    word: "Bengal Stripe",
    pattern: "Stripes",
    material: COTTON,
    feel: "smooth two-ply poplin",
  },
  breton: { word: "Breton", pattern: "Stripes", material: COTTON, feel: "compact combed jersey" },
  gingham: { word: "Gingham", pattern: "Checks", material: COTTON, feel: "light yarn-dyed cotton" },
  checks: { word: "Checked", pattern: "Checks", material: COTTON, feel: "soft brushed cotton" },
  windowpane: {
    word: "Windowpane",
    pattern: "Checks",
    material: WOOL,
    feel: "tropical wool blend",
    care: DRY,
  },
  houndstooth: {
    word: "Houndstooth",
    pattern: "Checks",
    material: WOOL,
    feel: "wool blend with a dry hand",
    care: DRY,
  },
  herringbone: {
    word: "Herringbone",
    pattern: "Textured",
    material: WOOL,
    feel: "herringbone wool blend",
    care: DRY,
  },
  dots: { word: "Polka Dot", pattern: "Printed", material: COTTON, feel: "light printed cotton" },
  floral: {
    word: "Floral",
    pattern: "Printed",
    material: "100% Viscose",
    feel: "drapey printed viscose",
    care: "Hand wash cold",
  },
  tropical: {
    word: "Tropical Print",
    pattern: "Printed",
    material: "100% Viscose",
    feel: "cool, drapey viscose",
    care: "Hand wash cold",
  },
  paisley: {
    word: "Paisley",
    pattern: "Printed",
    material: "100% Silk",
    feel: "printed silk twill",
    care: DRY,
  },
  block: {
    word: "Block Print",
    pattern: "Printed",
    material: COTTON,
    feel: "hand-feel block-printed cotton",
  },
  geometric: {
    word: "Geometric",
    pattern: "Printed",
    material: "100% Viscose",
    feel: "smooth printed viscose",
    care: "Hand wash cold",
  },
  camo: { word: "Camo", pattern: "Printed", material: COTTON, feel: "sturdy cotton twill" },
  fairisle: {
    word: "Fair Isle",
    pattern: "Self Design",
    material: "50% Wool, 50% Acrylic",
    feel: "warm jacquard knit",
    care: "Hand wash cold, dry flat",
  },
};

/**
 * Only `noun` and `type` are required, because the same shape serves shirts, shoes, bags and
 * watches. What is left out ends up as undefined in the product's features.
 */
export interface CutFacts {
  /**
   * Ends the product name, and its wording has an effect: `description` looks for "Shirt" with a
   * capital S to choose what the product pairs with. "Polo T-Shirt" therefore goes with chinos and
   * loafers, while "College Sweatshirt" gets the general line.
   */
  noun: string;
  /**
   * The order counts, as custom jeans take the first fit. The list is readonly so that the `as
   * const` bases below can be assigned to it; a plain string[] would refuse them. Cuts without it
   * leave the fallback to the reader, as `customJeans` does with "Regular".
   */
  fits?: readonly string[];
  /**
   * Also copied by `choicesOf` into the lines of a bag or order, next to colour and pattern. Polos
   * describe theirs under `neck`, so their Collar stays undefined.
   */
  collar?: string;
  neck?: string;
  /**
   * A closed set, unlike the free text around it, so a misspelt sleeve length fails to compile.
   */
  sleeves?: "Full Sleeves" | "Half Sleeves" | "Three-Quarter Sleeves" | "Sleeveless";
  /**
   * Set for skirts and dresses only.
   */
  length?: string;
  /**
   * A missing value is read in two ways: the features say "Casual", and the description speaks of
   * every day. "Vacation" is matched by its exact spelling to get its own sentence.
   */
  occasion?: string;
  /**
   * `monogramOf` compares this with exactly "Shirt" to choose between cuff and sleeve, so renaming
   * the type would turn monogrammed shirts into T-shirts there.
   */
  type: string;
}

/**
 * `as const` keeps "Full Sleeves" as a literal. Without it the value would widen to string and no
 * longer fit `sleeves` once spread into an entry. There is no `fits` here, so `womenShirt` adds
 * its own. Each made-to-order row takes this base too and replaces the collar, so that its noun
 * and its collar come from the same name in `COLLARS`.
 */
const SHIRT = { collar: "Spread Collar", sleeves: "Full Sleeves", type: "Shirt" } as const;
/**
 * A spread is shallow, so an entry that names `fits` replaces the whole list: `blockTee` comes in
 * Oversized only, not in Regular and Slim as well. `vest` overrides neck, sleeves and type, and
 * keeps just the fits.
 */
const TEE = {
  neck: "Crew Neck",
  sleeves: "Half Sleeves",
  type: "T-Shirt",
  fits: ["Regular", "Slim"],
} as const;
/**
 * Has no neck, so each knit has to name its own. The sweatshirt and the hoodie also change the
 * type.
 */
const KNIT = { sleeves: "Full Sleeves", type: "Sweater", fits: ["Regular"] } as const;
/**
 * Sets neither collar nor neck, and the jackets built on it don't add one. The gilet overrides the
 * sleeves.
 */
const JACKET = { sleeves: "Full Sleeves", type: "Jacket", fits: ["Regular"] } as const;
/**
 * The formal occasion carries over to blazers, suits and the overcoat, whose descriptions then
 * read "For formal occasions". The tuxedo replaces it with "Party".
 */
const TAILORED = {
  collar: "Notch Lapel",
  sleeves: "Full Sleeves",
  type: "Blazer",
  occasion: "Formal",
} as const;
/**
 * Only the formal trousers keep this type. They share the three fits with joggers and chinos,
 * while the other cuts set a single fit. For the three jeans cuts that makes the first fit, which
 * custom jeans take, the only one.
 */
const LEGS = { type: "Trousers", fits: ["Slim", "Regular", "Tapered"] } as const;

/** What a shopper reads about a cut. */
export const CUT_FACTS: Record<WearName, CutFacts> = {
  shirt: { ...SHIRT, noun: "Casual Shirt", collar: "Button-Down" },
  formalShirt: { ...SHIRT, noun: "Formal Shirt", occasion: "Formal" },
  ...shirtRows((collar) => ({
    ...SHIRT,
    noun: `${COLLARS[collar]} Collar Shirt`,
    collar: COLLARS[collar],
    occasion: "Formal",
  })),
  bandShirt: { ...SHIRT, noun: "Band Collar Shirt", collar: "Mandarin" },
  utilityShirt: { ...SHIRT, noun: "Utility Overshirt" },
  shortShirt: { ...SHIRT, noun: "Short Sleeve Shirt", sleeves: "Half Sleeves" },
  resortShirt: {
    ...SHIRT,
    noun: "Resort Shirt",
    collar: "Cuban Collar",
    sleeves: "Half Sleeves",
    occasion: "Vacation",
  },
  tee: { ...TEE, noun: "Crew Neck T-Shirt" },
  veeTee: { ...TEE, noun: "V-Neck T-Shirt", neck: "V Neck" },
  longTee: { ...TEE, noun: "Long Sleeve T-Shirt", sleeves: "Full Sleeves" },
  sunTee: { ...TEE, noun: "Sunset Graphic T-Shirt" },
  peakTee: { ...TEE, noun: "Summit Graphic T-Shirt" },
  blockTee: { ...TEE, noun: "Oversized Graphic T-Shirt", fits: ["Oversized"] },
  polo: { ...TEE, noun: "Polo T-Shirt", neck: "Polo Neck", type: "Polo" },
  vest: { ...TEE, noun: "Vest", neck: "Scoop Neck", sleeves: "Sleeveless", type: "Vest" },
  sweatshirt: { ...KNIT, noun: "College Sweatshirt", neck: "Crew Neck", type: "Sweatshirt" },
  hoodie: { ...KNIT, noun: "Hoodie", neck: "Hooded", type: "Sweatshirt" },
  jumper: { ...KNIT, noun: "Crew Neck Sweater", neck: "Crew Neck" },
  cableJumper: { ...KNIT, noun: "Cable Knit Sweater", neck: "Crew Neck" },
  veeJumper: { ...KNIT, noun: "V-Neck Sweater", neck: "V Neck" },
  rollNeck: { ...KNIT, noun: "Roll Neck Sweater", neck: "High Neck" },
  halfZip: { ...KNIT, noun: "Half-Zip Sweater", neck: "High Neck" },
  cardigan: { ...KNIT, noun: "Cardigan", neck: "V Neck" },
  bomber: { ...JACKET, noun: "Bomber Jacket" },
  puffer: { ...JACKET, noun: "Puffer Jacket" },
  gilet: { ...JACKET, noun: "Quilted Gilet", sleeves: "Sleeveless" },
  trucker: { ...JACKET, noun: "Trucker Jacket" },
  waistcoat: {
    noun: "Waistcoat",
    sleeves: "Sleeveless",
    type: "Waistcoat",
    occasion: "Formal",
    fits: ["Slim"],
  },
  nehru: {
    noun: "Nehru Jacket",
    collar: "Mandarin",
    sleeves: "Sleeveless",
    type: "Nehru Jacket",
    occasion: "Festive",
    fits: ["Slim"],
  },
  bandhgala: {
    noun: "Bandhgala",
    collar: "Mandarin",
    sleeves: "Full Sleeves",
    type: "Bandhgala",
    occasion: "Festive",
    fits: ["Slim"],
  },
  kurta: {
    noun: "Kurta",
    collar: "Mandarin",
    sleeves: "Full Sleeves",
    type: "Kurta",
    occasion: "Festive",
    fits: ["Regular"],
  },
  womenShirt: { ...SHIRT, noun: "Shirt", fits: ["Regular", "Slim"] },
  womenTee: { ...TEE, noun: "Fitted T-Shirt" },
  blouse: {
    noun: "Puff Sleeve Blouse",
    neck: "V Neck",
    sleeves: "Three-Quarter Sleeves",
    type: "Top",
  },
  boatTop: {
    noun: "Boat Neck Top",
    neck: "Boat Neck",
    sleeves: "Three-Quarter Sleeves",
    type: "Top",
  },
  camisole: { noun: "Sleeveless Top", neck: "V Neck", sleeves: "Sleeveless", type: "Top" },
  tunic: { noun: "Tunic", neck: "V Neck", sleeves: "Three-Quarter Sleeves", type: "Tunic" },
  womenKurta: {
    noun: "Straight Kurta",
    neck: "Mandarin",
    sleeves: "Three-Quarter Sleeves",
    type: "Kurta",
    occasion: "Festive",
  },
  womenJumper: { ...KNIT, noun: "Cable Knit Sweater", neck: "Crew Neck" },
  womenBomber: { ...JACKET, noun: "Cropped Bomber Jacket" },
  trousers: { ...LEGS, noun: "Formal Trousers", occasion: "Formal" },
  jeans: { ...LEGS, noun: "Straight Jeans", type: "Jeans", fits: ["Straight"] },
  joggers: { ...LEGS, noun: "Joggers", type: "Joggers" },
  shorts: { noun: "Chino Shorts", type: "Shorts", fits: ["Regular", "Slim"] },
  chinos: { ...LEGS, noun: "Chinos", type: "Chinos" },
  skinnyJeans: { ...LEGS, noun: "Skinny Jeans", type: "Jeans", fits: ["Skinny"] },
  wideJeans: { ...LEGS, noun: "Wide Leg Jeans", type: "Jeans", fits: ["Relaxed"] },
  leggings: { ...LEGS, noun: "Leggings", type: "Leggings", fits: ["Skinny"] },
  pyjamas: { ...LEGS, noun: "Lounge Pants", type: "Lounge Pants", fits: ["Relaxed"] },
  sportShorts: { noun: "Drawstring Shorts", type: "Shorts", fits: ["Relaxed"] },
  cargo: { ...LEGS, noun: "Cargo Trousers", type: "Cargos", fits: ["Relaxed"] },
  palazzo: { ...LEGS, noun: "Palazzo Trousers", type: "Palazzos", fits: ["Relaxed"] },
  skirt: { noun: "A-Line Skirt", type: "Skirt", length: "Knee Length" },
  pleatedSkirt: { noun: "Pleated Midi Skirt", type: "Skirt", length: "Midi" },
  pencilSkirt: { noun: "Pencil Skirt", type: "Skirt", length: "Knee Length", occasion: "Formal" },
  dress: {
    noun: "Belted Dress",
    neck: "Scoop Neck",
    sleeves: "Sleeveless",
    type: "Dress",
    length: "Knee Length",
    occasion: "Party",
  },
  shirtDress: {
    noun: "Shirt Dress",
    collar: "Spread Collar",
    sleeves: "Three-Quarter Sleeves",
    type: "Dress",
    length: "Knee Length",
  },
  maxiDress: {
    noun: "Tiered Maxi Dress",
    neck: "V Neck",
    sleeves: "Half Sleeves",
    type: "Dress",
    length: "Maxi",
    occasion: "Vacation",
  },
  blazer: { ...TAILORED, noun: "Blazer" },
  suit: { ...TAILORED, noun: "Two-Piece Suit", type: "Suit" },
  doubleBlazer: { ...TAILORED, noun: "Double-Breasted Blazer", collar: "Peak Lapel" },
  tuxedo: { ...TAILORED, noun: "Tuxedo", collar: "Shawl Lapel", type: "Suit", occasion: "Party" },
  overcoat: { ...TAILORED, noun: "Overcoat", type: "Coat" },
  brief: { noun: "Briefs", type: "Briefs" },
  trunk: { noun: "Trunks", type: "Trunks" },
  boxers: { noun: "Boxer Shorts", type: "Boxers" },
  panty: { noun: "Hipster Panty", type: "Panties" },
  bra: { noun: "T-Shirt Bra", type: "Bras" },
  socks: { noun: "Crew Socks", type: "Socks" },
  sneaker: { noun: "Court Sneakers", type: "Sneakers" },
  runner: { noun: "Running Shoes", type: "Sports Shoes", occasion: "Sports" },
  derby: { noun: "Derby Shoes", type: "Formal Shoes", occasion: "Formal" },
  loafer: { noun: "Penny Loafers", type: "Loafers" },
  boot: { noun: "Chelsea Boots", type: "Boots" },
  heel: { noun: "Pointed Pumps", type: "Heels", occasion: "Party" },
  sandal: { noun: "Buckle Sandals", type: "Sandals" },
  belt: { noun: "Belt", type: "Belts", occasion: "Formal" },
  tote: { noun: "Tote Bag", type: "Bags" },
  handbag: { noun: "Satchel", type: "Bags" },
  backpack: { noun: "Backpack", type: "Bags" },
  wallet: { noun: "Bi-Fold Wallet", type: "Wallets" },
  tie: { noun: "Tie", type: "Ties", occasion: "Formal" },
  cap: { noun: "Baseball Cap", type: "Caps" },
  watch: { noun: "Analogue Watch", type: "Watches" },
  glasses: { noun: "Sunglasses", type: "Sunglasses" },
  scarf: { noun: "Scarf", type: "Scarves" },
};
