import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import {
  amount,
  asSent,
  listOf,
  mapOf,
  numeric,
  recordOf,
  text,
  textOrEmpty,
} from "../../../api/reading";
import { BrandConstants } from "../../../config/brandConstants";
import type { AnyBrandKey, AnyShopId } from "../../../config/brandKeys";
import { getAppBrandConfig, type MaybeBrandRecord } from "../../../config/environment";
import { createFeatureSlice, dataSetter, setter } from "../../../store/featureSlice";
import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { toId } from "../../../utils/ids";

type Id = number | string;

const measurementReader = recordOf({
  measurement_name: text,
  measurement_inches_value: asSent,
  measurement_centimeter_value: asSent,
});
export type Measurement = v.InferOutput<typeof measurementReader>;

// Sizes, columns and measurements belong together by their places, which unusable ones therefore keep.
const guideReader = recordOf({
  /** Each entry has one key: the name of its size. */
  sizeguide: listOf(v.fallback(mapOf(listOf(v.fallback(measurementReader, {}))), {})),
  /** The columns, in the order of the measurements. */
  Headings: listOf(textOrEmpty),
  sizes: listOf(textOrEmpty),
  gender: text,
  HowToMeasurecontent: listOf(recordOf({ title: text, content: text })),
});
export type SizeGuide = v.InferOutput<typeof guideReader>;
export const sizeGuideReader = v.nullish(guideReader, {});

const reviewReader = recordOf(
  {
    star_rating: numeric,
    size_purchased: text,
    fit: text,
    firstname: text,
    lastname: text,
    created_date: text,
    comment: text,
    title: text,
    review_helpful: numeric,
    flag: numeric,
    // The shopper's own marks are missing or 0 until set.
    customer_helpful: numeric,
    customer_flag: numeric,
    /** The photos' addresses, joined by commas. */
    path: text,
  },
  { customer_rating_id: asSent },
);
export type ProductReview = v.InferOutput<typeof reviewReader>;

const ratingsReader = recordOf({
  ratingcount: recordOf({
    overallrating: amount,
    ratings: numeric,
    no_of_reviews: numeric,
    all_reviews: listOf(reviewReader),
  }),
  highestRatedFit: text,
  percentageOfTruetoSize: text,
});
export type ProductRatingsData = v.InferOutput<typeof ratingsReader>;
export const productRatingsReader = v.nullish(ratingsReader, {});

const promotionReader = recordOf({
  offer_name: text,
  product_price: numeric,
  product_offer_savings: numeric,
  offer_description: text,
  coupon_code: text,
  collection_url: text,
});
export type EligiblePromotion = v.InferOutput<typeof promotionReader>;
const promotionsOfProduct = recordOf({ eligiblePromotions: listOf(promotionReader) });
export type Promotions = v.InferOutput<typeof promotionsOfProduct>;
export const promotionsReader = v.nullish(promotionsOfProduct, {});

/** The brand whose product is on show, whatever is selected. Its look comes from `usePdpTheme`. */
type PageBrand = {
  selectedPdpApp?: AnyBrandKey;
  selectedPdpStoreId?: AnyShopId;
  selectedPdpBrandConfig: Partial<MaybeBrandRecord>;
};

/** What is cleared when another product comes. */
export type ProductData = {
  /** An empty record while there is none. */
  pdpData: ProductRecord;
  /** Empty while none is chosen; size advice may name one that the product lacks. */
  selectedUserSize: Partial<ProductSize>;
  /** As the stock service gave them last. */
  productSize: ProductSize[];
  productChartSize: SizeGuide;
  productRatingsData: ProductRatingsData;
  productCouponList: EligiblePromotion[];
  /** Rails by placement and title. */
  recomProductsData: Record<string, RecomWidget>;
  isHyperlocalProductOutOfStock: boolean;
  pdpDetailsVisibility: boolean;
  pdpSizeLoading: boolean;
  pdpRecomLoading: boolean;
};

type PDPState = PageBrand &
  ProductData & {
    /** Counts the pages so far: the last one to show its product owns this state, and answers for others are dropped. */
    page: number;
    /** There is no such product. */
    pdpError: boolean;
    // Of a product that was scanned in a store
    surveyurl: string;
    isFraudCustomer: boolean;
  };

const buildBrand = getAppBrandConfig();
const ownBrand: PageBrand = {
  selectedPdpApp: buildBrand.brandKey,
  selectedPdpStoreId: buildBrand.shop_id,
  selectedPdpBrandConfig: buildBrand,
};

const noProduct: ProductData = {
  pdpData: {},
  selectedUserSize: {},
  productSize: [],
  productChartSize: {},
  productRatingsData: {},
  productCouponList: [],
  recomProductsData: {},
  isHyperlocalProductOutOfStock: false,
  pdpDetailsVisibility: false,
  pdpSizeLoading: true,
  pdpRecomLoading: true,
};

const initialState: PDPState = {
  ...ownBrand,
  ...noProduct,
  page: 0,
  surveyurl: "",
  pdpError: false,
  isFraudCustomer: false,
};

const set = setter<PDPState>();
const setData = dataSetter<PDPState>();

export const PDPSlice = createFeatureSlice({
  storeKey: "PDPReducers",
  initialState,
  reducers: {
    /** The page closed. */
    resetPDPData: (state) => {
      Object.assign(state, ownBrand, noProduct, { isLoading: false, errorMessage: "" });
      state.page += 1;
    },
    /** A page takes over, with what is known of its product already. */
    resetPDPDataChange: (state, { payload }: PayloadAction<Partial<ProductData> | undefined>) => {
      Object.assign(state, noProduct, payload, { isLoading: false, errorMessage: "" });
      state.page += 1;
    },
    setSelectedPdpShopId: (state, { payload }: PayloadAction<Id | undefined>) => {
      const record = BrandConstants.BRAND_DATA_BY_ID[toId(payload)];
      return {
        ...state,
        selectedPdpApp: record?.brandKey,
        selectedPdpStoreId: record?.shop_id,
        selectedPdpBrandConfig: record ?? {},
      };
    },
    setSelectedUserSize: set("selectedUserSize"),
    setPdpData: setData("pdpData"),
    setProductSize: setData("productSize"),
    setProductChartSize: setData("productChartSize"),
    setProductRatingsData: setData("productRatingsData"),
    setProductCouponList: set("productCouponList"),
    setRecomProductsData: setData("recomProductsData"),
    setHyperlocalProductOutOfStock: set("isHyperlocalProductOutOfStock"),
    setPdpVisibility: set("pdpDetailsVisibility"),
    setSurveyUrl: set("surveyurl"),
    setPDPError: set("pdpError"),
    setIsFraudCustomer: set("isFraudCustomer"),
    setPdpSizeLoading: set("pdpSizeLoading"),
    setPdpRecomLoading: set("pdpRecomLoading"),
  },
});

export const {
  startLoading,
  stopLoading,
  errorMessage,
  resetPDPData,
  resetPDPDataChange,
  setSelectedPdpShopId,
  setSelectedUserSize,
  setPdpData,
  setProductSize,
  setProductChartSize,
  setProductRatingsData,
  setProductCouponList,
  setRecomProductsData,
  setHyperlocalProductOutOfStock,
  setPdpVisibility,
  setSurveyUrl,
  setPDPError,
  setIsFraudCustomer,
  setPdpSizeLoading,
  setPdpRecomLoading,
} = PDPSlice.actions;
