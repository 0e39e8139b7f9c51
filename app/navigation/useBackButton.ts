import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { onBackButton } from "../platform/backButton";

/** While something lies over the screen, Back closes that instead of leaving the screen. */
export function useBackButton(isOpen: boolean, close: () => void) {
  const closeLatest = useEffectEvent(close);
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return onBackButton(() => {
        closeLatest();
        return true;
      });
    }, [isOpen]),
  );
}
