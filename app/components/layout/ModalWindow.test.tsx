/*
 * Checks when modal windows are drawn, by reading the texts on screen after each change of flags
 * or time. The native modal is replaced by `PhoneWindow` and the platform is fixed to iOS, while
 * the last test renders the browser's variant. Fake timers drive the waits between one window and
 * the next, so the tests have to let time pass explicitly before they look.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { type ModalProps, Text } from "react-native";
import { show } from "../../../test/show";
import { answerOf } from "../../platform/systemWindow";
import { ModalWindow } from "./ModalWindow.ios";
import { ModalWindow as BrowserWindow } from "./ModalWindow.web";

jest.mock("../../platform/device", () => ({
  ...jest.requireActual("../../platform/device"),
  PLATFORM: "ios",
}));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock". The flag is read at each render, so a test can switch it halfway.
 */
const mockSystem = { isSharing: false };
jest.mock("react-native/Libraries/Modal/Modal", () => {
  const { default: PhoneWindow } = jest.requireActual("../../../test/wholeApp/PhoneWindow");
  // Without `onShow` the window never reports that it has appeared, as when the system refuses to
  // present it.
  const Window = (props: ModalProps) => (
    <PhoneWindow {...props} onShow={mockSystem.isSharing ? undefined : props.onShow} />
  );
  return { __esModule: true, default: Window };
});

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
/**
 * Flags left out fall back to false, so `want({ signIn: true })` also closes the other two
 * windows.
 */
const want = (open: Open) => screen.rerender(<Windows {...open} />);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeAll(() => jest.useFakeTimers());

test("on iOS one window opens or closes at a time", () => {
  const complaints = jest.spyOn(console, "error");
  show(<Windows size chart />);
  expect(shown()).toEqual(["size"]);
  pass(1);
  expect(shown()).toEqual(["size", "chart"]);
  pass(1);

  // Two nested windows close and a third opens in one render. The inner one goes first, the outer
  // one within 510 ms, and the sign-in comes only in the 510 ms after that.
  want({ signIn: true });
  expect(shown()).toEqual(["size"]);
  pass(510);
  expect(shown()).toEqual([]);
  pass(510);
  expect(shown()).toEqual(["sign-in"]);

  pass(1);
  // Asked for and withdrawn with no time between, while the sign-in still has to close: neither
  // may be left standing.
  want({ size: true });
  want({});
  pass(510);
  expect(shown()).toEqual([]);
  expect(complaints).not.toHaveBeenCalled();
});

test("on iOS VoiceOver's escape does what Back does on Android", () => {
  const close = jest.fn();
  show(
    <ModalWindow onRequestClose={close}>
      <Text>size</Text>
    </ModalWindow>,
  );
  fireEvent(screen.getByText("size"), "accessibilityEscape");
  expect(close).toHaveBeenCalledTimes(1);
});

test("on iOS a window that the share sheet kept away is asked for again", () => {
  mockSystem.isSharing = true;
  show(<Windows size />);
  pass(2010);
  expect(shown()).toEqual([]);
  mockSystem.isSharing = false;
  pass(510);
  expect(shown()).toEqual(["size"]);
  // Once the window has appeared, further time must not make it vanish or come twice.
  pass(3000);
  expect(shown()).toEqual(["size"]);
});

test("on iOS a window under the photo picker closes once the picker has left", async () => {
  let cancel = () => {};
  const picked = new Promise<void>((resolve) => {
    cancel = resolve;
  });
  show(<Windows size />);
  pass(510);
  answerOf(picked).then(() => want({}));
  // The picker is still open here, so even 3000 ms must not close the window beneath it.
  want({ signIn: true });
  pass(3000);
  expect(shown()).toEqual(["size"]);
  cancel();
  // The async variant lets promise callbacks run between timers, which the answer of the picker
  // needs before `want({})` can follow.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(shown()).toEqual(["size"]);
  await act(() => jest.advanceTimersByTimeAsync(700));
  expect(shown()).toEqual([]);
});

test.each([
  [true, ["size"]],
  [false, []],
])("in a browser a window opens only while its page is on top: %s", (isOnTop, texts) => {
  // Holds the two methods that `useIsOnTopPage` calls. `addListener` has to return a function,
  // since that is called on unsubscribing.
  const page = { isFocused: () => isOnTop, addListener: () => () => {} };
  show(
    <NavigationContext value={page as never}>
      <BrowserWindow>
        <Text>size</Text>
      </BrowserWindow>
    </NavigationContext>,
  );
  expect(shown()).toEqual(texts);
});
