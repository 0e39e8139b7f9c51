/*
 * Shows a date of birth as read-only text with an edit mark beside it. While editing is open the
 * mark opens a date picker, otherwise a press brings up a passing notice with the restriction. The
 * field keeps only that notice; the date belongs to the parent and comes back to it through
 * onChange. The edit mark is shared with the email row of the profile form.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { DatePicker } from "../../../components/inputs/DatePicker";
import { Icon } from "../../../components/media/Icon";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { getDOB, latestBirthday, renderDobFormat } from "../../../utils/text/birthday";
import { usePassingText } from "../../../utils/usePassingText";
import { profileVerifystyle } from "../profileStyles";
import { ReadOnlyBox } from "./ReadOnlyBox";

export function EditMark({ color = themeColors.black }: { color?: string }) {
  const styles = profileVerifystyle();
  return (
    <View style={styles.editContainer}>
      <Icon name="IC_EDIT" color={color} />
      <Text style={[styles.editText, { color }]}>EDIT</Text>
    </View>
  );
}

/**
 * The day is a string throughout. It is converted separately for display and for the picker, so an
 * unreadable value has to be dealt with by both helpers.
 */
type Props = { value: string; isOpen: boolean; onChange: (day: string) => void };

/** A date of birth counts for a year. Whoever wants to change it sooner is told so. */
export function BirthdayField({ value, isOpen, onChange }: Props) {
  const [notice, showNotice] = usePassingText(3000);
  // Never touches the date, so a press on the closed field changes nothing but the notice.
  const tell = () => showNotice({ text: UIStrings.DOB_RESTRICTION });
  const styles = profileVerifystyle();
  // Both variants carry the same label, so a screen reader announces the same action whether or
  // not it is open.
  const label = "Edit the date of birth";
  // The closed variant is greyed but still pressable. A disabled button would swallow the press,
  // and nobody would learn why the date can't be changed.
  return (
    <View>
      <Text style={styles.inputLabel}>{UIStrings.DOB}</Text>
      <View style={styles.dateContainer}>
        <ReadOnlyBox
          value={renderDobFormat(value)}
          placeholder={UIStrings.DOB_PLACEHOLDER}
          style={styles.textInput}
        />
      </View>
      {isOpen ? (
        <DatePicker
          label={label}
          value={getDOB(value)}
          maximum={latestBirthday()}
          onChange={onChange}
        >
          <EditMark />
        </DatePicker>
      ) : (
        <Touch label={label} onPress={tell}>
          <EditMark color={themeColors.textGray3} />
        </Touch>
      )}
      {!!notice && <SpokenText style={styles.datewarn1}>{notice}</SpokenText>}
    </View>
  );
}
