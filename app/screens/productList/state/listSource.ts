/*
 * Connects a product list to the engine: one function loads a page of products, the other the
 * settings of its facets. Both run as requests through the store and give null on failure, which
 * leaves it to the list to decide what a failure means. Brand and shop are read from the store at
 * the time of the request.
 */
import type { Fields } from "../../../api/httpClient";
import {
  type FilterSettings,
  filterSettingsReader,
  getProductsFilters,
  getProductsFromPlpEngine,
  PAGE_SIZE,
  productPageReader,
} from "../../../api/productLists";
import { getState } from "../../../store/holder";
import { runRequest } from "../../../store/requests/request";
import type { AppDispatch } from "../../../store/store";
import type { ListQuery, ListSource } from "./productList";

/** The products of a list from the engine. `more` is what a screen sends beside the usual fields. */
export const engineSource = (
  dispatch: AppDispatch,
  slice: string,
  more: (query: ListQuery, pageNo: number) => Fields = () => ({}),
): ListSource => ({
  async loadPage(query, offset) {
    // The chosen filters stay behind because `fp` already carries them as text. The defaults
    // replace undefined but not null.
    const { appliedFilters, changed, storeId = 0, categoryId = -1, ...fields } = query;
    // Offsets must be multiples of the page size: with 32 to a page, offset 64 gives page 3.
    const pageNo = offset / PAGE_SIZE + 1;
    const answer = await dispatch(
      runRequest({
        slice,
        thunk: "fetchProductsData",
        reader: productPageReader,
        // Further pages come while the shopper looks at those before.
        loader: offset === 0 ? {} : undefined,
        // `more` is spread last, so a screen can also override the usual fields.
        call: () =>
          getProductsFromPlpEngine({
            ...fields,
            categoryId,
            brand: getState().BrandReducer.selectedBrandConfig.brandTitle,
            offset,
            pageNo,
            storeId,
            ...more(query, pageNo),
          }),
      }),
    );
    return answer?.success ? answer.results : null;
  },
  // An id of -1 or none at all is left out, and the settings are then asked for by shop alone.
  loadSettings: ({ categoryId }) =>
    loadFacetSettings(dispatch, slice, {
      ...(Number(categoryId) > 0 && { categoryId }),
      shopId: getState().BrandReducer.selectedStoreId,
    }),
});

export async function loadFacetSettings(dispatch: AppDispatch, slice: string, fields?: Fields) {
  const answer = await dispatch(
    runRequest<FilterSettings>({
      slice,
      thunk: "getProductsFilters",
      reader: filterSettingsReader,
      call: () => getProductsFilters(fields),
    }),
  );
  return answer?.success ? answer.results : null;
}
