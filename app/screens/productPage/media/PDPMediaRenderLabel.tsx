import { Text, type ViewStyle } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { checkPriceDropLabel, type PriceDrop } from "../../../utils/catalogue/prices";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { getProductLabel } from "../../../utils/catalogue/productLabel";
import { PDPMediatyles } from "./styles";

type Props = { productData?: ProductRecord; priceDrop?: PriceDrop; SellingFast?: boolean };

/** The badge on the pictures. */
export function PDPMediaRenderLabel({ productData, priceDrop, SellingFast = false }: Props) {
  const { colors, pdp_style } = usePdpTheme();
  const { selectedPdpApp, selectedPdpBrandConfig } = usePDPState();
  const text =
    getProductLabel(productData, selectedPdpApp, selectedPdpBrandConfig) ||
    (checkPriceDropLabel(priceDrop) && UIStrings.PRODUCT_LABEL_PRICE_DROP) ||
    (SellingFast && UIStrings.PRODUCT_LABEL_SELLING_FAST);
  if (!text) return null;
  const look = colors.productLabel[text.toLowerCase().replaceAll(" ", "")];
  const { pdpMediaLabelContainer, pdpMediaLabelText } = pdp_style.pdp;
  return (
    <Gradient
      colors={look?.backgroundColor ?? themeColors.black}
      angle={look?.angle || 106}
      style={[PDPMediatyles.labelContainer, pdpMediaLabelContainer as ViewStyle]}
    >
      <Text style={[pdpMediaLabelText, { color: look?.textColor ?? themeColors.white }]}>
        {text}
      </Text>
    </Gradient>
  );
}
