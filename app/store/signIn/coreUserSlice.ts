import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { asSent, recordOf, text, yesOrNo } from "../../api/reading";
import { toId } from "../../utils/ids";
import { createFeatureSlice } from "../featureSlice";

const recordReader = recordOf({
  isLoggedIn: yesOrNo,
  customerId: asSent,
  cartId: asSent,
  capillary_user_id: asSent,
  firstName: text,
  lastName: text,
  profileImage: text,
  email: text,
  mobileNo: text,
  gender: text,
  registeredBrands: v.unknown(),
});
/** Who signed in, as the back end tells it. */
export type LoginRecord = v.InferOutput<typeof recordReader> & { [more: string]: unknown };
export const loginReader = v.nullish(recordReader, {});

/** Where express delivery goes: a position, and the fields of the saved address that it was taken from. */
export type ExpressDeliveryAddress = {
  latitude?: number | string;
  longitude?: number | string;
  postcode?: number | string;
  /** The code of the address's state, which the back end writes into one of these two fields. */
  regionId?: string;
  region?: string;
  [more: string]: unknown;
};

type CoreUserState = {
  isLoggedIn: boolean;
  /** 0 for a guest. */
  customerId: number;
  /** 0 until the back end has opened a cart. */
  cartId: number;
  capillary_user_id: number;
  userLogin: LoginRecord;
  loginFullName: string;
  loginProfileImage: string;
  email: string;
  mobileNo: string;
  userDetail: LoginRecord & { customerId: number; cartId: number };
  /** The shopper's own. While a store is chosen, that one's counts. */
  region: string;
  expressDeliveryAddress: ExpressDeliveryAddress;
};

const initialState: CoreUserState = {
  isLoggedIn: false,
  customerId: 0,
  cartId: 0,
  capillary_user_id: 0,
  userLogin: {},
  loginFullName: "",
  loginProfileImage: "",
  email: "",
  mobileNo: "",
  userDetail: {
    isLoggedIn: false,
    customerId: 0,
    capillary_user_id: 0,
    cartId: 0,
    loginFullName: "",
    loginProfileImage: "",
    email: "",
  },
  region: "",
  expressDeliveryAddress: {},
};

const withIds = (record: LoginRecord) => ({
  ...record,
  customerId: toId(record.customerId),
  cartId: toId(record.cartId),
  capillary_user_id: toId(record.capillary_user_id),
});

export const CoreUserSlice = createFeatureSlice({
  storeKey: "CoreUserReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setUserLogin: (state, { payload }: PayloadAction<{ data: LoginRecord }>) => {
      const record = withIds(payload.data);
      const { firstName, lastName = "" } = record;
      state.isLoggedIn = record.isLoggedIn ?? false;
      state.customerId = record.customerId;
      state.capillary_user_id = record.capillary_user_id;
      state.cartId = record.cartId;
      state.email = record.email ?? "";
      state.mobileNo = record.mobileNo ?? "";
      state.userLogin = record;
      state.loginProfileImage = record.profileImage ?? "";
      state.loginFullName = firstName ? `${firstName} ${lastName}`.trim() : "";
    },
    setUserDetail: (state, { payload }: PayloadAction<{ data: LoginRecord }>) => {
      state.userDetail = withIds(payload.data);
    },
    setCartId: (state, { payload }: PayloadAction<number | string | undefined>) => {
      state.cartId = toId(payload);
      state.userDetail.cartId = state.cartId;
    },
    setCapillaryUserId: (state, { payload }: PayloadAction<number | string | undefined>) => {
      state.capillary_user_id = toId(payload);
    },
    setRegion: (state, { payload }: PayloadAction<{ region: string }>) => {
      state.region = payload.region;
    },
    setExpressDeliveryAddress: (
      state,
      { payload }: PayloadAction<{ expressDeliveryAddress: ExpressDeliveryAddress }>,
    ) => {
      state.expressDeliveryAddress = payload.expressDeliveryAddress;
    },
  },
});

export const {
  setUserLogin,
  setUserDetail,
  setCartId,
  setCapillaryUserId,
  setRegion,
  setExpressDeliveryAddress,
} = CoreUserSlice.actions;
