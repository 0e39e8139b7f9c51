import "./app/platform/storage"; // a browser opens its database while the scripts are read
import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";
import { AppRedux } from "./app/AppRedux";

// The native shells start the app by its name, the development client and the browser by Expo's.
AppRegistry.registerComponent("qelmallora", () => AppRedux);
registerRootComponent(AppRedux);
