import type { AppThunk } from "../store";
import { hideLoader, type LoaderLook, showLoader } from "./loaderSlice";

/** Keeps the waiting sign up through work of several calls, which would else let it flicker. */
export const underLoader =
  <Result>(work: () => Promise<Result>, look?: LoaderLook): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(showLoader(look));
    try {
      return await work();
    } finally {
      dispatch(hideLoader());
    }
  };
