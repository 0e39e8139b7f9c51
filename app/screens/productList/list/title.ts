/*
 * Finds the title of a list. The route's pageTitle wins; then a search gives its word, or the
 * category's Name on the predefined page; otherwise the category's own name serves.
 */
import type { CategoryInfo } from "../../../api/productLists";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { htmlDecode } from "../../../utils/text/texts";
import type { PlpRouteParams } from "../state/findList";

/** What a category is called in a shop. */
export function getPageDisplayName(category: CategoryInfo, shopId = 0) {
  const name = category.displayName ?? category[`DisplayName_${shopId}`] ?? "";
  // The text "null" counts as no name, so titleOf goes on to category.name.
  return name.toLowerCase() === "null" ? "" : name;
}

const decoded = (text: string) => {
  try {
    // Throws where "%" isn't followed by two hex digits.
    return decodeURIComponent(text);
  } catch {
    return text; // such as "50% Off"
  }
};

/** What stands over a list. */
export function titleOf(
  { pageTitle, pageName }: PlpRouteParams,
  searchWord: string | undefined,
  category: CategoryInfo,
  shopId?: number,
) {
  const found = getPageDisplayName(category, shopId) || category.name || "";
  const isPredefined = pageName === ROUTE_NAMES.PLP_PREDEFINE;
  const searched = isPredefined ? category.Name : searchWord;
  return decoded(htmlDecode(pageTitle || (searchWord ? searched : found)));
}
