/*
 * Turns typed text into suggestions in two steps: the text becomes the word after a pause, and the
 * word starts the request and its analytics event. Only the answer for the latest word reaches the
 * state.
 */
import { useEffect, useState } from "react";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { isOnline } from "../../../platform/network";
import { useAppDispatch } from "../../../store/accessors";
import { getSearchResults, type Suggestion } from "./searchCalls";

const PAUSE = 500;
const SHORTEST = 3;

/** What the engine proposes for the text, asked once the shopper pauses. */
export function useSuggestions(text: string): readonly Suggestion[] {
  const dispatch = useAppDispatch();
  const [word, setWord] = useState("");
  const [suggestions, setSuggestions] = useState<readonly Suggestion[]>([]);

  useEffect(() => {
    // Each change of the text cancels the timer before it, so quick typing leads to one request,
    // half a second after the last key.
    const timer = setTimeout(() => setWord(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  useEffect(() => {
    if (!word) setSuggestions([]);
    if (word.length < SHORTEST) return;
    const { pageName, channel } = getCurrentPage(ROUTE_NAMES.SEARCH);
    buttonClick("search click", pageName, channel, { searchInitiated: 1, searchTerm: word });
    let isLatest = true;
    dispatch(getSearchResults(word)).then((answer) => {
      // Without a connection the last ones are better than none.
      if (isLatest && (answer || isOnline())) setSuggestions(answer?.results ?? []);
    });
    // Answers can come out of order. This drops one whose word has been replaced, or whose screen
    // has gone.
    return () => {
      isLatest = false;
    };
  }, [dispatch, word]);

  // Goes by the text and not by the delayed word, so the list disappears at once when the text
  // gets too short.
  return text.length < SHORTEST ? [] : suggestions;
}
