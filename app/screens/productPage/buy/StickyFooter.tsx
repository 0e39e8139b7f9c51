import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { DropDown } from "../../../components/DropDown";
import { UIStrings } from "../../../config/uiStrings";
import { openCartScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { isSoldOut, type ProductSize, shopOf } from "../../../utils/product";
import { NotifySizeModal } from "../notify/NotifySizeModal";
import { usePage } from "../page";
import { setSelectedUserSize } from "../pdpSlice";
import { addToCartAnalytic } from "../reports";
import { sizeNamed, sizeText } from "../sizes/sizeRules";
import { BuyButton } from "./BuyButton";
import { SizeSelectorModal } from "./SizeSelectorModal";
import { useIsInBag } from "./useIsInBag";

/** A second press so soon was none. */
const BURST = 3000;
/** Whoever has been to the bag may want another piece. */
const SEEN = 2000;

/** The size as a field that opens upwards; one size alone is only named. */
function SizePicker() {
  const dispatch = useAppDispatch();
  const { productSize, selectedUserSize, pdpSizeLoading } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.stickyFooter;
  if (productSize.length < 2 && !pdpSizeLoading) {
    const name = sizeText(productSize[0]?.Name ?? selectedUserSize.Name);
    return <Text style={[look.dropDownPlaceholder, styles.only]}>{name || UIStrings.SIZE}</Text>;
  }
  const options = productSize
    .filter((size) => size.Name && !isSoldOut(size))
    .map(({ Name = "" }) => ({ value: Name, label: sizeText(Name) }));
  return (
    <DropDown
      data={options}
      value={selectedUserSize.Name}
      placeholder={UIStrings.SIZE}
      position="top"
      disabled={options.length === 0}
      onChange={(name) => {
        const size = sizeNamed(productSize, name);
        if (size) dispatch(setSelectedUserSize(size));
      }}
      style={[look.sizePickerContainer as ViewStyle, styles.picker]}
      textStyle={look.dropDownPlaceholder}
      placeholderStyle={look.dropDownPlaceholder}
      activeColor={colors.pdpSizeDropDownActiveColor}
      iconColor={colors.pdpAddToBagTextColor}
    />
  );
}

/** The bar from which the product is bought. */
export function StickyFooter({ isBusy }: { isBusy: boolean }) {
  const { product, addToBag } = usePage();
  const { productSize, selectedUserSize } = usePDPState();
  const [open, setOpen] = useState<"sizes" | "notify">();
  // What is in the bag counts until the shopper has looked there.
  const [seen, setSeen] = useState<string>();
  const isInBag =
    useIsInBag(product.ProductID, selectedUserSize.Name) && seen !== selectedUserSize.Name;
  const last = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const buy = () => {
    if (Date.now() - last.current < BURST) return;
    last.current = Date.now();
    if (isInBag) {
      openCartScreen(navigationRef);
      timer.current = setTimeout(() => setSeen(selectedUserSize.Name), SEEN);
    } else {
      addToBag(selectedUserSize as ProductSize);
    }
  };
  const isChosen = !!selectedUserSize.ID;
  const isOut =
    productSize.length > 0 && (isChosen ? [selectedUserSize] : productSize).every(isSoldOut);
  const press = () => {
    addToCartAnalytic(product);
    if (!isChosen) setOpen("sizes");
    else if (isOut) setOpen("notify");
    else buy();
  };
  const label = isInBag ? UIStrings.GO_TO_BAG : isOut ? UIStrings.NOTIFY_ME : UIStrings.ADD_TO_BAG;
  return (
    <View style={styles.bar}>
      <SizePicker />
      <View style={styles.buttons}>
        <BuyButton
          label={label}
          isFilled={isInBag}
          disabled={isBusy || productSize.length === 0}
          onPress={press}
        />
        {isBusy && <ActivityIndicator style={StyleSheet.absoluteFill} color={themeColors.black} />}
      </View>
      <SizeSelectorModal
        isVisible={open === "sizes"}
        onClose={() => setOpen(undefined)}
        label={label}
        onConfirm={buy}
      />
      <NotifySizeModal
        visibility={open === "notify"}
        onChangeVisibility={() => setOpen(undefined)}
        productId={product.ProductID}
        attributeId={selectedUserSize.ID}
        shopId={shopOf(product)}
        size={selectedUserSize.Name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: themeColors.lightGray2,
    backgroundColor: themeColors.white,
    boxShadow: "0px -2px 6px rgba(0, 0, 0, 0.08)",
  },
  picker: { flex: 0.4, borderWidth: 1 },
  only: { flex: 0.4, textAlign: "center" },
  buttons: { flex: 1 },
});
