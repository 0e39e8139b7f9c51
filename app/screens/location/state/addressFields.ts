/*
 * Describes the address form field by field: label, input hints, a filter for what is typed and
 * the faults to report. A keystroke passes through the field's filter before it is held, and the
 * checks judge the held text later, when the whole form is validated. The two are separate because
 * a text can enter the form without being typed, so a check may find characters that the filter
 * would have refused. The table also fixes the order in which fields are walked.
 */
import type { TextInputProps } from "react-native";
import { isMobile, PINCODE_LENGTH, typedMobile, typedPincode } from "../../../utils/text/inputs";
import { addressFormTexts as t } from "./addressFormTexts";

export type FieldName =
  | "firstname"
  | "lastname"
  | "mobile"
  | "postcode"
  | "state"
  | "address1"
  | "address2"
  | "city"
  | "landmark";
export type Values = Record<FieldName, string>;
export type Errors = Partial<Values>;

type Field = {
  label: string;
  placeholder: string;
  /** For texts only. Numbers are cut by `filter`, once blanks and the country's code are gone. */
  maxLength?: number;
  isNumeric?: boolean;
  autoComplete?: TextInputProps["autoComplete"];
  /** What it makes of a typed text. A field without one is filled from the PIN code. */
  filter?: (typed: string, held: string) => string;
  /** The message while the field is blank. Without one it may stay blank. */
  required?: string;
  /** The first that finds a fault gives its message. */
  checks?: readonly (readonly [isWrong: (text: string) => boolean, message: string])[];
};

export const LINE_LENGTH = 80;
const SHORTEST_LINE = 5;

/**
 * Drops everything but unaccented Latin letters and blanks, so "Ra4vi" becomes "Ravi".
 */
const cleanName = (text: string) => text.replace(/[^a-z ]/gi, "");
export const cleanAddressLine = (text: string) => text.replace(/[^\w\s,.\-/#&()'’:+]/g, "");

/**
 * Odd means a character that cleanAddressLine would remove, or no Latin letter at all. Texts of up
 * to 5 characters after trimming are let through: "123456" is odd, "12345" is not.
 */
const isOddLine = (text: string) =>
  text.trim().length > SHORTEST_LINE && (cleanAddressLine(text) !== text || !/[a-z]/i.test(text));
/**
 * The length is taken with blanks included, so "1 2  " counts as 5 and passes, and its trimmed
 * length of 3 keeps it out of isOddLine too.
 */
const lineChecks = [
  [(text: string) => text.length < SHORTEST_LINE, t.HOUSE_STREET_ERROR],
  [isOddLine, t.INVALID_ADDRESS],
] as const;

/** In the order of the form. */
export const FIELDS: Record<FieldName, Field> = {
  firstname: {
    label: t.RECEIVER_FIRST_NAME_TEXT,
    placeholder: t.RECEIVER_FIRST_NAME_PLACEHOLDER,
    autoComplete: "given-name",
    maxLength: LINE_LENGTH,
    filter: cleanName,
    required: t.RECEIVER_FIRST_NAME_ERROR,
    checks: [[(text) => text.length < 3, t.FIRST_NAME_MIN_ERROR]],
  },
  lastname: {
    label: t.RECEIVER_LAST_NAME_TEXT,
    placeholder: t.RECEIVER_LAST_NAME_PLACEHOLDER,
    autoComplete: "family-name",
    maxLength: LINE_LENGTH,
    filter: cleanName,
    required: t.RECEIVER_LAST_NAME_ERROR,
  },
  mobile: {
    label: t.RECEIVER_MOBILE_TEXT,
    placeholder: t.RECEIVER_MOBILE_PLACEHOLDER_TEXT,
    isNumeric: true,
    autoComplete: "tel",
    // When typedMobile yields nothing, an emptied input clears the field, while any other text
    // leaves the held number in place.
    filter: (typed, held) => typedMobile(typed, held) || (typed && held),
    required: t.RECEIVER_MOBILE_ERROR,
    checks: [
      [(text) => !/^[6-9]/.test(text), t.RECEIVER_MOBILE_VALIDATION_ERROR],
      [(text) => !isMobile(text), t.MOBILE_NUMBER_MIN_ERROR],
    ],
  },
  postcode: {
    label: t.PIN_CODE_TEXT,
    placeholder: t.PIN_CODE_PLACEHOLDER_TEXT,
    isNumeric: true,
    autoComplete: "postal-code",
    filter: typedPincode,
    required: t.PIN_CODE_ERROR,
    checks: [[(text) => text.length < PINCODE_LENGTH, t.PIN_CODE_MIN_ERROR]],
  },
  state: {
    label: t.STATE_CODE_TEXT,
    placeholder: t.STATE_CODE_PLACEHOLDER_TEXT,
    maxLength: 120,
    required: t.REQUIRED_ERROR,
  },
  address1: {
    label: t.ADDRESS1_TEXT,
    placeholder: t.ADDRESS1_PLACEHOLDER_TEXT,
    autoComplete: "street-address",
    maxLength: LINE_LENGTH,
    filter: cleanAddressLine,
    required: t.ADDRESS_REQUIRED,
    checks: lineChecks,
  },
  address2: {
    label: t.ADDRESS2_TEXT,
    placeholder: t.ADDRESS2_PLACEHOLDER_TEXT,
    maxLength: LINE_LENGTH,
    // One forbidden character rejects the whole change and keeps the held text, whereas address1
    // only loses that character.
    filter: (typed, held) => (cleanAddressLine(typed) === typed ? typed : held),
    checks: lineChecks,
  },
  city: {
    label: t.CITY_DIST_TEXT,
    placeholder: t.CITY_DIST_PLACEHOLDER_TEXT,
    maxLength: 120,
    required: t.REQUIRED_ERROR,
  },
  landmark: {
    label: t.LANDMARK_TEXT,
    placeholder: t.LANDMARK_PLACEHOLDER_TEXT,
    maxLength: LINE_LENGTH,
    // Takes any text as typed, so forbidden characters show up only in the checks.
    filter: (typed) => typed,
    checks: [
      [(text) => text.trim().length < SHORTEST_LINE, t.HOUSE_STREET_ERROR],
      [isOddLine, t.INVALID_ADDRESS],
    ],
  },
};

export const FIELD_NAMES = Object.keys(FIELDS) as FieldName[];

/** What is wrong with the form, as far as the app can tell by itself. */
export function checkValidaion(values: Values): Errors {
  const errors: Errors = {};
  for (const name of FIELD_NAMES) {
    const { required, checks = [] } = FIELDS[name];
    const text = values[name];
    // Blank text never reaches the checks, so an empty address2 is valid although its checks want
    // 5 characters.
    const message = text.trim() ? checks.find(([isWrong]) => isWrong(text))?.[1] : required;
    // A field without a fault gets no key, so a valid form gives an empty object.
    if (message) errors[name] = message;
  }
  return errors;
}
