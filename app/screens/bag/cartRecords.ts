import type { ApiResponse } from "../../api/http";
import type { PriceDrop } from "../../utils/prices";
import type { DeliveryMode, ProductImage } from "../../utils/product";

type Id = number | string;
type Amount = number | string;

/** The monogram of a row; empty texts for a plain product. */
export type RowMonogram = {
  monogram_initials?: string;
  monogram_style?: string;
  /** A name, or the preview service's number of the font. */
  monogram_font?: Id;
  monogram_color?: string;
  /** A name, or a code. */
  monogram_placement?: Id;
  monogram_imageurl?: string;
};

/** A row of the bag. Ids come as numbers or as texts, amounts in rupees as well. */
export type CartItem = RowMonogram & {
  id_product: Id;
  /** The size. */
  id_product_attribute: Id;
  /** Tells two rows of one size apart. */
  id_cart_product?: Id;
  id_shop?: Id;
  ShopID?: Id;
  /** The store that delivers; 0 or null for the warehouse. */
  id_store?: Id | null;
  store_code?: string;
  deliveryMode?: DeliveryMode | null;
  timeline?: { timeline?: string; pincode?: Id; estimated_delivery?: Id } | null;
  quantity?: number;
  size?: string;
  availablesizes?: { ID?: Id; Name?: string; Quantity?: Id }[] | null;
  outofstock?: Id;
  LastInStockOut?: string;
  ProductCreateDate?: string;
  name?: string;
  brand?: string;
  id_image?: Id;
  image_extension?: string;
  mrpproductPrice?: Amount;
  totalproductprice?: Amount;
  unitproductprice?: Amount;
  /** With the coupons of the bag taken off. */
  price_after_discounts?: Amount;
  totalproductmrp?: Amount;
  totalproductleveldiscount?: Amount;
  reduction_percent?: Amount;
  priceDrop?: PriceDrop | null;
  Media?: { Images?: ProductImage[] } | null;
  SellingFast?: boolean | number;
  /** "MONOGRAM", "CUSTOM SELECTION" or nothing. */
  personalisation?: string;
  features?: { Color?: string; Collar?: string; Pattern?: string } | null;
  fit?: string;
  productimage?: string;
  category_name?: string;
  categoryname?: string;
  categoryid?: Id;
  default_categoryId?: Id;
  ParentCategoryName?: string;
  producttype?: string;
  description?: string;
  linkrewrite?: string;
  shopname?: string;
  color?: string;
  gender?: string;
  stylecode?: string;
  id?: Id;
};

/** How much a discount takes off one row. */
export type ItemizedDiscount = {
  id_product_attribute?: Id;
  /** 1 for a coupon. */
  couponFlag?: Id;
  value_tax_incl?: Amount;
  specific_coupon_id?: Id;
  a_shopid?: Id;
};

export type CartRecord = {
  id_cart: Id;
  products?: CartItem[] | null;
  totalmrp?: Amount;
  totalproductdiscount?: Amount;
  /** Before the discounts on the whole bag. */
  totalprice?: Amount;
  totaldiscount?: Amount;
  totalcartvalue?: Amount;
  /** What is to be paid. */
  finalcartvalue?: Amount;
  shipping_charges?: Amount;
  discounts?: { offer_name?: string; actual_discount?: Amount }[] | null;
  itemizeddiscounts?: ItemizedDiscount[] | null;
  /** An earlier order of this bag that still waits for its payment. */
  pendingOrderDetails?: {
    paymentPendingOrder?: boolean;
    paymentPendingOrderMessage?: string;
  } | null;
};

/** How every request for the bag is answered. */
export type CartResponse = ApiResponse<CartRecord[]> & {
  discountDetails?: {
    coupons?: { actual_discount?: Amount; amount_tax_incl?: Amount }[];
    loyalty?: { actual_discount?: Amount }[];
    credits?: { amount_tax_incl?: Amount }[];
  } | null;
  appliedEGV?: { redeemAmount?: Amount }[];
};

export type CouponRecord = {
  coupon_code: string;
  offer_name?: string;
  offer_description?: string;
  offer_id?: Id;
  id_cart_rule?: Id;
  specific_coupon_id?: Id;
  /** 13 is the offer for employees. */
  promo_type_id?: Id;
  shop_id?: Id;
  cart_offer_savings?: Amount;
  best_offer?: Id;
  is_partial?: boolean;
  partial_coupon_message?: string;
  partial_cart_message?: string;
  shop_now_link?: string;
};
export type CouponData = { eligiblePromotions?: CouponRecord[] };
