/*
 * Two centred fillers for the place of a video: a large white spinner, and a line of text that
 * becomes a button with a refresh icon when a retry callback is given. Both use one style with
 * flex 1, so they take the room their parent leaves them and put their content in its middle.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

// What stands on the black ground in place of a video.

export const Waiting = () => (
  <View style={styles.middle}>
    <ActivityIndicator aria-label="Loading" size="large" color={themeColors.white} />
  </View>
);

export function Notice({ text, onRetry }: { text: string; onRetry?: () => void }) {
  // Both branches below draw this same element, so the text looks alike with and without the
  // button.
  const words = <Text style={styles.text}>{text}</Text>;
  return (
    <View style={styles.middle}>
      {onRetry ? (
        <Touch onPress={onRetry} hitSlop={30} style={styles.retry}>
          <Icon name="IC_REFRESH" size={30} color={themeColors.white} />
          {words}
        </Touch>
      ) : (
        words
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  retry: { alignItems: "center", gap: 6, width: 125 },
  text: { ...face(themeFonts.cabin, 12, 17, themeColors.white), textAlign: "center" },
});
