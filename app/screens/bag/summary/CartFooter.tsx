/*
 * Shows the sum to pay for one bag next to a checkout button that carries the item count. The sum
 * comes from cartAmounts, which works on a whole cart answer, so the single bag is wrapped as the
 * only entry of results.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { useCartActionsState } from "../../../store/accessors";
import { rupeesOrDash } from "../../../utils/catalogue/prices";
import { PENDING } from "../commonStyles";
import { cartAmounts } from "../state/cartAmounts";
import type { CartRecord } from "../state/cartRecords";
import { cartStyles } from "../styles";

type Props = { bag: CartRecord; count: number; onCheckout: () => void };

/** What is to be paid, and the way to do it. */
export function CartFooter({ bag, count, onCheckout }: Props) {
  // Marks the total alone, as busy and with the PENDING style. The checkout button doesn't depend
  // on it and passes its press on either way.
  const { isOutdated } = useCartActionsState();
  const styles = cartStyles();
  return (
    <View style={styles.productTotal}>
      <Label aria-busy={isOutdated} style={[styles.totalText, isOutdated && PENDING]}>
        {`${UIStrings.TOTAL}: `}
        <Text style={styles.footerTotal}>
          {` ${rupeesOrDash(cartAmounts({ results: [bag] }).payable)}`}
        </Text>
      </Label>
      <Touch onPress={onCheckout} style={styles.touchCheckout}>
        <Label style={styles.txtCheckout}>{`${UIStrings.CHECKOUT} (${count})`}</Label>
      </Touch>
    </View>
  );
}
