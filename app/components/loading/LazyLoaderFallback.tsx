import { useEffect } from "react";
import { useAppDispatch } from "../../store/accessors";
import { hideLoader, showLoader } from "../../store/requests/loaderSlice";

/** Stands in for a part of a page whose code is on its way, and keeps the app's loader up until then. */
export function LazyLoaderFallback() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(showLoader());
    return () => {
      dispatch(hideLoader());
    };
  }, [dispatch]);
  return null;
}
