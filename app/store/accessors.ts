import { useLayoutEffect, useRef } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { StoreKey } from "./rootReducer";
import { UNREGISTERED } from "./session/coreSlice";
import type { AppDispatch, RootState } from "./store";

export const useAppDispatch = () => useDispatch<AppDispatch>();

const accessor =
  <K extends StoreKey>(key: K) =>
  (): RootState[K] =>
    useSelector((state: RootState) => state[key]);

// In the order of their names. A slice that screens read has its row here.
export const useAccountDetailsState = accessor("AccountDetailsReducer");
export const useAddressState = accessor("AddressReducer");
export const useAppRatingState = accessor("AppRatingReducer");
export const useBrandState = accessor("BrandReducer");
export const useCartActionsState = accessor("CartActionsReducer");
export const useCartState = accessor("CartReducers");
export const useConfigState = accessor("ConfigReducer");
export const useCoreState = accessor("CoreReducers");
export const useCoreUserState = accessor("CoreUserReducer");
export const useExploreMenuState = accessor("ExploreMenuReducer");
export const useGameInfoState = accessor("gameInfoReducer");
export const useHomeState = accessor("HomeReducers");
export const useHyperlocalState = accessor("hyperlocalReducer");
export const useLocationModalState = accessor("LocationModalReducer");
export const useLoginState = accessor("LoginReducer");
export const usePaymentAttemptState = accessor("PaymentAttemptReducer");
export const usePaymentState = accessor("PaymentReducer");
export const useMonogramState = accessor("MonogramReducer");
export const useOrderDetailState = accessor("OrderDetailReducer");
export const useOrderReturnCancelState = accessor("OrderReturnCancelReducer");
export const useOrderReturnClickPostState = accessor("OrderReturnClickPostReducer");
export const useOrderState = accessor("OrderReducer");
export const usePDPState = accessor("PDPReducers");
export const usePrimeAiState = accessor("PrimeAiReducer");
export const useProductWishlistState = accessor("ProductWishlistReducer");
export const useProfileState = accessor("ProfileReducer");
export const usePromostripState = accessor("PromostripReducer");
export const usePurchaseState = accessor("PurchaseReducer");
export const useRootLoaderState = accessor("RootLoaderState");
export const useTrendingSearchState = accessor("TrendingDataReducer");
export const useUserCreditState = accessor("UserCreditReducer");
export const useUserLoyaltyState = accessor("UserLoyaltyReducer");
export const useUserPreferencesState = accessor("UserPreferencesReduceer");
export const useUserReviewDetailState = accessor("UserReviewDetailReducer");
export const useUserReviewState = accessor("UserReviewReducer");
export const useUserWishlistState = accessor("UserWishlistReducer");

/** Before the device is registered, the engine knows no shopper. */
export const useIsRegistered = () =>
  useSelector(
    ({ CoreReducers }: RootState) =>
      CoreReducers.deviceData.deviceToken !== UNREGISTERED.deviceToken,
  );

/**
 * Lets a screen report a page load once for each key. The keys are forgotten when a watched value changes,
 * such as the screen's focus.
 */
export function useAdobeLoad(watched: readonly (string | number | boolean | undefined)[] = []) {
  const seen = useRef(new Set<string>());
  const signal = watched.join();
  // A layout effect runs before the screen's own effects, which then find the keys forgotten.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the signal only triggers
  useLayoutEffect(() => seen.current.clear(), [signal]);
  const callOnce = (key = "default") => {
    if (seen.current.has(key)) return false;
    seen.current.add(key);
    return true;
  };
  return { callOnce };
}
