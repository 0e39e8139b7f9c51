import { BackHandler } from "react-native";

/** Ends the app, where the system lets an app end itself. */
export const exitApp = () => BackHandler.exitApp();
