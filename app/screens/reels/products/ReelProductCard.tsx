/*
 * Draws one product as a white card with picture, name, price, a bag button and a wishlist heart.
 * The bag in the store decides whether the button adds the product or leads to the cart. Adding is
 * left to the parent through onAdd, whereas opening the product and reporting a change of the
 * wishlist are done here. Those reports carry the name of the reel, so they can be traced to it.
 */
import { StyleSheet, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { adobeClickProduct } from "../../../analytics/pages/clicks";
import { createProductData } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME, ADOBE_PAGE_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { openProduct } from "../../../components/product/productPress";
import { OldPrice } from "../../../components/texts/OldPrice";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { navigationRef } from "../../../navigation/service";
import type { RootState } from "../../../store/store";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { calculatePrice } from "../../../utils/catalogue/prices";
import { findInBag, type ProductRecord } from "../../../utils/catalogue/product";
import { bagRows } from "../../bag/state/addToCart";
import { type Reel, reelClick, reelContext } from "../state/reels";

type Props = { product: ProductRecord; index: number; reel: Reel; onAdd: () => void };

/** A product over its reel: to open, to wish and to buy. */
export function ReelProductCard({ product, index, reel, onAdd }: Props) {
  const { colors, selectedApp, selectedStoreId } = useBrandTheme();
  const { ProductID, Name } = product;
  // The selector gives a boolean and not the row it found, so a change elsewhere in the bag, or of
  // this product's quantity, doesn't redraw the card.
  const isCartAdded = useSelector((state: RootState) => !!findInBag(bagRows(state), ProductID));
  // Stays undefined for a product without images, and the picture then gets no source.
  const image = product.Media?.Images?.[0];
  // May be empty, in which case the whole price block is left out and the button remains.
  const prices = calculatePrice(product, []);

  // Opens the product under the selected store when the record names no shop. A ShopID of 0 counts
  // as named, since ?? replaces only null and undefined. The report gets the record as it came,
  // with the card's place in the strip.
  function open() {
    openProduct({ ...product, ShopID: product.ShopID ?? selectedStoreId });
    const placement = ADOBE_PAGE_NAME.SPOTLIGHT_PAGE;
    adobeClickProduct(product, ROUTE_NAMES.SPOTLIGHT_SCREEN, placement, index, reelContext(reel));
  }
  // Called with the direction of the change: true reports an addition with event 4, false a
  // removal with event 5.
  const reportWish = (isAdded: boolean) =>
    reelClick(isAdded ? ADOBE_LINK_NAME.ADD_TO_WISHLIST : ADOBE_LINK_NAME.REMOVE_FROM_WISHLIST, {
      [EVENT_NAME.EVENTS_AMP]: isAdded ? EVENT_NAME.EVENT_4 : EVENT_NAME.EVENT_5,
      [EVENT_NAME.PRODUCTS_AMP]: createProductData(product, index),
      ...reelContext(reel),
    });
  // Two thirds of W, but at least 240: W 390 gives 260, while W 320 would give 213 and is raised
  // to 240. The old price and the percentage hang on the same flag, so they appear together or not
  // at all. The button changes its text and its action by the same flag too, so they can't
  // disagree.
  return (
    <View style={[styles.card, { width: Math.max(W / 1.5, 240) }]}>
      <Touch label={Name} onPress={open} style={styles.link}>
        <Picture
          source={image && getProductImagePath(ProductID, image.ID, image.Extension)}
          style={styles.picture}
        />
      </Touch>
      <View style={styles.details}>
        <Text numberOfLines={2} style={styles.name}>
          {Name}
        </Text>
        {prices && (
          <View>
            {prices.isShowDiscountedPrice && (
              <OldPrice price={`${UIStrings.INR} ${prices.price}`} style={styles.listPrice} />
            )}
            <View style={styles.priceRow}>
              <Text style={styles.price}>{`${UIStrings.INR} ${prices.sellingPrice}`}</Text>
              {prices.isShowDiscountedPrice && (
                <Text style={[styles.discount, selectedApp === "klv" && { color: c.klv_red }]}>
                  {`${prices.discount}% OFF`}
                </Text>
              )}
            </View>
          </View>
        )}
        <Touch
          hitSlop={8}
          onPress={isCartAdded ? () => openCartScreen(navigationRef) : onAdd}
          style={[styles.button, { backgroundColor: colors.toolbar_counter_bg }]}
        >
          <Text style={[styles.buttonText, { color: colors.toolbar_counter_text }]}>
            {isCartAdded ? "GO TO CART" : "ADD TO CART"}
          </Text>
        </Touch>
      </View>
      <ProductHeart
        product={product}
        size={38}
        defaultColor={c.black}
        brandShopId={selectedStoreId}
        reportDone={reportWish}
        style={styles.heart}
      />
    </View>
  );
}

/**
 * The heart is positioned over the top end corner and takes no room in the row, so the name keeps
 * a margin of 30 there to stay clear of it. The link gives the picture its width, and the picture
 * fills the link's height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 8,
    height: 130,
    padding: 7,
    borderRadius: 8,
    backgroundColor: c.white,
  },
  link: { width: "31%" },
  picture: { flex: 1, borderRadius: 8 },
  details: { flex: 1, justifyContent: "space-between", paddingVertical: 2 },
  name: { ...face(f.cabin_bold, 13, 17, c.black), marginEnd: 30 },
  heart: { position: "absolute", top: 0, end: 0 },
  listPrice: { ...face(f.cabin, 11, 15, c.appNAvy), textDecorationLine: "line-through" },
  priceRow: { flexDirection: "row", alignItems: "center", gap: 6 },
  price: face(f.cabin_bold, 12, 17, c.black),
  discount: face(f.cabin, 11, 15, c.bn_bright_pink),
  button: { height: 27, alignItems: "center", justifyContent: "center", borderRadius: 6 },
  buttonText: { fontFamily: f.cabin_bold, fontSize: 11 },
});
