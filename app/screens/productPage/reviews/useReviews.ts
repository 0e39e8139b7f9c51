import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { productDetailRatingsAPI } from "../state/productCalls";

/** An empty text while nothing is chosen. */
export type ReviewChoice = { rating: string; productSize: string; sort: string };

/**
 * The reviews of a product as the shopper wants to see them. The product page and its list of reviews share one
 * answer, so whichever comes into view asks for its own again.
 */
export function useReviews({ ProductID: productId }: ProductRecord) {
  const dispatch = useAppDispatch();
  const { productRatingsData, selectedPdpStoreId: brandShopId } = usePDPState();
  const [choice, setChoice] = useState<ReviewChoice>({ rating: "", productSize: "", sort: "" });
  const isFocused = useIsFocused();

  const reload = () => {
    if (productId && brandShopId) {
      dispatch(productDetailRatingsAPI({ productId, brandShopId, ...choice }));
    }
  };
  const load = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the question changed
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, productId, brandShopId, choice]);

  return {
    data: productRatingsData,
    choice,
    choose: (change: Partial<ReviewChoice>) => setChoice({ ...choice, ...change }),
    reload,
  };
}
