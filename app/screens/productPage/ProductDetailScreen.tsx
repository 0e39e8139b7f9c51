import { View } from "react-native";
import { Provider } from "react-redux";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { themeStyles } from "../../theme/themeStyles";
import { PDPUI } from "./PDPUI";
import { useProductPage } from "./useProductPage";

/** The page on which people decide. */
export function ProductDetailScreen({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.PDP>) {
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
          <PDPUI key={urlParams?.ean ?? productId} params={params} {...page} />
        </Provider>
      )}
    </View>
  );
}
