/*
 * Checks the width and start of the thumb for given scroll positions, and that it vanishes when
 * nothing is left to scroll.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { ScrollThumb } from "./ScrollThumb";

// Lists can be pulled over both ends.
test.each([
  [-50, "0%"],
  [100, "25%"],
  [900, "75%"],
])("scrolled to %d the thumb stands at %s of its track", (offset, marginStart) => {
  // 100 of 400 in view makes a thumb of 25%, so its start must stay within 0 and 75%: 900 / 400
  // would be 225% and is held at 75%.
  render(<ScrollThumb rail={{ visible: 100, content: 400, offset }} />);
  const thumb = screen.root.children[0] as typeof screen.root;
  expect(StyleSheet.flatten(thumb.props.style)).toMatchObject({ width: "25%", marginStart });
});

// The content, 390, is narrower than the 400 in view.
test("a list that is all in view has none", () => {
  render(<ScrollThumb rail={{ visible: 400, content: 390, offset: 0 }} />);
  expect(screen.toJSON()).toBeNull();
});
