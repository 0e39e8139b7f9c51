/*
 * Tells whether a product's default or parent category is footwear, whatever the case; a missing
 * name doesn't match.
 */
import { AppConstants } from "../../../config/appConstants";
import type { ProductRecord } from "../../../utils/catalogue/product";

export const isFootwear = ({ DefaultCategoryName, ParentCategoryName }: ProductRecord) =>
  [DefaultCategoryName, ParentCategoryName].some(
    (name) => name?.toLowerCase() === AppConstants.FOOTWEAR,
  );
