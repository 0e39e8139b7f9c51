import type { FacetBucket } from "../../../api/productLists";
import { DISCOUNT_FILTER, PLP_CONSTANTS } from "../../../config/plpConstants";
import type { FilterPrefill } from "../../../navigation/params";

export type FilterValue = { name?: string };
/** The chosen values of each facet, by their keys. */
export type AppliedFilters = Readonly<Record<string, Readonly<Record<string, FilterValue>>>>;

/** Names of facets and values come from links too, so no record of them may inherit anything. */
const record = <T>(entries: Iterable<readonly [string, T]>): Record<string, T> =>
  Object.assign(Object.create(null), Object.fromEntries(entries));

export const NO_FILTERS: AppliedFilters = record([]);

/** Chooses exactly these values of a facet. */
export function withFacet(
  filters: AppliedFilters,
  facet: string,
  values: Readonly<Record<string, FilterValue>>,
): AppliedFilters {
  const chosen: [string, AppliedFilters[string]][] = Object.entries(filters).map(
    ([name, before]) => [name, name === facet ? values : before],
  );
  if (!(facet in filters)) chosen.push([facet, values]);
  return record(chosen.filter(([, given]) => Object.keys(given).length > 0));
}

export const withValue = (filters: AppliedFilters, facet: string, { key, name }: FacetBucket) =>
  withFacet(filters, facet, record([...Object.entries(filters[facet] ?? {}), [key, { name }]]));

export const withoutValue = (filters: AppliedFilters, facet: string, key: string) =>
  withFacet(
    filters,
    facet,
    record(Object.entries(filters[facet] ?? {}).filter(([chosen]) => chosen !== key)),
  );

export const isChosen = (filters: AppliedFilters, facet: string, key: string) =>
  !!filters[facet]?.[key];

export const toggled = (filters: AppliedFilters, facet: string, bucket: FacetBucket) =>
  isChosen(filters, facet, bucket.key)
    ? withoutValue(filters, facet, bucket.key)
    : withValue(filters, facet, bucket);

/** A chosen value, as it can be shown and dropped again. */
export type SelectedFilterChip = { facet: string; key: string; name?: string };

/** All chosen values, facet by facet. */
export const getAllSelectedFilters = (filters: AppliedFilters): SelectedFilterChip[] =>
  Object.entries(filters).flatMap(([facet, values]) =>
    Object.entries(values).map(([key, { name }]) => ({ facet, key, name })),
  );

export const countFilters = (filters: AppliedFilters) => getAllSelectedFilters(filters).length;

/** The engine's aggregations spell this facet in another way than links and filters do. */
const written = (facet: string) => (facet === DISCOUNT_FILTER.name ? DISCOUNT_FILTER.key : facet);

/** The filters as a list request carries them: "Sizes_fq:M|Price_fq:499 TO 1500". */
export const getFilterQueryString = (filters: AppliedFilters = NO_FILTERS) =>
  getAllSelectedFilters(filters)
    .map(({ facet, key }) => `${written(facet)}${PLP_CONSTANTS._FQ}:${key}`)
    .join("|");

/** The filters that a link sets. An entry without a value sets none. */
export const fromPrefill = (prefill: readonly FilterPrefill[] = []) =>
  prefill.reduce(
    (filters, { label, value }) =>
      label && value ? withValue(filters, label, { key: value }) : filters,
    NO_FILTERS,
  );

/** Fills in names that only the engine's answer knows, such as those of colours. */
export const withNames = (
  filters: AppliedFilters,
  nameOf: (facet: string, key: string) => string | undefined,
): AppliedFilters =>
  record(
    Object.entries(filters).map(([facet, values]) => [
      facet,
      record(
        Object.entries(values).map(([key, { name }]) => [
          key,
          { name: name ?? nameOf(facet, key) },
        ]),
      ),
    ]),
  );
