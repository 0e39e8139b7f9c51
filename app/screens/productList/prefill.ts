import { getUrlParams } from "../../navigation/links";
import type { FilterPrefill } from "../../navigation/params";

/** The filters that a link of the web shop carries. */
export function prefillFiltersFromUrl(link: string): FilterPrefill[] {
  const filters = getUrlParams(link)["fp[]"];
  if (!filters) return [];
  return filters.split("|").map((pair) => {
    const [facet = "", value] = pair.split("__fq:");
    return { label: facet === "All_Discount" ? "AllDiscount" : facet, value };
  });
}
