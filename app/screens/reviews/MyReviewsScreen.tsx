/*
 * The shopper's review page: an order search and a brand filter above a list that grows as it is
 * scrolled. Both filters are state of the screen and go into the request, while the results arrive
 * through the store, from which the list reads them. Leaving the screen empties that part of the
 * store.
 */
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { BrandFilter } from "../../components/shopperPage/BrandFilter";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { myReviewsReports } from "../../components/shopperPage/pageReports";
import { useListEnd } from "../../components/shopperPage/useListEnd";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useUserReviewState } from "../../store/accessors";
import { OrderSearch } from "../orders/list/OrderSearch";
import { MyOrderEmpty } from "../orders/shared/MyOrderEmpty";
import { MyReviewItem } from "./list/MyReviewItem";
import { getMoreReviews, getReviewListApi } from "./state/reviewCalls";
import { resetAllReviews } from "./state/reviewSlices";

/** All that the shopper can review, or has. */
export function MyReviewsScreen() {
  const dispatch = useAppDispatch();
  const { orderNumbers } = useUserReviewState();
  const [brandShopId, setBrandShopId] = useState(0);
  const [searchOrderId, setSearch] = useState("");
  // The second argument joins both filters into one text, such as "0 77" for brand 0 and order 77,
  // so a change of either gives a different text.
  const load = useCustomerLoad(
    (customerId) => dispatch(getReviewListApi({ customerId, brandShopId, searchOrderId })),
    `${brandShopId} ${searchOrderId}`,
  );
  // The effect does nothing on mount and only returns its cleanup, which clears the reviews on
  // leaving, so a later visit doesn't begin with old rows.
  useEffect(() => () => void dispatch(resetAllReviews()), [dispatch]);

  return (
    <AccountPage title={UIStrings.MY_REVIEW} reports={myReviewsReports}>
      <OrderSearch
        placeholder={UIStrings.SEARCH_REVIEW_ORDER}
        suggestions={orderNumbers}
        onSearch={setSearch}
      />
      <View style={myReviewsStyles.filterContainer}>
        <BrandFilter value={brandShopId} onChange={setBrandShopId} />
      </View>
      <Loaded load={load}>
        <ReviewList isSearched={!!searchOrderId} />
      </Loaded>
    </AccountPage>
  );
}

function ReviewList({ isSearched }: { isSearched: boolean }) {
  const dispatch = useAppDispatch();
  const { userReviewList, isComplete } = useUserReviewState();
  // Further reviews are asked for only while no search is active and the store doesn't call the
  // list complete.
  const listEnd = useListEnd(() => dispatch(getMoreReviews()), !isSearched && !isComplete);
  // An empty list means two things: no order matched the search, or there is nothing to review.
  const message = isSearched ? UIStrings.NO_ORDERS_FOUND : UIStrings.EMPTY_REVIEW_MSG;
  // The key joins two ids, so rows that share one of them are still told apart.
  return (
    <FlatList
      data={userReviewList}
      initialNumToRender={4}
      keyExtractor={({ orderItemId, uniqueId }) => `${orderItemId} ${uniqueId}`}
      renderItem={({ item }) => <MyReviewItem data={item} />}
      keyboardDismissMode="on-drag"
      ListEmptyComponent={<MyOrderEmpty message={message} />}
      {...listEnd}
    />
  );
}

const myReviewsStyles = StyleSheet.create({ filterContainer: { paddingHorizontal: 20 } });
