import { Switch as NativeSwitch, StyleSheet, type SwitchProps, Text, View } from "react-native";

type Props = SwitchProps & {
  text: string;
  onToggle?: (isOn: boolean) => void;
};

/** The system's own switch, behind its text. The one in a brand's colours is `ToggleSwitch`. */
export const Switch = ({ text, onToggle, ...rest }: Props) => (
  <View style={styles.row}>
    <Text>{text}</Text>
    <NativeSwitch aria-label={text} onValueChange={onToggle} {...rest} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
});
