import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ModalWindow } from "./ModalWindow.ios";

type Open = { size?: boolean; chart?: boolean; signIn?: boolean };

const Windows = ({ size = false, chart = false, signIn = false }: Open) => (
  <>
    <ModalWindow visible={size}>
      <Text>size</Text>
      <ModalWindow visible={chart}>
        <Text>chart</Text>
      </ModalWindow>
    </ModalWindow>
    <ModalWindow visible={signIn}>
      <Text>sign-in</Text>
    </ModalWindow>
  </>
);

const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const show = (open: Open) => screen.rerender(<Windows {...open} />);
const turn = () => act(() => jest.advanceTimersByTime(500));

test("on iOS one window opens or closes at a time", () => {
  jest.useFakeTimers();
  render(<Windows size chart />);
  expect(shown()).toEqual(["size"]);
  turn();
  expect(shown()).toEqual(["size", "chart"]);

  show({ signIn: true });
  turn();
  expect(shown()).toEqual(["size"]);
  turn();
  expect(shown()).toEqual([]);
  turn();
  expect(shown()).toEqual(["sign-in"]);

  turn();
  screen.unmount();
  turn();
  render(<Windows size />);
  expect(shown()).toEqual(["size"]);
});

test("on iOS a window that is no longer wanted at its turn never opens", () => {
  jest.useFakeTimers();
  render(<Windows size signIn />);
  show({ size: true });
  show({});
  turn();
  expect(shown()).toEqual([]);
  turn();
  expect(shown()).toEqual([]);
});
