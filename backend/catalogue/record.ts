/*
 * Turns a catalogue product into the large document that clients read. `productRecord` looks up
 * the facts of its department, cut and cloth, and lets small helpers work out prices, sizes,
 * images, delivery and monogram options. The category and the other colours come from the
 * catalogue. Dates are counted from the moment of the call, so the same product gives a different
 * document on another day. `choicesOf` works on the finished document, not on the product.
 */
import { DAY } from "../../app/utils/text/times";
import { lightness } from "../pictures/colours";
import type { PictureView } from "../pictures/garmentPicture";
import { DEPARTMENTS, SIZES } from "./assortment";
import { catalogue, type Product } from "./catalogue";
import { THREADS } from "./personal";
import { CLOTH_FACTS, CUT_FACTS } from "./wear";

const TITLES = {
  bn: "Brenvik",
  tlm: "Tolmere",
  znr: "Zennor",
  dv: "Dravemont",
  nq: "Norquay",
  klv: "Kelvo",
  ql: "Quillan",
  gr: "Gravell",
} as const;

/** The picture behind each image id of a product. */
export const IMAGE_VIEWS: readonly PictureView[] = ["front", "back", "neck", "hem", "cloth"];

/** Custom jeans are first shown plain, as they are not sold, and directly after that with their pattern. */
export const shotsOf = ({ personal }: Product) => [
  ...(personal?.pattern ? [{ view: "front" as const, isSold: false }] : []),
  ...IMAGE_VIEWS.map((view) => ({ view, isSold: true })),
];

/**
 * Ids count from 1 in the order of `shotsOf`. An ordinary product has images 1 to 5; patterned
 * jeans have six, where 1 is the plain front with SFO 0 and 2 the front with its pattern. Whoever
 * maps an id back to a view has to go through `shotsOf` too, as `IMAGE_VIEWS` alone would be one
 * off for those jeans.
 */
const imagesOf = (product: Product) =>
  shotsOf(product).map(({ isSold }, i) => ({
    ID: i + 1,
    Extension: "jpg",
    Position: i + 1,
    SFO: Number(isSold),
  }));

/**
 * Colours of one design share the lowest id among them: ids 410 to 412 of brand `bn` all start
 * with BN410, and the navy one is BN410-NAV. A personal product uses its own id. An ordinary one
 * needs at least one id in `colours`, as Math.min of nothing is Infinity.
 */
export const styleCodeOf = ({ id, brand, colours, colour, personal }: Product) =>
  `${brand.toUpperCase()}${personal ? id : Math.min(...colours)}-${colour.name.slice(0, 3).toUpperCase()}`;

/** Where a monogram may go, and in which threads: the first one stands out from the cloth. */
function monogramOf({ cut, colour }: Product) {
  // Polos have the type "Polo", so they count as T-shirts here, with a sleeve instead of a cuff.
  const isShirt = CUT_FACTS[cut].type === "Shirt";
  // This is a new array on each call, so reversing it in place below leaves `THREADS` alone. Light
  // cloth keeps Navy first; dark cloth gets White first.
  const threads = Object.entries(THREADS).map(([Name, ColorHex]) => ({ Name, ColorHex }));
  return {
    ParentCategoryName: isShirt ? "Shirts" : "T-Shirts",
    Monogram: {
      Personalisation: "MONOGRAM",
      Placements: JSON.stringify([
        { Placement: "LEFT CHEST", Position: "4" },
        { Placement: isShirt ? "LEFT CUFF" : "LEFT SLEEVES", Position: "2" },
      ]),
      Colors: JSON.stringify(lightness(colour.hex) > 0.45 ? threads : threads.reverse()),
    },
  };
}

/**
 * Takes the date in UTC, whatever the server's time zone, and sets the time to midnight. Negative
 * numbers go back: on the 15th, day(-10) gives the 5th.
 */
const day = (daysFromNow: number) =>
  `${new Date(Date.now() + daysFromNow * DAY).toISOString().slice(0, 10)} 00:00:00`;

/**
 * Rounds to a whole number: 1299 with 15 percent off is 1104.15 and sells at 1104.
 */
export const sellingPrice = ({ price, discount }: Product) =>
  Math.round((price * (100 - discount)) / 100);

export const EXPRESS_DAYS = 1;
export const STANDARD_DAYS = 4;

/** Delivery promise of a size; some sizes leave a store close by on the same day. */
function deliveryOf(product: Product, size: number) {
  // Fixed by id and size, so the promise stays the same between calls. With id 101, 707 + 3 is
  // divisible by 5, so the size at index 3 is express. Personal products always go by standard
  // delivery.
  return !product.personal && (product.id * 7 + size) % 5 === 0
    ? { deliveryType: "express", estimated_delivery: EXPRESS_DAYS }
    : { deliveryType: "standard", estimated_delivery: STANDARD_DAYS };
}

function sizesOf(product: Product) {
  const prices = pricesOf(product);
  // The first size in stock is preselected. When all are sold out findIndex gives -1, which is
  // raised to 0 so that one size is still the default.
  const first = Math.max(
    0,
    product.stock.findIndex((pieces) => pieces > 0),
  );
  // Stock is matched to sizes by position, and a size without a figure counts as sold out. Ids
  // stay unique for up to ten sizes: product 1203 has 12030 to 12039, and an eleventh would take
  // the first id of product 1204.
  return SIZES[DEPARTMENTS[product.department].sizes].map((Name, i) => ({
    ID: product.id * 10 + i,
    Name,
    Quantity: product.stock[i] ?? 0,
    Sequence: i + 1,
    IsDefault: i === first ? 1 : 0,
    ...prices,
    deliveryMode: deliveryOf(product, i),
  }));
}

/**
 * The discount period runs from ten days ago to twenty days ahead at each call, so a reduced
 * product is always within it. Without a discount the object is empty, not absent.
 */
function pricesOf(product: Product) {
  const { price, discount } = product;
  return {
    Price: price,
    SellingPrice: sellingPrice(product),
    Unitprice: sellingPrice(product),
    Discount: discount ? { Amount: discount, StartDate: day(-10), EndDate: day(20) } : {},
  };
}

function description({ brand, cut, cloth, colour, fit }: Product): string {
  const { noun, occasion } = CUT_FACTS[cut];
  const { feel } = CLOTH_FACTS[cloth];
  // "Vacation" needs its own wording, since "vacation occasions" would read badly; "Formal"
  // becomes "For formal occasions".
  const where = occasion
    ? `For ${occasion === "Vacation" ? "days off" : `${occasion.toLowerCase()} occasions`}, and easy to dress down.`
    : "For every day, from the first meeting to the last coffee.";
  const text = `Made from ${feel} in ${colour.name.toLowerCase()}. ${where}`;
  const points = [
    `${fit} fit`,
    "Neat, close stitching throughout",
    `Pairs well with ${noun.includes("Shirt") ? "chinos and loafers" : "what you already own"}`,
  ];
  // Only one shop shows more than plain lines.
  return brand === "klv"
    ? `<p>${text}</p><ul>${points.map((point) => `<li>${point}</li>`).join("")}</ul>`
    : `<p>${text}</p>${points.map((point) => `<br>• ${point}`).join("")}`;
}

/** The product's document as the product engine and the main service hand it out. */
export function productRecord(product: Product) {
  const { id, shopId, name, cut, cloth, colour, fit, department, stock, personal } = product;
  const { gender, group, name: departmentName } = DEPARTMENTS[department];
  // Facts that a cut lacks stay undefined, and JSON leaves such keys out. Only a missing occasion
  // gets a fallback.
  const facts = CUT_FACTS[cut];
  // The default applies only where a cloth names no care of its own.
  const { material, pattern, care = "Machine wash cold with like colours" } = CLOTH_FACTS[cloth];
  // Decides on fit, selling points and model size. Footwear has a size chart as well, but none of
  // these.
  const wearable = group === "Clothing" || group === "Innerwear";
  // A personal product is filed under its own list instead of its department. The lookup may find
  // nothing, in which case the id stays undefined.
  const category = catalogue.category({
    brand: product.brand,
    linkRewrite: personal?.list ?? department,
  });
  // The texts under `Returns` test group and `personal` again, so a change here has to be made
  // there too.
  const isReturnable = group !== "Innerwear" && !personal;
  // Order matters: the monogram part comes after `ParentCategoryName` and replaces "Clothing" with
  // "Shirts" or "T-Shirts". In `LinkRewrite`, NFD splits "é" into a letter and a mark, and the
  // mark is then dropped along with hyphens, so "Monogram Piqué Polo T-Shirt" becomes
  // "monogram-pique-polo-tshirt". `ColorWayData` leaves out the product itself and ids that the
  // catalogue doesn't find.
  return {
    ProductID: id,
    ShopID: shopId,
    id_shop: shopId,
    brand: product.brand,
    Name: name,
    LinkRewrite: name
      .normalize("NFD")
      .replace(/[^\w ]/g, "")
      .replace(/\s+/g, "-")
      .toLowerCase(),
    MetaTitle: `${name} | ${TITLES[product.brand]}`,
    Description: description(product),
    StyleCode: styleCodeOf(product),
    DefaultCategoryID: category?.id,
    DefaultCategoryName: group === "Footwear" ? "Footwear" : departmentName,
    ParentCategoryName: group as string,
    ...(personal?.kind === "MONOGRAM" && monogramOf(product)),
    ...(personal?.pattern && {
      Customisations: [{ FeatureValueID: 2, FeatureValueName: personal.pattern }],
    }),
    Gender: gender,
    GenderID: { Men: 1, Women: 2, Boys: 3, Girls: 4 }[gender],
    ...pricesOf(product),
    Quantity: stock.reduce((sum, pieces) => sum + pieces, 0),
    Color: colour.name,
    ColorHex: colour.hex,
    Sizes: sizesOf(product),
    Media: { Images: imagesOf(product), Videos: [] },
    Features: {
      Brand: TITLES[product.brand],
      Color: colour.name,
      ColorHex: colour.hex,
      ...(wearable && { Fit: fit }),
      Pattern: personal?.pattern ?? pattern,
      Restriction: personal?.kind,
      Material: material,
      Collar: facts.collar,
      Neck: facts.neck,
      Sleeves: facts.sleeves,
      Length: facts.length,
      Occasion: facts.occasion ?? "Casual",
      ProductType: facts.type,
      Subbrand: shopId === 17 ? "Gravell Innerwear" : undefined,
      WashCare: care,
      USP: wearable ? "Breathable,Colour fast,Easy care" : "Hand finished,Built to last",
      ModelSize:
        wearable && gender === "Men"
          ? `Model is 6'1" and wears size <b>${SIZES[DEPARTMENTS[department].sizes].at(2)}</b>`
          : undefined,
      // Kelvo labels such products "steal deal", so there only reduced ones are.
      OnlineExclusive:
        id % 23 === 0 && (product.brand !== "klv" || product.discount) ? "Yes" : undefined,
    },
    PublishedDate: day(-product.age),
    FifteenDays: product.sold15,
    SixtyDays: product.sold60,
    ColorWayData: product.colours
      .filter((other) => other !== id)
      .flatMap((other) => catalogue.byId(other) ?? [])
      .map((other) => ({
        ProductID: other.id,
        ShopID: other.shopId,
        Name: other.name,
        Color: other.colour.name,
        ColorHex: other.colour.hex,
        Media: { Images: imagesOf(other) },
      })),
    IsWishlisted: false,
    hasSizeChart: wearable || group === "Footwear" ? 1 : 0,
    Hour1View: product.sold15,
    Hour24View: product.sold60,
    IsReturnable: Number(isReturnable),
    IsExchange: isReturnable,
    GenericNameOfProduct: facts.type,
    NetQuantity_1: "1 N",
    MonthAndYearOfManufacturer: new Date(Date.now() - (product.age + 60) * DAY).toLocaleDateString(
      "en-IN",
      { month: "long", year: "numeric" },
    ),
    CountryOfOrigin: "India",
    ManufacturerInfo: "Mallora Apparel Works, 18 Hosur Road, Bengaluru 560068",
    CustomerCareDetails: "care@mallora.example, 080 4567 0000",
    deliveryContent: {
      delivery: {
        msg1: "Free delivery across India",
        msg2: personal
          ? "Made for you, so it takes a few days longer"
          : "Delivered in 3 to 5 working days",
        msg3: "Pay by UPI, card or net banking",
        msg4: "Express delivery in selected cities",
      },
      Returns: {
        msg1:
          group === "Innerwear"
            ? "Not returnable for reasons of hygiene"
            : personal
              ? "Made for you, so it can't be returned"
              : "Free returns within 15 days",
        msg4: "Refund to the way you paid",
        termslink: "/return-policy",
      },
    },
  };
}

/** What a line of the bag or of an order tells of the choices behind a custom product. */
export function choicesOf({ ProductID, Features, Media }: ReturnType<typeof productRecord>) {
  const { Color, Collar, Pattern, Fit } = Features;
  // Skips the plain picture of patterned jeans, so product 5201 shows 5201-2.jpg, while a product
  // without a pattern shows its image 1.
  const image = Media.Images.find(({ SFO }) => SFO === 1);
  return {
    features: { Color, Collar, Pattern },
    fit: Fit,
    productimage: `${ProductID}-${image?.ID}.${image?.Extension}`,
  };
}
