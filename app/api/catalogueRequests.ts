/*
 * Builds the queries and bodies for lists of products and hands them to the shared request
 * helpers. Collection, look and category calls pass their query on, some with fixed fields laid
 * over it, and one of them goes to the engine instead of the main service. The searching lists
 * share one body builder, which turns a store into filter fields and adds the region. The store
 * and the engine's context are read at the moment of the call, so a request carries the bag value
 * and region of that time.
 */
import { PLP_CONSTANTS } from "../config/plpConstants";
import { getState } from "../store/holder";
import type { RecomWidget } from "../utils/catalogue/recommendations";
import { API_CONSTANTS } from "./constants";
import { engineContext, getPLPEngineDataApi } from "./engine";
import type { Fields } from "./httpClient";
import { getDataApi, postDataApi } from "./requests";

// The main service's own lists of products. Pages fetch theirs from the engine; these answer for looks, collections
// and older links.

type Id = number | string;
type Lists = { products?: RecomWidget[]; [more: string]: unknown };

/**
 * No field is required and none gets a default in getCollectionProducts, so what the caller leaves
 * out stays out of the query.
 */
type CollectionQuery = {
  categoryId?: Id;
  categoryName?: string;
  sorting?: string;
  pageNo?: Id;
  searchWord?: string;
  fp?: string;
  limit?: Id;
  offset?: Id;
  isVisualSearch?: Id;
  colorway?: boolean;
};

export const getCollectionProducts = <Results>(query: CollectionQuery) =>
  getDataApi<Results>(API_CONSTANTS.PRODUCTS_LOOKBOOK_COLLECTION, query);

/** @public */
export const getProductDesignerCollection = (query: CollectionQuery) =>
  getDataApi<Lists>(API_CONSTANTS.PRODUCTS_HP_COLLECTION, query);

/** A collection on a campaign page: the engine answers it under the page's own route. */
export const getCollectionProductsGrAir = <Results>(
  route: string,
  { pageName = "", brand = "", ...query }: CollectionQuery & { pageName?: string; brand?: string },
) => getPLPEngineDataApi<Results>(route, { ...query, pageName, brand });

/**
 * The look count needs all three fields, while getProductCollection accepts any part of them and
 * sends `brand` under the field `name`.
 */
type Owner = { customerId: Id; cartId: Id; brand: string };

/** Which looks have products. */
export const lookBookCountApi = (query: Owner & { categoryId?: Id; categoryName?: string }) =>
  getDataApi<{ collections?: { CategoryID: number }[] }>(API_CONSTANTS.COLLECTION_LOOKBOOK_COUNT, {
    ...query,
    limit: 1,
    offset: 0,
    pageNo: 1,
    searchWord: "",
    fp: "",
    sorting: "",
  });

/**
 * The fixed fields come after the spread, so they win over a field of the same name in the query.
 * A caller can therefore not page through this list: it asks for 6 products from offset 0.
 */
export const getProductCollection = ({ brand, ...query }: Partial<Owner> & { categoryId: Id }) =>
  getDataApi<Lists>(API_CONSTANTS.PRODUCTS_CLP_COLLECTION, {
    ...query,
    categoryName: "",
    sorting: PLP_CONSTANTS.POPULAR_ASC,
    pageNo: "1",
    searchWord: "",
    fp: "",
    limit: "6",
    offset: "0",
    isVisualSearch: "0",
    colorway: true,
    version: 1.2,
    pageName: API_CONSTANTS.CLP_1,
    name: brand,
  });

/** @public */
export const getCategoryId = (query: { categoryId?: Id; categoryName?: string }) =>
  getDataApi(API_CONSTANTS.GET_CATEGORY_INFO_ID, query);

/** @public */
export const getSimilarProductsdataIDs = (query: Fields) =>
  postDataApi<Lists>(`${API_CONSTANTS.PRODUCTS}${API_CONSTANTS.SIMILAR_PRODUCTS}`, {
    ...query,
    attributes: "",
  });

/**
 * `shopId` and `pageName` leave as `shopid` and `pagename`, the shop both in the body and as a
 * header.
 */
type Similar = { shopId?: number; brand?: string; productId?: Id; pageName?: string };

/** @public */
export const getSimilarProducts = ({ shopId, pageName, ...query }: Similar = {}) =>
  postDataApi<Lists>(
    API_CONSTANTS.SIMILAR_PRODUCTSPAGE,
    {
      ...query,
      shopid: shopId,
      pagename: pageName,
      placementsType: API_CONSTANTS.PLACEMENTS_TYPE_LOOKBOOK_SIMILAR_PRODS,
      requestMode: API_CONSTANTS.RECOMMENDED,
      rcs: getState().HomeReducers.rcsValue,
      cv: engineContext().cv,
    },
    { shopid: shopId },
  );

/**
 * listBody takes these three fields out by name, and any others go into the body as they are.
 */
type ListQuery = Fields & { queryStr?: string; storeId?: Id; searchPage?: string };

/** The fields that narrow a list to what one store has. */
const ofStore = (storeId?: Id) =>
  storeId === undefined ? {} : { rfm: `StoreIds:${storeId}`, rfb: false, storeId };

/**
 * The order of the spreads decides who wins: a caller may replace `limit` or the region, but not
 * the store filter. Store "S7" adds `rfm` "StoreIds:S7" and `rfb` false, and an undefined store
 * adds nothing. `searchPage` is taken out so that it isn't sent under that name.
 */
function listBody({ queryStr, storeId, searchPage, ...query }: ListQuery) {
  const { regionID } = engineContext();
  return {
    rcs: getState().HomeReducers.rcsValue,
    regionId: regionID,
    rid: regionID,
    limit: "32",
    ...query,
    querystr: queryStr,
    ...ofStore(storeId),
  };
}

/**
 * Stands in when `searchPage` is missing or empty.
 */
const SEARCH_PAGE = "search_page.find_app";

/** @public */
export const getProductsPECLPL2 = (query: ListQuery) =>
  postDataApi<Lists>(API_CONSTANTS.PRODUCTS, {
    ...listBody(query),
    offset: "0",
    page: "1",
    placementsType: "category_page.sort_app",
  });

/** @public */
export const getProducts = ({ productShopId, ...query }: ListQuery & { productShopId?: number }) =>
  postDataApi<Lists>(
    API_CONSTANTS.PRODUCTS,
    { personalization: "", ...listBody(query), placementsType: query.searchPage || SEARCH_PAGE },
    { shopid: productShopId },
  );

/** @public */
export function getProductsDiscover({ storeId, ...query }: ListQuery) {
  const { cv, pref, referer } = engineContext();
  // Monogram lists ask for "category_page.sort_monogram_app", others for "category_page.sort_app".
  const isMonogram = query.personalization === API_CONSTANTS.MONOGRAM;
  // A store of 0 or "" becomes undefined here, because ofStore would otherwise turn 0 into the
  // filter "StoreIds:0".
  return postDataApi<Lists>(API_CONSTANTS.PRODUCTS, {
    ...listBody({ ...query, storeId: storeId || undefined }),
    placementsType: `category_page.sort_${isMonogram ? "monogram_" : ""}app`,
    findPlacementsType: query.searchPage || SEARCH_PAGE,
    cv,
    pref,
    referer,
  });
}
