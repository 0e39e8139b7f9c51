/*
 * Holds the state of the account area: the page's CMS components, the shopper's profile, the
 * recently viewed products and the loyalty records. The setters replace their field as a whole and
 * do not merge.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../store/featureSlice";

/**
 * A flag sent as text. Compare it with "true", since the string "false" is truthy in a plain
 * condition.
 */
type TextFlag = "true" | "false";

export type BrandLoyalty = {
  shop_id: number;
  loyalty_point?: number;
  loyalty_point_value?: number;
  /** "NONE" without a tier. */
  current_slab?: string;
};

/** The shopper's profile, as the back end keeps it. */
export type UserInfo = {
  /**
   * May come as a number or as text, so convert it before a strict comparison.
   */
  id_customer?: number | string;
  firstname?: string;
  lastname?: string;
  email?: string;
  emailVerified?: TextFlag;
  /** Without the country's code. */
  customer_mobile?: string;
  /** "0000-00-00" when unknown. */
  birthday?: string;
  /** It may be set only once. */
  dob_updated?: TextFlag;
  /** An id of `genderList`; 0 when unknown. */
  id_gender?: number;
  gender?: string;
  profile_image?: string;
  profile_verified?: boolean | number | string;
  capillary_user_id?: number | string;
  id_default_group?: number;
  loyalty?: BrandLoyalty[];
  /**
   * One entry per shop, found by a_shopid, where the loyalty records use shop_id.
   */
  credits?: { a_shopid: number; a_points: number }[];
  registeredBrands?: (number | string)[];
  secure_key?: string | number;
  session_id?: string | number;
  active_orders?: number;
  firstOrderByPlatform?: { app?: boolean; desktop?: boolean; mobile?: boolean };
  cartId?: number | string;
  isLoggedIn?: boolean;
};

type ProfileState = {
  /** The components of the account page. */
  aemAccountData: Record<string, unknown>;
  userInfo: UserInfo;
  recentlyViewedList: Record<string, unknown>[];
  userLoyalty: BrandLoyalty[];
};

const initialState: ProfileState = {
  aemAccountData: {},
  userInfo: {},
  recentlyViewedList: [],
  userLoyalty: [],
};

/**
 * ofCustomer names the three fields that belong to a shopper; aemAccountData is left out because
 * it holds page content.
 */
export const ProfileSlice = createFeatureSlice({
  storeKey: "ProfileReducer",
  initialState,
  ofCustomer: ["userInfo", "recentlyViewedList", "userLoyalty"],
  reducers: {
    setAemAccountData: (state, { payload }: PayloadAction<{ data: Record<string, unknown> }>) => {
      state.aemAccountData = payload.data;
    },
    // A field missing from the new profile is gone afterwards, so pass the complete object.
    // userLoyalty is kept apart from userInfo.loyalty and does not change here.
    setUserInfo: (state, { payload }: PayloadAction<{ data: UserInfo }>) => {
      state.userInfo = payload.data;
    },
    setRecentlyViewedList: (
      state,
      { payload }: PayloadAction<{ data: Record<string, unknown>[] }>,
    ) => {
      state.recentlyViewedList = payload.data;
    },
    setUserLoyalty: setter<ProfileState>()("userLoyalty"),
  },
});

export const { setAemAccountData, setUserInfo, setRecentlyViewedList, setUserLoyalty } =
  ProfileSlice.actions;
