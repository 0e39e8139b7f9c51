import { CTSearchResultClicked } from "../../../analytics/crm/browsing";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { openPLPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { dispatch, getState } from "../../../store/holder";
import type { SearchHistoryEntry } from "../../../store/session/coreSlice";
import { decodeSafely, isEmpty } from "../../../utils/text/texts";
import { addHistory } from "./searchHistory";

type SearchType = "manual" | "predictive";

/** `length`: that of the term before it was decoded. */
const adobeButtonPage = (searchTerm: string, length: number, searchType: SearchType) =>
  adobeLoadCommon(ADOBE_PAGE_NAME.SEARCH_LISTING_PAGE, ADOBE_PAGE_CHANNEL.SEARCH, {
    searchTerm,
    search: searchTerm,
    searchType,
    searchResultCount: length,
    pageType: "search",
  });

function performNavigation(word: string, searchType: SearchType) {
  // Suggestions are encoded for an address; the engine takes the words as they are.
  const searchProduct = decodeSafely(word);
  openPLPScreen(navigationRef, { searchProduct, from: "search" });
  adobeButtonPage(searchProduct, word.length, searchType);
}

/** Shows the products for a word. It is remembered as `name`, which the shopper saw or typed. */
export function searchFor(name: string, word = name, searchType: SearchType = "predictive") {
  dispatch(addHistory({ name, collectionURL: name }));
  performNavigation(word, searchType);
}

/** The same for a row that was offered for what is typed so far. */
export function handleSearchResultClick(typed: string, name: string, word = decodeSafely(name)) {
  CTSearchResultClicked(typed, name, getState().BrandReducer.selectedApp);
  searchFor(name, word);
}

/** Opens an occasion's own page, or the products for its name. */
export function openOccasion(occasion: SearchHistoryEntry) {
  const { name, collectionURL } = occasion;
  dispatch(addHistory(occasion));
  if (isEmpty(collectionURL)) openPLPScreen(navigationRef, { searchProduct: name });
  else handleAEMNavigation(navigationRef, collectionURL);
}

/** Repeats a recent search. */
export function searchAgain(entry: SearchHistoryEntry) {
  const { name, collectionURL } = entry;
  // An occasion's name says what its page is about, but finds hardly anything as a word.
  if (isEmpty(collectionURL) || collectionURL === name) return handleSearchResultClick("", name);
  CTSearchResultClicked("", name, getState().BrandReducer.selectedApp);
  openOccasion(entry);
}
