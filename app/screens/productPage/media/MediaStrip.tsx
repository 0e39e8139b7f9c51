import { type ReactNode, useEffectEvent, useRef } from "react";
import { ScrollView, View } from "react-native";
import { useRest } from "../../../components/layout/useRest";

type Props<Item> = {
  data: readonly Item[];
  /** The same for all items, so that none has to be measured. */
  itemStyle: { width: number; height: number; marginEnd: number };
  /** `isCopy`: it only closes the loop. */
  renderItem: (item: Item, index: number, isCopy: boolean) => ReactNode;
  /** The strip moved on to another item. */
  onTurn?: () => void;
};

/** Items side by side without an end; the next one shows at the edge. */
export function MediaStrip<Item>({ data, itemStyle, renderItem, onTurn }: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  const count = data.length;
  const step = itemStyle.width + itemStyle.marginEnd;
  // A fast hand turns many items before the strip can move back to the middle copy.
  const copies = count > 1 ? 3 : 1;
  const middle = count > 1 ? count : 0;
  const shown = useRef(0);

  const jump = (index: number) => {
    shown.current = index;
    scroller.current?.scrollTo({ x: (middle + index) * step, animated: false });
  };
  const start = useEffectEvent(() => jump(shown.current < count ? shown.current : 0));
  const { scrollProps } = useRest((x, isLost) => {
    const at = Math.round(x / step);
    const index = at % count;
    if (index !== shown.current) onTurn?.();
    if (at !== middle + index || isLost) jump(index);
    else shown.current = index;
  });

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      snapToInterval={step}
      decelerationRate="fast"
      disableIntervalMomentum
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: middle * step, y: 0 }}
      onContentSizeChange={() => start()}
      {...scrollProps}
      style={{ height: itemStyle.height }}
    >
      {Array.from({ length: copies * count }, (_, at) => {
        const index = at % count;
        const isCopy = at !== middle + index;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
          <View key={at} aria-hidden={isCopy} style={itemStyle}>
            {renderItem(data[index] as Item, index, isCopy)}
          </View>
        );
      })}
    </ScrollView>
  );
}
