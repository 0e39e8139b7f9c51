import { useEffect, useRef, useState } from "react";
import { suggestPlaces } from "../../../api/maps";
import { logError } from "../../../utils/logging/log";
import { useNewest } from "../../../utils/newest";
import { matchingAddresses, type Place, PROBLEMS } from "./places";

const PAUSE = 1000;
export const SHORTEST_SEARCH = 3;

type Options = {
  /** Offered before the map service is asked: all of them for no text, else those that match it. */
  saved?: readonly Place[];
  /** Hears of each text that has rested. True: it has seen to it, and nothing is offered. */
  onRest?: (text: string) => boolean;
};

/** A field's text and the places offered for it, once typing has paused. */
export function usePlaceSearch(options: Options = {}, initialText = "") {
  const [text, setText] = useState(initialText);
  const [rows, setRows] = useState<readonly Place[]>([]);
  const [problem, setProblem] = useState("");
  const begin = useNewest();
  // The saved addresses may come during the pause.
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const offer = (places: readonly Place[], why = "") => {
    setRows(places);
    setProblem(why);
  };

  const _onSearchHandle = async (typed: string, isNewest: () => boolean) => {
    const { saved = [], onRest } = latest.current;
    if (onRest?.(typed)) return;
    const matches = typed ? matchingAddresses(saved, typed) : saved;
    if (matches.length > 0 || typed.length < SHORTEST_SEARCH) {
      return offer(matches.map((address) => ({ ...address, isSaved: true })));
    }
    const places = await suggestPlaces(typed).catch((error) => logError(error, "usePlaceSearch"));
    if (!isNewest()) return;
    if (places) offer(places, places.length > 0 ? "" : PROBLEMS.notFound);
    else offer([], PROBLEMS.noMap);
  };

  const lookUp = (typed = text) => {
    const isNewest = begin();
    setTimeout(() => isNewest() && _onSearchHandle(typed, isNewest), PAUSE);
  };

  return {
    text,
    rows,
    /** Why nothing is offered. Owners tell their own troubles with the place here too. */
    problem,
    setProblem,
    lookUp,
    type(typed: string) {
      setText(typed);
      setProblem("");
      lookUp(typed);
    },
    /** Shows a text that needs no look-up, and ends the one under way. */
    settle(shown: string, kept: readonly Place[] = []) {
      begin();
      setText(shown);
      offer(kept);
    },
  };
}
