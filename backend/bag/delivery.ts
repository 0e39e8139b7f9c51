import { Hono } from "hono";
import { DAY } from "../../app/utils/text/times";
import { placeOf } from "../account/addresses";
import { type Asker, byDevice } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { cartById, cartOwner, type Device } from "../state";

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

export const STANDARD_DAYS = 4;
export const MONOGRAM_DAYS = 9;

/** When something arrives that takes so many days. */
export function arrival(days: number) {
  if (days < 1) return "Same Day Delivery by 9 PM";
  if (days < 2) return "Next Day Delivery";
  return `Delivery by ${weekday.format(Date.now() + days * DAY)}`;
}

/** An order is complete when its slowest line has arrived. */
function daysOfOrder(device: Device, isBuyNow: boolean) {
  const lines = cartById(cartOwner(device).cartId)?.lines ?? [];
  const isStitched = lines.some(
    ({ personalisation, buyNow }) => personalisation === "MONOGRAM" && (buyNow || !isBuyNow),
  );
  return isStitched ? MONOGRAM_DAYS : STANDARD_DAYS;
}

export const delivery = new Hono<Asker>().post("/service", byDevice, (c) => {
  const { postcode, buyNow } = c.var.fields;
  if (!placeOf(postcode)) return c.json(refuse("PINCODE_NO_RESULTS"));
  const within = (days: number) => ({
    pincode: Number(postcode),
    timelines: { timeline: arrival(days), estimated_delivery: days },
  });
  const orderDays = daysOfOrder(c.var.device, buyNow === true);
  return c.json(
    ok({
      postcode: within(STANDARD_DAYS),
      ...(isExpressReached(postcode) && { expressTimeline: within(1) }),
      monogramTimeline: within(MONOGRAM_DAYS),
      estimatedDeliveryByOrderSummary: `Estimated d${arrival(orderDays).slice(1)}`,
    }),
  );
});
