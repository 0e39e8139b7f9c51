import type {
  Aggregations,
  FacetBucket,
  FacetConfig,
  FilterSettings,
} from "../../api/productLists";
import { UIStrings } from "../../config/uiStrings";
import { sortFilterSize } from "../../utils/facets";
import { htmlDecode } from "../../utils/texts";

/** What shoppers may filter by, with its values. */
export type Facet = Omit<FacetConfig, "show"> & { buckets: FacetBucket[] };

export const SIZE = "Sizes";
export const COLOR = UIStrings.COLOR_HEX;
export const CATEGORY = "Category";
export const PRICE = UIStrings.PRICE;

/** The engine only says whether there are discounts; which side to show is the shopper's choice. */
const ALL_DISCOUNT: Facet = {
  name: "AllDiscount",
  displayName: "All Discount",
  sequence: 0,
  quickFilter: 0,
  buckets: [
    { key: "0-*", name: UIStrings.DISCOUNTED_ITEMS },
    { key: "0-0", name: UIStrings.NON_DISCOUNTED_ITEMS },
  ],
};

/** The facets of a list answer that are offered, in their order. Colours get their names; those without one go. */
export function readFacets(
  aggregations: Aggregations = {},
  [{ colorsData = [] } = {}, { filtersData = [] } = {}]: FilterSettings = [],
): Facet[] {
  const colourNames = new Map(colorsData.map(({ hex_code, name }) => [hex_code, name]));
  const facets = filtersData.flatMap(({ show, ...config }) => {
    const found = aggregations[config.name]?.[config.name]?.buckets ?? [];
    const buckets =
      config.name === COLOR
        ? found
            .map((bucket) => ({ ...bucket, name: colourNames.get(bucket.key) }))
            .filter(({ name }) => name)
        : found;
    return show && buckets.length > 0 ? { ...config, buckets } : [];
  });
  if (aggregations.Discount?.Discount?.allDiscountFlag) facets.push(ALL_DISCOUNT);
  return facets.sort((a, b) => (a.sequence ?? 0) - (b.sequence ?? 0));
}

export const facetOf = (facets: readonly Facet[], name: string) =>
  facets.find((facet) => facet.name === name);

/** "28_x_30" as "28 x 30", "XS_S_16" as "XS/16". */
export const showSizeText = (key = "") =>
  key
    .replace("_x_", " x ")
    .replace("_S_", "/")
    .replace("_P_", "+")
    .replace("_H_", "-")
    .replaceAll("_", "-");

/** The ranges of the engine begin above their first number: "10-20" is "11-20%". */
function showDiscountText(key: string) {
  const [from = 0, to = 0] = key.split("-").map((part) => Number.parseInt(part, 10));
  if (Number.isNaN(to)) return `${from}% +`;
  return from > 0 || to !== 0 ? `${from + 1}-${to}%` : `${from}%`;
}

const SIZE_FACETS = [SIZE, "store_size", "SizeAvailable"];
const DISCOUNT_FACETS: string[] = ["Discount", UIStrings.DISCOUNT_RANGE];

/** What a value is called on screen. */
export function valueText(facet: string, { key, name }: Pick<FacetBucket, "key" | "name">) {
  if (name) return name;
  if (SIZE_FACETS.includes(facet)) return showSizeText(key);
  if (DISCOUNT_FACETS.includes(facet)) return showDiscountText(key);
  return htmlDecode(key);
}

const byText = (text: (bucket: FacetBucket) => string) => (a: FacetBucket, b: FacetBucket) =>
  text(a) < text(b) ? -1 : Number(text(a) > text(b));
export const byKey = byText(({ key }) => key);

/** The values in the order in which a panel lists them. */
export function sortedValues({ name, buckets }: Facet, brandKey?: string) {
  if (name === SIZE) return sortFilterSize(buckets, brandKey);
  if (name === COLOR) {
    return [...buckets].sort((a, b) => (a.name ?? "").localeCompare(b.name ?? ""));
  }
  return buckets.filter(({ key }) => key).sort(byKey);
}
