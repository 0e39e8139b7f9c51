/*
 * Draws the reels as a vertical list of full-height pages and keeps the index of the page in view.
 * Scroll offsets are turned into that index, which decides which page mounts a ReelView and how
 * many times the reels are repeated in the list. A change of page is also reported as a click.
 */
import { useState } from "react";
import { FlatList, View } from "react-native";
import { type Reel, reelClick, reelContext } from "../state/reels";
import { Waiting } from "./Notice";
import { ReelView } from "./ReelView";
import type { FeedVisit } from "./useFeedVisit";

type Props = { reels: readonly Reel[]; height: number; visit: FeedVisit };

/** One reel to a page, without end: behind the last comes the first. Only the one in view has a player. */
export function ReelPager({ reels, height, visit }: Props) {
  const [pageIndex, setPageIndex] = useState(0);
  // With 3 reels, pages 0 to 2 give 2 rounds (6 pages) and page 3 gives 3 (9 pages), so a full
  // round lies behind the page in view.
  const rounds = Math.floor(pageIndex / reels.length) + 2;
  const list = Array.from({ length: rounds }, () => reels).flat();

  // react-native-web 0.21 doesn't tell when scrolling ends.
  function scrolledTo(offset: number) {
    const index = Math.max(Math.round(offset / height), 0);
    // Scroll events come many times within a page; this lets one change of page give one report.
    if (index === pageIndex) return;
    reelClick(index > pageIndex ? "next reel" : "previous reel", reelContext(list[index]));
    setPageIndex(index);
  }
  return (
    <FlatList
      data={list}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item, index }) => (
        <View style={{ height, overflow: "hidden" }}>
          {index === pageIndex ? <ReelView reel={item} visit={visit} /> : <Waiting />}
        </View>
      )}
      getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
      initialNumToRender={2}
      windowSize={5}
      pagingEnabled
      decelerationRate="fast"
      disableIntervalMomentum
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => scrolledTo(nativeEvent.contentOffset.y)}
    />
  );
}
