/*
 * Starts a stand-alone app that shows the component samples under a row of brand buttons. While
 * the module loads, it creates the store, shares it, fills in a minimal configuration and selects
 * a brand; only then is the root component registered, so the first render already has all of
 * these. Pressing a button dispatches another brand, and the page renders again with it.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import { ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { ListButton } from "../app/components/buttons/ListButton";
import { ToastHost } from "../app/components/overlays/ToastHost";
import type { AppConfig } from "../app/config/appConfig";
import { BRANDS } from "../app/config/brandKeys";
import { setAppConfig } from "../app/config/configSlice";
import { navigationRef } from "../app/navigation/service";
import { useBrandState } from "../app/store/accessors";
import { setSelectedApp } from "../app/store/brand/brandSlice";
import { injectStore } from "../app/store/holder";
import { createStore } from "../app/store/store";
import { themeColors } from "../app/theme/palette";
import { useThemeFonts } from "../app/theme/useThemeFonts";
import { API_HOST, IMAGE_HOST } from "./sample";
import { Sections } from "./sections";

const store = createStore();
// The holder and the `Provider` get the same store, so code inside and outside the component tree
// works on one state.
injectStore(store);
// Only the two hosts are set. The cast hides that the rest of `AppConfig` is absent, so a sample
// that reads another setting finds undefined.
store.dispatch(
  setAppConfig({ APIBaseUrl: API_HOST, ImageBaseUrl: { ULMORA: IMAGE_HOST } } as AppConfig),
);
/**
 * Serves both the start and the buttons. At the start, "?klv" selects "klv"; with no query, or no
 * `location` at all, the first brand is taken.
 */
const select = (brand: string) => store.dispatch(setSelectedApp({ data: brand }));
// The address may name the brand to begin with: http://localhost:8081/?klv
select(globalThis.location?.search.slice(1) || BRANDS[0]);

function Page() {
  // Reading the brand through the hook is what moves the filled button after a press.
  const { selectedApp } = useBrandState();
  return (
    <View style={styles.page}>
      <View style={styles.brands}>
        {BRANDS.map((key) => (
          <ListButton
            key={key}
            buttonText={key}
            mode={key === selectedApp ? "filled" : "outlined"}
            containerStyle={styles.brand}
            onPress={() => select(key)}
          />
        ))}
      </View>
      <ScrollView>
        <Sections />
      </ScrollView>
    </View>
  );
}

/**
 * There is a single screen, but samples that use navigation hooks need a navigator around them.
 */
const Stack = createNativeStackNavigator();

/**
 * `useThemeFonts` runs above the `Provider`, so it can't rely on the store from React's context.
 */
function Components() {
  useThemeFonts();
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Components" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
        <ToastHost />
      </SafeAreaProvider>
    </Provider>
  );
}

registerRootComponent(Components);

/**
 * The buttons share the row equally; `minWidth: 0` lets them shrink below the width of their
 * labels.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  brands: { flexDirection: "row" },
  brand: { flex: 1, minWidth: 0, borderRadius: 0 },
});
