/*
 * Draws the dressed model before a backdrop, as two full-size layers that can sway against each
 * other for a sense of depth. The rear layer holds the walls, the room pictures and the mirror
 * image, and the front one holds the shadow, the model and the turn buttons. One piece of state,
 * the side facing the viewer, decides both the model's picture and its reflection. Without
 * drifting, both layers rest where their sway would begin.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Path, Svg } from "../../../platform/svg";
import { IconButton } from "../../buttons/IconButton";
import { type MovingStyle, MovingView } from "../../layout/MovingView";
import { Picture, type PictureFit } from "../../media/Picture";
import type { Model } from "../state/fitting";
import { type Backdrop, pictureUri } from "../state/service";
import { vtrConfig } from "../vtrConfig";

/**
 * The backdrop travels from 0 to 30 and the model from 0 to -30, so they part by moving in
 * opposite directions. The side walls have this same width, which lets the left one fill the
 * widest gap the backdrop leaves.
 */
const SWAY = 30;
const SWAY_TIME = 8000;
/**
 * A negative delay starts the animation partway: -8000 * 20 / 30 gives -5333 ms, at which point
 * linear motion to 30 has reached 20. This must stay between 0 and SWAY.
 */
const BACKDROP_START = 20;

const shifted = (translateX: number) => ({ transform: [{ translateX }] });

/** To and fro between 0 and `end`, beginning at `start`. */
const drift = (start: number, end: number): MovingStyle => ({
  animationName: { from: shifted(0), to: shifted(end) },
  animationDuration: `${SWAY_TIME}ms`,
  animationDelay: `${Math.round((-SWAY_TIME * start) / end)}ms`,
  animationDirection: "alternate",
  animationIterationCount: "infinite",
  animationTimingFunction: "linear",
});

type LayerProps = {
  image?: string;
  fit?: PictureFit;
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * A missing image still yields a Picture, with an empty view as placeholder, so the stage can be
 * drawn before its pictures are known. Without a style the layer fills its parent.
 */
const Layer = ({ image, fit = "stretch", label, style = StyleSheet.absoluteFill }: LayerProps) => (
  <Picture
    source={pictureUri(image)}
    fit={fit}
    label={label}
    placeholder={<View />}
    style={style}
  />
);

/** The room's side wall, where the backdrop has moved away from the screen's edge. */
const Side = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.side, style]}>
    <Svg width="100%" height={SWAY} viewBox="0 0 1 1">
      <Path d="M0 1L1 0V1Z" fill={vtrConfig.text_color_2} />
    </Svg>
    <View style={styles.floor} />
  </View>
);

type Props = { model?: Model; backdrop?: Backdrop; hasMirror?: boolean; isDrifting: boolean };

/** The model in its room. */
export function Stage({ model, backdrop, hasMirror, isDrifting }: Props) {
  const [displayFront, setDisplayFront] = useState(true);
  // The defaults apply field by field when the model or one of its measures is undefined. Together
  // they come to 108% of the stage's height, so the foot of the picture's box is cut off by the
  // stage's hidden overflow.
  const { front, back, shadow, height = "76%", margin = "32%" } = model ?? {};
  // A model without a back picture shows its front, whatever was chosen before. The choice itself
  // is kept and counts again once a model with a back arrives.
  const showsFront = displayFront || !back;
  // The mirror shows the side turned away from the viewer, so the two pictures swap together. With
  // no back picture the reflection has no image.
  const [shown, mirrored] = showsFront ? [front, back] : [back, front];
  return (
    <View style={styles.stage}>
      <MovingView
        style={[
          StyleSheet.absoluteFill,
          isDrifting ? drift(BACKDROP_START, SWAY) : shifted(BACKDROP_START),
        ]}
      >
        <Side style={styles.leftSide} />
        <Side style={styles.rightSide} />
        <Layer image={backdrop?.tImage} />
        {hasMirror && <Layer image={mirrored} fit="contain" style={styles.reflection} />}
        <Layer image={backdrop?.mImage} />
      </MovingView>
      <MovingView style={[StyleSheet.absoluteFill, isDrifting && drift(0, -SWAY)]}>
        <Layer image={shadow} />
        <Layer
          image={shown}
          fit="contain"
          label={showsFront ? "The model from the front" : "The model from behind"}
          style={[styles.model, { top: margin, height }]}
        />
        {!!back &&
          [styles.turnLeft, styles.turnRight].map((place, at) => (
            <IconButton
              key={at ? "right" : "left"}
              icon="IC_ROTATE"
              label={at ? "Turn right" : "Turn left"}
              area={38}
              size={22}
              color={vtrConfig.text_color}
              onPress={() => setDisplayFront(!showsFront)}
              style={[styles.turn, place]}
            />
          ))}
      </MovingView>
    </View>
  );
}

/**
 * Order in the tree is depth here: the reflection lies over tImage and under mImage. The second
 * turn button is the first one flipped, and as there are just two sides, both do the same thing.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: "hidden" },
  side: {
    position: "absolute",
    width: SWAY,
    height: "100%",
    justifyContent: "flex-end",
    backgroundColor: vtrConfig.secondary_color,
  },
  leftSide: { left: -SWAY },
  rightSide: { right: -SWAY, transform: [{ scaleX: -1 }] },
  floor: { height: "22.5%", backgroundColor: vtrConfig.text_color_2 },
  // The middle of the reflection is a fifth of the width from the right edge.
  reflection: { position: "absolute", top: "40%", height: "45%", right: "-10%", width: "60%" },
  model: { position: "absolute", width: "100%" },
  turn: { position: "absolute", top: "65%", borderRadius: 19, backgroundColor: "#ffffffcc" },
  turnLeft: { left: "20%" },
  turnRight: { right: "22%", transform: [{ scaleX: -1 }] },
});
