import { useEffect, useState } from "react";
import { mayStartWithSound } from "../../../platform/autoplay";
import type { ProductHit } from "../../../utils/catalogue/product";

const HINT_SHOWS = 4000;

export type FeedVisit = ReturnType<typeof useFeedVisit>;

/** What all reels share, for as long as their screen lives. */
export function useFeedVisit() {
  const [isMuted, setMuted] = useState(() => !mayStartWithSound());
  const [isLowered, setLowered] = useState(false);
  const [showsHint, setShowsHint] = useState(true);
  /** The products that have come, by collection. */
  const [collections] = useState(() => new Map<string, ProductHit[]>());
  useEffect(() => {
    const timer = setTimeout(() => setShowsHint(false), HINT_SHOWS);
    return () => clearTimeout(timer);
  }, []);
  return { isMuted, setMuted, isLowered, setLowered, showsHint, collections };
}
