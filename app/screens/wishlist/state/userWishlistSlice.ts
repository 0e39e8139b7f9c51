import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";
import { isSameId } from "../../../utils/ids";
import type { Id, WishlistItem } from "./productWishlistSlice";

export const WISHLIST_PAGE = 10;

/** Which list was asked for last; it is asked for again once a product was added. */
type WishlistParams = { customerId: number; brandShopId: number };

type UserWishlistState = {
  totalWishlistItems: number;
  /** The pages loaded so far. */
  wishListData: WishlistItem[];
  /** How many entries of the back end's list these pages cover. A removal moves all later ones up. */
  position: number;
  recentListParams?: WishlistParams;
};

type Page = { pageNo: number; data: WishlistItem[]; total: number };

const initialState: UserWishlistState = { totalWishlistItems: 0, wishListData: [], position: 0 };

const isOf = (id: Id) => (entry: WishlistItem) => isSameId(entry.id_product, id);

export const UserWishlistSlice = createFeatureSlice({
  storeKey: "UserWishlistReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    /** Another brand's list goes at once. */
    setRecentListParams: (state, { payload }: PayloadAction<WishlistParams>) => {
      if (state.recentListParams?.brandShopId !== payload.brandShopId) {
        Object.assign(state, initialState);
      }
      state.recentListParams = payload;
    },
    setWishlistData: (state, { payload: { pageNo, data, total } }: PayloadAction<Page>) => {
      const before = pageNo > 1 ? state.wishListData : [];
      const isNew = ({ id_product }: WishlistItem) => !before.some(isOf(id_product));
      state.wishListData = [...before, ...data.filter((it) => it.productDetails && isNew(it))];
      state.totalWishlistItems = total;
      state.position = data.length > 0 ? Math.min(pageNo * WISHLIST_PAGE, total) : total;
    },
    removeWishlistData: (state, { payload }: PayloadAction<{ id: Id; wasWished: boolean }>) => {
      const at = state.wishListData.findIndex(isOf(payload.id));
      if (at >= 0) {
        state.wishListData.splice(at, 1);
        state.position = Math.max(state.position - 1, 0);
      }
      // The removed entry may lie on a page that isn't loaded. In one brand's list only the next page can tell.
      const liesAhead = payload.wasWished && state.recentListParams?.brandShopId === 0;
      if (at >= 0 || liesAhead) {
        state.totalWishlistItems = Math.max(state.totalWishlistItems - 1, state.position);
      }
    },
  },
});

export const { errorMessage, setRecentListParams, setWishlistData, removeWishlistData } =
  UserWishlistSlice.actions;
