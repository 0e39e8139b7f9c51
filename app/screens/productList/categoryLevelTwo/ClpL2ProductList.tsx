/*
 * Draws a product as one of two cards in a row, with its heart and its icon for similar products.
 * A press opens the product and then reports the click twice: to the engine by its tracking URL
 * and to the page analytics.
 */
import { adobeClickProduct } from "../../../analytics/pages/clicks";
import { parseTrackingData } from "../../../api/engine";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { SimilarIcon } from "../../../components/product/SimilarIcon";
import { AppConstants } from "../../../config/appConstants";
import { openPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBrandState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { W } from "../../../theme/metrics";
import { getClickUrl, shopOf } from "../../../utils/catalogue/product";
import { type CardProps, ProductCard } from "../list/ProductCard";
import { useListPage } from "../listContext";

const GAP = 3;

/** A product of a second-level category. */
export function ClpL2ProductList({ hit, index }: CardProps) {
  const { list } = useListPage();
  const { selectedApp } = useBrandState();
  const product = hit._source ?? {};
  const { ProductID = 0 } = product;
  // Each card gives up the gap on its inner side: even ones at the end, odd ones at the start.
  // With W at 390 a card is 192 wide, and two cards with 3 + 3 between them fill the row exactly.
  const width = W / 2 - GAP;
  // The click data is read from the list at the moment of the press, so it is the current data and
  // the card needs no render when it changes.
  const track = () =>
    parseTrackingData({ clickURL: getClickUrl(hit, list.getState().productsClickAndLabelData) });
  return (
    <ProductCard
      hit={hit}
      index={index}
      width={width}
      imageHeight={width * AppConstants.PRODUCT_IMAGE_SCALE}
      style={[{ marginBottom: 10 }, index % 2 ? { marginStart: GAP } : { marginEnd: GAP }]}
      imageStyle={{ borderRadius: selectedApp === "nq" ? 15 : 0 }}
      detailStyle={{ marginHorizontal: 15 }}
      heart={
        <ProductHeart
          product={product}
          size={40}
          onPress={() => getState().CoreUserReducer.isLoggedIn && track()}
        />
      }
      similar={<SimilarIcon showIcon productID={ProductID} source={product} />}
      onPress={() => {
        openPDPScreen(navigationRef, ProductID, shopOf(product));
        track();
        adobeClickProduct(product, getState().CoreReducers.currentRouteName, "clp", index);
      }}
    />
  );
}
