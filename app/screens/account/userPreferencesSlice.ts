/*
 * Keeps a customer's preferences beside lists of categories and colours. Each of the three fields
 * has its own setter and is filled independently of the others.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../store/featureSlice";

/**
 * Further keys are allowed but typed as unknown, so they have to be narrowed before use.
 */
export type GenderCategories = { gender: string; [more: string]: unknown };

/** Empty until the shopper has saved some. */
export type UserPreferences = {
  /** "0000-00-00" when unknown. */
  DateOfBirth?: string;
  genderCategories?: GenderCategories[];
  /** Names joined by commas. */
  color?: string;
  sizes?: unknown;
  occasion?: unknown;
};

type PreferencesState = {
  categoryList: GenderCategories[];
  colorList: Record<string, unknown>[];
  userPreferencesData: UserPreferences;
};

const initialState: PreferencesState = {
  categoryList: [],
  colorList: [],
  userPreferencesData: {},
};

/**
 * Makes the reducer for one field; `K` ties the payload to that field's type. The value is
 * replaced and not merged, so saved preferences must be passed complete: a key left out is lost.
 */
const setData =
  <K extends keyof PreferencesState>(field: K) =>
  (state: PreferencesState, { payload }: PayloadAction<{ data: PreferencesState[K] }>) => {
    state[field] = payload.data;
  };

export const UserPreferencesSlice = createFeatureSlice({
  storeKey: "UserPreferencesReduceer",
  initialState,
  ofCustomer: true,
  reducers: {
    setCategoryList: setData("categoryList"),
    setColorList: setData("colorList"),
    setPreferencesList: setData("userPreferencesData"),
  },
});

export const { setCategoryList, setColorList, setPreferencesList } = UserPreferencesSlice.actions;
