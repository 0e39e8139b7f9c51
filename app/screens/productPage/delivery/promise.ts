import { type InferOutput, nullish } from "valibot";
import { asSent, recordOf, text } from "../../../api/reading";
import { UIStrings } from "../../../config/uiStrings";
import { getExpressDeliveryPilotText } from "../../../utils/catalogue/deliveryText";
import { type DeliveryMode, isFast } from "../../../utils/catalogue/product";

type Id = number | string;

/** When the delivery service can bring something to a pincode. */
const estimateReader = recordOf({
  pincode: asSent,
  timelines: recordOf({ timeline: text, estimated_delivery: asSent }),
});
const waysReader = recordOf({
  postcode: estimateReader,
  expressTimeline: estimateReader,
  monogramTimeline: estimateReader,
});
/** One estimate for each way. A way that doesn't reach the pincode is missing. */
export type Estimates = InferOutput<typeof waysReader>;
export const estimatesReader = nullish(waysReader, {});

type Question = {
  /** 0 while nobody knows where it should go. */
  pincode: number;
  /** Of the chosen size, else the best that there is. */
  mode?: DeliveryMode;
  estimates?: Estimates;
  /** A store delivers. */
  isInStore: boolean;
  isStoreOut: boolean;
  timeline?: keyof Estimates;
};

/** How and when the product comes. */
export function deliveryPromise(question: Question) {
  const { pincode, mode = {}, estimates, isInStore, isStoreOut, timeline } = question;
  const storeText = isStoreOut ? UIStrings.MSG_PRODUCT_OOS : UIStrings.EXPRESS_DELIVERY;
  // What is still to be made takes its own time, however fast its size could leave.
  if (timeline) {
    const estimate = estimates?.[timeline];
    const text = isInStore ? storeText : UIStrings.MONOGRAM_DELIVERY;
    const when = estimate?.timelines?.timeline ?? "";
    const days = estimate?.timelines?.estimated_delivery;
    return { estimate, isReached: true, isExpress: isInStore, text, when, days };
  }
  const fast = (isInStore && !isStoreOut) || isFast(mode);
  // The size may leave at once, and the pincode still lie beyond the reach of express delivery.
  const isReached = !estimates || !!estimates.expressTimeline;
  const estimate = estimates?.[fast && isReached ? "expressTimeline" : "postcode"] ?? undefined;
  const kept = isReached ? mode : {};
  const express = pincode ? getExpressDeliveryPilotText(kept) : UIStrings.EXPRESSDELIVERYAVAIL;
  return {
    estimate,
    isReached,
    isExpress: isInStore || !!express,
    text: isInStore ? storeText : express || UIStrings.FREE_STANDARD_DELIVERY,
    when: kept.deliveryTypeMsg || estimate?.timelines?.timeline || "",
    days: kept.estimated_delivery,
  };
}

/** The words of a promise up to the day, and the day. */
export function splitAtDay(text: string, days: Id | undefined): [before: string, day: string] {
  const marker = days === 0 ? "delivered " : "by ";
  const at = text.lastIndexOf(marker);
  return at < 0 ? ["", text] : [text.slice(0, at + marker.length), text.slice(at + marker.length)];
}
