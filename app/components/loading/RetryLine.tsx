/*
 * A single line with an icon and a text that can be pressed as a whole to load a missing part
 * again.
 */
import { StyleSheet, Text } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";

/**
 * The colour goes to both icon and text. The default text speaks of products, so other content
 * needs its own.
 */
type Props = { onRetry: () => void; text?: string; color?: string };

/** Stands in place of what didn't come, where the rest of the screen did. */
export const RetryLine = ({
  onRetry,
  text = UIStrings.PRODUCTS_DID_NOT_COME,
  color = themeColors.black,
}: Props) => (
  <Touch onPress={onRetry} style={styles.line}>
    <Icon name="IC_REFRESH" size={18} color={color} />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </Touch>
);

/**
 * Shrinking lets a long text wrap beside the icon instead of pushing out of the row.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 24,
  },
  text: { flexShrink: 1, fontFamily: themeFonts.heebo, fontSize: 14 },
});
