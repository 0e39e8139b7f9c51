/*
 * Opens a bottom sheet with the size selector and a button to confirm. The chosen size lives in
 * the PDP state, and the sheet itself remembers just whether confirming was tried without one.
 * There are two ways out with a size: the button, which calls onConfirm with no argument, and the
 * selector's own callback, which passes a size along. Both close the sheet before going on.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { Label } from "../../../components/texts/Label";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { isSoldOut, type ProductSize } from "../../../utils/catalogue/product";
import { usePage } from "../page";
import { PDPSizeSelector } from "../sizes/PDPSizeSelector";
import { sizeSelectorModalStyle as styles } from "../sizes/styles";
import { useCloseOnLeave } from "../useCloseOnLeave";

type ConfirmProps = { label: string; isChosen: boolean; onPress: () => void };

/**
 * Looks inactive without a size but is never disabled, because the press must still reach the
 * parent for the missing size to be pointed out. Norquay dims the text; other brands dim the whole
 * button.
 */
function ConfirmButton({ label, isChosen, onPress }: ConfirmProps) {
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const { btnBuyNow, btnBuyNowText } = pdp_style.stickyFooter;
  const dim = styles.buttonDisable(isChosen);
  return selectedPdpApp === BrandConstants.BRAND_KEY_NORQUAY ? (
    <ButtonHighlight
      label={label}
      onPress={onPress}
      style={[styles.btnBuyNow, styles.nqBtnBgColor]}
      textStyle={[btnBuyNowText, styles.btnTxt, dim]}
      underlayColor={themeColors.nq_red}
      underlayTextColor={themeColors.textWhite}
    />
  ) : (
    <Touch onPress={onPress} style={[btnBuyNow as ViewStyle, styles.btnBuyNow, dim]}>
      <Gradient colors={colors.pdpBuyNowGradient} angle={285} style={StyleSheet.absoluteFill} />
      <Label style={[btnBuyNowText, styles.btnTxt]}>{label}</Label>
    </Touch>
  );
}

/**
 * The parent owns isVisible and has to clear it in onClose.
 */
type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** What the size is needed for. With "choose", a missing one is pointed out only after DONE is pressed. */
  purpose: "add" | "buyNow" | "choose";
  /** The chosen size is in the bag already. */
  isCartAddded?: boolean;
  /** Goes on with the chosen size, or with the one that the size guide hands over. */
  onConfirm?: (size?: ProductSize) => void;
};

/** Asks for the size without which nothing can be bought. */
export function SizeSelectorModal({ isVisible, onClose, purpose, isCartAddded, onConfirm }: Props) {
  const { _onAddtoBag } = usePage();
  const { selectedUserSize, productSize } = usePDPState();
  // Matters for "choose" alone, since the other purposes ask for the error from the start.
  const [wasTried, setTried] = useState(false);
  // A size counts as chosen by its ID, so a name without an ID isn't enough.
  const isChosen = !!selectedUserSize.ID;
  // Every way of closing goes through here, so that the next opening doesn't begin with an old
  // error.
  const close = () => {
    setTried(false);
    onClose();
  };
  useCloseOnLeave(close);
  // Without a size the sheet stays open and onConfirm isn't called. With one, no argument is
  // needed, as the size is already in the PDP state.
  const handleAddAndBuy = () => {
    if (!isChosen) return setTried(true);
    close();
    onConfirm?.();
  };
  // Indexed by purpose; isCartAddded changes the label for "add" and nothing else in the sheet.
  const labels = {
    add: isCartAddded ? UIStrings.GO_TO_BAG : UIStrings.ADD_TO_BAG,
    buyNow: UIStrings.BUY_NOW,
    choose: UIStrings.DONE,
  };
  const header = (
    <View aria-label={UIStrings.SIZE_SELECT} style={styles.closeContainer}>
      <IconButton icon="IC_CROSS" label="Close" area={50} onPress={close} />
    </View>
  );
  // The button is left out when every size is sold out, and for an empty list as well, because
  // every() is true of an empty array.
  return (
    <BottomSheet
      visible={isVisible}
      onClose={close}
      header={header}
      dim={0.7}
      style={styles.customeModalContent}
    >
      <ScrollView>
        <PDPSizeSelector
          isShowSizeError={purpose !== "choose" || wasTried}
          isShowPrice
          _onAddtoBag={(size) => {
            // A size handed over here goes to onConfirm for "buyNow", and to the page's
            // _onAddtoBag for both "add" and "choose".
            close();
            (purpose === "buyNow" ? onConfirm : _onAddtoBag)?.(size);
          }}
        />
      </ScrollView>
      {!productSize.every(isSoldOut) && (
        <View style={styles.buttonContainer}>
          <ConfirmButton label={labels[purpose]} isChosen={isChosen} onPress={handleAddAndBuy} />
        </View>
      )}
    </BottomSheet>
  );
}
