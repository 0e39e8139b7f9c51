/*
 * Switches the brand or theme in the store; once a new brand key has been accepted, the home and
 * trending-word state is reset and `SessionApi` is called last.
 */
import { resetBrandHome } from "../../screens/home/state/homeSlice";
import { clearAll as forgetTrendingWords } from "../../screens/search/state/trendingSlice";
import { SessionApi } from "../session/session";
import type { AppThunk } from "../store";
import { setSelectedApp, setSelectedBrand } from "./brandSlice";

/** Selects another brand. A key that can't be selected changes nothing. */
export const changeAppBrand =
  (brandKey: string): AppThunk =>
  (dispatch, getState) => {
    const before = getState().BrandReducer.selectedApp;
    if (brandKey === before) return;
    dispatch(setSelectedApp({ data: brandKey }));
    // The reducer may turn the key down, so the state is read again: still `before` means nothing
    // may be reset.
    if (getState().BrandReducer.selectedApp === before) return;
    dispatch(resetBrandHome());
    dispatch(forgetTrendingWords());
    SessionApi();
  };

export const changeAppTheme =
  (pack?: object): AppThunk =>
  (dispatch) => {
    dispatch(setSelectedBrand({ data: pack }));
  };
