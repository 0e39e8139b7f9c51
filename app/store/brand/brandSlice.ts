import type { PayloadAction } from "@reduxjs/toolkit";
import type { BrandKey, ShopId } from "../../config/brandKeys";
import type { BrandRecord } from "../../config/brands";
import {
  getAppBrandConfig,
  getBrandConfigData,
  type MaybeBrandRecord,
} from "../../config/environment";
import { createFeatureSlice } from "../featureSlice";

type BrandState = {
  /** In the app with all brands nothing is selected at first. */
  selectedApp?: BrandKey;
  selectedStoreId?: ShopId;
  selectedBrandConfig: MaybeBrandRecord;
  /** The brand of the installed app, whatever is selected. */
  storeId?: ShopId;
  /** The selected brand's theme pack. */
  selectedBrand?: object;
  /** The brand of the product on show. */
  temporaryStoreId?: ShopId;
  /** The link that launched the app may still be followed. */
  isFromUrl: boolean;
  isNavigated: boolean;
  deepLinkFromQr: boolean;
  /** The shutdown notice of Zennor is showing. */
  ZNROpen: boolean;
};

// Both lists that records come from hold selectable brands only.
const identity = ({ brandKey, shop_id }: Partial<BrandRecord>) => ({
  key: brandKey as BrandKey | undefined,
  shopId: shop_id as ShopId | undefined,
});

const buildBrand = getAppBrandConfig();
const own = identity(buildBrand);

const initialState: BrandState = {
  selectedApp: own.key,
  selectedStoreId: own.shopId,
  selectedBrandConfig: buildBrand,
  storeId: own.shopId,
  selectedBrand: undefined,
  temporaryStoreId: own.shopId,
  isFromUrl: true,
  isNavigated: false,
  deepLinkFromQr: false,
  ZNROpen: false,
};

export const BrandSlice = createFeatureSlice({
  storeKey: "BrandReducer",
  initialState,
  reducers: {
    /** A key that can't be selected changes nothing: it may come from a link. */
    setSelectedApp: (state: BrandState, { payload }: PayloadAction<{ data: string }>) => {
      const record = getBrandConfigData().find(({ brandKey }) => brandKey === payload.data);
      if (!record) return;
      const { key, shopId } = identity(record);
      state.selectedApp = key;
      state.selectedStoreId = shopId;
      state.selectedBrandConfig = record;
    },
    setSelectedBrand: (state, { payload }: PayloadAction<{ data?: object }>) => {
      state.selectedBrand = payload.data;
    },
    setFromUrlFlag: (state, { payload }: PayloadAction<boolean>) => {
      state.isFromUrl = payload;
    },
    setIsNavigated: (state) => {
      state.isNavigated = true;
    },
    resetIsNavigated: (state) => {
      state.isNavigated = false;
    },
    setZNROpen: (state, { payload }: PayloadAction<boolean>) => {
      state.ZNROpen = payload;
    },
    setDeepLinkQr: (state, { payload }: PayloadAction<boolean>) => {
      state.deepLinkFromQr = payload;
    },
    setTemporaryStoreId: (state, { payload }: PayloadAction<ShopId | 0 | undefined>) => {
      if (payload) state.temporaryStoreId = payload;
    },
    resetTemporaryStoreId: (state) => {
      state.temporaryStoreId = own.shopId;
    },
  },
});

export const {
  setSelectedApp,
  setSelectedBrand,
  setFromUrlFlag,
  setIsNavigated,
  resetIsNavigated,
  setZNROpen,
  setDeepLinkQr,
  setTemporaryStoreId,
  resetTemporaryStoreId,
} = BrandSlice.actions;
