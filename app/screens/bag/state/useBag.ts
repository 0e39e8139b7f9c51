/*
 * Feeds the bag screen: it reloads the bag whenever the screen gains focus, and again when the
 * connection returns while the bag is outdated. The rows come from the cart state and are sorted
 * into groups, with rows on offer added to those back in stock. A new answer sets off the loading
 * of points and rails and, once per mount, the page reports. Leaving the screen clears top picks
 * and coupons.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { CTBackInStock, CTBagPage } from "../../../analytics/crm/products";
import { adobeLoadCart } from "../../../analytics/pages/loads";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../../analytics/performance";
import { previousRouteName } from "../../../navigation/service";
import { onConnectionChange } from "../../../platform/network";
import {
  useAppDispatch,
  useCartActionsState,
  useCartState,
  useHomeState,
} from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import { SessionApi } from "../../../store/session/session";
import { resetLoyaltyData } from "../../account/state/loyaltyCalls";
import { clearUpdateAddress } from "../../location/state/deliveryAddressCalls";
import { resetPaymentSlices } from "../../payment/state/purchaseSlice";
import { getWishlistHomeApi } from "../../wishlist/state/wishlistCalls";
import { boughtRows, groupRows, piecesOf, type SoldOut } from "./bagGroups";
import { reportBag } from "./bagReports";
import type { CartItem } from "./cartRecords";
import { setCouponData, setTopPicks } from "./cartSlice";
import { loadBag } from "./cartThunks";
import { loadCompanions } from "./offersAndPicks";
import { rowKey } from "./rowChanges";

/**
 * One shared array, because effects below depend on `rows`. A fresh empty array on each render
 * would make them run each time.
 */
const NO_ROWS: CartItem[] = [];

/** Measures from the screen's first sight until there is a bag to show. */
function useTrace(isShown: boolean) {
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);
  useEffect(() => {
    trace.current = startTrace(PERFORM_PAGE_NAME.CART_PAGE);
  }, []);
  // Runs after the effect above, so a bag that is there from the start finds a trace to stop.
  // Clearing the ref keeps a bag that empties and fills again from stopping it twice.
  useEffect(() => {
    if (!isShown) return;
    trace.current?.then(stopTrace);
    trace.current = undefined;
  }, [isShown]);
}

/** Keeps the bag on show up to date, with all that is shown beside it. */
export function useBag(outOfStockProducts?: readonly SoldOut[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { mainCartData, mainCompleteCartData: answer, isLoading, offered } = useCartState();
  const { isOutdated } = useCartActionsState();
  const { cartCount } = useHomeState();
  const [bag] = mainCartData;
  const rows = bag?.products ?? NO_ROWS;
  const groups = groupRows(rows, outOfStockProducts);
  // While a row is being added back it can be in the bag and on offer at once; it is listed just
  // once.
  const stillOffered = offered.filter(
    (row) => !groups.backInStockRows.some((other) => rowKey(other) === rowKey(row)),
  );
  const backInStockRows = [...groups.backInStockRows, ...stillOffered];
  useTrace(mainCartData.length > 0);

  const refreshBagScreen = async () => {
    dispatch(showLoader({ common: true }));
    dispatch(resetPaymentSlices());
    dispatch(resetLoyaltyData());
    // The session is awaited before the customer is read from the store, since it may change who
    // that is.
    await SessionApi();
    const { isLoggedIn, customerId } = getState().CoreUserReducer;
    // It tells whether the bag links to the wishlist. The toolbars ask for it only after a while.
    if (isLoggedIn && getState().ProductWishlistReducer.count === undefined)
      dispatch(getWishlistHomeApi(customerId));
    await dispatch(loadBag());
    dispatch(clearUpdateAddress());
    dispatch(hideLoader());
  };
  // The effect event sees the latest values without being a dependency, so only a change of focus
  // triggers a refresh.
  const refreshNow = useEffectEvent(refreshBagScreen);
  useEffect(() => {
    if (isFocused) refreshNow();
  }, [isFocused]);

  useEffect(
    () =>
      onConnectionChange((isOnline) => {
        // Reads the flag when the connection changes, not when the listener was added.
        if (isOnline && getState().CartActionsReducer.isOutdated) dispatch(loadBag(false));
      }),
    [dispatch],
  );

  const wasReported = useRef(false);
  const known = useRef(answer);
  const companions = useEffectEvent(() => {
    if (!isFocused || !bag || rows.length === 0) return;
    dispatch(loadCompanions(bag));
    // Points and rails load for each new answer, the reports go out once. An empty bag returns
    // earlier without setting the flag, so the first filled one is still reported.
    if (wasReported.current) return;
    wasReported.current = true;
    adobeLoadCart(cartCount, mainCartData);
    CTBagPage(rows);
  });
  // The answer that the screen opens with is an old one.
  useEffect(() => {
    if (known.current !== answer) companions();
    known.current = answer;
  }, [answer]);

  // Whatever reportBag returns goes to React as the effect's result; a function would run as
  // cleanup before the next rows.
  useEffect(() => reportBag(rows, previousRouteName()), [rows]);
  const tellBackInStock = useEffectEvent(() => {
    for (const row of groups.backInStockRows) CTBackInStock(row);
  });
  useEffect(() => {
    if (rows.length > 0) tellBackInStock();
  }, [rows]);

  useEffect(
    () => () => {
      dispatch(setTopPicks({}));
      dispatch(setCouponData({}));
    },
    [dispatch],
  );

  // Rows on offer count too, so a bag whose last row is being added back isn't shown as empty.
  const hasRows = rows.length + offered.length > 0;
  // isUnknown and showEmptyBag exclude each other through isOutdated. Before a first answer,
  // neither needs to hold.
  return {
    bag,
    rows,
    ...groups,
    backInStockRows,
    isFocused,
    count: piecesOf(boughtRows(groups)),
    hasRows,
    /** Nothing is known of the bag, and asking for it failed. */
    isUnknown: !hasRows && isOutdated && !isLoading,
    showEmptyBag: !hasRows && !isOutdated && answer.success !== undefined,
    refreshBagScreen,
  };
}
