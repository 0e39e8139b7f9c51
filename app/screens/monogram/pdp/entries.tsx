/*
 * Offers two ways into the monogram editor: a button in the page, next to the wishlist button, and
 * a footer with a size picker. Both call the opener without a placement, so the editor starts at
 * its default position, and both take their look from the selected brand. The wishlist button
 * leaves its label, its busy state and the sign-in to `useWish`.
 */
import { Text, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { useMonogramState, usePDPState } from "../../../store/accessors";
import { SizePicker } from "../../productPage/buy/SizePicker";
import { stickyFooterStyles } from "../../productPage/buy/styles";
import { pageClick } from "../../productPage/reports";
import { buttonLook } from "../buttonLook";
import { styles } from "./styles";
import { useOpenEditor } from "./useOpenEditor";
import { useWish } from "./useWish";

const ENTRY = "MONOGRAM THIS SHIRT";

/** The ways to the editor and to the wishlist, in the middle of the page. */
export function EditBtnMonogram() {
  // The colour is split off because it belongs on the Text: a React Native Text does not inherit
  // it from the view around it. The rest of the look goes to the Touch.
  const { color, ...look } = buttonLook(usePDPState().selectedPdpApp);
  const openEditor = useOpenEditor();
  const { label, isBusy, onWishlistClick } = useWish();
  const enter = () => {
    openEditor();
    pageClick(ADOBE_LINK_NAME.MONOGRAM_THIS_SHIRT);
  };
  return (
    <View style={styles.entries}>
      <Touch onPress={enter} style={[styles.button, look]}>
        <Text style={[styles.buttonText, { color }]}>{ENTRY}</Text>
      </Touch>
      <Touch
        disabled={isBusy}
        onPress={onWishlistClick}
        style={[styles.button, styles.outlined, { borderRadius: look.borderRadius }]}
      >
        <Text style={styles.buttonText}>{label}</Text>
      </Touch>
    </View>
  );
}

export function MonogramStickyFooter() {
  const { selectedPdpApp, pdpData } = usePDPState();
  const { color, ...look } = buttonLook(selectedPdpApp);
  const openEditor = useOpenEditor();
  // The hook inside the condition still runs on each render, since nothing returns before it. Keep
  // it that way when adding another early return.
  if (useMonogramState().isBackLoad) return null;
  // The label puts the struck price into words, as a line through a number is not spoken.
  // `openEditor` is wrapped in an arrow function so that the press event does not arrive as its
  // `imagePosition` and displace the default of 4.
  return (
    <View style={stickyFooterStyles.footerContainer}>
      <SizePicker />
      <Touch
        label={`${ENTRY}, ₹0, was ₹200`}
        disabled={!pdpData.ProductID}
        onPress={() => openEditor()}
        style={[styles.button, stickyFooterStyles.btnAddToBag, styles.footerButton, look]}
      >
        <Text style={[styles.buttonText, styles.small, { color }]}>
          {`${ENTRY}  ₹0  `}
          <Text style={styles.struck}>₹200</Text>
        </Text>
      </Touch>
    </View>
  );
}
