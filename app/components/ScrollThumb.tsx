import { useState } from "react";
import type { ScrollViewProps, StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { themeColors } from "../theme/palette";

type Rail = { visible: number; content: number; offset: number };

/**
 * Tells where a horizontal list is: `const [rail, railProps] = useRail()`, then `<FlatList horizontal {...railProps} />`
 * and `<ScrollThumb rail={rail} />`.
 */
export function useRail() {
  const [rail, setRail] = useState<Rail>({ visible: 0, content: 0, offset: 0 });
  const set = (change: Partial<Rail>) => setRail((before) => ({ ...before, ...change }));
  const props = {
    scrollEventThrottle: 32,
    onLayout: ({ nativeEvent }) => set({ visible: nativeEvent.layout.width }),
    onContentSizeChange: (content) => set({ content }),
    onScroll: ({ nativeEvent }) => set({ offset: nativeEvent.contentOffset.x }),
  } satisfies ScrollViewProps;
  return [rail, props] as const;
}

type Props = {
  rail: Rail;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
};

/** The bar under a list that shows which part of it is in view. There is none when all of it is. */
export function ScrollThumb({ rail: { visible, content, offset }, style, thumbStyle }: Props) {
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
