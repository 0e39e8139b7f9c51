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
export const onlyDigits = (text: string) => text.replace(/\p{Nd}/gu, latinDigit).replace(/\D/g, "");

/** A mobile number as far as it was typed; empty when it can't begin so. Autofill puts the country's code in front. */
export function typedMobile(text: string) {
  const digits = onlyDigits(text).replace(/^0+/, "");
  const own = digits.length > 11 ? digits.replace(/^91/, "") : digits;
  return /^[6-9]/.test(own) ? own.slice(0, 10) : "";
}
export const isMobile = (text: string) => /^[6-9]\d{9}$/.test(text);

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
