/*
 * Drives the iPhone's way of choosing: open, turn the calendar twice, then confirm.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { show } from "../../../test/show";
import { DatePicker } from "./DatePicker";

// Only the platform is replaced; the rest of the module stays real.
jest.mock("../../platform/device", () => ({
  ...jest.requireActual("../../platform/device"),
  PLATFORM: "ios",
}));

it("leaves an iPhone's calendar open until the shopper is done", () => {
  const onChange = jest.fn();
  show(
    <DatePicker label="Birthday" value="2001-12-31" onChange={onChange}>
      <Text>Choose</Text>
    </DatePicker>,
    { brand: "nq" },
  );
  fireEvent.press(screen.getByText("Choose"));
  // Calls the picker's `onValueChange` as the native side would. The texts have a time but no
  // zone, so they are local, as in DatePicker.
  const turn = (day: string) =>
    fireEvent(screen.UNSAFE_getByType("DateTimePicker" as never), "valueChange", {}, new Date(day));
  turn("1995-12-31T00:00");
  turn("1995-03-31T00:00");
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("DONE"));
  // One call with the last day shows that the turns before it were only kept.
  expect(onChange.mock.calls).toEqual([["1995-03-31"]]);
  expect(screen.queryByText("DONE")).toBeNull();
});
