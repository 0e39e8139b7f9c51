/*
 * Shows a dialog at the top of the screen with the product's picture and name, a note that it was
 * added, and ways to go on. Whether it is visible is up to the parent: the overlay, the cross and
 * the link to continue shopping call onClose, while the main button calls it and then opens the
 * cart. The brand in the PDP state decides the colours of that button.
 */
import { Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { Overlay } from "../../../components/overlays/Overlay";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { AddToBagPopUpstyles } from "./styles";

/** Where the button hasn't the colours of the brand's pack. */
const BUTTONS: { [K in AnyBrandKey]?: string } = {
  bn: themeColors.bnbag,
  znr: themeColors.primary,
};

/**
 * Nothing here is kept in local state, so the parent must set isvisible to false in onClose, or
 * the popup stays up.
 */
type Props = {
  isvisible: boolean;
  /**
   * Both fields may be missing. Without an imageUri a bag icon takes the picture's place, and
   * without a Name that line is blank.
   */
  productImage?: { imageUri?: string; Name?: string };
  onClose: () => void;
};

/** Says that the product is in the bag, and leads there. */
export function AddToBagPopUp({ isvisible, productImage = {}, onClose }: Props) {
  // The product's brand, which picks the button's colour below.
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  const styles = AddToBagPopUpstyles(colors);
  // Undefined for brands outside BUTTONS. Brand bn gets its own fill with white text; a brand
  // without an entry keeps the sheet's background and has its text in the theme's primary colour.
  const own = selectedPdpApp && BUTTONS[selectedPdpApp];
  // Closes first, so that the popup isn't left open over the cart. Navigation goes through the
  // shared navigationRef, and the component needs no navigation prop.
  const openBag = () => {
    onClose();
    openCartScreen(navigationRef);
  };
  return (
    <Overlay visible={isvisible} onClose={onClose} place="top">
      <View
        role="dialog"
        aria-modal
        aria-label={UIStrings.ADDED_TO_CART}
        style={styles.popupContainer}
      >
        <View style={styles.content}>
          <View style={styles.image}>
            {productImage.imageUri ? (
              <Picture source={productImage.imageUri} fit="contain" style={styles.picture} />
            ) : (
              <Icon name="IC_BAG" size={40} color={themeColors.textGray2} />
            )}
          </View>
          <View style={styles.textContainer}>
            <Text style={styles.productName}>{productImage.Name}</Text>
            <View style={styles.addedTextContainer}>
              <Icon name="IC_TICK" size={14} color={themeColors.greenshade} />
              <Text style={styles.addedText}>{UIStrings.ADDED_TO_CART}</Text>
            </View>
            <ButtonHighlight
              label={UIStrings.VIEW_CART}
              onPress={openBag}
              style={[styles.button, own && { backgroundColor: own }]}
              textStyle={[styles.buttonText, { color: own ? themeColors.white : colors.primary }]}
            />
            <Touch onPress={onClose} style={styles.buttonContainer}>
              <Text style={styles.continueShopping}>
                {UIStrings.CONTINUE_SHOPPING_POPUP}
                <Text style={styles.continueShoping}>{" >"}</Text>
              </Text>
            </Touch>
          </View>
        </View>
        <IconButton
          icon="IC_CROSS"
          label="Close"
          size={12}
          onPress={onClose}
          style={styles.closeiconContainer}
        />
      </View>
    </Overlay>
  );
}
