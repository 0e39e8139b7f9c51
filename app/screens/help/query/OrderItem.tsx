import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { rupees } from "../../../utils/catalogue/prices";
import { Fact } from "../../orders/shared/pieces";
import { orderStyles } from "../../orders/shared/styles";
import type { OrderListItem } from "../../orders/state/orderLine";

/** An ordered piece. `children` stand at its end. */
export const OrderItem = ({ line, children }: { line: OrderListItem; children?: ReactNode }) => (
  <View style={[orderStyles.row, styles.box]}>
    <Picture source={line.imagePath} style={styles.image} />
    <View style={[orderStyles.fill, styles.facts]}>
      <Text numberOfLines={1} style={orderStyles.text}>
        {line.ProductName}
      </Text>
      {line.totalPrice != null && <Text style={orderStyles.bold}>{rupees(line.totalPrice)}</Text>}
      <Fact label={UIStrings.SIZE} value={showSizeText(line.size)} />
      <Fact label={UIStrings.STATUS} value={line.orderStatus} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 10, borderRadius: 5, backgroundColor: themeColors.screenBgGray },
  image: { width: 75, aspectRatio: 2 / 3, borderRadius: 5 },
  facts: { gap: 2 },
});
