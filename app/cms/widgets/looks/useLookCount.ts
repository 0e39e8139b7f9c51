import { useEffect, useState } from "react";
import { lookBookCountApi } from "../../../api/catalogueRequests";
import { useBrandState, useCoreUserState } from "../../../store/accessors";
import type { LookEntry } from "../../../utils/cms";
import { logError } from "../../../utils/log";

/** The collections of the looks that have products to buy. None does before the answer has come. */
export function useLookCount(looks: readonly LookEntry[]) {
  const { selectedApp = "" } = useBrandState();
  const { cartId, customerId } = useCoreUserState();
  const [countCategoryIdArray, setCounted] = useState<readonly number[]>([]);
  const categoryId = looks.flatMap((look) => look.collectionId || []).join(", ");
  useEffect(() => {
    let isWanted = true;
    lookBookCountApi({ brand: selectedApp, cartId, customerId, categoryId, categoryName: "" })
      .then((answer) => {
        const collections = answer?.data.results?.collections ?? [];
        if (isWanted) setCounted(collections.map(({ CategoryID }) => Number(CategoryID)));
      })
      .catch((error) => logError(error, "HomeShopTheLookNQ", "useLookCount"));
    return () => {
      isWanted = false;
    };
  }, [selectedApp, cartId, customerId, categoryId]);
  return countCategoryIdArray;
}
