/*
 * Shows a chat's address in a web view inside a bottom sheet, under a bar in the colors it is
 * given. It holds no state of its own: the sheet is `visible` for as long as it is mounted. Both
 * the sheet's own closing and the cross call `testChat.close`, so whoever renders it has to take
 * it away then.
 */
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { WebView } from "../../../components/media/WebView";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { UIStrings } from "../../../config/uiStrings";
import { type ChatWindow, testChat } from "../../../platform/sdks/testChat";
import { helpStyles } from "../styles";

/** The window of the chat's stand-in. The service's own client brings its own. */
export const TestChat = ({ address, barColor, closeColor }: ChatWindow) => (
  <BottomSheet
    visible
    onClose={testChat.close}
    style={styles.sheet}
    header={
      <View style={[helpStyles.row, styles.bar, { backgroundColor: barColor }]}>
        <Text role="heading" style={[helpStyles.text, styles.title, { color: closeColor }]}>
          {UIStrings.CHAT_WITH_US}
        </Text>
        <IconButton icon="IC_CROSS" label="Close" color={closeColor} onPress={testChat.close} />
      </View>
    }
  >
    <WebView source={{ uri: address }} />
  </BottomSheet>
);

/**
 * The title takes all the room that the cross leaves, which pushes the cross to the end.
 */
const styles = StyleSheet.create({
  sheet: { height: "85%", overflow: "hidden" },
  bar: { padding: 4, paddingStart: 20 },
  title: { flex: 1, fontSize: 16 },
});
