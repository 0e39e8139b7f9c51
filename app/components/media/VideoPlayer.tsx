/*
 * Hands a video on to the banner under other prop names and keeps no state itself. A press on a
 * control only calls a setter; nothing changes until the owner passes the new value back.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { BannerVideo, type ControlDrawing } from "./BannerVideo";

type Props = {
  video?: string;
  /**
   * With a poster, a paused video isn't loaded before it is first played.
   */
  poster?: string;
  isPaused?: boolean;
  isMute?: boolean;
  /**
   * Called without a press too: at the end unless it repeats, after an error, or when scrolled
   * away.
   */
  setPaused?: (isPaused: boolean) => void;
  setMute?: (isMuted: boolean) => void;
  onEnd?: () => void;
  repeat?: boolean;
  styles?: Partial<Record<"bannerVideoStyle" | "playStyle" | "muteStyle", StyleProp<ViewStyle>>>;
  IcPlay?: ControlDrawing;
  IcPause?: ControlDrawing;
  onVideoPlayChanged?: (isPlaying: boolean) => void;
};

/** A video whose owner keeps whether it plays, so that one of several can be heard at a time. */
export const VideoPlayer = ({
  isPaused = false,
  isMute = true,
  setPaused = () => {},
  setMute = () => {},
  styles,
  IcPlay,
  IcPause,
  onVideoPlayChanged,
  ...rest
}: Props) => (
  <BannerVideo
    {...rest}
    isPaused={isPaused}
    isMuted={isMute}
    onPause={setPaused}
    onMute={setMute}
    onPlayChange={onVideoPlayChanged}
    style={styles?.bannerVideoStyle}
    playStyle={styles?.playStyle}
    muteStyle={styles?.muteStyle}
    PlayDrawing={IcPlay}
    PauseDrawing={IcPause}
  />
);
