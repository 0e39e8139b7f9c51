import { resetBrandHome } from "../screens/home/homeSlice";
import { clearAll as forgetTrendingWords } from "../screens/search/trendingSlice";
import { setFromUrlFlag, setSelectedApp, setSelectedBrand, setStoreIdFlag } from "./brandSlice";
import { SessionApi } from "./session";
import type { AppThunk } from "./store";

/** Selects another brand. A key that can't be selected changes nothing. */
export const changeAppBrand =
  (brandKey: string): AppThunk =>
  (dispatch, getState) => {
    const before = getState().BrandReducer.selectedApp;
    if (brandKey === before) return;
    dispatch(setSelectedApp({ data: brandKey }));
    if (getState().BrandReducer.selectedApp === before) return;
    dispatch(resetBrandHome());
    dispatch(forgetTrendingWords());
    SessionApi();
  };

/** Says how the app was reached: by a link, and by one that names a store. */
export const changeUrlFlag =
  (isFromUrl = true, isStoreIdFromUrl = false): AppThunk =>
  (dispatch) => {
    dispatch(setFromUrlFlag(isFromUrl));
    dispatch(setStoreIdFlag(isStoreIdFromUrl));
  };

export const changeAppTheme =
  (pack?: object): AppThunk =>
  (dispatch) => {
    dispatch(setSelectedBrand({ data: pack }));
  };
