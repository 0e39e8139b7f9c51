import { Hono } from "hono";
import { DAY } from "../../app/utils/text/times";
import { placeOf } from "../account/addresses";
import { catalogue } from "../catalogue/catalogue";
import { EXPRESS_DAYS, productRecord, STANDARD_DAYS } from "../catalogue/record";
import { type Asker, byDevice } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { type BagLine, cartById, cartOwner } from "../state";
import { isBackInStock } from "./backInStock";

/** Cities in which stores deliver within a day. */
const EXPRESS_CITIES = ["Bengaluru", "Mumbai", "New Delhi"];

/** While no pincode is known, express delivery is promised. */
export const isExpressReached = (pincode: unknown) =>
  !Number(pincode) || EXPRESS_CITIES.includes(placeOf(pincode)?.city ?? "");

const weekday = new Intl.DateTimeFormat("en-US", {
  weekday: "short",
  month: "short",
  day: "numeric",
});

const MONOGRAM_DAYS = 9;

/** The way of whatever a store delivers, on lists, in the bag and when buying now. */
export const FROM_STORE = { deliveryType: "express/storemode", estimated_delivery: EXPRESS_DAYS };

const dayAfter = (days: number) => weekday.format(Date.now() + days * DAY);

/** When something arrives that takes so many days. */
export const arrival = (days: number) =>
  days < 1 ? "Same Day Delivery by 9 PM" : `Delivery by ${dayAfter(days)}`;

export function deliveryOf(
  line: BagLine,
  usual: { deliveryType: string; estimated_delivery: number },
) {
  // A store that delivers has to wait for the embroidery, too.
  const isMonogram = line.personalisation === "MONOGRAM";
  if (line.storeId)
    return isMonogram ? { ...FROM_STORE, estimated_delivery: MONOGRAM_DAYS } : FROM_STORE;
  if (isMonogram) return { deliveryType: "standard", estimated_delivery: MONOGRAM_DAYS };
  return line.isStandard ? { deliveryType: "standard", estimated_delivery: STANDARD_DAYS } : usual;
}

function daysOfLine(line: BagLine, pincode: unknown) {
  const product = catalogue.byId(line.productId);
  const size = product && productRecord(product).Sizes.find(({ ID }) => ID === line.sizeId);
  if (!size) return STANDARD_DAYS;
  const days = deliveryOf(line, size.deliveryMode).estimated_delivery;
  return isExpressReached(pincode) ? days : Math.max(days, STANDARD_DAYS);
}

/** An order is complete when its slowest line has arrived. */
export const daysOfOrder = (lines: readonly BagLine[], pincode: unknown) =>
  lines.length > 0 ? Math.max(...lines.map((line) => daysOfLine(line, pincode))) : STANDARD_DAYS;

export const delivery = new Hono<Asker>().post("/service", byDevice, (c) => {
  const { postcode, buyNow } = c.var.fields;
  if (!placeOf(postcode)) return c.json(refuse("PINCODE_NO_RESULTS"));
  const within = (days: number) => ({
    pincode: Number(postcode),
    timelines: { timeline: arrival(days), estimated_delivery: days },
  });
  const lines = cartById(cartOwner(c.var.device).cartId)?.lines ?? [];
  const ordered = lines.filter((line) => (buyNow !== true || line.buyNow) && !isBackInStock(line));
  return c.json(
    ok({
      postcode: within(STANDARD_DAYS),
      ...(isExpressReached(postcode) && { expressTimeline: within(EXPRESS_DAYS) }),
      monogramTimeline: within(MONOGRAM_DAYS),
      estimatedDeliveryByOrderSummary: `Estimated delivery by ${dayAfter(daysOfOrder(ordered, postcode))}`,
    }),
  );
});
