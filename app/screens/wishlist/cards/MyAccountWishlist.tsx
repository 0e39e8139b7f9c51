/*
 * Shows a short sideways strip of wished products with a button for the bag and one for removal,
 * or nothing at all. It starts no load of its own and takes what the store's wishlist holds. A
 * press is first reported to analytics and then handed to the shared wishlist actions, whose size
 * sheet is drawn below the strip.
 */
import { ScrollView, View } from "react-native";
import {
  addToCartAnalytics,
  removeWishlistAnalytics,
  selectItemAnalytics,
} from "../../../analytics/appAnalytics";
import { userBlock } from "../../../analytics/shopper";
import { analyticPressHorizontal } from "../../../components/product/productPress";
import { SectionHeading } from "../../../components/shopperPage/Section";
import { UIStrings } from "../../../config/uiStrings";
import { useUserWishlistState } from "../../../store/accessors";
import type { WishlistItem } from "../state/productWishlistSlice";
import { isAvailable, wishedProduct } from "./entry";
import { useWishlistActions } from "./useWishlistActions";
import { WishlistProductItem } from "./WishlistProductItem";

const CARDS = 3;
const CARD_WIDTH = 198;

/**
 * The shopper's block is spread last, so its values win where both objects have the same key.
 */
const pressed = (entry: WishlistItem, what: string) => ({
  ...analyticPressHorizontal(wishedProduct(entry), "profile page", `account wishlist ${what}`),
  ...userBlock(),
});

/** A few wished products that are in stock, for the account page. */
export function MyAccountWishlist() {
  const { wishListData } = useUserWishlistState();
  const { addToBag, remove, isLeaving, sizeSheet } = useWishlistActions();
  // The length test counts sold-out entries too: 2 entries give no strip, while 5 with one in
  // stock give a strip of one card. The negative slice keeps the last three in list order.
  const shown = wishListData.length < CARDS ? [] : wishListData.filter(isAvailable).slice(-CARDS);
  if (shown.length === 0) return null;
  return (
    <View>
      <SectionHeading title={UIStrings.FAVOURITE} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 11 }}
      >
        {shown.map((entry, index) => (
          <WishlistProductItem
            key={entry.id_product}
            data={entry}
            index={index}
            isHorizontal
            totalWidth={CARD_WIDTH}
            isLeaving={isLeaving(entry)}
            onOpen={() => selectItemAnalytics(pressed(entry, "product click"))}
            onAddToBag={() => {
              // The reports know both ways out of the strip by this name.
              addToCartAnalytics(pressed(entry, "remove"));
              addToBag(entry);
            }}
            onDeleteWishlist={() => {
              removeWishlistAnalytics(pressed(entry, "remove"));
              remove(entry);
            }}
          />
        ))}
      </ScrollView>
      {sizeSheet}
    </View>
  );
}
