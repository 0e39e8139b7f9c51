import type { AnyBrandKey } from "../../../config/brandKeys";
import { BrandTable, withBrandDefaults } from "../../../config/brands";

const keys = Object.keys(BrandTable) as (keyof typeof BrandTable)[];
const NOT_SOLD = ["ZNR", "ULMORA", "DEFAULT", "GRIW"];
const sold = keys.filter((key) => !NOT_SOLD.includes(key));
const records = sold.map((key) => withBrandDefaults(BrandTable[key as "BN"]));

/** The brands in which shoppers have credits, points and orders. */
export const BrandList = records;

/** The choices of the brand filters. */
export const StoreList: { id: number; name: string; brandKey?: AnyBrandKey }[] = [
  { id: 0, name: "All Brands" },
  ...records.map(({ shop_id, brandTitle, brandKey }) => ({
    id: shop_id,
    name: brandTitle,
    brandKey,
  })),
];

/** Where each brand's search history lies in the list that is kept across runs. */
export const SearchIndexing: Record<string, number> = Object.fromEntries(
  sold.map((key) => [BrandTable[key as "BN"].brandKey, keys.indexOf(key)]),
);
