import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { show } from "../../../test/show";
import { ModalWindow } from "./ModalWindow.ios";

jest.mock("react-native/Libraries/Modal/Modal", () =>
  jest.requireActual("../../../test/wholeApp/PhoneWindow"),
);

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
const want = (open: Open) => screen.rerender(<Windows {...open} />);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test("on iOS one window opens or closes at a time", () => {
  const complaints = jest.spyOn(console, "error");
  jest.useFakeTimers();
  show(<Windows size chart />);
  expect(shown()).toEqual(["size"]);
  pass(1);
  expect(shown()).toEqual(["size", "chart"]);
  pass(1);

  want({ signIn: true });
  expect(shown()).toEqual(["size"]);
  pass(500);
  expect(shown()).toEqual([]);
  pass(500);
  expect(shown()).toEqual(["sign-in"]);

  want({ size: true });
  want({});
  pass(1000);
  expect(shown()).toEqual([]);
  expect(complaints).not.toHaveBeenCalled();
});
