import * as v from "valibot";
import { StorageHelper } from "../../../utils/storage/storage";
import type { AttemptOrder } from "./attemptSlice";

// A payment outlives the app: from the hand-over until it is decided its ids are stored, for each customer apart.

const storedAttempt = v.object({
  order: v.object({
    orderId: v.union([v.number(), v.string()]),
    orderNumber: v.string(),
    cartId: v.number(),
    buyNow: v.picklist([0, 1]),
    isFree: v.optional(v.boolean()),
    isPaid: v.optional(v.boolean()),
  }),
  since: v.number(),
  /** It has been open for so long that it bars no other payment. It is still asked about. */
  isLapsed: v.boolean(),
});
const stored = v.fallback(v.pipe(v.string(), v.parseJson(), v.array(storedAttempt)), []);

const key = (customerId: number) => `paymentAttempt_${customerId}`;

export const readAttempts = async (customerId: number) =>
  v.parse(stored, await StorageHelper.readItem(key(customerId)));

/** The payment that must be decided before another starts. */
export const readBarringAttempt = async (customerId: number) =>
  (await readAttempts(customerId)).find(({ isLapsed }) => !isLapsed);

const allBut = async (customerId: number, { orderId }: AttemptOrder) =>
  (await readAttempts(customerId)).filter(({ order }) => order.orderId !== orderId);

export async function storeAttempt(
  customerId: number,
  order: AttemptOrder,
  { since = Date.now(), isLapsed = false } = {},
) {
  const all = [...(await allBut(customerId, order)), { order, since, isLapsed }];
  await StorageHelper.saveItem(key(customerId), JSON.stringify(all));
}

export async function forgetAttempt(customerId: number, order: AttemptOrder) {
  await StorageHelper.saveItem(key(customerId), JSON.stringify(await allBut(customerId, order)));
}
