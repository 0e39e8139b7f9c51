/*
 * Shows the offer's wallets as a list of radio rows under a header with an icon and an arrow. A
 * press stores the wallet's name in the payment's choice, which in turn marks the row and supplies
 * the error line.
 */
import { Text } from "react-native";
import { PaymentConstants } from "../../../config/paymentConstants";
import { ErrorLine, Option } from "../parts";
import { paymentStyles as look } from "../styles";
import { Logo } from "./logos";
import { MethodSection, PlaceOrder, type SectionProps, useMethods } from "./MethodSection";

/** It has a button only where the screen has none. */
export function WalletSection({ payment, hasButton }: SectionProps & { hasButton: boolean }) {
  // Rows are compared with the choice by name, after its kind is checked, because only a "wallet"
  // choice has a wallet field. The description is only the visible text, and the name stands in
  // when it is missing or empty.
  const { choice, setChoice } = payment;
  return (
    <MethodSection
      payment={payment}
      section="WALLET"
      icon="IC_WALLET"
      title={PaymentConstants.PAYMENT_MODE_WALLET}
    >
      {useMethods("WALLET").map(({ name, description }) => (
        <Option
          key={name}
          isChosen={choice.kind === "wallet" && choice.wallet === name}
          onPress={() => setChoice({ kind: "wallet", wallet: name })}
        >
          <Text style={[look.body, look.grow]}>{description || name}</Text>
          <Logo file="paytm.png" />
        </Option>
      ))}
      <ErrorLine text={choice.error} />
      {hasButton && <PlaceOrder payment={payment} />}
    </MethodSection>
  );
}
