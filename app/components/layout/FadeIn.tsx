/*
 * Starts its children at opacity 0 and brings them to full over 250 ms.
 */
import { type MovingStyle, MovingView, type MovingViewProps } from "./MovingView";

const fadeIn: MovingStyle = {
  flex: 1,
  animationName: { from: { opacity: 0 } },
  animationDuration: "250ms",
};

export const FadeIn = (props: Omit<MovingViewProps, "style">) => (
  <MovingView {...props} style={fadeIn} />
);
