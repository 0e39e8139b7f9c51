/*
 * Keeps the shopper's last known place and the store chosen for each brand in one slice. Two of
 * its reducers replace a whole part of the state, while the toggle changes two fields of a single
 * brand's entry.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { BRANDS, type BrandKey } from "../../config/brandKeys";
import { createFeatureSlice } from "../../store/featureSlice";

/** The store from which a brand's orders come, if the shopper has chosen one. */
export type BrandStoreSelection = {
  enabled: boolean;
  store?: { storeId?: string; regionId?: string; store_name?: string };
  postcode?: number | string;
  latitude?: number | string;
  longitude?: number | string;
  hyperlocalActiveDate?: string;
};

/** Where the shopper's in-store delivery goes. */
export type StoreData = {
  id_address?: number | string;
  latitude?: number | string;
  longitude?: number | string;
};

/** Where the shopper was last found to be. */
export type LocationPlace = {
  post_code?: string;
  address?: string;
  latitude?: number;
  longitude?: number;
};

type HyperlocalState = {
  locationPlaces: LocationPlace;
  postcode: number | string;
  storeData: StoreData;
  brandStoreData: Partial<Record<BrandKey, BrandStoreSelection>>;
};

/**
 * Each brand starts with an entry that is off, so the toggle has something to change before any
 * store is chosen.
 */
const initialState: HyperlocalState = {
  locationPlaces: {},
  postcode: "",
  storeData: {},
  brandStoreData: Object.fromEntries(BRANDS.map((key) => [key, { enabled: false }])),
};

export const HyperlocalSlice = createFeatureSlice({
  storeKey: "hyperlocalReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setLocationPlaces: (state, { payload }: PayloadAction<LocationPlace>) => {
      state.locationPlaces = payload;
    },
    setBrandStoreData: (state, { payload }: PayloadAction<HyperlocalState["brandStoreData"]>) => {
      // Entries aren't merged: a brand missing from the payload has none afterwards, and toggling
      // it then does nothing.
      state.brandStoreData = payload;
    },
    /** Turns the chosen store of a brand on or off. */
    setBrandStoreToggle: (
      state,
      {
        payload: { brand, enabled, hyperlocalActiveDate },
      }: PayloadAction<
        Pick<BrandStoreSelection, "enabled" | "hyperlocalActiveDate"> & { brand?: BrandKey }
      >,
    ) => {
      const choice = brand && state.brandStoreData[brand];
      // The store and its coordinates stay when a brand is turned off. The date is written even
      // when it is undefined, so a toggle without a date wipes the earlier one.
      if (choice) Object.assign(choice, { enabled, hyperlocalActiveDate });
    },
  },
});

export const {
  setBrandStoreData,
  setBrandStoreToggle,
  setLocationPlaces,
  clearAll: resetHyperlocalStore,
} = HyperlocalSlice.actions;
