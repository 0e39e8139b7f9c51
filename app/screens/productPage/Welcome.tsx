import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme, usePdpTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { usePage } from "./page";

/** Greets who scanned a code in a store that no product has. */
export function Welcome() {
  const { pdp } = usePdpTheme().pdp_style;
  const Logo = useBrandTheme(usePage().brandShopId).selectedBrand?.logoToolbar;
  return (
    <View style={styles.welcome}>
      <Text style={pdp.suggestionSectionHeading}>{UIStrings.WELCOME_TO}</Text>
      {Logo && <Logo width={160} height={60} fill={themeColors.black} />}
    </View>
  );
}

const styles = StyleSheet.create({
  welcome: { alignItems: "center", gap: 8, paddingVertical: 32 },
});
