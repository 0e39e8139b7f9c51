import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { updateShowWalkthrough } from "../../store/session/shopContent";
import { useLoginPrompt } from "./useHomeStart";

jest.mock("react-native-drawer-layout", () => ({})); // its worklets don't run here

const Stack = createNativeStackNavigator();
function Home() {
  useLoginPrompt();
  return null;
}

test("a new shopper sees the walkthrough first, and is then asked to sign in", () => {
  const { store } = show(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
    { brand: "bn" },
  );
  const isAsked = () => store.getState().LoginReducer.loginModalVisible;
  expect(isAsked()).toBe(false);
  act(() => void store.dispatch(updateShowWalkthrough(false)));
  expect(isAsked()).toBe(true);
});
