/*
 * Draws a round picture button that floats over a page and opens the chat when pressed. It keeps
 * no state: the page name it is given goes to `openChatBot` at the press, which does the rest.
 */
import { StyleSheet, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { CdnPaths } from "../../../config/cdnPaths";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { openChatBot } from "./openChatBot";

/**
 * Nothing is put between the parts, so any slash must come from the two constants.
 */
const PICTURE = `${CdnPaths.cdn}${CdnPaths.iconSubPath}ymChatBotImage.png`;

/** The floating button of the chat. Its green dot says that somebody answers. */
export const ChatBot = ({ pageName }: { pageName: string }) => (
  <Touch label={UIStrings.OPEN_CHAT} onPress={() => openChatBot(pageName)} style={styles.button}>
    <Picture source={PICTURE} style={styles.picture} />
    <View style={styles.dot} />
  </Touch>
);

/**
 * Each radius is half the side of its box, 25 of 50 and 5 of 10, which makes circles.
 */
const styles = StyleSheet.create({
  button: { position: "absolute", bottom: 110, end: 10, zIndex: 1000 },
  picture: {
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: themeColors.white,
    borderRadius: 25,
    backgroundColor: themeColors.black,
  },
  dot: {
    position: "absolute",
    bottom: 2,
    end: 2,
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: themeColors.white,
    borderRadius: 5,
    backgroundColor: themeColors.darkGreen,
  },
});
