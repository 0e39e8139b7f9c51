import { useRef, useState } from "react";
import { adobeClickAddCart } from "../../../analytics/pages/clicks";
import { API_CONSTANTS } from "../../../api/constants";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch } from "../../../store/accessors";
import { SessionApi } from "../../../store/session";
import type { AppThunk } from "../../../store/store";
import { parseErrfromList } from "../../../utils/messages";
import type { ProductRecord, ProductSize } from "../../../utils/product";
import { showToast } from "../../../utils/toast";
import { addToCartApi } from "../../bag/addToCart";
import { setCartPinCode } from "../../bag/cartSlice";

type Id = number | string;
type Purchase = { product: ProductRecord; size: ProductSize; storeId?: Id; postcode?: Id };

/** Puts the product into the bag, in that size. Says whether it is there; if not, the shopper is told why. */
export const addToBag =
  ({ product, size, storeId, postcode }: Purchase): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await SessionApi();
    dispatch(setCartPinCode(postcode ?? 0));
    const answer = await dispatch(
      addToCartApi({
        productData: product,
        sizeData: size,
        // What the store lacks comes from the warehouse.
        storeId: getState().PDPReducers.isHyperlocalProductOutOfStock ? 0 : storeId,
        chi: product.DefaultCategoryID,
        page: API_CONSTANTS.CART_SUMMARY,
        currentScreen: ROUTE_NAMES.PDP,
        wishlistDelete: false,
      }),
    );
    if (!answer?.success) {
      showToast(parseErrfromList(answer?.msg), "error");
      return false;
    }
    adobeClickAddCart(false, size, product);
    return true;
  };

/** The one way from the page into the bag. `added` is what the shopper is to be told of. */
export function useAddToBag(purchase: Omit<Purchase, "size">) {
  const dispatch = useAppDispatch();
  const isAdding = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const [added, setAdded] = useState<ProductRecord>();
  const add = async (size: ProductSize) => {
    if (isAdding.current) return;
    isAdding.current = true;
    setBusy(true);
    if (await dispatch(addToBag({ ...purchase, size }))) setAdded(purchase.product);
    isAdding.current = false;
    setBusy(false);
  };
  return { add, isBusy, added, forget: () => setAdded(undefined) };
}
