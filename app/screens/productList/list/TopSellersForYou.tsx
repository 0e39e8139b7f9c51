/*
 * Asks for recommendations for a category, stores them in the cart's state and draws them as a
 * horizontal rail under their own title. The component never gets the answer directly: its effect
 * dispatches the request, and the result comes back through useCartState, which draws the rail.
 */
import { useEffect } from "react";
import { FlatList, Text, type TextStyle, View } from "react-native";
import { recommendationDataEngineApi } from "../../../api/engine";
import { ProductItemHorizontal } from "../../../components/product/ProductItemHorizontal";
import { useAppDispatch, useBrandState, useCartState } from "../../../store/accessors";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { themeFonts } from "../../../theme/fonts";
import { sheet } from "../../../theme/sheet";
import { getProductLabelData } from "../../../utils/catalogue/product";
import {
  createWidgetObject,
  getRecommendationData,
  getRecommendationProductListData,
} from "../../../utils/catalogue/recommendations";
import { setTopSellers } from "../../bag/state/cartSlice";

const getTopSellers =
  (categoryId?: number | string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The answer may be missing, hence the optional access below; its results are read only when
    // it reports success.
    const answer = await dispatch(
      runRequest({
        slice: "TopSellersForYou",
        thunk: "getTopSellers",
        call: () => recommendationDataEngineApi({ pageName: "emptyPlp", categoryId }),
      }),
    );
    // The rail of another list would be wrong here.
    const found = answer?.success ? createWidgetObject(answer.results) : undefined;
    // Runs after a failure too, then with what getRecommendationData makes of undefined, so that
    // the state doesn't simply keep the former category's products.
    dispatch(setTopSellers(getRecommendationData(found)));
  };

/** What others buy, where a list has nothing to show. */
export function TopSellersForYou({ categoryId }: { categoryId?: number | string }) {
  const dispatch = useAppDispatch();
  const { selectedApp = "" } = useBrandState();
  const { topSellers } = useCartState();
  // Asks on mount and again when categoryId changes; other redraws send nothing.
  useEffect(() => {
    dispatch(getTopSellers(categoryId));
  }, [dispatch, categoryId]);

  const styles = topPicksForYouStyles(selectedApp);
  const { strategyMessage: title } = topSellers;
  // The title decides whether there is a rail at all: without a strategyMessage even the margin is
  // left out. This return has to stay below the hooks, which React needs in the same order at each
  // draw.
  if (!title) return null;
  return (
    <View style={styles.rail}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={getRecommendationProductListData(topSellers)}
        keyExtractor={({ _id }) => String(_id)}
        renderItem={({ item, index }) => (
          <ProductItemHorizontal
            data={item}
            productsClickAndLabelData={getProductLabelData(
              item,
              topSellers.productsClickAndLabelData,
            )}
            index={index}
            sectionName={title}
          />
        )}
      />
    </View>
  );
}

/**
 * Spread last over the common title style, so a brand replaces just the fields it names: klv gets
 * its font at size 24 but keeps "capitalize", while tlm turns to capitals at 21. A brand without
 * an entry spreads undefined, which changes nothing.
 */
const TITLES: Partial<Record<string, TextStyle>> = {
  tlm: {
    fontFamily: themeFonts.avenir_next_lt_pro_bold,
    fontSize: 21,
    textTransform: "uppercase",
  },
  klv: { fontFamily: themeFonts.neue_plak_bold, fontSize: 24 },
};

const topPicksForYouStyles = sheet((brandKey: string) => ({
  rail: { marginTop: 40 },
  title: {
    marginBottom: 16,
    textAlign: "center",
    textTransform: "capitalize",
    fontFamily: themeFonts.oswaldRegular,
    fontSize: 18,
    ...TITLES[brandKey],
  },
}));
