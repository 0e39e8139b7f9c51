/*
 * Runs the address form's pure functions without a screen, a store or a network. Most cases open a
 * form from parameters, play a list of actions through the reducer in order, and then look at the
 * resulting form, its errors or the request built from it. One saved address serves as the shared
 * starting point, and cases vary it by copying, so they don't affect one another.
 */
import type { NamedPlace } from "../../../api/maps";
import { checkValidaion, type FieldName } from "./addressFields";
import {
  type AddressFormParams,
  type FormAction,
  formReducer,
  isPincodeDoubtful,
  openedForm,
  requestOfForm,
} from "./addressForm";
import { addressFormTexts as t } from "./addressFormTexts";
import type { SavedAddress } from "./addressSlice";
import { PROBLEMS } from "./places";

/**
 * Passes every check as it stands, so a case that spoils one field can expect exactly one error.
 * The cast covers the fields left out, such as address2 and landmark, which the form opens as
 * empty texts.
 */
const saved = {
  id_address: 7,
  alias: " Home ",
  firstname: "Asha",
  lastname: "R",
  phone_mobile: "9876543210",
  postcode: "560038",
  city: "Bengaluru",
  id_city: 56,
  state: "Karnataka",
  id_state: 17,
  id_country: 110,
  address1: "14, 2nd Cross",
  default_address: 0,
  latitude: 12.97,
  longitude: 77.64,
  latlong_verified: 1,
} as SavedAddress;
const EDIT = { addressData: saved };
const MUMBAI = { id_city: 40, id_state: 21, id_country: 110, city: "Mumbai", state: "Maharashtra" };

/**
 * Starts with an empty address book and no store data, then applies the actions from left to
 * right.
 */
const after = (params: AddressFormParams, ...actions: FormAction[]) =>
  actions.reduce(formReducer, openedForm(params, [], {}));
const typed = (field: FieldName, text: string): FormAction => ({ type: "typed", field, text });
/**
 * Without a place it stands for an answer in which the map service found nothing at the pin.
 */
const pinNamed = (place?: Partial<NamedPlace>): FormAction => ({
  type: "pinNamed",
  place: place as NamedPlace,
  line: "fill",
});

test.each<[FieldName, string, string | undefined]>([
  ["firstname", "  ", t.RECEIVER_FIRST_NAME_ERROR],
  ["firstname", "Al", t.FIRST_NAME_MIN_ERROR],
  ["lastname", "K", undefined],
  ["mobile", "5876543210", t.RECEIVER_MOBILE_VALIDATION_ERROR],
  ["mobile", "98765", t.MOBILE_NUMBER_MIN_ERROR],
  ["postcode", "56003", t.PIN_CODE_MIN_ERROR],
  ["address1", "12 A", t.HOUSE_STREET_ERROR],
  ["address1", "1 2  ", undefined],
  ["address1", "<b>Main Road", t.INVALID_ADDRESS],
  ["address2", "", undefined],
  ["landmark", "Gym   ", t.HOUSE_STREET_ERROR],
  ["city", "", t.REQUIRED_ERROR],
])("the check of %s %j says %s", (field, text, message) => {
  // toEqual ignores keys that are undefined, so an expected message of undefined means no error at
  // all.
  expect(checkValidaion({ ...after(EDIT).values, [field]: text })).toEqual({ [field]: message });
});

const NO_MAP = { isNotShowGoogleMap: true };
// Each expected list holds latitude, longitude and the verified flag. Without the map, the saved
// pin is sent only while the PIN code is still the saved one; a new code gives three zeros.
test.each<[string, AddressFormParams, FormAction[], unknown[]]>([
  ["an edit on the map", EDIT, [], [12.97, 77.64, 1]],
  ["an edit without the map", { ...EDIT, ...NO_MAP }, [], [12.97, 77.64, 1]],
  [
    "the same with a new PIN code",
    { ...EDIT, ...NO_MAP },
    [typed("postcode", "400050")],
    [0, 0, 0],
  ],
  ["a new address without the map", { ...NO_MAP, isExpreess: true }, [], [0, 0, 0]],
  ["an express order's", { ...EDIT, isExpreess: true }, [], ["", "", 1]],
])("the pin of %s", (_, params, actions, pin) => {
  const { latitude, longitude, latlongVerified } = requestOfForm(after(params, ...actions), params);
  expect([latitude, longitude, latlongVerified]).toEqual(pin);
});

test("an edit shows a line that couldn't be typed, and sends back what the form doesn't show", () => {
  // The filter would strip "|" from a typed line, but opening the form copies the saved line
  // unfiltered. address3 has no field and reaches the request from the parameters.
  const params = { addressData: { ...saved, address1: "Flat 3 | Tower B", address3: "East wing" } };
  expect(requestOfForm(after(params), params)).toMatchObject({
    address1: "Flat 3 | Tower B",
    alias: "Home",
    address3: "East wing",
    address4: "",
    postCode: 560038,
    cityId: 56,
  });
});

test("city and ids go with their PIN code, and come only from its own answer", () => {
  const answer: FormAction = { type: "pincodeNamed", pincode: "400050", place: MUMBAI };
  // The answer for 400050 arrives when the form already holds 110001, so the reducer drops it.
  // City and ids were cleared by the typing and stay so.
  const late = after(EDIT, typed("postcode", "400050"), typed("postcode", "110001"), answer);
  expect(requestOfForm(late, EDIT)).toMatchObject({ city: "", state: "", cityId: 0 });
  const form = after(EDIT, typed("postcode", "400050"), answer);
  expect(requestOfForm(form, EDIT)).toMatchObject({ city: "Mumbai", cityId: 40 });
  // The typed 400050 differs from the saved 560038, which is enough for doubt even when the
  // phone's own PIN code is unknown. Without the map there is no doubt to raise.
  expect(isPincodeDoubtful(form, EDIT)).toBe(true);
  expect(isPincodeDoubtful(form, { ...EDIT, ...NO_MAP })).toBe(false);
});

test.each<[string, FormAction, string]>([
  ["a place abroad", pinNamed({ countryCode: "NP", address: "Kathmandu" }), t.OUTSIDE_COUNTRY],
  ["the sea", pinNamed(), t.OUTSIDE_COUNTRY],
  ["a failed look-up", { type: "pinUnnamed" }, PROBLEMS.noMap],
])("%s under the pin says so and leaves the fields", (_, action, pinProblem) => {
  expect(after(EDIT, action)).toMatchObject({ pinProblem, values: after(EDIT).values });
});

test("the profile fills only what the shopper hasn't typed", () => {
  const receiver = { firstname: "Asha", lastname: "Rao" };
  // The digit is filtered out of "Ra4vi", and typing marks the first name as touched, so the
  // profile can supply only the last name.
  const { values } = after({}, typed("firstname", "Ra4vi"), { type: "profileCame", receiver });
  expect(values).toMatchObject({ firstname: "Ravi", lastname: "Rao" });
});

// The form opens with 9876543210 and 560038. The lone "5" gives no usable number, so the held one
// remains, while an empty text does clear it.
test.each<[FieldName, string, string]>([
  ["mobile", "+91 98765 01234", "9876501234"],
  ["mobile", "९८७६५", "98765"],
  ["mobile", "5", "9876543210"],
  ["mobile", "", ""],
  ["postcode", "400 050", "400050"],
])("%s takes %j as %j", (field, text, value) => {
  expect(after(EDIT, typed(field, text)).values[field]).toBe(value);
});

/**
 * Two entries, of which only the second is the default; the edited address is the first.
 */
const withDefault = [saved, { ...saved, default_address: 1 as const }];
// An edited address must be the default if it already is or if the book holds fewer than two. A
// new one from "newAddress" has to be asked for and find no default yet, while at the checkout
// either is enough.
test.each<[AddressFormParams, SavedAddress[], boolean]>([
  [{ from: "newAddress", isDefault: true }, [], true],
  [{ from: "newAddress", isDefault: true }, withDefault, false],
  [{ screen: "checkout", isDefault: true }, withDefault, true],
  [{ screen: "checkout" }, withDefault, false],
  [EDIT, [saved], true],
  [EDIT, withDefault, false],
])("whether the address has to be the default: case %#", (params, list, isDefault) => {
  expect(openedForm(params, list, {})).toMatchObject({ isDefault, isDefaultLocked: isDefault });
});
