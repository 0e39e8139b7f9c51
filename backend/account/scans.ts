/*
 * Gives loyalty points for a barcode scanned in a store. The barcode leads to a product and one of
 * its sizes, the product's shop must have a loyalty programme, and the claim is saved as an entry
 * in customer.loyalty, where pointsHistory in account.ts picks it up. The same saved entries serve
 * to recognise repeated tags and to count the scans of a day.
 */
import { Hono } from "hono";
import { DAY } from "../../app/utils/text/times";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { type Asker, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import type { MessageCode } from "../settings/messages";
import { dayOf, LOYALTY_SHOPS } from "./account";

const POINTS = 50;
const SCANS_A_DAY = 3;
/**
 * Stored in each entry and also used to find earlier scans, so with another wording the old
 * entries would no longer count.
 */
const SCAN = "Tag scanned in a store";
const YEAR = 365 * DAY;

/** The product of a barcode, with the one size that it names: "890" and the size's id, filled up to thirteen digits. */
export function scannedRecord(ean: unknown) {
  // "8900000012345" gives the size id 12345. A text of another shape gives NaN, which equals no
  // size id, so the result is undefined.
  const sizeId = Number(/^890(\d{10})$/.exec(String(ean))?.[1]);
  // A size id is the product's id with one more digit: 12345 belongs to product 1234.
  const product = catalogue.byId(Math.floor(sizeId / 10));
  const record = product && productRecord(product);
  const size = record?.Sizes.find(({ ID }) => ID === sizeId);
  // The record is copied with the scanned size alone; a product without that size gives undefined.
  return record && size && { ...record, Sizes: [size] };
}

/**
 * Answers as a success without new points: the code in msg tells the reason, and max_claim_points
 * marks that nothing more can be claimed.
 */
const noMore = (code: MessageCode) => ({ ...ok({ max_claim_points: true }), msg: [code] });

/** Points for a tag that was scanned in a store, mounted at /api. */
export const scans = new Hono<Asker>().post("/product/claimpoints", byCustomer, (c) => {
  const { customer, fields } = c.var;
  if (customer.isFraud) return c.json(refuse("LOYALTY_FRAUD_CUSTOMER"));
  const record = scannedRecord(fields.productEan);
  if (!record) return c.json(refuse("UNKNOWN_TAG"));
  const shop_id = Number(record.ShopID);
  const brand = LOYALTY_SHOPS[shop_id];
  if (!brand) return c.json(refuse("NO_LOYALTY_PROGRAMME"));

  const transaction_number = String(fields.productEan);
  const event_date = dayOf(Date.now());
  // Leaves out loyalty entries of other kinds, so that they neither block a tag nor use up the
  // day's scans.
  const earlier = customer.loyalty.filter(({ transection_type }) => transection_type === SCAN);
  // A barcode counts once per customer, on whatever day. It is tested before the daily limit, so a
  // repeated tag is named as such even on a full day.
  if (earlier.some((entry) => entry.transaction_number === transaction_number)) {
    return c.json(noMore("TAG_ALREADY_CLAIMED"));
  }
  // The day is the UTC day of dayOf, and scans in all shops count together: after three, the
  // fourth is turned down.
  if (earlier.filter((entry) => entry.event_date === event_date).length >= SCANS_A_DAY) {
    return c.json(noMore("TOO_MANY_SCANS"));
  }
  // Added at the front, so that among entries of the same day the latest stays first through the
  // stable sort in pointsHistory.
  customer.loyalty.unshift({
    event_date,
    shop_id,
    brand,
    transection_type: SCAN,
    transaction_number,
    type: "Credit",
    point: POINTS,
    expiry_date: dayOf(Date.now() + YEAR),
  });
  return c.json(ok({ claim_points: POINTS }));
});
