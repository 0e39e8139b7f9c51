/*
 * Puts the text buttons through the same checks by way of a table of builders, which hide that
 * their props differ. A button added to `KINDS` gets the first test without more code, while the
 * second names its kinds and their opacities itself.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { ButtonHighlight } from "./ButtonHighlight";
import { ButtonKLV } from "./ButtonKLV";
import { ButtonTLM } from "./ButtonTLM";
import { ListButton } from "./ListButton";

const colours = { buttonColor: "navy", buttonTextColor: "white" };
type Build = (label: string, onPress: () => void, disabled?: boolean) => ReactElement;

/**
 * The "rounded" builder leaves out `disabled`, which ButtonTLM's props don't have, so that kind
 * can't join the second test.
 */
const KINDS: [string, Build][] = [
  ["usual", (label, onPress, disabled) => <ButtonHighlight {...{ label, onPress, disabled }} />],
  ["rounded", (label, onPress) => <ButtonTLM {...colours} {...{ label, onPress }} />],
  [
    "two-layer",
    (label, onPress, disabled) => <ButtonKLV {...colours} {...{ label, onPress, disabled }} />,
  ],
  [
    "form",
    (label, onPress, disabled) => <ListButton buttonText={label} {...{ onPress, disabled }} />,
  ],
];

test.each(KINDS)("a %s button is found by its name, and there is none without one", (_, build) => {
  const onPress = jest.fn();
  render(build("Shop now", onPress));
  fireEvent.press(screen.getByRole("button", { name: "Shop now" }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // An empty label must leave no view at all, not just an unnamed button.
  screen.rerender(build("", onPress));
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ["usual", 0.6],
  ["form", 0.3],
])("a disabled %s button is faded and takes no press", (kind, opacity) => {
  const onPress = jest.fn();
  // The pairs of the table serve as the map's entries. The cast hides that an unknown kind would
  // give undefined and fail at the call.
  const build = new Map(KINDS).get(kind) as Build;
  render(build("Shop now", onPress, true));
  const button = screen.getByRole("button", { name: "Shop now" });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
  expect(button).toHaveStyle({ opacity });
});
