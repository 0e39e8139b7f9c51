/*
 * Holds the looks of the brands and finds products to go with them. `looksOf` turns a brand's rows
 * into cards with a collection id worked out from the brand's and the row's places; `lookProducts`
 * searches those same cards for an id. It then takes the garments drawn for the look's picture and
 * lets `nearest` replace each with the closest product in stock. Nothing links a look to products
 * by hand, so they follow the picture and the catalogue.
 */
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { DEPARTMENTS, type Look as Design } from "../catalogue/assortment";
import { catalogue, type Product } from "../catalogue/catalogue";
import { rgb } from "../pictures/colours";
import type { Garment } from "../pictures/garmentPicture";
import { outfitsFor } from "../pictures/scenes/outfits";

/**
 * The shot does two jobs: it names the picture, and its last two values choose the outfits from
 * which the products are found. Changing a seed therefore changes what the look sells, and the
 * text beside it should still fit.
 */
type Row = readonly [
  title: string,
  text: string,
  shot: readonly [scene: "hero" | "flatlay", who: "men" | "women", seed: number],
];

/** The looks of each brand, for its home page, its feed and its look-books. */
// biome-ignore format: a table
const ROWS: { readonly [Key in BrandKey]?: readonly Row[] } = {
  bn: [
    ["The nine o'clock", "A sky-blue shirt and charcoal trousers, for the first meeting and the last.", ["hero", "men", 0]],
    ["The client lunch", "Wide rust trousers under ivory satin.", ["hero", "women", 2]],
    ["The off-site", "Stripes and chinos that survive a morning in the car.", ["flatlay", "men", 2]],
    ["The big pitch", "Navy from collar to cuff, with brown shoes.", ["hero", "men", 1]],
    ["The corner office", "A white shirt, a pencil skirt, no further questions.", ["flatlay", "women", 0]],
    ["The farewell", "The blazer that goes from the speech to the bar.", ["hero", "men", 9]],
    ["Dinner at eight", "One red dress does all the talking.", ["hero", "women", 1]],
    ["The long weekend", "White linen, sand chinos and no alarm.", ["flatlay", "men", 3]],
    ["Festive Friday", "A block-printed kurta for the office and after.", ["hero", "women", 3]],
  ],
  dv: [
    ["First dance", "Black satin, cut close, made to move.", ["hero", "men", 0]],
    ["The best man", "A mustard kurta for the morning's ceremonies.", ["hero", "men", 9]],
    ["Winter reception", "Slate grey, double-breasted, with a plain loafer.", ["hero", "men", 12]],
    ["The morning after", "Last night's jacket, laid to rest.", ["flatlay", "men", 0]],
    ["The toast", "A dinner jacket in the colour of what is in the glass.", ["hero", "men", 3]],
    ["Carriages at one", "A midnight bandhgala over ivory.", ["hero", "men", 6]],
    ["The receiving line", "Grey that looks well beside everybody.", ["flatlay", "men", 2]],
    ["A box at the opera", "Wine satin, seen best by a dim light.", ["flatlay", "men", 3]],
    ["The procession", "For the longest short walk of your life.", ["flatlay", "men", 1]],
    ["Turmeric morning", "Cotton that doesn't mind a blessing or two.", ["flatlay", "men", 4]],
  ],
  gr: [
    ["The handshake", "Brown leather over black, firm but friendly.", ["hero", "men", 6]],
    ["The day off", "Checked pyjamas, until further notice.", ["hero", "men", 9]],
    ["The second mortgage", "Camel herringbone. Worth every instalment.", ["flatlay", "men", 3]],
    ["The promotion", "A navy suit that has already accepted.", ["hero", "men", 12]],
    ["The long lunch", "A striped shirt and beige trousers with room for dessert.", ["hero", "men", 5]],
    ["The night train", "An overcoat to sleep under and arrive in.", ["hero", "men", 3]],
    ["The annual report", "Sober navy, with figures to match.", ["flatlay", "men", 2]],
    ["The open road", "A leather jacket that improves with every mile.", ["flatlay", "men", 1]],
    ["The club", "Tan shoes, and a collar that stays put.", ["flatlay", "men", 0]],
  ],
  klv: [
    ["Skipper", "A striped polo and white shorts, all hands on deck.", ["hero", "men", 4]],
    ["First mate", "Breton stripes over wide, washed denim.", ["hero", "women", 4]],
    ["Dockside", "A grey sweatshirt for when the wind turns.", ["flatlay", "men", 1]],
    ["Shore leave", "The puffer that packs into its own pocket.", ["hero", "men", 7]],
    ["Dawn watch", "A shirt dress in the colour of the early sky.", ["hero", "women", 3]],
    ["Home port", "Signal red, seen from the far end of the quay.", ["hero", "men", 10]],
    ["Harbour lights", "Rose satin and dark denim, ashore after dark.", ["flatlay", "women", 2]],
    ["Race day", "Navy and white, and nothing to slow you down.", ["flatlay", "men", 0]],
    ["Lay day", "No wind, no plans, a clean red polo.", ["flatlay", "men", 2]],
  ],
  nq: [
    ["Morning mist", "A cable knit and cords for the first walk of the day.", ["hero", "men", 3]],
    ["Tea break", "Fair Isle, a flask and twenty minutes.", ["hero", "men", 12]],
    ["Last over", "A green polo, with the light going.", ["flatlay", "men", 0]],
    ["The long way home", "Red checks and boots that like a detour.", ["hero", "men", 6]],
    ["The members' stand", "A navy blazer, as the rules require.", ["hero", "men", 9]],
    ["Rain stopped play", "Thick wool, and no hurry at all.", ["flatlay", "men", 3]],
    ["The opening pair", "Pique and chinos, in for the whole day.", ["hero", "men", 5]],
    ["Log pile", "Flannel that has earned its fire.", ["flatlay", "men", 1]],
    ["The pavilion dinner", "Beige, navy and polished brown.", ["flatlay", "men", 4]],
    ["Twelfth man", "Warm enough to sit out an innings in.", ["flatlay", "men", 2]],
  ],
  ql: [
    ["Line 4, 6:12 am", "Black cargos and one loud tee.", ["hero", "men", 9]],
    ["Corner shop", "Denim on denim. We said what we said.", ["hero", "men", 12]],
    ["Rooftop", "An olive bomber for above the noise.", ["flatlay", "men", 2]],
    ["Last train", "A rust hoodie, hood up, music on.", ["hero", "men", 15]],
    ["Guest list", "Rose satin and the darkest jeans.", ["hero", "women", 3]],
    ["Heatwave", "A mustard maxi and flat sandals.", ["hero", "women", 1]],
    ["Record fair", "Stripes, wide legs, deep pockets.", ["flatlay", "women", 2]],
    ["Skate park", "Made to be fallen in.", ["flatlay", "men", 1]],
    ["Sunday, 3 pm", "Breakfast clothes.", ["flatlay", "men", 3]],
  ],
  tlm: [
    ["Harbour breakfast", "White linen and sand chinos, before the boats are back.", ["hero", "men", 1]],
    ["Market morning", "Breton stripes and a basket.", ["flatlay", "women", 1]],
    ["The last ferry", "A striped shirt dress for the crossing.", ["hero", "women", 4]],
    ["A table outside", "A navy blazer for when the sun has gone.", ["hero", "men", 3]],
    ["Low tide", "A printed shirt, shorts and wet feet.", ["hero", "men", 9]],
    ["The gallery", "Green pleats under soft ecru wool.", ["hero", "women", 2]],
    ["Siesta", "Indigo block print, down to the ankle.", ["hero", "women", 3]],
    ["The lighthouse", "Navy stripes, white linen, suede.", ["flatlay", "men", 0]],
    ["The coast road", "A Bengal stripe with the sleeves rolled.", ["flatlay", "men", 2]],
  ],
};

/** The place of the one look of each brand whose products have all gone. */
const SOLD_OUT = 7;

/**
 * Brands without rows are absent here, and `looksOf` gives them an empty list.
 */
export const LOOK_BRANDS = Object.keys(ROWS) as BrandKey[];

/**
 * Each brand has a block of 100 ids: the seventh look of the brand at place 2 in `BRANDS` is 20000
 * + 200 + 6 = 20206. More than 100 looks would run into the next brand's block, and a new order of
 * `BRANDS` changes the ids. Reels count from 22000, so the blocks stay below them for the first
 * twenty brands. The unique id counts from 1, the collection id from 0.
 */
export const looksOf = (brand: BrandKey) =>
  (ROWS[brand] ?? []).map(([title, contentText, shot], at) => ({
    collectionId: String(20_000 + BRANDS.indexOf(brand) * 100 + at),
    uniqueId: `${brand}-look-${at + 1}`,
    title,
    contentText,
    shot,
  }));

/** What the brand sells that is most like a garment of a picture, if it has that kind at all. */
function nearest(brand: BrandKey, gender: string, { cut, cloth, colour }: Garment) {
  // Tests the department, not the product's own cut: any product passes whose department is for
  // this gender and lists the cut among its looks. That leaves something similar to offer when the
  // exact cut is sold out. The gender is put in lower case to match "men" and "women" from the
  // shot.
  const isOfKind = ({ department }: Product) =>
    DEPARTMENTS[department].gender.toLowerCase() === gender &&
    (DEPARTMENTS[department].looks as readonly Design[]).some(([made]) => made === cut);
  // A distance, where lower is closer. Cut and cloth are penalties and not conditions, added to
  // the distance between the two colours. The right cut in another cloth, with colours 60 apart,
  // scores 50 + 60 = 110 and beats another cut in the very same cloth and colour, which scores
  // 300.
  const far = (product: Product) =>
    (product.cut === cut ? 0 : 300) +
    (product.cloth === cloth ? 0 : 50) +
    Math.hypot(...rgb(product.colour.hex).map((part, i) => part - (rgb(colour)[i] ?? 0)));
  // A product needs at least one stock entry that isn't zero. The sort works on the filtered copy,
  // so the catalogue keeps its order, and products equally far stay in that order. If nothing
  // passes, the result is undefined and the caller drops that garment.
  return catalogue
    .byBrand(brand)
    .filter((product) => isOfKind(product) && product.stock.some(Boolean))
    .sort((a, b) => far(a) - far(b))[0];
}

/**
 * Added to the garments of flat lays only. It goes through `nearest` like the rest, so it yields a
 * product only where the brand has a department with belts for that gender.
 */
const BELT: Garment = { cut: "belt", cloth: "leather", colour: "#6b4428" };

/** The products of a look's collection: its outfit, then what hangs or lies beside it. Nothing for other ids. */
export function lookProducts(collectionId: number) {
  for (const brand of LOOK_BRANDS) {
    const looks = looksOf(brand);
    // The cards carry their ids as strings, hence the conversion. NaN equals nothing, so it ends
    // as an unknown id does, with undefined.
    const look = looks.find((one) => Number(one.collectionId) === collectionId);
    if (!look) continue;
    // Comparing by identity works because both sides come from the one `looks` array; a second
    // call of `looksOf` would make new objects. The eighth look, such as "The long weekend" of
    // `bn`, gives an empty list, which callers can tell from the undefined of an unknown id.
    if (look === looks[SOLD_OUT]) return [];
    const [scene, who, seed] = look.shot;
    // The first outfit is the one worn, and the default keeps the spread below working if there is
    // none.
    const [worn = [], ...others] = outfitsFor(brand, who, seed);
    // Takes the last garment but one of every other outfit. An outfit with a single garment has
    // none there and adds nothing.
    const beside = others.flatMap((outfit) => outfit.at(-2) ?? []);
    const garments = [...worn, ...(scene === "flatlay" ? [BELT] : []), ...beside];
    // Different garments can end at the same product, so duplicates go before the cut to four. Six
    // garments of which two find the same product leave five, and the first four are kept. The
    // worn outfit comes first in the list and so has the first claim to a place.
    return [...new Set(garments.flatMap((one) => nearest(brand, who, one) ?? []))].slice(0, 4);
  }
}
