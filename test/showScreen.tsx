/*
 * Mounts a screen in a real navigation stack on the store of a running local back end. A blank
 * route lies beneath it, so going back has somewhere to lead. Drawing is left to `show`, and
 * control returns once the back end's calls have settled.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { navigationRef } from "../app/navigation/service";
import type { startWithBackEnd } from "./backEnd";
import { show } from "./show";

const Stack = createNativeStackNavigator();
const Opener = () => null;

/** Opens one screen above an empty one, and waits for what it loads. Gives a way to ask whether it was left. */
export async function showScreen(
  app: Awaited<ReturnType<typeof startWithBackEnd>>,
  Screen: ComponentType<never>,
  params?: object,
  name = "Screen",
) {
  show(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: [{ name: "Opener" }, { name, params }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Opener" component={Opener} />
        <Stack.Screen name={name} component={Screen as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>,
    { store: app.store },
  );
  // Inside `act`, state changes caused by the answers are drawn before the test looks.
  await act(app.settled);
  // Names alone are compared: new parameters on the same route don't count as leaving.
  return { isLeft: () => navigationRef.getCurrentRoute()?.name !== name };
}
