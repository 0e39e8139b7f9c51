import type { ReactNode, Ref } from "react";
import { ScrollView } from "react-native";
import { orderStyles } from "./styles";

/** A scrolling page whose buttons take the first press, also while the keyboard is up. */
export function FormScroll({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) {
  return (
    <ScrollView ref={ref} keyboardShouldPersistTaps="handled" style={orderStyles.fill}>
      {children}
    </ScrollView>
  );
}
