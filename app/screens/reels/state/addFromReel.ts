/*
 * A thunk that adds one size of a product to the bag while a loader shows. It ends in one of three
 * ways: an error toast before any request when the limit is reached, an error toast with the
 * answer's message when the request fails, or a report of the addition.
 */
import { createProductData } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME, ADOBE_PAGE_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { UIStrings } from "../../../config/uiStrings";
import { underLoader } from "../../../store/requests/underLoader";
import type { AppThunk } from "../../../store/store";
import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { addToCartApi, isAtLimit } from "../../bag/state/addToCart";
import { reelClick } from "./reels";

const PAGE = ADOBE_PAGE_NAME.SPOTLIGHT_PAGE;

/** Puts a reel's product into the bag. The wishlist stays as it is. */
export const callAddToBagClick =
  (productData: ProductRecord, sizeData: ProductSize): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Checked against the bag in the store, so a refused piece costs no request.
    if (isAtLimit(getState(), productData, sizeData)) {
      return showToast(UIStrings.CART_QUANTITY_EXCEEDED_ERROR, "error");
    }
    const addition = addToCartApi({
      productData,
      sizeData,
      brandShopId: 0,
      shopid: productData.ShopID,
      page: "wishlist",
      from: "wishlist",
      wishlistDelete: false,
    });
    const answer = await dispatch(underLoader(() => dispatch(addition)));
    // A missing answer counts as a failure as well. The report below is thus sent only for a
    // product that did go in.
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    reelClick(ADOBE_LINK_NAME.DONE, {
      [EVENT_NAME.EVENTS_AMP]: EVENT_NAME.EVENT_ADD_BAG,
      [EVENT_NAME.PRODUCTS_AMP]: createProductData(productData, undefined, sizeData, PAGE),
      [EVENT_NAME.ADD_TO_CART_SOURCE]: PAGE,
    });
  };
