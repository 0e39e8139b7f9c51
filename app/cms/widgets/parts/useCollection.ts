import type { InferOutput } from "valibot";
import { getCollectionProductsGrAir } from "../../../api/catalogueRequests";
import type { Fields } from "../../../api/httpClient";
import { listOf, recordOf } from "../../../api/reading";
import { getDataApi, postDataApi } from "../../../api/requests";
import { AppConstants } from "../../../config/appConstants";
import { runRequest } from "../../../store/requests/request";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import type { AppThunk } from "../../../store/store";
import { hitReader, type ProductHit } from "../../../utils/catalogue/product";
import { useLastAnswer } from "./useLastAnswer";

const collectionReader = recordOf({ products: recordOf({ hits: listOf(hitReader) }) });
type Collection = InferOutput<typeof collectionReader>;
const NONE: ProductHit[] = [];

const CALLS = {
  GET: (route: string, query: Fields) => getDataApi<Collection>(route, query),
  POST: (route: string, query: Fields) => postDataApi<Collection>(route, query),
  /** Asks the product engine in place of the main service. */
  ENGINE: (route: string, query: Fields) => getCollectionProductsGrAir<Collection>(route, query),
};

const fetchCollection =
  (method: Method, route: string, query: Fields): AppThunk<Promise<ProductHit[] | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest<Collection>({
        slice: "useCollection",
        thunk: route,
        reader: collectionReader,
        call: () => CALLS[method](route, query),
      }),
    );
    return answer?.success ? (answer.results?.products?.hits ?? NONE) : undefined;
  };

type Method = keyof typeof CALLS;
type Options = {
  limit?: number;
  method?: Method;
  /** Beside the usual ones, or in their place. */
  fields?: Fields;
};

/** For collections that are the same for every shopper. */
export const anonymous = (brand: string) => ({ brand, cartId: 0, colorway: false, customerId: 0 });
/** For those that come with each product's other colours. */
export const WITH_COLOURS = { isVisualSearch: 0, colorway: true };

/** The products of a collection that a component names. Each widget keeps its own; without an id there are none. */
export function useCollection(
  route: string,
  id?: string | number,
  { limit = 6, method = "GET", fields }: Options = {},
) {
  const query = {
    categoryId: String(id),
    categoryName: "",
    searchWord: "",
    fp: "",
    sorting: AppConstants.POPULAR_ASC,
    pageNo: 1,
    offset: 0,
    limit,
    ...fields,
  };
  const { answer, status, retry } = useOwnRequest(
    id ? { route, query } : undefined,
    fetchCollection(method, route, query),
  );
  return { hits: answer ?? NONE, status, retry };
}

/** The products alone, for a widget of a long page. */
export function useShelf(...asked: Parameters<typeof useCollection>) {
  const { hits, status } = useCollection(...asked);
  return useLastAnswer(JSON.stringify(asked), status === "loaded" ? hits : undefined) ?? NONE;
}
