/*
 * Draws the frame shared by the ways to pay: a pressable header and, below it, a body that is
 * mounted only while payment.section names this section. The offer comes from the payment state,
 * while the open section and the cart come from the payment prop. Opening and closing go through
 * payment.toggleExpand, so no open state is kept here. The hooks hand the forms their outages and
 * lists, and PlaceOrder gives them a button bound to the same payment.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { Icon } from "../../../components/media/Icon";
import { SpokenView } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { usePaymentState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { cartAmounts } from "../../bag/state/cartAmounts";
import { Button, Chevron, Notice } from "../parts";
import type { Section } from "../state/choice";
import { getServerDownMessage, type PaymentOutageList } from "../state/methods";
import { limitWarning } from "../state/transaction";
import { paymentStyles as look } from "../styles";
import type { PaymentForm } from "../usePayment";

export type SectionProps = { payment: PaymentForm };

/**
 * One shared object, so the fallback keeps its identity from render to render instead of being a
 * new value each time.
 */
const NO_OUTAGES: PaymentOutageList = {};
export const useOutages = () => usePaymentState().offer?.outageList ?? NO_OUTAGES;

/** The methods of a type, such as the banks. */
export const useMethods = (type: Section) =>
  usePaymentState().offer?.paymentMethods[type]?.list ?? [];

type Props = SectionProps & {
  section: Section;
  /** Without one, a radio mark tells whether it is open. */
  icon?: IconName;
  title: string;
  children: ReactNode;
};

const RenderAmountExceedView = ({ warning }: { warning: string }) => (
  <SpokenView style={[look.row, styles.exceeds]}>
    <Icon name="IC_WARNING" size={20} color={themeColors.darkRed} />
    <Text style={[look.grow, styles.exceedsText]}>{warning}</Text>
  </SpokenView>
);

/** One way to pay: its header and, while it is open, its form or why it can't take the amount. */
export function MethodSection({ payment, section, icon, title, children }: Props) {
  const { offer } = usePaymentState();
  // "preferred" is exempt because its content is put together from past payments and saved cards,
  // not from one entry of paymentMethods. Any other section that the offer lacks draws nothing,
  // not even a header.
  if (!offer || (section !== "preferred" && !offer.paymentMethods[section])) return null;
  // The payment holds a single section name, so opening one section closes the one that was open.
  const isOpen = payment.section === section;
  // A warning takes the place of both the outage notice and the children. As the forms carry their
  // own PlaceOrder, a section over its limit shows no form and no button inside.
  const warning = limitWarning(
    offer.paymentMethods,
    section,
    cartAmounts(payment.purchase.cart).payable,
  );

  return (
    <View style={look.rule}>
      <Touch
        aria-expanded={isOpen}
        onPress={() => payment.toggleExpand(section)}
        style={[look.row, styles.header]}
      >
        {icon ? <Icon name={icon} size={22} /> : <RadioMark isChosen={isOpen} />}
        <Text style={[look.title, look.grow]}>{title}</Text>
        {icon && <Chevron isOpen={isOpen} />}
      </Touch>
      {isOpen && (
        <View style={styles.body}>
          {warning ? (
            <RenderAmountExceedView warning={warning} />
          ) : (
            <>
              <Notice text={getServerDownMessage(offer.outageList, section)} />
              {children}
            </>
          )}
        </View>
      )}
    </View>
  );
}

type PlaceOrderProps = SectionProps & { disabled?: boolean; style?: ViewStyle };

/**
 * The caller's disabled can only add a reason to block the button. Passing false does not enable
 * it while payment.canPay is false.
 */
export const PlaceOrder = ({ payment, disabled, style }: PlaceOrderProps) => (
  <Button
    label={UIStrings.PLACE_ORDER}
    onPress={payment.pay}
    disabled={disabled || !payment.canPay}
    style={style}
  />
);

const styles = StyleSheet.create({
  header: { minHeight: 56, paddingHorizontal: 16 },
  exceeds: { padding: 10, borderRadius: 5, backgroundColor: themeColors.palePink },
  exceedsText: { ...look.note, color: themeColors.darkRed, fontSize: 10, lineHeight: 15 },
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
