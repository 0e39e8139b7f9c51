import type { AppThunk } from "../store";
import { hideLoader, showLoader } from "./loaderSlice";

/** Keeps the waiting sign up through work of several calls, which would else let it flicker. */
export const underLoader =
  <Result>(work: () => Promise<Result>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(showLoader());
    try {
      return await work();
    } finally {
      dispatch(hideLoader());
    }
  };
