/*
 * Shows one rail of recommendations as a two-column grid, using the same list machinery as the
 * product listing with a source of its own. The source turns the engine's answer into a single
 * page, and the list puts it into its state, from which the screen takes products, labels and
 * failure. A change of category opens the list again, while the report of what was shown goes out
 * once per mounted screen.
 */
import { FlashList } from "@shopify/flash-list";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Text, View } from "react-native";
import { recommendationDataEngineApi } from "../../api/engine";
import { errScreen } from "../../components/loading/ErrScreen";
import { ProductItemVertical } from "../../components/product/ProductItemVertical";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { SORT } from "../../config/plpConstants";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { runRequest } from "../../store/requests/request";
import type { AppDispatch } from "../../store/store";
import type { BrandFonts } from "../../theme/brands";
import { useAppTheme } from "../../theme/brandTheme";
import { sheet } from "../../theme/sheet";
import { themeStyles } from "../../theme/themeStyles";
import { getProductLabelData } from "../../utils/catalogue/product";
import { useStateOf } from "./listContext";
import { listShown } from "./reports";
import { NO_FILTERS } from "./state/filters";
import { createProductList, type ListSource } from "./state/productList";

/** What the engine recommends, all at once. */
const recommended = (dispatch: AppDispatch): ListSource => ({
  // Only the category of the query reaches the engine, so filters and sort order have no effect on
  // this source.
  async loadPage({ categoryId }) {
    const answer = await dispatch(
      runRequest({
        slice: "RecommendationsPLP",
        thunk: "recommendationDataEngineApi",
        loader: {},
        call: () => recommendationDataEngineApi({ pageName: "recom", categoryId }),
      }),
    );
    // The last entry of the answer's products is used. An unsuccessful or empty answer makes this
    // falsy, and the page is then null.
    const products = answer?.success && answer.results?.products?.at(-1);
    // The total is set to the number of hits received: 24 hits give a total of 24, which tells the
    // list that this page holds everything.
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
  // Created once per mount. Later categories go through open on the same list.
  const [list] = useState(() => createProductList(recommended(dispatch)));
  const hasFailed = useStateOf(list, (state) => state.status === "failed");
  const productList = useStateOf(list, (state) => state.productList);
  const labels = useStateOf(list, (state) => state.productsClickAndLabelData);
  useEffect(() => {
    const appliedFilters = NO_FILTERS;
    // The list expects a function that finds the query. Here nothing has to be looked up, so it
    // resolves at once with the category, no filters and a fixed sort order.
    list.open(async () => ({ categoryId, appliedFilters, fp: "", sort: SORT.popular }));
  }, [list, categoryId]);

  // Set before the report is sent and never reset, so later changes to the products send nothing
  // more.
  const isReported = useRef(false);
  const report = useEffectEvent(() => {
    isReported.current = true;
    listShown({ plpID: categoryId, category: title, count: productList.length });
  });
  useEffect(() => {
    if (productList.length > 0 && !isReported.current) report();
  }, [productList]);

  // A failure replaces the grid with the error screen, whose retry belongs to the list, while the
  // toolbar and title stay. The !! turns an empty title into false, so no bare string is left
  // inside the View.
  return (
    <View style={themeStyles.aemPage}>
      <HomeTitle shopId={selectedStoreId} />
      {!!title && (
        <Text role="heading" style={recommendationsPLPStyles(fonts).title}>
          {title}
        </Text>
      )}
      {hasFailed ? (
        errScreen(list.retry)
      ) : (
        <FlashList
          data={productList}
          numColumns={2}
          renderItem={({ item, index }) => (
            <ProductItemVertical
              data={item}
              productsClickAndLabelData={getProductLabelData(item, labels)}
              index={index}
              sectionName={title}
            />
          )}
        />
      )}
    </View>
  );
}

/**
 * A function of the fonts rather than a fixed sheet, because the title's font depends on the brand
 * in use.
 */
const recommendationsPLPStyles = sheet((fonts: BrandFonts) => ({
  title: {
    marginVertical: 15,
    fontFamily: fonts.recomScreenTitle,
    fontSize: 20,
    textAlign: "center",
  },
}));
