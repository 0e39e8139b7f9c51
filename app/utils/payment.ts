/*
 * Sorts payment status codes into open and settled ones, and gives the CVV length for a card type.
 */
import { PaymentConstants } from "../config/paymentConstants";
import { UIStrings } from "../config/uiStrings";

const STILL_OPEN: readonly string[] = [
  PaymentConstants.PAYMENT_STATUS_SUCCESS_CODE_402,
  PaymentConstants.PAYMENT_STATUS_PENDING_CODE_400,
  PaymentConstants.PAYMENT_STATUS_NO_RECORD_FOUND_CODE_331,
];
export const getPayTmPendingStatus = (code: string) => STILL_OPEN.includes(code);

/** Long enough for every card while its type is unknown. */
export const defaultCvvLength = 4;
/**
 * A missing type gives 3, so an unknown card needs defaultCvvLength instead.
 */
export const getCvvLength = (cardType = "") => (cardType === UIStrings.AMEX ? 4 : 3);
