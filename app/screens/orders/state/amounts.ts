import { UIStrings } from "../../../config/uiStrings";
import { toIndianCurrency } from "../../../utils/prices";
import type { OrderListItem } from "./orderLine";

/** An amount of a line in paise, however it is written. Null is nothing; what is missing or unreadable is unknown. */
export function paise(amount?: string | number | null): number | undefined {
  if (amount === null) return 0;
  const value = String(amount).trim() === "" ? Number.NaN : Number(amount);
  return Number.isFinite(value) ? Math.round(value * 100) : undefined;
}

export const inRupees = (amount: number | undefined, decimals = 0) =>
  amount === undefined ? "-" : `${UIStrings.INR} ${toIndianCurrency(amount / 100, decimals)}`;

/** What the shopper saved on the list price; 0 when there is no telling. */
export function savingOn({ originalPrice, totalPrice }: OrderListItem) {
  const [before = 0, now] = [paise(originalPrice), paise(totalPrice)];
  return now === undefined ? 0 : Math.max(before - now, 0);
}

/** Where the parts of a refund go when each goes back to where it came from. Vouchers become credits. */
export function refundParts(line: OrderListItem) {
  const total = paise(line.totalPrice);
  const credits = (paise(line.creditDiscount) ?? 0) + (paise(line.egvDiscount) ?? 0);
  const loyalty = paise(line.loyaltyDiscount) ?? 0;
  const money = total === undefined ? undefined : total - credits - loyalty;
  return { total, money, credits, loyalty };
}
