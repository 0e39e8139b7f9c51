/*
 * Supplies input pieces for the order forms: a reason picker, a consent checkbox and a pickup
 * address that can only be read. Values and errors belong to the caller and come in as props. The
 * one state kept here is whether the list of reasons is open.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Checkbox } from "../../../components/inputs/Checkbox";
import { Icon } from "../../../components/media/Icon";
import { ListSelectionModal } from "../../../components/overlays/ListSelectionModal";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { OrderDetailAddress } from "../shared/OrderDetailAddress";
import { ErrorLine } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { OrderDeliveryAddress } from "../state/orderLine";
import type { Reason } from "../state/orderSlices";

type ReasonProps = {
  label: string;
  reasons: Reason[];
  reason?: Reason;
  onChange: (reason: Reason) => void;
  /**
   * Allows false so that a caller can pass a condition joined to its message with &&.
   */
  error?: string | false;
};

/**
 * Shows a grey prompt until a reason is given. A choice goes straight to the caller through
 * onChange and is seen here only once it comes back as the reason prop.
 */
export function ReasonField({ label, reasons, reason, onChange, error }: ReasonProps) {
  // The setter also goes to the modal, which can thereby close itself.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text style={orderStyles.inputLabel}>{label}</Text>
      <Touch onPress={() => setOpen(true)} style={[orderStyles.spread, styles.box]}>
        <Text style={[reason ? orderStyles.text : orderStyles.grey, orderStyles.fill]}>
          {reason?.name ?? UIStrings.SELECT_A_REASON}
        </Text>
        <Icon name="IC_DOWN" size={18} />
      </Touch>
      <ErrorLine text={error} />
      <ListSelectionModal
        title={label}
        visibility={isOpen}
        onChangeVisibility={setOpen}
        dataArray={reasons}
        selectedItem={reason}
        onItemChange={onChange}
      />
    </>
  );
}

type ConsentProps = {
  label: string;
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
  error?: string | false;
  /** The sentence, where it is more than the label. */
  children?: ReactNode;
};

/**
 * Box and sentence toggle alike, and onChange receives the new value, not the old one. The label
 * always names the checkbox, even where children replace it as the visible sentence, so it should
 * make sense alone.
 */
export const Consent = ({ label, isGiven, onChange, error, children = label }: ConsentProps) => (
  <>
    <View style={orderStyles.row}>
      <Checkbox label={label} isChecked={isGiven} onPress={() => onChange(!isGiven)} />
      <Text onPress={() => onChange(!isGiven)} style={[orderStyles.text, orderStyles.fill]}>
        {children}
      </Text>
    </View>
    <ErrorLine text={error} />
  </>
);

/** Where the courier comes: always to where it delivered. */
export const ReturnAddressDetails = ({
  label,
  address,
}: {
  label: string;
  /**
   * Without an address nothing is rendered, not even the label.
   */
  address?: OrderDeliveryAddress;
}) =>
  address && (
    <>
      <Text style={orderStyles.inputLabel}>{label}</Text>
      <View style={[styles.box, styles.addressBox]}>
        <OrderDetailAddress address={address} />
      </View>
    </>
  );

/**
 * The address box takes both styles in order, so addressBox replaces just the border colour.
 */
const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 12,
    paddingVertical: 11,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 6,
  },
  addressBox: { borderColor: themeColors.textGray1 },
});
