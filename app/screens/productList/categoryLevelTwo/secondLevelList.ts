/*
 * Builds the product list of a second-level category and finds the category that it opens with.
 * The list takes the common engine source and replaces its request fields and its filter settings.
 * What `findCategory` resolves to is meant for the list's `open`, and its `categoryName` comes
 * back in the query that `fieldsOf` reads.
 */
import { SORT } from "../../../config/plpConstants";
import { getUrlParamInfo } from "../../../navigation/links";
import type { UrlParams } from "../../../navigation/params";
import { ROUTE_NAMES } from "../../../navigation/routes";
import type { AppDispatch, AppThunk } from "../../../store/store";
import { NO_FILTERS } from "../state/filters";
import { getCategoryInfo } from "../state/findList";
import { engineSource, loadFacetSettings } from "../state/listSource";
import {
  createProductList,
  type ListOrigin,
  type ListQuery,
  type ProductList,
  type Unlisted,
} from "../state/productList";
import { getDefaultSortValue, getQuickSort, getSorting } from "../state/sorting";

const slice = "CLPL2Screen";

/** A store has its own choice for these, not that of the web shop. */
const OWN_IN_STORES: string[] = [
  "just-arrived",
  ROUTE_NAMES.PLP_SALE,
  ROUTE_NAMES.PLP_NEW_ARRIVALS,
];

/** The list of a second-level category, which asks the engine in words of its own. */
export function createSecondLevelList(dispatch: AppDispatch) {
  function fieldsOf({ categoryName = "", storeId, sorting, changed }: ListQuery, page: number) {
    const popular = getSorting(SORT.popular);
    // Going back to the popular order also counts as opened: with `changed` as "order" and the
    // popular sorting the request looks like a first load, while "order" with a price sorting
    // doesn't.
    const isAsOpened = !changed || (changed === "order" && sorting === popular);
    // A first load goes without `page` and without the name from the state. Page 2, a store or a
    // changed filter sends both, so "men-shirts" from the link gives way to the name that the
    // loaded category has.
    const isFirstLoad = page === 1 && !storeId && isAsOpened;
    return {
      sorting: sorting || popular,
      ...(!isFirstLoad && { page, categoryName: list.getState().category.name ?? "" }),
      ...(storeId && OWN_IN_STORES.includes(categoryName) && { excludeESCat: true }),
    };
  }
  // `fieldsOf` reads this constant although it stands above it. That works because it runs only
  // when a page is requested, after the assignment.
  const list: ProductList = createProductList({
    ...engineSource(dispatch, slice, fieldsOf),
    // Has to stand after the spread, or the source's own loader would win.
    async loadSettings() {
      const settings = await loadFacetSettings(dispatch, slice);
      // Here every facet that has settings is offered.
      const filtersData = settings?.[1]?.filtersData?.map((facet) => ({ ...facet, show: true }));
      // Missing settings are handed on as they are instead of becoming an empty pair, so they
      // still read as not loaded.
      return settings && [settings[0], { filtersData }];
    },
  });
  return list;
}

export const findCategory =
  (
    link: string,
    storeId?: ListQuery["storeId"],
    urlParams?: UrlParams,
  ): AppThunk<Promise<ListOrigin | Unlisted>> =>
  async (dispatch, getState) => {
    const brand = getState().BrandReducer.selectedApp;
    const category = await dispatch(getCategoryInfo(getUrlParamInfo(link), { brand, loader: {} }));
    // A string is the reason why there is no list, and goes to the caller unchanged.
    if (typeof category === "string") return category;
    const categoryId = category.categoryId ?? category.parentCategoryId;
    // Without an id the engine would list the whole shop.
    if (!categoryId) return "nothing";
    const sort = getDefaultSortValue(urlParams);
    // `fp` starts filled only in a store and with an order other than the popular one; otherwise
    // it is empty.
    return {
      category,
      categoryId,
      categoryName: category.linkRewrite,
      pageName: "",
      searchWord: "",
      storeId,
      appliedFilters: NO_FILTERS,
      fp: storeId && sort !== SORT.popular ? getQuickSort(sort) : "",
      sort,
    };
  };
