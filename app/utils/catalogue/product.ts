import * as v from "valibot";
import {
  amount,
  asSent,
  flag,
  listOf,
  mapOf,
  numeric,
  recordOf,
  text,
  yesOrNo,
} from "../../api/reading";
import { toId } from "../ids";

type Id = number | string;

const priced = {
  Price: amount,
  SellingPrice: amount,
  /** Percent, and when it holds. */
  Discount: recordOf({ Amount: amount, StartDate: text, EndDate: text }),
};
export type Priced = Pick<ProductRecord, keyof typeof priced>;

const delivery = {
  deliveryType: text,
  deliveryTypeTag: text,
  deliveryTypeMsg: text,
  timeLineMsg: text,
  /** Days; 0 or nothing is the same day. */
  estimated_delivery: asSent,
};
/** When a size, or a product of a list, can be delivered, and how. */
export const deliveryModeReader = recordOf(delivery);
export type DeliveryMode = v.InferOutput<typeof deliveryModeReader>;

const sizeReader = v.pipe(
  recordOf({
    ...priced,
    ID: asSent,
    Name: text,
    /** An empty text in some answers. */
    Quantity: asSent,
    IsDefault: asSent,
    /** Its place among the sizes, the smallest first. */
    Sequence: asSent,
    Unitprice: amount,
    deliveryMode: deliveryModeReader,
  }),
  v.check(({ Name }) => Name !== undefined),
);
export type ProductSize = v.InferOutput<typeof sizeReader>;

/** Only pictures with `SFO` 1 are shown; they may carry a monogram, too. */
const imageReader = recordOf({ ID: asSent, Extension: text, Position: asSent, SFO: asSent });
export type ProductImage = v.InferOutput<typeof imageReader>;
/** `Position` is its place among the pictures, from 1. */
const videoReader = recordOf({ Path: text, Position: asSent, SFO: asSent });
export type ProductVideo = v.InferOutput<typeof videoReader>;
export const mediaReader = recordOf({ Images: listOf(imageReader), Videos: listOf(videoReader) });

const outline = {
  ProductID: asSent,
  ShopID: asSent,
  id_shop: asSent,
  Name: text,
  Color: text,
  ColorHex: text,
  Media: mediaReader,
};

export const productReader = recordOf({
  ...outline,
  ...priced,
  brand: text,
  LinkRewrite: text,
  MetaTitle: text,
  Description: text,
  StyleCode: text,
  DefaultCategoryID: asSent,
  DefaultCategoryName: text,
  ParentCategoryName: text,
  Gender: text,
  GenderID: asSent,
  Unitprice: amount,
  Quantity: numeric,
  Sizes: listOf(sizeReader),
  /** The attributes of the detail list. Some have a place of their own. */
  Features: mapOf(v.optional(text)),
  subbrand: text,
  Subbrand: text,
  PublishedDate: text,
  /** Units sold in so many days. */
  SixtyDays: numeric,
  FifteenDays: numeric,
  ColorWayData: listOf(recordOf(outline)),
  SimilarProducts: v.unknown(),
  IsWishlisted: yesOrNo,
  hasSizeChart: asSent,
  pdp_size_bottom_text: text,
  Hour1View: numeric,
  Hour24View: numeric,
  IsReturnable: asSent,
  IsExchange: flag,
  productDeclaration: mapOf(text),
  GenericNameOfProduct: text,
  NetQuantity_1: text,
  MonthAndYearOfManufacturer: text,
  CountryOfOrigin: text,
  ManufacturerInfo: text,
  CustomerCareDetails: text,
  deliveryContent: recordOf({
    delivery: recordOf({ msg1: text, msg2: text, msg3: text, msg4: text }),
    Returns: recordOf({ msg1: text, msg4: text, termslink: text }),
  }),
  /** What a monogram may look like; the lists are JSON texts. */
  Monogram: recordOf({ Personalisation: text, Placements: text, Colors: text }),
  /** The pattern of custom jeans; its id is the `Position` of the picture that shows it. */
  Customisations: listOf(recordOf({ FeatureValueID: asSent, FeatureValueName: text })),
  personalisation: text,
  productLabel: text,
  trackingUrl: text,
  clickTrackingURL: text,
  clickURL: text,
});
/** A product as the engine and the product service describe it. Any field may be missing, and nobody writes into it. */
export type ProductRecord = v.InferOutput<typeof productReader>;

export const hitReader = v.pipe(
  recordOf({
    _id: asSent,
    _source: productReader,
    /** "product", or the kind of something else, which only has a `Path`. */
    _type: text,
    /** Of a look's product; only reports use it. */
    type: text,
    Path: text,
  }),
  v.check(({ _source, Path }) => Boolean(_source || Path)),
);
/** An entry of a list answer. */
export type ProductHit = v.InferOutput<typeof hitReader>;

const labelReader = recordOf({
  ...delivery,
  clickURL: text,
  productLabel: text,
  monogramFlag: yesOrNo,
});
/** What the engine adds to a product of a list: its press address, its badge and when it can be delivered. */
export type ProductLabelEntry = v.InferOutput<typeof labelReader>;
export const labelsReader = mapOf(labelReader);
export type ClickAndLabelMap = v.InferOutput<typeof labelsReader>;

const body = recordOf({ hits: recordOf({ hits: listOf(hitReader) }) });
/** How the product service answers. A scanned product lies one level deeper than others. */
const answerReader = recordOf({
  body,
  productInfo: recordOf({ body }),
  fraudcustomer: yesOrNo,
});
export type ProductAnswer = v.InferOutput<typeof answerReader>;

const firstProduct = (found?: ProductAnswer) => found?.body?.hits?.hits?.[0]?._source;
export const productOfAnswer = (results?: ProductAnswer) =>
  firstProduct(results?.productInfo) ?? firstProduct(results);

const answerWith = (field: keyof ProductRecord) =>
  v.pipe(
    answerReader,
    v.check((results) => productOfAnswer(results)?.[field] !== undefined),
  );
export const productAnswerReader = answerWith("ProductID");
export const sizesAnswerReader = answerWith("Sizes");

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

const expressDeliveryType = ["express", "express/storemode"];
const storeModeDeliveryType = "storemode";
export const isExpress = ({ deliveryType = "" }: DeliveryMode) =>
  expressDeliveryType.includes(deliveryType);
const isFromStore = ({ deliveryType }: DeliveryMode) => deliveryType === storeModeDeliveryType;
/** Faster than the warehouse, in whatever way. */
export const isFast = (mode: DeliveryMode) => isExpress(mode) || isFromStore(mode);

/** The promise for the chosen size; while none is chosen, the best that a size has, if any is fast. */
export function deliveryModeOf(sizes: readonly ProductSize[], chosen: Partial<ProductSize> = {}) {
  if (chosen.Name) return chosen.deliveryMode ?? {};
  const modes = sizes.flatMap(({ deliveryMode }) => deliveryMode ?? []);
  return modes.find(isExpress) ?? modes.findLast(isFromStore);
}
