/*
 * Puts together the search page: a toolbar with the input, recent searches, suggestions, trending
 * words and occasions, plus the voice sheet. `SearchScreen` owns the text and whether it is
 * listening; the sections read the rest from the store. Recent searches and occasions show only
 * while the input is empty, whereas suggestions follow the trimmed text. Typed, spoken and tapped
 * words all end in the functions of `./state/search`, which open the results. Losing focus resets
 * the page.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { buttonClick } from "../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../analytics/pages/vocabulary";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useTrendingSearchState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { BrowseByOccasion } from "./BrowseByOccasion";
import { handleSearchResultClick, searchAgain, searchFor } from "./state/search";
import { deleteHistory, forgetExpired, recentSearches } from "./state/searchHistory";
import { useSuggestions } from "./state/useSuggestions";
import { searchStyles } from "./styles";
import { ToolbarSearch } from "./ToolbarSearch";
import { VoiceSearchModal } from "./VoiceSearchModal";

/** Recent searches on show; more are kept. */
const MOST = 5;

function useSearchStyles() {
  const { colors, fonts, selectedApp } = useBrandTheme();
  return searchStyles(colors, fonts, selectedApp);
}

/**
 * Each name serves as the key and as what `deleteHistory` removes, which works because the history
 * holds a name once.
 */
function RecentSearches() {
  const dispatch = useAppDispatch();
  const styles = useSearchStyles();
  // The history is stored with the newest last, so the tail is taken first and then turned round.
  // Of seven searches, the third to the seventh are shown, the seventh on top.
  const recent = useSelector(recentSearches).slice(-MOST).reverse();
  if (recent.length === 0) return null;
  return (
    <>
      <View style={styles.recentContainer}>
        <Text role="heading" style={styles.recentTitle}>
          {UIStrings.RECENT_SEARCH}
        </Text>
        {recent.map((entry) => (
          <View key={entry.name} style={styles.historyContainer}>
            <Touch style={styles.historyRow} onPress={() => searchAgain(entry)}>
              <Text style={styles.historyText}>{entry.name}</Text>
            </Touch>
            <IconButton
              icon="IC_PDP_CROSS"
              label={`Forget ${entry.name}`}
              size={16}
              onPress={() => dispatch(deleteHistory(entry.name))}
            />
          </View>
        ))}
      </View>
      <View style={styles.divider} />
    </>
  );
}

/**
 * Offers the shopper's own words first and the suggested terms below. A tapped term is passed
 * along with what was typed, and with its lower-case, URL-encoded form: "Blue shirt" becomes
 * blue%20shirt. Without suggestions the typed words aren't offered either.
 */
function Suggestions({ typed }: { typed: string }) {
  const styles = useSearchStyles();
  const suggestions = useSuggestions(typed);
  if (suggestions.length === 0) return null;
  return (
    <>
      <Touch onPress={() => handleSearchResultClick(typed, typed)}>
        <Text style={styles.trendingText}>{UIStrings.RECOMMENDED}</Text>
        <Text style={styles.recommendText}>{typed}</Text>
      </Touch>
      <View style={styles.divider} />
      <View style={styles.typeContainer}>
        {suggestions.map(({ terms }) => (
          <Touch
            key={terms}
            onPress={() =>
              handleSearchResultClick(typed, terms, encodeURIComponent(terms.toLowerCase()))
            }
          >
            <Text style={styles.typeofsearch}>{terms}</Text>
          </Touch>
        ))}
      </View>
      <View style={styles.divider} />
    </>
  );
}

/**
 * A bar stands between two words but not after the last, so three words get two bars.
 */
function TrendingWords() {
  const styles = useSearchStyles();
  const { trending = [] } = useTrendingSearchState().trendingList;
  if (trending.length === 0) return null;
  return (
    <>
      <Text role="heading" style={styles.trendingText}>
        {UIStrings.TRENDING_SEARCH}
      </Text>
      <View style={styles.trendingSubContainer}>
        {trending.map(({ name }, at) => (
          <View key={name} style={themeStyles.rowCenter}>
            <Touch style={styles.trendingWord} onPress={() => searchFor(name)}>
              <Text style={styles.underline}>{name}</Text>
            </Touch>
            {at < trending.length - 1 && <Text style={styles.trendingTitle}>{"  |  "}</Text>}
          </View>
        ))}
      </View>
      <View style={styles.divider} />
    </>
  );
}

/**
 * Sent when the input gains focus, before there is a term to report, hence the empty one.
 */
const reportFocus = () =>
  buttonClick(
    ADOBE_LINK_NAME.SEARCH_INITIATE,
    ADOBE_PAGE_NAME.SEARCH_PAGE,
    ADOBE_PAGE_CHANNEL.SEARCH,
    { searchInitiate: 1, searchTerm: "" },
  );

export function SearchScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { selectedApp } = useBrandTheme();
  const [text, setText] = useState("");
  const [isListening, setListening] = useState(false);
  const styles = useSearchStyles();
  // Two values are kept apart on purpose: `text` is what the input shows, `typed` is what is
  // searched. With only spaces entered, `text` already hides the recent searches, while `typed` is
  // empty and can't be submitted.
  const typed = text.trim();

  // The screen can stay mounted after it loses focus, so its state is cleared by hand. Without
  // this a return would show the old text, and a sheet left open would start listening again.
  useEffect(() => {
    if (isFocused) return;
    setText("");
    setListening(false);
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each brand has searches of its own
  useEffect(() => {
    // Runs on each return to the screen and on each change of brand while it is in focus, so
    // outdated searches are dropped when the list comes into view.
    if (isFocused) dispatch(forgetExpired());
  }, [dispatch, isFocused, selectedApp]);

  // Passes the words as they were typed and, separately, in lower case. Blank input is ignored.
  const handleSubmit = () => {
    if (typed) searchFor(typed, typed.toLowerCase(), "manual");
  };
  // A recogniser may capitalise what it heard, so "Blue Shirt" is searched as "blue shirt".
  const handleVoiceSubmit = (spoken: string) => searchFor(spoken.toLowerCase());

  return (
    <View style={themeStyles.aemPage}>
      <ToolbarSearch
        search={text}
        setSearchText={setText}
        setModalVisible={setListening}
        handleSubmit={handleSubmit}
        onSearchFocus={reportFocus}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.searchContainer}
      >
        {!text && <RecentSearches />}
        <Suggestions typed={typed} />
        <TrendingWords />
        {!text && <BrowseByOccasion />}
      </ScrollView>
      {/* What is said after the screen was left opens nothing. */}
      {isFocused && (
        <VoiceSearchModal
          modalVisible={isListening}
          setModalVisible={setListening}
          handleSubmit={handleVoiceSubmit}
        />
      )}
    </View>
  );
}
