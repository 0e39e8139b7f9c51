/*
 * Runs the polling view on fake timers with a faked position, one look per step.
 */
import { render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { InViewPort } from "./InViewPort";

test("tells of each coming and leaving once, and doesn't look while disabled", () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(<InViewPort onChange={onChange} />);
  const view = screen.UNSAFE_getByType(View).instance;
  const standsAt = (top: number) => {
    view.measureInWindow = (tell: (...frame: number[]) => void) => tell(0, top, 100, 100);
    jest.advanceTimersByTime(300);
  };
  // With a height of 100 and bars of 90, -9 still leaves 91 and counts as visible, while -20
  // leaves 80 and doesn't.
  for (const top of [5000, 200, -9, -20]) standsAt(top);
  expect(onChange.mock.calls).toEqual([[true], [false]]);

  screen.rerender(<InViewPort onChange={onChange} disabled />);
  standsAt(200);
  expect(onChange).toHaveBeenCalledTimes(2);
});
