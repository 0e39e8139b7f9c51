import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { buttonClick } from "../../analytics/pages/clicks";
import { createProductData } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME, EVENT_NAME } from "../../analytics/pages/vocabulary";
import { recommendationDataEngineApi } from "../../api/engine";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { runRequest } from "../../store/request";
import { useAppTheme } from "../../theme/brandTheme";
import { getBrandNameAndShopIdForSimilarProduct } from "../../utils/brands";
import type { ProductRecord } from "../../utils/product";
import {
  createWidgetObject,
  getRecommendationData,
  getRecommendationProductListData,
  type RecomWidget,
} from "../../utils/recommendations";
import { IconButton } from "../IconButton";
import { ModalView } from "../ModalView";
import { NoResultTitle } from "../NoResultTitle";
import { SimilarProducts } from "./SimilarProducts";

type Props = {
  showIcon?: boolean;
  size?: number;
  defaultColor?: string;
  style?: StyleProp<ViewStyle>;
  productID?: number | string;
  source?: ProductRecord;
};

const PAGE = ADOBE_PAGE_NAME.SIMILAR_PRODUCTS;
const CHANNEL = ADOBE_PAGE_CHANNEL.PRODUCT;
const MOST = 10;
const NOTHING_SIMILAR = {
  title: UIStrings.SORRY,
  contentText: UIStrings.SIMILAR_PRODUCT_NO_PRODUCT_FOUND,
};

/** Opens a sheet with products like this one. */
export function SimilarIcon({
  showIcon = false,
  size = 40,
  defaultColor,
  style,
  productID,
  source = {},
}: Props) {
  const dispatch = useAppDispatch();
  const { selectedApp } = useBrandState();
  const { colors } = useAppTheme();
  const [isOpen, setOpen] = useState(false);
  const [similar, setSimilar] = useState<RecomWidget>();
  if (!showIcon) return null;

  const open = async () => {
    const { ShopID: shopId = 0 } = source;
    const { brandName: brand } = getBrandNameAndShopIdForSimilarProduct(shopId);
    const answer = await dispatch(
      runRequest({
        slice: "SimilarIcon",
        thunk: "recommendationDataEngineApi",
        loader: { type: "nonmodal" },
        call: () =>
          recommendationDataEngineApi({
            productId: productID,
            brand,
            pageName: "similarProducts",
            shopId,
          }),
      }),
    );
    if (!answer) return;
    const found = getRecommendationData(createWidgetObject(answer.results));
    setSimilar(found);
    setOpen(true);
    const products = getRecommendationProductListData(found).map(({ _source = {} }) =>
      createProductData(_source),
    );
    adobeLoadCommon(PAGE, CHANNEL, {
      [EVENT_NAME.EVENTS_AMP]: "event6",
      [EVENT_NAME.PRODUCTS_AMP]: products.join(),
      pageType: `${selectedApp}-product page`,
    });
  };
  const close = () => {
    buttonClick("close-similar products", PAGE, CHANNEL, {});
    setOpen(false);
  };
  return (
    <>
      <IconButton
        icon="IC_SIMILAR"
        label={UIStrings.SIMILAR_PRODUCT}
        area={size}
        size={size * 0.6}
        color={defaultColor ?? colors.btnWhishlistDefault}
        onPress={open}
        style={style}
      />
      {/* Most of a list's cards are never asked, and need no sheet. */}
      {similar && (
        <ModalView title={UIStrings.SIMILAR_PRODUCT} visibility={isOpen} onChangeVisibility={close}>
          {getRecommendationProductListData(similar).length === 0 ? (
            <NoResultTitle componentData={NOTHING_SIMILAR} />
          ) : (
            <SimilarProducts
              isHorizontal
              similarProducts={similar}
              similarProdsLength={MOST}
              showViewMore={false}
              showTitle={false}
              similarProductModalClose={close}
            />
          )}
        </ModalView>
      )}
    </>
  );
}
