import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { asSent, listOf, maybe, numeric, textOrEmpty } from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { AemComponentMap } from "../../../utils/cms";

type TextFlag = "true" | "false";

type BrandLoyalty = {
  shop_id: number;
  loyalty_point?: number;
  loyalty_point_value?: number;
  /** "NONE" without a tier. */
  current_slab?: string;
};

/** The shopper's profile, as the back end keeps it. */
export type UserInfo = {
  id_customer?: number | string;
  firstname?: string;
  lastname?: string;
  email?: string;
  emailVerified?: TextFlag;
  /** Without the country's code. */
  customer_mobile?: string;
  /** "0000-00-00" when unknown. */
  birthday?: string;
  /** "true" for a year after it was changed: so long it can't be again. */
  dob_updated?: TextFlag;
  /** An id of `genderList`; 0 when unknown. */
  id_gender?: number;
  gender?: string;
  facebooklogin_id?: string;
  profile_image?: string;
  profile_verified?: boolean | number | string;
  capillary_user_id?: number | string;
  id_default_group?: number;
  loyalty?: BrandLoyalty[];
  credits?: { a_shopid: number; a_points: number }[];
  registeredBrands?: (number | string)[];
  secure_key?: string | number;
  session_id?: string | number;
  active_orders?: number;
  firstOrderByPlatform?: { app?: boolean; desktop?: boolean; mobile?: boolean };
  cartId?: number | string;
  isLoggedIn?: boolean;
};

const viewedProduct = v.looseObject({
  ProductID: asSent,
  ShopID: numeric,
  Name: textOrEmpty,
  Media: maybe(
    v.looseObject({ Images: listOf(v.looseObject({ ID: asSent, Extension: textOrEmpty })) }),
  ),
});
export type ViewedProduct = v.InferOutput<typeof viewedProduct>;

export const recentlyViewedReader = listOf(
  v.pipe(
    v.looseObject({ productDetails: v.looseObject({ _source: viewedProduct }) }),
    v.transform(({ productDetails }) => productDetails._source),
  ),
);

type ProfileState = {
  /** The components of the account page, and the CMS key of the brand whose they are. */
  aemAccountData: AemComponentMap;
  aemAccountKey: string;
  userInfo: UserInfo;
  recentlyViewedList: ViewedProduct[];
  userLoyalty: BrandLoyalty[];
};

const initialState: ProfileState = {
  aemAccountData: {},
  aemAccountKey: "",
  userInfo: {},
  recentlyViewedList: [],
  userLoyalty: [],
};

export const ProfileSlice = createFeatureSlice({
  storeKey: "ProfileReducer",
  initialState,
  ofCustomer: ["userInfo", "recentlyViewedList", "userLoyalty"],
  reducers: {
    /** The brand's page is for guests too, and stays. */
    clearAll: ({ aemAccountData, aemAccountKey }) => ({
      ...initialState,
      isLoading: false,
      errorMessage: "",
      aemAccountData,
      aemAccountKey,
    }),
    /** Another brand's page goes at once. */
    askAemAccount: (state, { payload }: PayloadAction<string>) => {
      if (state.aemAccountKey !== payload) state.aemAccountData = {};
      state.aemAccountKey = payload;
    },
    setAemAccountData: (
      state,
      { payload }: PayloadAction<{ key: string; data: AemComponentMap }>,
    ) => {
      if (state.aemAccountKey === payload.key) state.aemAccountData = payload.data;
    },
    setUserInfo: (state, { payload }: PayloadAction<{ data: UserInfo }>) => {
      state.userInfo = payload.data;
    },
    setRecentlyViewedList: (state, { payload }: PayloadAction<{ data: ViewedProduct[] }>) => {
      state.recentlyViewedList = payload.data;
    },
    setUserLoyalty: setter<ProfileState>()("userLoyalty"),
  },
});

export const {
  askAemAccount,
  setAemAccountData,
  setUserInfo,
  setRecentlyViewedList,
  setUserLoyalty,
} = ProfileSlice.actions;
