import { useEffect, useState } from "react";
import { lookBookCountApi } from "../../../api/catalogueRequests";
import { useBrandState, useCoreUserState } from "../../../store/accessors";
import type { LookEntry } from "../../../utils/cms";
import { logError } from "../../../utils/log";

/** A long page drops what is far out of view. When it returns it must have its height at once, or the page jumps. */
const lastCounted = new Map<string, readonly number[]>();

/** The collections of the looks that have products to buy. None does before the answer has come. */
export function useLookCount(looks: readonly LookEntry[]) {
  const { selectedApp = "" } = useBrandState();
  const { cartId, customerId } = useCoreUserState();
  const categoryId = looks.flatMap((look) => look.collectionId || []).join(", ");
  const [countCategoryIdArray, setCounted] = useState(lastCounted.get(categoryId) ?? []);
  useEffect(() => {
    let isWanted = true;
    lookBookCountApi({ brand: selectedApp, cartId, customerId, categoryId, categoryName: "" })
      .then((answer) => {
        const collections = answer?.data.results?.collections ?? [];
        const counted = collections.map(({ CategoryID }) => Number(CategoryID));
        if (!isWanted) return;
        lastCounted.set(categoryId, counted);
        setCounted(counted);
      })
      .catch((error) => logError(error, "HomeShopTheLookNQ", "useLookCount"));
    return () => {
      isWanted = false;
    };
  }, [selectedApp, cartId, customerId, categoryId]);
  return countCategoryIdArray;
}
