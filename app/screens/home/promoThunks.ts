/*
 * Clears the promo state, then requests the brand's header page, picks the promo components out of
 * it and stores them under the brand's key. A failed request is logged and not passed on, so the
 * returned promise still resolves.
 */
import { API_CONSTANTS } from "../../api/constants";
import { aemDataApi } from "../../api/requests";
import type { AppThunk } from "../../store/store";
import { type AemPageModel, componentAemMapping } from "../../utils/cms";
import { logDebug } from "../../utils/log";
import { clearAll, setPromoStripList } from "./promoSlice";

/**
 * Typed as unknown so that includes accepts a componentSelection of whatever type.
 */
const PROMOS: readonly unknown[] = ["promo-banner", "banner-with-cta"];

/** Loads a brand's promo messages; those of before go, and so does what was closed. */
export const getHeaderData =
  (brandKey: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(clearAll());
    try {
      const answer = await aemDataApi<AemPageModel>(`/${brandKey}${API_CONSTANTS.AEM_HEADER}`);
      const page = answer?.data && componentAemMapping(answer.data);
      // Without a page no list is stored, so the state stays as the clearing left it.
      if (!page) return;
      const data = Object.values(page).filter((entry) => PROMOS.includes(entry.componentSelection));
      dispatch(setPromoStripList({ brandKey, data }));
    } catch (error) {
      logDebug("No promo messages", error);
    }
  };
