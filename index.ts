import "./app/platform/storage"; // a browser opens its database while the scripts are read
import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";
import { AppRedux } from "./app/AppRedux";

// Expo's native shells and the browser start the app by Expo's name, a shell of the maker's own by the app's.
AppRegistry.registerComponent("qelmallora", () => AppRedux);
registerRootComponent(AppRedux);
