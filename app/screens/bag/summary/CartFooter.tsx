import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useCartActionsState } from "../../../store/accessors";
import { inRupees } from "../../../utils/catalogue/prices";
import { PENDING } from "../commonStyles";
import { cartAmounts } from "../state/cartAmounts";
import type { CartRecord } from "../state/cartRecords";
import { cartStyles } from "../styles";

type Props = { bag: CartRecord; count: number; onCheckout: () => void };

/** What is to be paid, and the way to do it. */
export function CartFooter({ bag, count, onCheckout }: Props) {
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
