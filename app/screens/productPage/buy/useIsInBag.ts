import { useSelector } from "react-redux";
import type { RootState } from "../../../store/store";
import { findInBag } from "../../../utils/catalogue/product";

/** Whether the bag has the product in that size. */
export const useIsInBag = (productId: number | string | undefined, size: string | undefined) =>
  useSelector(
    ({ CartReducers }: RootState) =>
      !!size && !!findInBag(CartReducers.cartData[0]?.products, productId, size),
  );
