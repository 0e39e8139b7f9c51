import { useEffect, useEffectEvent } from "react";
import { geocode, getSelectedPlace, placeAt } from "../../../api/maps";
import { currentPosition } from "../../../platform/location";
import type { Point } from "../../../platform/mapShapes";
import { requestLocationPermission } from "../../../platform/permissions";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";
import { useNewest } from "../../../utils/newest";
import {
  type AddressFormParams,
  type Form,
  type FormAction,
  type LineMode,
  savedPin,
} from "../state/addressForm";
import { mayLocate } from "../state/mayLocate";
import { PROBLEMS } from "../state/places";

/** Where a new address is added from these, the pin starts at the place of the phone. */
const ADDING_FROM = ["newAddress", "checkout", "buyNow", "pdp"];

const logged = (error: unknown) => void logError(error, "AddAddressScreen");

/** All that moves the pin. The form follows the last move only. */
export function usePin(params: AddressFormParams, tell: (action: FormAction) => void) {
  const begin = useNewest();
  // Apart, so that the pin still gets its name when a search for another place fails.
  const beginNaming = useNewest();
  const set = (changes: Partial<Form>) => tell({ type: "set", changes });

  const onLatLongChange = async (pin: Point, line: LineMode = "fill") => {
    begin();
    const isNewest = beginNaming();
    set({ pin, isSeeking: false, isNaming: true, pinProblem: "" });
    const answer = await placeAt(pin).then((place) => ({ place }), logged);
    if (isNewest()) tell(answer ? { type: "pinNamed", ...answer, line } : { type: "pinUnnamed" });
    return answer?.place;
  };

  /** Waits for a position, and gives it unless the pin was moved meanwhile. */
  const sought = async (position: Promise<Point | undefined>, problem: string) => {
    const isNewest = begin();
    const found = await position.catch(logged);
    if (!isNewest()) return undefined;
    if (found) return found;
    set({ isSeeking: false });
    showToast(problem, "error");
    return undefined;
  };

  const toDevice = async (line: LineMode) => {
    const pin = await sought(currentPosition(), PROBLEMS.noPosition);
    const place = pin && (await onLatLongChange(pin, line));
    if (place?.pincode) set({ devicePincode: place.pincode });
  };

  const toSavedPincode = async (pincode: string) => {
    const isNewest = begin();
    const named = await geocode(pincode).catch(logged);
    if (named && isNewest()) set({ pin: named.position, named });
  };

  const knowCurrentPincode = async () => {
    const place = await currentPosition().then(placeAt).catch(logged);
    if (place?.pincode) set({ devicePincode: place.pincode });
  };

  const checkLocationPermission = useEffectEvent(async () => {
    const { addressData: saved, from = "", isNotShowGoogleMap } = params;
    if (isNotShowGoogleMap) return;
    if (saved?.postcode && !savedPin(saved)) toSavedPincode(saved.postcode);
    if (!(await requestLocationPermission())) set({ popUp: "permission" });
    else if (!ADDING_FROM.includes(from) || (saved && from === "checkout")) knowCurrentPincode();
    else if (!saved) toDevice("fill");
  });
  useEffect(() => void checkLocationPermission(), []);

  return {
    onLatLongChange,
    toDevice: () => toDevice("empty"),
    async fetchLatLng(placeId: string) {
      set({ isSeeking: true });
      const pin = await sought(getSelectedPlace(placeId), PROBLEMS.noMap);
      if (pin) onLatLongChange(pin);
    },
    async onPressUseCurLoc() {
      if (await mayLocate()) toDevice("empty");
    },
    async requestLocPermision() {
      await mayLocate();
      set({ popUp: undefined });
    },
    /** The pin stays where it is: an answer that is still to come would overwrite what the shopper types next. */
    confirm() {
      begin();
      beginNaming();
      set({ step: "form", popUp: undefined, isNaming: false, isSeeking: false });
    },
  };
}
