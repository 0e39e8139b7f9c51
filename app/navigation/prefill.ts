import { DISCOUNT_FILTER } from "../config/plpConstants";
import { getUrlParams } from "./links";
import type { FilterPrefill } from "./params";

/** The filters that a link of the web shop carries. */
export function prefillFiltersFromUrl(link: string): FilterPrefill[] {
  const filters = getUrlParams(link)["fp[]"];
  if (!filters) return [];
  return filters.split("|").map((pair) => {
    const [facet = "", value] = pair.split("__fq:");
    return { label: facet === DISCOUNT_FILTER.key ? DISCOUNT_FILTER.name : facet, value };
  });
}
