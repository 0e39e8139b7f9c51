/*
 * Hands the route's params to useProductPage and spreads what comes back over PDPUI, inside a
 * Provider for the page's own store. The toolbar is outside that Provider, and PDPUI is held back
 * until visit is above 0.
 */
import { View } from "react-native";
import { Provider } from "react-redux";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { themeStyles } from "../../theme/themeStyles";
import { PDPUI } from "./PDPUI";
import type { PageKind } from "./sections";
import { type PdpRouteParams, useProductPage } from "./state/useProductPage";

type Props = { route: { params: PdpRouteParams }; kind?: PageKind };

/** The page on which people decide. */
export function ProductDetailScreen({ route: { params }, kind }: Props) {
  // The store is split off so that the spread below doesn't pass it on.
  const { store, ...page } = useProductPage(params);
  const { productId, urlParams, isQrProduct } = params;
  return (
    <View style={themeStyles.flex}>
      <HomeTitle
        shopId={page.brandShopId}
        showSearch={!isQrProduct}
        showWishlist={!isQrProduct}
        showCart={!isQrProduct}
      />
      {page.visit > 0 && (
        <Provider store={store}>
          <PDPUI key={urlParams?.ean ?? productId} params={params} kind={kind} {...page} />
        </Provider>
      )}
    </View>
  );
}
