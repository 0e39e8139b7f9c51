import { hideLoader, showLoader } from "./loaderSlice";
import type { AppThunk } from "./store";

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
