/*
 * Adds to a bag row what goes with personal products: links to a monogram or a customised shirt,
 * the no-return marks and the tag for a free monogram. `MadeForYou` decides from the row which
 * links appear and shows nothing for a plain product. The monogram link leads to another screen,
 * while `Customised` opens a dialog in place; both report the press and the page that comes up.
 * `IntroductoryOfferTag` stands apart and is placed by the caller.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { adobeLoadCommon, adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { lazyWidget } from "../../../components/loading/lazyWidget";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { hasWholeMonogram } from "../../../components/madeToOrder/wholeMonogram";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePdpTheme } from "../../../theme/brandTheme";
import { shopOf } from "../../../utils/catalogue/product";
import { clickInBag } from "../state/bagReports";
import type { CartItem } from "../state/cartRecords";
import { bagProductStyles } from "./styles";

/**
 * Loaded by a dynamic import, so the code of the dialog isn't needed to draw the bag.
 */
const CSCartModal = lazyWidget(() => import("../../customisation/CSCartModal"), "CSCartModal");

/**
 * The display text doubles as the value that is compared, so rewording or translating it would
 * make the link disappear.
 */
const isCustomShirt = ({ personalisation }: CartItem) =>
  personalisation === UIStrings.CUSTOM_SELECTION;

function handleEditMonogram(row: CartItem) {
  const { CART_PAGE, MONOGRAM_SUMMARY_PAGE } = ADOBE_PAGE_NAME;
  // The edit screen gets the whole row, as the bag holds it at the moment of the press.
  NavigationService.navigate(navigationRef, ROUTE_NAMES.EDIT_MONOGRAM, {
    data: row,
    shopId: shopOf(row),
  });
  clickInBag("monogram");
  adobeLoadPopUp(MONOGRAM_SUMMARY_PAGE, CART_PAGE, ADOBE_PAGE_CHANNEL.CART);
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touch onPress={onPress} style={bagProductStyles().mcartviewcontainer}>
    <Text style={bagProductStyles().mtext}>{text}</Text>
  </Touch>
);

function Customised({ row }: { row: CartItem }) {
  // Kept here and not in `MadeForYou`, so every customised row has a dialog of its own. Closing
  // unmounts the dialog, and its inner state starts afresh the next time.
  const [isOpen, setOpen] = useState(false);
  const handleCustomized = () => {
    const { CS_SUMMARY, CART_PAGE } = ADOBE_PAGE_NAME;
    setOpen(true);
    clickInBag("customised");
    adobeLoadCommon(CS_SUMMARY, ADOBE_PAGE_CHANNEL.CART, { parentPage: CART_PAGE });
  };
  return (
    <>
      <Link text="CUSTOMISED" onPress={handleCustomized} />
      {isOpen && <CSCartModal line={row} onClose={() => setOpen(false)} />}
    </>
  );
}

/** What is made for one shopper can't be given back. It can still be changed. */
export function MadeForYou({ row }: { row: CartItem }) {
  const canEdit = hasWholeMonogram(row);
  // One of the two is enough. A row that is both gets both links, but the marks once.
  if (!canEdit && !isCustomShirt(row)) return null;
  return (
    <>
      {canEdit && <Link text={UIStrings.MONOGRAM} onPress={() => handleEditMonogram(row)} />}
      {isCustomShirt(row) && <Customised row={row} />}
      <NoReturnMarks style={bagProductStyles().customizedcontainer} />
    </>
  );
}

/** Monograms cost nothing, for now. */
export function IntroductoryOfferTag() {
  const { pdp_style } = usePdpTheme();
  const styles = bagProductStyles();
  // Borrows the price style of the product page. It comes first in the style lists, so the color
  // and text styles after it can override it.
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
