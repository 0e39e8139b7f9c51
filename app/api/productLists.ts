import { getState } from "../store/holder";
import type { ClickAndLabelMap, ProductHit } from "../utils/product";
import { API_CONSTANTS } from "./constants";
import {
  engineContext,
  getBrandNameForPlpEngine,
  getPLPEngineDataApi,
  postPLPEngineDataApi,
} from "./engine";
import type { Fields } from "./httpClient";
import { getHeader, getRequestData } from "./standard";

/** A value of a facet. That of prices has bounds in hundredths of a rupee instead of a key. */
export type FacetBucket = {
  key: string;
  doc_count?: number;
  name?: string;
  min?: number;
  max?: number;
};
type Aggregation = { [facet: string]: { buckets?: FacetBucket[]; allDiscountFlag?: unknown } };
export type Aggregations = { [facet: string]: Aggregation };

export type ProductPage = {
  products?: {
    hits?: ProductHit[];
    total?: number;
    productsClickAndLabelData?: ClickAndLabelMap;
    links?: { directlink?: { url?: string }[] };
  };
  aggregations?: Aggregations;
};

/** Products per page. */
export const PAGE_SIZE = 32;

/** What a list asks the engine for; some pages ask for more. */
export type PlpSearchRequest = {
  /** A brand's title. */
  brand?: string;
  categoryId?: number | string;
  categoryName?: string;
  searchWord?: string;
  /** Of the pages that the engine knows by name. */
  pageName?: string;
  /** The filters. */
  fp?: string;
  /** Such as "price:asc". */
  sorting?: string;
  /** The store that express orders come from; 0 says that none was chosen. */
  storeId?: number | string;
  offset?: number;
  pageNo?: number;
  limit?: number;
  [more: string]: unknown;
};

/** A page of products. */
export function getProductsFromPlpEngine({ storeId, ...fields }: PlpSearchRequest) {
  const shopper = { ...getRequestData(), ...engineContext() };
  return postPLPEngineDataApi<ProductPage>(
    API_CONSTANTS.FETCH_PRODUCTS,
    {
      ...shopper,
      rid: shopper.regionID,
      limit: PAGE_SIZE,
      offset: 0,
      ...fields,
      brand: getBrandNameForPlpEngine(fields.brand),
      ...(storeId !== undefined && {
        rfm: storeId ? `StoreIds:${storeId}` : 0,
        rfb: false,
        storeId,
      }),
    },
    getHeader(),
  );
}

/** How a facet of the engine is offered to shoppers. */
export type FacetConfig = {
  name: string;
  displayName?: string;
  show?: number | boolean;
  sequence?: number;
  quickFilter?: number | boolean;
  /** What filters call it, when that is another name. */
  key?: string;
};
type ColourName = { hex_code: string; name?: string };
export type FilterSettings = [
  { colorsData?: ColourName[] | { [key: string]: ColourName } }?,
  { filtersData?: FacetConfig[] }?,
];

export const getProductsFilters = (fields: Fields = {}) =>
  getPLPEngineDataApi<FilterSettings>(API_CONSTANTS.GET_PRODUCTS_FILTERS_API, fields);

/** Pictures of a category: `Path` or `path` is a file, `cta` or `link` leads on. */
export type CategoryBanner = {
  Path?: string;
  path?: string;
  Title?: string;
  cta?: string;
  link?: string;
  Sequence?: number | string;
  position?: number | string;
};

export type CategoryInfo = {
  categoryId?: number | string;
  parentCategoryId?: number | string;
  linkRewrite?: string;
  name?: string;
  Name?: string;
  displayName?: string;
  DefaultCategoryName?: string;
  ParentCategoryName?: string;
  /** The category's page in the web shop, with the filters that belong to it. */
  realURL?: string;
  /** Base64 of HTML. */
  metaDescription?: string;
  media?: {
    banners?: CategoryBanner[];
    promotionalBanners?: {
      Media?: { PLP_Promotional_Banner?: CategoryBanner[] }[];
    }[];
    pageBreakers?: CategoryBanner[];
  };
  categoryInfo?: { _source?: { Name?: string } };
  [displayNameOfShop: `DisplayName_${number}`]: string | undefined;
};

const selectedTitle = () => getState().BrandReducer.selectedBrandConfig.brandTitle;

/** What is known of a category, by the last word of its address. */
export const getCategoryInfoApi = (linkrewrite: string, brand = selectedTitle()) =>
  getPLPEngineDataApi<CategoryInfo>(API_CONSTANTS.GET_CATEGORY_INFOS, {
    brand,
    linkrewrite,
    validateHash: true,
  });
