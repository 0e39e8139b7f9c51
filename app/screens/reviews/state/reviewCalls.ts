/*
 * Loads, saves and deletes reviews, passing each call through customerRequest and keeping the
 * results in one slice for the list and one for the single review. The list's query is stored
 * first and read back by each page load, so further pages and reloads keep the same filter.
 * Answers that are no longer wanted are kept out of the store by isCurrent for the list and
 * askedFor for the single review. A successful save or deletion also reloads the list.
 */
import { type InferOutput, nullish } from "valibot";
import { CTRateExperience } from "../../../analytics/crm/account";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { numeric, recordOf, requiredListOf } from "../../../api/reading";
import { postDataApi, postFormDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { appendFile, type PickedFile } from "../../../platform/fileParts";
import { customerRequest } from "../../../store/requests/customerRequest";
import { listCalls } from "../../../store/requests/listCalls";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { type OrderListItem, orderLineReader } from "../../orders/state/orderLine";
import {
  type ReviewQuery,
  reviewReader,
  setReviewData,
  setReviewId,
  setReviewList,
  setReviewQuery,
  type UserReview,
  UserReviewDetailSlice,
  UserReviewSlice,
} from "./reviewSlices";

const brand = BrandConstants.BRAND_KEY_ULMORA;
const PAGE = 10;

/**
 * Shared by first loads, further pages and reloads, which is how a page that belongs to an older
 * list can be recognised through isCurrent.
 */
const list = listCalls();

/**
 * Fetches count pages in one request, starting at page first, counted from 0. A first of 2 with a
 * count of 1 asks for offset 20 and limit 10; 0 with 3 asks for offset 0 and limit 30.
 */
const loadPages =
  (first: number, count: number, isCurrent: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const {
      customerId,
      brandShopId = 0,
      searchOrderId = "",
    } = getState().UserReviewReducer.query ?? {};
    // The reader turns a null or absent result into an empty list, so having no lines doesn't
    // count as a failure.
    const answer = await dispatch(
      customerRequest<OrderListItem[]>({
        slice: "UserReviewSlice",
        thunk: "getReviewListApi",
        actions: UserReviewSlice.actions,
        reader: nullish(requiredListOf(orderLineReader), []),
        call: () =>
          postDataApi(API_CONSTANTS.REVIEW_LIST, {
            customerId,
            brandShopId,
            searchOrderId,
            offSet: PAGE * first,
            limit: PAGE * count,
            brand,
          }),
        // An outdated answer isn't stored, yet the thunk still gives true, because the return
        // value looks only at whether the request succeeded.
        onSuccess: (data) => isCurrent() && dispatch(setReviewList({ first, count, data })),
      }),
    );
    return !!answer?.success;
  };

/** The first page of what the shopper can review. Tells whether it came. */
export const getReviewListApi =
  (query: ReviewQuery): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    // Has to come before the load, which takes its filter from the store.
    dispatch(setReviewQuery(query));
    return list.first((isCurrent) => dispatch(loadPages(0, 1, isCurrent)));
  };

/**
 * Gives true without a request once the list is complete. The number of pages held is also the
 * index of the next one: with 2 held, the offset is 20.
 */
export const getMoreReviews = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { pages, isComplete } = getState().UserReviewReducer;
  return isComplete || list.further((isCurrent) => dispatch(loadPages(pages, 1, isCurrent)));
};

/** All pages of the list on show, so that the shopper keeps their place in it. */
const reloadReviewList = (): AppThunk => (dispatch, getState) => {
  const { query, pages } = getState().UserReviewReducer;
  // With three pages held this asks for 30 lines from the start, and with none for a single page.
  // Before any query has been made there is no list to reload.
  if (query) list.first((isCurrent) => dispatch(loadPages(0, pages || 1, isCurrent)));
};

let askedFor: number | string | undefined;

/** Gives the review; nothing when it didn't come. Only the one asked for last goes on show. */
export const getReviewDetailApi =
  (customerId: number, reviewId?: number | string): AppThunk<Promise<UserReview | undefined>> =>
  async (dispatch) => {
    // Set before the early return below, so that asking for no review also makes an answer still
    // on its way outdated.
    askedFor = reviewId;
    // Takes the previous review off show while the next one loads.
    dispatch(setReviewData({}));
    // A missing, zero or non-numeric id gives an empty review without a request, which callers can
    // tell from the undefined of a failure.
    if (!Number(reviewId)) return {};
    const answer = await dispatch(
      customerRequest<UserReview>({
        slice: "UserReviewDetailSlice",
        thunk: "getReviewDetailApi",
        actions: UserReviewDetailSlice.actions,
        reader: reviewReader,
        call: () => postDataApi(API_CONSTANTS.REVIEW_DETAIL, { customerId, reviewId, brand }),
        onSuccess: (review) => askedFor === reviewId && dispatch(setReviewData(review)),
      }),
    );
    // The caller gets its own review even if a later request has kept it out of the store.
    return answer?.success ? answer.results : undefined;
  };

export type NewReview = {
  customerId: number;
  productId: number | string;
  orderId?: number | string;
  orderItemId?: number | string;
  star_rating: number;
  reviewId?: number | string;
  title?: string;
  comment?: string;
  fit?: string;
  delivery_exp?: number | string;
  productDetails?: string;
  size_purchased?: string;
  orderDate?: string;
  brandShopId: number;
  uniqueId?: number | string;
  reviewImage?: PickedFile | PickedFile[];
  /** Says "thank you" when the review is in. */
  isReadOnly?: boolean;
};

async function reviewForm(review: NewReview) {
  const form = new FormData();
  // An orderId that isn't a number goes out as 0. The brandShopId fills two fields, so 2 is sent
  // as shopId and as brandShopId.
  const fields = {
    customerId: review.customerId,
    productId: review.productId,
    orderId: Number(review.orderId) || 0,
    orderItemId: review.orderItemId,
    star_rating: review.star_rating,
    reviewId: review.reviewId,
    title: review.title?.trim(),
    comment: review.comment?.trim(),
    fit: review.fit,
    used_for: "self",
    delivery_exp: review.delivery_exp,
    productDetails: review.productDetails,
    size_purchased: review.size_purchased,
    orderDate: review.orderDate,
    shipmentId: 8,
    shopId: review.brandShopId,
    brandShopId: review.brandShopId,
    uniqueId: review.uniqueId,
  };
  // FormData would write a missing value as the word "undefined"; here it becomes an empty text,
  // and the field is still sent.
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value ?? ""));
  // Flattening brings the three cases to one list: no picture gives [], a single one gives
  // [picture], and a list stays as it is. Each file is awaited before the next, which keeps their
  // order.
  for (const image of [review.reviewImage ?? []].flat()) {
    await appendFile(form, "reviewImage", image);
  }
  return form;
}

/**
 * An empty answer is read as {}, so a save can succeed without a review_id.
 */
const savedReader = nullish(recordOf({ review_id: numeric }), {});
type Saved = InferOutput<typeof savedReader>;

export const addProductReviewApi =
  (review: NewReview): AppThunk<Promise<ApiResponse<Saved> | null>> =>
  (dispatch, getState) => {
    // Clears the stored review before the request, so it stays cleared even if the save fails.
    dispatch(setReviewData({}));
    const { star_rating, orderId, brandShopId } = review;
    return dispatch(
      customerRequest<Saved>({
        slice: "UserReviewDetailSlice",
        thunk: "addProductReviewApi",
        reader: savedReader,
        call: async () => postFormDataApi(API_CONSTANTS.REVIEW_ADD, await reviewForm(review)),
        onSuccess: (results) => {
          if (review.isReadOnly) showToast(UIStrings.REVIEW_ADDED_SUCCESS);
          // Without this check, an answer that lacks an id would overwrite the stored one with
          // nothing.
          if (results.review_id) dispatch(setReviewId(results.review_id));
          dispatch(reloadReviewList());
          // Read after the answer has come, so the report carries the app selected at that moment.
          const { selectedApp } = getState().BrandReducer;
          CTRateExperience(star_rating, orderId, selectedApp, brandShopId);
        },
      }),
    );
  };

export const deleteReviewApi =
  (customerId: number, reviewId: number | string): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest({
        slice: "UserReviewDetailSlice",
        thunk: "deleteReviewApi",
        call: () =>
          postDataApi(API_CONSTANTS.REVIEW_DELETE, { customerId, reviewId, attributes: "", brand }),
        onSuccess: () => {
          // Zero stands for no review; getReviewDetailApi also makes no request for it.
          dispatch(setReviewId(0));
          showToast(UIStrings.REVIEW_DELETED_SUCCESS);
          // Fetches the pages on show again, so that the line reflects the deletion.
          dispatch(reloadReviewList());
        },
      }),
    );
