import type { InferOutput } from "valibot";
import type { Fields } from "../../api/httpClient";
import { listOf, recordOf } from "../../api/reading";
import { getDataApi, postDataApi } from "../../api/requests";
import { AppConstants } from "../../config/appConstants";
import { runRequest } from "../../store/request";
import type { AppThunk } from "../../store/store";
import { hitReader, type ProductHit } from "../../utils/product";
import { useOwnRequest } from "./useOwnRequest";

const collectionReader = recordOf({ products: recordOf({ hits: listOf(hitReader) }) });
const NONE: ProductHit[] = [];

const fetchCollection =
  (method: Method, route: string, query: Fields): AppThunk<Promise<ProductHit[] | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest<InferOutput<typeof collectionReader>>({
        slice: "useCollection",
        thunk: route,
        reader: collectionReader,
        call: () => (method === "POST" ? postDataApi(route, query) : getDataApi(route, query)),
      }),
    );
    return answer?.success ? (answer.results?.products?.hits ?? NONE) : undefined;
  };

type Method = "GET" | "POST";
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
