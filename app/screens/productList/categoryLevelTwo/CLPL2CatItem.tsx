/*
 * Draws one menu item as a tile with a round picture and its name. A press opens either the
 * product list of its category or, for other items, whatever the link router makes of its link.
 */
import { StyleSheet, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { type MenuItem, pictureOf } from "../../../navigation/menu";
import { openPLPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";

/** A part of the category: its picture in a circle, and its name. */
export function CLPL2CatItem({ item }: { item: MenuItem }) {
  // Without a selected brand both text styles are undefined, which a style array skips.
  const { plpText, plpTextFontWeight } = useBrandTheme().selectedBrand?.brand_style.common ?? {};
  const open = () => {
    // Only an item that tells its category's id can be listed without its link.
    if (item.categoryid && item.link?.includes("/c/")) {
      // Returning here keeps the link router from navigating a second time for the same press.
      return openPLPScreen(navigationRef, { category: item });
    }
    handleAEMNavigation(navigationRef, item.link);
  };
  return (
    <Touch role="link" onPress={open} style={styles.tile}>
      <Picture source={pictureOf(item)} style={styles.picture} />
      <Text style={[plpText, plpTextFontWeight, styles.name]}>{item.name}</Text>
    </Touch>
  );
}

/**
 * Side of the picture and width of the name beneath it. Half of it, 44.125, as the radius turns
 * the square into a circle.
 */
const SIZE = 88.25;

const styles = StyleSheet.create({
  tile: { width: "33.3%", alignItems: "center" },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: themeColors.darkGrey,
  },
  name: {
    width: SIZE,
    marginTop: 10,
    marginBottom: 30,
    fontSize: 12,
    textAlign: "center",
    textTransform: "uppercase",
  },
});
