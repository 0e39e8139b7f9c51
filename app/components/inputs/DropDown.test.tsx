import { fireEvent, render, screen } from "@testing-library/react-native";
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
  expect(choose).toHaveBeenCalledWith("M", SIZES[1]);
  expect(screen.queryByRole("radio")).toBeNull();
});
