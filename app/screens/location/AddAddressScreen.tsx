/*
 * Walks a shopper through adding or editing an address, switching between a map step and a form
 * step. One reducer holds the whole form, including the step, the errors and the open pop-up, and
 * the pin, the saving and the lookups report back by sending it actions through tell. The screen
 * itself decides when to ask about a pincode that doesn't match, and what the two answers to that
 * question do on either step.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from "react";
import { View } from "react-native";
import { ADOBE_LINK_NAME, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useAddressState, useHyperlocalState, useProfileState } from "../../store/accessors";
import { PINCODE_LENGTH } from "../../utils/text/inputs";
import { addAddressStyle as styles } from "./address/addAddressStyle";
import { FormStep, type FormStepHandle } from "./address/FormStep";
import { addressValidate, locationInfoByPincode } from "./address/formCalls";
import { formReports } from "./address/formReports";
import { MapStep } from "./address/MapStep";
import { LocationPermission, PincodeMismatchModal } from "./address/PopUps";
import { usePin } from "./address/usePin";
import { useSave } from "./address/useSave";
import { handleBackButtonClick, leaveForm } from "./address/waysOut";
import { EnableInstructionModal } from "./search/LocationEnableModal";
import { FIELD_NAMES } from "./state/addressFields";
import { type Form, formReducer, isAwayFromDevice, openedForm } from "./state/addressForm";
import { addressFormTexts as t } from "./state/addressFormTexts";

const { PINCODE_MISMATCH } = ADOBE_PAGE_NAME;

/** Adds or edits an address: first its pin on the map, where one is needed, then its lines. */
export function AddAddressScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_NAMES.ADD_ADDRESS>) {
  const params = route.params ?? {};
  const { addressData, isNotShowGoogleMap } = params;
  const { addressList } = useAddressState();
  const { storeData } = useHyperlocalState();
  const { firstname = "", lastname = "", customer_mobile = "" } = useProfileState().userInfo;
  // The third argument is a function, so the form is built on the first render only. A later
  // change of the address list or the store data doesn't overwrite what the shopper has entered.
  const [form, tell] = useReducer(formReducer, null, () =>
    openedForm(params, addressList, storeData),
  );
  const set = (changes: Partial<Form>) => tell({ type: "set", changes });
  const reports = formReports(params);
  const formStep = useRef<FormStepHandle>(null);
  const pin = usePin(params, tell);

  const askAboutPincode = () => {
    reports.adobePopUpLoad(PINCODE_MISMATCH);
    set({ popUp: "mismatch", isPincodeTyped: false });
  };
  // The save may end in a question instead of a saved address: onDoubt opens the same mismatch
  // pop-up that the map step uses.
  const { isSaving, saveButtonClick } = useSave(params, {
    tell,
    onDoubt: askAboutPincode,
    // FIELD_NAMES sets which error counts as the first, whatever order the errors object has.
    // Without a mounted form step the ref is null, and the scroll is skipped.
    onErrors: (errors) => {
      set({ errors });
      const first = FIELD_NAMES.find((field) => errors[field]);
      if (first) formStep.current?.scrollTo(first);
    },
  });

  // An address that is being edited is checked as soon as it opens, so errors in its saved lines
  // show before anything is typed. The opening is reported first and doesn't wait for that check.
  const open = useEffectEvent(async () => {
    reports.opened();
    if (addressData) tell({ type: "savedChecked", errors: await addressValidate(form.values) });
  });
  useEffect(() => void open(), []);

  // Sends the default address's postcode and the name of the route just below this one. With
  // routes home, cart and this screen, at(-2) gives cart; with a single route it gives undefined.
  const reportShipping = useEffectEvent((list: typeof addressList) =>
    reports.shippingInfo(
      list.find(({ default_address }) => default_address === 1)?.postcode,
      navigation.getState()?.routes.at(-2)?.name,
    ),
  );
  useEffect(() => void reportShipping(addressList), [addressList]);

  // The profile's name and mobile are offered as the receiver only for a new address, and then
  // only if it is the first one or isHyperLocal is set. With two saved addresses and isHyperLocal
  // false, nothing is filled in.
  const isForShopper = !addressData && (addressList.length === 0 || params.isHyperLocal);
  useEffect(() => {
    const receiver = { firstname, lastname, mobile: customer_mobile };
    if (isForShopper) tell({ type: "profileCame", receiver });
  }, [isForShopper, firstname, lastname, customer_mobile]);

  // Becomes empty once the form has ids, which stops the lookup. Since the effect depends on this
  // string alone, edits to other fields don't ask for the same pincode again.
  const unnamedPincode = form.ids ? "" : form.values.postcode;
  useEffect(() => {
    // A half-typed pincode is not looked up. The answer is itself an action for the reducer, so it
    // goes straight to tell.
    if (unnamedPincode.length >= PINCODE_LENGTH) locationInfoByPincode(unnamedPincode).then(tell);
  }, [unnamedPincode]);

  useBackButton(true, () => handleBackButtonClick(params));

  const isOnForm = form.step === "form";
  const closePopUp = () => set({ popUp: undefined });
  // On the map step this moves the pin to the device's location. On the form step it returns to
  // the map at the pin the form already holds, if there is one. isOnForm belongs to the current
  // render, so it still names the step the shopper came from after set has asked for the map.
  const changePincodeToUserLocOrTypedPin = () => {
    set({ popUp: undefined, step: "map" });
    if (!isOnForm) pin.toDevice();
    else if (form.pin) pin.onLatLongChange(form.pin, "keep");
    reports.adobeClick(
      isOnForm ? UIStrings.EDIT_ON_MAP : UIStrings.USE_MAP_LOCATION,
      PINCODE_MISMATCH,
    );
  };
  // The shopper stands by the pincode as it is. The pin is confirmed on both steps, but only the
  // form step goes on to save, since on the map step the address lines are still to come.
  const keepPincode = () => {
    pin.confirm();
    if (isOnForm) saveButtonClick(form);
    reports.adobeClick(UIStrings.PROCEED.toLowerCase(), PINCODE_MISMATCH);
  };

  return (
    <View style={styles.container}>
      {(!isOnForm || !!isNotShowGoogleMap) && (
        <ToolbarTitle
          showBack
          title={addressData ? t.EDIT_ADDRESS_TEXT : t.ADD_ADDRESS_TEXT}
          from={params.from}
          skipRefresh={params.setSkipRefresh}
          buynowBackFn={() => handleBackButtonClick(params, { showGoogleMap: !isNotShowGoogleMap })}
          analyticsPress={() => {
            reports.adobeClick("back");
            reports.analyticsPress("back cta");
          }}
        />
      )}
      {isOnForm ? (
        <FormStep
          ref={formStep}
          form={form}
          params={params}
          tell={tell}
          isSaving={isSaving}
          onSave={() => saveButtonClick(form)}
          onCancel={() => {
            reports.analyticsPress("cancel cta");
            reports.adobeClick("cancel");
            leaveForm();
          }}
        />
      ) : (
        <MapStep
          form={form}
          onMoved={(point) => {
            set({ showsHint: false });
            pin.onLatLongChange(point);
          }}
          onSuggestion={(placeId) => {
            set({ showsHint: false });
            pin.fetchLatLng(placeId);
          }}
          onSearchFocus={() => reports.adobeClick(UIStrings.SEARCH.toLowerCase())}
          onLocateMe={() => {
            pin.onPressUseCurLoc();
            reports.adobeClick(ADOBE_LINK_NAME.LOCATE_ME);
          }}
          onConfirm={() => {
            reports.adobeClick(UIStrings.CONFIRM_DELIVERY_LOCATION.toLowerCase());
            // Only a new address is compared with the device's location. An edited one may well
            // lie elsewhere, so its pin is confirmed without a question.
            if (!addressData && isAwayFromDevice(form)) askAboutPincode();
            else pin.confirm();
          }}
        />
      )}
      {form.popUp === "permission" && (
        <LocationPermission showModal={closePopUp} requestPermision={pin.requestLocPermision} />
      )}
      {form.popUp === "mismatch" && (
        <PincodeMismatchModal
          atFormEdit={isOnForm}
          showModal={closePopUp}
          onMapLocation={changePincodeToUserLocOrTypedPin}
          onProceedClick={keepPincode}
        />
      )}
      {!isOnForm && <EnableInstructionModal />}
    </View>
  );
}
