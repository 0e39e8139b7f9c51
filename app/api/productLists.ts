import * as v from "valibot";
import { getState } from "../store/holder";
import { hitReader, labelsReader } from "../utils/catalogue/product";
import { API_CONSTANTS } from "./constants";
import {
  engineContext,
  getBrandNameForPlpEngine,
  getPLPEngineDataApi,
  postPLPEngineDataApi,
} from "./engine";
import type { Fields } from "./httpClient";
import {
  asSent,
  flag,
  listOf,
  mapOf,
  maybe,
  numeric,
  recordOf,
  requiredListOf,
  text,
  textOrEmpty,
} from "./reading";
import { getHeader, getRequestData } from "./standard";

const bucketReader = v.pipe(
  recordOf({ doc_count: numeric, name: text, min: numeric, max: numeric }, { key: textOrEmpty }),
  v.check(({ key, min, max }) => key !== "" || (min ?? max) !== undefined),
);
/** A value of a facet. That of prices has bounds in hundredths of a rupee instead of a key. */
export type FacetBucket = v.InferOutput<typeof bucketReader>;

/** The engine nests each facet in a record of the same name: `{ size: { size: { buckets } } }`. */
const aggregationsReader = mapOf(
  mapOf(recordOf({ buckets: listOf(bucketReader), allDiscountFlag: v.unknown() })),
);
export type Aggregations = v.InferOutput<typeof aggregationsReader>;

const pageReader = recordOf({
  products: recordOf({
    hits: requiredListOf(hitReader),
    total: numeric,
    productsClickAndLabelData: labelsReader,
    links: recordOf({ directlink: listOf(recordOf({ url: text })) }),
  }),
  aggregations: aggregationsReader,
});
export type ProductPage = v.InferOutput<typeof pageReader>;

/** Only a list of products, or a count of none, says that nothing was found. */
export const productPageReader = v.pipe(
  pageReader,
  v.check(({ products }) => Boolean(products?.hits || products?.links) || products?.total === 0),
);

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
  const { referer: _, ...context } = engineContext();
  const shopper = { ...getRequestData(), ...context };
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

const facetConfigReader = recordOf(
  {
    displayName: text,
    show: flag,
    sequence: numeric,
    quickFilter: flag,
    /** What filters call it, when that is another name. */
    key: text,
  },
  { name: text },
);
/** How a facet of the engine is offered to shoppers. */
export type FacetConfig = v.InferOutput<typeof facetConfigReader>;

const colourReader = recordOf({ name: text }, { hex_code: text });
export const filterSettingsReader = v.tuple([
  maybe(recordOf({ colorsData: v.union([requiredListOf(colourReader), mapOf(colourReader)]) })),
  maybe(recordOf({ filtersData: listOf(facetConfigReader) })),
]);
export type FilterSettings = Partial<v.InferOutput<typeof filterSettingsReader>>;

export const getProductsFilters = (fields: Fields = {}) =>
  getPLPEngineDataApi<FilterSettings>(API_CONSTANTS.GET_PRODUCTS_FILTERS_API, fields);

const bannerReader = recordOf({
  Path: text,
  path: text,
  Title: text,
  cta: text,
  link: text,
  Sequence: asSent,
  position: asSent,
});
/** Pictures of a category: `Path` or `path` is a file, `cta` or `link` leads on. */
export type CategoryBanner = v.InferOutput<typeof bannerReader>;
const banners = listOf(bannerReader);

export const categoryReader = recordOf({
  categoryId: asSent,
  parentCategoryId: asSent,
  linkRewrite: text,
  name: text,
  Name: text,
  displayName: text,
  DefaultCategoryName: text,
  ParentCategoryName: text,
  /** The category's page in the web shop, with the filters that belong to it. */
  realURL: text,
  /** Base64 of HTML. */
  metaDescription: text,
  media: recordOf({
    banners,
    promotionalBanners: listOf(
      recordOf({ Media: listOf(recordOf({ PLP_Promotional_Banner: banners })) }),
    ),
    pageBreakers: banners,
  }),
  categoryInfo: recordOf({ _source: recordOf({ Name: text }) }),
});
export type CategoryInfo = v.InferOutput<typeof categoryReader> & {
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
