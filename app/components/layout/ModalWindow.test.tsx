import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ModalWindow } from "./ModalWindow.ios";

const Windows = ({ open }: { open: string }) =>
  ["size", "sign-in"].map((name) => (
    <ModalWindow key={name} visible={open === name}>
      <Text>{name}</Text>
    </ModalWindow>
  ));

test("on iOS a window waits until the one before is gone", () => {
  jest.useFakeTimers();
  render(<Windows open="size" />);
  expect(screen.getByText("size")).toBeVisible();
  screen.rerender(<Windows open="sign-in" />);
  expect(screen.queryByText(/./)).toBeNull();
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText("sign-in")).toBeVisible();

  screen.rerender(<Windows open="" />);
  act(() => jest.advanceTimersByTime(500));
  screen.rerender(<Windows open="size" />);
  expect(screen.getByText("size")).toBeVisible();
});
