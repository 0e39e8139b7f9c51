/*
 * Takes the props of the native DatePicker, but needs no Date: a browser's date field already
 * speaks in texts like "2001-12-31". A click calls `showPicker`, as in some browsers only the
 * field's small icon would open the calendar.
 */
import { View } from "react-native";
import type { DatePickerProps } from "./DatePicker";

/** The browser's own field lies unseen over what is pressed. */
export const DatePicker = ({
  value = "",
  onChange,
  minimum,
  maximum,
  label,
  disabled,
  style,
  children,
}: DatePickerProps) => (
  <View style={style}>
    {children}
    <input
      type="date"
      aria-label={label}
      value={value}
      min={minimum}
      max={maximum}
      disabled={disabled}
      onClick={({ currentTarget }) => currentTarget.showPicker()}
      onChange={({ currentTarget }) => {
        // A cleared field gives an empty text, which isn't passed on, so `onChange` gets whole
        // days only.
        if (currentTarget.value) onChange(currentTarget.value);
      }}
      style={{ position: "absolute", inset: 0, width: "100%", height: "100%", opacity: 0 }}
    />
  </View>
);
