/*
 * Turns one search hit into a tile and wires its presses to navigation and analytics. The product
 * comes from the hit, while its label and whether it is a monogram product come from the list's
 * shared labels. The monogram answer then decides the image, the page that opens, the reported
 * route and whether the icon for similar products shows. Presses on the tile, heart and swatches
 * share one report builder, which differs only in the click name.
 */
import { StyleSheet } from "react-native";
import {
  addRemoveWishlistAnalytics,
  clickAnalytics,
  selectItemAnalytics,
} from "../../analytics/appAnalytics";
import { adobeClickPlp, adobeClickProduct } from "../../analytics/pages/clicks";
import { parseTrackingData } from "../../api/engine";
import { ProductHeart } from "../../components/product/ProductHeart";
import { ProductItemRenderColor } from "../../components/product/ProductItemRenderColor";
import { ProductTile } from "../../components/product/ProductTile";
import { analyticPressHorizontal } from "../../components/product/productPress";
import { SimilarIcon } from "../../components/product/SimilarIcon";
import { openMonogramPDPScreen, openPDPScreen } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef } from "../../navigation/service";
import { useBrandState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { W } from "../../theme/metrics";
import { getSfoMonogramProductImage, getSfoProductImage } from "../../utils/images";
import { getClickUrl, isMonogramProduct, type ProductHit, shopOf } from "../../utils/product";
import { keepForPage } from "../productPage/preview";
import { useList, useListPage } from "./listContext";

const PAGE = "PLP_page";

type Props = {
  hit: ProductHit;
  /** Its place among all products, from 0. */
  index: number;
};

/** A product of a list, half as wide as the screen. */
export function ProductCard({ hit, index }: Props) {
  const { list, from } = useListPage();
  const { selectedApp } = useBrandState();
  // A hit without a source still renders: product becomes an empty object and ProductID becomes 0.
  const product = hit._source ?? {};
  const { ProductID = 0 } = product;
  // Labels are keyed by the ID as a string. A product without one gives undefined, which the tile
  // receives as an empty badge.
  const about = useList((state) => state.labels[String(ProductID)]);
  const isMonogram = useList((state) => isMonogramProduct(hit, state.labels));
  const image = isMonogram ? getSfoMonogramProductImage(product) : getSfoProductImage(product);
  const report = (click: string) => analyticPressHorizontal(product, PAGE, click);

  // The product is kept for the page before navigation starts, so that it is there when the page
  // opens. The labels for the click URL are read from the list at the moment of the press. A list
  // opened from "clp" sends its own click report and returns early, so neither the select-item
  // report nor the PLP report follows.
  const open = () => {
    keepForPage(product);
    if (isMonogram) openMonogramPDPScreen(navigationRef, ProductID, shopOf(product));
    else openPDPScreen(navigationRef, ProductID, shopOf(product));
    parseTrackingData({ clickURL: getClickUrl(hit, list.getState().labels) });
    const pressed = { ...product, deliveryMode: about };
    const { currentRouteName } = getState().CoreReducers;
    if (from === "clp") return adobeClickProduct(pressed, currentRouteName, from, index);
    selectItemAnalytics(report("plp product click"));
    const route = isMonogram ? ROUTE_NAMES.MONOGRAM_PLP : currentRouteName;
    adobeClickPlp(pressed, index, from, route);
  };
  // The wishlist report goes out for everyone, the tracking call only for a user who is logged in.
  const heartPressed = () => {
    addRemoveWishlistAnalytics(report("plp_wishlist_click"));
    if (getState().CoreUserReducer.isLoggedIn) parseTrackingData(product);
  };
  // The width leaves room for the gap between two cards: on a screen 390 wide, each card is 195 -
  // 1.5 = 193.5, and two of them with a gap of 3 fill the 390 exactly.
  return (
    <ProductTile
      product={product}
      image={image}
      badge={about ?? {}}
      isEven
      width={W / 2 - GAP}
      imageHeight={W / 1.35}
      onPress={open}
      showCategory={selectedApp !== "znr"}
      detailStyle={styles.details}
      heart={<ProductHeart product={product} size={40} onPress={heartPressed} />}
      similar={<SimilarIcon showIcon={!isMonogram} productID={ProductID} source={product} />}
      swatches={
        <ProductItemRenderColor
          productData={product}
          index={index}
          analyticsPress={(click) => clickAnalytics(report(click))}
        />
      }
    />
  );
}

/** Between the two cards of a row. */
export const GAP = 1.5;

const styles = StyleSheet.create({
  details: { marginHorizontal: 10 },
});
