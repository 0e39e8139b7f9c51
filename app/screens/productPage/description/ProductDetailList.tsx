import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { htmlDecode } from "../../../utils/texts";
import { usePage } from "../page";
import { detailEntries } from "./detailEntries";
import { ProductDetailCollapsable } from "./ProductDetailCollapsable";

const FEW = 4;

/** The product's attributes: a few, and all on demand. */
export function ProductDetailList() {
  const { product, options, isScanned, measure } = usePage();
  const { fonts, pdp_style } = usePdpTheme();
  const { featureItemLabel, featureItemValue, collapseSectionHeading } = pdp_style.pdp;
  // The bundled faces have one weight each.
  const strong = [styles.black, { fontFamily: collapseSectionHeading.fontFamily }];
  const [isExpanded, setExpanded] = useState(false);
  const entries = detailEntries(product, options.hiddenDetails);
  if (entries.length === 0) return null;
  return (
    <ProductDetailCollapsable
      title={UIStrings.PRODUCT_DETAIL}
      defaultVisibility={options.areDetailsOpen}
      isShared={isScanned}
      onLayout={({ nativeEvent }) => measure("details", nativeEvent.layout)}
    >
      <View>
        <View style={styles.grid}>
          {entries.slice(0, isExpanded ? undefined : FEW).map(({ label, value, isHighlighted }) => (
            <View key={label} style={styles.cell}>
              <Text style={[featureItemLabel, isHighlighted && strong]}>{label}:</Text>
              <Text style={[featureItemValue, isHighlighted && styles.black]}>
                {htmlDecode(value)}
              </Text>
            </View>
          ))}
        </View>
        {!isExpanded && entries.length > FEW && <View style={styles.fade} />}
      </View>
      {entries.length > FEW && (
        <Text
          role="button"
          onPress={() => setExpanded(!isExpanded)}
          style={[styles.toggle, { fontFamily: fonts.font2 }]}
        >
          {isExpanded ? "View Less" : "View More"}
        </Text>
      )}
    </ProductDetailCollapsable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
  cell: { width: "50%", paddingEnd: 12 },
  black: { color: themeColors.black },
  fade: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    height: 28,
    backgroundColor: themeColors.white,
    opacity: 0.7,
    pointerEvents: "none",
  },
  toggle: {
    alignSelf: "center",
    paddingVertical: 8,
    fontSize: 15,
    color: themeColors.black,
    textDecorationLine: "underline",
  },
});
