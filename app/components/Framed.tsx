import { createContext, type ReactNode, useContext } from "react";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

const NONE = { top: 0, bottom: 0, left: 0, right: 0 };
const Window = createContext<typeof NONE | undefined>(undefined);

type Props = { children: ReactNode };

/** For what stands between the app's own bars at the top and the foot: no screen in it meets those of the phone. */
export const Framed = ({ children }: Props) => (
  <Window value={useSafeAreaInsets()}>
    <SafeAreaInsetsContext value={NONE}>{children}</SafeAreaInsetsContext>
  </Window>
);

/** For what a screen lays over the whole window: there the phone's bars are again. */
export function WholeWindow({ children }: Props) {
  const here = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={useContext(Window) ?? here}>{children}</SafeAreaInsetsContext>
  );
}
