/*
 * Emits the keyboard's event with a faked focused field and page, and checks how far the page is
 * scrolled, if at all.
 */
import { DeviceEventEmitter, TextInput } from "react-native";
import { keepFieldInSight } from "./fieldInSight";

jest.mock("../../platform/device", () => ({ PLATFORM: "ios" }));

const element = (top: number, bottom: number, more: object) => ({
  getBoundingClientRect: () => ({ top, bottom }),
  ...more,
});

test.each([
  ["under the keyboard", [460, 504], 300 + 504 + 16 - 480],
  ["higher than what is left of the page", [200, 535], 300 + 535 + 16 - 480],
  ["of a long text, already at the top", [100, 600], undefined],
  ["in sight", [200, 244], undefined],
])("an iPhone's page scrolls to the field in use: %s", (_, [top = 0, bottom = 0], y) => {
  const scrollTo = jest.fn();
  // The page ends at 480 and is already scrolled by 300. A field ending at 504 needs 504 + 16 -
  // 480 = 40 more, so `y` is 340.
  const page = element(100, 480, { scrollTo, scrollTop: 300 });
  // The direct parent has no `scrollTo`, so the search must climb one step further.
  const field = element(top, bottom, { parentElement: { parentElement: page } });
  jest.spyOn(TextInput.State, "currentlyFocusedInput").mockReturnValue(field as never);
  const stop = keepFieldInSight();
  DeviceEventEmitter.emit("keyboardDidShow", {});
  stop?.();
  expect(scrollTo.mock.calls).toEqual(y ? [[{ y }]] : []);
});
