import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../store/featureSlice";
import type { Id, WishlistItem } from "./productWishlistSlice";

/** Which list was asked for last; it is asked for again once a product was added. */
type WishlistParams = { customerId: number; brandShopId: number };

type UserWishlistState = {
  totalWishlistItems: number;
  /** The pages loaded so far. */
  wishListData: WishlistItem[];
  recentListParams?: WishlistParams;
};

const initialState: UserWishlistState = { totalWishlistItems: 0, wishListData: [] };
const set = setter<UserWishlistState>();

export const UserWishlistSlice = createFeatureSlice({
  storeKey: "UserWishlistReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setTotalWishlistItems: set("totalWishlistItems"),
    setRecentListParams: set("recentListParams"),
    setWishlistData: (
      state,
      { payload: { pageNo, data } }: PayloadAction<{ pageNo: number; data: WishlistItem[] }>,
    ) => {
      state.wishListData = pageNo > 1 ? [...state.wishListData, ...data] : data;
    },
    /** The product may lie on a page that isn't loaded, so the total falls in any case. */
    removeWishlistData: (state, { payload }: PayloadAction<Id>) => {
      state.wishListData = state.wishListData.filter(
        ({ productDetails }) => String(productDetails?._source?.ProductID) !== String(payload),
      );
      state.totalWishlistItems = Math.max(state.totalWishlistItems - 1, 0);
    },
  },
});

export const {
  errorMessage,
  setTotalWishlistItems,
  setRecentListParams,
  setWishlistData,
  removeWishlistData,
} = UserWishlistSlice.actions;
