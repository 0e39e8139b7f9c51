/*
 * Asks a shopper who is about to leave the checkout to confirm it, naming the product and coupon
 * savings when there are any. It holds no state and is visible whenever it is rendered, so the
 * parent opens and closes it by mounting it.
 */
import { StyleSheet, Text, View } from "react-native";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { rupeesOrDash } from "../../../utils/catalogue/prices";
import { cartAmounts } from "../../bag/state/cartAmounts";
import type { CartResponse } from "../../bag/state/cartRecords";
import { Button } from "../../payment/parts";
import { paymentStyles as look } from "../../payment/styles";

type Props = { cart?: CartResponse; onLeave: () => void; onStay: () => void };

/** Reminds whoever wants to leave of what they would save. */
export function CheckoutBackModal({ cart, onLeave, onStay }: Props) {
  // The defaults keep a missing amount from turning the sum into NaN: 200 and nothing give 200,
  // and 200 and 321 give 521. At 0 the amount is left out and the other message is shown.
  const { productSavings = 0, couponSavings = 0 } = cartAmounts(cart, true);
  const savings = productSavings + couponSavings;
  // Dismissing the modal counts as staying, so only the leave button calls onLeave.
  return (
    <ModalView isCommon visibility title="" onChangeVisibility={onStay}>
      <View style={[look.block, styles.message]}>
        {savings > 0 && (
          <>
            <Text style={styles.text}>{UIStrings.CHECKOUT_TITLE}</Text>
            <Text style={styles.savingsPrice}>{rupeesOrDash(savings)}</Text>
          </>
        )}
        <Text style={styles.text}>
          {savings > 0 ? UIStrings.LEAVE_CHECKOUT_MSG : UIStrings.MSG_WITHOUT_PRICEDISCOUNT}
        </Text>
      </View>
      <View style={[look.block, look.rule, look.row]}>
        <Button isOutlined label={UIStrings.LEAVE_PAGE} onPress={onLeave} style={styles.button} />
        <Button label={UIStrings.STAY_ON_THE_PAGE} onPress={onStay} style={styles.button} />
      </View>
    </ModalView>
  );
}

/**
 * The shared styles are spread first, so the sizes after them win. Equal flex gives both buttons
 * the same width.
 */
const styles = StyleSheet.create({
  message: { alignItems: "center", gap: 4, paddingTop: 0 },
  text: { ...look.body, fontSize: 16, lineHeight: 21, textAlign: "center" },
  savingsPrice: { ...look.strong, fontSize: 18, lineHeight: 27, color: themeColors.treeGreen },
  button: { flex: 1, paddingHorizontal: 6 },
});
