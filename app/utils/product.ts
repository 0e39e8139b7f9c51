import { toId } from "./ids";

type Id = number | string;

export type Priced = {
  Price?: number | string;
  SellingPrice?: number | string;
  /** Percent, and when it holds. */
  Discount?: { Amount?: number | string; StartDate?: string; EndDate?: string };
};

/** When a size, or a product of a list, can be delivered, and how. */
export type DeliveryMode = {
  deliveryType?: string;
  deliveryTypeTag?: string;
  deliveryTypeMsg?: string;
  timeLineMsg?: string;
  /** Days; 0 or nothing is the same day. */
  estimated_delivery?: number | string;
};

export type ProductSize = Priced & {
  ID?: Id;
  Name?: string;
  /** An empty text in some answers. */
  Quantity?: number | string;
  IsDefault?: number | string;
  Unitprice?: number | string;
  deliveryMode?: DeliveryMode;
};

/** Only pictures with `SFO` 1 are shown; they may carry a monogram, too. */
export type ProductImage = { ID?: Id; Extension?: string; Position?: Id; SFO?: number | string };
/** `Position` is its place among the pictures, from 1. */
export type ProductVideo = { Path?: string; Position?: number | string; SFO?: number | string };

type ColourWay = {
  ProductID?: Id;
  ShopID?: Id;
  id_shop?: Id;
  Name?: string;
  Color?: string;
  ColorHex?: string;
  Media?: { Images?: ProductImage[] };
};

/** A product as the engine and the product service describe it. Any field may be missing, and nobody writes into it. */
export type ProductRecord = Priced & {
  ProductID?: Id;
  ShopID?: Id;
  id_shop?: Id;
  brand?: string;
  Name?: string;
  LinkRewrite?: string;
  MetaTitle?: string;
  Description?: string;
  StyleCode?: string;
  DefaultCategoryID?: Id;
  DefaultCategoryName?: string;
  ParentCategoryName?: string;
  Gender?: string;
  GenderID?: Id;
  Unitprice?: number | string;
  Quantity?: number;
  Color?: string;
  ColorHex?: string;
  Sizes?: ProductSize[];
  Media?: { Images?: ProductImage[]; Videos?: ProductVideo[] };
  /** The attributes of the detail list. Some have a place of their own. */
  Features?: Record<string, string | undefined>;
  subbrand?: string;
  Subbrand?: string;
  PublishedDate?: string;
  /** Units sold in so many days. */
  SixtyDays?: number;
  FifteenDays?: number;
  ColorWayData?: ColourWay[];
  SimilarProducts?: unknown;
  IsWishlisted?: boolean;
  hasSizeChart?: number | string;
  pdp_size_bottom_text?: string;
  Hour1View?: number;
  Hour24View?: number;
  IsReturnable?: number | string;
  IsExchange?: boolean | number | string;
  productDeclaration?: Record<string, string>;
  GenericNameOfProduct?: string;
  NetQuantity_1?: string;
  MonthAndYearOfManufacturer?: string;
  CountryOfOrigin?: string;
  ManufacturerInfo?: string;
  CustomerCareDetails?: string;
  deliveryContent?: {
    delivery?: { msg1?: string; msg2?: string; msg3?: string; msg4?: string };
    Returns?: { msg1?: string; msg4?: string; termslink?: string };
  };
  /** What a monogram may look like; the lists are JSON texts. */
  Monogram?: { Personalisation?: string; Placements?: string; Colors?: string };
  /** The pattern of custom jeans; its id is the `Position` of the picture that shows it. */
  Customisations?: { FeatureValueID?: Id; FeatureValueName?: string }[];
  personalisation?: string;
  productLabel?: string;
  trackingUrl?: string;
  clickTrackingURL?: string;
  clickURL?: string;
};

/** An entry of a list answer. */
export type ProductHit = {
  _id?: Id;
  _source?: ProductRecord;
  /** "product", or the kind of something else, which only has a `Path`. */
  _type?: string;
  Path?: string;
};

/** What the engine adds to a product of a list: its press address, its badge and when it can be delivered. */
export type ProductLabelEntry = DeliveryMode & {
  clickURL?: string;
  productLabel?: string;
  monogramFlag?: boolean;
};
export type ClickAndLabelMap = { [productId: string]: ProductLabelEntry };

type Found = { body?: { hits?: { hits?: ProductHit[] } } };
/** How the product service answers. A scanned product lies one level deeper than others. */
export type ProductAnswer = Found & { productInfo?: Found; fraudcustomer?: boolean };

const firstProduct = (found?: Found) => found?.body?.hits?.hits?.[0]?._source;
export const productOfAnswer = (results?: ProductAnswer) =>
  firstProduct(results?.productInfo) ?? firstProduct(results);

type AnyProduct = ProductHit & ProductRecord;

const productId = ({ _id, _source, ProductID }: AnyProduct) =>
  _id ?? _source?.ProductID ?? ProductID;

export const getProductLabelData = (
  product?: AnyProduct | null,
  data?: ClickAndLabelMap | null,
): ProductLabelEntry => (product && data?.[String(productId(product))]) ?? {};

/** The data may also be the product's own entry. */
export function getClickUrl(
  product?: AnyProduct | null,
  data?: ClickAndLabelMap | ProductLabelEntry | null,
): string {
  if (!product || !data) return "";
  const entry = getProductLabelData(product, data as ClickAndLabelMap);
  return entry.clickURL ?? (data as ProductLabelEntry).clickURL ?? "";
}

export const isMonogramProduct = (product?: AnyProduct | null, data?: ClickAndLabelMap | null) =>
  getProductLabelData(product, data).monogramFlag ?? false;

/** The shop that sells a product. */
export const shopOf = (product?: { ShopID?: unknown; id_shop?: unknown } | null) =>
  toId(product?.ShopID ?? product?.id_shop);

/** What a size selector shows as sold out. A size whose stock isn't known may be chosen. */
export const isSoldOut = ({ Quantity }: ProductSize) => Quantity === 0;
/** What can be promised: advice and size charts name only such sizes. */
export const isInStock = ({ Quantity }: ProductSize) => Number(Quantity) > 0;

type BagLine = { id_product?: unknown; size?: unknown };
/** The line of the bag with the product in this size, or in any when none is named. */
export const findInBag = <Line extends BagLine>(
  lines: readonly Line[] | null | undefined,
  productId: Id | undefined,
  size?: string,
) =>
  lines?.find(
    (line) => toId(line.id_product) === toId(productId) && (!size || String(line.size) === size),
  );

const EXPRESS = ["express", "express/storemode"];
const FROM_STORE = "storemode";
export const isExpress = ({ deliveryType = "" }: DeliveryMode) => EXPRESS.includes(deliveryType);
const isFromStore = ({ deliveryType }: DeliveryMode) => deliveryType === FROM_STORE;
/** Faster than the warehouse, in whatever way. */
export const isFast = (mode: DeliveryMode) => isExpress(mode) || isFromStore(mode);

/** The promise for the chosen size; while none is chosen, the best that a size has, if any is fast. */
export function deliveryModeOf(sizes: readonly ProductSize[], chosen: Partial<ProductSize> = {}) {
  if (chosen.Name) return chosen.deliveryMode ?? {};
  const modes = sizes.flatMap(({ deliveryMode }) => deliveryMode ?? []);
  return modes.find(isExpress) ?? modes.findLast(isFromStore);
}
