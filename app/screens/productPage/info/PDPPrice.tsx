import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { calculatePrice, toIndianCurrency } from "../../../utils/prices";
import type { ProductRecord } from "../../../utils/product";

const { INR, MRP } = UIStrings;

type Props = {
  pdpData: ProductRecord;
  containerStyle?: StyleProp<ViewStyle>;
  /** A scanned garment costs what its label says. */
  isQrProduct?: boolean;
};

/** The price of the chosen size, else of the product's usual one. */
export function PDPPrice({ pdpData, containerStyle, isQrProduct = false }: Props) {
  const { selectedUserSize } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const prices = calculatePrice(pdpData, selectedUserSize.Price ? [selectedUserSize] : [], 2);
  const label = <Text style={pdp.pdpInfoMrpLabel}>{MRP}</Text>;
  if (isQrProduct || !prices) {
    const price = toIndianCurrency(pdpData.Sizes?.[0]?.Price, 2);
    return (
      <View style={[styles.row, containerStyle]}>
        {label}
        <Text style={pdp.pdpInfoSellPrice}>{`${INR} ${price}`}</Text>
      </View>
    );
  }
  const { isShowDiscountedPrice, sellingPrice, price, discount } = prices;
  return (
    <View style={[styles.row, containerStyle]}>
      <Text
        style={pdp.pdpInfoSellPrice}
      >{`${INR} ${isShowDiscountedPrice ? sellingPrice : price}`}</Text>
      {isShowDiscountedPrice && (
        <>
          <View style={styles.former}>
            {label}
            <Text aria-label={`was ${INR} ${price}`} style={pdp.pdpInfoPriceCut}>
              {`${INR} ${price}`}
            </Text>
          </View>
          <Text style={pdp.pdpInfoPriceDiscount}>{`${discount}% Off`}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  former: { flexDirection: "row", alignItems: "center", gap: 4 },
});
