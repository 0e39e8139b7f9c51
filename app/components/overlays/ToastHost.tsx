/*
 * Draws toasts as white cards with a coloured edge, or as a tinted box for warnings, and passes a
 * visible toast on when its host unmounts. The toast's type picks an entry of the config, and that
 * entry renders text1. A ref follows onShow and onHide, and the effect's cleanup reads it to
 * decide whether there is a toast to show again.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, Text } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Toast, {
  type ToastConfig,
  type ToastConfigParams,
  type ToastShowParams,
} from "react-native-toast-message";
import type { ToastType } from "../../platform/toast";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { SpokenView } from "../texts/Spoken";

type Look = { edge?: string; lines?: number };

/**
 * The edge picks the whole look: with one, the card gets a left border 5 wide in that colour;
 * without one, the warning box and its smaller text apply. Leaving out lines sets no limit, so a
 * warning isn't cut, while the others end after 6 lines.
 */
const renderer =
  ({ edge, lines }: Look) =>
  ({ isVisible, text1 }: ToastConfigParams<unknown>) =>
    isVisible && (
      <SpokenView
        accessible
        style={[styles.card, edge ? { borderLeftWidth: 5, borderLeftColor: edge } : styles.warning]}
      >
        <Text numberOfLines={lines} style={[styles.text, !edge && styles.warningText]}>
          {text1}
        </Text>
      </SpokenView>
    );

const toastConfig: Record<ToastType, ToastConfig[string]> = {
  success: renderer({ edge: themeColors.green, lines: 6 }),
  error: renderer({ edge: themeColors.red, lines: 6 }),
  warning: renderer({}),
};

/**
 * Shows the app's toasts. The root has one, and so has every modal, for it covers the root's. A toast that a closing
 * modal would take along goes on in the next host.
 */
export function ToastHost() {
  const { top } = useSafeAreaInsets();
  const showing = useRef<ToastShowParams>(null);
  useEffect(
    () => () => {
      const left = showing.current;
      // The timer puts the call off until this unmount is over; a direct call could still reach
      // the host that is going away.
      if (left) setTimeout(() => Toast.show(left));
    },
    [],
  );
  return (
    <Toast
      config={toastConfig}
      topOffset={top + 10}
      onShow={(toast?: ToastShowParams) => {
        showing.current = toast ?? null;
      }}
      onHide={() => {
        // Without this reset, a toast that has already gone would come back when the host
        // unmounts.
        showing.current = null;
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    width: "90%",
    maxWidth: 390,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: themeColors.white,
    boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.2)",
  },
  text: { fontFamily: themeFonts.heebo_medium, fontSize: 14, color: themeColors.textBlack3 },
  warning: {
    borderRadius: 10,
    borderWidth: 1,
    borderColor: "#9C4F2A",
    backgroundColor: "#FFFBFA",
    boxShadow: "0px 2px 5px rgba(227, 168, 109, 0.3)",
  },
  warningText: { fontSize: 12, color: "#9C4F2A" },
});
