/*
 * Decides which saved address a purchase without the bag goes to, and whether that address can be
 * used as it stands. `getInitData` fetches and stores the addresses, picks one, passes it through
 * `validateAddress`, and ends in the sheet, the address form or an error toast. `validateAddress`
 * also serves later changes of address, and relies on the `showMapAtAddressChange` flag that
 * `getInitData` puts into the store.
 */
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { dispatch, getState } from "../../store/holder";
import { showToast } from "../../utils/device/toast";
import { parseErrfromList } from "../../utils/text/messages";
import { isExpress, isFast } from "../bag/state/bagGroups";
import type { CartResponse } from "../bag/state/cartRecords";
import { getStoredAdrress, isAddressWrong, matchAddress, needsPin } from "../bag/state/checkout";
import {
  type SavedAddress,
  setAddressConfirmedInfo,
  setAddressList,
  setlatLongVerified,
  setShowMapAtAddressChange,
} from "../location/state/addressSlice";

type Id = number | string;

/**
 * A missing flag counts as neither no nor yes: here it becomes 1, and in `isYes` it becomes NaN.
 * Flags may be numbers or strings, so "0" is a no.
 */
const isNo = (flag?: Id) => Number(flag ?? 1) === 0;
const isYes = (flag?: Id) => Number(flag) === 1;

/** Whether an order can go to the address, and whether its pin on the map has to be confirmed first. */
export async function validateAddress(address?: SavedAddress) {
  const { showMapAtAddressChange } = getState().AddressReducer;
  const { address_verified, latlong_verified } = address ?? {};
  const isNew = isNo(address_verified);
  // No address, or one whose flag is neither 0 nor 1, passes without a check and leaves the
  // confirmed state in the store alone.
  if (!address || !(isNew || isYes(address_verified))) {
    return { canProceed: true, reShowMap: false };
  }
  // Only an address not yet verified costs this request; one with `address_verified` 1 skips it.
  if (isNew && (await isAddressWrong(address))) return { canProceed: false, reShowMap: false };
  const reShowMap = isNo(latlong_verified) && showMapAtAddressChange;
  if (reShowMap) dispatch(setAddressConfirmedInfo(""));
  else if (isNew || isYes(latlong_verified)) dispatch(setAddressConfirmedInfo("confirmed"));
  return { canProceed: true, reShowMap };
}

/** Where a purchase without the bag goes. */
export type AddressInfo = {
  defaultAddressId?: Id;
  /** The pin has to be confirmed first. */
  showMap: boolean;
  /** Pins matter for this purchase. */
  editFlow: boolean;
};

type Start = {
  /** What is bought at once. */
  cart: CartResponse;
  openSheet: (isOpen: boolean, addressId?: Id) => void;
  setAddressInfo: (info: AddressInfo) => void;
};

/** Finds the address for a purchase without the bag; opens its sheet, or the form for what is missing. */
export async function getInitData({ cart, openSheet, setAddressInfo }: Start) {
  const rows = cart.results?.[0]?.products ?? [];
  const answer = await getStoredAdrress(getState(), rows);
  const addresses = answer?.results?.[0]?.addresses ?? [];
  dispatch(setAddressList({ data: addresses }));
  if (!answer?.success) {
    showToast(parseErrfromList(answer?.msg), "error");
    return;
  }

  const state = getState();
  const { postcode } = state.CoreUserReducer.expressDeliveryAddress;
  const isHyperLocal = rows.some(isFast);
  const matched = matchAddress(state, addresses);
  const editFlow = needsPin(state, rows);
  // Has to come before `validateAddress` below, which reads this flag from the store to decide
  // about the pin.
  dispatch(setShowMapAtAddressChange(editFlow));
  const openForm = (params: object) =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.ADD_ADDRESS, {
      screen: UIStrings.CHECKOUT_LABEL,
      ...params,
    });
  // A pincode that was asked for and matches no saved address leads to a new address, even when
  // others are saved. With 110001 asked for and only 560002 saved, the form opens.
  if (addresses.length === 0 || (postcode && !matched)) {
    openForm({
      isNotShowGoogleMap: !editFlow,
      isHyperLocal,
      isExpreess: rows.some(isExpress),
      isDefault: true,
      from: "pdp",
    });
    return;
  }

  const isAskedFor = isHyperLocal || !!postcode;
  // The match counts only when a place was asked for or a row is fast; otherwise the default
  // address is taken. With neither, `address` is undefined, passes the check, and the sheet opens
  // without a chosen id.
  const address =
    (isAskedFor && matched) || addresses.find(({ default_address }) => isYes(default_address));
  const showMap = editFlow && isNo(address?.latlong_verified);
  // Set before the sheet opens or the form is shown, because `useBuyNow` draws no sheet without
  // this info and merges a newly saved id only into existing info.
  setAddressInfo({
    defaultAddressId: address?.id_address,
    showMap,
    editFlow,
  });
  dispatch(setlatLongVerified(!showMap));
  const { canProceed } = await validateAddress(address);
  if (!canProceed) {
    // The form receives `openSheet` as its action, so the purchase can carry on from there, with
    // the saved address's id as second argument.
    openForm({
      addressData: address,
      isNotShowGoogleMap: !showMap,
      isHyperLocal: false,
      doAction: openSheet,
    });
    return;
  }
  if (isYes(address?.address_verified)) dispatch(setAddressConfirmedInfo("confirmed"));
  openSheet(true);
}
