/*
 * Draws one pressable tile per entry of BrandSwitcherLogos and hands the pressed entry's id to
 * switchBrand. The id also gives the tile its spoken label, since the logo carries no text, and,
 * by way of getBrandIdByKey and getBrandColors, its background. The component keeps no state:
 * ofBrand in TabNavigator renders it in place of a tab's screen while selectedApp is empty, and
 * drops it as soon as a brand is set.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { BrandSwitcherLogos } from "../../../components/brands/brandSwitcherLogos";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { getBrandColors } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getBrandIdByKey, getBrandNameByKey } from "../../../utils/brands";
import { switchBrand } from "../../switchBrand";

/** The home page of the app with all brands, until the shopper has chosen one. */
export const ChooseBrand = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Text role="heading" style={styles.title}>
      {`${UIStrings.WELCOME}!`}
    </Text>
    <Text style={styles.text}>{UIStrings.BRANDS_DISCREPTION}</Text>
    <View style={styles.list}>
      {BrandSwitcherLogos.map(({ id, svg: Logo }) => (
        <Touch
          key={id}
          label={getBrandNameByKey(id)}
          style={[
            styles.brand,
            { backgroundColor: getBrandColors(getBrandIdByKey(id)).toolbar_bg },
          ]}
          onPress={() => switchBrand(id)}
        >
          <Logo width={150} height={30} />
        </Touch>
      ))}
    </View>
  </ScrollView>
);

/**
 * The tile is 74 high and centres a logo of 30, which leaves 22 above and below, so logos of
 * different shapes still give rows of equal height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  content: { padding: 20, paddingTop: 36, gap: 8 },
  title: {
    fontFamily: themeFonts.heebo_bold,
    fontSize: 26,
    textAlign: "center",
    color: themeColors.textBlack,
  },
  text: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 21,
    textAlign: "center",
    color: themeColors.textBlack3,
    paddingHorizontal: 24,
  },
  list: { marginTop: 20, gap: 12 },
  brand: {
    height: 74,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    boxShadow: "0px 1px 6px rgba(0, 0, 0, 0.16)",
  },
});
