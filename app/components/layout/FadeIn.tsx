import type { ReactNode } from "react";
import { type MovingStyle, MovingView } from "./MovingView";

const fadeIn: MovingStyle = {
  flex: 1,
  animationName: { from: { opacity: 0 } },
  animationDuration: "250ms",
};

export const FadeIn = ({ children }: { children: ReactNode }) => (
  <MovingView style={fadeIn}>{children}</MovingView>
);
