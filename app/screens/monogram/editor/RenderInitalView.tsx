import { useState } from "react";
import { Keyboard, Text, TextInput, View } from "react-native";
import { themeColors } from "../../../theme/palette";
import { type InitialsRules, initialsError } from "./design";
import { styles } from "./styles";

type Props = {
  initials: string;
  rules: InitialsRules;
  /** How often the shopper tried to go on. */
  tries: number;
  onChange: (initials: string) => void;
  onLeave: () => void;
};

const LABEL = "Enter Initials";

export function RenderInitalView({ initials, rules, tries, onChange, onLeave }: Props) {
  // A refusal shows until the initials change or the shopper tries to go on.
  const now = `${tries} ${initials}`;
  const [refusedAt, setRefusedAt] = useState<string>();
  const type = (text: string) => {
    const isTaken = rules.allowed.test(text) && text.length <= rules.most;
    setRefusedAt(isTaken ? undefined : now);
    if (isTaken) onChange(text.toUpperCase());
  };
  const error = refusedAt === now ? rules.refusal : tries > 0 && initialsError(initials, rules);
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
      <Text role={error ? "alert" : undefined} style={error ? styles.error : styles.hint}>
        {error || `Alphanumeric (${initials.length}/${rules.most})`}
      </Text>
    </View>
  );
}
