/*
 * Shows the offer's wallets as a wrapping grid of logos with labels. A press stores the wallet's
 * name through setChoice, and the mark appears on the item whose name is in the choice. No icon is
 * passed to MethodSection, so the header carries a radio mark instead of an arrow.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { PaymentConstants } from "../../../config/paymentConstants";
import { ErrorLine } from "../parts";
import { paymentStyles as look } from "../styles";
import { ChosenMark, Logo } from "./logos";
import { MethodSection, PlaceOrder, type SectionProps, useMethods } from "./MethodSection";

type OptionProps = { label: string; isChosen: boolean; onPress: () => void };

/**
 * The item has a fixed height, so the label is held to one line and a long name is cut short
 * instead of pushing the logo up.
 */
const WalletOption = ({ label, isChosen, onPress }: OptionProps) => (
  <Touch role="radio" aria-checked={isChosen} onPress={onPress} style={styles.item}>
    <View>
      <Logo file="paytm.png" style={styles.logo} />
      {isChosen && <ChosenMark />}
    </View>
    <Text numberOfLines={1} style={look.note}>
      {label}
    </Text>
  </Touch>
);

/** It has a button only where the screen has none. */
export function RenderWalletView({ payment, hasButton }: SectionProps & { hasButton: boolean }) {
  // The choice is matched by name, and the label is for display only. A newly stored wallet has no
  // error, so the error line empties on a press.
  const { choice, setChoice } = payment;
  return (
    <MethodSection payment={payment} section="WALLET" title={PaymentConstants.PAYMENT_MODE_WALLET}>
      <View style={styles.items}>
        {useMethods("WALLET").map(({ name, description }) => (
          <WalletOption
            key={name}
            label={description || name}
            isChosen={choice.kind === "wallet" && choice.wallet === name}
            onPress={() => setChoice({ kind: "wallet", wallet: name })}
          />
        ))}
      </View>
      <ErrorLine text={choice.error} />
      {hasButton && <PlaceOrder payment={payment} />}
    </MethodSection>
  );
}

/**
 * Four items fit in a row: 4 × 23% plus 3 gaps of 2.6% make 99.8%. A slightly larger width or gap
 * would push the fourth item to the next line.
 */
const styles = StyleSheet.create({
  items: { flexDirection: "row", flexWrap: "wrap", columnGap: "2.6%" },
  item: { width: "23%", height: 90, alignItems: "center", justifyContent: "center" },
  logo: { width: 60, height: 60 },
});
