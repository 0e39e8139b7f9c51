import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";

/** Closes a sheet from which the shopper went on to another screen: it would lie over that, too. */
export function useCloseOnLeave(close: () => void) {
  const navigation = useContext(NavigationContext);
  const leave = useEffectEvent(close);
  useEffect(() => navigation?.addListener("blur", () => leave()), [navigation]);
}
