/*
 * Shows a greeting and, where the brand's theme has one, its logo. The brand comes from the
 * brandShopId that usePage supplies, so this has to be rendered where usePage works.
 */
import { Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { H, W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { overlayHeightForErr } from "../qr/tiles";
import { usePage } from "./page";

/** Greets who scanned a code in a store that no product has. It fills the page above the bar of services. */
export function Welcome() {
  // The logo is a component and may be undefined; the text then stands alone.
  const Logo = useBrandTheme(usePage().brandShopId).selectedBrand?.logoToolbar;
  const styles = qrPdpStyles();
  return (
    <View style={styles.qrPdpError}>
      <Text style={styles.titleLogo}>{UIStrings.WELCOME_TO}</Text>
      {Logo && <Logo width={W / 1.5} height={W / 2.5} fill={themeColors.black} />}
    </View>
  );
}

/**
 * With H 800 and W 390 the logo is 156 high, and paddingTop is 400 - 120 = 280, less
 * overlayHeightForErr.
 */
const qrPdpStyles = sheet(() => ({
  qrPdpError: {
    alignItems: "center",
    gap: 10,
    height: H,
    marginBottom: 10,
    paddingTop: H / 2 - overlayHeightForErr - W / 2.5 / 1.3,
    backgroundColor: themeColors.textWhite1,
  },
  titleLogo: {
    width: 130,
    fontFamily: themeFonts.interRegular,
    fontSize: 20,
    textAlign: "center",
    color: themeColors.black,
  },
}));
