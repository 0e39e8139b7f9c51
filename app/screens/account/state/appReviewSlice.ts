/*
 * Keeps the state of the rating dialog: whether it is open, the last answer from the server, and
 * the last stars with their time. Showing, rating and resetting are separate actions, so recording
 * a rating doesn't close the dialog.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import type { ApiResponse } from "../../../api/http";
import { createFeatureSlice, setter } from "../../../store/featureSlice";

type AppReviewState = {
  ratingModalVisible: boolean;
  /** The answer to the last rating that was sent. */
  appReviewData: { data?: ApiResponse };
  /** Stars, 0 for none. */
  lastRatingValue: number;
  lastRatingGivenDate: string;
};

const initialState: AppReviewState = {
  ratingModalVisible: false,
  appReviewData: {},
  lastRatingValue: 0,
  lastRatingGivenDate: "",
};
const set = setter<AppReviewState>();

export const AppReviewSlice = createFeatureSlice({
  storeKey: "AppRatingReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    showRatingModal: (state) => {
      state.ratingModalVisible = true;
    },
    setRatingData: {
      // The time is taken in prepare because a reducer must be pure: replaying the same action
      // then gives the same date.
      prepare: (rated: { rating: number }) => ({ payload: { ...rated, at: new Date().toJSON() } }),
      reducer: (state, { payload }: PayloadAction<{ rating: number; at: string }>) => {
        state.lastRatingValue = payload.rating;
        state.lastRatingGivenDate = payload.at;
      },
    },
    // Closes the dialog and forgets the answer, but leaves the last stars and their date in place.
    resetAppReviewDetail: (state) => {
      state.ratingModalVisible = false;
      state.isLoading = false;
      state.errorMessage = "";
      state.appReviewData = {};
    },
    setAppReviewData: set("appReviewData"),
  },
});

export const { showRatingModal, setRatingData, resetAppReviewDetail, setAppReviewData } =
  AppReviewSlice.actions;
