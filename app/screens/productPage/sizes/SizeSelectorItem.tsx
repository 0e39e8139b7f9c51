import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ROUTE_NAMES } from "../../../navigation/routes";
import type { BrandThemePack } from "../../../theme/brands";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { isSoldOut, type ProductSize } from "../../../utils/catalogue/product";
import { pdpSizeSelectorStyles } from "./styles";

type Props = {
  item: ProductSize;
  /** Whose look the size takes; that of the product on show when left out. */
  selectedBrand?: Pick<BrandThemePack, "colors" | "pdp_style">;
  selectedUserSize: Partial<ProductSize>;
  onSizeClick: (isSoldOut: boolean, size: ProductSize) => void;
  /** The exchange of an order has a look of its own. */
  from?: string;
};

/** One size to choose. A sold-out one can be pressed too, and offers to be told when it is back. */
export function SizeSelectorItem({
  item,
  selectedBrand,
  selectedUserSize,
  onSizeClick,
  from,
}: Props) {
  const ofProduct = usePdpTheme();
  const { colors, pdp_style } = selectedBrand ?? ofProduct;
  const { pdp } = pdp_style;
  const styles = pdpSizeSelectorStyles(colors);
  const isChosen = item.Name === selectedUserSize.Name;
  const isOut = isSoldOut(item);
  const [box, title] = isChosen
    ? [pdp.sizeItemViewActive, pdp.sizeItemTitleActive]
    : isOut
      ? [pdp.sizeItemViewInactive, pdp.sizeItemTitleInactive]
      : [pdp.sizeItemView, pdp.sizeItemTitle];
  const exchange = isChosen
    ? styles.exchangeSizeListContainerSelected
    : styles.exchangeSizeListContainer;
  const text = showSizeText(item.Name);
  // Some packs write sold-out sizes in nearly the colour of their box.
  const faint = isOut && !isChosen && { color: themeColors.textGray2 };
  return (
    <Touch
      role="radio"
      label={isOut ? `${text}, sold out` : text}
      aria-checked={isChosen}
      onPress={() => onSizeClick(isOut, item)}
      style={[
        (from === ROUTE_NAMES.MY_ORDER_EXCHANGE ? exchange : box) as StyleProp<ViewStyle>,
        styles.itemView,
      ]}
    >
      <Text style={[title, styles.itemText, faint]}>{text}</Text>
      {isOut && (
        <View style={styles.itemIcon}>
          <Icon name="IC_NOTIFICATION" size={18} color={colors.pdpIcNotify} />
        </View>
      )}
    </Touch>
  );
}
