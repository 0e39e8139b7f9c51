import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";
import { useIsSigningIn } from "../../store/signIn/useIsSigningIn";

/** Whether no other page lies over the one in which this stands. What stands in none always is on top. */
export function useIsOnTopPage() {
  const page = useContext(NavigationContext);
  const watch = (changed: () => void) => {
    const ends = [page?.addListener("focus", changed), page?.addListener("blur", changed)];
    return () => {
      for (const end of ends) end?.();
    };
  };
  return useSyncExternalStore(watch, () => page?.isFocused() ?? true);
}

/**
 * Whether neither another page nor the sign-in lies over the page in which this stands. What stands in none, such as
 * the sign-in itself, always is in view.
 */
export function useIsInView() {
  const isOnTop = useIsOnTopPage();
  const isSigningIn = useIsSigningIn();
  const isOfPage = !!useContext(NavigationContext);
  return isOnTop && !(isOfPage && isSigningIn);
}
