/*
 * Draws one ordered line as a row: picture, name, price, size and status, then whatever the caller
 * puts at the end. It holds no state and takes no presses, so a caller that wants a row to be
 * pressed wraps it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme } from "../../../theme/brandTheme";
import { showSizeText } from "../../../utils/catalogue/facets";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import { Line } from "../../orders/shared/pieces";
import { orderStyles } from "../../orders/shared/styles";
import type { OrderListItem } from "../../orders/state/orderLine";

/** An ordered piece. `children` stand at its end. */
export function OrderItem({ line, children }: { line: OrderListItem; children?: ReactNode }) {
  const { colors } = useAppTheme();
  // An empty size text leaves out the whole size line, label included. The price is tested against
  // null instead, so a price of 0 still shows.
  const size = showSizeText(line.size);
  return (
    <View style={[orderStyles.row, styles.box]}>
      <Picture
        source={line.imagePath}
        style={[styles.image, { backgroundColor: colors.productImageBackground }]}
      />
      <View style={[orderStyles.fill, styles.facts]}>
        <Text numberOfLines={1} style={orderStyles.text}>
          {line.ProductName}
        </Text>
        {line.totalPrice != null && (
          <Text style={orderStyles.bold}>{rupeesOrZero(line.totalPrice)}</Text>
        )}
        {!!size && (
          <Text style={orderStyles.text}>
            {`${UIStrings.SIZE}: `}
            <Text style={orderStyles.bold}>{size}</Text>
          </Text>
        )}
        <Line text={line.orderStatus && `${UIStrings.STATUS}: ${line.orderStatus}`} />
      </View>
      {children}
    </View>
  );
}

/**
 * `aspectRatio` is width over height, so the scale is inverted here: the height comes out as 75
 * times `PRODUCT_IMAGE_SCALE`.
 */
const styles = StyleSheet.create({
  box: { padding: 10 },
  image: { width: 75, aspectRatio: 1 / AppConstants.PRODUCT_IMAGE_SCALE, borderRadius: 5 },
  facts: { gap: 2 },
});
