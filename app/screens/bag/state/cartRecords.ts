import * as v from "valibot";
import type { ApiResponse } from "../../../api/http";
import { amount, asSent, listOf, numeric, recordOf, text, yesOrNo } from "../../../api/reading";
import { UIStrings } from "../../../config/uiStrings";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { priceDropReader } from "../../../utils/catalogue/prices";
import { deliveryModeReader, mediaReader } from "../../../utils/catalogue/product";

const monogram = {
  monogram_initials: text,
  monogram_style: text,
  /** A name, or the preview service's number of the font. */
  monogram_font: asSent,
  monogram_color: text,
  /** A name, or a code. */
  monogram_placement: asSent,
  monogram_imageurl: text,
};
/** The monogram of a row; empty texts for a plain product. */
export type RowMonogram = Pick<CartItem, keyof typeof monogram>;

const rowReader = recordOf(
  {
    ...monogram,
    /** Tells two rows of one size apart. */
    id_cart_product: asSent,
    id_shop: asSent,
    ShopID: asSent,
    /** The store that delivers; 0 or null for the warehouse. */
    id_store: v.nullable(asSent),
    store_code: text,
    deliveryMode: v.nullable(deliveryModeReader),
    timeline: v.nullable(
      recordOf({
        timeline: text,
        pincode: asSent,
        estimated_delivery: asSent,
        timelineCheckoutMsg: text,
      }),
    ),
    quantity: numeric,
    size: text,
    availablesizes: v.nullable(listOf(recordOf({ ID: asSent, Name: text, Quantity: asSent }))),
    outofstock: asSent,
    LastInStockOut: text,
    ProductCreateDate: text,
    name: text,
    brand: text,
    id_image: asSent,
    image_extension: text,
    mrpproductPrice: amount,
    totalproductprice: amount,
    unitproductprice: amount,
    unitproductmrp: amount,
    /** 1 for what is bought at once, past the bag. */
    buy_now: asSent,
    /** With the coupons of the bag taken off. */
    price_after_discounts: amount,
    totalproductmrp: amount,
    totalproductleveldiscount: amount,
    reduction_percent: amount,
    /** 1 when `reduction_percent` holds. */
    is_discounted: asSent,
    priceDrop: v.nullable(priceDropReader),
    Media: v.nullable(mediaReader),
    SellingFast: v.union([v.boolean(), numeric]),
    /** "MONOGRAM", "CUSTOM SELECTION" or nothing. */
    personalisation: text,
    features: v.nullable(recordOf({ Color: text, Collar: text, Pattern: text })),
    fit: text,
    productimage: text,
    category_name: text,
    categoryname: text,
    categoryName: text,
    categoryid: asSent,
    default_categoryId: asSent,
    ParentCategoryName: text,
    producttype: text,
    description: text,
    linkrewrite: text,
    shopname: text,
    color: text,
    gender: text,
    stylecode: text,
    id: asSent,
  },
  // The attribute is the size.
  { id_product: asSent, id_product_attribute: asSent },
);
/** A row of the bag. Ids come as numbers or as texts, amounts in rupees as well. */
export type CartItem = v.InferOutput<typeof rowReader>;

const itemizedReader = recordOf({
  id_product_attribute: asSent,
  /** 1 for a coupon. */
  couponFlag: asSent,
  value_tax_incl: amount,
  specific_coupon_id: asSent,
  a_shopid: asSent,
});
/** How much a discount takes off one row. */
export type ItemizedDiscount = v.InferOutput<typeof itemizedReader>;

const couponName = { specific_coupon_id: asSent, coupon_code: text };

const bagReader = recordOf(
  {
    products: v.nullable(listOf(rowReader)),
    totalmrp: amount,
    totalproductdiscount: amount,
    /** Before the discounts on the whole bag. */
    totalprice: amount,
    totaldiscount: amount,
    totalcartvalue: amount,
    /** What is to be paid. */
    finalcartvalue: amount,
    shipping_charges: amount,
    discounts: v.nullable(
      listOf(recordOf({ ...couponName, offer_name: text, actual_discount: amount })),
    ),
    /** Reports look up here which coupon took something off a row. */
    cartDiscounts: v.nullable(listOf(recordOf(couponName))),
    itemizeddiscounts: v.nullable(listOf(itemizedReader)),
    /** An earlier order of this bag that still waits for its payment. */
    pendingOrderDetails: v.nullable(
      recordOf({
        paymentPendingOrder: yesOrNo,
        paymentPendingOrderMessage: text,
      }),
    ),
  },
  { id_cart: asSent },
);
export type CartRecord = v.InferOutput<typeof bagReader>;

const isPriced = ({ products, finalcartvalue }: CartRecord) =>
  !products?.length || finalcartvalue !== undefined;

/** A bag that is unreadable, or doesn't say what it costs, must pass neither for an empty nor for a free one. */
export const bagsReader = v.array(v.pipe(bagReader, v.check(isPriced)));

const couponFields = {
  offer_name: text,
  offer_description: text,
  offer_id: asSent,
  id_cart_rule: asSent,
  specific_coupon_id: asSent,
  /** 13 is the offer for employees. */
  promo_type_id: asSent,
  shop_id: asSent,
  cart_offer_savings: amount,
  best_offer: asSent,
  is_partial: v.boolean(),
  partial_coupon_message: text,
  partial_cart_message: listOf(recordOf({ message: text, shop_now_link: text })),
};
const couponReader = recordOf(couponFields, { coupon_code: text });
export type CouponRecord = v.InferOutput<typeof couponReader>;

export const couponDataReader = recordOf({ eligiblePromotions: listOf(couponReader) });
export type CouponData = v.InferOutput<typeof couponDataReader>;

const redeemed = { shop_id: asSent, actual_discount: amount, amount_tax_incl: amount };
const voucherReader = recordOf({
  offerId: asSent,
  offerName: text,
  cardNumber: text,
  shopId: asSent,
  redeemAmount: amount,
});
export type AppliedVoucher = v.InferOutput<typeof voucherReader>;

/** What is applied to the bag stands beside the results. */
export const appliedReader = recordOf({
  discountDetails: v.nullable(
    recordOf({
      coupons: listOf(recordOf({ ...couponFields, ...redeemed, coupon_code: text })),
      loyalty: listOf(recordOf(redeemed)),
      credits: listOf(recordOf(redeemed)),
    }),
  ),
  appliedEGV: listOf(voucherReader),
});

/** How every request for the bag is answered. */
export type CartResponse = ApiResponse<CartRecord[]> & v.InferOutput<typeof appliedReader>;

export const isMonogram = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.MONOGRAM_CAPS;

export const pictureOf = (row: CartItem) =>
  (isMonogram(row) && row.monogram_imageurl) ||
  getProductImagePath(row.id_product, row.id_image, row.image_extension);
