/*
 * Holds the two thunks behind a look: one fetches similar products from the recommendation engine,
 * the other changes the wishlist for all products of the look. Both read shop, customer and
 * wishlist from the store when they run, so the wishlist must be loaded before the second is
 * dispatched.
 */
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import type { ProductRecord } from "../../../utils/catalogue/product";
import {
  createWidgetObject,
  getRecommendationData,
  type RecomWidget,
} from "../../../utils/catalogue/recommendations";
import { showToast } from "../../../utils/device/toast";
import {
  addCartToWishlistApi,
  deleteCartFromWishlistApi,
} from "../../wishlist/state/wishlistCalls";

/**
 * A record without an id yields an empty string, so joins and lookups still get a string.
 */
const idOf = ({ ProductID = "" }: ProductRecord) => ProductID;

/** Products like those of a look; nothing when the call fails. */
export const getSimilarProductsApi =
  (products: readonly ProductRecord[]): AppThunk<Promise<RecomWidget | undefined>> =>
  async (dispatch, getState) => {
    const call = () =>
      recommendationDataEngineApi({
        productId: products.map(idOf).join("|"),
        pageName: API_CONSTANTS.SIMILAR_PRODUCTS_PAGE,
        shopId: getState().BrandReducer.selectedBrandConfig.shop_id,
      });
    const answer = await dispatch(runRequest({ slice: "lookbook", thunk: "similar", call }));
    // An unsuccessful or absent answer becomes undefined, for which the page draws no similar
    // products.
    return answer?.success ? getRecommendationData(createWidgetObject(answer.results)) : undefined;
  };

/** Takes a whole look out of the wishlist, or adds those of its products that are missing there. */
export const updateWishlistData =
  (isWishlistAdded: boolean, products: readonly ProductRecord[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { CoreUserReducer, ProductWishlistReducer, BrandReducer } = getState();
    const { customerId } = CoreUserReducer;
    // With products 1, 2 and 3 and only 2 in the wishlist, 1 and 3 are missing.
    const missing = products.filter((one) => !ProductWishlistReducer.productWishList[idOf(one)]);
    // The guard holds for adding only. On removal nothing is missing as a rule, and the call must
    // still go out.
    if (!isWishlistAdded && missing.length === 0) return;
    const entries = missing.map((product) => ({
      productId: idOf(product),
      productAttributeId: idOf(product),
      categoryId: product.DefaultCategoryID,
      sellingPrice: product.SellingPrice,
      genderId: product.GenderID,
      brandShopId: BrandReducer.selectedStoreId,
    }));
    // Removal sends every product of the look, adding only the missing ones.
    const answer = await dispatch(
      isWishlistAdded
        ? deleteCartFromWishlistApi(customerId, products.map(idOf), products)
        : addCartToWishlistApi(customerId, entries, missing),
    );
    // A failure ends in a toast and the promise still resolves, so the button's code goes on and
    // frees it.
    if (!answer?.success) showToast();
  };
