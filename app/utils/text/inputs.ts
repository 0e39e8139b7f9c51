import { AppConstants } from "../../config/appConstants";

// What fields make of typed, pasted and filled-in texts, and what counts as complete.

/** In each script the ten digits stand in a row, and some rows follow on another. */
function latinDigit(digit: string) {
  const code = digit.codePointAt(0) ?? 0;
  let value = 0;
  while (/\p{Nd}/u.test(String.fromCodePoint(code - value - 1))) value++;
  return String(value % 10);
}

/** An iPhone's number pad has the digits of its owner's language, such as "९८". */
const withLatinDigits = (text: string) => text.replace(/\p{Nd}/gu, latinDigit);

export const onlyDigits = (text: string) => withLatinDigits(text).replace(/\D/g, "");

/** A number that may have a fraction. In many languages a comma begins it, in Arabic and Urdu one of its own. */
export const typedDecimal = (text: string) => withLatinDigits(text).replace(/[,٫]/g, ".");

/** A digit typed into a full field would push another out. */
const isOneTooMany = (digits: string, held: string, length: number) =>
  held.length === length && digits.length === length + 1;

const MOBILE_LENGTH = 10;
export const PINCODE_LENGTH = 6;

/**
 * A mobile number as far as it was typed; empty when it can't begin so. Autofill puts the country's code in front, and
 * some type it: that shows only at the eleventh digit, as numbers may begin with 91 too.
 */
export function typedMobile(text: string, held = "") {
  const digits = onlyDigits(text).replace(/^0+/, "");
  const mayHaveCode = digits.startsWith(held) && /^91[6-9]/.test(digits);
  if (isOneTooMany(digits, held, MOBILE_LENGTH) && !mayHaveCode) return held;
  const own = digits.length > MOBILE_LENGTH ? digits.replace(/^91(?=[6-9]|\d{10})/, "") : digits;
  return /^[6-9]/.test(own) ? own.slice(0, MOBILE_LENGTH) : "";
}
export const isMobile = (text: string) => /^[6-9]\d{9}$/.test(text);

export function typedPincode(text: string, held: string) {
  const digits = onlyDigits(text);
  return isOneTooMany(digits, held, PINCODE_LENGTH) ? held : digits.slice(0, PINCODE_LENGTH);
}

/** Letters, with blanks between them. */
export const typedName = (text: string) =>
  text
    .replace(/[^a-z ]/gi, "")
    .replace(/^ +/, "")
    .slice(0, 20);
export const isName = (text: string) => /^[a-z ]+$/i.test(text);

export const typedEmail = (text: string) => text.replace(/[\s\p{Extended_Pictographic}]/gu, "");
export const isEmail = (text: string) =>
  /^[\w.!#$%&'*+/=?^`{|}~-]+@([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i.test(text);

/** What a comment may hold: letters and digits of any script, with their joiners, and ordinary punctuation. */
export const myReviewComment = /^(?:[\p{L}\p{M}\p{N}\p{P}\p{Sc}\s+=]|\u200c|\u200d)*$/u;
/** A comment that says something. */
export const returnComment = new RegExp(`(?=[^]*[\\p{L}\\p{N}])${myReviewComment.source}`, "u");

/** For the services that take photos. The picker has reduced every large picture, and knows the size of those. */
export const isPhotoTooLarge = ({ fileSize = 0 }: { fileSize?: number }) =>
  fileSize >= AppConstants.CONTACT_US_MAX_FILE_SIZE;
