import type { ReactNode } from "react";
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Touch } from "../../components/Touch";
import type { AemItem } from "../../utils/cms";
import { nameOf } from "../press";

type Props<Item extends AemItem> = {
  items: readonly Item[];
  /** In a row that scrolls sideways, in rows of as many as `columns`, or one below the other. */
  layout?: "rail" | "grid" | "stack";
  columns?: number;
  /** Of the whole list; in a rail, of what scrolls. */
  style?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
  /** How a rail scrolls, when not freely. */
  scroll?: ScrollViewProps | false;
  onPress?: (item: Item, index: number) => void;
  /** What a tile shows: its picture, texts. */
  children: (item: Item, index: number) => ReactNode;
};

/** Linked pictures: categories, occasions, stories, deals. */
export function TileList<Item extends AemItem>({
  items,
  layout = "rail",
  columns = 2,
  style,
  tileStyle,
  scroll,
  onPress,
  children,
}: Props<Item>) {
  const column = layout === "grid" && { width: `${100 / columns}%` as const };
  const tiles = items.map((item, index) => (
    <Touch
      // biome-ignore lint/suspicious/noArrayIndexKey: the CMS gives its items no ids, and their order stands
      key={index}
      role="link"
      label={nameOf(item)}
      disabled={!onPress}
      onPress={() => onPress?.(item, index)}
      style={[column, tileStyle]}
    >
      {children(item, index)}
    </Touch>
  ));
  if (layout !== "rail")
    return <View style={[layout === "grid" && styles.grid, style]}>{tiles}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={style}
      {...scroll}
    >
      {tiles}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: "row", flexWrap: "wrap" } });
