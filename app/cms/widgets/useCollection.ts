import { useEffect, useState } from "react";
import type { Fields } from "../../api/httpClient";
import { getDataApi } from "../../api/requests";
import { AppConstants } from "../../config/appConstants";
import { logError } from "../../utils/log";
import type { ProductHit } from "../../utils/product";

type Collection = { products?: { hits?: ProductHit[] } };
const NONE: ProductHit[] = [];

/** The products of a collection that a component names. Each widget keeps its own. */
export function useCollection(route: string, id?: string | number, limit = 6, more?: Fields) {
  const [loaded, setLoaded] = useState({ id, hits: NONE });
  const query = JSON.stringify(more ?? {});
  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    getDataApi<Collection>(route, {
      categoryId: String(id),
      categoryName: "",
      searchWord: "",
      fp: "",
      sorting: AppConstants.POPULAR_ASC,
      pageNo: 1,
      offset: 0,
      limit,
      ...JSON.parse(query),
    })
      .then((answer) => {
        const hits = answer?.data.success && answer.data.results?.products?.hits;
        if (isWanted && hits) setLoaded({ id, hits });
      })
      .catch((error) => logError(error, "useCollection", route));
    return () => {
      isWanted = false;
    };
  }, [route, id, limit, query]);
  return loaded.id === id ? loaded.hits : NONE;
}
