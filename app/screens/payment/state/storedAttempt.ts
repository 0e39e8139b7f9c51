import * as v from "valibot";
import { StorageHelper } from "../../../utils/storage";
import type { AttemptOrder } from "./attemptSlice";

// A payment outlives the app: from the hand-over until it is decided its ids are stored, for each customer apart.

const stored = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({
    order: v.object({
      orderId: v.union([v.number(), v.string()]),
      orderNumber: v.string(),
      cartId: v.number(),
      buyNow: v.picklist([0, 1]),
    }),
    since: v.number(),
  }),
);

const key = (customerId: number) => `paymentAttempt_${customerId}`;

export const storeAttempt = (customerId: number, order: AttemptOrder) =>
  StorageHelper.saveItem(key(customerId), JSON.stringify({ order, since: Date.now() }));

export const forgetAttempt = (customerId: number) => StorageHelper.deleteItem(key(customerId));

export async function readAttempt(customerId: number) {
  const { success, output } = v.safeParse(stored, await StorageHelper.readItem(key(customerId)));
  return success ? output : undefined;
}
