/*
 * Builds the panels that slide in over the app from the bottom or from a side. `Overlay` brings
 * the backdrop and Back, the panel its safe margins and its movement. A bottom sheet can also be
 * dragged: `useDrag` measures the way, the panel is drawn that much lower, and a release far
 * enough down calls the same `onClose`. The owner has to turn `visible` false.
 */
import { type ReactNode, useRef, useState } from "react";
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { H, W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { type MovingStyle, MovingView } from "../layout/MovingView";
import { Overlay } from "./Overlay";
import { slideFrom } from "./slideFrom";

/** A sheet that was dragged this far closes. */
const FAR = 100;
/** A touch that moved this far drags the sheet, and no longer presses anything in its header. */
const SLACK = 8;

/** How far down the sheet was dragged, and what its grip needs for that. */
function useDrag(onFar: () => void) {
  const [way, setWay] = useState(0);
  // A ref, since nothing drawn depends on it; `way` is state because each move has to redraw the
  // panel.
  const start = useRef(0);
  const wayTo = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  const grip = {
    // Asked before the children are, so the start is noted even when the touch lands on an icon.
    // Returning false leaves the press to that icon.
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      start.current = nativeEvent.pageY;
      return false;
    },
    onStartShouldSetResponder: () => true,
    // Takes a touch over from an icon in the header. Started at 300, it remains a press at 308 and
    // drags at 309; upward moves are negative and never take over.
    onMoveShouldSetResponder: (event: GestureResponderEvent) => wayTo(event) > SLACK,
    // Held at 0, so the sheet can't be pulled above its place.
    onResponderMove: (event: GestureResponderEvent) => setWay(Math.max(wayTo(event), 0)),
    // At 100 the sheet goes back, at 101 it closes. `way` is kept then, so it doesn't jump up
    // before it goes.
    onResponderRelease: () => (way > FAR ? onFar() : setWay(0)),
    onResponderTerminate: () => setWay(0),
  };
  return [way, grip] as const;
}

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
  const { bottom } = useSafeAreaInsets();
  const [way, grip] = useDrag(onClose);
  // The transition is there only at rest: the sheet glides back in 250 ms, but follows the finger
  // without delay.
  return (
    <MovingView
      aria-modal
      style={[
        styles.sheet,
        styles.bottom,
        { paddingBottom: bottom },
        style,
        slideFrom([{ translateY: H }]),
        { transform: [{ translateY: way }] },
        way === 0 && styles.back,
      ]}
    >
      <View {...grip}>{header ?? <View style={styles.grip} />}</View>
      {children}
    </MovingView>
  );
}

export const BottomSheet = ({ visible, dim, ...panel }: Props) => (
  <Overlay visible={visible} onClose={panel.onClose} place="bottom" dim={dim}>
    <BottomPanel {...panel} />
  </Overlay>
);

type SideProps = Omit<Props, "header"> & { side?: "start" | "end" };

function SidePanel({ side, style, children }: Pick<SideProps, "side" | "style" | "children">) {
  const insets = useSafeAreaInsets();
  const slide = slideFrom([{ translateX: side === "start" ? -W : W }]);
  // A side sheet has the full height, so it keeps clear of both edges, where the bottom sheet
  // minds only the lower one.
  const room = { paddingTop: insets.top, paddingBottom: insets.bottom };
  return (
    <MovingView aria-modal style={[styles.sheet, styles.side, room, style, slide]}>
      {children}
    </MovingView>
  );
}

export const SideSheet = ({ visible, onClose, dim, side = "end", ...panel }: SideProps) => (
  <Overlay visible={visible} onClose={onClose} place={side} dim={dim}>
    <SidePanel side={side} {...panel} />
  </Overlay>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: themeColors.white },
  bottom: { width: "100%", maxHeight: "95%", borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  side: { width: "85%", maxWidth: 365, height: "100%" },
  grip: { height: 15 },
  back: { transitionProperty: "transform", transitionDuration: "250ms" } as MovingStyle,
});
