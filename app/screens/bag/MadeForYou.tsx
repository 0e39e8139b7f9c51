import { StyleSheet, Text, View } from "react-native";
import { adobeLoadPopUp } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { Icon } from "../../components/Icon";
import { SvgUriView } from "../../components/SvgUriView";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { getIconSrc } from "../../utils/images";
import { shopOf } from "../../utils/product";
import { clickInBag } from "./bagReports";
import type { CartItem } from "./cartRecords";
import { bagStyles } from "./styles";

export const isMonogram = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.MONOGRAM.toUpperCase();

const isCustomShirt = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.CUSTOM_SELECTION;

const hasWholeMonogram = (row: CartItem) =>
  !!row.monogram_color &&
  !!row.monogram_initials &&
  !!row.monogram_font &&
  !!row.monogram_placement &&
  !!row.monogram_style;

function editMonogram(row: CartItem) {
  const { CART_PAGE, MONOGRAM_SUMMARY_PAGE } = ADOBE_PAGE_NAME;
  NavigationService.navigate(navigationRef, ROUTE_NAMES.EDIT_MONOGRAM, {
    data: row,
    shopId: shopOf(row),
  });
  clickInBag("monogram");
  adobeLoadPopUp(MONOGRAM_SUMMARY_PAGE, CART_PAGE, ADOBE_PAGE_CHANNEL.CART);
}

const NOTICES = [
  ["non-returnable.svg", UIStrings.NO_RETURN],
  ["non-exhangeable.svg", UIStrings.NO_EXCHANGE],
] as const;

/** What is made for one shopper can't be given back. A monogram can still be changed. */
export function MadeForYou({ row }: { row: CartItem }) {
  const canEdit = hasWholeMonogram(row);
  if (!canEdit && !isCustomShirt(row)) return null;
  return (
    <View style={styles.block}>
      {canEdit && (
        <Touch onPress={() => editMonogram(row)} style={styles.link}>
          <Text style={[bagStyles.text, styles.linkText]}>{UIStrings.MONOGRAM}</Text>
        </Touch>
      )}
      <View style={styles.notices}>
        {NOTICES.map(([icon, text]) => (
          <View key={icon} style={styles.notice}>
            <SvgUriView uri={getIconSrc(icon)} width={18} height={18} />
            <Text style={bagStyles.text}>{text}</Text>
          </View>
        ))}
        <View style={styles.notice}>
          <Icon name="IC_CHECKBOX" size={16} />
          <Text style={bagStyles.text}>{UIStrings.NO_CANCELLATION}</Text>
        </View>
      </View>
    </View>
  );
}

/** Monograms cost nothing, for now. */
export function IntroductoryOfferTag() {
  const { pdp_style } = usePdpTheme();
  const look = pdp_style.pdp.pdpInfoSellPrice;
  return (
    <View style={styles.offer}>
      <Text style={[look, styles.free]}>{`+ ${UIStrings.INR}0`}</Text>
      <Text style={[look, styles.tag]}>Introductory Offer</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 12, gap: 8 },
  link: { alignSelf: "flex-start", paddingVertical: 4 },
  linkText: { textTransform: "uppercase", textDecorationLine: "underline" },
  notices: { flexDirection: "row", flexWrap: "wrap", columnGap: 10, rowGap: 6 },
  notice: { flexDirection: "row", alignItems: "center", gap: 5 },
  offer: { flexDirection: "row", alignItems: "center", gap: 6 },
  free: { fontFamily: themeFonts.heebo_bold, fontSize: 12, color: themeColors.brightgreen2 },
  tag: {
    padding: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.brightgreen2,
    fontFamily: themeFonts.heebo,
    fontSize: 9,
    color: themeColors.brightgreen2,
  },
});
