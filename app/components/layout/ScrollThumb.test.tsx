/*
 * Feeds positions into a rail and checks the size and place of the thumb drawn from it, including
 * when there should be none.
 */
import { act, render, renderHook, screen } from "@testing-library/react-native";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import { ScrollThumb, useRail } from "./ScrollThumb";

/**
 * The rail is set after the first render, so the thumb has to follow through its subscription.
 */
function showThumb(place: { visible: number; content: number; offset: number }) {
  const [rail] = renderHook(useRail).result.current;
  render(<ScrollThumb rail={rail} />);
  act(() => rail.set(place));
}

// Lists can be pulled over both ends.
test.each([
  [-50, "0%"],
  [100, "25%"],
  [900, "75%"],
])("scrolled to %d the thumb stands at %s of its track", (offset, marginStart) => {
  // 100 of 400 in view gives a width of 25%. The start is held between 0% and 75%: 900 / 400 would
  // be 225%.
  showThumb({ visible: 100, content: 400, offset });
  const thumb = screen.root.children[0] as typeof screen.root;
  expect(StyleSheet.flatten(thumb.props.style)).toMatchObject({ width: "25%", marginStart });
});

test("a list that is all in view has none", () => {
  showThumb({ visible: 400, content: 390, offset: 0 });
  expect(screen.toJSON()).toBeNull();
});

test("a list that a browser hides keeps its thumb, so that the page doesn't move on the way back", () => {
  const [rail, props] = renderHook(useRail).result.current;
  const measure = (visible: number, content: number) => {
    props.onLayout({ nativeEvent: { layout: { width: visible } } } as LayoutChangeEvent);
    props.onContentSizeChange(content);
  };
  render(<ScrollThumb rail={rail} />);
  act(() => measure(100, 400));
  const shown = screen.toJSON();
  // Zero sizes are not passed on to the rail, so it still holds 100 and 400.
  act(() => measure(0, 0));
  expect(shown).not.toBeNull();
  expect(screen.toJSON()).toEqual(shown);
});
