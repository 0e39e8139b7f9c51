/*
 * Keeps what the home page draws: the CMS page, the engine's products and banners, the cart count
 * and the referral code. The thunks fill it in steps, with the page first, since the engine's
 * requests follow from it. An empty record stands for data that hasn't come yet, so the setters
 * fall back to one when they get no data.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { type InferOutput, nullish } from "valibot";
import type { ApiResponse } from "../../../api/http";
import { numeric, recordOf, text } from "../../../api/reading";
import type { EngageData } from "../../../cms/placements";
import { createFeatureSlice } from "../../../store/featureSlice";
import type { RecomWidgetMap } from "../../../utils/catalogue/recommendations";
import type { AemComponentMap } from "../../../utils/cms";

const countReader = recordOf({ cartMetaInfo: recordOf({ productCount: numeric }) });
export type CartCountRecord = InferOutput<typeof countReader>;
/**
 * An answer of null or undefined is read as an empty record, so the count's readers needn't handle
 * null.
 */
export const cartCountReader = nullish(countReader, {});

const codeReader = recordOf({ referralCode: text });
export type Referral = InferOutput<typeof codeReader>;
export const referralReader = nullish(codeReader, {});

type HomeState = {
  /** The page of the selected brand, and the CMS key under which it was loaded. */
  aemHomeData: AemComponentMap;
  /**
   * A load compares this with the key it is asked for. If they match and no refresh is wanted, the
   * held page stays up while the new one is fetched.
   */
  pageKey: string;
  /**
   * An empty record means that the products are still to come, an empty array that there are none.
   * Rails keep their room only for the former.
   */
  recomProductsData: RecomWidgetMap | [];
  engageData: EngageData;
  /** What the engine wants to hear again with the next recommendation call. */
  rcsValue: string;
  cartCount: CartCountRecord;
  /** The page is to be loaded again. */
  refreshHome: boolean;
  referralCodeData: ApiResponse<Referral>;
};

/**
 * Used for the start and for each reset, so both leave the same empty page. With pageKey at "", a
 * later load of a real key doesn't take the page for a held one.
 */
const emptyPage = {
  aemHomeData: {},
  pageKey: "",
  recomProductsData: {},
  engageData: {},
};

const initialState: HomeState = {
  ...emptyPage,
  rcsValue: "",
  cartCount: {},
  refreshHome: false,
  referralCodeData: {},
};

type Data<Field extends keyof HomeState> = PayloadAction<{ data?: HomeState[Field] }>;

export const HomeSlice = createFeatureSlice({
  storeKey: "HomeReducers",
  initialState,
  // The products and banners too: the engine chose them for this customer.
  ofCustomer: ["cartCount", "referralCodeData", "rcsValue", "recomProductsData", "engageData"],
  reducers: {
    resetBrandHome: (state) => {
      // The rest of the state survives: cart count, referral code, rcsValue and a pending
      // refreshHome aren't part of the page. The loading flag and the error are reset along with
      // it, so a failure of the former page isn't shown for the next.
      Object.assign(state, emptyPage, { isLoading: false, errorMessage: "" });
    },
    setAEMData: (
      state,
      { payload }: PayloadAction<{ data?: AemComponentMap; pageKey?: string }>,
    ) => {
      // Page and key are set together; a key left over from another page would make that page pass
      // for the requested one.
      state.aemHomeData = payload.data ?? {};
      state.pageKey = payload.pageKey ?? "";
    },
    setRecomProductsData: (state, { payload }: Data<"recomProductsData">) => {
      // Only a missing value becomes a record. An empty array passes through and keeps its meaning
      // of no products.
      state.recomProductsData = payload.data ?? {};
    },
    setEngageData: (state, { payload }: Data<"engageData">) => {
      state.engageData = payload.data ?? {};
    },
    setRCSValue: (state, { payload }: Data<"rcsValue">) => {
      state.rcsValue = payload.data ?? "";
    },
    setCartCount: (state, { payload }: PayloadAction<CartCountRecord>) => {
      // Unlike its neighbours, this action carries the record itself, not wrapped in data.
      state.cartCount = payload;
    },
    setHomeRefresh: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshHome = payload;
    },
    referralCode: (state, { payload }: Data<"referralCodeData">) => {
      state.referralCodeData = payload.data ?? {};
    },
  },
});

export const {
  resetBrandHome,
  setAEMData,
  setRecomProductsData,
  setEngageData,
  setRCSValue,
  setCartCount,
  setHomeRefresh,
  referralCode,
} = HomeSlice.actions;
