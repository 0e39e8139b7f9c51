/*
 * Makes a list source that loads its pages through the search request, and takes everything else
 * from the engine's usual source. For each page it picks one of two sets of request fields,
 * depending on whether the query carries `fp`, and adds brand, category, store and paging. The
 * answer is then brought into the common page shape, so that the list needn't know which way was
 * used.
 */
import {
  type Aggregations,
  getProductsFromPlpEngine,
  PAGE_SIZE,
  type PlpSearchRequest,
  type ProductPage,
} from "../../api/productLists";
import { PLP_CONSTANTS } from "../../config/plpConstants";
import { UIStrings } from "../../config/uiStrings";
import { getState } from "../../store/holder";
import { runRequest } from "../../store/request";
import type { AppDispatch } from "../../store/store";
import type { ProductHit } from "../../utils/product";
import { engineSource } from "./listSource";
import type { ListQuery, ListSource } from "./productList";
import { getCategoryClause } from "./searchSyntax";

// The engine's other way to list: by the place that shows the products, and with a query in its search syntax.

const { DEFAULT_PLP_QUERY } = PLP_CONSTANTS;
const FIRST_PAGE = "search_page.find_facets_app";
const NEW_ARRIVALS = "search_page.find_newarrivals_app";

type Found = { docs?: ProductHit[]; numFound?: number; facets?: Aggregations };
type FindAnswer = ProductPage & { find_app?: Found; find_newarrivals_app?: Found };

/**
 * Products under either of the two keys are moved to `hits`, `total` and `aggregations`;
 * `find_app` wins when both are there. An answer with neither key is a page already and goes
 * through as it is.
 */
const toPage = ({ find_app, find_newarrivals_app, ...page }: FindAnswer): ProductPage => {
  const found = find_app ?? find_newarrivals_app;
  return found
    ? { products: { hits: found.docs, total: found.numFound }, aggregations: found.facets }
    : page;
};

/** A list as it opens. */
const getInitialDatafn = ({ fp, sorting }: ListQuery, isNew: boolean): PlpSearchRequest => ({
  fp,
  sorting,
  searchPage: isNew ? NEW_ARRIVALS : FIRST_PAGE,
});

/** The same once the shopper has chosen filters. */
const sortSetDatafn = (
  { fp, categoryId, storeId }: ListQuery,
  isNew: boolean,
): PlpSearchRequest => ({
  requestMode: UIStrings.PLP_FIND,
  searchTerm: UIStrings.STAR,
  queryStr: [
    DEFAULT_PLP_QUERY + fp,
    categoryId && getCategoryClause(categoryId),
    storeId && `&filter=StoreIds:${storeId}`,
  ]
    .filter(Boolean)
    .join(""),
  ...(isNew && { searchPage: NEW_ARRIVALS }),
});

/** `link`: the category's address, which tells new arrivals from others. */
export const findModeSource = (dispatch: AppDispatch, slice: string, link = ""): ListSource => ({
  ...engineSource(dispatch, slice),
  async loadPage(query, offset) {
    const { categoryId, categoryName, storeId } = query;
    const fieldsOf = query.fp ? sortSetDatafn : getInitialDatafn;
    const answer = await dispatch(
      runRequest({
        slice,
        thunk: "findModeSource",
        loader: offset === 0 ? {} : undefined,
        // The brand is read when the call runs, not when the source is made. Offsets must be
        // multiples of PAGE_SIZE for `page` to be whole: offset 0 gives page 1 without `paginate`,
        // offset PAGE_SIZE gives page 2 with it.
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
    // Null stands for a page that didn't come, be it for a missing answer, one without success or
    // one without results.
    return answer?.success && answer.results ? toPage(answer.results) : null;
  },
});
