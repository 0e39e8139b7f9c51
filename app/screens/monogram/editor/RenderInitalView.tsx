/*
 * The field for the initials, with a hint or an error beneath it. It keeps no text of its own:
 * each change is tested first, then either refused or passed up in capitals, and the parent's
 * value is what shows.
 */
import { Keyboard, Text, TextInput, View } from "react-native";
import { SpokenText } from "../../../components/texts/Spoken";
import { themeColors } from "../../../theme/palette";
import { type InitialsRules, initialsError } from "./design";
import { styles } from "./styles";

type Props = {
  initials: string;
  rules: InitialsRules;
  /** The last thing typed can't be stitched. */
  isRefused?: boolean;
  /** The shopper tried to go on: say what is missing. */
  isAsked?: boolean;
  onRefuse: () => void;
  onChange: (initials: string) => void;
  onLeave: () => void;
};

const LABEL = "Enter Initials";

export function RenderInitalView(props: Props) {
  const { initials, rules, isRefused, isAsked, onRefuse, onChange, onLeave } = props;
  // The whole new text is judged, so one bad character refuses the entire change and the old
  // initials stay. The allowed pattern must also match an empty text, or the last letter couldn't
  // be deleted.
  const type = (text: string) => {
    if (!rules.allowed.test(text) || text.length > rules.most) return onRefuse();
    const typed = text.toUpperCase();
    // Putting the old text back after a refusal can count as a change.
    if (typed !== initials) onChange(typed);
  };
  // A refusal comes first; missing initials are mentioned only after the shopper has tried to go
  // on.
  const error = isRefused ? rules.refusal : isAsked && initialsError(initials, rules);
  return (
    <View style={styles.initials}>
      <Text style={styles.title}>{LABEL}</Text>
      <TextInput
        aria-label={LABEL}
        value={initials}
        onChangeText={type}
        onSubmitEditing={Keyboard.dismiss}
        onBlur={onLeave}
        maxLength={rules.most}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        placeholder={rules.example}
        placeholderTextColor={themeColors.ipClr}
        cursorColor={themeColors.black}
        style={styles.input}
      />
      {error ? (
        <SpokenText style={styles.error}>{error}</SpokenText>
      ) : (
        <Text style={styles.hint}>{`Alphanumeric (${initials.length}/${rules.most})`}</Text>
      )}
    </View>
  );
}
