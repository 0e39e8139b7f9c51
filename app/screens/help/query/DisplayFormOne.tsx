/*
 * Finds the ordered piece that a query is about, by one of two paths, and hands the lines to
 * `OrderChoice`. A signed-in customer's recent orders are requested at once; a guest types an
 * order number and a mobile number, or goes to the login. The query itself belongs to the caller
 * and is only passed through, while the typed numbers and the result of the search live here.
 */
import { useState } from "react";
import { ActivityIndicator, Text } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors } from "../../../theme/palette";
import { isMobile, onlyDigits, typedMobile } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";
import { MyOrderEmpty } from "../../orders/shared/MyOrderEmpty";
import { ErrorLine } from "../../orders/shared/pieces";
import { orderStyles } from "../../orders/shared/styles";
import { getRecentOrders } from "../../orders/state/listCalls";
import type { OrderListItem } from "../../orders/state/orderLine";
import { findGuestOrder, type GuestOrder } from "../state/contactUsCalls";
import { Field, Mistake } from "./Field";
import { OrderChoice } from "./OrderChoice";
import { formStyles } from "./QueryForm";
import type { Query } from "./useQuery";

const RECENT_ORDERS = 5;
/**
 * Counted in digits: "123456" has six and is refused before any request, "1234567" is looked up.
 */
const SHORTEST_ORDER_NUMBER = 7;

function CustomerOrders({ query, customerId }: { query: Query; customerId: number }) {
  const {
    answer: lines,
    status,
    retry,
  } = useOwnRequest({ customerId }, getRecentOrders(customerId, RECENT_ORDERS));
  // This has to come before the check for missing lines, or a request that failed without an
  // answer would show the spinner instead of the retry button.
  if (status === "failed") {
    return (
      <>
        <ErrorLine text={UIStrings.SOMETHIN_WENT_GRONG} />
        <ListButton
          buttonText={UIStrings.RETRY}
          containerStyle={formStyles.button}
          onPress={retry}
        />
      </>
    );
  }
  if (!lines) return <ActivityIndicator color={themeColors.black} />;
  // An empty list is an answer, unlike undefined above: the customer has no orders to choose from.
  if (lines.length === 0) return <MyOrderEmpty message={UIStrings.EMPTY_ORDER_MSG} />;
  return <OrderChoice lines={lines} query={query} />;
}

/**
 * Outcome of the last search. It is replaced as a whole, so a new outcome leaves no older error or
 * order beside it. `lines` decides whether the order or the search button shows.
 */
type LookUp = {
  lines?: OrderListItem[];
  error?: string;
  orderIdError?: string;
  phoneError?: string;
};

function GuestOrders({ query }: { query: Query }) {
  const dispatch = useAppDispatch();
  const [guest, setGuest] = useState<GuestOrder>({ orderId: "", mobile: "" });
  const [{ lines, error, orderIdError, phoneError }, setLookUp] = useState<LookUp>({});
  const [once, isAsking] = useOnce();
  const { orderId, mobile } = guest;

  /** Once a number changes, the order that was found by it no longer shows. */
  const type = (key: keyof GuestOrder, text: string) => {
    // Cleaning the typed text may give back the value already held, for instance when a letter is
    // typed among the digits. Nothing has changed then, so an order already found stays.
    if (text === guest[key]) return;
    setGuest((other) => ({ ...other, [key]: text }));
    setLookUp({});
  };
  const onLoginPress = () =>
    once(async () => {
      setLookUp({});
      // With both fields empty the button reads as a login, and does just that. One filled field
      // is enough to make it a search, which then needs both.
      if (!orderId && !mobile) return dispatch(showLoginModal());
      // Both numbers are checked before anything is sent, so two mistakes show together. An empty
      // string means the field is right.
      const mistakes = {
        orderIdError:
          orderId.length < SHORTEST_ORDER_NUMBER ? UIStrings.PLEASE_ENTER_VALID_ORDERID : "",
        phoneError: isMobile(mobile) ? "" : UIStrings.PLEASE_ENTER_VALID_PHONENO,
      };
      setLookUp(
        mistakes.orderIdError || mistakes.phoneError ? mistakes : await findGuestOrder(guest),
      );
    });

  // `as const` keeps "numeric" a literal type, which the fields' `inputMode` needs; a plain string
  // would not fit.
  const input = { inputMode: "numeric", editable: !isAsking && !query.isLocked } as const;
  return (
    <>
      <Field
        {...input}
        placeholder={UIStrings.ENTER_ORDER_NUMBER}
        value={orderId}
        onChangeText={(text) => type("orderId", onlyDigits(text))}
        error={orderIdError}
      />
      <Field
        {...input}
        placeholder={UIStrings.ENTER_MOB_NUMBER}
        autoComplete="tel"
        value={mobile}
        onChangeText={(text) => type("mobile", typedMobile(text, mobile))}
        onSubmitEditing={lines ? undefined : onLoginPress}
        error={phoneError}
      />
      {lines ? (
        <OrderChoice lines={lines} query={query} guest={guest} />
      ) : (
        <>
          <Text style={[orderStyles.grey, orderStyles.centred]}>{UIStrings.LOGIN_TO_GET_HELP}</Text>
          <ListButton
            mode="filled"
            buttonText={orderId || mobile ? UIStrings.FIND_MY_ORDER : UIStrings.LOGIN}
            disabled={isAsking}
            containerStyle={formStyles.button}
            onPress={onLoginPress}
          />
          <Mistake text={error} />
        </>
      )}
    </>
  );
}

/** A query about an ordered piece: one of a customer's last orders, or of the order that a guest names. */
export function DisplayFormOne({ query }: { query: Query }) {
  // Signing in from the guest form swaps the component, so the typed numbers are dropped. `query`
  // comes from above and outlives the swap.
  const { isLoggedIn, customerId } = useCoreUserState();
  return isLoggedIn ? (
    <CustomerOrders query={query} customerId={customerId} />
  ) : (
    <GuestOrders query={query} />
  );
}
