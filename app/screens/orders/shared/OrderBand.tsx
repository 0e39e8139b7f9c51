/*
 * Draws the tinted strip that names an order by its number and date, and the pill that states a
 * status. The strip is a wrapping row, so children join the two facts and move to a new row when
 * there is no room.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import type { OrderListItem } from "../state/orderLine";
import { Fact } from "./pieces";
import { orderStyles } from "./styles";

/**
 * The line's `orderNo` gives way to `OrderId`, and `orderPlacedDate` to `createdDate`, also when
 * the first is an empty string and not just when it is missing.
 */
type Props = {
  line: OrderListItem;
  tint?: readonly string[];
  /** Further facts, after number and date. */
  children?: ReactNode;
};

/** The coloured band that says which order a screen is about. */
export const OrderBand = ({ line, tint = themeColors.orderItemHeader, children }: Props) => (
  <Gradient colors={tint} angle={101} style={styles.band}>
    <Fact label={UIStrings.ORDER_NO} value={line.orderNo || line.OrderId} />
    <Fact
      label={UIStrings.ORDER_DATE}
      value={getDateDDMMMYYYY(line.orderPlacedDate || line.createdDate)}
    />
    {children}
  </Gradient>
);

/** On a row of its own in the band. */
export const StatusPill = ({ text, isFailed }: { text: string; isFailed?: boolean }) => (
  <View style={styles.pillRow}>
    <Label style={[orderStyles.medium, styles.statusText, isFailed && styles.statusTextRed]}>
      {text}
    </Label>
  </View>
);

/**
 * The full width of `pillRow` is what pushes the pill onto its own row, while `flex-start` keeps
 * the coloured part as wide as its text. `statusTextRed` is applied last and changes nothing but
 * the background.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 12,
    rowGap: 4,
    paddingHorizontal: 20,
    paddingVertical: 14,
  },
  pillRow: { width: "100%", alignItems: "flex-start", marginTop: 4 },
  statusText: {
    paddingHorizontal: 10,
    lineHeight: 24,
    borderRadius: 5,
    overflow: "hidden",
    textTransform: "capitalize",
    color: themeColors.textWhite,
    backgroundColor: themeColors.textSuccess,
  },
  statusTextRed: { backgroundColor: themeColors.statusFailed },
});
