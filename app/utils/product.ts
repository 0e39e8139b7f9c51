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
export type ProductImage = { ID?: Id; Extension?: string; SFO?: number | string };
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
  personalisation?: string;
  productLabel?: string;
  trackingUrl?: string;
  clickTrackingURL?: string;
  clickURL?: string;
};

/** An entry of a list answer. */
export type ProductHit = { _id?: number | string; _source?: ProductRecord };

/** What the engine adds to a product of a list. */
export type ClickAndLabelData = {
  clickURL?: string;
  productLabel?: string;
  monogramFlag?: boolean;
};
export type ClickAndLabelMap = { [productId: string]: ClickAndLabelData };

type AnyProduct = ProductHit & ProductRecord;

const productId = ({ _id, _source, ProductID }: AnyProduct) =>
  _id ?? _source?.ProductID ?? ProductID;

export const getProductLabelData = (
  product?: AnyProduct | null,
  data?: ClickAndLabelMap | null,
): ClickAndLabelData => (product && data?.[String(productId(product))]) ?? {};

/** The data may also be the product's own entry. */
export function getClickUrl(
  product?: AnyProduct | null,
  data?: ClickAndLabelMap | ClickAndLabelData | null,
): string {
  if (!product || !data) return "";
  const entry = getProductLabelData(product, data as ClickAndLabelMap);
  return entry.clickURL ?? (data as ClickAndLabelData).clickURL ?? "";
}

export const isMonogramProduct = (product?: AnyProduct | null, data?: ClickAndLabelMap | null) =>
  getProductLabelData(product, data).monogramFlag ?? false;
