import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { listOf, maybe, numeric, requiredListOf, text } from "../../../api/reading";
import { getDataApi } from "../../../api/requests";
import { UIStrings } from "../../../config/uiStrings";
import { dispatch } from "../../../store/holder";
import { runRequest } from "../../../store/requests/request";
import { guestUserContactUsApi } from "../../../store/requests/sharedRequests";
import { parseErrfromList } from "../../../utils/text/messages";
import { type OrderListItem, orderLineReader } from "../../orders/state/orderLine";

const reasonReader = v.looseObject({
  name: text,
  /** The form that follows: 0 none, 1 the general one, else the one about an order. */
  display_sequence: maybe(numeric),
  /** 0 when it is about no order. */
  show_products: maybe(numeric),
});
export type ContactReason = v.InferOutput<typeof reasonReader>;

/** What shoppers write to customer care about; nothing when the call failed. */
export async function fetchReasons(orderReport: boolean, customProduct = false) {
  const personalization = customProduct ? UIStrings.CUSTOM_SELECTION : undefined;
  const answer = await dispatch(
    runRequest<ContactReason[]>({
      slice: "contactUsCalls",
      thunk: "fetchReasons",
      call: () => getDataApi(API_CONSTANTS.CONTACTS_REASONS, { orderReport, personalization }),
      reader: requiredListOf(reasonReader),
    }),
  );
  return answer?.success ? answer.results : undefined;
}

export type GuestOrder = { orderId: string; mobile: string };

/** The lines of the order that a guest names, or why there are none. */
export async function findGuestOrder(
  order: GuestOrder,
): Promise<{ lines?: OrderListItem[]; error?: string }> {
  const query = { ...order, mobile: Number(order.mobile) };
  const answer = await guestUserContactUsApi(query, listOf(orderLineReader));
  if (!answer?.success)
    return { error: parseErrfromList(answer?.msg) || UIStrings.SOMETHIN_WENT_GRONG };
  return answer.results?.length ? { lines: answer.results } : { error: UIStrings.PH_ORDERID_ERR };
}
