import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { shallowEqual } from "react-redux";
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

  /** The slice serves all order screens: what it holds, or waits for, may be another's. */
  const ownIn = ({ orderDetailData, recentDetailParams: asked }: typeof detail) => {
    const shown = orderDetailData?.selectedOrder.selectedItemShipment;
    const line = shown && isNamedBy(shown, keys) ? shown : undefined;
    return { line, isOwn: !!line || (!!asked && shallowEqual({ ...asked, ...keys }, asked)) };
  };
  const { line, isOwn } = ownIn(detail);
  // A screen that lay above this one has emptied the slice, or left its own order there.
  const isLost = useIsFocused() && !isOwn;
  const recover = useEffectEvent(() => {
    if (!ownIn(getState().OrderDetailReducer).isOwn) retry();
  });
  useEffect(() => {
    if (isLost) recover();
  }, [isLost]);

  const outcome = isOwn ? detail.outcome : undefined;
  const isOver = !isLoggedIn || !ordrId || !!outcome;
  return { ...detail, outcome, line, isMissing: !line && isOver, retry };
}
