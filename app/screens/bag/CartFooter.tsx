import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useCartActionsState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { toIndianCurrency } from "../../utils/prices";
import type { CartRecord } from "./cartRecords";
import { bagStyles } from "./styles";

type Props = { bag: CartRecord; count: number; onCheckout: () => void };

/** What is to be paid, and the way to do it. */
export function CartFooter({ bag, count, onCheckout }: Props) {
  const { isOutdated } = useCartActionsState();
  return (
    <View style={[bagStyles.apart, styles.bar]}>
      <Text aria-busy={isOutdated} style={[styles.text, isOutdated && bagStyles.pending]}>
        {`${UIStrings.TOTAL}: `}
        <Text style={styles.amount}>
          {` ${UIStrings.INR} ${toIndianCurrency(Number(bag.finalcartvalue))}`}
        </Text>
      </Text>
      <Touch onPress={onCheckout} style={styles.button}>
        <Text style={styles.label}>{`${UIStrings.CHECKOUT} (${count})`}</Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: themeColors.transparentBlack2,
    backgroundColor: themeColors.white,
    boxShadow: "0px -2px 5px rgba(0, 0, 0, 0.1)",
  },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
  amount: { fontFamily: themeFonts.heebo_bold, fontSize: 16 },
  button: {
    width: 180,
    height: 40,
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: themeColors.black,
  },
  label: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    textAlign: "center",
    textTransform: "uppercase",
    color: themeColors.white,
  },
});
