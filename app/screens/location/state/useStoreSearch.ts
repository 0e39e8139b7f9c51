import { useState } from "react";
import { useHyperlocalState } from "../../../store/accessors";
import { storeApi } from "../../../store/requests/sharedRequests";
import { logError } from "../../../utils/logging/log";
import { useNewest } from "../../../utils/newest";
import { type Place, PROBLEMS, placeOfLocation, resolvePlace, searchWordOf } from "./places";
import type { StoreDetail } from "./stores";
import { usePlaceSearch } from "./usePlaceSearch";
import { useSavedAddresses } from "./useSavedAddresses";

type Query = Parameters<typeof storeApi>[0];

/** A place with what the search has learnt of it. `address` is the word that was searched for. */
export type SearchedPlace = Place & { address: string };
type Found = { stores: readonly StoreDetail[]; place?: SearchedPlace };

const NOTHING: Found = { stores: [] };

/** From a typed text by way of a place to its stores. `whenNone` is said when there aren't any. */
export function useStoreSearch(query: Query, whenNone: string) {
  const { locationPlaces: here } = useHyperlocalState();
  const saved = useSavedAddresses();
  const begin = useNewest();
  const [found, setFound] = useState(NOTHING);
  const [asked, setAsked] = useState<SearchedPlace>();
  const [isSearching, setSearching] = useState(false);
  // `onRest` is called only after a pause: by then all that `_locationStoreApi` uses is defined.
  const search = usePlaceSearch({
    saved,
    onRest: (text): boolean => {
      const isHere = Boolean(text) && text === here.address;
      if (isHere) _locationStoreApi(placeOfLocation(here));
      return isHere;
    },
  });

  const end = (result: Found, problem = "") => {
    setFound(result);
    if (result.place) setAsked(result.place);
    setSearching(false);
    search.setProblem(problem);
  };

  /** `more` goes into this one request. */
  async function _locationStoreApi(wanted: Place, more?: Query): Promise<void> {
    const isNewest = begin();
    const address = searchWordOf(wanted);
    search.settle(address);
    setAsked({ ...wanted, address });
    setSearching(true);
    const known = await resolvePlace(wanted).catch((error) => logError(error, "useStoreSearch"));
    if (!isNewest()) return;
    if (!known) return end(NOTHING, PROBLEMS.noMap);
    const { named, ...where } = known;
    const { latitude, longitude, postcode: pincode } = where;
    const answer = await storeApi({
      ...query,
      searchWord: address,
      latitude,
      longitude,
      pincode,
      ...more,
    });
    if (!isNewest()) return;
    const place = { ...wanted, ...where, address };
    if (!answer?.success) return end({ stores: [], place }, PROBLEMS.noAnswer);
    const stores = answer.results ?? [];
    end({ stores, place }, stores.length > 0 ? "" : whenNone);
  }

  return {
    ...found,
    /** The place of the last search, whether it has been answered or not. */
    asked,
    search,
    isSearching,
    _locationStoreApi,
    /** Asks once more for the field's text: for its stores if it names the last place, else for places. */
    repeat: () => (asked?.address === search.text ? _locationStoreApi(asked) : search.lookUp()),
    /** Call it before a slow step, such as locating the phone. It returns a check that nothing else was begun since. */
    begin,
    /** Ends any search under way, whose answer would overwrite the text. */
    type(text: string, keepsStores: boolean) {
      begin();
      end(keepsStores ? found : NOTHING);
      search.type(text);
    },
  };
}
