import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import {
  asSent,
  listOf,
  maybe,
  numeric,
  requiredListOf,
  text,
  textOrEmpty,
} from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";

type Flag = 0 | 1;

const flag = v.fallback(v.pipe(numeric, v.picklist([0, 1])), 0);
const number = v.fallback(numeric, 0);

const savedAddressReader = v.looseObject({
  id_address: asSent,
  alias: textOrEmpty,
  firstname: textOrEmpty,
  lastname: textOrEmpty,
  phone_mobile: textOrEmpty,
  postcode: textOrEmpty,
  city: textOrEmpty,
  id_city: number,
  state: textOrEmpty,
  id_state: number,
  /** The state's code. */
  region: maybe(text),
  country: textOrEmpty,
  id_country: number,
  address1: textOrEmpty,
  address2: textOrEmpty,
  address3: textOrEmpty,
  address4: textOrEmpty,
  landmark: textOrEmpty,
  /** "residential", "office", "others" or nothing. */
  address_type: textOrEmpty,
  default_address: flag,
  /** Below 10 in both there is no usable map pin. */
  latitude: number,
  longitude: number,
  latlong_verified: flag,
  address_verified: flag,
});

/** An address of the shopper's address book. */
export type SavedAddress = v.InferOutput<
  v.ObjectSchema<typeof savedAddressReader.entries, undefined>
>;

/** Null can stand for an empty list. */
export const addressListsReader = v.nullish(
  requiredListOf(
    v.looseObject({ totalSavedAddress: maybe(asSent), addresses: listOf(savedAddressReader) }),
  ),
  [],
);

export type AddressList = v.InferOutput<typeof addressListsReader>[number];

/** What an address is added or changed with. */
export type AddressRequest = {
  alias: string;
  firstName: string;
  lastName: string;
  stateId: number;
  countryId: number;
  cityId: number;
  city: string;
  state: string;
  address1: string;
  address2: string;
  address3: string;
  address4: string;
  landmark: string;
  postCode: number;
  mobile: string;
  addressType: string;
  latitude?: number | "";
  longitude?: number | "";
  defaultAddress: Flag;
  addressVerified: Flag;
  latlongVerified: Flag;
  buyNow?: Flag;
};

/** For which kinds of delivery an address needs a pin on the map. */
export type MapPinRules = { express?: boolean; hyperlocal?: boolean; standard?: boolean };

type AddressState = {
  addressList: SavedAddress[];
  /** Whether the delivery address of this purchase is confirmed; "error": the shopper tried to pay before it was. */
  addressConfirmedInfo: "" | "confirmed" | "error";
  latLongVerified: boolean;
  showSessionMap: boolean | number;
  showMapAtAddressChange: boolean;
  latLongConfig: MapPinRules;
};

const initialState: AddressState = {
  addressList: [],
  addressConfirmedInfo: "",
  latLongVerified: true,
  showSessionMap: true,
  showMapAtAddressChange: true,
  latLongConfig: {},
};
const set = setter<AddressState>();

export const AddressSlice = createFeatureSlice({
  storeKey: "AddressReducer",
  initialState,
  // The other two fields come with the device's session.
  ofCustomer: ["addressList", "addressConfirmedInfo", "latLongVerified", "showMapAtAddressChange"],
  reducers: {
    clearAll: (state) => {
      state.isLoading = false;
      state.errorMessage = "";
      state.addressList = [];
    },
    setAddressList: (state, { payload }: PayloadAction<{ data: SavedAddress[] }>) => {
      state.addressList = payload.data;
    },
    setAddressConfirmedInfo: set("addressConfirmedInfo"),
    setlatLongVerified: set("latLongVerified"),
    setShowSessionMap: set("showSessionMap"),
    setShowMapAtAddressChange: set("showMapAtAddressChange"),
    setLatLongConfig: (state, { payload }: PayloadAction<MapPinRules | undefined>) => {
      state.latLongConfig = payload ?? {};
    },
  },
});

export const {
  setAddressList,
  setAddressConfirmedInfo,
  setlatLongVerified,
  setShowSessionMap,
  setShowMapAtAddressChange,
  setLatLongConfig,
} = AddressSlice.actions;
