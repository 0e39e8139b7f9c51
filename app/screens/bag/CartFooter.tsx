/*
 * Shows the amount payable for the bag beside the checkout button, which leaves all further steps
 * to onCheckout.
 */
import { Text, View } from "react-native";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useCartActionsState } from "../../store/accessors";
import { inRupees } from "../../utils/prices";
import { cartAmounts } from "./cartAmounts";
import type { CartRecord } from "./cartRecords";
import { PENDING } from "./styles/common";
import { cartStyles } from "./styles/screen";

/**
 * count is only printed on the button; the sum comes from bag alone.
 */
type Props = { bag: CartRecord; count: number; onCheckout: () => void };

/** What is to be paid, and the way to do it. */
export function CartFooter({ bag, count, onCheckout }: Props) {
  // While this is set the sum is faded and marked as busy, but the button can still be pressed.
  const { isOutdated } = useCartActionsState();
  const styles = cartStyles();
  return (
    <View style={styles.productTotal}>
      <Text aria-busy={isOutdated} style={[styles.totalText, isOutdated && PENDING]}>
        {`${UIStrings.TOTAL}: `}
        <Text style={styles.footerTotal}>
          {` ${inRupees(cartAmounts({ results: [bag] }).payable)}`}
        </Text>
      </Text>
      <Touch onPress={onCheckout} style={styles.touchCheckout}>
        <Text style={styles.txtCheckout}>{`${UIStrings.CHECKOUT} (${count})`}</Text>
      </Touch>
    </View>
  );
}
