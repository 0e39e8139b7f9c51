import { NavigationContext } from "@react-navigation/native";
import {
  type ReactNode,
  type Ref,
  useContext,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isReadOut } from "../../platform/screenReader";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { useRest } from "./useRest";

export type PagerHandle = { next: () => void; previous: () => void; goTo: (index: number) => void };

type Props<Item> = {
  ref?: Ref<PagerHandle>;
  data: readonly Item[];
  /** `isShown`: this page is the one in view, so that a video in another one can rest. `isCopy`: it closes the loop. */
  renderItem: (item: Item, index: number, isShown: boolean, isCopy: boolean) => ReactNode;
  /** Of a page. */
  width?: number;
  startIndex?: number;
  /** Behind the last page comes the first. */
  loop?: boolean;
  /** Milliseconds until the next page comes by itself. It rests while held or read out, and while the screen is hidden. */
  autoPlay?: number;
  onIndexChange?: (index: number) => void;
  showDots?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  /** Of the row of dots. */
  dotsStyle?: StyleProp<ViewStyle>;
  showArrows?: boolean;
  /** Pages can't be swiped, only turned by the arrows. At the first and the last page one of them is disabled. */
  arrowsOnly?: boolean;
  arrowColor?: string;
  /** Of the arrow's icon. */
  arrowSize?: number;
  previousStyle?: StyleProp<ViewStyle>;
  nextStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Pages side by side, of which one is in view. */
export function Pager<Item>({
  ref,
  data,
  renderItem,
  width = W,
  startIndex = 0,
  loop = false,
  autoPlay = 0,
  onIndexChange,
  showDots = true,
  dotStyle,
  activeDotStyle,
  dotsStyle,
  arrowsOnly = false,
  showArrows = arrowsOnly,
  arrowColor = themeColors.black,
  arrowSize,
  previousStyle,
  nextStyle,
  style,
}: Props<Item>) {
  const count = data.length;
  const loops = loop && count > 1;
  // A copy of the last page lies before the first, and one of the first behind the last.
  const lead = loops ? 1 : 0;
  const pages = loops ? [count - 1, ...data.keys(), 0] : [...data.keys()];

  const navigation = useContext(NavigationContext);
  const frame = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const place = useRef(startIndex + lead);
  const [index, setIndex] = useState(startIndex);
  // The page in view is drawn first, the others once it stands.
  const hasOthers = useDeferredValue(true, false);

  const scroll = (page: number, animated: boolean) => {
    place.current = page;
    scroller.current?.scrollTo({ x: page * width, animated });
  };
  const { isHeld, scrollProps } = useRest((x, isLost) => {
    const page = Math.round(x / width);
    const shown = pages[page] ?? 0;
    if (loops && page !== shown + lead) scroll(shown + lead, false);
    else if (isLost) scroll(page, true);
    else place.current = page;
    if (shown === index) return;
    setIndex(shown);
    onIndexChange?.(shown);
  });
  const step = (by: number) => {
    const page = place.current + by;
    if (page >= 0 && page < pages.length) scroll(page, true);
  };
  const advance = useEffectEvent(() => {
    if (isHeld.current || isReadOut(frame.current) || navigation?.isFocused() === false) return;
    if (place.current + 1 < pages.length) step(1);
    else scroll(0, true);
  });
  const start = useEffectEvent(() => scroll(place.current, false));

  useImperativeHandle(ref, () => ({
    next: () => step(1),
    previous: () => step(-1),
    goTo: (target) => scroll(target + lead, true),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page turned by hand stays its whole time too
  useEffect(() => {
    if (!autoPlay || count < 2) return;
    const timer = setInterval(() => advance(), autoPlay);
    return () => clearInterval(timer);
  }, [autoPlay, count, index]);

  const restsAt = (end: number) => arrowsOnly && !loops && index === end;
  return (
    <View ref={frame} style={[{ width }, style]}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={count > 1 && !arrowsOnly}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => start()}
        {...scrollProps}
        style={{ width }}
      >
        {[...pages.entries()].map(([page, item]) => {
          const isCopy = page !== item + lead;
          return (
            <View key={page} aria-hidden={isCopy} style={{ width }}>
              {(hasOthers || page === startIndex + lead) &&
                renderItem(data[item] as Item, item, item === index, isCopy)}
            </View>
          );
        })}
      </ScrollView>
      {showArrows && (count > 1 || arrowsOnly) && (
        <View style={styles.arrows}>
          <IconButton
            icon="IC_PREVIOUS_LARGE"
            label="Previous"
            size={arrowSize}
            color={arrowColor}
            disabled={restsAt(0)}
            onPress={() => step(-1)}
            style={[styles.arrow, { left: 8 }, previousStyle, restsAt(0) && styles.resting]}
          />
          <IconButton
            icon="IC_NEXT_LARGE"
            label="Next"
            size={arrowSize}
            color={arrowColor}
            disabled={restsAt(count - 1)}
            onPress={() => step(1)}
            style={[styles.arrow, { right: 8 }, nextStyle, restsAt(count - 1) && styles.resting]}
          />
        </View>
      )}
      {showDots && count > 1 && (
        <View
          accessible
          role="img"
          aria-label={`Page ${index + 1} of ${count}`}
          style={[styles.dots, dotsStyle]}
        >
          {[...data.keys()].map((at) => (
            <View
              key={at}
              style={[styles.dot, dotStyle, at === index && [styles.activeDot, activeDotStyle]]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  arrows: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  arrow: { backgroundColor: themeColors.whiteTransparent, borderRadius: 22 },
  resting: { opacity: 0.7 },
  dots: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 8,
    paddingVertical: 10,
    pointerEvents: "none",
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColors.grey },
  activeDot: { backgroundColor: themeColors.black },
});
