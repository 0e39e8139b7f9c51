/*
 * Sends a shopper's review of an ordered item, or takes it back. Both exported functions hand a
 * call to `change`, which supplies the customer id from the store, runs the call under the loader,
 * and then either reloads the orders or shows the error. The thunk resolves to a boolean, so
 * whoever dispatches it can tell a saved change from a failed one without reading the answer.
 */
import { CTSubmitReview } from "../../../analytics/crm/account";
import { adobeClickSubmitReview } from "../../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../../analytics/pages/vocabulary";
import type { ApiResponse } from "../../../api/http";
import { getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { reloadOrders } from "../../orders/state/detailCalls";
import type { OrderListItem } from "../../orders/state/orderLine";
import type { Draft } from "./draft";
import { addProductReviewApi, deleteReviewApi } from "./reviewCalls";
import { reviewedItem } from "./saveReview";

/**
 * Runs before the request goes out, so a submission that is then refused has been reported as
 * well.
 */
function analyticsReviewSubmit(line: OrderListItem, draft: Draft) {
  adobeClickSubmitReview(
    ADOBE_LINK_NAME.SUBMIT_REVIEW,
    ADOBE_PAGE_NAME.SUBMIT_REVIEW_PAGE,
    ADOBE_PAGE_CHANNEL.SUBMIT_REVIEW_CHANNEL,
    {
      rating: draft.rating,
      reviewSubmitted: 1,
      productID: line.productId,
      productCategory: line.DefaultCategoryName,
      productMarkPrice: line.originalPrice,
      productSellPrice: line.sellingprice,
      productQuantity: line.productQuantity,
      productName: line.ProductName,
      brandName: line.brandname,
      color: line.ColorName,
      size: line.size?.trim(),
      styleCode: line.stylecode,
      productDiscount: line.discountAmount,
      productGenderType: line.GenderName,
    },
  );
  // The default category stands as the subcategory here, next to its parent, while the report
  // above gives it as the product's category.
  const review = {
    Product_id: line.productId,
    Order_id: toId(line.OrderId),
    ProductName: line.ProductName,
    CategoryName: line.ParentCategoryName,
    SubCategoryName: line.DefaultCategoryName,
    ProductDetails: line.productReferance,
    RatingNumber: draft.rating,
    Title: draft.title,
    Review: draft.comment,
    DeliveryExperienceNumber: draft.deliveryRate,
    AddedPhoto: draft.photos.length > 0 ? "Yes" : "No",
    AddedVideo: "No",
    OrderDate: line.orderPlacedDate,
    fits: draft.fit,
  };
  CTSubmitReview(review, getState().BrandReducer.selectedApp);
}

/** Tells whether the change was made. If so the orders show it too; if not the shopper is told. */
const change =
  (
    call: (customerId: number) => AppThunk<Promise<ApiResponse | null>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { customerId } = getState().CoreUserReducer;
    // `call` runs inside the loader's callback, so the analytics of `submitReview` happen there
    // too, just before its request.
    const answer = await dispatch(underLoader(() => dispatch(call(customerId))));
    if (answer?.success) dispatch(reloadOrders());
    else showToast(parseErrfromList(answer?.msg), "error");
    // A null answer and an answer without success both count as false.
    return !!answer?.success;
  };

/**
 * The item's own fields come from `reviewedItem`, which also brings the id of an earlier review,
 * or an empty string when there is none.
 */
export const submitReview = (line: OrderListItem, draft: Draft) =>
  change((customerId) => {
    analyticsReviewSubmit(line, draft);
    return addProductReviewApi({
      ...reviewedItem(line),
      customerId,
      star_rating: draft.rating,
      title: draft.title,
      comment: draft.comment,
      fit: draft.fit,
      delivery_exp: draft.deliveryRate,
      reviewImage: draft.photos,
      isReadOnly: true,
    });
  });

/**
 * Needs nothing from the line but its review id.
 */
export const withdrawReview = ({ reviewid = "" }: OrderListItem) =>
  change((customerId) => deleteReviewApi(customerId, reviewid));
