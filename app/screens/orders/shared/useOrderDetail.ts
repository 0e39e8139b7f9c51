import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useAppDispatch, useCoreUserState, useOrderDetailState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { getOrderDetailApi, isNamedBy } from "../state/detailCalls";

export type FetchData = {
  OrderId?: string | number;
  uniqueId?: string | number;
  priceUniqueId?: string | number;
};

/** Loads the order of the line that a screen is about. `line` is that line as it is now, and never another. */
export function useOrderDetail(fetchData: FetchData = {}, orderEanNumber?: string) {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  const detail = useOrderDetailState();
  const { OrderId: ordrId, uniqueId, priceUniqueId } = fetchData;
  const keys = { ordrId, uniqueId, orderEanNumber };
  const retry = () => {
    if (isLoggedIn && ordrId) dispatch(getOrderDetailApi({ customerId, ...keys, priceUniqueId }));
  };
  const load = useEffectEvent(retry);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another line or customer only triggers
  useEffect(() => load(), [isLoggedIn, customerId, ordrId, uniqueId, orderEanNumber]);
  // Another order that lay above this screen has emptied the slice on closing.
  const isEmptied = useIsFocused() && !detail.recentDetailParams;
  useEffect(() => {
    if (isEmptied && !getState().OrderDetailReducer.recentDetailParams) load();
  }, [isEmptied]);

  const shown = detail.orderDetailData?.selectedOrder.selectedItemShipment;
  const line = shown && isNamedBy(shown, keys) ? shown : undefined;
  const isOver = !isLoggedIn || !ordrId || !!detail.outcome;
  return { ...detail, line, isMissing: !line && isOver, retry };
}
