/*
 * Keeps the shopper's reviews in two separate slices, one for the paged list and one for a single
 * review, so that either can be reset alone.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../store/featureSlice";

export type UserReview = Record<string, unknown>;

const listState: { userReviewList: UserReview[] } = { userReviewList: [] };

export const UserReviewSlice = createFeatureSlice({
  storeKey: "UserReviewReducer",
  initialState: listState,
  ofCustomer: true,
  reducers: {
    /** The first page replaces the list, the others follow it. */
    setReviewList: (state, { payload }: PayloadAction<{ pageNo: number; data: UserReview[] }>) => {
      // Pages count from 0. Page 0 with 10 reviews leaves 10, and page 1 with 10 more makes 20.
      // Nothing removes duplicates, so loading page 1 twice would list its reviews twice.
      const before = payload.pageNo === 0 ? [] : state.userReviewList;
      state.userReviewList = [...before, ...payload.data];
    },
  },
});

/**
 * Both slices call their reset clearAll, so each is renamed on export to keep them apart.
 */
export const { setReviewList, clearAll: resetAllReviews } = UserReviewSlice.actions;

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
