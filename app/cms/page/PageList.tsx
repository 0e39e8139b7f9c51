import { type ReactElement, useRef } from "react";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { Shimmer } from "../../components/loading/Shimmer";
import { ImageBackgroundView } from "../../components/media/ImageView";
import { pageListProps } from "../../platform/pageList";
import { W } from "../../theme/metrics";
import type { AemComponentMap } from "../../utils/cms";
import { type Block, buildWidget, type PageInputs, type PageTable } from "../pageProvider";
import { pageScrolled } from "../pageScroll";

export type BlocksProps<Inputs> = {
  blocks: readonly Block[];
  table: PageTable<Inputs>;
  /** What every builder gets beside its component. */
  inputs: Omit<PageInputs, "component"> & Inputs;
  /** The builders get hidden components too, and decide themselves. */
  buildsHidden?: boolean;
};

type BlockProps<Inputs> = Omit<BlocksProps<Inputs>, "blocks"> & { block: Block; position: number };

/** One component of a page. */
export function PageBlock<Inputs>({ block, position, table, ...page }: BlockProps<Inputs>) {
  const { key: componentKey, component } = block;
  const inputs = { ...page.inputs, component, componentKey, position };
  return buildWidget(table, inputs, page.buildsHidden);
}

export type ListLook = {
  /** They scroll with the page, and show whether or not it has come. */
  header?: ReactElement;
  footer?: ReactElement;
  /** It stands still behind the list. */
  backgroundImage?: string;
  /** A colour that lies over that picture. */
  tint?: string;
  bounces?: boolean;
};

type Props<Inputs> = BlocksProps<Inputs> &
  ListLook & { empty: ReactElement; onRefresh?: () => void };

/** The scrolling part of a page. It draws the blocks as the shopper nears them. */
export function PageList<Inputs>({ blocks, table, inputs, buildsHidden, ...look }: Props<Inputs>) {
  const list = useRef<FlatList>(null);
  const scrollHandler = () => setTimeout(() => list.current?.scrollToEnd(), 500);
  const page = { table, buildsHidden, inputs: { scrollHandler, ...inputs } };
  return (
    <ImageBackgroundView imageSource={look.backgroundImage} style={styles.ground}>
      <FlatList<Block>
        ref={list}
        data={blocks}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => <PageBlock {...page} block={item} position={index} />}
        ListHeaderComponent={look.header}
        ListFooterComponent={look.footer}
        ListEmptyComponent={look.empty}
        initialNumToRender={2}
        {...pageListProps}
        style={{ backgroundColor: look.tint }}
        contentContainerStyle={styles.content}
        bounces={look.bounces}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={pageScrolled}
        scrollEventThrottle={16}
        refreshControl={
          look.onRefresh && <RefreshControl refreshing={false} onRefresh={look.onRefresh} />
        }
      />
    </ImageBackgroundView>
  );
}

/** The picture that a page wants behind it. */
export const backgroundImageOf = (components: AemComponentMap) =>
  Object.entries(components).find(([key]) => key.includes("bg_image"))?.[1].appImage;

export const PageComing = () => (
  <View role="progressbar" aria-label="Loading" style={styles.coming}>
    <Shimmer style={styles.banner} />
    <Shimmer style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  // The page's own colour, on which its texts can be read, shows until the picture has come.
  ground: { flex: 1, backgroundColor: "transparent" },
  // A list without height draws no further blocks, and a brand may leave out the first ones.
  content: { minHeight: 1 },
  coming: { gap: 14 },
  banner: { width: W, height: W * 1.3, borderRadius: 0 },
  line: { width: "60%", height: 24, alignSelf: "center" },
});
