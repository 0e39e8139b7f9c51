import { useRef, useState } from "react";
import { adobeClickAddCart } from "../../../analytics/pages/clicks";
import { API_CONSTANTS } from "../../../api/constants";
import type { Fields } from "../../../api/httpClient";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch } from "../../../store/accessors";
import { SessionApi } from "../../../store/session/session";
import type { AppThunk } from "../../../store/store";
import { getBrandKeyById } from "../../../utils/brands";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { type ProductRecord, type ProductSize, shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { addToCartApi } from "../../bag/state/addToCart";
import type { CartOperationBody } from "../../bag/state/cartOperation";
import { setCartPinCode } from "../../bag/state/cartSlice";

type Id = number | string;
export type Purchase = {
  pdpData: ProductRecord;
  size: ProductSize;
  storeId?: Id;
  pdpPostCode?: Id;
  buyNow?: 0 | 1;
  /** What the request and its report say of a product that is made for the shopper. */
  fields?: Partial<CartOperationBody>;
  reported?: Fields;
};

/** Puts the product into the bag, in that size. Says whether it is there; if not, the shopper is told why. */
export const addToBag =
  ({
    pdpData,
    size,
    storeId,
    pdpPostCode,
    buyNow = 0,
    fields,
    reported,
  }: Purchase): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await SessionApi();
    dispatch(setCartPinCode(pdpPostCode ?? 0));
    const answer = await dispatch(
      addToCartApi({
        productData: pdpData,
        sizeData: size,
        // What the store lacks comes from the warehouse.
        storeId: getState().PDPReducers.isHyperlocalProductOutOfStock ? 0 : storeId,
        chi: pdpData.DefaultCategoryID,
        page: API_CONSTANTS.CART_SUMMARY,
        currentScreen: ROUTE_NAMES.PDP,
        // Changing a monogram in the bag takes nothing out of the wishlist.
        wishlistDelete: fields?.cartOperation !== "update",
        buyNow,
        ...fields,
      }),
    );
    if (!answer?.success) {
      showToast(parseErrfromList(answer?.msg), "error");
      return false;
    }
    if (!buyNow) adobeClickAddCart(false, size, pdpData, reported);
    return true;
  };

/** How the pop-up shows a product. */
function productImage(product: ProductRecord) {
  const { ProductID, Name, Media } = product;
  const image = Media?.Images?.[0];
  const brandKey = getBrandKeyById(shopOf(product));
  const imageUri = image && getProductImagePath(ProductID, image.ID, image.Extension, brandKey);
  return { imageUri, Name };
}

/** The one way from the page into the bag. `bnPopUp` is what the shopper is to be told then. */
export function useAddToBag(purchase: Omit<Purchase, "size">, put = addToBag) {
  const dispatch = useAppDispatch();
  const isAdding = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const [added, setAdded] = useState<ProductRecord>();
  const add = async (size: ProductSize) => {
    if (isAdding.current) return;
    isAdding.current = true;
    setBusy(true);
    if (await dispatch(put({ ...purchase, size }))) setAdded(purchase.pdpData);
    isAdding.current = false;
    setBusy(false);
  };
  const bnPopUp = {
    isvisible: !!added,
    productImage: added && productImage(added),
    onClose: () => setAdded(undefined),
  };
  return { add, isBusy, bnPopUp };
}
