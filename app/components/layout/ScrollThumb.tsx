import { useState, useSyncExternalStore } from "react";
import type { ScrollViewProps, StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { themeColors } from "../../theme/palette";

/** Kept outside React's state, so that scrolling draws the thumb again and not the list. */
function createRail() {
  let place = { visible: 0, content: 0, offset: 0 };
  const listeners = new Set<() => void>();
  return {
    get: () => place,
    set(change: Partial<typeof place>) {
      place = { ...place, ...change };
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/**
 * Tells where a horizontal list is: `const [rail, railProps] = useRail()`, then `<FlatList horizontal {...railProps} />`
 * and `<ScrollThumb rail={rail} />`.
 */
export function useRail() {
  const [rail] = useState(createRail);
  const props = {
    scrollEventThrottle: 32,
    // In a browser, a hidden list tells a width of 0. The last one is kept for when it shows again.
    onLayout: ({ nativeEvent: { layout } }) => layout.width && rail.set({ visible: layout.width }),
    onContentSizeChange: (content) => content && rail.set({ content }),
    onScroll: ({ nativeEvent }) => rail.set({ offset: nativeEvent.contentOffset.x }),
  } satisfies ScrollViewProps;
  return [rail, props] as const;
}

type Props = {
  rail: ReturnType<typeof createRail>;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
};

/** The bar under a list that shows which part of it is in view. There is none when all of it is. */
export function ScrollThumb({ rail, style, thumbStyle }: Props) {
  const { visible, content, offset } = useSyncExternalStore(rail.subscribe, rail.get);
  if (content <= visible) return null;
  const share = visible / content;
  const start = Math.min(Math.max(offset / content, 0), 1 - share);
  return (
    <View aria-hidden style={[{ height: 2, backgroundColor: themeColors.lightGray2 }, style]}>
      <View
        style={[
          { height: "100%", backgroundColor: themeColors.black },
          thumbStyle,
          { width: `${share * 100}%`, marginStart: `${start * 100}%` },
        ]}
      />
    </View>
  );
}
