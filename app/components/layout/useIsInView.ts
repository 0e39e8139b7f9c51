import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";
import { useIsSigningIn } from "../../store/signIn/useIsSigningIn";

/**
 * Whether neither another page nor the sign-in lies over the page in which this stands. What stands in none, such as
 * the sign-in itself, always is in view.
 */
export function useIsInView() {
  const page = useContext(NavigationContext);
  const isSigningIn = useIsSigningIn();
  const watch = (changed: () => void) => {
    const ends = [page?.addListener("focus", changed), page?.addListener("blur", changed)];
    return () => {
      for (const end of ends) end?.();
    };
  };
  const isFocused = useSyncExternalStore(watch, () => page?.isFocused());
  return !page || (!!isFocused && !isSigningIn);
}
