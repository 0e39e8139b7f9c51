import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { usePDPState } from "../../../store/accessors";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { productDetailRatingsAPI } from "../state/productCalls";

/** An empty text while nothing is chosen. */
export type ReviewChoice = { rating: string; productSize: string; sort: string };

/**
 * The reviews of a product as the shopper wants to see them. The product page and its list of reviews share one
 * answer, so whichever comes into view asks for its own again.
 */
export function useReviews({ ProductID: productId }: ProductRecord) {
  const { productRatingsData, selectedPdpStoreId: brandShopId } = usePDPState();
  const [choice, setChoice] = useState<ReviewChoice>({ rating: "", productSize: "", sort: "" });
  const isAsking = useIsFocused() && !!productId && !!brandShopId;
  const question = { productId, brandShopId, ...choice };
  const { status, retry } = useOwnRequest(
    isAsking ? question : undefined,
    productDetailRatingsAPI(question),
  );
  return {
    data: productRatingsData,
    status,
    choice,
    choose: (change: Partial<ReviewChoice>) => setChoice({ ...choice, ...change }),
    reload: retry,
  };
}
