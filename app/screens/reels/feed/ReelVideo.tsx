/*
 * Plays one video and recovers from its failure through three phases. An error in the player leads
 * from playing to failed, a press on the notice to retrying, and a timer back to playing. The
 * player is unmounted in between, so a retry mounts a new one.
 */
import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { PlayerView } from "../../../components/media/PlayerView";
import { usePlayer } from "../../../components/media/usePlayer";
import { UIStrings } from "../../../config/uiStrings";
import { Notice, Waiting } from "./Notice";

const RETRY_AFTER = 3000;

type Props = { video: string; isMuted: boolean };

function Player({ video, isMuted, onError }: Props & { onError: () => void }) {
  const player = usePlayer(video, { repeat: true, isMuted, onError });
  // Playing starts on mount, pauses when the app leaves the foreground and goes on when it
  // returns.
  useEffect(() => {
    player.play();
    const watch = AppState.addEventListener("change", (state) =>
      state === "active" ? player.play() : player.pause(),
    );
    return () => watch.remove();
  }, [player]);
  return <PlayerView player={player} />;
}

/** A video that plays again and again, or the offer to try it once more. */
export function ReelVideo(props: Props) {
  const [phase, setPhase] = useState<"playing" | "failed" | "retrying">("playing");
  useEffect(() => {
    if (phase !== "retrying") return;
    const timer = setTimeout(() => setPhase("playing"), RETRY_AFTER);
    return () => clearTimeout(timer);
  }, [phase]);

  if (phase === "retrying") return <Waiting />;
  // A reel without a video address lands here even while playing, so a retry shows the spinner for
  // 3 seconds and then this notice again.
  if (phase === "failed" || !props.video) {
    return <Notice text={UIStrings.VIDEO_DID_NOT_COME} onRetry={() => setPhase("retrying")} />;
  }
  return <Player {...props} onError={() => setPhase("failed")} />;
}
