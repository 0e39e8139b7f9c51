/*
 * Draws the loaded wishlist as rows of two cards, with the entries in stock first and the sold-out
 * ones under a heading. Each card's presses go to the shared wishlist actions or open the sheet of
 * similar products. When the list nears its end, the next entries are requested, and the store's
 * longer list is split into rows again.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSimilarSheet } from "../../../components/product/useSimilarSheet";
import { wishlistReports } from "../../../components/shopperPage/pageReports";
import { SectionHeading } from "../../../components/shopperPage/Section";
import { useListEnd } from "../../../components/shopperPage/useListEnd";
import { useAppDispatch, useUserWishlistState } from "../../../store/accessors";
import { W } from "../../../theme/metrics";
import type { WishlistItem } from "../state/productWishlistSlice";
import { getMoreOfWishlist } from "../state/wishlistCalls";
import { isAvailable, wishedProduct } from "./entry";
import { useWishlistActions } from "./useWishlistActions";
import { WishlistProductItem } from "./WishlistProductItem";

const COLUMNS = 2;

/** `start` is the place of its first entry among those of its kind. */
type Row = { entries: WishlistItem[]; start: number; isOutOfStock: boolean };

/**
 * Every even position starts a row: 5 entries give starts 0, 2 and 4, the last row with one entry.
 * An empty list gives no rows, and so no heading either.
 */
const rowsOf = (all: WishlistItem[], isOutOfStock: boolean): Row[] =>
  [...all.keys()]
    .filter((at) => at % COLUMNS === 0)
    .map((start) => ({ entries: all.slice(start, start + COLUMNS), start, isOutOfStock }));

/** The loaded entries, what is sold out last. It gets longer as the shopper nears its end. */
export function WishlistGrid() {
  const dispatch = useAppDispatch();
  const { wishListData, position, totalWishlistItems } = useUserWishlistState();
  const { addToBag, remove, isLeaving, sizeSheet } = useWishlistActions("wishlist");
  const similar = useSimilarSheet({ from: "wishlist" });
  const leave = useEffectEvent(similar.close);
  // The inner function runs when the screen loses focus, so the sheet does not stay open over
  // another screen. The callback must keep its identity, or each render would run the cleanup and
  // close the sheet.
  useFocusEffect(useCallback(() => () => leave(), []));

  const soldOut = wishListData.filter((entry) => !isAvailable(entry));
  // Both kinds are paired separately, so no row mixes them: 3 in stock and 1 sold out give rows of
  // 2, 1 and 1. As start begins at 0 in both, the row keys need the stock flag too.
  const rows = [...rowsOf(wishListData.filter(isAvailable), false), ...rowsOf(soldOut, true)];
  const listEnd = useListEnd(() => dispatch(getMoreOfWishlist()), position < totalWishlistItems);
  const card = (entry: WishlistItem, index: number, isOutOfStock: boolean) => (
    <WishlistProductItem
      key={entry.id_product}
      data={entry}
      index={index}
      totalWidth={W / COLUMNS}
      isOutOfStock={isOutOfStock}
      isLeaving={isLeaving(entry)}
      onSimilarProductPress={() => similar.open(wishedProduct(entry))}
      onAddToBag={() => {
        wishlistReports.analyticsPress("add to bag cta");
        addToBag(entry);
      }}
      onDeleteWishlist={() => {
        wishlistReports.analyticsPress("delete cta");
        remove(entry);
      }}
    />
  );

  return (
    <>
      <FlatList
        data={rows}
        initialNumToRender={3}
        keyExtractor={({ start, isOutOfStock }) => `${isOutOfStock}-${start}`}
        renderItem={({ item: { entries, start, isOutOfStock } }) => (
          <View>
            {isOutOfStock && start === 0 && <SectionHeading title="OUT OF STOCK ITEMS" />}
            <View style={styles.row}>
              {entries.map((entry, at) => card(entry, start + at, isOutOfStock))}
            </View>
          </View>
        )}
        {...listEnd}
      />
      {sizeSheet}
      {similar.sheet}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
