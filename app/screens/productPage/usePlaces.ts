/*
 * Remembers how far down the page each place lies and scrolls there on demand; until measure() has
 * told of a place, scrollTo() does nothing for it.
 */
import { useRef, useState } from "react";
import type { LayoutRectangle, ScrollView } from "react-native";
import type { Place } from "./page";

/** Where on the page the places are to which other parts lead. */
export function usePlaces() {
  const scroller = useRef<ScrollView>(null);
  // Kept in a ref, as a place that merely moves needs no new render.
  const positions = useRef<Partial<Record<Place, number>>>({});
  const [places, setPlaces] = useState<Partial<Record<Place, boolean>>>({});

  /** A place without content isn't there. */
  const measure = (place: Place, { y, height }: LayoutRectangle) => {
    positions.current[place] = y;
    const isThere = height > 0;
    // Handing back the same object lets React skip the update when nothing has changed.
    setPlaces((all) => ((all[place] ?? false) === isThere ? all : { ...all, [place]: isThere }));
  };
  const scrollTo = (place: Place) => {
    const y = positions.current[place];
    if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
  };
  const scrollToTop = () => scroller.current?.scrollTo({ y: 0, animated: false });
  return { scroller, places, measure, scrollTo, scrollToTop };
}
