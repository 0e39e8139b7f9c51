/*
 * Loads and saves the shopper's preferences and loads the categories and colours to choose from.
 * Each thunk describes its request, and on success the loaders put the data into the slice. A save
 * stores nothing itself but sets off fresh loads, so the state comes from the back end's own
 * record.
 */
import type { InferOutput } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { getPLPEngineDataApi } from "../../../api/engine";
import type { ApiResponse } from "../../../api/http";
import { listOf, recordOf } from "../../../api/reading";
import { getDataApi, postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { customerRequest } from "../../../store/requests/customerRequest";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { getUserInfo } from "../../account/state/profileCalls";
import {
  colorsReader,
  type GenderCategoryGroup,
  groupsReader,
  preferencesReader,
  type ShopPreferenceRecord,
  setCategoryList,
  setColorList,
  setPreferencesList,
  UserPreferencesSlice,
} from "./userPreferencesSlice";

const SLICE = { slice: "UserPreferencesSlice", actions: UserPreferencesSlice.actions };
/**
 * One fixed brand goes with all requests here; it does not follow the brand being browsed.
 */
const brand = BrandConstants.BRAND_KEY_ULMORA;

export const getUserPreferencesDataApi =
  (customerId: number): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest<ShopPreferenceRecord>({
        ...SLICE,
        reader: preferencesReader,
        thunk: "getUserPreferencesDataApi",
        call: () => postDataApi(API_CONSTANTS.SHOP_PREFERENCE_GET, { customerId, brand }),
        // The reader turns a null answer into an empty record. changeOf takes a record without
        // fields as a first save and sends "add".
        onSuccess: (data) => dispatch(setPreferencesList({ data })),
      }),
    );

/**
 * Apart from customerId, these are the fields that changeOf builds from the form.
 */
type PreferencesChange = {
  customerId: number;
  dateOfBirth: string;
  genderCategories: GenderCategoryGroup[];
  sizes: string;
  /**
   * Not part of the form: changeOf passes on the stored value, or an empty string when there is
   * none.
   */
  occasion: string;
  /** Names joined by commas. */
  colors: string;
  /** "add" for the first ones. */
  operationType: "add" | "update";
};

export const savePreferencesApi =
  (change: PreferencesChange): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "savePreferencesApi",
        call: () => postDataApi(API_CONSTANTS.SHOP_PREFERENCE_SAVE, { ...change, brand }),
        // The record is loaded again because changeOf looks at it: once it has fields, the next
        // save is sent as "update". The profile is loaded too, as it holds a birthday of its own.
        // Neither load is awaited here, so the store may still hold the old data just after the
        // save.
        onSuccess: () => {
          const { customerId } = change;
          showToast(UIStrings.SHOP_PREFERRENCES_UPDATED);
          dispatch(getUserPreferencesDataApi(customerId));
          dispatch(getUserInfo({ customerId }));
        },
      }),
    );

/** The categories to choose from; `gender` may name several, joined by commas. */
export const getPreferedCategoryApi =
  (gender: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      runRequest<GenderCategoryGroup[]>({
        ...SLICE,
        thunk: "getPreferedCategoryApi",
        reader: groupsReader,
        call: () => getDataApi(API_CONSTANTS.SHOP_PREFERENCE_CATEGORY, { gender, brand }),
        onSuccess: (data) => dispatch(setCategoryList({ data })),
      }),
    );

const colorFiltersReader = listOf(recordOf({ colorsData: colorsReader }));

/** The colours to choose from, out of the engine's filters. */
export const getPreferedColorsApi =
  (gender?: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      runRequest<InferOutput<typeof colorFiltersReader>>({
        ...SLICE,
        reader: colorFiltersReader,
        thunk: "getPreferedColorsApi",
        call: () => getPLPEngineDataApi(API_CONSTANTS.GET_PRODUCTS_FILTERS_API, { gender, brand }),
        // Only the first entry is used. If the list is empty or the entry has no colours, the
        // colours already in the store stay.
        onSuccess: ([filters]) => {
          if (filters?.colorsData) dispatch(setColorList({ data: filters.colorsData }));
        },
      }),
    );
