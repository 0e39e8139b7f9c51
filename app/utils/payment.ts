import { API_CONSTANTS } from "../api/constants";
import { PaymentConstants } from "../config/paymentConstants";
import { UIStrings } from "../config/uiStrings";
import { PLATFORM } from "../platform/device";
import { getBrandNameById } from "./brands";

export const getSortedPaymentModes = <Mode extends { position: number }>(modes?: Mode[] | null) =>
  [...(modes ?? [])].sort((a, b) => a.position - b.position);

const STILL_OPEN: readonly string[] = [
  PaymentConstants.PAYMENT_STATUS_SUCCESS_CODE_402,
  PaymentConstants.PAYMENT_STATUS_PENDING_CODE_400,
  PaymentConstants.PAYMENT_STATUS_NO_RECORD_FOUND_CODE_331,
];
export const getPayTmPendingStatus = (code: string) => STILL_OPEN.includes(code);

/** Long enough for every card while its type is unknown. */
export const defaultCvvLength = 4;
export const getCvvLength = (cardType = "") => (cardType === UIStrings.AMEX ? 4 : 3);

const { PHONEPE_LINK, PHONEPE_LINK_IOS, PAYTM_LINK, PAYTM_LINK_IOS, GPAY_LINK, GPAY_LINK_IOS } =
  API_CONSTANTS;
const UPI_APPS: Record<number, Record<typeof PLATFORM, string>> = {
  1: { android: PHONEPE_LINK, ios: PHONEPE_LINK_IOS },
  2: { android: PAYTM_LINK, ios: PAYTM_LINK_IOS },
  3: { android: GPAY_LINK, ios: GPAY_LINK_IOS },
};
/** Where a UPI application that isn't installed can be had. */
export const getAppStoreLink = (app: number) => UPI_APPS[app]?.[PLATFORM] ?? null;

type AppliedCoupon = { coupon_code: string; shop_id: number | string };

/** The applied coupons and their brands, as analytics want them. */
export const createCouponData = (coupons?: AppliedCoupon[] | null) =>
  (coupons ?? [])
    .map(({ coupon_code, shop_id }) => `${coupon_code}-${getBrandNameById(shop_id)}`)
    .join("|");
