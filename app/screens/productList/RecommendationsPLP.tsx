import { FlashList } from "@shopify/flash-list";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { recommendationDataEngineApi } from "../../api/engine";
import { ProductItemVertical } from "../../components/product/ProductItemVertical";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { runRequest } from "../../store/request";
import type { AppDispatch } from "../../store/store";
import { useAppTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { getProductLabelData } from "../../utils/product";
import { NO_FILTERS } from "./filters";
import { useStateOf } from "./listContext";
import { createProductList, type ListSource } from "./productList";
import { listShown } from "./reports";
import { SORT } from "./sorting";

/** What the engine recommends, all at once. */
const recommended = (dispatch: AppDispatch): ListSource => ({
  async loadPage({ categoryId }) {
    const answer = await dispatch(
      runRequest({
        slice: "RecommendationsPLP",
        thunk: "recommendationDataEngineApi",
        loader: {},
        call: () => recommendationDataEngineApi({ pageName: "recom", categoryId }),
      }),
    );
    const products = answer?.success && answer.results?.products?.at(-1);
    return products ? { products: { ...products, total: products.hits?.length } } : null;
  },
});

type Props = ScreenProps<typeof ROUTE_NAMES.RECOMMENDATION_PLP>;

/** All products of a rail of recommendations. */
export function RecommendationsPLP({ route }: Props) {
  const { categoryId, title = "" } = route.params;
  const dispatch = useAppDispatch();
  const { selectedStoreId } = useBrandState();
  const { fonts } = useAppTheme();
  const [list] = useState(() => createProductList(recommended(dispatch)));
  const hits = useStateOf(list, (state) => state.hits);
  const labels = useStateOf(list, (state) => state.labels);
  useEffect(() => {
    const filters = NO_FILTERS;
    list.open(async () => ({ categoryId, filters, fp: "", sort: SORT.popular }));
  }, [list, categoryId]);

  const isReported = useRef(false);
  const report = useEffectEvent(() => {
    isReported.current = true;
    const about = { plpID: String(categoryId || "NA"), plpProductCategory: title || "NA" };
    listShown({ about, count: hits.length });
  });
  useEffect(() => {
    if (hits.length > 0 && !isReported.current) report();
  }, [hits]);

  return (
    <View style={themeStyles.aemPage}>
      <HomeTitle shopId={selectedStoreId} />
      {!!title && (
        <Text role="heading" style={[styles.title, { fontFamily: fonts.recomScreenTitle }]}>
          {title}
        </Text>
      )}
      <FlashList
        data={hits}
        numColumns={2}
        keyExtractor={({ _id }, index) => String(_id ?? index)}
        renderItem={({ item, index }) => (
          <ProductItemVertical
            data={item}
            productsClickAndLabelData={getProductLabelData(item, labels)}
            index={index}
            sectionName={title}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 15, fontSize: 20, textAlign: "center" },
});
