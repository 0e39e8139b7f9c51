/*
 * Lists the shopper's orders with search, filters and paging. `Orders` joins the customer, search
 * word and filters into one query; each new query clears the list in the store and loads it
 * afresh, and reaching the end asks for the next page. What shows below the filters follows from
 * the store: login, error, cards, nothing yet, or one of the empty messages. `MyOrdersScreen` adds
 * the toolbar and takes over the back button after a purchase.
 */
import { useEffect, useMemo, useState } from "react";
import { ActivityIndicator, FlatList, ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PERFORM_PAGE_NAME } from "../../analytics/performance";
import { usePageTrace } from "../../cms/page/usePageReports";
import { ContinueShoppingModal } from "../../components/brands/ContinueShoppingModal";
import { errScreen, SadBag } from "../../components/loading/ErrScreen";
import { LoginFirst } from "../../components/shopperPage/Loaded";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useAppDispatch, useCoreUserState, useOrderState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { MyOrderItem } from "./list/MyOrderItem";
import { NO_FILTERS, OrderFilters } from "./list/OrderFilters";
import { OrderSearch } from "./list/OrderSearch";
import { adobeClick, analyticsPress, LIST_PAGE, productsOf, reportListView } from "./reports";
import { MyOrderEmpty } from "./shared/MyOrderEmpty";
import { BorderedLink, ErrorLine, InlineLink } from "./shared/pieces";
import { orderStyles } from "./shared/styles";
import {
  getNextOrders,
  getOrderListApi,
  getOrderSuggestions,
  reloadOrderList,
} from "./state/listCalls";
import { resetAllOrders } from "./state/orderSlices";

const NothingFound = ({ onReset }: { onReset?: () => void }) => (
  <View style={styles.uhNOContainer}>
    <SadBag />
    <Text style={[orderStyles.medium, styles.uhNoText]}>{UIStrings.NO_ORDERS_FOUND}</Text>
    {onReset && (
      <InlineLink text={UIStrings.REMOVE_FILTERS} onPress={onReset} style={orderStyles.text} />
    )}
  </View>
);

/** Below the last card: the next page is on its way, or didn't come. */
function ListEnd() {
  const dispatch = useAppDispatch();
  // Only pages after the first are handled here. A `failedPage` of 0 is falsy and is dealt with by
  // `Orders`, which replaces the whole list with an error.
  const { isAsking, failedPage } = useOrderState();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.end, { marginBottom: bottom }]}>
      {isAsking && <ActivityIndicator color={themeColors.black} />}
      {!!failedPage && (
        <>
          <ErrorLine text={UIStrings.SOMETHIN_WENT_GRONG} />
          <BorderedLink text={UIStrings.RETRY} onPress={() => dispatch(getNextOrders())} />
        </>
      )}
    </View>
  );
}

/** Search, filters and cards. `orderId` is what it searches for at first. */
function Orders({ orderId }: { orderId: string }) {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  const { orderList, tempOrderList, isLoading, lastOrderCount, failedPage } = useOrderState();
  const [filters, setFilters] = useState(NO_FILTERS);
  const [searchWord, setSearchWord] = useState(orderId);
  // The loading effect compares `query` by identity. Built anew on each render, it would reset and
  // reload the list after every store change, and so without end.
  const query = useMemo(
    () => ({ customerId, searchWord, ...filters }),
    [customerId, searchWord, filters],
  );
  useEffect(() => {
    if (!isLoggedIn) return;
    // On a change of query React runs the cleanup below first, so the old lines are gone before
    // this request starts.
    dispatch(getOrderListApi(query));
    // No line of one query stays on show under another.
    return () => void dispatch(resetAllOrders());
  }, [dispatch, isLoggedIn, query]);
  useEffect(() => {
    // Needed only when the screen opens with an order to search for: the list is then already
    // narrowed to it, so this asks without search word or filters to have other numbers to
    // suggest.
    if (isLoggedIn && orderId) dispatch(getOrderSuggestions({ customerId, ...NO_FILTERS }));
  }, [dispatch, isLoggedIn, customerId, orderId]);
  // A negative `lastOrderCount` means that no answer has come yet; `body` relies on the same sign.
  usePageTrace(lastOrderCount < 0 && LIST_PAGE, PERFORM_PAGE_NAME.ORDER_PAGE);

  // An order with three lines gives its number three times, and the set keeps one. Lines without a
  // number add an empty string, which is filtered out where the suggestions are passed on.
  const numbers = new Set([orderId, ...tempOrderList.map(({ orderNo = "" }) => orderNo)]);
  // Compares by content, because filters switched on and off again may be a new object with the
  // same values. The text also depends on key order, so updates must keep the keys in the order of
  // `NO_FILTERS`.
  const isFiltered = JSON.stringify(filters) !== JSON.stringify(NO_FILTERS);

  function body() {
    if (!isLoggedIn) return <LoginFirst />;
    // Tested with `===` since 0 is the first page while no failure is falsy too. This comes before
    // the empty messages, so that a failed load isn't shown as having no orders.
    if (failedPage === 0) return errScreen(() => dispatch(reloadOrderList()));
    // After a later page fails, `onEndReached` does nothing until Retry is pressed, so scrolling
    // doesn't repeat the failing call. The index in the key keeps keys unique if an `orderItemId`
    // occurs twice.
    if (orderList.length > 0) {
      return (
        <FlatList
          role="list"
          data={orderList}
          keyExtractor={({ orderItemId }, index) => `${orderItemId}-${index}`}
          renderItem={({ item, index }) => <MyOrderItem data={item} index={index} />}
          initialNumToRender={4}
          onEndReached={() => failedPage || dispatch(getNextOrders())}
          onEndReachedThreshold={0.7}
          keyboardDismissMode="on-drag"
          ListFooterComponent={ListEnd}
        />
      );
    }
    // Waits for an answer, otherwise an empty message would flash up before the first orders
    // arrive.
    if (isLoading || lastOrderCount < 0) return null;
    // Filters are checked before the search word because they can be removed from here; with both
    // set, the shopper first gets the link that clears the filters.
    if (isFiltered) return <NothingFound onReset={() => setFilters(NO_FILTERS)} />;
    if (searchWord) return <NothingFound />;
    return (
      <ScrollView>
        <MyOrderEmpty message={UIStrings.EMPTY_ORDER_MSG} />
      </ScrollView>
    );
  }

  return (
    <>
      <OrderSearch
        placeholder={UIStrings.SEARCH_ORDER}
        initial={orderId}
        suggestions={[...numbers].filter(Boolean)}
        onSearch={setSearchWord}
      />
      <OrderFilters filters={filters} onChange={setFilters} />
      {body()}
    </>
  );
}

function reportBack() {
  analyticsPress("back cta");
  adobeClick("back", LIST_PAGE, productsOf());
}

/** The shopper's orders with all brands. */
export function MyOrdersScreen({ route }: ScreenProps<typeof ROUTE_NAMES.MY_ORDER>) {
  const { orderId = "", from } = route.params ?? {};
  const [isChoosing, setChoosing] = useState(false);
  // Behind an order that was just placed lies nothing to go back to.
  useBackButton(from === UIStrings.THANKS, () => setChoosing(true));
  useEffect(reportListView, []);
  // `Orders` reads `orderId` only into its starting state, so the key remounts it when the screen
  // is opened for another order. `String` covers an id that arrives as a number.
  return (
    <View style={orderStyles.container}>
      <ToolbarTitle title={UIStrings.MY_ORDERS} showBack from={from} analyticsPress={reportBack} />
      <Orders key={orderId} orderId={String(orderId)} />
      <ContinueShoppingModal modalVisible={isChoosing} setModalVisible={setChoosing} />
    </View>
  );
}

const styles = StyleSheet.create({
  uhNOContainer: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  uhNoText: { fontSize: 16 },
  end: { minHeight: 44, alignItems: "center", gap: 8, paddingBottom: 16 },
});
