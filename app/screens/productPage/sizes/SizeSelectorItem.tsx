import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { Icon } from "../../../components/Icon";
import { Touch } from "../../../components/Touch";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { isSoldOut, type ProductSize } from "../../../utils/product";
import { sizeText } from "./sizeRules";

type Props = {
  item: ProductSize;
  selectedUserSize: Partial<ProductSize>;
  onSizeClick: (isSoldOut: boolean, size: ProductSize) => void;
  /** The exchange of an order has a look of its own. */
  from?: string;
};

/** One size to choose. A sold-out one can be pressed too, and offers to be told when it is back. */
export function SizeSelectorItem({ item, selectedUserSize, onSizeClick, from }: Props) {
  const { colors, pdp_style } = usePdpTheme();
  const { pdp } = pdp_style;
  const isChosen = item.Name === selectedUserSize.Name;
  const isOut = isSoldOut(item);
  const [box, title] = isChosen
    ? [pdp.sizeItemViewActive, pdp.sizeItemTitleActive]
    : isOut
      ? [pdp.sizeItemViewInactive, pdp.sizeItemTitleInactive]
      : [pdp.sizeItemView, pdp.sizeItemTitle];
  const exchange = isChosen ? styles.exchangeChosen : styles.exchange;
  const text = sizeText(item.Name);
  return (
    <Touch
      role="radio"
      label={isOut ? `${text}, sold out` : text}
      aria-checked={isChosen}
      onPress={() => onSizeClick(isOut, item)}
      style={[
        (from === ROUTE_NAMES.MY_ORDER_EXCHANGE ? exchange : box) as StyleProp<ViewStyle>,
        styles.item,
      ]}
    >
      <Text style={[title, isOut && !isChosen && styles.out]}>{text}</Text>
      {isOut && <Icon name="IC_NOTIFICATION" size={18} color={colors.pdpIcNotify} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  item: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    minWidth: 50,
    minHeight: 45,
    paddingHorizontal: 10,
  },
  // Some packs write it in nearly the colour of the box.
  out: { color: themeColors.textGray2 },
  exchange: {
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.gray1,
  },
  exchangeChosen: {
    padding: 7,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: themeColors.dv_old_gold,
  },
});
