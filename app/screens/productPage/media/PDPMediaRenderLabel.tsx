/*
 * Chooses one text for the badge and draws it over the pictures, or draws nothing when no source
 * gives a text. The product's own label comes first, then a price drop, then the hint that it
 * sells fast. The chosen text also picks the look from the brand's label colours, and the brand's
 * container style is laid over the local one.
 */
import type { ViewStyle } from "react-native";
import { LabelBadge, labelLook } from "../../../components/product/LabelBadge";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { checkPriceDropLabel, type PriceDrop } from "../../../utils/catalogue/prices";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { getProductLabel } from "../../../utils/catalogue/productLabel";
import { PDPMediatyles } from "./styles";

type Props = { productData?: ProductRecord; priceDrop?: PriceDrop; SellingFast?: boolean };

/** The badge on the pictures. */
export function PDPMediaRenderLabel({ productData, priceDrop, SellingFast = false }: Props) {
  const { colors, pdp_style } = usePdpTheme();
  const { selectedPdpApp, selectedPdpBrandConfig } = usePDPState();
  // `||` matters here: an empty label or a false check has to fall through, which `??` would not
  // do. A product with a label of its own shows that even when `SellingFast` is set.
  const text =
    getProductLabel(productData, selectedPdpApp, selectedPdpBrandConfig) ||
    (checkPriceDropLabel(priceDrop) && UIStrings.PRODUCT_LABEL_PRICE_DROP) ||
    (SellingFast && UIStrings.PRODUCT_LABEL_SELLING_FAST);
  if (!text) return null;
  const look = labelLook(colors.productLabel, text);
  const { pdpMediaLabelContainer, pdpMediaLabelText } = pdp_style.pdp;
  return (
    <LabelBadge
      text={text}
      look={look}
      style={[PDPMediatyles.labelContainer, pdpMediaLabelContainer as ViewStyle]}
      textStyle={pdpMediaLabelText}
    />
  );
}
