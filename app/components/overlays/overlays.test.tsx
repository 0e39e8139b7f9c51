/*
 * Tests how sheets, alerts and toasts share control with their owners: an overlay asks to be
 * closed, and the owner decides by changing its props. The sheet tests share one mock that records
 * these requests, and it is cleared before each of them. A small component with state plays the
 * owner where the closing itself matters.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import Toast from "react-native-toast-message";
import { show } from "../../../test/show";
import { AlertView } from "./AlertView";
import { ModalView } from "./ModalView";
import { ModalViewNoHeader } from "./ModalViewNoHeader";
import { ToastHost } from "./ToastHost";

describe("a sheet", () => {
  const wishes = jest.fn();
  const sheet = (visibility: boolean) => (
    <ModalView title="Select size" visibility={visibility} onChangeVisibility={wishes}>
      <Text>Medium</Text>
    </ModalView>
  );
  beforeEach(() => wishes.mockClear());

  // The presses are wrapped in functions because the elements can be looked up only after the
  // sheet has been rendered in the test body.
  test.each([
    ["its close icon", () => fireEvent.press(screen.getByRole("button", { name: "Close" }))],
    ["a press beside it", () => fireEvent.press(screen.getByTestId("backdrop"))],
    ["the Back button", () => fireEvent(screen.getByTestId("backdrop"), "requestClose")],
  ])("%s asks its owner to close it", (_, close) => {
    show(sheet(true));
    close();
    expect(wishes).toHaveBeenCalledWith(false);
    // The owner hasn't changed visibility yet, so the sheet must still be there; it goes with the
    // rerender below.
    expect(screen.getByText("Medium")).toBeOnTheScreen();

    screen.rerender(sheet(false));
    expect(screen.queryByText("Medium")).toBeNull();
  });

  test("it steps aside while a page that a link has opened lies over its own", () => {
    const listeners = new Set<() => void>();
    const page = {
      isFocused: jest.fn(() => true),
      addListener: (_: string, listener: () => void) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    };
    const bring = (isOnTop: boolean) =>
      act(() => {
        // The new focus state must be in place before the listeners run, as they may ask for it
        // when told.
        page.isFocused.mockReturnValue(isOnTop);
        for (const tell of listeners) tell();
      });
    show(<NavigationContext value={page as never}>{sheet(true)}</NavigationContext>);
    bring(false);
    expect(screen.queryByText("Medium")).toBeNull();
    bring(true);
    expect(screen.getByText("Medium")).toBeOnTheScreen();
    // Stepping aside is no request to close: the owner's visibility stays true throughout, which
    // is why the sheet can come back by itself.
    expect(wishes).not.toHaveBeenCalled();
  });

  test("its title is in the selected brand's look, unless it is a common one", () => {
    show(sheet(true), { brand: "nq" });
    // The style is kept before the rerender, because the same heading is then drawn in the common
    // look and compared with it.
    const ofBrand = screen.getByRole("heading").props.style;
    screen.rerender(<ModalView isCommon title="Sizes" visibility onChangeVisibility={wishes} />);
    expect(screen.getByRole("heading").props.style).not.toEqual(ofBrand);
  });
});

test("an alert's buttons run their actions and leave closing to the owner", () => {
  const remove = jest.fn();
  const buttons = [{ title: "Keep" }, { title: "Remove", callback: remove }];
  show(<AlertView title="Sure?" message="It is gone then." isOpen buttons={buttons} />);
  fireEvent.press(screen.getByRole("button", { name: "Remove" }));
  expect(remove).toHaveBeenCalledTimes(1);
  // isOpen is still true, so the message must remain after the action has run.
  expect(screen.getByText("It is gone then.")).toBeOnTheScreen();
});

function Saving() {
  const [isOpen, setOpen] = useState(true);
  // The toast is shown while the sheet is still open, and the sheet closes right after it. This is
  // the order in which a toast could be lost with its host.
  const save = () => {
    Toast.show({ type: "success", text1: "Saved" });
    setOpen(false);
  };
  return (
    <>
      <ToastHost />
      <ModalViewNoHeader visibility={isOpen} onChangeVisibility={setOpen}>
        <Text onPress={save}>Save</Text>
      </ModalViewNoHeader>
    </>
  );
}

test("a toast that a sheet shows stays when the sheet closes", () => {
  jest.useFakeTimers();
  show(<Saving />);
  fireEvent.press(screen.getByText("Save"));
  // ToastHost shows the toast again from a timer, so the fake clock must move on before the alert
  // is looked for.
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByRole("alert")).toHaveTextContent("Saved");
  jest.useRealTimers();
});
