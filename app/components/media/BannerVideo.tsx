import { NavigationContext } from "@react-navigation/native";
import { useEventListener } from "expo";
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useBrandTheme } from "../../theme/brandTheme";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { isEmpty } from "../../utils/text/texts";
import { Touch } from "../buttons/Touch";
import { Icon } from "./Icon";
import { Picture, type PictureFit } from "./Picture";
import { PlayerView } from "./PlayerView";
import { steer, usePlayer } from "./usePlayer";

/** A drawing that takes its size and colour, such as a theme pack's play button. */
export type ControlDrawing = (props: { width: number; height: number; fill: string }) => ReactNode;

type Props = {
  /** Without an address nothing is drawn. */
  video?: string;
  poster?: string;
  isPaused: boolean;
  isMuted: boolean;
  onPause: (isPaused: boolean) => void;
  onMute: (isMuted: boolean) => void;
  /** By then the video has been rewound and its owner asked to pause it. */
  onEnd?: () => void;
  /** Told at first too. */
  onPlayChange?: (isPlaying: boolean) => void;
  repeat?: boolean;
  /** It plays on after it was scrolled away. */
  playsUnseen?: boolean;
  fit?: "cover" | "contain";
  posterFit?: PictureFit;
  style?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
  playStyle?: StyleProp<ViewStyle>;
  muteStyle?: StyleProp<ViewStyle>;
  PlayDrawing?: ControlDrawing;
  PauseDrawing?: ControlDrawing;
  /** Lies over the video, under its controls. */
  shade?: ReactNode;
};

const CONTROLS_SHOW = 3000;
const WATCH = 1000;

function Player({
  video,
  poster,
  isPaused,
  isMuted,
  onPause,
  onMute,
  onEnd,
  onPlayChange,
  repeat = false,
  playsUnseen = false,
  fit = "cover",
  posterFit = fit,
  style,
  videoStyle,
  playStyle,
  muteStyle,
  PlayDrawing,
  PauseDrawing,
  shade,
}: Props & { video: string }) {
  const { selectedBrand } = useBrandTheme();
  const navigation = useContext(NavigationContext);
  const box = useRef<View>(null);
  const [hasStarted, setStarted] = useState(false);
  const [areControlsShown, setControlsShown] = useState(true);

  // A page has many videos, and each that loads takes memory and data. One with a poster waits until it is played.
  const [isWanted, setWanted] = useState(!poster || !isPaused);
  if (!isPaused && !isWanted) setWanted(true);
  const player = usePlayer(isWanted ? video : undefined, {
    repeat,
    isMuted,
    onError() {
      setWanted(false); // the next play loads it anew
      setStarted(false);
      onPause(true); // else a carousel would wait for its end
    },
  });

  const pause = useEffectEvent(() => onPause(true));
  const changed = useEffectEvent(() => onPlayChange?.(!isPaused));
  const whenSeen = useEffectEvent((play = () => {}) =>
    box.current?.measureInWindow((_x, top, _width, height) => {
      if (playsUnseen || (top + height >= 0 && top <= H)) play();
      else onPause(true);
    }),
  );

  useEffect(() => {
    changed();
    if (isPaused) {
      player.pause();
      return;
    }
    // Not before it is known to be in view: browsers complain of a start that is broken off.
    whenSeen(() => player.play());
    const hiding = setTimeout(() => setControlsShown(false), CONTROLS_SHOW);
    const watching = setInterval(() => whenSeen(), WATCH);
    // In the background the system stops the video, and doesn't start it again.
    const leaving = AppState.addEventListener(
      "change",
      (state) => state === "background" && pause(),
    );
    return () => {
      clearTimeout(hiding);
      clearInterval(watching);
      leaving.remove();
      setControlsShown(true);
    };
  }, [player, isPaused]);
  useEffect(() => navigation?.addListener("blur", () => pause()), [navigation]);

  // In a browser, expo-video 57 tells that a video plays while it still loads: the poster stays until there is
  // something to see.
  useEventListener(player, "playingChange", ({ isPlaying }) => {
    if (isPlaying && player.status === "readyToPlay") setStarted(true);
  });
  useEventListener(player, "statusChange", ({ status }) => {
    if (player.playing && status === "readyToPlay") setStarted(true);
  });
  useEventListener(player, "playToEnd", () => {
    if (repeat) return;
    steer(player, { currentTime: 0 });
    setStarted(false);
    onPause(true);
    onEnd?.();
  });

  const Play = PlayDrawing ?? selectedBrand?.PlayIcon;
  const large = { width: 54, height: 54, fill: themeColors.white };
  return (
    <View ref={box} style={[videoPlayerStyles.container, style]}>
      <PlayerView player={player} fit={fit} style={videoStyle} />
      {!hasStarted && (
        <Picture source={poster} fit={posterFit} style={[videoPlayerStyles.poster, videoStyle]} />
      )}
      {shade}
      <Touch
        label={isPaused ? "Play" : "Pause"}
        onPress={() => onPause(!isPaused)}
        style={[videoPlayerStyles.btnPlay, playStyle]}
      >
        {isPaused ? (
          Play ? (
            <Play {...large} />
          ) : (
            <Icon name="IC_PLAY" size={54} color={themeColors.white} />
          )
        ) : (
          <View style={{ opacity: areControlsShown ? 1 : 0 }}>
            {PauseDrawing ? (
              <PauseDrawing {...large} />
            ) : (
              <Icon name="IC_PAUSE" size={54} color={themeColors.white} />
            )}
          </View>
        )}
      </Touch>
      {!isPaused && (
        <Touch
          label={isMuted ? "Sound on" : "Sound off"}
          hitSlop={10}
          onPress={() => onMute(!isMuted)}
          style={[videoPlayerStyles.btnMute, muteStyle]}
        >
          <Icon name={isMuted ? "IC_MUTED" : "IC_SOUND"} color={themeColors.white} />
        </Touch>
      )}
    </View>
  );
}

/** A video in a banner, with its own controls. It pauses when it is scrolled away and when its screen or the app is left. */
export const BannerVideo = ({ video, ...rest }: Props) =>
  isEmpty(video) ? null : <Player key={video} video={video as string} {...rest} />;

const videoPlayerStyles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  poster: { position: "absolute", width: "100%", height: "100%" },
  btnPlay: { position: "absolute", alignSelf: "center" },
  btnMute: { position: "absolute", bottom: 18, end: 12 },
});
