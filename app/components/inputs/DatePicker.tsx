import DateTimePicker from "@react-native-community/datetimepicker";
import { type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { PLATFORM } from "../../platform/device";
import { numberPad } from "../../utils/text/times";
import { Touch } from "../buttons/Touch";
import { Dialog } from "../overlays/Dialog";

export type DatePickerProps = {
  /** Days are texts like "2001-12-31". */
  value?: string;
  onChange: (day: string) => void;
  minimum?: string;
  maximum?: string;
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What is pressed to choose a day. */
  children: ReactNode;
};

const toDate = (day: string) => new Date(`${day}T00:00:00`);
const toDay = (date: Date) =>
  [date.getFullYear(), numberPad(date.getMonth() + 1), numberPad(date.getDate())].join("-");

export function DatePicker({
  value,
  onChange,
  minimum,
  maximum,
  label,
  disabled,
  style,
  children,
}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const isIOS = PLATFORM === "ios";
  const picker = isOpen && (
    <DateTimePicker
      mode="date"
      display={isIOS ? "inline" : "default"}
      value={value ? toDate(value) : maximum ? toDate(maximum) : new Date()}
      minimumDate={minimum ? toDate(minimum) : undefined}
      maximumDate={maximum ? toDate(maximum) : undefined}
      onValueChange={(_event, date) => {
        close();
        onChange(toDay(date));
      }}
      onDismiss={close}
    />
  );
  return (
    <>
      <Touch label={label} disabled={disabled} onPress={() => setOpen(true)} style={style}>
        {children}
      </Touch>
      {/* Android's picker is a dialog by itself. */}
      {isIOS ? (
        <Dialog visible={isOpen} onClose={close} title={label}>
          {picker}
        </Dialog>
      ) : (
        picker
      )}
    </>
  );
}
