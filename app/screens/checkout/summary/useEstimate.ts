import { useEffect, useState } from "react";
import * as v from "valibot";
import { numeric, recordOf, text } from "../../../api/reading";
import { BrandConstants } from "../../../config/brandConstants";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { getDeliveryPincodeApi } from "../../account/state/deliveryAddressCalls";

const way = recordOf({ timelines: recordOf({ timeline: text, estimated_delivery: numeric }) });
const reader = v.fallback(
  recordOf({
    postcode: way,
    expressTimeline: way,
    monogramTimeline: way,
    estimatedDeliveryByOrderSummary: text,
  }),
  {},
);

const MONTHS = "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec".split(" ");

/** The day of arrival as "07 Mar"; without a number of days, the service's own words. */
function getTimeline({ timelines }: v.InferOutput<typeof way> = {}) {
  const days = timelines?.estimated_delivery;
  if (days === undefined) return timelines?.timeline;
  const day = new Date();
  day.setDate(day.getDate() + days);
  return `${String(day.getDate()).padStart(2, "0")} ${MONTHS[day.getMonth()]}`;
}

type Question = { pincode?: string; buyNow: 0 | 1; storeId?: number | string; storeCode?: string };

/** When an order reaches the pincode. Nothing while that is unknown. */
export function useEstimate({ pincode, buyNow, storeId = "", storeCode = "" }: Question) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const [known, setKnown] = useState<{ pincode: string; results: unknown }>();

  useEffect(() => {
    if (!pincode) return;
    let isWanted = true;
    const query = { pincode, storeId, storeCode, customerId, buyNow: !!buyNow };
    dispatch(getDeliveryPincodeApi(query, { shopid: BrandConstants.BRAND_ID_ULMORA })).then(
      (answer) => {
        if (isWanted && answer?.success) setKnown({ pincode, results: answer.results });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [dispatch, pincode, buyNow, storeId, storeCode, customerId]);

  const results = v.parse(reader, known?.pincode === pincode ? known?.results : {});
  return {
    estimatedDeliveryDate: getTimeline(results.postcode),
    expressDate: getTimeline(results.expressTimeline),
    monogramDate: getTimeline(results.monogramTimeline),
    summary: results.estimatedDeliveryByOrderSummary,
  };
}
