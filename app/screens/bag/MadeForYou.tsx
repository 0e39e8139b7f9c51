/*
 * Handles what is special about personalised bag rows: the way back into the monogram editor, the
 * notices that such goods can't be returned, exchanged or cancelled, and a tag showing a charge of
 * zero. The fields of the row alone decide what shows; no state is kept here. A complete monogram
 * brings both the edit button and the notices, a custom shirt just the notices, and other rows
 * nothing.
 */
import { Text, View } from "react-native";
import { adobeLoadPopUp } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { Icon } from "../../components/Icon";
import { SvgUriView } from "../../components/SvgUriView";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { usePdpTheme } from "../../theme/brandTheme";
import { getIconSrc } from "../../utils/images";
import { shopOf } from "../../utils/product";
import { clickInBag } from "./bagReports";
import type { CartItem } from "./cartRecords";
import { bagProductStyles } from "./styles/rows";

/**
 * The label doubles as data: its capitals are compared with the row's value, case included.
 * Rewording UIStrings.MONOGRAM therefore changes which rows match, not just the text on the
 * button.
 */
export const isMonogram = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.MONOGRAM.toUpperCase();

/**
 * Unlike the monogram check, this one compares with the label as it is written, without changing
 * its case.
 */
const isCustomShirt = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.CUSTOM_SELECTION;

/**
 * One missing or empty field makes the monogram incomplete. The personalisation value isn't looked
 * at, so this can differ from isMonogram for the same row.
 */
const hasWholeMonogram = (row: CartItem) =>
  !!row.monogram_color &&
  !!row.monogram_initials &&
  !!row.monogram_font &&
  !!row.monogram_placement &&
  !!row.monogram_style;

/**
 * Opens the editor with the whole row and its shop, then reports the click and the pop-up load.
 * The reports follow the navigation call without waiting for the editor to be finished.
 */
function handleEditMonogram(row: CartItem) {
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

function Notices() {
  const styles = bagProductStyles();
  return (
    <View style={styles.customizedcontainer}>
      {NOTICES.map(([icon, text]) => (
        <View key={icon} style={styles.svgcontainer}>
          <SvgUriView uri={getIconSrc(icon)} width={18} height={18} />
          <Text style={styles.customizeSymbolText}>{text}</Text>
        </View>
      ))}
      <View style={styles.svgcontainer}>
        <Icon name="IC_CHECKBOX" size={16} />
        <Text style={styles.customizeSymbolText}>{UIStrings.NO_CANCELLATION}</Text>
      </View>
    </View>
  );
}

const MonogramCartView = ({ row }: { row: CartItem }) => (
  <Touch onPress={() => handleEditMonogram(row)} style={bagProductStyles().mcartviewcontainer}>
    <Text style={bagProductStyles().mtext}>{UIStrings.MONOGRAM}</Text>
  </Touch>
);

/** What is made for one shopper can't be given back. A monogram can still be changed. */
export function MadeForYou({ row }: { row: CartItem }) {
  // A row that is a custom shirt and also has a whole monogram passes on the first condition, and
  // so keeps its edit button.
  const canEdit = hasWholeMonogram(row);
  if (!canEdit && !isCustomShirt(row)) return null;
  return (
    <>
      {canEdit && <MonogramCartView row={row} />}
      <Notices />
    </>
  );
}

/** Monograms cost nothing, for now. */
export function IntroductoryOfferTag() {
  const { pdp_style } = usePdpTheme();
  const styles = bagProductStyles();
  const look = pdp_style.pdp.pdpInfoSellPrice;
  return (
    <View style={styles.introtagContainer}>
      <Text style={[look, styles.colorgreen]}>{`+ ${UIStrings.INR}0`}</Text>
      <View style={styles.introTextBorder}>
        <Text style={[look, styles.introOfferText]}>Introductory Offer</Text>
      </View>
    </View>
  );
}
