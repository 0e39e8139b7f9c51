/*
 * Runs the sign-in prompt and the home load against a test back end and checks when a guest is
 * asked to sign in. Root calls the load outside the navigator, while Home sits on a real stack
 * screen because the prompt needs to know whether its screen has focus. The tests drive both hooks
 * by dispatching to the store and then read the outcome from its state.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { setSelectedApp } from "../../store/brand/brandSlice";
import { updateShowWalkthrough } from "../../store/session/shopContent";
import { hideLoginModal } from "../../store/signIn/loginSlice";
import { useHomeLoad } from "./state/useHomePage";
import { useLoginPrompt } from "./useHomeStart";

jest.mock("react-native-drawer-layout", () => ({})); // its animations don't run in Jest

const Stack = createNativeStackNavigator();
function Home() {
  useLoginPrompt();
  return null;
}
function Root() {
  useHomeLoad();
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

test("a new shopper sees the walkthrough first, and is then asked to sign in", async () => {
  const app = await startWithBackEnd();
  const { store } = show(<Root />, { ...app, brand: "bn" });
  const isAsked = () => store.getState().LoginReducer.loginModalVisible;
  expect(isAsked()).toBe(false);
  act(() => void store.dispatch(updateShowWalkthrough(false)));
  expect(isAsked()).toBe(true);
  await act(app.settled);
});

test("a brand's page that takes long doesn't keep its guest from signing in", async () => {
  const app = await startWithBackEnd();
  // The promise below runs its callback at once, so arrive already holds the real resolver before
  // the page is requested.
  let arrive = () => {};
  const late = new Promise<object>((done) => {
    arrive = () => done({});
  });
  app.answer("/cms/tlm.model.json", () => late);
  const { store } = show(<Root />, { ...app, brand: "bn" });
  act(() => void store.dispatch(updateShowWalkthrough(false)));
  await act(app.settled);
  // The prompt is hidden first, so the check below proves that the change of brand raised it
  // again.
  act(() => {
    store.dispatch(hideLoginModal());
    store.dispatch(setSelectedApp({ data: "tlm" }));
  });
  const { HomeReducers, LoginReducer, RootLoaderState } = store.getState();
  // The page is still held back here, so the home state is loading while the root loader is off.
  expect(HomeReducers.isLoading).toBe(true);
  expect(LoginReducer.loginModalVisible).toBe(true);
  expect(RootLoaderState.isLoading).toBe(false);
  // Releases the held page so that the request ends within the test.
  arrive();
  await act(app.settled);
});
