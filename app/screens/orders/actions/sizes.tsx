/*
 * Serves the size step of an exchange. The sizes of the line's product are fetched, those in stock
 * are offered as a radio group, and the distance between the ordered and the chosen size is turned
 * into a reason. The chosen size lives with the caller, who gets it through `onChoose` and hands
 * it back as `chosen`. The state kept here is whether the size chart shows, and the chart's data
 * has to be fetched before it opens.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch } from "../../../store/accessors";
import { customerRequest } from "../../../store/requests/customerRequest";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { themeColors } from "../../../theme/palette";
import {
  isInStock,
  type ProductAnswer,
  type ProductSize,
  productOfAnswer,
  sizesAnswerReader,
} from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { SizeChartModal } from "../../productPage/sizes/SizeChartModal";
import { SizeSelectorItem } from "../../productPage/sizes/SizeSelectorItem";
import { productDetailChartSizeAPI } from "../../productPage/state/productCalls";
import { ErrorLine, InlineLink } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";

/** The sizes of a line's product, as the warehouse has them now. */
export function useSizes({ productId, id_shop: shopid }: OrderListItem) {
  // The ids go in beside the callback because the request depends on both of them. What the
  // callback returns comes back as `answer`.
  const { answer, status, retry } = useOwnRequest({ productId, shopid }, async (dispatch) => {
    const reply = await dispatch(
      customerRequest<ProductAnswer>({
        slice: "OrderExchangeSlice",
        thunk: "useSizes",
        loader: { common: true },
        call: () => postDataApi(API_CONSTANTS.GET_PDP_SIZES, { productId }, { shopid }),
        reader: sizesAnswerReader,
      }),
    );
    // A refusal with a reason means that the product isn't sold any more. One without is a failed call.
    if (reply?.success) return productOfAnswer(reply.results)?.Sizes;
    // An empty list and undefined must stay apart: the first is an answer with nothing to choose
    // from, the second leaves the sizes unknown. A missing reply ends as undefined too.
    return reply?.msg?.length ? [] : undefined;
  });
  return { sizes: answer, hasFailed: status === "failed", retry };
}

/** The reason that a change of size suggests. */
export function isLargerOrSmaller(line: OrderListItem, sizes: ProductSize[], chosen: ProductSize) {
  // Blanks around the names are ignored, so "M " still finds "M", but upper and lower case have to
  // agree.
  const ordered = sizes.find(({ Name }) => Name?.trim() === line.size?.trim());
  // Sequence puts the sizes in order. With the ordered size at 3 and the chosen one at 5, `up` is
  // 2, so the ordered size was too small. With 2 chosen, `up` is -1 and it was too large. An
  // ordered size that isn't in the list makes `up` NaN.
  const up = Number(chosen.Sequence) - Number(ordered?.Sequence);
  // Zero and NaN are both falsy, so the same size again, or one that can't be compared, gives
  // undefined and suggests no reason.
  if (up) return up > 0 ? UIStrings.SIZE_TOO_SMALL : UIStrings.SIZE_TOO_LARGE;
}

type Props = {
  line: OrderListItem;
  sizes: ProductSize[];
  chosen?: ProductSize;
  onChoose: (size: ProductSize) => void;
  /**
   * False is accepted so that a caller can pass `condition && message`.
   */
  error?: string | false;
};

/** The sizes in stock, and their chart. */
export function SizeChoice({ line, sizes, chosen = {}, onChoose, error }: Props) {
  const dispatch = useAppDispatch();
  const [showsChart, setShowsChart] = useState(false);
  // The chart is requested when the link is pressed, not when the sizes appear, and the modal
  // stays shut unless that request reports a chart.
  const fetchSizeChartDetails = async () => {
    const hasChart = await dispatch(
      productDetailChartSizeAPI({
        productId: line.productId,
        categoryName: line.DefaultCategoryName,
        gender: line.GenderName,
        fit: line.productFit,
        subBrand: line.brandname,
        brandShopId: line.id_shop,
        isShowLoading: true,
      }),
    );
    if (hasChart) setShowsChart(true);
    else showToast(UIStrings.MSG_SIZEGUIDE_NOT_AVAILABLE, "error");
  };
  // The radio group leaves out sizes that aren't in stock, while the chart receives the full list.
  // Size names serve as keys, so they have to be unique among the sizes shown.
  return (
    <>
      <View style={orderStyles.spread}>
        <Text style={orderStyles.inputLabel}>{UIStrings.SELECT_SIZE}</Text>
        <InlineLink
          text={UIStrings.SIZE_CHART}
          onPress={fetchSizeChartDetails}
          style={[orderStyles.inputLabel, styles.sizeChartLinks]}
        />
      </View>
      <View role="radiogroup" style={styles.sizeContainer}>
        {sizes.filter(isInStock).map((size) => (
          <SizeSelectorItem
            key={size.Name}
            item={size}
            from={ROUTE_NAMES.MY_ORDER_EXCHANGE}
            selectedUserSize={chosen}
            onSizeClick={() => onChoose(size)}
          />
        ))}
      </View>
      <ErrorLine text={error} />
      <SizeChartModal
        isAddToBagBtnNotRequired
        isSizeSelectorNotRequired
        from={UIStrings.EXCHANGE_ORDER_PAGE}
        own={{ productSize: sizes, selectedUserSize: chosen }}
        pdpData={{
          ProductID: line.productId,
          Name: line.ProductName,
          Gender: line.GenderName,
          DefaultCategoryName: line.DefaultCategoryName,
        }}
        visibility={showsChart}
        onChangeVisibility={setShowsChart}
        _onAddtoBag={onChoose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sizeChartLinks: { lineHeight: 18, color: themeColors.black },
  sizeContainer: { flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
});
