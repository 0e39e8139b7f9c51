import { logAddToCartEvent } from "../../../analytics/appAnalytics";
import { af_add_to_cart_bn } from "../../../analytics/attribution";
import { CTAddedCart } from "../../../analytics/crm/products";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import type { AppThunk, RootState } from "../../../store/store";
import { findInBag, type ProductRecord, type ProductSize } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { deleteFromWishlistApi } from "../../wishlist/state/wishlistCalls";
import { changeBag } from "./bagQueue";
import { type CartOperationBody, getCart } from "./cartOperation";

const MOST_OF_ONE = 5;

/** As the bag was last read. */
export const bagRows = ({ CartReducers }: RootState) =>
  CartReducers.mainCompleteCartData.results?.[0]?.products;

/** The bag takes no more of the product in this size. */
export const isAtLimit = (state: RootState, { ProductID }: ProductRecord, { Name }: ProductSize) =>
  Number(findInBag(bagRows(state), ProductID, Name)?.quantity) >= MOST_OF_ONE;

type Addition = Partial<CartOperationBody> & {
  /** Despite its name, the store that delivers: another word for `storeId`. */
  brandShopId?: CartOperationBody["storeId"];
  productData: ProductRecord;
  sizeData: ProductSize;
  /** The route of the caller's screen: the product page says itself what was added. */
  currentScreen?: string;
  from?: string;
  wishlistDelete?: boolean;
};

/** Puts a product into the bag and reports it. It leaves the wishlist then, unless that isn't wanted. */
export const addToCartApi =
  ({
    productData: product,
    sizeData: size,
    brandShopId,
    currentScreen,
    from,
    wishlistDelete = true,
    ...operation
  }: Addition): AppThunk<Promise<ApiResponse<unknown[]> | null>> =>
  async (dispatch, getState) => {
    const { ProductID: productId } = product;
    const { ID: productAttributeId } = size;
    // The bag would take the product in no size at all.
    if (!productId || !productAttributeId) return null;
    logAddToCartEvent({
      brand: product.Features?.Brand,
      id: String(productId),
      name: product.Name,
      parent_category: product.ParentCategoryName,
      default_category: product.DefaultCategoryName,
      quantity: 1,
      price: size.Price ?? 0,
    });
    const answer = await changeBag(() =>
      getCart({
        storeId: brandShopId,
        buyNow: 0,
        page: "",
        genderId: "",
        categoryId: "",
        cartOperation: API_CONSTANTS.ADD,
        ...operation,
        productId,
        productAttributeId,
      }),
    );
    if (!answer?.success || operation.buyNow) return answer;
    if (answer.results?.length) {
      if (from !== "wishlist") af_add_to_cart_bn({ ...product, size: size.Name });
      CTAddedCart(product, getState().BrandReducer.selectedApp, size.Name);
      if (currentScreen !== ROUTE_NAMES.PDP) showToast(UIStrings.MSG_ADDED_TO_BAG);
    }
    const { customerId } = getState().CoreUserReducer;
    if (wishlistDelete && customerId) {
      dispatch(deleteFromWishlistApi({ customerId, productId, product, isAddToBag: true, from }));
    }
    return answer;
  };
