import type {
  Aggregations,
  FacetBucket,
  FacetConfig,
  FilterSettings,
} from "../../../api/productLists";
import { DISCOUNT_FILTER, PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { showSizeText, sortFilterSize } from "../../../utils/catalogue/facets";
import { htmlDecode } from "../../../utils/text/texts";

const {
  SIZE,
  STORE_SIZE,
  SIZE_AVAILABLE,
  FIT,
  COLOR_HEX,
  DISCOUNT,
  DISCOUNT_RANGE,
  ALL_DISCOUNT_FLAG,
} = PLP_CONSTANTS;

/** What shoppers may filter by, with its values. */
export type FacetEntry = Omit<FacetConfig, "show"> & { buckets: FacetBucket[] };

/** The engine only says whether there are discounts; which side to show is the shopper's choice. */
const DISCOUNT_FACETS: Aggregations = {
  [DISCOUNT_FILTER.name]: {
    [DISCOUNT_FILTER.name]: {
      buckets: [
        { key: "0-*", name: UIStrings.DISCOUNTED_ITEMS },
        { key: "0-0", name: UIStrings.NON_DISCOUNTED_ITEMS },
      ],
    },
  },
};

type Colours = NonNullable<FilterSettings[0]>["colorsData"];

/** The names of colours by their hex codes. */
const generateColorObj = (colours: Colours = []) =>
  new Map(Object.values(colours).map(({ hex_code, name }) => [hex_code, name]));

export const bucketsIn = (aggregations: Aggregations, facet: string) =>
  aggregations[facet]?.[facet]?.buckets;

/** The facets of a list answer that are offered, in their order. Colours get their names; those without one go. */
export function readFacets(
  aggregations: Aggregations = {},
  [{ colorsData } = {}, { filtersData = [] } = {}]: FilterSettings = [],
): FacetEntry[] {
  const colourNames = generateColorObj(colorsData);
  const areSomeReduced = aggregations[DISCOUNT]?.[DISCOUNT]?.[ALL_DISCOUNT_FLAG];
  const all = areSomeReduced ? { ...aggregations, ...DISCOUNT_FACETS } : aggregations;
  const bucketsOf = (name: string) => {
    const buckets = bucketsIn(all, name) ?? [];
    if (name !== COLOR_HEX) return buckets;
    return buckets
      .map((bucket) => ({ ...bucket, name: colourNames.get(bucket.key) }))
      .filter((bucket) => bucket.name);
  };
  return [...filtersData, DISCOUNT_FILTER]
    .flatMap(({ show, ...config }: FacetConfig) => {
      const buckets = show ? bucketsOf(config.name) : [];
      return buckets.length > 0 ? { ...config, buckets } : [];
    })
    .sort((a, b) => (a.sequence ?? 0) - (b.sequence ?? 0));
}

export const facetOf = (facets: readonly FacetEntry[], name: string) =>
  facets.find((facet) => facet.name === name);

/** The ranges of the engine begin above their first number: "10-20" is "11-20%". */
function showDiscountText(key: string) {
  const [from = 0, to = 0] = key.split("-").map((part) => Number.parseInt(part, 10));
  if (Number.isNaN(to)) return `${from}% +`;
  return from > 0 || to !== 0 ? `${from + 1}-${to}%` : `${from}%`;
}

const SIZES: string[] = [SIZE, STORE_SIZE, SIZE_AVAILABLE];
const DISCOUNTS: string[] = [DISCOUNT, DISCOUNT_RANGE];

/** What a value is called on screen. */
export function valueText(facet: string, { key, name }: Pick<FacetBucket, "key" | "name">) {
  if (name) return name;
  if (SIZES.includes(facet)) return showSizeText(key);
  if (DISCOUNTS.includes(facet)) return showDiscountText(key);
  return facet === FIT ? key.replaceAll("_", "-") : htmlDecode(key);
}

/** In the order of their keys. */
export const sortBuckets = (buckets: readonly FacetBucket[]) =>
  [...buckets].sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)));

const sortFilterColor = (colours: readonly FacetBucket[]) =>
  [...colours].sort((a, b) => (a.name ?? "").localeCompare(b.name ?? ""));

/** The values of a facet as the filter panel lists them. */
export function sortFilters({ name, buckets }: FacetEntry, brandKey?: string) {
  if (name === SIZE) return sortFilterSize(buckets, brandKey);
  if (name === COLOR_HEX) return sortFilterColor(buckets);
  return sortBuckets(buckets.filter(({ key }) => key));
}
