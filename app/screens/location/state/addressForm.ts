import type { NamedPlace } from "../../../api/maps";
import type { Point } from "../../../platform/mapShapes";
import { positionOf } from "../../../utils/device/location";
import type { PincodePlace } from "./addressCalls";
import {
  cleanAddressLine,
  type Errors,
  FIELDS,
  type FieldName,
  LINE_LENGTH,
  type Values,
} from "./addressFields";
import { addressFormTexts as t } from "./addressFormTexts";
import type { AddressRequest, SavedAddress } from "./addressSlice";
import type { StoreLocationEntry } from "./hyperlocalSlice";
import { PROBLEMS } from "./places";

type Id = number | string;

/** What the form is opened with. */
export type AddressFormParams = {
  /** The address to edit. */
  addressData?: SavedAddress;
  /** Opened by an edit button; it names the page in reports. */
  editClick?: boolean;
  isNotShowGoogleMap?: boolean | number;
  /** "checkout": the saved address is handed to the checkout. */
  screen?: string;
  /** "newAddress", "pdp", "buyNow" or "checkout". */
  from?: string;
  isDefault?: boolean;
  /** The order comes from a store. */
  isHyperLocal?: boolean;
  /** No saved address can take the order's express items. */
  isExpreess?: boolean;
  /** Called after a save, in place of opening the checkout. */
  doAction?: (isSaved: boolean, addressId: Id) => void;
  /** Told the new id of an edited address. */
  setDefaultAddressId?: (addressId: Id) => void;
  /** Set when the shopper leaves by Back. */
  setSkipRefresh?: { current: boolean };
  // Handed on to the checkout
  showEditGoogleMap?: boolean;
  totalPrice?: Id | null;
  /** "buynownewaddress": opened from the addresses of a purchase without the bag. */
  flow?: string;
};

export type Form = {
  step: "map" | "form";
  popUp?: "permission" | "mismatch";
  values: Values;
  errors: Errors;
  /** The fields in which the shopper has typed. */
  touched: Partial<Record<FieldName, true>>;
  /** Of the PIN code's place; missing until the back end has named it. */
  ids?: Pick<AddressRequest, "stateId" | "countryId" | "cityId">;
  isPincodeTyped: boolean;
  addressType: string;
  isDefault: boolean;
  isDefaultLocked: boolean;

  pin?: Point;
  /** What the map service calls the pin's place. */
  named?: Pick<NamedPlace, "address" | "area">;
  isNaming: boolean;
  /** A suggestion was picked, and the pin isn't there yet. */
  isSeeking?: boolean;
  /** Why the pin can't be confirmed. */
  pinProblem: string;
  showsHint: boolean;
  /** Of the place where the phone is. */
  devicePincode?: string;
};

/** What becomes of the first line when the pin's place has been named. */
export type LineMode = "fill" | "empty" | "keep";

export type FormAction =
  | { type: "set"; changes: Partial<Form> }
  | { type: "typed"; field: FieldName; text: string }
  | { type: "profileCame"; receiver: Partial<Values> }
  | { type: "savedChecked"; errors: Errors }
  | { type: "pinNamed"; place?: NamedPlace; line: LineMode }
  | { type: "pinUnnamed" }
  | { type: "pincodeNamed"; pincode: string; place?: PincodePlace; problem?: string };

export const isCheckoutFlow = ({ screen }: AddressFormParams) => screen === t.CHECKOUT_TEXT;

/** Below 10 in both, a position is in no part of India. */
export function savedPin(address?: SavedAddress) {
  const pin = positionOf(address);
  return pin && (pin.latitude >= 10 || pin.longitude >= 10) ? pin : undefined;
}

const asLine = (text = "") => cleanAddressLine(text).slice(0, LINE_LENGTH);

function mustBeDefault(params: AddressFormParams, list: readonly SavedAddress[]) {
  const { addressData, from, isDefault = false } = params;
  if (addressData) return Number(addressData.default_address) === 1 || list.length < 2;
  const isFirst = !list.some(({ default_address }) => default_address === 1);
  if (isCheckoutFlow(params)) return isDefault || isFirst;
  return (from === "pdp" || from === "newAddress") && isDefault && isFirst;
}

export function openedForm(
  params: AddressFormParams,
  list: readonly SavedAddress[],
  storeData: StoreLocationEntry,
): Form {
  const { addressData: saved, isHyperLocal, isNotShowGoogleMap } = params;
  const entry = isHyperLocal && !saved ? storeData : {};
  const isDefault = mustBeDefault(params, list);
  return {
    step: isNotShowGoogleMap ? "form" : "map",
    values: {
      firstname: saved?.firstname ?? "",
      lastname: saved?.lastname ?? "",
      mobile: saved?.phone_mobile ?? "",
      postcode: String(saved?.postcode || entry.postcode || ""),
      state: saved?.state ?? "",
      address1: saved?.address1 ?? asLine(entry.address),
      address2: saved?.address2 ?? "",
      city: saved?.city ?? "",
      landmark: saved?.landmark ?? "",
    },
    errors: {},
    touched: {},
    ids: saved?.id_city
      ? { stateId: saved.id_state, countryId: saved.id_country, cityId: saved.id_city }
      : undefined,
    isPincodeTyped: false,
    addressType: saved ? (saved.address_type ?? "") : t.ADDRESS_TYPE.RESIDENTIAL,
    isDefault,
    isDefaultLocked: isDefault,
    pin: saved ? savedPin(saved) : positionOf(entry),
    isNaming: false,
    pinProblem: "",
    showsHint: true,
  };
}

/** Fields with new values lose their errors. */
function filled(form: Form, values: Partial<Values>): Form {
  const errors = Object.entries(form.errors).filter(([name]) => !(name in values));
  return { ...form, values: { ...form.values, ...values }, errors: Object.fromEntries(errors) };
}

/** City and state belong to the PIN code, and go with it. */
const withPincode = (form: Form, postcode: string): Form =>
  postcode === form.values.postcode
    ? form
    : { ...filled(form, { postcode, city: "", state: "" }), ids: undefined };

function withPlace(form: Form, place: NamedPlace, line: LineMode): Form {
  const next = place.pincode ? withPincode(form, place.pincode) : form;
  return filled(
    {
      ...next,
      named: place,
      pinProblem: "",
      isPincodeTyped: next.isPincodeTyped && !place.pincode,
    },
    {
      ...(!next.ids && { city: place.city ?? "", state: place.state ?? "" }),
      ...(line !== "keep" && { address1: line === "fill" ? asLine(place.address) : "" }),
    },
  );
}

const untouched = (form: Form, texts: Partial<Values>): Partial<Values> =>
  Object.fromEntries(Object.entries(texts).filter(([name]) => !(name in form.touched)));

export function formReducer(form: Form, action: FormAction): Form {
  switch (action.type) {
    case "set":
      return { ...form, ...action.changes };
    case "typed": {
      const { field } = action;
      const held = form.values[field];
      const text = FIELDS[field].filter?.(action.text, held) ?? held;
      const next = { ...form, touched: { ...form.touched, [field]: true } };
      return field === "postcode"
        ? { ...withPincode(next, text), isPincodeTyped: true }
        : filled(next, { [field]: text });
    }
    case "profileCame":
      return filled(form, untouched(form, action.receiver));
    case "savedChecked":
      return { ...form, errors: { ...untouched(form, action.errors), ...form.errors } };
    case "pinNamed": {
      const { place, line } = action;
      const next = { ...form, isNaming: false };
      return place?.countryCode === "IN"
        ? withPlace(next, place, line)
        : { ...next, named: place ?? form.named, pinProblem: t.OUTSIDE_COUNTRY };
    }
    case "pinUnnamed":
      return { ...form, isNaming: false, pinProblem: PROBLEMS.noMap };
    case "pincodeNamed": {
      const { pincode: postcode, place, problem } = action;
      if (postcode !== form.values.postcode) return form;
      const next = filled(form, { postcode, city: place?.city ?? "", state: place?.state ?? "" });
      if (!place) return { ...next, errors: { ...next.errors, postcode: problem } };
      const { id_state: stateId, id_country: countryId, id_city: cityId } = place;
      return { ...next, ids: { stateId, countryId, cityId } };
    }
  }
}

/** The pin's place in two lines; until the map service has named it, as the form does. */
export function placeLines({ named, values }: Form) {
  const { address1, city, state, postcode } = values;
  return {
    title: named?.area || city,
    text: named?.address || [address1, city, state, postcode].filter(Boolean).join(" "),
  };
}

export const isAwayFromDevice = ({ devicePincode, values: { postcode } }: Form) =>
  Boolean(devicePincode && postcode && devicePincode !== postcode);

/** A typed PIN code that is neither where the phone is, nor the one that the address had. */
export function isPincodeDoubtful(form: Form, params: AddressFormParams) {
  const before = params.addressData?.postcode;
  const isChanged = Boolean(before) && String(before) !== form.values.postcode;
  return form.isPincodeTyped && !params.isNotShowGoogleMap && (isAwayFromDevice(form) || isChanged);
}

type Pin = Pick<AddressRequest, "latitude" | "longitude" | "latlongVerified">;

function pinToSend({ pin, values }: Form, params: AddressFormParams): Pin {
  const { addressData: saved, isNotShowGoogleMap, isExpreess } = params;
  if (!isNotShowGoogleMap) {
    const position = isExpreess ? ({ latitude: "", longitude: "" } as const) : pin;
    return { latitude: 0, longitude: 0, ...position, latlongVerified: 1 };
  }
  return saved && String(saved.postcode) === values.postcode
    ? {
        latitude: saved.latitude,
        longitude: saved.longitude,
        latlongVerified: saved.latlong_verified,
      }
    : { latitude: 0, longitude: 0, latlongVerified: 0 };
}

export function requestOfForm(form: Form, params: AddressFormParams): AddressRequest {
  const { values, ids = { stateId: 0, countryId: 0, cityId: 0 } } = form;
  const { alias, address3, address4 } = params.addressData ?? {};
  const trimmed = (text?: string | null) => (text ?? "").trim();
  return {
    alias: trimmed(alias),
    firstName: trimmed(values.firstname),
    lastName: trimmed(values.lastname),
    ...ids,
    city: trimmed(values.city),
    state: trimmed(values.state),
    address1: trimmed(values.address1),
    address2: trimmed(values.address2),
    address3: trimmed(address3),
    address4: trimmed(address4),
    landmark: trimmed(values.landmark),
    postCode: Number(values.postcode) || 0,
    mobile: values.mobile,
    addressType: trimmed(form.addressType),
    defaultAddress: form.isDefault ? 1 : 0,
    addressVerified: 1,
    ...pinToSend(form, params),
  };
}
