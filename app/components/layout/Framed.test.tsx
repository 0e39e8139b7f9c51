/*
 * Checks which insets reach a screen inside `Framed`, and how far the keyboard pushes it up. The
 * phone's bars are faked through the insets context, and the keyboard through device events.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, KeyboardAvoidingView, Text } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { Overlay } from "../overlays/Overlay";
import { AboveKeyboard, Framed } from "./Framed";

/**
 * Prints the bottom inset it is given, which makes the context visible to the tests.
 */
const Foot = () => <Text>{`keeps ${useSafeAreaInsets().bottom} clear`}</Text>;

test("screens stand clear of the phone's bars; what covers the window must keep clear itself", () => {
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <Framed>
        <Foot />
        <Overlay visible onClose={() => {}}>
          <Foot />
        </Overlay>
      </Framed>
    </SafeAreaInsetsContext>,
  );
  // The first is the screen's own, set to 0 by the frame. The second, in the overlay, gets the
  // phone's 34 back.
  expect(screen.getAllByText(/^keeps/).map(({ props }) => props.children)).toEqual([
    "keeps 0 clear",
    "keeps 34 clear",
  ]);
});

test("a screen gives way by as much as the keyboard covers of it", async () => {
  const Stack = createNativeStackNavigator();
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <Framed>
        <NavigationContainer>
          <Stack.Navigator
            screenLayout={({ children }) => <AboveKeyboard>{children}</AboveKeyboard>}
          >
            <Stack.Screen name="form" component={Foot} />
          </Stack.Navigator>
        </NavigationContainer>
      </Framed>
    </SafeAreaInsetsContext>,
  );
  const frame = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType("View" as never);
  // The layout has to come before the keyboard: the padding is worked out from the view's measured
  // frame.
  fireEvent(frame(), "layout", { persist() {}, nativeEvent: { layout: { y: 0, height: 700 } } });
  await act(async () => {
    // Both events are sent, so the test doesn't depend on which one the view listens to.
    for (const event of ["keyboardWillShow", "keyboardDidShow"])
      DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 500 } });
  });
  // The screen begins 47 down and is 700 high, so it ends at 747. A keyboard from 500 covers 247
  // of it.
  expect(frame()).toHaveStyle({ paddingBottom: 47 + 700 - 500 });
});
