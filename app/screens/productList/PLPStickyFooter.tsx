/*
 * Draws a bar with two buttons and leaves what they do to the callbacks of its parent. The only
 * list state it reads is the number of filters in the query, shown as a badge beside the filter
 * label.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { countFilters } from "./filters";
import { useList } from "./listContext";

type Props = { onLeftPress: () => void; onRightPress: () => void };

/** The bar under a list, which opens the filters and the orders. */
export function PLPStickyFooter({ onLeftPress, onRightPress }: Props) {
  const { fonts, selectedApp } = useBrandTheme();
  // Counted from the query, not from the pending choices, so tapping quick filter chips leaves the
  // number as it is until the choices are applied.
  const count = useList((state) => countFilters(state.query.filters));
  const backgroundColor = selectedApp === "bn" ? themeColors.bn_night_blue : themeColors.black;
  const text = [styles.text, { fontFamily: fonts.font1 }];
  // The badge is tested with count > 0 rather than count alone. A bare 0 would itself be rendered,
  // and React Native throws on text outside a Text element. The left button has flex 1 and takes
  // the width that the line and the right button leave.
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <Touch onPress={onLeftPress} style={[styles.button, styles.filter]}>
        <Icon name="IC_FILTER" size={20} color={themeColors.white} />
        <Text style={text}>{UIStrings.FILTER_BY_SIZE_COLOR_MORE}</Text>
        {count > 0 && (
          <View style={styles.badge}>
            <Text style={[styles.badgeText, { fontFamily: fonts.font2 }]}>{count}</Text>
          </View>
        )}
      </Touch>
      <View style={styles.line} />
      <Touch onPress={onRightPress} style={styles.button}>
        <Icon name="IC_SORT" size={20} color={themeColors.white} />
        <Text style={text}>{UIStrings.SORT}</Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center" },
  button: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 18,
  },
  filter: { flex: 1 },
  text: { fontSize: 13, color: themeColors.white },
  line: { width: 1, height: 24, backgroundColor: themeColors.lightGray5 },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: themeColors.white,
  },
  badgeText: { fontSize: 12, color: themeColors.black },
});
