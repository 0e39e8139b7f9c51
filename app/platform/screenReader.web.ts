import type { View } from "react-native";

/** Browsers don't tell of screen readers. Where one reads, or the keyboard is in use, there is the focus. */
export const isReadOut = (view: View | null) =>
  !!(view as HTMLElement | null)?.querySelector(":focus-visible");
