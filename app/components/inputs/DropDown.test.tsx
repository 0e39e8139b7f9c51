/*
 * Checks DropDown from outside: its name and value for screen readers, the way from press to
 * choice, and where the list opens. It runs without a navigator, which the field must bear.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { H } from "../../theme/metrics";
import { DropDown } from "./DropDown";

const SIZES = ["S", "M"].map((size) => ({ label: `Size ${size}`, value: size }));

test("it is found by its name, tells its choice, and asks for another", () => {
  const choose = jest.fn();
  render(<DropDown data={SIZES} value="S" placeholder="Size" onChange={choose} />);
  const field = screen.getByRole("combobox", { name: "Size", expanded: false });
  expect(field).toHaveAccessibilityValue({ text: "Size S" });

  fireEvent.press(field);
  expect(screen.getByRole("radio", { name: "Size S" })).toBeChecked();
  fireEvent.press(screen.getByRole("radio", { name: "Size M" }));
  // The second argument is the entry of `data` itself, not just its value.
  expect(choose).toHaveBeenCalledWith("M", SIZES[1]);
  expect(screen.queryByRole("radio")).toBeNull();
});

test("at the window's edge its list opens to the other side", () => {
  const measure = jest.spyOn(View.prototype, "measureInWindow");
  // Puts the field 60 above the window's bottom. Below it 60 - 44 - 2 = 14 are left, under the
  // least height, so "bottom" gives way and the list's bottom is 60 + 2 = 62.
  measure.mockImplementation((tell) => tell(0, H - 60, 300, 44));
  render(<DropDown data={SIZES} placeholder="Size" position="bottom" onChange={() => {}} />);
  fireEvent.press(screen.getByRole("combobox"));
  expect(JSON.stringify(screen.toJSON())).toContain('"bottom":62');
});
