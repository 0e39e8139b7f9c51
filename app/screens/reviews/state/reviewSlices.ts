import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { listOf, maybe, numeric, text, textOrEmpty } from "../../../api/reading";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { OrderListItem } from "../../orders/state/orderLine";

export const reviewReader = v.looseObject({
  product_rating: maybe(numeric),
  title: maybe(text),
  product_review: maybe(text),
  delivery_exp: maybe(numeric),
  fit: maybe(text),
  /** Each path is addresses joined by commas. */
  media: maybe(listOf(v.looseObject({ path: textOrEmpty }))),
  rating_approved: maybe(numeric),
});
export type UserReview = v.InferOutput<typeof reviewReader>;

/** Brand 0 means all. */
export type ReviewQuery = { customerId: number; brandShopId?: number; searchOrderId?: string };

type ListState = {
  /** The items that can be reviewed, or are. */
  userReviewList: OrderListItem[];
  /** Whose list it is, for as long as it is on show. */
  query?: ReviewQuery;
  /** How many pages it has, and whether that was the last. */
  pages: number;
  isComplete: boolean;
  /** Those of the last list that no search narrowed. */
  orderNumbers: string[];
};

const listState: ListState = { userReviewList: [], pages: 0, isComplete: true, orderNumbers: [] };

type Pages = { first: number; count: number; data: OrderListItem[] };

export const UserReviewSlice = createFeatureSlice({
  storeKey: "UserReviewReducer",
  initialState: listState,
  ofCustomer: true,
  reducers: {
    setReviewQuery: setter<ListState>()("query"),
    /** The first page replaces the list, the others follow it. */
    setReviewList: (state, { payload: { first, count, data } }: PayloadAction<Pages>) => {
      if (!state.query) return;
      state.userReviewList = first === 0 ? data : [...state.userReviewList, ...data];
      state.pages = first + count;
      state.isComplete = data.length === 0;
      if (state.query.searchOrderId || state.isComplete) return;
      state.orderNumbers = [...new Set(state.userReviewList.flatMap((it) => it.orderNo ?? []))];
    },
  },
});

export const { setReviewQuery, setReviewList, clearAll: resetAllReviews } = UserReviewSlice.actions;

/** The review on show, and the id of the one written last. */
type DetailState = { userReviewData: UserReview; reviewId: number };
const detailState: DetailState = { userReviewData: {}, reviewId: 0 };
const set = setter<DetailState>();

export const UserReviewDetailSlice = createFeatureSlice({
  storeKey: "UserReviewDetailReducer",
  initialState: detailState,
  ofCustomer: true,
  reducers: { setReviewData: set("userReviewData"), setReviewId: set("reviewId") },
});

export const {
  setReviewData,
  setReviewId,
  clearAll: resetReviewDetail,
} = UserReviewDetailSlice.actions;
