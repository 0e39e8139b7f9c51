import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { BannerVideo } from "../../../components/media/BannerVideo";
import { Gradient } from "../../../components/media/Gradient";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";
import { usePageScroll } from "../../pageScroll";
import { isNotEmptyAem, usable } from "../../sections";

export type MediaProps = {
  image?: string;
  /** Shown in place of the picture, which is then its poster. */
  video?: string;
  /** Width to height. Left out, the style gives the height. */
  ratio?: number;
  style?: StyleProp<ViewStyle>;
  fit?: PictureFit;
  priority?: "normal" | "high";
  /** Of a picture; a video is no link. */
  onPress?: () => void;
  label?: string;
  /**
   * Left out, a video begins when it is pressed and stops when the page scrolls. One that plays "steadily" bears
   * scrolling while it is in view. "byItself" it also begins alone, without sound, and "endlessly" it then repeats, in
   * view or not.
   */
  plays?: "steadily" | "byItself" | "endlessly";
  /** Of a slide that isn't the one on show, the video stops. */
  isCurrent?: boolean;
  onPlayChange?: (isPlaying: boolean) => void;
  /** Darkens the lower part under light texts. */
  isShaded?: boolean;
  /** Darkens all of it, where they stand in the middle. */
  isDimmed?: boolean;
  /** Lies over the picture. Over a video it is told whether that plays. */
  children?: ReactNode | ((isPlaying: boolean) => ReactNode);
};

/** It stops while the page scrolls, and when its slide is turned away. */
function VideoPlayerHome({
  image,
  video,
  plays,
  isCurrent = true,
  onPlayChange,
  onPause,
  isPaused,
  shade,
}: MediaProps & {
  isPaused: boolean;
  onPause: (isPaused: boolean) => void;
  shade: ReactNode;
}) {
  const [isMuted, setMuted] = useState(true);
  const isEndless = plays === "endlessly";
  usePageScroll(() => !plays && onPause(true));
  useEffect(() => {
    if (!isCurrent) onPause(true);
  }, [isCurrent, onPause]);
  // A carousel that waits for this video to end would never turn again.
  const gone = useEffectEvent(() => onPlayChange?.(false));
  useEffect(() => () => gone(), []);
  return (
    <BannerVideo
      video={video}
      poster={usable(image)}
      isPaused={isPaused}
      isMuted={isMuted}
      onPause={onPause}
      onMute={setMuted}
      onPlayChange={onPlayChange}
      playsUnseen={isEndless}
      repeat={isEndless}
      shade={shade}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** The picture or video of a banner, with what stands on it. */
export function MediaBlock(props: MediaProps) {
  const { image, video, ratio, style, fit, priority, onPress, label, children } = props;
  const [isPaused, setPaused] = useState(!props.plays || props.plays === "steadily");
  const hasVideo = isNotEmptyAem(video);
  if (!hasVideo && !isNotEmptyAem(image) && !children) return null;
  const shade = (
    <>
      {props.isDimmed && <View style={styles.dim} />}
      {props.isShaded && (
        <Gradient
          colors={[themeColors.transparent, themeColors.transparentBlack7]}
          style={styles.shade}
        />
      )}
    </>
  );
  const content = typeof children === "function" ? children(hasVideo && !isPaused) : children;
  const frame = [ratio !== undefined && { aspectRatio: ratio }, styles.frame, style];
  if (hasVideo) {
    return (
      <View style={frame}>
        <VideoPlayerHome {...props} isPaused={isPaused} onPause={setPaused} shade={shade} />
        <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          {content}
        </View>
      </View>
    );
  }
  const picture = (
    <Picture source={usable(image)} fit={fit} priority={priority} style={frame}>
      {shade}
      {content}
    </Picture>
  );
  return onPress ? (
    <Touch role="link" label={label} onPress={onPress} style={styles.link}>
      {picture}
    </Touch>
  ) : (
    picture
  );
}

const styles = StyleSheet.create({
  // The link is as wide as the picture, even where the things around it are centred.
  link: { alignSelf: "stretch" },
  frame: { width: "100%", overflow: "hidden" },
  dim: {
    ...StyleSheet.absoluteFill,
    backgroundColor: themeColors.transparentBlack3,
    pointerEvents: "none",
  },
  shade: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    height: "60%",
    pointerEvents: "none",
  },
});
