/*
 * Fetches a brand's header page, keeps its promo components and stores them under the brand's key.
 * Loading and storing are separate steps: the loader turns each failure into an empty list, so the
 * thunk has one path and stores a result either way.
 */
import { API_CONSTANTS } from "../../../api/constants";
import { aemDataApi } from "../../../api/requests";
import type { AppThunk } from "../../../store/store";
import { type AemPageModel, componentAemMapping } from "../../../utils/cms";
import { logDebug } from "../../../utils/logging/log";
import { type PromoStripEntry, setPromoStripList } from "./promoSlice";

const PROMOS: readonly unknown[] = ["promo-banner", "banner-with-cta"];

async function loadPromos(brandKey: string): Promise<PromoStripEntry[]> {
  try {
    const answer = await aemDataApi<AemPageModel>(`/${brandKey}${API_CONSTANTS.AEM_HEADER}`);
    const page = answer?.data && componentAemMapping(answer.data);
    // No page gives an empty list, just as a page without promos does.
    return Object.values(page ?? {}).filter((entry) => PROMOS.includes(entry.componentSelection));
  } catch (error) {
    logDebug("No promo messages", error);
    // An empty array still passes the slice's check for missing data, so it replaces the old
    // messages after a failure.
    return [];
  }
}

/** Loads a brand's promo messages. Those of before stay meanwhile: without them all pages would jump, and jump back. */
export const getHeaderData =
  (brandKey: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const data = await loadPromos(brandKey);
    dispatch(setPromoStripList({ brandKey, data }));
  };
