import { useIsFocused } from "@react-navigation/native";
import { createContext, type ReactNode, useContext } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

const NONE = { top: 0, bottom: 0, left: 0, right: 0 };
const Window = createContext<typeof NONE | undefined>(undefined);

type Props = { children: ReactNode };

/** Between the app's own bars at the top and the foot, screens needn't keep clear of the phone's. */
export const Framed = ({ children }: Props) => (
  <Window value={useSafeAreaInsets()}>
    <SafeAreaInsetsContext value={NONE}>{children}</SafeAreaInsetsContext>
  </Window>
);

/** The phone's bars, also from within the frame. A screen begins `top` below the window's edge, from which the keyboard is measured. */
function useWindowInsets() {
  const here = useSafeAreaInsets();
  return useContext(Window) ?? here;
}

/** For what a screen lays over the whole window: there the phone's bars are again. */
export const WholeWindow = ({ children }: Props) => (
  <SafeAreaInsetsContext value={useWindowInsets()}>{children}</SafeAreaInsetsContext>
);

/** The navigator puts it around every screen, so that none has to mind the keyboard. Overlays see to it themselves. */
export const AboveKeyboard = ({ children }: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={useIsFocused()}
    keyboardVerticalOffset={useWindowInsets().top}
    style={styles.fill}
  >
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
