import { StyleSheet, View } from "react-native";
import { themeColors } from "../../theme/palette";

type Props = {
  isChosen: boolean;
  /** Of the dot. */
  color?: string;
  ringColor?: string;
  size?: number;
};

/** The ring before one of several choices. Its row is what is pressed. */
export const RadioMark = ({
  isChosen,
  color = themeColors.black,
  ringColor = themeColors.black,
  size = 22,
}: Props) => (
  <View style={[styles.ring, { width: size, height: size, borderColor: ringColor }]}>
    {isChosen && <View style={[styles.dot, { backgroundColor: color }]} />}
  </View>
);

const styles = StyleSheet.create({
  ring: { padding: 3, borderWidth: 1, borderRadius: 100 },
  dot: { flex: 1, borderRadius: 100 },
});
