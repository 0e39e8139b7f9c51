/*
 * Draws a bar with two buttons, one for filters and one for sorting. It keeps no state of its own:
 * the presses and the count come from the caller, which also decides whether the bar shows at all.
 */
import { View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { useFilterStyles } from "../styles";

/**
 * The left press belongs to the filters and the right one to the sort order.
 */
type Props = {
  onLeftPress: () => void;
  onRightPress: () => void;
  /** How many filters are applied. */
  displayFilters: number;
};

/** The bar under a list, which opens the filters and the orders. */
export function PLPStickyFooter({ onLeftPress, onRightPress, displayFilters }: Props) {
  const { styles } = useFilterStyles();
  // The badge is tested with `> 0` because a bare 0 before `&&` would itself be rendered, and
  // React Native doesn't allow loose text outside a text element.
  return (
    <View style={styles.FBContainer}>
      <Touch onPress={onLeftPress} style={styles.FBPHead}>
        <Icon name="IC_FILTER" size={20} color={themeColors.white} />
        <Label style={styles.filterHeading}>{UIStrings.FILTER_BY_SIZE_COLOR_MORE}</Label>
        {displayFilters > 0 && (
          <View style={styles.linearGradient}>
            <Label style={styles.filterCounts}>{displayFilters}</Label>
          </View>
        )}
      </Touch>
      <Touch onPress={onRightPress} hitSlop={14} style={styles.FBPHeadR}>
        <Icon name="IC_SORT" size={20} color={themeColors.white} />
        <Label style={styles.filterHeading}>{UIStrings.SORT}</Label>
      </Touch>
    </View>
  );
}
