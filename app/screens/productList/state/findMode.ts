import * as v from "valibot";
import {
  getProductsFromPlpEngine,
  PAGE_SIZE,
  type PlpSearchRequest,
  productPageReader,
} from "../../../api/productLists";
import { recordOf } from "../../../api/reading";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { getState } from "../../../store/holder";
import { runRequest } from "../../../store/requests/request";
import type { AppDispatch } from "../../../store/store";
import { engineSource } from "./listSource";
import type { ListQuery, ListSource } from "./productList";
import { getCategoryClause } from "./searchSyntax";

// The engine's other way to list: by the place that shows the products, and with a query in its search syntax.

const { DEFAULT_PLP_QUERY } = PLP_CONSTANTS;
const FIRST_PAGE = "search_page.find_facets_app";
const NEW_ARRIVALS = "search_page.find_newarrivals_app";

const found = recordOf({ docs: v.unknown(), numFound: v.unknown(), facets: v.unknown() });

/** It may answer under the name of the place, and with other words for the same things. */
const findReader = v.pipe(
  recordOf({ find_app: found, find_newarrivals_app: found }),
  v.transform(({ find_app, find_newarrivals_app, ...page }): unknown => {
    const { docs, numFound, facets } = find_app ?? find_newarrivals_app ?? {};
    return (docs ?? numFound) === undefined
      ? page
      : { products: { hits: docs, total: numFound }, aggregations: facets };
  }),
  productPageReader,
);

/** A list as it opens. */
const getInitialDatafn = ({ fp, sorting }: ListQuery, isNew: boolean): PlpSearchRequest => ({
  fp,
  sorting,
  pageName: "",
  searchWord: "",
  searchPage: isNew ? NEW_ARRIVALS : FIRST_PAGE,
});

/** The same once the shopper has chosen filters. */
const sortSetDatafn = (
  { fp, categoryId, storeId }: ListQuery,
  isNew: boolean,
): PlpSearchRequest => ({
  requestMode: UIStrings.PLP_FIND,
  responseStyle: "",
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

/**
 * `link`: the category's address, which tells new arrivals from others.
 * @public
 */
export const findModeSource = (dispatch: AppDispatch, slice: string, link = ""): ListSource => ({
  ...engineSource(dispatch, slice),
  async loadPage(query, offset) {
    const { categoryId, categoryName, storeId } = query;
    const fieldsOf = query.fp ? sortSetDatafn : getInitialDatafn;
    const answer = await dispatch(
      runRequest({
        slice,
        thunk: "fetchProductsFromApifn",
        reader: findReader,
        loader: offset === 0 ? {} : undefined,
        call: () =>
          getProductsFromPlpEngine({
            ...fieldsOf(query, /new-arrivals|just-arrived/.test(link)),
            brand: getState().BrandReducer.selectedBrandConfig.brandTitle,
            categoryId,
            categoryName,
            filters: [],
            storeId,
            offset,
            paginate: offset > 0,
            page: offset / PAGE_SIZE + 1,
          }),
      }),
    );
    return answer?.success ? answer.results : null;
  },
});
