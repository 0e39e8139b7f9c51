/*
 * Checks the search bar, the switch and the stars through their roles and names, as a screen
 * reader would find them. The callbacks are mocks that change no props, so each new state has to
 * be brought in with `rerender`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { SearchBar } from "./SearchBar";
import { StarRating } from "./StarRating";
import { ToggleSwitch } from "./ToggleSwitch";

test("a search can be sent, cleared and spoken", () => {
  const [change, submit, speak] = [jest.fn(), jest.fn(), jest.fn()];
  const bar = (value: string) => (
    <SearchBar value={value} handleChange={change} handleSubmit={submit} setModalVisible={speak} />
  );
  // With an empty value the search button stays but is disabled, whereas the clear button is
  // absent.
  render(bar(""));
  expect(screen.getByRole("button", { name: "Search" })).toBeDisabled();
  expect(screen.queryByRole("button", { name: "Clear" })).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Search by voice" }));
  expect(speak).toHaveBeenCalledWith(true);
  fireEvent.changeText(screen.getByPlaceholderText("Search"), "linen");
  expect(change).toHaveBeenLastCalledWith("linen");

  // The typed text reached only the mock. The bar must be given "linen" before its search and
  // clear buttons can be pressed.
  screen.rerender(bar("linen"));
  fireEvent.press(screen.getByRole("button", { name: "Search" }));
  expect(submit).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole("button", { name: "Clear" }));
  expect(change).toHaveBeenLastCalledWith("");
});

test("a switch asks for the opposite; a disabled one leaves the press to what lies around it", () => {
  const wish = jest.fn();
  const toggle = (disabled: boolean) => (
    <ToggleSwitch
      isActive={false}
      onValueChange={wish}
      gradientColor="navy"
      defaultColor="grey"
      switchLeftText="CM"
      switchRightText="IN"
      disabled={disabled}
    />
  );
  show(toggle(false));
  expect(screen.getByText("cm")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("switch"));
  expect(wish).toHaveBeenCalledWith(true);
  // Still unchecked after the press, because `isActive` is fixed at false here.
  expect(screen.getByRole("switch")).not.toBeChecked();

  screen.rerender(toggle(true));
  // A disabled switch has no role at all, so it is looked for as missing and not as disabled.
  expect(screen.queryByRole("switch")).toBeNull();
});

test("stars tell a rating, or take one", () => {
  render(<StarRating rating={3.6} />);
  // The name keeps the fraction: 3.6 isn't rounded.
  expect(screen.getByRole("img", { name: "3.6 of 5 stars" })).toBeOnTheScreen();
  const rate = jest.fn();
  // Adding `onChange` turns the picture into radios, and the fourth must report 4, not its index
  // 3.
  screen.rerender(<StarRating rating={0} onChange={rate} />);
  fireEvent.press(screen.getByRole("radio", { name: "4 stars" }));
  expect(rate).toHaveBeenCalledWith(4);
});
