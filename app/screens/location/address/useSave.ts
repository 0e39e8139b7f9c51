/*
 * Takes a filled address form through its look-up, its checks, the saving and the way out. A press
 * passes the guards for a running save and a signed-in shopper; then the PIN code gets its city,
 * errors go to the screen, and a doubtful PIN code ends the run before anything is saved. A ref
 * blocks a second press, while the check from `begin` is asked again after the awaits.
 */
import { useRef, useState } from "react";
import { dispatch, getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { logError } from "../../../utils/logging/log";
import { useNewest } from "../../../utils/newest";
import { PINCODE_LENGTH } from "../../../utils/text/inputs";
import { checkValidaion, type Errors } from "../state/addressFields";
import {
  type AddressFormParams,
  type Form,
  type FormAction,
  formReducer,
  isCheckoutFlow,
  isPincodeDoubtful,
  requestOfForm,
} from "../state/addressForm";
import { addressValidate, locationInfoByPincode, saveAddress } from "./formCalls";
import { formReports } from "./formReports";
import { performNavigation } from "./waysOut";

/** A store's back end needs a moment until it knows a new address. */
const STORE_PAUSE = 1000;

type Hooks = {
  tell: (action: FormAction) => void;
  onErrors: (errors: Errors) => void;
  onDoubt: () => void;
};

/** Checks the form and saves it, once at a time. */
export function useSave(params: AddressFormParams, { tell, onErrors, onDoubt }: Hooks) {
  const reports = formReports(params);
  const begin = useNewest();
  // A ref changes at once, while `isSaving` is seen only after a render, so two quick presses
  // can't both start a save.
  const isRunning = useRef(false);
  const [isSaving, setSaving] = useState(false);

  /** A PIN code whose look-up has failed, or is still under way, is asked for again. */
  const withCity = async (form: Form) => {
    if (form.ids || form.values.postcode.length < PINCODE_LENGTH) return form;
    const answer = await locationInfoByPincode(form.values.postcode);
    tell(answer);
    // `tell` doesn't change the `form` in hand, so the reducer runs here too: the checks that
    // follow need the ids from this very answer.
    return formReducer(form, answer);
  };

  const errorsOf = async ({ values, ids, errors }: Form) => {
    const own = checkValidaion(values);
    // The key exists even when the message is undefined, so a form without ids always counts as
    // having errors, and addressValidate isn't called for it.
    if (!ids && !own.postcode) own.postcode = errors.postcode;
    return Object.keys(own).length > 0 ? own : addressValidate(values);
  };

  const save = async (shown: Form) => {
    const isStillHere = begin();
    const form = await withCity(shown);
    const errors = await errorsOf(form);
    if (!isStillHere()) return;
    onErrors(errors);
    if (Object.keys(errors).length > 0) return;
    if (isPincodeDoubtful(form, params)) return onDoubt();

    const id = await saveAddress(requestOfForm(form, params), params);
    if (id === undefined) return;
    if (isCheckoutFlow(params) && !params.addressData) {
      reports.adobePopUpClick();
      if (params.isHyperLocal) {
        await dispatch(underLoader(() => new Promise((end) => setTimeout(end, STORE_PAUSE))));
      }
    }
    if (isStillHere()) performNavigation(params, id);
  };

  const saveButtonClick = async (form: Form) => {
    if (isRunning.current) return;
    reports.analyticsPress("save");
    if (!getState().CoreUserReducer.isLoggedIn) return;
    isRunning.current = true;
    setSaving(true);
    // The catch turns a rejection into a log entry, so the lines below still free the button.
    await save(form).catch((error) => logError(error, "AddAddressScreen", "saveButtonClick"));
    isRunning.current = false;
    setSaving(false);
  };
  return { isSaving, saveButtonClick };
}
