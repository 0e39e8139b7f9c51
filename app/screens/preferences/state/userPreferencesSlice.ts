/*
 * Describes what the back end's answers look like and keeps the results in the store. The types
 * are inferred from the readers, so changing a reader also changes what the calls and the form
 * work with. Each setter fills one field of the state.
 */
import * as v from "valibot";
import { listOf, maybe, text } from "../../../api/reading";
import { createFeatureSlice, dataSetter } from "../../../store/featureSlice";
import { themeColors } from "../../../theme/palette";

/** A product line with categories: those on offer, or those chosen. */
export const groupsReader = listOf(v.looseObject({ gender: text, categories: listOf(text) }));
export type GenderCategoryGroup = v.InferOutput<typeof groupsReader>[number];

/**
 * A colour with an unusable field is kept rather than refused. If only its code is bad, it keeps
 * its name and gets a black swatch.
 */
export const colorsReader = listOf(
  v.looseObject({ name: v.fallback(text, "Black"), hex_code: v.fallback(text, themeColors.black) }),
);
export type ColorItem = v.InferOutput<typeof colorsReader>[number];

/** Without any field until the shopper has saved some. */
export const preferencesReader = v.nullish(
  v.looseObject({
    /** "0000-00-00" when unknown. */
    DateOfBirth: maybe(text),
    genderCategories: maybe(groupsReader),
    /** Names joined by commas. */
    color: maybe(text),
    sizes: maybe(text),
    occasion: maybe(text),
  }),
  {},
);
export type ShopPreferenceRecord = v.InferOutput<typeof preferencesReader>;

type PreferencesState = {
  categoryList: GenderCategoryGroup[];
  colorList: ColorItem[];
  /**
   * An empty object stands both for "not loaded yet" and for "nothing saved".
   */
  userPreferencesData: ShopPreferenceRecord;
};

const initialState: PreferencesState = {
  categoryList: [],
  colorList: [],
  userPreferencesData: {},
};

const setData = dataSetter<PreferencesState>();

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
