/*
 * Shows the first products of a reel's collection as cards in a sideways strip and hands the rest
 * to a sheet. The hits come from the visit's map when an earlier view of the reel stored them
 * there, otherwise from a request whose result is then stored. A card's add button opens the size
 * sheet, and the size picked there dispatches the call that puts the product into the bag.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from "react-native";
import { createProductData } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { useCollection } from "../../../cms/widgets/parts/useCollection";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { RetryLine } from "../../../components/loading/RetryLine";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { WishlistAddBagSizeModal } from "../../productPage/notify/WishlistAddBagSizeModal";
import type { FeedVisit } from "../feed/useFeedVisit";
import { callAddToBagClick } from "../state/addFromReel";
import { type Reel, reelClick, reelContext } from "../state/reels";
import { ReelProductCard } from "./ReelProductCard";
import { SpotlightProductsModal } from "./SpotlightProductsModal";

const CARDS = 5;

/** A collection is asked for once in a visit. */
function useReelProducts(id: string, collections: FeedVisit["collections"]) {
  // Read once, on mount. The effect below writes to the same map, and a fresh read on a later
  // render would find that entry and take the id away from the request in the middle of its use.
  const [kept] = useState(() => collections.get(id));
  const route = API_CONSTANTS.PRODUCTS_LOOKBOOK_COLLECTION;
  const { hits, status, retry } = useCollection(route, kept ? undefined : id, { limit: 32 });
  // Hits are stored only once loaded, so a failed request leaves no entry and the next view of the
  // reel asks again. An empty result is stored too, and counts as kept because an empty array is
  // truthy.
  useEffect(() => {
    if (!kept && status === "loaded") collections.set(id, hits);
  }, [collections, id, kept, status, hits]);
  return { hits: kept ?? hits, status, retry };
}

/** The first products of a reel, with the sheets for a size and for the further ones. */
export function MiniVideoProductCarousal({ reel, visit }: { reel: Reel; visit: FeedVisit }) {
  const dispatch = useAppDispatch();
  const { hits, status, retry } = useReelProducts(reel.collectionId, visit.collections);
  // Stays set when the size sheet closes, so the sheet remains mounted and is told to hide through
  // its visibility. Another product simply replaces it.
  const [chosen, setChosen] = useState<ProductRecord>();
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<"size" | "more">();
  // 12 hits give 5 cards and 7 further products. With 5 or fewer this is empty and the button for
  // more isn't drawn.
  const further = hits.slice(CARDS);

  // React applies both state changes in one render, so on the first press the size sheet mounts
  // with its product and already visible. Nothing goes into the bag until a size is picked.
  function handleAddToCart(product: ProductRecord) {
    setChosen(product);
    setSheet("size");
    reelClick(ADOBE_LINK_NAME.ADD_TO_CART_INITIATE, {
      ...reelContext(reel),
      [EVENT_NAME.PRODUCTS_AMP]: createProductData(product),
    });
  }
  function handleViewMore() {
    setSheet("more");
    reelClick(ADOBE_LINK_NAME.VIEW_MORE, reelContext(reel));
  }
  // The status picks the spinner, the retry line or the strip, while the header stays in each
  // case. A hit without _source is drawn as an empty record, so the card can read its fields
  // without a check.
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <Text style={styles.heading}>Items in spotlight</Text>
        <IconButton
          icon={visit.isLowered ? "IC_UP" : "IC_DOWN"}
          label={visit.isLowered ? "Raise the products" : "Lower the products"}
          size={20}
          color={c.white}
          onPress={() => visit.setLowered(!visit.isLowered)}
        />
      </View>
      {status === "loading" && <ActivityIndicator color={c.white} style={styles.waiting} />}
      {status === "failed" && <RetryLine onRetry={retry} color={c.white} />}
      {status === "loaded" && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {hits.slice(0, CARDS).map(({ _source: product = {} }, index) => (
            <ReelProductCard
              key={product.ProductID}
              product={product}
              index={index}
              reel={reel}
              onAdd={() => handleAddToCart(product)}
            />
          ))}
          {further.length > 0 && (
            <Touch onPress={handleViewMore} style={styles.more}>
              <View style={styles.circle}>
                <Icon name="IC_NEXT_LARGE" size={13} color={c.white} />
              </View>
              <Text style={styles.moreText}>{UIStrings.VIEW_MORE}</Text>
            </Touch>
          )}
        </ScrollView>
      )}
      {chosen && (
        <WishlistAddBagSizeModal
          visibility={sheet === "size"}
          onChangeVisibility={(isOpen) => setSheet(isOpen ? "size" : undefined)}
          productData={chosen}
          onSizeSelected={(product, size) => dispatch(callAddToBagClick(product, size))}
        />
      )}
      <SpotlightProductsModal
        visible={sheet === "more"}
        onClose={() => setSheet(undefined)}
        data={further}
        name={reel.collectionName}
      />
    </View>
  );
}

/**
 * The panel's height is fixed, so the controls above it don't move when the spinner gives way to
 * the cards.
 */
const styles = StyleSheet.create({
  panel: {
    height: 184,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: c.semitransparentblack,
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginStart: 10,
  },
  heading: face(themeFonts.cabin_bold, 16, 22, c.white),
  waiting: { flex: 1 },
  strip: { alignItems: "center", gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
  more: { alignItems: "center", gap: 8, padding: 10 },
  circle: {
    width: 29,
    height: 29,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    borderWidth: 1,
    borderColor: c.white,
  },
  moreText: face(themeFonts.cabin_bold, 10, 14, c.white),
});
