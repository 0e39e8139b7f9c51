/*
 * Mounts an audio player for one sound and starts it through its ref.
 */
import { useEffect, useRef } from "react";
import { AudioPlayer } from "../../components/media/AudioPlayer";
import { CdnPaths } from "../../config/cdnPaths";
import { ROUTE_NAMES } from "../../navigation/routes";
import { maySound } from "../../platform/sound";

const SOUND = `${CdnPaths.cdn}${CdnPaths.audioSubPath}audio/DV_salemicrositeload_soundeffect.wav`;

/** Greets the visitor of Dravemont's game page, once. */
export function GameSound() {
  const player = useRef<{ onPlay: () => void }>(null);
  useEffect(() => {
    // An effect runs after the ref is attached, and the empty dependency list keeps later renders
    // from starting the sound again.
    if (maySound()) player.current?.onPlay();
  }, []);
  return <AudioPlayer ref={player} uri={SOUND} brandName="dv" screenName={ROUTE_NAMES.MICROSITE} />;
}
