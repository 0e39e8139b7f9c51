import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import type { OrderListItem } from "./orderLine";

export type RefundMethod = "originalMode" | "credits";

/** An amount of a line in paise, however it is written. Null is nothing; what is missing or unreadable is unknown. */
export function paise(amount?: string | number | null): number | undefined {
  if (amount === null) return 0;
  const value = String(amount).trim() === "" ? Number.NaN : Number(amount);
  return Number.isFinite(value) ? Math.round(value * 100) : undefined;
}

export const paiseAsRupees = (amount: number | undefined, decimals = 0) =>
  amount === undefined ? "-" : rupeesOrZero(amount / 100, decimals);

/** What the shopper saved on the list price; 0 when there is no telling. */
export function savingOn({ originalPrice, totalPrice }: OrderListItem) {
  const [before = 0, now] = [paise(originalPrice), paise(totalPrice)];
  return now === undefined ? 0 : Math.max(before - now, 0);
}

/** True also when the amount isn't known. */
export const wasPaidWithMoney = ({ netPrice }: OrderListItem) => paise(netPrice) !== 0;

/** Where the parts of a refund go. They add up to the line's price; what a voucher paid becomes credits. */
export function refundRows(line: OrderListItem, method: RefundMethod) {
  type Row = [label: string, paise: number | undefined];
  const total = paise(line.totalPrice);
  if (method === "credits") return [[UIStrings.MY_CREDITS, total]] as Row[];
  const credits = (paise(line.creditDiscount) ?? 0) + (paise(line.egvDiscount) ?? 0);
  const loyalty = paise(line.loyaltyDiscount) ?? 0;
  const rows: Row[] = [
    [line.paymentMode || AppConstants.ORIGINAL_PAYMENT_SOURCE, total && total - credits - loyalty],
    [UIStrings.CREDITS, credits],
    ["Loyalty Points", loyalty],
  ];
  return rows.filter(([, amount], at) => at === 0 || amount);
}
