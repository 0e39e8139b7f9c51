/*
 * Plays an animation in the browser with lottie-web, which is fetched only once an animation is
 * mounted. The effect hands the player the empty view as its container, and a new `source` or
 * `loop` tears the old animation down and starts another.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import type { AnimationProps } from "./Animation";

export function Animation({ source, loop = true, style, onEnd }: AnimationProps) {
  const host = useRef<View>(null);
  // As an effect event it calls the latest `onEnd`, without a new callback restarting the
  // animation.
  const ended = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    let stop = () => {};
    let isGone = false;
    import("lottie-web/build/player/lottie_light").then(({ default: player }) => {
      if (isGone || !source) return;
      const playing = player.loadAnimation({
        container: host.current as unknown as Element,
        renderer: "svg",
        loop,
        // A copy: lottie-web 5.13 writes into the document, in which no object may stand twice.
        animationData: JSON.parse(JSON.stringify(source)),
      });
      playing.addEventListener("complete", ended);
      stop = () => playing.destroy();
    });
    return () => {
      isGone = true;
      stop();
    };
  }, [source, loop]);
  return source && <View ref={host} style={style} />;
}
