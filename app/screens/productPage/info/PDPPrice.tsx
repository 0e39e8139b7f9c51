/*
 * Renders a product's price in one of three forms. A scanned product, or one for which no prices
 * can be calculated, shows the price of its first size behind the MRP label. Otherwise the
 * calculated result decides: with a discount the selling price, the struck old price and the
 * percentage stand in a row, without one a single price stands beside the optional tag. Both
 * layouts take the caller's container style last, so it wins over the local one.
 */
import type { ComponentType } from "react";
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { OldPrice } from "../../../components/texts/OldPrice";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { calculatePrice, toIndianCurrency } from "../../../utils/catalogue/prices";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { pdpInformationStyles } from "./styles";

const { INR, MRP } = UIStrings;

type Props = {
  pdpData: ProductRecord;
  containerStyle?: StyleProp<ViewStyle>;
  /** A scanned garment costs what its label says. */
  isQrProduct?: boolean;
  /** Stands beside a price without a discount. */
  Tag?: ComponentType;
};

/** The price of the chosen size, else of the product's usual one. */
export function PDPPrice({ pdpData, containerStyle, isQrProduct = false, Tag }: Props) {
  const { selectedUserSize } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const styles = pdpInformationStyles();
  // Only a size with a truthy price is handed over. A size whose price is missing or 0 gives an
  // empty list, just as if none were chosen.
  const prices = calculatePrice(pdpData, selectedUserSize.Price ? [selectedUserSize] : [], 2);
  const label = <Text style={[pdp.pdpInfoMrpLabel, styles.pdpInfoMrpLabel]}>{MRP}</Text>;
  const main = (price: string) => (
    <Text style={[pdp.pdpInfoSellPrice, styles.pdpInfoSellPrice]}>{`${INR} ${price}`}</Text>
  );
  // This test also narrows `prices`, so the fields can be taken from it below. The branch itself
  // reads only the product's sizes and needs no calculated result.
  if (isQrProduct || !prices) {
    return (
      <View style={[styles.priceContainer21, containerStyle]}>
        <View style={styles.znrContainer}>
          {label}
          {main(toIndianCurrency(pdpData.Sizes?.[0]?.Price, 2))}
        </View>
      </View>
    );
  }
  const { isShowDiscountedPrice, sellingPrice, price, discount } = prices;
  return (
    <View style={[styles.priceContainer21, containerStyle]}>
      {isShowDiscountedPrice ? (
        <View style={styles.znrContainer}>
          {main(sellingPrice)}
          {label}
          <OldPrice
            price={`${INR} ${price}`}
            style={[pdp.pdpInfoPriceCut, styles.pdpInfoPriceCut]}
          />
          <Text style={[pdp.pdpInfoPriceDiscount, styles.pdpInfoPriceDiscount]}>
            {`${discount}% Off`}
          </Text>
        </View>
      ) : (
        <View style={styles.znrContainer}>
          {main(price)}
          {Tag && <Tag />}
        </View>
      )}
    </View>
  );
}
