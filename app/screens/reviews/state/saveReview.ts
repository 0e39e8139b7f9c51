import { underLoader } from "../../../store/requests/underLoader";
import type { AppThunk } from "../../../store/store";
import { toId } from "../../../utils/ids";
import { reloadOrders } from "../../orders/state/detailCalls";
import type { OrderListItem } from "../../orders/state/orderLine";
import { addProductReviewApi, getReviewDetailApi, type NewReview } from "./reviewCalls";

/** What a review says about the item that it is of. */
export const reviewedItem = (line: OrderListItem) => ({
  productId: line.productId ?? "",
  orderId: toId(line.OrderId),
  orderItemId: line.orderItemId,
  reviewId: line.reviewid ?? "",
  productDetails: line.productReferance,
  size_purchased: line.size?.trim(),
  orderDate: line.orderPlacedDate,
  brandShopId: toId(line.id_shop),
  uniqueId: line.uniqueId,
});

type Written = Pick<NewReview, "title" | "comment" | "fit" | "delivery_exp">;

/** What the shopper wrote in a review; nothing when that can't be told. */
const writtenIn =
  (customerId: number, reviewId: string): AppThunk<Promise<Written | undefined>> =>
  async (dispatch) => {
    const review = await dispatch(getReviewDetailApi(customerId, reviewId));
    if (!review) return;
    const { title, product_review: comment, fit, delivery_exp } = review;
    return { title, comment, fit, delivery_exp };
  };

/**
 * Gives a line its stars. A review is always sent whole, so what was written in it goes along.
 * Gives the review's id, or nothing when the stars weren't saved.
 */
export const saveReview =
  (
    star_rating: number,
    line: OrderListItem,
  ): AppThunk<Promise<{ reviewid?: string } | undefined>> =>
  (dispatch, getState) =>
    dispatch(
      underLoader(async () => {
        const { customerId } = getState().CoreUserReducer;
        const written = line.reviewid ? await dispatch(writtenIn(customerId, line.reviewid)) : {};
        if (!written) return;
        const review = { ...reviewedItem(line), ...written, customerId, star_rating };
        const answer = await dispatch(addProductReviewApi(review));
        if (!answer?.success) return;
        dispatch(reloadOrders());
        return { reviewid: answer.results?.review_id?.toString() ?? line.reviewid };
      }),
    );
