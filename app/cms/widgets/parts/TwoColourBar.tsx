import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { themeColors } from "../../../theme/palette";

type Props = {
  height?: number;
  /** It lies on the lower edge of the picture that it stands in. */
  isOnEdge?: boolean;
  green?: string;
  red?: string;
  style?: StyleProp<ViewStyle>;
};

/** Norquay's rule: green, then red. */
export const TwoColourBar = ({
  height = 5,
  isOnEdge,
  green = themeColors.nq_green,
  red = themeColors.nq_red,
  style,
}: Props) => (
  <View style={[{ height, backgroundColor: red }, isOnEdge && styles.edge, style]}>
    <View style={{ width: "50%", height, backgroundColor: green }} />
  </View>
);

const styles = StyleSheet.create({ edge: { position: "absolute", start: 0, end: 0, bottom: 0 } });
