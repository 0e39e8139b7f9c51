import type { ReactNode, Ref } from "react";
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import type { AemItem } from "../../../utils/cms";
import { spokenName } from "../../press";

export type TileListProps<Item extends AemItem> = {
  items: readonly Item[];
  /** In a row that scrolls sideways, in rows of as many as `columns`, or one below the other. */
  layout?: "rail" | "grid" | "stack";
  columns?: number;
  /** Of the whole list; in a rail, of what scrolls. */
  style?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle> | ((item: Item, index: number) => StyleProp<ViewStyle>);
  /** How a rail scrolls, when not freely. */
  scroll?: (ScrollViewProps & { ref?: Ref<ScrollView> }) | false;
  /** Which items get a tile. Those left out still count. */
  shows?: (item: Item) => boolean;
  onPress?: (item: Item, index: number) => void;
  /** The texts on a tile. Screen readers say them after its name. */
  fields?: readonly string[];
  /** What a tile shows: its picture, texts. */
  children: (item: Item, index: number) => ReactNode;
  /** What belongs to a tile but not to its link: texts that take no press, buttons of their own. */
  outside?: (item: Item, index: number) => ReactNode;
  /** Not for a tile that can't be pressed, or of which all stands outside. */
  hasLink?: (item: Item) => boolean;
};

/** Linked pictures: categories, occasions, stories, deals. */
export function TileList<Item extends AemItem>({
  items,
  layout = "rail",
  columns = 2,
  style,
  tileStyle,
  scroll,
  shows = () => true,
  onPress,
  fields,
  children,
  outside,
  hasLink = () => true,
}: TileListProps<Item>) {
  const column = layout === "grid" && { width: `${100 / columns}%` as const };
  const tile = (item: Item, index: number) => {
    const box = [column, typeof tileStyle === "function" ? tileStyle(item, index) : tileStyle];
    const link = (
      <Touch
        key={index}
        role="link"
        label={spokenName(item, fields)}
        disabled={!onPress || !hasLink(item)}
        onPress={() => onPress?.(item, index)}
        style={outside ? styles.link : box}
      >
        {children(item, index)}
      </Touch>
    );
    if (!outside) return link;
    return (
      <View key={index} style={box}>
        {hasLink(item) && link}
        {outside(item, index)}
      </View>
    );
  };
  // In a grid, what is left out leaves its place empty at the end of its row.
  const rowOf = (index: number) => Math.floor(index / columns);
  const places = items.map((item, index) => ({ item, index, isShown: shows(item) }));
  if (column) places.sort((a, b) => rowOf(a.index) - rowOf(b.index) || +b.isShown - +a.isShown);
  const tiles = places.map(({ item, index, isShown }) =>
    isShown ? tile(item, index) : column && <View key={index} style={column} />,
  );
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

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  link: { alignSelf: "stretch" },
});
