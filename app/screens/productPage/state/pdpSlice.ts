import type { PayloadAction } from "@reduxjs/toolkit";
import { BrandConstants } from "../../../config/brandConstants";
import type { AnyBrandKey, AnyShopId } from "../../../config/brandKeys";
import { getAppBrandConfig, type MaybeBrandRecord } from "../../../config/environment";
import { createFeatureSlice, dataSetter, setter } from "../../../store/featureSlice";
import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { toId } from "../../../utils/ids";

type Id = number | string;

export type Measurement = {
  measurement_name?: string;
  measurement_inches_value?: Id;
  measurement_centimeter_value?: Id;
};

/** Each entry of `sizeguide` has one key: the name of its size. */
export type SizeGuide = {
  sizeguide?: Record<string, Measurement[]>[];
  /** The columns, in the order of the measurements. */
  Headings?: string[];
  sizes?: string[];
  gender?: string;
  HowToMeasurecontent?: { title?: string; content?: string }[];
};

/** A shopper's own marks are missing or 0 until set. */
export type ProductReview = {
  customer_rating_id: Id;
  star_rating?: number;
  size_purchased?: string;
  fit?: string;
  firstname?: string;
  lastname?: string;
  created_date?: string;
  comment?: string;
  title?: string;
  review_helpful?: number;
  flag?: number;
  customer_helpful?: number | null;
  customer_flag?: number | null;
  /** The photos' addresses, joined by commas. */
  path?: string;
};

export type ProductRatingsData = {
  ratingcount?: {
    overallrating?: Id;
    ratings?: number;
    no_of_reviews?: number;
    all_reviews?: ProductReview[];
  };
  highestRatedFit?: string;
  percentageOfTruetoSize?: Id;
};

export type EligiblePromotion = {
  offer_name?: string;
  product_price?: number;
  product_offer_savings?: number;
  offer_description?: string;
  coupon_code?: string;
  collection_url?: string;
};

/** The brand whose product is on show, whatever is selected. Its look comes from `usePdpTheme`. */
type PageBrand = {
  selectedPdpApp?: AnyBrandKey;
  selectedPdpStoreId?: AnyShopId;
  selectedPdpBrandConfig: Partial<MaybeBrandRecord>;
};

/** What goes when another product comes. */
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
    // Of a product that was scanned in a store
    surveyurl: string;
    pdpError: boolean;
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
