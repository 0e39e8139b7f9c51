/*
 * Shows an error page in the product's brand with wording for a missing product, and top sellers
 * beneath it; PDPUI draws it when loading failed and pdpError is set.
 */
import { View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { usePDPState } from "../../store/accessors";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { TopSellersForYou } from "../productList/list/TopSellersForYou";

const MESSAGE = { title: UIStrings.NO_PRODUCT_TITLE, text: UIStrings.NO_PRODUCT_TEXT };

/** A link may outlive its product. */
export function NoProduct() {
  const { selectedPdpApp } = usePDPState();
  return (
    <View>
      <ErrorPage brand={selectedPdpApp} message={MESSAGE} />
      <TopSellersForYou />
    </View>
  );
}
