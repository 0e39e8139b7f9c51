import { type ReactNode, useEffect, useRef } from "react";
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Label } from "../texts/Label";

type Props = {
  tabs: readonly string[];
  /** The tab that shows. Its owner keeps it. */
  index: number;
  onChange: (index: number, label: string) => void;
  disabled?: boolean;
  /** Of the row. */
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  /** The bar under the tab that shows. */
  markerStyle?: StyleProp<ViewStyle>;
  /** Lies in the bar. */
  marker?: ReactNode;
};

/** A row of tabs that scrolls when they don't fit. A tab without a text leaves out only itself. */
export function TabStrip({
  tabs,
  index,
  onChange,
  disabled,
  style,
  tabStyle,
  activeTabStyle,
  textStyle,
  activeTextStyle,
  markerStyle,
  marker,
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const starts = useRef<number[]>([]);
  useEffect(() => {
    // The tab before it stays in view, so that one sees that there is one.
    scroller.current?.scrollTo({ x: (starts.current[index - 1] ?? 0) - 10, animated: true });
  }, [index]);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, style]}
    >
      {[...tabs.entries()].map(([at, label]) => {
        const isActive = at === index;
        return (
          label.trim() && (
            <Touch
              key={at}
              role="tab"
              aria-selected={isActive}
              onLayout={({ nativeEvent }) => {
                starts.current[at] = nativeEvent.layout.x;
              }}
              disabled={disabled}
              onPress={() => onChange(at, label)}
              style={[styles.tab, tabStyle, isActive && activeTabStyle]}
            >
              <Label style={[textStyle, isActive && activeTextStyle]}>{label}</Label>
              {isActive && <View style={[styles.marker, markerStyle]}>{marker}</View>}
            </Touch>
          )
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { flexDirection: "row", minWidth: "100%" },
  tab: { minHeight: 44, justifyContent: "center", paddingHorizontal: 12 },
  marker: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    height: 2,
    backgroundColor: themeColors.black,
  },
});
