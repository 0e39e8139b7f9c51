import type { PayloadAction } from "@reduxjs/toolkit";
import { BRANDS, type BrandKey } from "../../../config/brandKeys";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { StoreDetail } from "./stores";

type Id = number | string;

/** The place for which a store was chosen. */
export type ChosenPlace = {
  address?: string;
  /** Of the saved address, or of the suggestion, that named it. */
  id_address?: Id;
  placeId?: string;
  postcode?: Id;
  latitude?: Id;
  longitude?: Id;
};

/** The store from which a brand's orders come, if the shopper has chosen one. */
export type BrandStoreSelection = ChosenPlace & {
  enabled: boolean;
  store?: Partial<StoreDetail> & { regionId?: string };
  /** When the switch was turned on. Only such a choice lapses. */
  hyperlocalActiveDate?: string | null;
};

type BrandStoreData = Partial<Record<BrandKey, BrandStoreSelection>>;

/** The copy in the device's store: the place of the last choice, and each brand's part. */
export type StoreLocationEntry = ChosenPlace & BrandStoreData & { global_store?: StoreDetail };

/** Where the shopper was last found to be. */
export type LocationPlace = {
  post_code?: string;
  address?: string;
  latitude?: number;
  longitude?: number;
  regionId?: string;
  placeId?: string;
};

type HyperlocalState = {
  locationPlaces: LocationPlace;
  /** The bag is priced for it. */
  postcode: Id;
  storeData: StoreLocationEntry;
  brandStoreData: BrandStoreData;
  /** The shopper's town hasn't been reported yet. */
  ctUserLocationCall: boolean;
};

const initialState: HyperlocalState = {
  locationPlaces: {},
  postcode: "",
  storeData: {},
  brandStoreData: Object.fromEntries(BRANDS.map((key) => [key, { enabled: false }])),
  ctUserLocationCall: true,
};
const set = setter<HyperlocalState>();

type Toggle = Pick<BrandStoreSelection, "enabled" | "hyperlocalActiveDate"> & { brand?: BrandKey };

export const HyperlocalSlice = createFeatureSlice({
  storeKey: "hyperlocalReducer",
  initialState,
  ofCustomer: ["locationPlaces", "postcode", "storeData", "brandStoreData"],
  reducers: {
    setLocationPlaces: set("locationPlaces"),
    setPostCode: set("postcode"),
    setStoreData: set("storeData"),
    setBrandStoreData: set("brandStoreData"),
    setCTUserLocation: set("ctUserLocationCall"),
    /** Where the shopper happens to be doesn't count while a store delivers to a chosen place. */
    setLocatedPostCode: (state, { payload }: PayloadAction<Id>) => {
      if (!Object.values(state.brandStoreData).some(({ enabled }) => enabled)) {
        state.postcode = payload;
      }
    },
    /** Turns the chosen store of a brand on or off. */
    setBrandStoreToggle: (state, { payload }: PayloadAction<Toggle>) => {
      const { brand, enabled, hyperlocalActiveDate } = payload;
      const choice = brand && state.brandStoreData[brand];
      if (!choice) return;
      Object.assign(choice, { enabled, hyperlocalActiveDate });
      if (enabled && choice.postcode) state.postcode = choice.postcode;
    },
    /** An edit has given a saved address a new id. */
    followAddressId: (state, { payload: { from, to } }: PayloadAction<{ from: Id; to: Id }>) => {
      for (const place of [state.storeData, ...Object.values(state.brandStoreData)]) {
        if (String(place.id_address) === String(from)) place.id_address = to;
      }
    },
  },
});

export const {
  followAddressId,
  setBrandStoreData,
  setBrandStoreToggle,
  setCTUserLocation,
  setLocatedPostCode,
  setLocationPlaces,
  setPostCode,
  setStoreData,
} = HyperlocalSlice.actions;
