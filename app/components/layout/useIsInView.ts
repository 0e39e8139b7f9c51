import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Whether no other page covers the one in which this stands. What stands in none, such as the sign-in, always is. */
export function useIsInView() {
  const page = useContext(NavigationContext);
  const watch = (changed: () => void) => {
    const ends = [page?.addListener("focus", changed), page?.addListener("blur", changed)];
    return () => {
      for (const end of ends) end?.();
    };
  };
  return useSyncExternalStore(watch, () => page?.isFocused() ?? true);
}
