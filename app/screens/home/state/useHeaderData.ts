import { useEffect } from "react";
import { ROUTE_NAMES } from "../../../navigation/routes";
import {
  useAppDispatch,
  useBrandState,
  useCoreUserState,
  usePDPState,
} from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { getHeaderData } from "./promoThunks";

const AFTER = 500;

/** Loads the promo messages of the brand on show: on the product page, that of the product. */
export function useHeaderData() {
  const dispatch = useAppDispatch();
  const { selectedApp } = useBrandState();
  const { selectedPdpApp } = usePDPState();
  const { customerId } = useCoreUserState();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer may see others
  useEffect(() => {
    const timer = setTimeout(() => {
      const isProduct = getState().CoreReducers.currentRouteName === ROUTE_NAMES.PDP;
      const brand = isProduct ? selectedPdpApp : selectedApp;
      if (brand) dispatch(getHeaderData(brand));
    }, AFTER);
    return () => clearTimeout(timer);
  }, [dispatch, selectedApp, selectedPdpApp, customerId]);
}
