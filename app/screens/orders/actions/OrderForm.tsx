/*
 * Loads what a form about an order line needs and shows the form once it is there. The order comes
 * from useOrderDetail, while the reasons are requested by customer and reasonType and then read
 * back from the store. Until both are present, a logged-in shopper sees just the title or, after a
 * failed load, an error screen that can retry.
 */
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useCallback, useEffect, useState } from "react";
import { View } from "react-native";
import { errScreen } from "../../../components/loading/ErrScreen";
import { LoginFirst } from "../../../components/shopperPage/Loaded";
import { ToolbarTitle } from "../../../components/toolbar/ToolbarTitle";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import {
  useAppDispatch,
  useCoreUserState,
  useOrderReturnCancelState,
} from "../../../store/accessors";
import { FormScroll } from "../shared/FormScroll";
import { NeedHelp } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { type FetchData, useOrderDetail } from "../shared/useOrderDetail";
import { getOrderReasonsApi, type ReasonType } from "../state/changeCalls";
import type { OrderDeliveryAddress, OrderListItem } from "../state/orderLine";
import type { Reason } from "../state/orderSlices";

export type FormProps = {
  line: OrderListItem;
  /** All of its order. */
  lines: OrderListItem[];
  /**
   * May be absent even when the line is loaded, so forms have to cope without it.
   */
  address?: OrderDeliveryAddress;
  reasons: Reason[];
};

export function FaqButton() {
  const navigation = useNavigation();
  return <NeedHelp onPress={() => NavigationService.navigate(navigation, ROUTE_NAMES.FAQ)} />;
}

type Props = {
  title: string;
  fetchData: FetchData;
  reasonType: ReasonType;
  children: (loaded: FormProps) => ReactNode;
};

/** The frame of cancel, return and exchange: it shows the form once the order and the reasons are there. */
export function OrderForm({ title, fetchData, reasonType, children }: Props) {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  const { line, orderDetailLevels, orderDetailAddress, isMissing, retry } =
    useOrderDetail(fetchData);
  // The list's name is built from the type: "return" reads returnReasonList.
  const reasons = useOrderReturnCancelState()[`${reasonType}ReasonList`];
  const [lacksReasons, setLacking] = useState(false);
  const loadReasons = useCallback(async () => {
    // Set from each answer, so a retry that succeeds also clears an earlier failure. Without a
    // login nothing is requested.
    if (isLoggedIn) setLacking(!(await dispatch(getOrderReasonsApi(customerId, reasonType))));
  }, [dispatch, isLoggedIn, customerId, reasonType]);
  // The void discards the promise, since React would take a returned value for a cleanup function.
  useEffect(() => void loadReasons(), [loadReasons]);

  // The key ties the form's state to one line: another orderItemId mounts a fresh form.
  return (
    <View style={orderStyles.container}>
      <ToolbarTitle title={title} showBack />
      {!isLoggedIn && <LoginFirst />}
      {line && reasons.length > 0 ? (
        <FormScroll key={line.orderItemId}>
          <FaqButton />
          {children({ line, lines: orderDetailLevels, address: orderDetailAddress, reasons })}
        </FormScroll>
      ) : (
        isLoggedIn &&
        (isMissing || lacksReasons) &&
        errScreen(() => {
          // Both loads are repeated, whichever of them failed.
          retry();
          loadReasons();
        })
      )}
    </View>
  );
}
