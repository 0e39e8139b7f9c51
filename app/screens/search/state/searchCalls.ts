/*
 * Asks the engine for words to search for, through one request that two thunks share. Suggestions
 * for a typed word go straight back to the caller, while the trending words pass through a cache
 * and end in the store. Customer, cart and brand are read from the state when the request starts,
 * so callers give little more than the word.
 */
import * as v from "valibot";
import { CTSearch } from "../../../analytics/crm/browsing";
import { API_CONSTANTS } from "../../../api/constants";
import {
  getBrandNameForPlpEngine,
  getHeaderForPlpEngine,
  postPLPEngineDataApi,
} from "../../../api/engine";
import type { ApiResponse } from "../../../api/http";
import { listOf, text } from "../../../api/reading";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { CacheHelper } from "../../../utils/storage/cache";
import { setTrendingList, type TrendingWords } from "./trendingSlice";

const suggestionReader = v.looseObject({ terms: text });
export type Suggestion = v.InferOutput<typeof suggestionReader>;
type WordsAnswer = ApiResponse<Suggestion[]> & { searchWordsData?: TrendingWords };

/**
 * In seconds.
 */
const HOUR = 3600;

/** The selected brand's suggestions for a word; without one, its trending words and occasions. */
const askForWords =
  (thunk: string, searchword = ""): AppThunk<Promise<WordsAnswer | null>> =>
  (dispatch, getState) => {
    const { BrandReducer, CoreUserReducer } = getState();
    const { customerId, cartId } = CoreUserReducer;
    const brand = getBrandNameForPlpEngine(BrandReducer.selectedBrandConfig.brandTitle);
    return dispatch(
      runRequest<Suggestion[]>({
        slice: "search",
        thunk,
        reader: listOf(suggestionReader),
        call: () =>
          postPLPEngineDataApi(API_CONSTANTS.GET_AUTO_SEARCH_RESULT, {
            ...getHeaderForPlpEngine(),
            customerId,
            cartId,
            brand,
            validateHash: true,
            searchword,
          }),
      }),
    );
  };

/** Null when no answer came. */
export const getSearchResults =
  (word: string): AppThunk<Promise<WordsAnswer | null>> =>
  async (dispatch, getState) => {
    // Read before the wait, so that the event names the brand in which the word was asked for,
    // even if the shopper switches meanwhile.
    const { selectedApp } = getState().BrandReducer;
    const answer = await dispatch(askForWords("getSearchResults", word));
    if (answer) CTSearch(word, answer.results, selectedApp);
    return answer;
  };

/** Loads what the selected brand proposes to search for, once an hour. A refusal too is kept that long. */
export const getTrendingList =
  ({ brand }: { brand: string }): AppThunk<Promise<WordsAnswer | null>> =>
  async (dispatch, getState) => {
    // A function and not a value, because the brand can change during either wait below.
    const isSelected = () => getState().BrandReducer.selectedApp === brand;
    const key = `trendingWordData_${brand}`;
    let answer = await CacheHelper.getCache<WordsAnswer>(key);
    // The request goes by the selected brand and not by `brand`. Without this check another
    // brand's words could be saved under this key.
    if (!answer && isSelected()) {
      answer = await dispatch(askForWords("getTrendingList"));
      if (answer) CacheHelper.saveCache(key, answer, HOUR);
    }
    // A kept refusal ends here and leaves the list in the store as it was.
    if (answer?.success && isSelected()) {
      dispatch(setTrendingList({ data: answer.searchWordsData }));
    }
    return answer;
  };
