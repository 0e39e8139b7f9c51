/*
 * Holds the rules of the new-card form, as functions that leave the card they are given unchanged.
 * The `onChange` functions clean typed text and judge that field, and `withCardInfo` adds the
 * SDK's answer about the number. Typing in the number field drops that answer, because it belongs
 * to the digits that were there before. `withAllErrors` then judges the form as a whole, but it
 * keeps the number's error as it stands unless the field is empty.
 */
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { defaultCvvLength, getCvvLength } from "../../../utils/payment";
import { onlyDigits } from "../../../utils/text/inputs";
import type { PaymentMethodGroups } from "./methods";
import type { PaymentSdkEvent } from "./sdkSession";

/** A new card as far as it was typed. It lives in the form alone. */
export type CardForm = {
  number: string;
  /** "MM/YY" */
  expiry: string;
  cvv: string;
  tokenize: boolean;
  /** What the SDK says of this very number. */
  info?: PaymentSdkEvent["payload"];
  cannotSave: boolean;
  errors: { number?: string; expiry?: string; cvv?: string };
};

export const NO_CARD: CardForm = {
  number: "",
  expiry: "",
  cvv: "",
  tokenize: false,
  cannotSave: false,
  errors: {},
};

const { PAYMENT_FIELD, VALID_CARD, VALID_MONTH, VALID_YEAR } = UIStrings;

export const shownNumber = (number: string) => number.replace(/(\d{4})(?=\d)/g, "$1 ");

export function isValidCardNumber(number: string) {
  // The Luhn check: counted from the right, every second digit is doubled, and a product above 9
  // loses 9. 4242424242424242 gives eight 2s and eight 8s, a sum of 80, which passes.
  const values = [...number].reverse().map((digit, at) => Number(digit) * (at % 2 ? 2 : 1));
  const sum = values.reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  // The sum alone would let a row of zeros through, since 0 divides by 10; the length test stops
  // twelve of them.
  return number.length > 12 && sum % 10 === 0;
}

export const cvvLength = (scheme?: string) => (scheme ? getCvvLength(scheme) : defaultCvvLength);

/** Until the scheme is known, three digits do as well as four. */
export function cvvError(cvv: string, scheme?: string, missing: string = PAYMENT_FIELD) {
  if (!cvv) return missing;
  const length = getCvvLength(scheme);
  if (scheme ? cvv.length === length : cvv.length >= length) return undefined;
  return `${UIStrings.ENTER_VALID} ${length}${UIStrings.DASH}${UIStrings.DIGIT_VALUE}`;
}

function expiryError(digits: string) {
  if (!digits) return PAYMENT_FIELD;
  const [month, year] = [Number(digits.slice(0, 2)), Number(digits.slice(2))];
  if (month < 1 || month > 12) return VALID_MONTH;
  // A month alone may still be on its way to a full expiry, so it is no error while typing.
  if (digits.length < 3) return undefined;
  const now = new Date();
  const thisYear = now.getFullYear() % 100;
  if (year < thisYear) return VALID_YEAR;
  // `getMonth` counts from 0, so in June it gives 5: month 5 is refused as past, and month 6 still
  // holds.
  return year === thisYear && month <= now.getMonth() ? VALID_MONTH : undefined;
}

export function onChangeCredit(card: CardForm, text: string): CardForm {
  const number = onlyDigits(text).slice(0, 19);
  const error = number ? (number.length < 14 ? VALID_CARD : undefined) : PAYMENT_FIELD;
  return {
    ...card,
    number,
    info: undefined,
    cannotSave: false,
    errors: { ...card.errors, number: error },
  };
}

export function onChangeExpiry(card: CardForm, text: string): CardForm {
  const digits = onlyDigits(text).slice(0, 4);
  // The slash comes with the third digit. Deleting back from "12/3" therefore leaves "12", and the
  // slash can't get stuck in the field.
  const expiry = digits.replace(/^(\d\d)(?=\d)/, "$1/");
  return { ...card, expiry, errors: { ...card.errors, expiry: expiryError(digits) } };
}

export function onChangeCvv(card: CardForm, text: string): CardForm {
  const cvv = onlyDigits(text).slice(0, defaultCvvLength);
  return { ...card, cvv, errors: { ...card.errors, cvv: cvvError(cvv, card.info?.brand) } };
}

export const withNumberError = (card: CardForm, number: string): CardForm => ({
  ...card,
  info: undefined,
  cannotSave: true,
  errors: { ...card.errors, number },
});

/** Takes in the SDK's answer for the card's number. Without an answer the number may be asked about again. */
export function withCardInfo(
  card: CardForm,
  event: PaymentSdkEvent | undefined,
  methods: PaymentMethodGroups,
): CardForm {
  if (!event) return card;
  const { brand, type, country, tokenizeSupport } = event.payload;
  if (event.error || !brand || !type)
    return withNumberError(card, event.errorMessage || VALID_CARD);

  let number: string | undefined;
  // AMEX skips the country test but must still be among the listed card methods. If there is no
  // card list at all, the second test turns every brand down.
  if (brand !== UIStrings.AMEX && country !== PaymentConstants.INDIA) {
    number = PaymentConstants.INTERNATIONAL_CARD_NOT_SUPPORTED;
  } else if (!methods[PaymentConstants.CARD]?.list.some(({ name }) => name === brand)) {
    number = PaymentConstants.CARD_NOT_SUPPORTED;
  }
  // A code typed before the brand was known is judged again by the brand's own length. An empty
  // one keeps its present error, so an untouched field doesn't start to complain.
  const cvv = card.cvv ? cvvError(card.cvv, brand) : card.errors.cvv;
  return {
    ...card,
    info: event.payload,
    cannotSave: !tokenizeSupport,
    errors: { ...card.errors, number, cvv },
  };
}

/** Every field judged afresh, as right before paying. */
export function withAllErrors(card: CardForm): CardForm {
  // `expiryError` lets "12" pass, so the missing year is caught here by the count of digits.
  const digits = onlyDigits(card.expiry);
  const errors = {
    number: card.number ? card.errors.number : PAYMENT_FIELD,
    expiry: expiryError(digits) ?? (digits.length < 4 ? VALID_YEAR : undefined),
    cvv: cvvError(card.cvv, card.info?.brand),
  };
  return { ...card, errors };
}
