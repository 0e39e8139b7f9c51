/*
 * Shows one word through the libraries that a shop needs, as the baseline of the benchmark: its
 * scripts, bytecode and loading times are set against the app's.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { FlashList } from "@shopify/flash-list";
import { registerRootComponent } from "expo";
import { Text } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";

// What a shop can't do without: navigation, lists, gestures and animations.
const Stack = createNativeStackNavigator();

/**
 * The libraries must really be rendered, or tree shaking could drop them. The benchmark waits for
 * the word "Blank" to know that the page is there.
 */
const Screen = () => (
  <Animated.View style={{ flex: 1 }}>
    <FlashList data={["Blank"]} renderItem={({ item }) => <Text>{item}</Text>} />
  </Animated.View>
);

registerRootComponent(() => (
  <GestureHandlerRootView>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Blank" component={Screen} options={{ headerShown: false }} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
));
