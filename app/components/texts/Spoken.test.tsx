/*
 * Checks both ways in which a message reaches a screen reader: live region props on Android,
 * explicit announcements on iOS.
 */
import { render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Platform, Text, View } from "react-native";
import { SpokenText, SpokenView } from "./Spoken";

const message = (price: number) => (
  <>
    <SpokenText>Sold out</SpokenText>
    <SpokenView testID="box">
      <View>
        <Text>Now {price}</Text>
      </View>
      <Text>in Brenvik</Text>
    </SpokenView>
  </>
);

test("on Android a message is a live region", () => {
  render(message(5));
  const region = { accessibilityLiveRegion: "polite" };
  expect(screen.getByText("Sold out").props).toMatchObject(region);
  expect(screen.getByTestId("box").props).toMatchObject(region);
});

test("on iOS a message is announced when it comes and when it changes", () => {
  // Only the check made on each render sees this change; the live region props were chosen when
  // the module loaded.
  jest.replaceProperty(Platform, "OS", "ios");
  const say = jest.spyOn(AccessibilityInfo, "announceForAccessibilityWithOptions");
  render(message(5));
  // The same words again add no announcement, because the effect depends on the joined string.
  screen.rerender(message(5));
  screen.rerender(message(6));
  // "Now " and 5 are separate children joined by another space, hence the collapsing.
  expect(say.mock.calls.map(([words]) => words.replace(/\s+/g, " "))).toEqual([
    "Sold out",
    "Now 5 in Brenvik",
    "Now 6 in Brenvik",
  ]);
});
