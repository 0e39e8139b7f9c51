import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import {
  asSent,
  flag,
  listOf,
  maybe,
  numeric,
  recordOf,
  requiredListOf,
  text,
  textOrEmpty,
  yesOrNo,
} from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { AemComponentMap } from "../../../utils/cms";

const loyaltyReader = recordOf(
  {
    loyalty_point: numeric,
    loyalty_point_value: numeric,
    /** "NONE" without a tier. */
    current_slab: text,
  },
  { shop_id: numeric },
);
type BrandLoyalty = v.InferOutput<typeof loyaltyReader>;

const userInfoReader = recordOf({
  id_customer: asSent,
  firstname: text,
  lastname: text,
  email: text,
  emailVerified: v.pipe(flag, v.transform(String), v.picklist(["true", "false"])),
  /** Without the country's code. */
  customer_mobile: text,
  /** "0000-00-00" when unknown. */
  birthday: text,
  /** "true" for a year after the last change: until then it can't be changed again. May come as TRUE or 1. */
  dob_updated: flag,
  /** An id of `genderList`; 0 when unknown. */
  id_gender: numeric,
  gender: text,
  facebooklogin_id: text,
  profile_image: text,
  profile_verified: yesOrNo,
  capillary_user_id: asSent,
  id_default_group: numeric,
  loyalty: listOf(loyaltyReader),
  credits: listOf(v.looseObject({ a_shopid: numeric, a_points: numeric })),
  registeredBrands: listOf(numeric),
  secure_key: asSent,
  session_id: asSent,
  active_orders: numeric,
  firstOrderByPlatform: recordOf({ app: yesOrNo, desktop: yesOrNo, mobile: yesOrNo }),
  cartId: asSent,
  isLoggedIn: yesOrNo,
});
/** The shopper's profile, as the back end keeps it. */
export type UserInfo = v.InferOutput<typeof userInfoReader>;
export const profilesReader = v.nullish(requiredListOf(userInfoReader), []);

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
