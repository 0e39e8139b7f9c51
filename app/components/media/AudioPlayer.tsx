import { useEventListener } from "expo";
import { setAudioModeAsync, useAudioPlayer } from "expo-audio";
import { type Ref, useEffect, useImperativeHandle, useState } from "react";
import type { AnyBrandKey } from "../../config/brandKeys";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState, useCoreState, usePDPState } from "../../store/accessors";
import { logError } from "../../utils/logging/log";
import { isEmpty } from "../../utils/text/texts";

type SoundProps = { uri: string; isPaused: boolean; onEnd: () => void };

/** The shopper's music and the page's films play on beside it. An iPhone that is set to silent stays so. */
function Sound({ uri, isPaused, onEnd }: SoundProps) {
  const player = useAudioPlayer(uri, { keepAudioSessionActive: true });
  useEffect(() => {
    if (isPaused) return player.pause();
    let isWanted = true;
    const play = () => {
      if (isWanted) player.play();
    };
    // Set before each play, as videos change the phone's mode.
    setAudioModeAsync({ interruptionMode: "mixWithOthers" }).then(play, play);
    return () => {
      isWanted = false;
    };
  }, [player, isPaused]);
  useEventListener(player, "playbackStatusUpdate", async ({ didJustFinish, error }) => {
    if (error) logError(error, "AudioPlayerBackground", "error");
    if (!didJustFinish) return;
    await player.seekTo(0);
    onEnd();
  });
  return null;
}

type BackgroundProps = SoundProps & {
  /** Heard only while its brand is in view. */
  isBrandSpecific: boolean;
  brandName: AnyBrandKey;
  screenName: string;
};

/** Plays a sound. There is nothing to see. */
function AudioPlayerBackground({
  isBrandSpecific,
  brandName,
  screenName,
  ...sound
}: BackgroundProps) {
  const { selectedApp } = useBrandState();
  const { selectedPdpApp } = usePDPState();
  const inView = screenName === ROUTE_NAMES.PDP ? selectedPdpApp : selectedApp;
  if (isEmpty(sound.uri) || (isBrandSpecific && brandName !== inView)) return null;
  return <Sound key={sound.uri} {...sound} />;
}

type Props = {
  ref?: Ref<{ onPlay: () => void }>;
  uri: string;
  brandName: AnyBrandKey;
  /** The route on show when left out. */
  screenName?: string;
};

/** A sound effect of a campaign: `onPlay()` plays it once. While another brand is in view it waits. */
export function AudioPlayer({ ref, uri, brandName, screenName }: Props) {
  const { currentRouteName } = useCoreState();
  const [isPlaying, setPlaying] = useState(false);
  useImperativeHandle(ref, () => ({ onPlay: () => setPlaying(true) }), []);
  return (
    isPlaying && (
      <AudioPlayerBackground
        uri={uri}
        isPaused={false}
        isBrandSpecific
        brandName={brandName}
        screenName={screenName ?? currentRouteName}
        onEnd={() => setPlaying(false)}
      />
    )
  );
}
