/*
 * Shows a date of birth in a read-only field with an edit mark below it. With isOpen the mark
 * opens a date picker, whose choice goes straight to onChange; otherwise pressing it shows a
 * notice for a short while. The date itself belongs to the parent, and just the notice is kept
 * here.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { DatePicker } from "../../components/DatePicker";
import { Icon } from "../../components/Icon";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { knownDay, latestBirthday } from "../../utils/birthday";
import { LoginTextInput } from "./LoginTextInput";

/**
 * In milliseconds.
 */
const NOTICE = 3000;

export const EditMark = ({ color = themeColors.black }: { color?: string }) => (
  <View style={styles.mark}>
    <Icon name="IC_EDIT" size={18} color={color} />
    <Text style={[styles.markText, { color }]}>EDIT</Text>
  </View>
);

type Props = { value: string; isOpen: boolean; onChange: (day: string) => void };

/** A date of birth counts for good. Whoever wants to change it is told so. */
export function BirthdayField({ value, isOpen, onChange }: Props) {
  const [isTold, setTold] = useState(false);
  // A ref, since replacing the timer must not cause a render.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer on unmount, so it cannot set state afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  const day = knownDay(value);
  const label = "Edit the date of birth";
  // Clearing first restarts the wait: presses at 0 and 2000 ms hide the notice at 5000, not at
  // 3000.
  const tell = () => {
    clearTimeout(timer.current);
    setTold(true);
    timer.current = setTimeout(() => setTold(false), NOTICE);
  };
  // The day is turned round for display, so "1990-05-31" reads "31/05/1990"; an empty day stays
  // empty. The picker gets the unturned form.
  return (
    <View>
      <LoginTextInput
        label={UIStrings.DOB}
        placeholder={UIStrings.DOB_PLACEHOLDER}
        readOnly
        value={day.split("-").reverse().join("/")}
      />
      {isOpen ? (
        <DatePicker label={label} value={day} maximum={latestBirthday()} onChange={onChange}>
          <EditMark />
        </DatePicker>
      ) : (
        <Touch label={label} onPress={tell}>
          <EditMark color={themeColors.textGray3} />
        </Touch>
      )}
      {isTold && (
        <Text role="alert" style={styles.notice}>
          {UIStrings.DOB_RESTRICTION}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 6, marginTop: -8 },
  markText: { fontFamily: themeFonts.babasNeueRegular, fontSize: 14 },
  notice: {
    marginBottom: 8,
    padding: 8,
    borderRadius: 5,
    backgroundColor: themeColors.semitransparentblack2,
    color: themeColors.white,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
  },
});
