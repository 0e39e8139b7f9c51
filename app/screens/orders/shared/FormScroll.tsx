import type { ReactNode, Ref } from "react";
import { KeyboardAvoidingView, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { orderStyles } from "./styles";

/** A scrolling page that stays clear of the keyboard and of the phone's lower edge. */
export function FormScroll({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={orderStyles.fill}>
      <ScrollView
        ref={ref}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
