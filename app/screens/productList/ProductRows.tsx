import { FlashList, type FlashListRef } from "@shopify/flash-list";
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import type { CategoryBanner } from "../../api/productLists";
import { themeColors } from "../../theme/palette";
import { BottomToTopArrow } from "./BottomToTopArrow";
import { useList, useListPage } from "./listContext";
import { PageBreakers } from "./PageBreakers";
import { PLPQuickFilter } from "./PLPQuickFilter";
import { GAP, ProductCard } from "./ProductCard";
import { buildRows, type Row } from "./rows";

/** The arrow shows once the list is scrolled this far. */
const FAR = 150;
/** Browsers don't say when scrolling ends; a pause this long does. */
const PAUSE = 100;

type ArrowHandle = { scrolled: (offset: number) => void };

/** Keeps to itself how the list scrolls, so that the list isn't drawn anew for it. */
function ScrollArrow({ ref, onPress }: { ref: Ref<ArrowHandle>; onPress: () => void }) {
  const [isScrolling, setIsScrolling] = useState(false);
  const [isFar, setIsFar] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  useImperativeHandle(ref, () => ({
    scrolled(offset) {
      clearTimeout(pause.current);
      pause.current = setTimeout(() => setIsScrolling(false), PAUSE);
      setIsScrolling(true);
      setIsFar(offset > FAR);
    },
  }));
  return isFar && <BottomToTopArrow isScrolling={isScrolling} onPress={onPress} />;
}

/**
 * In a browser a list that another page covers has no height: it forgets how far it was scrolled, and takes itself
 * for read to its end. This remembers the row at the top, and returns to it once the rows are back.
 */
function usePlace(list: RefObject<FlashListRef<Row> | null>) {
  const height = useRef(0);
  const place = useRef({ index: 0, viewOffset: 0 });
  const lost = useRef<typeof place.current>(undefined);
  return {
    isShown: () => height.current > 0,
    scrolled(offset: number) {
      const index = list.current?.getFirstVisibleIndex() ?? 0;
      const top = list.current?.getLayout(index)?.y ?? 0;
      place.current = { index, viewOffset: offset - top };
    },
    resized({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
      if (!height.current) lost.current = place.current;
    },
    contentResized(_: number, length: number) {
      if (!lost.current || !height.current || length <= height.current) return;
      list.current?.scrollToIndex({ ...lost.current, animated: false });
      lost.current = undefined;
    },
  };
}

/** The footer moves on with each page; all other rows keep their place. */
const keyOf = ({ type }: Row, index: number) => (type === "footer" ? type : `${type}_${index}`);

type Props = {
  header: ReactNode;
  footer?: ReactNode;
  banners?: readonly CategoryBanner[];
  hasQuickFilters?: boolean;
};

/** The products of a list, two in a row, with all that stands between them. */
export function ProductRows({ header, footer, banners, hasQuickFilters }: Props) {
  const { list } = useListPage();
  const hits = useList((state) => state.hits);
  const scroller = useRef<FlashListRef<Row>>(null);
  const arrow = useRef<ArrowHandle>(null);
  const place = usePlace(scroller);
  const renderItem = ({ item }: { item: Row }) => {
    switch (item.type) {
      case "header":
        return <>{header}</>;
      case "footer":
        return (
          <>
            <PageOnItsWay />
            {footer}
          </>
        );
      case "quick_filter":
        return <PLPQuickFilter />;
      case "page_breaker":
        return <PageBreakers breakerData={item.banner} />;
      case "product":
        return <Pair hits={item.hits} first={item.first} />;
    }
  };
  return (
    <View style={styles.list} onLayout={place.resized}>
      <FlashList
        ref={scroller}
        data={buildRows(hits, banners, hasQuickFilters)}
        renderItem={renderItem}
        getItemType={({ type }) => type}
        keyExtractor={keyOf}
        onEndReached={() => place.isShown() && list.more()}
        onContentSizeChange={place.contentResized}
        onEndReachedThreshold={3}
        onScroll={({ nativeEvent }) => {
          if (!place.isShown()) return;
          place.scrolled(nativeEvent.contentOffset.y);
          arrow.current?.scrolled(nativeEvent.contentOffset.y);
        }}
        scrollEventThrottle={32}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
      <ScrollArrow
        ref={arrow}
        onPress={() => scroller.current?.scrollToOffset({ offset: 0, animated: false })}
      />
    </View>
  );
}

function PageOnItsWay() {
  const isPaging = useList((state) => state.isPaging);
  return isPaging && <ActivityIndicator color={themeColors.black} style={styles.wait} />;
}

const Pair = ({ hits, first }: Pick<Extract<Row, { type: "product" }>, "hits" | "first">) => (
  <View style={styles.pair}>
    {hits.map((hit, at) => (
      // The cards of a row stay and show other products.
      // biome-ignore lint/suspicious/noArrayIndexKey: see above
      <ProductCard key={at} hit={hit} index={first + at} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  pair: { flexDirection: "row", gap: 2 * GAP },
  wait: { paddingVertical: 20 },
});
