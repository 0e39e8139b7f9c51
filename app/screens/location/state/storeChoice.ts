/*
 * Writes a choice to three places: `brandStoreData` in the slice, the device's entry, and
 * `storeData`, which takes over that entry. The slice's brand data changes first, so the app sees
 * it at once; `changeEntry` then merges the change into the device's copy, and its result becomes
 * `storeData`. `enterStore` and `getCurrentStore` set a whole choice and end in `saveStoreData`,
 * while the switch and its lapse go through `saveStoreToggle`, which leaves the store itself
 * alone.
 */
import {
  CTExpressDeliveryClickedOFF,
  CTExpressDeliveryClickedON,
  CTExpressDeliveryStoreChange,
} from "../../../analytics/crm/delivery";
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { BRANDS, type BrandKey } from "../../../config/brandKeys";
import { runRequest } from "../../../store/requests/request";
import { ensureRegistered } from "../../../store/session/device";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { hoursBetweenDates } from "../../../utils/text/times";
import {
  type BrandStoreSelection,
  type ChosenPlace,
  setBrandStoreData,
  setBrandStoreToggle,
  setLocationPlaces,
  setPostCode,
  setStoreData,
} from "./hyperlocalSlice";
import { changeEntry } from "./storeEntry";
import { STORE_SEARCH, type StoreDetail, storesReader } from "./stores";

// All that changes from which store a brand's orders come.

type Done = AppThunk<Promise<void>>;

/**
 * No `hyperlocalActiveDate` is set, so a choice made here doesn't lapse until the switch stamps
 * one.
 */
const choiceOf = (
  store: StoreDetail,
  place: ChosenPlace,
  regionId?: string,
): BrandStoreSelection => ({
  ...place,
  enabled: true,
  store: { ...store, regionId },
  postcode: toId(place.postcode),
});

const saveStoreData =
  (brand: BrandKey, store: StoreDetail, place: ChosenPlace, regionId?: string): Done =>
  async (dispatch) => {
    dispatch(setPostCode(place.postcode ?? ""));
    const own = { store: { ...store, regionId }, enabled: true };
    dispatch(
      setStoreData(await changeEntry(() => ({ ...place, global_store: store, [brand]: own }))),
    );
  };

const saveStoreToggle =
  (brand: BrandKey, enabled: boolean): Done =>
  async (dispatch) => {
    const toggle = { enabled, hyperlocalActiveDate: enabled ? new Date().toISOString() : null };
    dispatch(setBrandStoreToggle({ brand, ...toggle }));
    // Entries merge at the top level only, so without `old[brand]` the brand's store would be lost
    // from the device.
    dispatch(setStoreData(await changeEntry((old) => ({ [brand]: { ...old[brand], ...toggle } }))));
  };

/**
 * Two missing addresses don't count as the same.
 */
export const isSameAddress = (one?: string, other?: string) =>
  one !== undefined && one.toLowerCase() === other?.toLowerCase();

/** Orders go to one place: the stores that other brands have for another one are forgotten. */
export const enterStore =
  (brand: BrandKey, store: StoreDetail, place: ChosenPlace, regionId?: string): Done =>
  (dispatch, getState) => {
    // Taken before the dispatch below, as the old switch decides whether the ON event is sent.
    const before = getState().hyperlocalReducer.brandStoreData;
    const choice = choiceOf(store, place, regionId);
    const kept = BRANDS.map((key) => [
      key,
      isSameAddress(before[key]?.address, place.address) ? before[key] : { enabled: false },
    ]);
    // The new choice comes last, so it replaces the brand's own even where the address matches.
    dispatch(setBrandStoreData({ ...Object.fromEntries(kept), [brand]: choice }));
    CTExpressDeliveryStoreChange(choice, brand);
    if (!before[brand]?.enabled) CTExpressDeliveryClickedON(choice, brand);
    return dispatch(saveStoreData(brand, store, place, regionId));
  };

export const switchStoreMode =
  (brand: BrandKey, isOn: boolean): Done =>
  (dispatch, getState) => {
    const choice = getState().hyperlocalReducer.brandStoreData[brand] ?? {};
    // Turning off also forgets the place found earlier.
    if (!isOn) dispatch(setLocationPlaces({}));
    (isOn ? CTExpressDeliveryClickedON : CTExpressDeliveryClickedOFF)(choice, brand);
    return dispatch(saveStoreToggle(brand, isOn));
  };

/**
 * Exactly at the limit the choice still holds; one without a date has no limit.
 */
const hasLapsed = ({ enabled, hyperlocalActiveDate: since }: BrandStoreSelection) =>
  enabled &&
  !!since &&
  hoursBetweenDates(since, Date.now()) > BrandConstants.HYPERLOCAL_ACTIVE_HOURS;

/** A choice that was turned on by the switch holds for a while only. */
export const switchOffLapsed = (): AppThunk => (dispatch, getState) => {
  for (const brand of BRANDS) {
    const choice = getState().hyperlocalReducer.brandStoreData[brand];
    // Not awaited: the slice changes within this loop, and the writes to the device queue up in
    // `changeEntry`.
    if (choice && hasLapsed(choice)) dispatch(saveStoreToggle(brand, false));
  }
};

/** Makes the store of a link its brand's choice; the place is the store's own. */
export const getCurrentStore =
  (brand: BrandKey, storeId: string): Done =>
  async (dispatch, getState) => {
    await dispatch(ensureRegistered());
    const body = { storeId, isStoreMode: STORE_SEARCH.one };
    const shopid = BrandConstants.ID_BRAND_MAPPING[brand];
    const answer = await dispatch(
      runRequest<StoreDetail[]>({
        slice: "HyperlocalSlice",
        thunk: "getCurrentStore",
        call: () => postDataApi(API_CONSTANTS.GET_CURRENT_STORE, body, { shopid }),
        reader: storesReader,
        onRefusal: (message) => showToast(message, "error"),
      }),
    );
    const store = answer?.success && answer.results?.[0];
    // A refusal or an empty list leaves the choice as it was.
    if (!store) return;
    const { address, pincode: postcode = "", latitude = "", longitude = "" } = store;
    // The blanks are needed: the entry is merged, so an `id_address` of 501 from a former place
    // would otherwise stay beside this store's postcode.
    const place = { address: "", id_address: "", placeId: "", postcode, latitude, longitude };
    // Read after the request, so choices made while it ran aren't overwritten; other brands stay,
    // whatever their address.
    const { brandStoreData } = getState().hyperlocalReducer;
    dispatch(
      setBrandStoreData({ ...brandStoreData, [brand]: choiceOf(store, { ...place, address }) }),
    );
    await dispatch(saveStoreData(brand, store, place));
  };
