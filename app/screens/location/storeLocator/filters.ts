/*
 * Holds the rules of the store filters: their empty value, their form in a query, a brand's
 * categories, and the ticks that a link brings along.
 */
import { storeCategoriesData, storeServicesData } from "../../../config/selectionLists";

/** The ticked values, in the order in which they were ticked. */
export type Filters = { category: readonly string[]; services: readonly string[] };

export const NO_FILTERS: Filters = { category: [], services: [] };

export const isFiltered = ({ category, services }: Filters) =>
  category.length + services.length > 0;

export const asQuery = ({ category, services }: Filters) => ({
  category: category.join(","),
  services: services.join(","),
});

export const categoriesOf = (brandKey?: string) =>
  storeCategoriesData.find(({ brand }) => brand === brandKey)?.gender ?? [];

/** What a link ticks: "?services=alteration&brand=gravellwomen". */
export function extractCategoryData(url = "", brandKey?: string): Filters {
  // Without a "?" the second part is undefined, which gives an empty query and so no ticks.
  const query = new URLSearchParams(url.split("?")[1]);
  // "gravellwomen" becomes "women", which ticks a category only if the brand has that exact value.
  const word = query.get("brand")?.replace("gravell", "");
  const isAlteration = (name?: string | null) => name?.toLowerCase() === "alteration";
  const services = isAlteration(query.get("services"))
    ? storeServicesData.filter(({ services: name }) => isAlteration(name))
    : [];
  return {
    category: categoriesOf(brandKey).flatMap(({ value }) => (value === word ? [value] : [])),
    services: services.map(({ value }) => value),
  };
}
