/*
 * Slides a picture from left to right at an even pace, without end. It starts its own width before
 * the left edge and ends at `W`, so on a page that wide the jump back happens out of sight.
 */
import { View } from "react-native";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { MovingView } from "../layout/MovingView";
import { Picture } from "./Picture";

/**
 * `seconds` is for one crossing of `W + width`: with 390 and 60, 9 seconds make 50 points a
 * second.
 */
type Props = { source: string; width: number; height: number; seconds: number };

/** A small picture that crosses the page again and again. */
export const RidingPicture = ({ source, width, height, seconds }: Props) => (
  <View aria-hidden style={{ width: "100%", overflow: "hidden" }}>
    <MovingView
      style={{
        animationName: {
          from: { transform: [{ translateX: -width }] },
          to: { transform: [{ translateX: W }] },
        },
        animationDuration: `${seconds}s`,
        animationTimingFunction: "linear",
        animationIterationCount: "infinite",
      }}
    >
      <Picture
        source={source}
        fit="contain"
        style={{ width, height, backgroundColor: themeColors.transparent }}
      />
    </MovingView>
  </View>
);
