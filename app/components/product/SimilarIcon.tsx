/*
 * Shows an icon button that fetches products like a given one, opens a sheet with them and then
 * reports the sheet to Adobe as a page load. The request and the sheet's state belong to
 * `useSimilarSheet`; this component has to render `similar.sheet` beside the button, or opening
 * would show nothing.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { createProductData } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME, EVENT_NAME } from "../../analytics/pages/vocabulary";
import { UIStrings } from "../../config/uiStrings";
import { useBrandState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import type { ProductRecord } from "../../utils/catalogue/product";
import { IconButton } from "../buttons/IconButton";
import { useSimilarSheet } from "./useSimilarSheet";

type Props = {
  showIcon?: boolean;
  size?: number;
  defaultColor?: string;
  style?: StyleProp<ViewStyle>;
  productID?: number | string;
  source?: ProductRecord;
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
  const { selectedApp } = useBrandState();
  const { colors } = useAppTheme();
  const similar = useSimilarSheet();
  // Stands after the hooks, because React needs the same hooks in the same order on each render,
  // also when `showIcon` changes.
  if (!showIcon) return null;

  const open = async () => {
    // `productID` comes last and so replaces the ID in `source`.
    const hits = await similar.open({ ...source, ProductID: productID });
    // Undefined means that no answer came, and nothing is reported. An empty list passes, since
    // the sheet did open.
    if (!hits) return;
    adobeLoadCommon(ADOBE_PAGE_NAME.SIMILAR_PRODUCTS, ADOBE_PAGE_CHANNEL.PRODUCT, {
      [EVENT_NAME.EVENTS_AMP]: "event6",
      [EVENT_NAME.PRODUCTS_AMP]: hits.map(({ _source = {} }) => createProductData(_source)).join(),
      pageType: `${selectedApp}-product page`,
    });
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
      {similar.sheet}
    </>
  );
}
