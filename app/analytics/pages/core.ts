/*
 * Gathers what Adobe reports share and sends them: complete merges a report's context with the
 * common fields, and trackState and trackAction pass the result to the SDK. Around that sit
 * lookups from routes to page names, from link parameters to campaign fields, and from the store
 * to postcode and delivery mode. The larger part turns a product, bag line or order line into one
 * delimited text: createProductData picks the first field present among the names each source
 * uses, and linesData joins several such texts. Brand and store choices are read from the app's
 * state at the time of the call.
 */
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import type { Fields } from "../../platform/sdks/interfaces";
import { sdks } from "../../platform/sdks/sdks";
import { getState } from "../../store/holder";
import { getProductSubBrand } from "../../utils/catalogue/subBrand";
import { toId } from "../../utils/ids";
import { logDebug } from "../../utils/logging/log";
import { setCommonData } from "../commonData";
import type { Item, Size } from "../item";
import { chosenSize } from "../productPage";
import { reporter } from "../reporter";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "./vocabulary";

export const report = reporter("enableAdobe");

type Report = {
  /** The page that the common fields name, and its part of the app. */
  page?: string;
  /**
   * Passed to setCommonData along with the page; both may be left out.
   */
  channel?: string;
  context?: Fields;
  /** A press on a banner: it names a campaign instead of a page. */
  isBanner?: boolean;
  /** Fields that are added last, over common ones of the same name. */
  last?: (common: Fields) => Fields;
};

/**
 * The order of merging is the rule here: common fields first, then those of `last`, which receives
 * the finished common fields and can build on them, as the campaign of a banner does.
 */
async function complete({ page, channel, context, isBanner, last }: Report): Promise<Fields> {
  // The copy keeps the caller's context object from being changed and turns a missing context into
  // an empty one.
  const common = await setCommonData({ ...context }, page, channel, isBanner);
  return { ...common, ...last?.(common) };
}

/** Reports that a page shows. */
export async function trackState(name: string, details: Report) {
  // The SDK is called only after the common fields have arrived, so a report leaves later than the
  // call, and none leaves if gathering them fails.
  const context = await complete(details);
  logDebug("Adobe Load", name, context);
  sdks.pages.trackState(name, context);
}

/** Reports a press. */
export async function trackAction(name: string, details: Report) {
  const context = await complete(details);
  logDebug("Adobe Click", name, context);
  sdks.pages.trackAction(name, context);
}

type PageKey = keyof typeof ADOBE_PAGE_NAME;
type ChannelKey = keyof typeof ADOBE_PAGE_CHANNEL;
type RouteKey = keyof typeof ROUTE_NAMES;

/**
 * The routes are keys of ROUTE_NAMES, while getCurrentPage compares their values. The first
 * matching row wins, so a route should stand in one row only.
 */
const PAGES: [routes: RouteKey[], page: PageKey, channel: ChannelKey][] = [
  [["TAB_PROFILE"], "MY_PROFILE", "PROFILE"],
  [["TAB_HOME"], "HOME_PAGE", "HOME"],
  [["TAB_CATEGORY", "CLP"], "CLP", "CATEGORY"],
  [["RECOMMENDATION_PLP", "PLP"], "PLP", "PRODUCT_LISTING"],
  [["PDP", "MONOGRAM_PDP"], "PDP", "PRODUCT"],
  [["CART_SCREEN"], "CART_PAGE", "CART"],
  [["CHECKOUT"], "CHECKOUT_PAGE", "CHECKOUT"],
  [["WEDDING"], "WEDDING_PAGE", "WEDDING"],
  [["COLLECTION_LANDING"], "COLLECTION_PAGE", "COLLECTION"],
  [["SALE_LANDING"], "SALE_PAGE", "SALE"],
  [
    [
      "LOOKBOOK_CAMPAIGN",
      "CAMPAIGN_FESTIVAL",
      "CAMPAIGN_KIDS",
      "LOOK_BOOK_SCREEN",
      "LOOK_BOOK_GALLERY",
    ],
    "LOOKBOOOK_PAGE",
    "LOOKBOOK",
  ],
  [["MY_ACCOUNT_EDIT", "MY_ACCOUNT"], "MY_ACCOUNT", "MY_ACCOUNT"],
  [
    ["MY_ORDER_TRACKING", "MY_ORDER_RETURN", "MY_ORDER_CANCEL", "MY_ORDER_DETAIL", "MY_ORDER"],
    "ORDER_PAGE",
    "ORDER",
  ],
  [["WRITE_REVIEW", "MY_REVIEWS"], "REVIEW_PAGE", "REVIEW"],
  [["ADD_ADDRESS", "MY_ADDRESS"], "ADDRESS_PAGE", "ADDRESS"],
  [["MY_WISHLIST"], "WISHLIST_PAGE", "WISHLIST"],
  [["MONOGRAM_PLP"], "MONOGRAM_PLP", "MONOGRAM_PRODUCT_LISTING"],
  [["MICROSITE"], "MICROSITE_PAGE", "MICROSITE"],
  [["SPOTLIGHT_SCREEN"], "SPOTLIGHT_PAGE", "SPOTLIGHT"],
];

/** What reports call the page of a route; empty texts for one that they don't know. */
export function getCurrentPage(routeName?: string): { pageName: string; channel: string } {
  const found = PAGES.find(([routes]) => routes.some((key) => ROUTE_NAMES[key] === routeName));
  // Callers can take the names apart without a check and use `||` for a page of their own.
  if (!found) return { pageName: "", channel: "" };
  const [, page, channel] = found;
  return { pageName: ADOBE_PAGE_NAME[page], channel: ADOBE_PAGE_CHANNEL[channel] };
}

export type LinkParams = Readonly<Partial<Record<string, string>>>;

/**
 * The order here is the order of the parts in the tracking text. Missing values keep their place:
 * utm_source "mail" with utm_campaign "sale" gives "mail::sale:::".
 */
const CAMPAIGN_KEYS = [
  "utm_source",
  "utm_medium",
  "utm_campaign",
  "utm_content",
  "utm_term",
  "utm_mcid",
];

/** The campaign that a link names; nothing when it names none. */
export const setUTMData = (params: LinkParams = {}) =>
  CAMPAIGN_KEYS.some((key) => params[key] !== undefined)
    ? CAMPAIGN_KEYS.map((key) => params[key]).join(":")
    : undefined;

/** The fields with which a page load tells of the campaign that led to it. */
export function campaignFields(params?: LinkParams | "") {
  // An empty text is accepted in place of parameters and gives no fields. A gclid without any of
  // the campaign keys gives none either, since it does not count towards utm_tracking.
  const utm_tracking = setUTMData(params || {});
  if (!params || !utm_tracking) return {};
  return { utm_tracking, utm_mcid: params.utm_mcid ?? "", gclid: params.gclid ?? "" };
}

/**
 * The store data of the selected brand. Without a selected brand the result is falsy, so callers
 * use `?.` on it.
 */
const storeChoice = () => {
  const { BrandReducer, hyperlocalReducer } = getState();
  return BrandReducer.selectedApp && hyperlocalReducer.brandStoreData[BrandReducer.selectedApp];
};

/** Where orders would be delivered. */
export function commonPincodeTrack() {
  const store = storeChoice();
  // An enabled store decides alone, even if it has no postcode. The delivery address, and "na"
  // after it, count only without such a store.
  if (store?.enabled) return store.postcode;
  return getState().CoreUserReducer.expressDeliveryAddress.postcode || "na";
}

// Products

const EXPRESS = ["express", "express/storemode"];
const FROM_STORE = "storemode";
/** Pages that show lines of a bag, which know their store themselves. */
const BAG_PAGES: unknown[] = [
  ROUTE_NAMES.CART_PAGE,
  ROUTE_NAMES.CHECKOUT_PAGE,
  ROUTE_NAMES.BUYNOW_PAGE,
];

/**
 * The tag wins over the type. Without one, an express type means next day if an estimate is
 * present and same day if not, and "storemode" means two days. Any other type gives an empty text,
 * which getModeDeliveryType replaces with standard delivery.
 */
export function getDeliveryType({
  deliveryTypeTag,
  deliveryType,
  estimated_delivery,
}: NonNullable<Item["deliveryMode"]>): string {
  if (deliveryTypeTag) return String(deliveryTypeTag);
  if (EXPRESS.includes(String(deliveryType)))
    return estimated_delivery ? UIStrings.NEXT_DAY_DELIVERY : UIStrings.SAME_DAY_DELIVERY;
  return deliveryType === FROM_STORE ? UIStrings.TWO_DAY_DELIVERY : "";
}

export function getModeDeliveryType(line: Item) {
  const { deliveryMode } = line;
  // Lines that went through linesData carry the name of their page and are judged by their own
  // store id; all other products are judged by the store chosen in the app.
  const fromStore = BAG_PAGES.includes(line.adobeCallFrom)
    ? toId(line.id_store) !== 0
    : storeChoice()?.enabled;
  const isExpress =
    [...EXPRESS, FROM_STORE].includes(String(deliveryMode?.deliveryType)) ||
    deliveryMode?.deliveryTypeTag;
  // A store outranks express: a bag line with a store and type "express" is in "store mode",
  // though its delivery type still reads as same or next day.
  const mode = fromStore ? "store mode" : isExpress ? "express mode" : "normal mode";
  const deliveryType =
    (deliveryMode && getDeliveryType(deliveryMode)) || UIStrings.FREE_STANDARD_DELIVERY;
  return { mode, deliveryType, modeDeliveryType: `${mode}-${deliveryType}`.toLowerCase() };
}

type Feature = keyof NonNullable<Item["features"]>;
const { BRAND_NAME_BRENVIK, BRAND_NAME_DRAVEMONT, BRAND_NAME_NORQUAY, BRAND_NAME_GRAVELL } =
  BrandConstants;
/**
 * "size" is no feature: ctxDataCreate reads it from the product itself. The order of the rows sets
 * the numbers in the text.
 */
const SHIRT_CHOICES: [name: string, feature: Feature | "size"][] = [
  ["colour", "Color"],
  ["collar", "Collar"],
  ["size", "size"],
  ["fit", "Fit"],
];
/** What shoppers choose for a custom shirt of each brand. */
const CUSTOM_CHOICES: Partial<Record<string, typeof SHIRT_CHOICES>> = {
  [BRAND_NAME_BRENVIK]: [
    ["colour", "Color"],
    ["size", "size"],
    ["pattern", "Pattern"],
  ],
  [BRAND_NAME_DRAVEMONT]: SHIRT_CHOICES,
  [BRAND_NAME_NORQUAY]: SHIRT_CHOICES,
  [BRAND_NAME_GRAVELL]: SHIRT_CHOICES,
};

/**
 * Counts from one and writes "na" for null or undefined: colour "Blue" without a size gives
 * "Cust1:colour-Blue_Cust2:size-na".
 */
const numbered = (prefix: string, choices: [name: string, value: unknown][]) =>
  choices.map(([name, value], at) => `${prefix}${at + 1}:${name}-${value ?? "na"}`).join("_");

/** How a product was made the shopper's own. */
export function ctxDataCreate(product: Item) {
  const { Monogram, Features, personalisation, features, monogramValues } = product;
  // Tested before the monogram, so a product that is both is reported as customized, with eVar188
  // "na". The product or its features may carry the mark.
  if ([personalisation, Features?.Restriction].includes(UIStrings.CUSTOM_SELECTION)) {
    // The brand must equal a key of CUSTOM_CHOICES exactly. For other brands the list is empty,
    // and so is eVar91.
    const choices = CUSTOM_CHOICES[String(product.brand)] ?? [];
    const chosen = choices.map(([name, feature]): [string, unknown] => [
      name,
      feature === "size" ? product.size : features?.[feature],
    ]);
    return { eVar91: numbered("Cust", chosen), eVar92: "customization", eVar188: "na" };
  }
  const MONOGRAM = UIStrings.MONOGRAM.toUpperCase();
  // Either both the monogram data and the restriction say so, or one of the two personalisation
  // fields does. All are compared with the upper-case word.
  const isMonogram =
    (Monogram?.Personalisation === MONOGRAM && Features?.Restriction === MONOGRAM) ||
    [personalisation, product.Personalization].includes(MONOGRAM);
  if (!isMonogram) return { eVar91: "na", eVar92: "regular", eVar188: "na" };
  // Each value comes from monogramValues or else from the flat field of a bag line. `||` also
  // passes over empty texts, so the result shows "na" for them.
  const eVar188 = numbered("mono", [
    ["initials", monogramValues?.initials || product.monogram_initials || "na"],
    ["fontstyle", monogramValues?.fontStyle || product.monogram_font || "na"],
    ["color", monogramValues?.fontcolor || product.monogram_color || "na"],
    ["monogramstyle", monogramValues?.monogramstyle || product.monogram_style || "na"],
    ["placement", monogramValues?.placement || product.monogram_placement || "na"],
  ]);
  return { eVar91: "na", eVar92: MONOGRAM.toLowerCase(), eVar188 };
}

/**
 * Rounds down and turns missing or unreadable amounts into 0: "1299.5" gives 1299.
 */
const wholeAmount = (amount: unknown) => Math.floor(Number(amount)) || 0;

export function calcSellingPrice(product: Item, sizePrice?: unknown) {
  const { priceUniqueId, sellingprice } = product;
  if (priceUniqueId && sellingprice) {
    // The discounts of an order's line come as one text.
    const discounts = String(priceUniqueId).split("-").map(Number);
    // Takes each discount off in turn: selling price "1000" with "100-50" gives 1000 - 100 - 50 =
    // 850. This path does not round, unlike the one below.
    return discounts.reduce((price, discount) => price - discount, Number(sellingprice));
  }
  // The order of the fields is their priority, and `??` lets a price of 0 stand. The price of the
  // size comes before the product's general one, but after amounts that already belong to a bag or
  // order line.
  return wholeAmount(
    product.ActualAmount ??
      product.price_after_discounts ??
      product.finalproductprice ??
      sizePrice ??
      product.SellingPrice ??
      product.totalPrice,
  );
}

function discountOf(product: Item) {
  const { Price, SellingPrice } = product;
  // Used only if no source names a discount. Both prices must be present, otherwise the missing
  // one would count as 0; 1999 and 1499 give 500.
  const difference =
    Price != null && SellingPrice != null ? Number(Price) - Number(SellingPrice) : 0;
  return wholeAmount(
    product.totalProductDiscount ??
      product.totalproductleveldiscount ??
      product.discountAmount ??
      difference,
  );
}

/** Lines of the bag say so themselves, of other products the stock tells. */
const isOutOfStock = ({ outofstock, Quantity }: Item) =>
  outofstock == null ? Quantity != null && Number(Quantity) === 0 : Number(outofstock) !== 0;

/**
 * Writes null and undefined as "na" and blanks out the separators within values, so "Shirts|Slim"
 * becomes "Shirts Slim". Without that, a name containing a comma would look like the start of
 * another product.
 */
const items = (values: Record<string, unknown>) =>
  Object.entries(values)
    // These marks separate the parts of the whole text.
    .map(([name, value]) => `${name}=${String(value ?? "na").replace(/[,;|]/g, " ")}`)
    .join("|");

/** One product as the "&&products" text describes it. */
export function createProductData(
  product: Item,
  index?: number,
  size?: Size | null,
  sourcePage?: string,
) {
  const { selectedStoreId } = getState().BrandReducer;
  const shop = toId(product.ShopID ?? product.id_shop ?? product.shopId);
  // The capitalised Quantity is not used here, because isOutOfStock reads it as stock. A product
  // without a count of its own is reported as one piece.
  const quantity = product.productQuantity ?? product.quantity ?? 1;
  const price = calcSellingPrice(product, size?.SellingPrice);
  // The amount of a bag line comes first, then that of the size, then the product's and the order
  // line's. It is kept apart from the selling price and sent as event13.
  const listPrice =
    product.mrpproductPrice ?? size?.Price ?? product.Price ?? product.originalPrice;
  const own = ctxDataCreate(product);
  // Six parts joined by semicolons, the first one empty. Product 123 with Price 1999 and
  // SellingPrice 1499, without a size, starts
  // ";123;1;1499;event13=1999|event14=1499|event15=500|event61=1;". The position counts from one,
  // so index 0 is sent as eVar23=1.
  return [
    "", // the category is not used
    product.id_product ?? product.ProductID ?? product.productId,
    quantity,
    price,
    items({
      event13: wholeAmount(listPrice),
      event14: price,
      event15: discountOf(product),
      event61: quantity,
    }),
    items({
      eVar19:
        product.categoryname ??
        product.DefaultCategoryName ??
        product.DefaultCategoryname ??
        product.productCategory,
      eVar23: index === undefined ? "na" : index + 1,
      eVar30: product.name ?? product.ProductName ?? product.Name,
      eVar32: BrandConstants.BRAND_ID_MAPPING[shop] ?? selectedStoreId,
      eVar33: isOutOfStock(product) ? "out of stock" : "available",
      eVar34: product.color ?? product.Color ?? product.ColorName ?? product.Features?.Color,
      eVar35: product.size || size?.Name,
      eVar36: product.gender ?? product.Gender ?? product.GenderName,
      eVar44: product.stylecode ?? product.StyleCode,
      eVar90: getProductSubBrand(product),
      eVar91: own.eVar91,
      eVar92: own.eVar92,
      eVar94: getModeDeliveryType(product).modeDeliveryType,
      eVar59: sourcePage || "na",
      eVar188: own.eVar188,
    }),
  ].join(";");
}

/** A pressed product, in the size that its page has chosen. */
export const productClickDetail = (product: Item, index?: number) =>
  createProductData(product, index, chosenSize());

/**
 * linesData writes the route name of one of these onto a copy of each line. A page added here must
 * also be in BAG_PAGES, or getModeDeliveryType would judge its lines by the app's chosen store
 * instead of their own.
 */
type BagPage = "CART_PAGE" | "CHECKOUT_PAGE" | "BUYNOW_PAGE";

/** The lines of a bag or an order as one text. */
export const linesData = (
  lines: readonly Item[] | null | undefined,
  page: BagPage,
  separator = ",",
) =>
  (lines ?? [])
    .map((line) => createProductData({ ...line, adobeCallFrom: ROUTE_NAMES[page] }))
    .join(separator);
