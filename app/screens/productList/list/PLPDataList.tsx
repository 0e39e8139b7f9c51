import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { type ComponentType, type ReactNode, type RefObject, useRef } from "react";
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import type { CategoryBanner } from "../../../api/productLists";
import { Boundary } from "../../../components/loading/lazyWidget";
import { RetryLine } from "../../../components/loading/RetryLine";
import { DATA_TYPE } from "../../../config/plpConstants";
import { themeColors } from "../../../theme/palette";
import { PLPQuickFilter } from "../filters/PLPQuickFilter";
import { useList, useListPage } from "../listContext";
import { type ArrowHandle, BottomToTopArrow } from "./BottomToTopArrow";
import { NQProductBanner } from "./NQProductBanner";
import { PageBreakers } from "./PageBreakers";
import type { CardProps } from "./ProductCard";
import { buildDataList, type Row } from "./rows";

/**
 * In a browser a list that another page covers has no height: it forgets how far it was scrolled, and FlashList 2.0
 * reports that its end is reached. This remembers the row at the top, and returns to it once the rows are back.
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
const keyOf = ({ type }: Row, index: number) =>
  type === DATA_TYPE.FOOTER ? type : `${type}_${index}`;

type Props = {
  header: ReactNode;
  footer?: ReactNode;
  banners?: readonly CategoryBanner[];
  hasQuickFilters?: boolean;
  /** What a product looks like. */
  Card?: ComponentType<CardProps>;
};

/** The products of a list, two in a row, with all that stands between them. */
export function PLPDataList({
  header,
  footer,
  banners,
  hasQuickFilters,
  Card = NQProductBanner,
}: Props) {
  const { list } = useListPage();
  const productList = useList((state) => state.productList);
  const scroller = useRef<FlashListRef<Row>>(null);
  const arrow = useRef<ArrowHandle>(null);
  const place = usePlace(scroller);
  const renderItem = ({ item, index }: { item: Row; index: number }) => {
    switch (item.type) {
      case DATA_TYPE.HEADER:
        return <>{header}</>;
      case DATA_TYPE.FOOTER:
        return (
          <>
            <NextPage />
            <Boundary name="footer">{footer}</Boundary>
          </>
        );
      case DATA_TYPE.QUICK_FILTER:
        return <PLPQuickFilter />;
      case DATA_TYPE.PAGE_BREAKER:
        return <PageBreakers breakerData={item.data} />;
      case DATA_TYPE.PRODUCTS:
        return (
          <View style={styles.pair}>
            {item.data.map((hit, at) => (
              // The cards of a row stay and show other products.
              // biome-ignore lint/suspicious/noArrayIndexKey: see above
              <Card key={at} hit={hit} index={item.first + at} row={index} />
            ))}
          </View>
        );
    }
  };
  return (
    <View style={styles.list} onLayout={place.resized}>
      <FlashList
        ref={scroller}
        data={buildDataList(productList, banners, hasQuickFilters)}
        renderItem={renderItem}
        getItemType={({ type }) => type}
        keyExtractor={keyOf}
        onEndReached={() => {
          if (place.isShown() && list.getState().paging === "idle") list.more();
        }}
        onContentSizeChange={place.contentResized}
        onEndReachedThreshold={3}
        onScroll={({ nativeEvent }) => {
          if (!place.isShown()) return;
          place.scrolled(nativeEvent.contentOffset.y);
          arrow.current?.setScrollPosition(nativeEvent.contentOffset.y);
        }}
        scrollEventThrottle={32}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
      <BottomToTopArrow
        ref={arrow}
        scrollToTop={() => scroller.current?.scrollToOffset({ offset: 0, animated: false })}
      />
    </View>
  );
}

function NextPage() {
  const { list } = useListPage();
  const paging = useList((state) => state.paging);
  if (paging === "failed") {
    return (
      <View style={styles.retry}>
        <RetryLine onRetry={list.more} />
      </View>
    );
  }
  return (
    paging === "loading" && <ActivityIndicator color={themeColors.black} style={styles.wait} />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  pair: { flexDirection: "row" },
  wait: { paddingVertical: 20 },
  // The arrow lies over the end of the list.
  retry: { paddingBottom: 60 },
});
