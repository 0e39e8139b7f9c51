import { StyleSheet, View } from "react-native";
import type { BackdropProps } from "./Backdrop";

/** The focus begins here when a window opens. A `Pressable` would take a second Enter for a wish to close it. */
export function Backdrop({ onPress, style }: BackdropProps) {
  const press = {
    onClick(event: Event) {
      event.stopPropagation(); // what the window stands in may take presses too
      onPress?.();
    },
  };
  return (
    <View {...press} testID="backdrop" tabIndex={-1} style={[StyleSheet.absoluteFill, style]} />
  );
}
