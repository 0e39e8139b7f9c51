import { useEventListener } from "expo";
import { useVideoPlayer, type VideoPlayer } from "expo-video";
import { useEffect } from "react";
import { logError } from "../../utils/logging/log";

// The player is not React's: it is steered by its properties.
export function steer(
  player: VideoPlayer,
  settings: Partial<Pick<VideoPlayer, "muted" | "currentTime">>,
) {
  Object.assign(player, settings);
}

type Options = { repeat: boolean; isMuted: boolean; onError: () => void };

/** The player of a video. It waits for `play()`, and without an address loads nothing. */
export function usePlayer(video: string | undefined, { repeat, isMuted, onError }: Options) {
  const player = useVideoPlayer(video?.replaceAll(" ", "%20") ?? null, (created) => {
    created.loop = repeat;
    created.muted = isMuted;
    // On an iPhone, players of expo-video 57 would else stop the shopper's music, even those without sound.
    created.audioMixingMode = "auto";
  });
  useEffect(() => steer(player, { muted: isMuted }), [player, isMuted]);
  useEventListener(player, "statusChange", ({ error }) => {
    if (!error) return;
    logError(error, "usePlayer", "error", video);
    onError();
  });
  return player;
}
