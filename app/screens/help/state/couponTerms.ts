import { listOf, recordOf, text } from "../../../api/reading";
import { fetchCouponTermAndConditions } from "../../../store/requests/sharedRequests";

const termsReader = listOf(recordOf({ tc_title: text, tc_content: text }));

/** An empty list for a coupon without terms; nothing when the call failed. */
export async function fetchCouponTerms(promoCode: string, brand: string, shopId: number) {
  const answer = await fetchCouponTermAndConditions(promoCode, brand, shopId, termsReader);
  return answer?.success ? answer.results : undefined;
}
