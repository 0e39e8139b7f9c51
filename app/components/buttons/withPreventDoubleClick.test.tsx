/*
 * Checks on a guarded Touch that an ignored press prolongs the burst, too.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Touch } from "./Touch";
import { withPreventDoubleClick } from "./withPreventDoubleClick";

const Once = withPreventDoubleClick(Touch);

test("takes the first press of a burst only", () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Once label="Add" onPress={onPress} />);
  // Presses fall at 0, 200, 499 and 799 ms. The third is ignored although 499 ms have passed since
  // the first, for only 299 have since the second. The last gap is exactly 300, which is enough.
  const press = () => fireEvent.press(screen.getByRole("button", { name: "Add" }));
  press();
  jest.advanceTimersByTime(200);
  press();
  jest.advanceTimersByTime(299);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(300);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
  // The handler gets no arguments, so the press event isn't handed on.
  expect(onPress).toHaveBeenLastCalledWith();
  jest.useRealTimers();
});
