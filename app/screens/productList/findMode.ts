import type { Fields } from "../../api/httpClient";
import {
  type Aggregations,
  getProductsFromPlpEngine,
  PAGE_SIZE,
  type ProductPage,
} from "../../api/productLists";
import { UIStrings } from "../../config/uiStrings";
import { getState } from "../../store/holder";
import { runRequest } from "../../store/request";
import type { AppDispatch } from "../../store/store";
import type { ProductHit } from "../../utils/product";
import { engineSource } from "./listSource";
import type { ListQuery, ListSource } from "./productList";

// The engine's other way to list: by the place that shows the products, and with a query in its search syntax.

const FACETS = ["Gender", "TrouserFront", "DiscountRange", "DefaultCategoryName", "Sizes", "Color"];
const DEFAULT_PLP_QUERY = `spellcheck=hits${FACETS.map((name) => `&facet=${name}`).join("")}`;
const CATEGORY_CLAUSE = "&filter={!tag=product_category_external_id}product_category_external_id:";

const FIRST_PAGE = "search_page.find_facets_app";
const NEW_ARRIVALS = "search_page.find_newarrivals_app";

type Found = { docs?: ProductHit[]; numFound?: number; facets?: Aggregations };
type FindAnswer = ProductPage & { find_app?: Found; find_newarrivals_app?: Found };

const toPage = ({ find_app, find_newarrivals_app, ...page }: FindAnswer): ProductPage => {
  const found = find_app ?? find_newarrivals_app;
  return found
    ? { products: { hits: found.docs, total: found.numFound }, aggregations: found.facets }
    : page;
};

/** A list as it opens is asked for like any other; what the shopper then chooses goes into the query. */
function fieldsOf({ fp, sorting, categoryId, storeId }: ListQuery, isNew: boolean): Fields {
  if (!fp) return { fp, sorting, searchPage: isNew ? NEW_ARRIVALS : FIRST_PAGE };
  const category = categoryId ? CATEGORY_CLAUSE + categoryId : "";
  const store = storeId ? `&filter=StoreIds:${storeId}` : "";
  return {
    requestMode: UIStrings.PLP_FIND,
    searchTerm: UIStrings.STAR,
    queryStr: DEFAULT_PLP_QUERY + fp + category + store,
    ...(isNew && { searchPage: NEW_ARRIVALS }),
  };
}

/** `link`: the category's address, which tells new arrivals from others. */
export const findModeSource = (dispatch: AppDispatch, slice: string, link = ""): ListSource => ({
  ...engineSource(dispatch, slice),
  async loadPage(query, offset) {
    const { categoryId, categoryName, storeId } = query;
    const answer = await dispatch(
      runRequest({
        slice,
        thunk: "findModeSource",
        loader: offset === 0 ? {} : undefined,
        call: () =>
          getProductsFromPlpEngine({
            ...fieldsOf(query, /new-arrivals|just-arrived/.test(link)),
            brand: getState().BrandReducer.selectedBrandConfig.brandTitle,
            categoryId,
            categoryName,
            storeId,
            offset,
            paginate: offset > 0,
            page: offset / PAGE_SIZE + 1,
          }),
      }),
    );
    return answer?.success && answer.results ? toPage(answer.results) : null;
  },
});
