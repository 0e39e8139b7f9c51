/*
 * Chooses at most one badge by trying rules in a fixed order, where the first match wins: online
 * exclusive, new, best seller, trending, nearly sold out. The thresholds come from the brand's
 * record, and two brands have exceptions of their own.
 */
import { BrandConstants } from "../../config/brandConstants";
import type { BrandRecord } from "../../config/brands";
import { UIStrings } from "../../config/uiStrings";
import { DAY, toTime } from "../text/times";
import { calculatePrice } from "./prices";
import type { ProductRecord } from "./product";

const { BRAND_KEY_KELVO, BRAND_KEY_ZNR } = BrandConstants;

/** The badge of a product for which the back end has decided none. */
export function getProductLabel(
  product?: ProductRecord | null,
  brandKey = "",
  { productLabelCondition: limits }: Partial<BrandRecord> = {},
) {
  if (!product) return null;
  const isKelvo = brandKey === BRAND_KEY_KELVO;
  const isZennor = brandKey === BRAND_KEY_ZNR;
  const { Features, PublishedDate, SixtyDays, FifteenDays, Quantity } = product;

  // Stands before the check for limits, so a brand without any can still show this badge.
  if (Features?.OnlineExclusive?.toLowerCase() === UIStrings.YES.toLowerCase())
    return isKelvo ? UIStrings.PRODUCT_LABEL_STEAL_DEAL : UIStrings.PRODUCT_LABEL_ONLINE_EXCLUSIVE;

  // No sizes are passed, so the discount is that of the default or first size; one that isn't on
  // now counts as 0.
  const discount = calculatePrice(product)?.discount || 0;
  if (!limits || (isZennor && discount >= 40)) return null;

  const isNew = PublishedDate && Date.now() - toTime(PublishedDate) < limits.justindays * DAY;
  if (isNew && discount < 20)
    return isKelvo ? UIStrings.PRODUCT_LABEL_I_AM_THE_NEW : UIStrings.PRODUCT_LABEL_JUST_IN;
  if (SixtyDays && SixtyDays >= limits.bestsellerCount) return UIStrings.PRODUCT_LABEL_BEST_SELLER;
  if (FifteenDays && FifteenDays >= limits.trendingUnits) return UIStrings.PRODUCT_LABEL_TRENDING;
  // A quantity of 0 is falsy, so a sold out product gets no badge here.
  if (Quantity && Quantity < limits.lowstockUnits && !isZennor)
    return UIStrings.PRODUCT_LABEL_LAST_FEW_LEFT;
  return null;
}
