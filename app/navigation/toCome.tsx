/*
 * Makes a plain screen component with a toolbar and a line of text out of a name; call it once per
 * route outside any render, since each call returns a new component type that React would mount
 * afresh.
 */
import { StyleSheet, Text, View } from "react-native";
import { Toolbar } from "../components/Toolbar";
import { themeColors } from "../theme/palette";
import { type Navigation, NavigationService } from "./service";

/** Stands in for a screen that isn't built yet. */
export const toCome =
  (name: string) =>
  ({ navigation }: { navigation: Navigation }) => (
    <View style={styles.page}>
      <Toolbar title={name} onBackPress={() => NavigationService.goBack(navigation)} />
      <Text style={styles.text}>{name} is still to come.</Text>
    </View>
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  text: { marginTop: 80, textAlign: "center", fontSize: 16, color: themeColors.textBlack3 },
});
