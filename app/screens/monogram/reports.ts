import { EVENT_NAME } from "../../analytics/pages/vocabulary";
import { getState } from "../../store/holder";

export const PRODUCT_VIEWED = "prodView,event11,event13,event14,event15,event61,event22=";

/** What reports tell of a product that is made for the shopper. The events end with the bag's count. */
export function productContext(events: string, productEntry: string) {
  const inBag = getState().HomeReducers.cartCount.cartMetaInfo?.productCount ?? 0;
  return { [EVENT_NAME.EVENTS_AMP]: events + inBag, [EVENT_NAME.PRODUCTS_AMP]: productEntry };
}
