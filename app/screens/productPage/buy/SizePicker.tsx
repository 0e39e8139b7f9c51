/*
 * Lets the shopper choose among the sizes still in stock and writes the choice to the PDP state,
 * from which the field takes its value again. With fewer than two sizes and no loading under way
 * it shows plain text instead.
 */
import { Text, View, type ViewStyle } from "react-native";
import { DropDown } from "../../../components/inputs/DropDown";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { showSizeText, sortFilterDataSize } from "../../../utils/catalogue/facets";
import { isSoldOut } from "../../../utils/catalogue/product";
import { setSelectedUserSize } from "../state/pdpSlice";
import { sizeNamed } from "../state/sizeRules";
import { stickyFooterStyles as styles } from "./styles";

/** The size as a field that opens upwards; one size alone is only named. */
export function SizePicker() {
  const dispatch = useAppDispatch();
  const { productSize, selectedUserSize, pdpSizeLoading, selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.stickyFooter;
  // Counts sold-out sizes too. During loading the drop-down is drawn even for an empty list, but
  // disabled, as it has no options.
  if (productSize.length < 2 && !pdpSizeLoading) {
    // Takes the single size's name, then the selected one's, and last the general word for size.
    const name = showSizeText(productSize[0]?.Name ?? selectedUserSize.Name);
    return (
      <View style={styles.freeSizeContainer}>
        <Label style={look.dropDownPlaceholder}>{name || UIStrings.SIZE}</Label>
      </View>
    );
  }
  // With S in stock, M sold out and a nameless entry, S alone is offered. The value keeps the raw
  // Name for the lookup below, and the label is what shoppers read.
  const options = productSize
    .filter((size) => size.Name && !isSoldOut(size))
    .map(({ Name = "" }) => ({ value: Name, label: showSizeText(Name) }));
  return (
    <DropDown
      data={sortFilterDataSize(options, selectedPdpApp)}
      value={selectedUserSize.Name}
      placeholder={UIStrings.SIZE}
      position="top"
      disabled={options.length === 0}
      onChange={(name) => {
        // The drop-down hands back a name, but the state holds the whole size. A name that finds
        // no size changes nothing.
        const size = sizeNamed(productSize, name);
        if (size) dispatch(setSelectedUserSize(size));
      }}
      style={[
        styles.sizePickerContainer,
        look.sizePickerContainer as ViewStyle,
        !selectedUserSize.Name && styles.noSize,
      ]}
      textStyle={look.dropDownPlaceholder}
      placeholderStyle={look.dropDownPlaceholder}
      renderItem={({ label }, isChosen) => (
        <Text style={[look.dropDownText, isChosen && look.dropDownTextActive]}>{label}</Text>
      )}
      listStyle={styles.pickerContainerStyle}
      activeColor={colors.pdpSizeDropDownActiveColor}
      iconColor={colors.pdpAddToBagTextColor}
    />
  );
}
