import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { maybe, textOrEmpty } from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import { isWebAddress } from "../../../utils/text/links";

export const arrivingOrderReader = v.looseObject({
  orderNo: textOrEmpty,
  /** When it is expected. */
  deliveredDate: textOrEmpty,
  imagePath: textOrEmpty,
  shipmentData: maybe(v.looseObject({ trackingUrl: textOrEmpty, trackingNumber: textOrEmpty })),
});
export type ArrivingOrder = v.InferOutput<typeof arrivingOrderReader>;

/** The courier's page about the parcel, if that is a web page. */
export function trackingAddress({ shipmentData }: ArrivingOrder) {
  const { trackingUrl = "", trackingNumber = "" } = shipmentData ?? {};
  if (!isWebAddress(trackingUrl)) return undefined;
  return trackingUrl + encodeURIComponent(trackingNumber);
}

type AccountDetailsState = {
  /** Orders on their way, once that is known. */
  arrivingOrderList?: ArrivingOrder[];
  MaxOtpAllowed?: number;
  /** One-time passwords that may still be sent, in spite of its name. */
  completedOTPAttempts?: number;
  /** The shopper's new address, once the change is made. */
  updateEmail?: string;
};

const initialState: AccountDetailsState = {
  arrivingOrderList: undefined,
  MaxOtpAllowed: undefined,
  completedOTPAttempts: undefined,
  updateEmail: undefined,
};
const set = setter<AccountDetailsState>();

export const AccountDetailsSlice = createFeatureSlice({
  storeKey: "AccountDetailsReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    clearAll: (state) => {
      state.isLoading = false;
      state.errorMessage = "";
      state.arrivingOrderList = [];
    },
    setArrivingOrderList: (state, { payload }: PayloadAction<{ data: ArrivingOrder[] }>) => {
      state.arrivingOrderList = payload.data;
    },
    setmMaxOtpAllowed: set("MaxOtpAllowed"),
    setCompletedOTPAttempts: set("completedOTPAttempts"),
    setUpdateEmail: set("updateEmail"),
  },
});

export const { setArrivingOrderList, setmMaxOtpAllowed, setCompletedOTPAttempts, setUpdateEmail } =
  AccountDetailsSlice.actions;
