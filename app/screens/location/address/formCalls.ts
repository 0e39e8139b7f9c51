/*
 * Makes the back-end calls of the address form and turns their answers into what the form can use:
 * an action for a pincode, errors by field, or the id of a saved address. Customer and store
 * details are read from the app's store at the time of the call. A successful save also marks the
 * address as confirmed there.
 */
import { dispatch, getState } from "../../../store/holder";
import { profileValidation } from "../../../store/signIn/profileValidation";
import { parseErrorMsg } from "../../../utils/text/messages";
import { addAddressApi, editAddressApi, getLocationCityStateApi } from "../state/addressCalls";
import { type Errors, FIELD_NAMES, type Values } from "../state/addressFields";
import { type AddressFormParams, type FormAction, isCheckoutFlow } from "../state/addressForm";
import { addressFormTexts as t } from "../state/addressFormTexts";
import {
  type AddressRequest,
  setAddressConfirmedInfo,
  setlatLongVerified,
} from "../state/addressSlice";

/** Asks for city and state. Gives what the form is to be told. */
export async function locationInfoByPincode(pincode: string): Promise<FormAction> {
  // A failed or empty answer leaves place undefined.
  const answer = await getLocationCityStateApi(pincode);
  const place = answer?.success ? answer.results?.[0] : undefined;
  // Tells "no such pincode served" from "couldn't be checked", so the shopper gets the fitting
  // text.
  const isUnknown = parseErrorMsg(answer?.msg) === t.PIN_CODE_NO_RESULTS;
  const problem = isUnknown ? t.PIN_CODE_NON_SERVICE : t.PIN_CODE_UNCHECKED;
  // Carries the pincode asked for, so the receiver can tell which one a late answer belongs to.
  return { type: "pincodeNamed", pincode, place, problem };
}

/** What the back end finds wrong. The address passes when it can't tell. */
export async function addressValidate(values: Values): Promise<Errors> {
  // State and landmark are left out of the check, and address2 is sent just when it isn't empty.
  const { state, landmark, address2, ...checked } = values;
  const custId = getState().CoreUserReducer.customerId;
  const found = await dispatch(
    profileValidation({
      ...checked,
      ...(address2 && { address2 }),
      custId,
      addressValidation: true,
    }),
  );
  const errors: Errors = {};
  for (const { instancePath, message } of found ?? []) {
    // A path of "/mobile" matches the field mobile. Paths that match no field are dropped, and a
    // later message for the same field replaces the earlier one.
    const name = FIELD_NAMES.find((field) => instancePath === `/${field}`);
    if (name) errors[name] = message;
  }
  return errors;
}

/** Adds or changes the address. Gives its id from now on; nothing when it wasn't saved, which the shopper was told. */
export async function saveAddress(request: AddressRequest, params: AddressFormParams) {
  const { CoreUserReducer, hyperlocalReducer, ManageAddressReducer } = getState();
  const { customerId } = CoreUserReducer;
  const { addressData: saved } = params;
  // The store's coordinates go along just for a new address in the checkout flow, and not while
  // updateHyperlocalData is set.
  const isForStore = isCheckoutFlow(params) && !ManageAddressReducer.updateHyperlocalData;
  const place = isForStore ? hyperlocalReducer.storeData : undefined;

  // Undefined means not saved, while "" means saved without an id in the answer. The check below
  // must therefore compare with undefined, as a plain falsy test would take "" for a failure.
  let id: number | string | undefined;
  if (saved) {
    const answer = await dispatch(editAddressApi(customerId, String(saved.id_address), request));
    if (answer?.success) id = answer.newAddressId ?? "";
  } else {
    const answer = await dispatch(
      addAddressApi(customerId, request, place?.latitude, place?.longitude),
    );
    if (answer?.success) id = answer.results?.[0]?.addressId ?? "";
  }
  if (id === undefined) return undefined;
  dispatch(setAddressConfirmedInfo("confirmed"));
  // Without the map step no point was chosen, so the coordinates aren't marked as verified.
  if (!params.isNotShowGoogleMap) dispatch(setlatLongVerified(true));
  return id;
}
