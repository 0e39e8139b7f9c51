/*
 * Reads the safe area insets in two places under one provider, within the frame and in an
 * `Overlay` opened from it, and compares what each gets.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { Framed } from "./Framed";
import { Overlay } from "./Overlay";

/**
 * One template string keeps `props.children` a single string, which the comparison below relies
 * on.
 */
const Foot = () => <Text>{`keeps ${useSafeAreaInsets().bottom} clear`}</Text>;

test("screens stand clear of the phone's bars; what covers the window must keep clear itself", () => {
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <Framed>
        <Foot />
        <Overlay visible onClose={() => {}}>
          <Foot />
        </Overlay>
      </Framed>
    </SafeAreaInsetsContext>,
  );
  // In the order of the tree: the frame zeroes the insets, the overlay gets the outer 34 back.
  expect(screen.getAllByText(/^keeps/).map(({ props }) => props.children)).toEqual([
    "keeps 0 clear",
    "keeps 34 clear",
  ]);
});
