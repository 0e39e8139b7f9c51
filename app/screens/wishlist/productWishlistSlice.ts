import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../store/featureSlice";
import type { PriceDrop } from "../../utils/prices";
import type { ProductHit } from "../../utils/product";

export type Id = number | string;

/** An entry of the wishlist, as the back end sends it. The monogram fields are empty for a plain product. */
export type WishlistItem = {
  id_product: Id;
  id_shop?: Id;
  productDetails?: ProductHit & { priceDrop?: PriceDrop; SellingFast?: boolean };
  monogram_initials?: string;
  monogram_style?: string;
  monogram_font?: string;
  monogram_color?: string;
  monogram_placement?: string;
  monogram_imageurl?: string;
};

type ProductWishlistState = {
  /** All wished products, those beyond the loaded ones too. */
  count: number;
  wishListData: WishlistItem[];
  /** By product id: what the hearts show. */
  productWishList: Record<string, boolean>;
};

const initialState: ProductWishlistState = { count: 0, wishListData: [], productWishList: {} };

function mark(state: ProductWishlistState, ids: readonly Id[], isWished: boolean) {
  for (const id of ids) state.productWishList[id] = isWished;
}

/** What hearts and the top bar's count show of the wishlist; the list itself lies in `UserWishlistReducer`. */
export const ProductWishlistSlice = createFeatureSlice({
  storeKey: "ProductWishlistReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setWishListData: (
      state,
      { payload }: PayloadAction<{ wishListData: WishlistItem[]; totalwishlistitems: number }>,
    ) => {
      state.wishListData = payload.wishListData;
      state.count = payload.totalwishlistitems;
      state.productWishList = {};
      const ids = payload.wishListData.map(({ id_product }) => id_product);
      mark(state, ids, true);
    },
    setAddToWishlist: (state, { payload }: PayloadAction<{ ProductID: Id }>) => {
      mark(state, [payload.ProductID], true);
      state.count += 1;
    },
    /** For a product that was wished before, with other choices. */
    setUpdateWishlist: (state, { payload }: PayloadAction<{ ProductID: Id }>) => {
      mark(state, [payload.ProductID], true);
    },
    setRemoveFromWishlist: (state, { payload }: PayloadAction<{ ProductID: Id }>) => {
      mark(state, [payload.ProductID], false);
      state.count = Math.max(state.count - 1, 0);
      state.wishListData = state.wishListData.filter(
        ({ id_product }) => String(id_product) !== String(payload.ProductID),
      );
    },
    addLookbookToWishlist: (state, { payload }: PayloadAction<{ productIds: Id[] }>) => {
      mark(state, payload.productIds, true);
      state.count += payload.productIds.length;
    },
    removeLookbookFromWishlist: (state, { payload }: PayloadAction<{ productIds: Id[] }>) => {
      mark(state, payload.productIds, false);
      state.count = Math.max(state.count - payload.productIds.length, 0);
    },
  },
});

export const {
  setWishListData,
  setAddToWishlist,
  setUpdateWishlist,
  setRemoveFromWishlist,
  addLookbookToWishlist,
  removeLookbookFromWishlist,
} = ProductWishlistSlice.actions;
