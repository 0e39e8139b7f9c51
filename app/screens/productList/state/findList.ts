/*
 * Turns the params of a list's route into the origin from which a product list is loaded: category
 * id, search word, filters and order. Links are first looked up at the engine, and the web address
 * in the answer may add a search, filters or an order of its own. When there is nothing to list,
 * or a link's lookup fails, a plain string comes back in place of an origin. The category's name
 * may arrive later than the origin, so products don't wait for it.
 */
import { CTDealsClicked } from "../../../analytics/crm/browsing";
import { type CategoryInfo, categoryReader, getCategoryInfoApi } from "../../../api/productLists";
import { SORT } from "../../../config/plpConstants";
import { getUrlParams } from "../../../navigation/links";
import type { ParamsOf } from "../../../navigation/params";
import { prefillFiltersFromUrl } from "../../../navigation/prefill";
import { ROUTE_NAMES } from "../../../navigation/routes";
import type { LoaderLook } from "../../../store/requests/loaderSlice";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { getSearchWord } from "../../../utils/text/texts";
import { fromPrefill, getFilterQueryString } from "./filters";
import type { ListOrigin, Unlisted } from "./productList";
import { getDefaultSortValue, getQuickSort } from "./sorting";

export type PlpRouteParams = NonNullable<ParamsOf<typeof ROUTE_NAMES.PLP>>;

const { PLP_CLP, PLP_SALE, PLP_ALL, CLP_PAGE, MONOGRAM_PAGE } = ROUTE_NAMES;

/** `brand`: its name for the engine, if not the title. `loader`: none where the products don't wait for the answer. */
type Asking = { brand?: string; loader?: LoaderLook };

/**
 * The default holds for the whole second argument: leaving it out shows a loader, while passing {}
 * or just a brand shows none.
 */
export const getCategoryInfo =
  (
    linkRewrite: string,
    { brand, loader }: Asking = { loader: {} },
  ): AppThunk<Promise<CategoryInfo | Unlisted>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest<CategoryInfo>({
        slice: "ProductListingScreen",
        thunk: "getCategoryInfo",
        reader: categoryReader,
        loader,
        call: () => getCategoryInfoApi(linkRewrite, brand),
      }),
    );
    // No answer means that the request failed and may be tried again; an answer without success or
    // results means that there is no such category.
    if (!answer) return "failed";
    return (answer.success && answer.results) || "nothing";
  };

/** The pages that the engine knows by name. */
const getPageName = (pageName?: string) =>
  pageName === CLP_PAGE ? PLP_ALL : [MONOGRAM_PAGE, PLP_ALL].find((name) => name === pageName);

/** `realURL`: the category's page in the web shop, which may be a search or have filters of its own. */
function readQuery(realURL = "", { urlParams, prefillItems = [], searchProduct }: PlpRouteParams) {
  const own = getUrlParams(realURL);
  // Compared with undefined, so that an address with an empty search_query still counts as a
  // search. In a search the address's order wins over the route's.
  if (own.search_query !== undefined) {
    return {
      searchWord: getSearchWord(own.search_query),
      sort: getDefaultSortValue({ ...urlParams, ...own }),
      prefill: prefillItems,
    };
  }
  // Filters of the route replace those of the page, and the page's order goes with them. Without
  // them the page's filters hold, and its order does too unless the route names another.
  const hasFilters = prefillItems.length > 0;
  return {
    searchWord: getSearchWord(searchProduct),
    sort: getDefaultSortValue(hasFilters ? { ...urlParams } : { ...own, ...urlParams }),
    prefill: hasFilters ? prefillItems : prefillFiltersFromUrl(realURL),
  };
}

/** What a list's route stands for: a category, a search, or everything. */
export const findList =
  (params: PlpRouteParams, storeId?: number | string): AppThunk<Promise<ListOrigin | Unlisted>> =>
  async (dispatch, getState) => {
    const { category, pathname = "", prefillItems = [] } = params;
    const pageName = getPageName(params.pageName);
    const isAll = pageName === PLP_ALL;
    // Checks the route's raw page name, because getPageName passes on just the names that the
    // engine knows.
    const isLink = params.pageName === PLP_CLP;
    const answer =
      isLink || (pageName === MONOGRAM_PAGE && !category)
        ? await dispatch(getCategoryInfo(pathname))
        : "nothing";
    // "nothing" also stands for a lookup that wasn't made, so the string ends the work for links
    // alone. A monogram page goes on without its category.
    if (isLink && typeof answer === "string") return answer;
    const found = typeof answer === "string" ? undefined : answer;

    if (found?.linkRewrite === PLP_SALE && prefillItems[0]) {
      const { selectedApp } = getState().BrandReducer;
      CTDealsClicked(prefillItems[0].value, found.Name, selectedApp);
    }

    const { searchWord, sort, prefill } = readQuery(found?.realURL, params);
    // A category that was found without an id gets -1, which keeps it from being taken for
    // "nothing" below. This happens with pages that are really searches.
    const categoryId = found ? (found.categoryId ?? -1) : category?.categoryid;
    if (!searchWord && categoryId === undefined && !isAll) return "nothing";
    const linkRewrite = found?.linkRewrite ?? category?.linkRewrite;
    const appliedFilters = fromPrefill(prefill);
    // Filters take precedence in `fp`; a quick sort fills it if there are none and the order isn't
    // the popular one. `category` may be a promise here and is deliberately not awaited.
    return {
      categoryId,
      categoryName: linkRewrite ?? "",
      searchWord,
      pageName: pageName ?? "",
      storeId,
      appliedFilters,
      fp: getFilterQueryString(appliedFilters) || (sort === SORT.popular ? "" : getQuickSort(sort)),
      sort,
      category:
        found ?? (linkRewrite ? dispatch(callCategoryId(linkRewrite)) : { name: category?.name }),
    };
  };

/** What a category is called. Only lists that were reached by its link show its pictures. */
const callCategoryId =
  (linkRewrite: string): AppThunk<Promise<CategoryInfo | undefined>> =>
  async (dispatch) => {
    // The empty object switches the loader off, as the products are already loading on their own.
    const found = await dispatch(getCategoryInfo(linkRewrite, {}));
    return typeof found === "string" ? undefined : { ...found, media: undefined };
  };
