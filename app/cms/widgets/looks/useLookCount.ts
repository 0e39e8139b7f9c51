/*
 * Finds out which looks lead to collections that the count request returns. The hook joins the
 * collection ids of the looks into one query and hands back the ids from the answer, and a
 * separate predicate then tests single looks against that list.
 */
import type { InferOutput } from "valibot";
import { lookBookCountApi } from "../../../api/catalogueRequests";
import { listOf, numeric, recordOf } from "../../../api/reading";
import { useBrandState, useCoreUserState } from "../../../store/accessors";
import { runRequest } from "../../../store/requests/request";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import type { AppThunk } from "../../../store/store";
import type { LookEntry } from "../../../utils/cms";
import { useLastAnswer } from "../parts/useLastAnswer";

const countReader = recordOf({ collections: listOf(recordOf({}, { CategoryID: numeric })) });

type Query = Parameters<typeof lookBookCountApi>[0] & { categoryId: string };

const getCollectionCountApi =
  (query: Query): AppThunk<Promise<readonly number[] | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest<InferOutput<typeof countReader>>({
        slice: "useLookCount",
        thunk: "lookBookCountApi",
        reader: countReader,
        call: () => lookBookCountApi(query),
      }),
    );
    if (!answer?.success) return undefined;
    // A successful answer without collections becomes an empty list, whereas a failed one gives
    // undefined, so "none" and "not known" stay apart.
    return answer.results?.collections?.map(({ CategoryID }) => CategoryID) ?? [];
  };

/** The collections of the looks that have products to buy. None does before the first answer has come. */
export function useLookCount(looks: readonly LookEntry[]) {
  const { selectedApp: brand = "" } = useBrandState();
  const { cartId, customerId } = useCoreUserState();
  // A look without an id yields an empty array, which flatMap drops: ids 12, none and 15 become
  // "12, 15".
  const categoryId = looks.flatMap((look) => look.collectionId || []).join(", ");
  const query = { brand, cartId, customerId, categoryId, categoryName: "" };
  // Without a single id the string is empty, and undefined takes the place of the query.
  const { answer, ...request } = useOwnRequest(
    categoryId ? query : undefined,
    getCollectionCountApi(query),
  );
  // The ids are part of the key, so another set of looks goes by another key. The fallback means
  // callers get an array in any case.
  const countCategoryIdArray = useLastAnswer(`looks ${categoryId}`, answer) ?? [];
  return { ...request, countCategoryIdArray };
}

/**
 * Takes the ids first so that the result can be passed straight to filter. The look's id is
 * converted because the list holds numbers: "12" matches 12. A look without an id never counts.
 */
export const isCounted = (ids: readonly number[]) => (look: LookEntry) =>
  !!look.collectionId && ids.includes(Number(look.collectionId));
