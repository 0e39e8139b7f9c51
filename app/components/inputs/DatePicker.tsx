/*
 * Lets a day be chosen in the platform's calendar and reports it as text. A press puts a Date into
 * `shown`, which both opens the calendar and sets its day; clearing it closes the calendar. On iOS
 * each change only updates `shown` until the button in the dialog confirms it, while elsewhere the
 * first change is the choice. Both ways end in `choose`.
 */
import DateTimePicker from "@react-native-community/datetimepicker";
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { PLATFORM } from "../../platform/device";
import { numberPad } from "../../utils/text/times";
import { ListButton } from "../buttons/ListButton";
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

/**
 * The time makes it local midnight. A day alone would be read as UTC, and west of Greenwich
 * `toDay` would give the day before.
 */
const toDate = (day: string) => new Date(`${day}T00:00:00`);
/**
 * Reads local parts to match `toDate`. Months count from 0, so December is 11 and becomes 12.
 */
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
  /** What the open calendar shows. */
  const [shown, setShown] = useState<Date>();
  // Starts at the value, else at the latest day allowed, else today. An empty text counts as no
  // value.
  const open = () => {
    const first = value || maximum;
    setShown(first ? toDate(first) : new Date());
  };
  const close = () => setShown(undefined);
  const choose = (date: Date) => {
    close();
    onChange(toDay(date));
  };
  const isIOS = PLATFORM === "ios";
  // No picker exists while `shown` is undefined, so each opening mounts a new one.
  const picker = shown && (
    <DateTimePicker
      mode="date"
      display={isIOS ? "inline" : "default"}
      value={shown}
      minimumDate={minimum ? toDate(minimum) : undefined}
      maximumDate={maximum ? toDate(maximum) : undefined}
      // The iPhone's picker tells of every change, long before the shopper is done.
      onValueChange={(_event, date) => (isIOS ? setShown(date) : choose(date))}
      onDismiss={isIOS ? undefined : close}
      style={styles.calendar}
    />
  );
  return (
    <>
      <Touch label={label} disabled={disabled} onPress={open} style={style}>
        {children}
      </Touch>
      {/* Android's picker is a dialog by itself. */}
      {isIOS ? (
        <Dialog visible={Boolean(shown)} onClose={close} title={label}>
          {picker}
          <ListButton
            buttonText={UIStrings.DONE}
            mode="filled"
            onPress={() => shown && choose(shown)}
            containerStyle={styles.done}
          />
        </Dialog>
      ) : (
        picker
      )}
    </>
  );
}

const styles = StyleSheet.create({
  calendar: { alignSelf: "center" },
  done: { marginTop: 10, marginHorizontal: 20 },
});
