/*
 * Shows a horizontal rail of recommended products below an order. The CMS decides first whether
 * the rail is wanted, then the products are fetched into the store, and too few hits hide it
 * again. Adding to the bag takes two steps: a card's link opens one shared size modal, and the
 * size picked there sends the request. A successful add fetches the recommendations anew.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import {
  addRemoveWishlistAnalytics,
  addToCartAnalytics,
  selectItemAnalytics,
} from "../../../analytics/appAnalytics";
import { adobeClickProduct } from "../../../analytics/pages/clicks";
import { createProductData } from "../../../analytics/pages/core";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { useFetchAemData } from "../../../cms/page/useCmsPage";
import { showSection } from "../../../cms/sections";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { ProductTile } from "../../../components/product/ProductTile";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openPDPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch, useOrderDetailState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { checkBrandRemoved } from "../../../utils/brands";
import {
  getProductLabelData,
  type ProductRecord,
  type ProductSize,
  shopOf,
} from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { addToCartApi } from "../../bag/state/addToCart";
import { WishlistAddBagSizeModal } from "../../productPage/notify/WishlistAddBagSizeModal";
import { adobeClick, DETAIL_PAGE, pressOn } from "../reports";
import { BorderedLink } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { fetchRecommendationApi } from "../state/detailCalls";

/**
 * Sets the width of a card, and the height of its image is derived from it, so changing this one
 * number keeps the proportions.
 */
const WIDTH = 198;
/** Fewer make no rail. */
const FEWEST = 4;

/**
 * `onAddToBag` takes no size, since it just opens the size modal in the parent.
 */
type CardProps = { product: ProductRecord; index: number; onAddToBag: () => void };

function ProductItemOrder({ product, index, onAddToBag }: CardProps) {
  const navigation = useNavigation();
  const shop = toId(shopOf(product));
  const open = () => {
    openPDPScreen(navigation, product.ProductID ?? 0, shop);
    selectItemAnalytics(pressOn(product, "product click"));
    adobeClickProduct(product, ROUTE_NAMES.MY_ORDER_DETAIL, ADOBE_STRING_CONSTANTS.ORDER, index);
  };
  // Both reports go out on the press, before a size is chosen. They therefore count the intent to
  // add, also when the shopper closes the modal or the request fails.
  const add = () => {
    onAddToBag();
    adobeClick("add to bag", DETAIL_PAGE, {
      "&&products": createProductData(product),
      "&&events": "scAdd, event13, event14, event15, event61",
    });
    addToCartAnalytics(pressOn(product, "product wishlist click"));
  };
  // For a removed brand the whole card ignores touches, the heart and the bag link included, but
  // it stays visible in the rail.
  return (
    <View pointerEvents={checkBrandRemoved(shop) ? "none" : "auto"}>
      <ProductTile
        isCommon
        product={product}
        width={WIDTH}
        imageHeight={WIDTH * AppConstants.PRODUCT_IMAGE_SCALE}
        onPress={open}
        heart={
          <ProductHeart
            product={product}
            size={35}
            activeColor={themeColors.gr_gold}
            onPress={() => addRemoveWishlistAnalytics(pressOn(product, "product wishlist click"))}
          />
        }
      />
      <BorderedLink text={UIStrings.ADD_TO_BAG} onPress={add} style={styles.add} />
    </View>
  );
}

/** What goes well with the open order, when the CMS has a place for it. */
export function OrderYouMayLike() {
  const dispatch = useAppDispatch();
  const { recomProducts: rail = {} } = useOrderDetailState();
  // The first entry of the CMS data is the place for the rail. With no entries `place` is
  // undefined, and nothing is fetched or drawn.
  const [place] = Object.values(useFetchAemData({ uri: API_CONSTANTS.AEM_ORDER_DETAIL }).aemData);
  const isWanted = !!place && showSection(place);
  // Waits for the CMS, so a page without the rail never asks for recommendations on opening.
  useEffect(() => {
    if (isWanted) dispatch(fetchRecommendationApi());
  }, [dispatch, isWanted]);
  // The product and the modal's visibility are kept apart. Closing the modal leaves `chosen` set,
  // so the modal stays mounted and isn't torn out while it hides.
  const [chosen, setChosen] = useState<ProductRecord>();
  const [isChoosing, setChoosing] = useState(false);

  const { hits = [], strategyMessage, productsClickAndLabelData: labels } = rail;
  // Three hits draw nothing, four draw the rail. The hooks all stand above this return, because
  // React needs them to run in the same order on each render.
  if (!isWanted || hits.length < FEWEST) return null;
  // The labels arrive once for the whole rail, so each product is given its own share of them
  // here, in the form the tile reads from the record.
  const products = hits.map(({ _source }) => ({
    ..._source,
    productsClickAndLabelData: getProductLabelData(_source, labels),
  }));
  // Called by the modal with the product and the chosen size. A missing answer counts as a failure
  // like a refused one, but it has no message to parse.
  const addToBag = async (productData: ProductRecord, sizeData: ProductSize) => {
    const answer = await dispatch(
      addToCartApi({ productData, sizeData, page: API_CONSTANTS.CART_SUMMARY }),
    );
    if (answer?.success) dispatch(fetchRecommendationApi());
    else showToast(answer && parseErrfromList(answer.msg), "error");
  };
  return (
    <View style={orderStyles.raised}>
      <Text
        role="heading"
        style={[orderStyles.heading, orderStyles.section, styles.youMayLikeHeadingText]}
      >
        {strategyMessage}
      </Text>
      <FlatList
        horizontal
        data={products}
        initialNumToRender={3}
        keyExtractor={({ ProductID }) => String(ProductID)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rail}
        renderItem={({ item, index }) => (
          <ProductItemOrder
            product={item}
            index={index}
            onAddToBag={() => {
              // Both updates are batched into one render, so the modal doesn't open with the
              // product chosen before.
              setChosen(item);
              setChoosing(true);
            }}
          />
        )}
      />
      {chosen && (
        <WishlistAddBagSizeModal
          productData={chosen}
          visibility={isChoosing}
          onChangeVisibility={setChoosing}
          onSizeSelected={addToBag}
        />
      )}
    </View>
  );
}

/**
 * The padding sits on the rail's content, not on the list, so cards can scroll right up to the
 * screen's edge.
 */
const styles = StyleSheet.create({
  youMayLikeHeadingText: { fontSize: 21, lineHeight: 28 },
  rail: { gap: 10, paddingHorizontal: 20, paddingBottom: 20 },
  add: { alignSelf: "flex-start", marginTop: 8 },
});
