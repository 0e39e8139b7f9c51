import { StyleSheet, View } from "react-native";
import { animationSources } from "../../assets/animations/registry";
import { Animation } from "../../components/media/Animation";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";

/** Keeps the place of blogs within the app. Today the brands' blogs open as web pages. */
export const BlogsScreen = () => (
  <View style={blogsScreen.page}>
    <ToolbarTitle title={UIStrings.BLOGS} showBack />
    <Animation source={animationSources.construction} style={blogsScreen.animation} />
  </View>
);

const blogsScreen = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.screenBgWhite },
  animation: { width: 350, height: 350, alignSelf: "center", marginTop: 20 },
});
