/*
 * Draws a title bar in the primary colour with an optional back button, which appears only when
 * `onBackPress` is given.
 */
import { StyleSheet, View } from "react-native";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { Label } from "../texts/Label";

type Props = { title: string; onBackPress?: () => void };

/** A plain title bar. It runs from right to left. */
export const Toolbar = ({ title, onBackPress }: Props) => (
  <View style={styles.background}>
    {onBackPress && (
      <IconButton
        icon="BACK_ARROW_WHITE"
        label="Back Button"
        size={30}
        color={themeColors.white}
        onPress={onBackPress}
      />
    )}
    <Label role="heading" numberOfLines={1} style={styles.txt}>
      {title}
    </Label>
  </View>
);

/**
 * The button comes first in the markup, so `row-reverse` puts it at the right edge with the title
 * to its left. `flexShrink` lets a long title give way and be cut to one line.
 */
const styles = StyleSheet.create({
  background: {
    flexDirection: "row-reverse",
    alignItems: "center",
    gap: 16,
    padding: 4,
    backgroundColor: themeColors.primary,
    boxShadow: "0px 1px 2px rgba(0, 0, 0, 0.2)",
  },
  txt: {
    flexShrink: 1,
    paddingVertical: 8,
    fontSize: 20,
    fontWeight: "bold",
    color: themeColors.white,
  },
});
