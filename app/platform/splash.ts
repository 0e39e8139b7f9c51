import * as SplashScreen from "expo-splash-screen";

/** Keeps the platform's splash screen up until `hideSplash`. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync().catch(() => undefined);
export const hideSplash = () => SplashScreen.hide();
