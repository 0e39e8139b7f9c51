/*
 * Shows a shopper's wishlist, for all brands or for one, under a filter that picks the brand. The
 * outer component turns the route and the selected store into a first shop id. The inner one asks
 * for page 1 of the shop id it holds and reads the resulting list from the store. That list is
 * shared with other screens, so its recorded shop id is compared with the one held here before the
 * entries are used. The load's status and an error check then decide what is shown.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { checkErr } from "../../api/errorMap";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { BrandFilter } from "../../components/shopperPage/BrandFilter";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { wishlistReports } from "../../components/shopperPage/pageReports";
import { pageStyles } from "../../components/shopperPage/styles";
import { UIStrings } from "../../config/uiStrings";
import type { ParamsOf } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useAppDispatch, useBrandState, useUserWishlistState } from "../../store/accessors";
import type { RootState } from "../../store/store";
import { StoreList } from "../account/state/brandLists";
import { MyOrderEmpty } from "../orders/shared/MyOrderEmpty";
import { WishlistGrid } from "./cards/WishlistGrid";
import { getWishlistApi } from "./state/wishlistCalls";

type Props = { route: { params?: ParamsOf<typeof ROUTE_NAMES.MY_WISHLIST> } };

/** All that the shopper wishes. The toolbar's heart opens it on the brand on show. */
export function WishlistScreen({ route }: Props) {
  const { selectedStoreId } = useBrandState();
  // Without the route's flag, or with a selected store that StoreList does not hold, the id falls
  // back to 0, which means all brands.
  const own = route.params?.isFromHome && StoreList.find(({ id }) => id === selectedStoreId);
  // This id is also the inner component's key: a change of it mounts the list anew, so the filter
  // does not keep its old choice.
  const firstShop = own ? own.id : 0;
  return (
    <AccountPage title={UIStrings.WISHLIST} reports={wishlistReports}>
      <Wishlist key={firstShop} firstShop={firstShop} />
    </AccountPage>
  );
}

function Wishlist({ firstShop }: { firstShop: number }) {
  const dispatch = useAppDispatch();
  const { wishListData, position, totalWishlistItems, recentListParams } = useUserWishlistState();
  const [shopId, setShopId] = useState(firstShop);
  const load = useCustomerLoad((id) => dispatch(getWishlistApi(id, 1, shopId)), shopId);
  const isSound = useSelector(({ CollectionLandingReducers }: RootState) =>
    checkErr(CollectionLandingReducers.checkApiErrData, ROUTE_NAMES.MY_WISHLIST),
  );

  // A screen above may have put the list of all brands in this one's place.
  const isOwnList = recentListParams?.brandShopId === shopId;
  const isFocused = useIsFocused();
  const restore = useEffectEvent(() => {
    // Nothing is loaded again unless the own load has ended well, so a first load still under way
    // is not doubled. The effect below depends on focus alone, while this reads the latest values.
    if (!isOwnList && load.status === "loaded") load.reload();
  });
  useEffect(() => {
    if (isFocused) restore();
  }, [isFocused]);

  // Entries of another shop's list do not count: with shop 0 chosen and a list of shop 5 in the
  // store, this is false even for 20 entries.
  const hasEntries = isOwnList && wishListData.length > 0;
  // A load that ended still counts as failed when the error check for this route does not pass.
  const status = load.status === "loaded" && !isSound ? "failed" : load.status;
  const brand = StoreList.find(({ id }) => id === shopId)?.name;
  const noun = totalWishlistItems === 1 ? UIStrings.ITEM : UIStrings.ITEMS;
  return (
    <>
      {status !== "guest" && status !== "failed" && (
        <View style={[pageStyles.apart, wishListStyle.filterContainer]}>
          <Text style={pageStyles.text}>
            {hasEntries && `${UIStrings.MY_LIST} (${totalWishlistItems} ${noun})`}
          </Text>
          <BrandFilter
            value={shopId}
            onChange={setShopId}
            onOpen={() => wishlistReports.press("brand filter cta", "brand filter")}
          />
        </View>
      )}
      <Loaded load={{ ...load, status }} isKnown={hasEntries && status === "loading"}>
        {hasEntries || position < totalWishlistItems ? (
          <WishlistGrid />
        ) : (
          <MyOrderEmpty
            message={shopId ? `${UIStrings.NO_WISHES_OF} ${brand}.` : UIStrings.EMPTY_WISHLIST}
            selectedStoreId={shopId}
          />
        )}
      </Loaded>
    </>
  );
}

const wishListStyle = StyleSheet.create({
  filterContainer: { paddingHorizontal: 16, paddingVertical: 2 },
});
