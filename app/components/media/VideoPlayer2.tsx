import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useBrandState } from "../../store/accessors";
import { H, W } from "../../theme/metrics";
import { BannerVideo } from "./BannerVideo";

type Props = {
  videoUri: string;
  posterUri?: string;
  containerStyle?: StyleProp<ViewStyle>;
  videoViewStyle?: StyleProp<ViewStyle>;
  /** It plays on after it was scrolled away. */
  autoLoad?: boolean;
  repeat?: boolean;
  /** Tall, in the one brand that has tall videos. */
  isVertical?: boolean;
  onVideoPlayChanged?: (isPlaying: boolean) => void;
};

/** A video that keeps by itself whether it plays. It starts at once, without sound. */
export function VideoPlayer2({
  videoUri,
  posterUri,
  containerStyle,
  videoViewStyle,
  autoLoad = false,
  repeat = false,
  isVertical = false,
  onVideoPlayChanged,
}: Props) {
  const { selectedApp } = useBrandState();
  const [isPaused, setPaused] = useState(false);
  const [isMuted, setMuted] = useState(true);
  const isTall = isVertical && selectedApp === "bn";
  return (
    <BannerVideo
      video={videoUri}
      poster={posterUri}
      isPaused={isPaused}
      isMuted={isMuted}
      onPause={setPaused}
      onMute={setMuted}
      onPlayChange={onVideoPlayChanged}
      repeat={repeat}
      playsUnseen={autoLoad}
      fit="contain"
      posterFit="stretch"
      style={[{ width: W, height: W }, containerStyle, isTall && { width: W, height: H * 0.76 }]}
      videoStyle={videoViewStyle}
    />
  );
}
