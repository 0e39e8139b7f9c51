import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { asSent, maybe, recordOf, requiredListOf, text, yesOrNo } from "../../../api/reading";
import { createFeatureSlice } from "../../../store/featureSlice";
import { priceDropReader } from "../../../utils/catalogue/prices";
import { productReader } from "../../../utils/catalogue/product";

export type Id = number | string;

const detailsReader = v.pipe(
  recordOf(
    { _id: asSent, priceDrop: priceDropReader, SellingFast: yesOrNo },
    { _source: productReader },
  ),
  v.check(({ _source }) => _source.ProductID !== undefined),
);

/** An entry of the wishlist, as the back end sends it. The monogram fields are empty for a plain product. */
const wishlistItem = v.looseObject({
  id_product: asSent,
  id_shop: maybe(asSent),
  productDetails: maybe(detailsReader),
  monogram_initials: maybe(text),
  monogram_style: maybe(text),
  monogram_font: maybe(text),
  monogram_color: maybe(text),
  monogram_placement: maybe(text),
  monogram_imageurl: maybe(text),
});
export type WishlistItem = v.InferOutput<typeof wishlistItem>;
export const wishlistReader = v.nullish(requiredListOf(wishlistItem), []);

type ProductWishlistState = {
  /** All wished products, those beyond the loaded ones too, once that is known. */
  count?: number;
  wishListData: WishlistItem[];
  /** By product id: what the hearts show. */
  productWishList: Record<string, boolean>;
};

const initialState: ProductWishlistState = {
  count: undefined,
  wishListData: [],
  productWishList: {},
};

function mark(state: ProductWishlistState, ids: readonly Id[], isWished: boolean) {
  for (const id of ids) state.productWishList[id] = isWished;
}

/** The count follows only hearts that change: the bag also removes what was never wished. */
function change(state: ProductWishlistState, ids: readonly Id[], isWished: boolean) {
  for (const id of ids) {
    if (Boolean(state.productWishList[id]) === isWished) continue;
    state.productWishList[id] = isWished;
    state.count = Math.max((state.count ?? 0) + (isWished ? 1 : -1), 0);
  }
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
      change(state, [payload.ProductID], true);
    },
    /** What a page of the list tells. Only that of all brands knows the count. */
    setListed: (state, { payload }: PayloadAction<{ productIds: Id[]; count?: number }>) => {
      mark(state, payload.productIds, true);
      state.count = payload.count ?? state.count;
    },
    /** For a product that was wished before, with other choices. */
    setUpdateWishlist: (state, { payload }: PayloadAction<{ ProductID: Id }>) => {
      mark(state, [payload.ProductID], true);
    },
    setRemoveFromWishlist: (state, { payload }: PayloadAction<{ ProductID: Id }>) => {
      change(state, [payload.ProductID], false);
      state.wishListData = state.wishListData.filter(
        ({ id_product }) => String(id_product) !== String(payload.ProductID),
      );
    },
    addLookbookToWishlist: (state, { payload }: PayloadAction<{ productIds: Id[] }>) => {
      change(state, payload.productIds, true);
    },
    removeLookbookFromWishlist: (state, { payload }: PayloadAction<{ productIds: Id[] }>) => {
      change(state, payload.productIds, false);
    },
  },
});

export const {
  setWishListData,
  setAddToWishlist,
  setListed,
  setUpdateWishlist,
  setRemoveFromWishlist,
  addLookbookToWishlist,
  removeLookbookFromWishlist,
} = ProductWishlistSlice.actions;
