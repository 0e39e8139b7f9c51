import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView, Text } from "react-native";
import { MediaStrip } from "./MediaStrip";

const STEP = 100;

test("it moves back to the middle copy, but not under a resting finger", () => {
  jest.useFakeTimers();
  render(
    <MediaStrip
      data={["a", "b", "c"]}
      itemStyle={{ width: STEP, height: STEP, marginEnd: 0 }}
      renderItem={(item) => <Text>{item}</Text>}
    />,
  );
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(list.instance, "scrollTo");
  const at = { nativeEvent: { contentOffset: { x: 5.6 * STEP } } };
  const rest = () => act(() => jest.advanceTimersByTime(200));

  fireEvent(list, "scrollBeginDrag", at);
  fireEvent.scroll(list, at);
  rest();
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(list, "scrollEndDrag", at);
  rest();
  expect(scrollTo.mock.calls).toEqual([[{ x: 3 * STEP, animated: false }]]);
});
