/*
 * Shows a product's attributes in two columns inside a collapsible part. detailEntries picks,
 * filters and orders them; this component decides how many are seen. A long list is cut short
 * until the shopper asks for more, unless the page's options want all of it.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { htmlDecode } from "../../../utils/text/texts";
import { Landmark } from "../Landmark";
import { usePage } from "../page";
import { detailEntries } from "./detailEntries";
import { ProductDetailCollapsable } from "./ProductDetailCollapsable";
import { productDetailListstyle } from "./styles";

/**
 * Two cells fill a row, so this makes two rows.
 */
const FEW = 4;

/** The product's attributes: a few, and all on demand. */
export function ProductDetailList() {
  const { pdpData, options, isQrProduct } = usePage();
  const { fonts, pdp_style } = usePdpTheme();
  const { featureItemLabel, featureItemValue } = pdp_style.pdp;
  const styles = productDetailListstyle(fonts);
  // Kept out here, above the collapsible part, so that closing and opening that part again doesn't
  // shorten the list.
  const [isExpanded, setExpanded] = useState(false);
  const isWhole = options.details === "all";
  // undefined brings in the default of detailEntries, which moves material and fit to the front
  // and highlights them. The empty list highlights nothing and leaves the entries in their own
  // order.
  const entries = detailEntries(pdpData, options.hiddenDetails, isWhole ? [] : undefined);
  if (entries.length === 0) return null;
  // Four entries are shown whole without a button. With five, four are shown under a pale strip,
  // and the button reveals the fifth. Once expanded, the slice has no end and the strip goes away.
  const hasMore = !isWhole && entries.length > FEW;
  return (
    <Landmark position="pdpDetailsPosition">
      <ProductDetailCollapsable
        title={UIStrings.PRODUCT_DETAIL}
        defaultVisibility={options.areDetailsOpen}
        isQrProduct={isQrProduct}
      >
        <View>
          <View style={styles.flatListColumnWrapper}>
            {entries
              .slice(0, hasMore && !isExpanded ? FEW : undefined)
              .map(({ label, value, isHighlighted }) => (
                <View key={label} style={styles.featureItemContainer}>
                  <Text style={[featureItemLabel, isHighlighted && styles.highlightedLabel]}>
                    {label}:
                  </Text>
                  <Text style={[featureItemValue, isHighlighted && styles.highlightedValue]}>
                    {htmlDecode(value)}
                  </Text>
                </View>
              ))}
          </View>
          {!isExpanded && hasMore && <View style={styles.viewMoreLine} />}
        </View>
        {hasMore && (
          <Touch onPress={() => setExpanded(!isExpanded)} style={styles.viewMoreContainer}>
            <Text style={styles.viewMoreText}>{isExpanded ? "View Less" : "View More"}</Text>
          </Touch>
        )}
      </ProductDetailCollapsable>
    </Landmark>
  );
}
