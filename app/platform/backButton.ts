import { BackHandler } from "react-native";

/**
 * Asks the listener when the shopper goes back; one that answers true has dealt with it. The last one is asked first.
 * Modals close by themselves.
 */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}
