/*
 * Wraps the gesture library's viewer so that callers give items and a way to get an address, and
 * hear which item is shown. The generated id ties the state hook to the viewer rendered below it,
 * so both must get the same one. Swiping changes currentIndex, and an effect passes that on to the
 * owner.
 */
import { type ReactElement, useEffect, useEffectEvent, useId } from "react";
import { StyleSheet } from "react-native";
import { GestureViewer, useGestureViewerState } from "react-native-gesture-image-viewer";
import { H, W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { Picture } from "../media/Picture";

type Props<Item> = {
  data: readonly Item[];
  startIndex?: number;
  onIndexChange?: (index: number) => void;
  /** The address of an item's picture. */
  addressOf: (item: Item) => string;
  /** For items that aren't pictures; null leaves it to the picture. */
  renderItem?: (item: Item, isShown: boolean) => ReactElement | null;
  width?: number;
  height?: number;
};

/** Pictures that are turned by swiping and enlarged by two fingers or a double tap. */
export function ZoomViewer<Item>({
  data,
  startIndex = 0,
  onIndexChange,
  addressOf,
  renderItem,
  width = W,
  height = H,
}: Props<Item>) {
  const id = useId();
  const { currentIndex } = useGestureViewerState(id);
  // An effect event calls the newest onIndexChange without being a dependency, so an inline
  // callback that changes at every render doesn't report the same index again. The effect also
  // runs at mount, so the owner hears of an index before any swipe.
  const changed = useEffectEvent((index: number) => onIndexChange?.(index));
  useEffect(() => changed(currentIndex), [currentIndex]);
  // An item falls back to the picture both when renderItem is left out and when it returns null.
  // The picture takes the viewer's width and height, so the two must change together.
  return (
    <GestureViewer
      id={id}
      data={[...data]}
      initialIndex={startIndex}
      width={width}
      height={height}
      maxZoomScale={4}
      dismiss={{ enabled: false }}
      backdropStyle={styles.backdrop}
      renderItem={(item, _index, { isActive }) =>
        renderItem?.(item, isActive) ?? (
          <Picture
            source={addressOf(item)}
            fit="contain"
            style={[styles.backdrop, { width, height }]}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ backdrop: { backgroundColor: themeColors.transparent } });
