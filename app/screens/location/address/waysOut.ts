/*
 * Leads out of the address form, with a saved address or without one. The params with which the
 * form was opened choose the way: back to the screen before, back and then on through a callback,
 * or to the checkout with params put together here.
 */
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { dispatch } from "../../../store/holder";
import { type AddressFormParams, isCheckoutFlow } from "../state/addressForm";
import { addressFormTexts } from "../state/addressFormTexts";
import { setAddressTabOpen } from "../state/manageAddressSlice";

const { BUY_NOW_TEXT, CHECKOUT_TEXT } = addressFormTexts;

export const leaveForm = () => NavigationService.goBack(navigationRef);

/** The checkout takes the form's place, or is returned to where it lies beneath. */
function toCheckout(params: object) {
  NavigationService.pop(navigationRef);
  NavigationService.navigate(navigationRef, ROUTE_NAMES.CHECKOUT, { ...params });
}

/** Hands a saved address to whoever asked for it. */
export function performNavigation(params: AddressFormParams, parentAddressId: number | string) {
  const { addressData, doAction, from, totalPrice, showEditGoogleMap } = params;
  if (!isCheckoutFlow(params)) return leaveForm();
  if (addressData) params.setDefaultAddressId?.(parentAddressId);
  const chosen = { parentAddressId, showGoogleMap: false, showEditGoogleMap };
  // The form closes before the callback runs; the other way round, going back could close what
  // `doAction` has just opened.
  if (doAction) {
    leaveForm();
    doAction(true, parentAddressId);
  } else if (from === BUY_NOW_TEXT || from === "pdp") {
    toCheckout({ ...chosen, from: BUY_NOW_TEXT, totalPrice, products: 1 });
  } else {
    dispatch(setAddressTabOpen(false));
    // Spreading `false` adds nothing, so the flag is there for CHECKOUT_TEXT alone.
    toCheckout({ ...chosen, ...(from === CHECKOUT_TEXT && { addressEditedforCheckOut: true }) });
  }
}

/** Back, without saving. `more` goes to the checkout of a purchase without the bag. */
export function handleBackButtonClick(params: AddressFormParams, more?: object) {
  const { from, flow, totalPrice, addressData, showEditGoogleMap, setSkipRefresh } = params;
  if (from === BUY_NOW_TEXT && flow !== "buynownewaddress") {
    // Nothing was saved, so the checkout gets the address that the form was opened with, or an
    // empty id.
    const parentAddressId = addressData?.id_address ?? "";
    return toCheckout({ from, totalPrice, parentAddressId, showEditGoogleMap, ...more });
  }
  // Set before leaving, so that the screen returned to can already read it.
  if (from !== BUY_NOW_TEXT && setSkipRefresh) setSkipRefresh.current = true;
  leaveForm();
}
