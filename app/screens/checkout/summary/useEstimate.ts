/*
 * Asks when an order reaches a pincode and turns the answer into texts ready to show. The reader
 * first brings the results into a known shape; getTimeline then makes a day or a phrase for each
 * of the three ways of delivery, and the summary is passed on as it was read.
 */
import * as v from "valibot";
import { numeric, recordOf, text } from "../../../api/reading";
import { BrandConstants } from "../../../config/brandConstants";
import { useCoreUserState } from "../../../store/accessors";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { getDateDDMMM, inDays } from "../../../utils/text/times";
import { getDeliveryPincodeApi } from "../../location/state/deliveryAddressCalls";

const way = recordOf({ timelines: recordOf({ timeline: text, estimated_delivery: numeric }) });
/**
 * Results that don't fit this shape as a whole become an empty object, where v.parse would
 * otherwise throw during a render.
 */
const reader = v.fallback(
  recordOf({
    postcode: way,
    expressTimeline: way,
    monogramTimeline: way,
    estimatedDeliveryByOrderSummary: text,
  }),
  {},
);

/** The day of arrival as "07 Mar"; without a number of days, the service's own words. */
function getTimeline({ timelines }: v.InferOutput<typeof way> = {}) {
  // Compared with undefined, not tested for truth: 0 is a number of days too and still gives a
  // date.
  const days = timelines?.estimated_delivery;
  return days === undefined ? timelines?.timeline : getDateDDMMM(inDays(days));
}

type Question = { pincode?: string; buyNow: 0 | 1; storeId?: number | string; storeCode?: string };

/** When an order reaches the pincode. Nothing while that is unknown. */
export function useEstimate({ pincode = "", buyNow, storeId = "", storeCode = "" }: Question) {
  const { customerId } = useCoreUserState();
  const query = { pincode, storeId, storeCode, customerId, buyNow: !!buyNow };
  const { answer } = useOwnRequest(
    pincode ? query : undefined,
    getDeliveryPincodeApi(query, { shopid: BrandConstants.BRAND_ID_ULMORA }),
  );
  // A missing or unsuccessful answer is read like an empty one, so callers needn't check for
  // success themselves.
  const results = v.parse(reader, answer?.success ? answer.results : {});
  return {
    estimatedDeliveryDate: getTimeline(results.postcode),
    expressDate: getTimeline(results.expressTimeline),
    monogramDate: getTimeline(results.monogramTimeline),
    summary: results.estimatedDeliveryByOrderSummary,
  };
}
