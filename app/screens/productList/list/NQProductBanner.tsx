/*
 * Fills the general product card with what a product list needs: pictures, sizes, the corner
 * button and the reports for each kind of press. Whether the product counts as monogrammed steers
 * much of it, from the image to the screen that opens. Press handlers read the list and the store
 * at the moment of the press, so they report current values without the card having to subscribe
 * to them.
 */
import { View } from "react-native";
import { useSelector } from "react-redux";
import {
  addRemoveWishlistAnalytics,
  clickAnalytics,
  selectItemAnalytics,
} from "../../../analytics/appAnalytics";
import { adobeClickPLPVTR, adobeClickPlp } from "../../../analytics/pages/clicks";
import { parseTrackingData } from "../../../api/engine";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { analyticPress } from "../../../components/product/productPress";
import { SimilarIcon } from "../../../components/product/SimilarIcon";
import { openMonogramPDPScreen, openPDPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { navigationRef } from "../../../navigation/service";
import { getState } from "../../../store/holder";
import type { RootState } from "../../../store/store";
import { useBrandTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import {
  getIconSrc,
  getSfoMonogramProductImage,
  getSfoProductImage,
} from "../../../utils/catalogue/images";
import { getClickUrl, isMonogramProduct, shopOf } from "../../../utils/catalogue/product";
import { useList, useListPage } from "../listContext";
import { listWished } from "../reports";
import { type CardProps, ProductCard } from "./ProductCard";

const PAGE = "PLP_page";

/** A product of a list, half as wide as the screen. */
export function NQProductBanner({ hit, index, row = 0 }: CardProps) {
  const { list, from, openVtr } = useListPage();
  const { selectedBrand } = useBrandTheme();
  const styles = selectedSizeProductListStyles();
  // Answered from the hit together with the list's label data, so it can change when that data
  // does. It selects the opener, the image, the route name in the click report, and whether the
  // similar icon and the try-on button show.
  const isMonogram = useList((state) => isMonogramProduct(hit, state.productsClickAndLabelData));
  const isVtrEnabled = useSelector((state: RootState) => state.CoreReducers.isVtrEnabled);
  const product = hit._source ?? {};
  // A hit without a source gives an empty product and the ID 0, which lets the card render all the
  // same.
  const { ProductID = 0 } = product;
  // By default the place is the column within a pair: index 4 gives 0, index 5 gives 1. The loaded
  // products go along as search data just for lists that the search screen led to; others send an
  // empty array.
  const report = (click: string, place = index % 2) => {
    const { productList, query } = list.getState();
    const searchData = from === "search" ? productList : [];
    return analyticPress(product, PAGE, click, {
      index: place,
      searchData,
      keyword: query.searchWord ?? "",
    });
  };

  // The product screen is opened first and the reports follow. The place is given as 0 here,
  // whatever column the card is in. Delivery modes are looked up by the product's ID as a string.
  const onProductClick = () => {
    const open = isMonogram ? openMonogramPDPScreen : openPDPScreen;
    open(navigationRef, ProductID, shopOf(product));
    const { productsClickAndLabelData } = list.getState();
    parseTrackingData({ clickURL: getClickUrl(hit, productsClickAndLabelData) });
    selectItemAnalytics(report("plp product click", 0));
    const { currentRouteName } = getState().CoreReducers;
    adobeClickPlp(
      { ...product, deliveryMode: productsClickAndLabelData[String(ProductID)] },
      row,
      from,
      isMonogram ? ROUTE_NAMES.MONOGRAM_PLP : currentRouteName,
    );
  };
  // Hands the product to the page through the context; the page, not this card, then shows the
  // try-on view.
  const tryOn = () => {
    openVtr(product);
    adobeClickPLPVTR(product, 1, "PLP", { name: getState().CoreReducers.currentRouteName });
  };
  // The wishlist click is reported for everybody, the product's tracking data just for shoppers
  // who are logged in.
  const heartPressed = () => {
    addRemoveWishlistAnalytics(report("plp_wishlist_click"));
    if (getState().CoreUserReducer.isLoggedIn) parseTrackingData(product);
  };
  // Two cards fill a row. On a screen 390 wide, a card is 195 wide and its image about 289 high.
  // The try-on button takes the heart's place only if the product is monogrammed and try-on is
  // enabled; otherwise the heart stays.
  return (
    <ProductCard
      hit={hit}
      index={index}
      image={isMonogram ? getSfoMonogramProductImage(product) : getSfoProductImage(product)}
      width={W / 2}
      imageHeight={W / 1.35}
      style={[
        selectedBrand?.brand_style.homepage.cardRowSpace,
        index % 2 === 0 && styles.headStyle,
      ]}
      imageStyle={selectedBrand?.brand_style.homepage.plpCardRadius}
      detailStyle={styles.textContainer}
      heart={
        isMonogram && isVtrEnabled ? (
          <Touch label="Try on" onPress={tryOn}>
            <Picture
              source={getIconSrc("tryon_icon.png?auto=format")}
              placeholder={<View />}
              style={styles.tryOn}
            />
          </Touch>
        ) : (
          <ProductHeart
            product={product}
            size={40}
            onPress={heartPressed}
            report={(isAdded) => listWished(isAdded, product, index, from === "search")}
          />
        )
      }
      similar={<SimilarIcon showIcon={!isMonogram} productID={ProductID} source={product} />}
      onPress={onProductClick}
      onSwatchPress={(click) => clickAnalytics(report(click))}
    />
  );
}

/**
 * `headStyle` goes to cards with an even index, the first of each pair, so its white border at the
 * end forms the gap between the two.
 */
const selectedSizeProductListStyles = sheet(() => ({
  headStyle: { borderEndWidth: 3, borderColor: themeColors.white },
  tryOn: { width: 55, height: 55 },
  textContainer: { marginHorizontal: 10 },
}));
