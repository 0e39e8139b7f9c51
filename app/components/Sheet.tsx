/*
 * Slides a panel over the window from the bottom or from a side, inside an `Overlay`. Each panel
 * keeps its distance from its resting place in a shared `offset`, which starts beyond the edge and
 * is animated to 0 on mount. The bottom panel can also be dragged, which writes the same `offset`.
 * Closing is left to the owner: `onClose` asks for it, and `visible` decides.
 */
import { type ReactNode, useEffect } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { H, W } from "../theme/metrics";
import { themeColors } from "../theme/palette";
import { Overlay } from "./Overlay";

/** A sheet that was dragged this far closes. */
const FAR = 100;

type Props = {
  visible: boolean;
  onClose: () => void;
  /** By this the sheet is dragged; what lies below it scrolls. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
  dim?: number;
  children: ReactNode;
};

/** Mounted when it opens, so it always slides in. */
function BottomPanel({ onClose, header, style, children }: Omit<Props, "visible" | "dim">) {
  // A full window height down, so the panel starts out of sight whatever its own height is.
  const offset = useSharedValue(H);
  // The panel reaches the foot of the window, so it pads its own content clear of the phone's bar.
  const { bottom } = useSafeAreaInsets();
  useEffect(() => offset.set(withTiming(0)), [offset]);
  // The lower bound of 0 keeps the sheet from being pulled above its resting place. Let go at 120
  // it asks to close; at exactly 100 it still springs back.
  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => offset.set(Math.max(translationY, 0)))
    .onEnd(() => {
      // Gesture callbacks run on the UI thread, while `onClose` is an ordinary function of the
      // React Native thread and must be scheduled there.
      if (offset.get() > FAR) scheduleOnRN(onClose);
      else offset.set(withSpring(0, { damping: 20, stiffness: 90 }));
    });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View
      aria-modal
      style={[styles.sheet, styles.bottom, { width: W, paddingBottom: bottom }, style, moved]}
    >
      <GestureDetector gesture={drag}>
        <View>{header ?? <View style={styles.grip} />}</View>
      </GestureDetector>
      {children}
    </Animated.View>
  );
}

/**
 * `onClose` stays in `panel` because both the overlay and the drag need it; `SideSheet` takes it
 * out, as its panel has no drag.
 */
export const BottomSheet = ({ visible, dim, ...panel }: Props) => (
  <Overlay visible={visible} onClose={panel.onClose} place="bottom" dim={dim}>
    <BottomPanel {...panel} />
  </Overlay>
);

/**
 * No header, since a side panel isn't dragged.
 */
type SideProps = Omit<Props, "header"> & { side?: "start" | "end" };

function SidePanel({ side, style, children }: Pick<SideProps, "side" | "style" | "children">) {
  // Positive x points right, so a "start" panel comes in from the left and an "end" one from the
  // right. The whole window width is more than the panel ever takes, which hides it fully at
  // first.
  const offset = useSharedValue(side === "start" ? -W : W);
  const insets = useSafeAreaInsets();
  useEffect(() => offset.set(withTiming(0)), [offset]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // The panel is as high as the window and so has to clear the bars at both ends. `style` comes
  // later in the list and can override this padding.
  const room = { paddingTop: insets.top, paddingBottom: insets.bottom };
  return (
    <Animated.View aria-modal style={[styles.sheet, styles.side, room, style, moved]}>
      {children}
    </Animated.View>
  );
}

export const SideSheet = ({ visible, onClose, dim, side = "end", ...panel }: SideProps) => (
  <Overlay visible={visible} onClose={onClose} place={side} dim={dim}>
    <SidePanel side={side} {...panel} />
  </Overlay>
);

/**
 * A side panel takes 85% up to a limit: 340 in a window of 400, but 365 rather than 425 in one of
 * 500. `grip` has no colour; it is just an area to drag by.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: themeColors.white },
  bottom: { maxHeight: "95%", borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  side: { width: "85%", maxWidth: 365, height: "100%" },
  grip: { height: 15 },
});
