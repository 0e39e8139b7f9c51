import type { PayloadAction } from "@reduxjs/toolkit";
import { AppConstants } from "../../../config/appConstants";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponentMap } from "../../../utils/cms";
import { parseErrorMsg } from "../../../utils/text/messages";
import type { CartItem, CartRecord, CartResponse, CouponData } from "./cartRecords";

type Points = { name?: string; points?: number | string };

type CartState = {
  /** A bag request is under way. */
  isLoading: boolean;
  cartData: CartRecord[];
  /** The whole last answer, refused or not. */
  completeCartData: CartResponse;
  /** The bag screen's own copies: the others may hold what is bought at once, past the bag. */
  mainCartData: CartRecord[];
  mainCompleteCartData: CartResponse;
  /** Rows back in stock that left the server's bag to be added anew. They show until then, also after a restart. */
  offered: CartItem[];
  couponData: CouponData;
  /** What an employee typed for their offer. */
  employeeCouponDetail: Record<string, unknown>;
  topPicks: RecomWidget;
  topSellers: RecomWidget;
  /** In an empty bag: what may fill it. */
  recentlyViewed: RecomWidget;
  /** What the bag would earn. */
  brandCartLoyalty: Points[];
  totalCartLoyalty?: number;
  /** As last known, also after a restart: the bag then stands before the wishlist has come. */
  hasWishlist: boolean;
  cartPinCode: number | string;
  recentAndTopPickPlacement: AemComponentMap;
};

const initialState: CartState = {
  isLoading: true,
  cartData: [],
  completeCartData: {},
  mainCartData: [],
  mainCompleteCartData: {},
  offered: [],
  couponData: {},
  employeeCouponDetail: {},
  topPicks: {},
  topSellers: {},
  recentlyViewed: {},
  brandCartLoyalty: [],
  totalCartLoyalty: undefined,
  hasWishlist: false,
  cartPinCode: 0,
  recentAndTopPickPlacement: {},
};
const set = setter<CartState>();

/** A refusal says nothing about the bag, unless it says that the bag is empty. */
export const tellsTheBag = ({ success, msg }: CartResponse) =>
  success || parseErrorMsg(msg) === AppConstants.EMPTY_CART;

type Answer = PayloadAction<{ data: CartResponse }>;

const without = (rows: readonly CartItem[], others: readonly CartItem[]) =>
  rows.filter((row) => !others.some((other) => other.id_cart_product === row.id_cart_product));

export const CartSlice = createFeatureSlice({
  storeKey: "CartReducers",
  initialState,
  ofCustomer: true,
  reducers: {
    setCartData: (state, { payload }: Answer) => {
      state.completeCartData = payload.data;
      if (tellsTheBag(payload.data)) state.cartData = payload.data.results ?? [];
    },
    setMainCartData: (state, { payload }: Answer) => {
      state.mainCompleteCartData = payload.data;
      if (!tellsTheBag(payload.data)) return;
      state.mainCartData = payload.data.results ?? [];
      state.offered = without(state.offered, state.mainCartData[0]?.products ?? []);
    },
    clearMainCartData: (state) => {
      state.mainCompleteCartData = {};
      state.mainCartData = [];
      state.cartPinCode = 0;
    },
    clearCartData: (state) => {
      state.cartData = [];
    },
    offerRow: (state, { payload }: PayloadAction<CartItem>) => {
      state.offered = [...without(state.offered, [payload]), payload];
    },
    withdrawRow: (state, { payload }: PayloadAction<CartItem>) => {
      state.offered = without(state.offered, [payload]);
    },
    setCouponData: set("couponData"),
    setEmployeeCouponDetail: set("employeeCouponDetail"),
    setTopPicks: set("topPicks"),
    setTopSellers: set("topSellers"),
    setRecentlyViewed: set("recentlyViewed"),
    setHasWishlist: set("hasWishlist"),
    setCartPinCode: set("cartPinCode"),
    setRecentAndTopPickPlacement: set("recentAndTopPickPlacement"),
    setProductLoyalty: (
      state,
      { payload }: PayloadAction<{ brandPoints?: Points[]; totalpoints?: number | string }>,
    ) => {
      state.brandCartLoyalty = payload.brandPoints ?? [];
      state.totalCartLoyalty = Number(payload.totalpoints) || 0;
    },
  },
});

export const {
  setCartData,
  setMainCartData,
  clearMainCartData,
  clearCartData,
  offerRow,
  withdrawRow,
  setCouponData,
  setEmployeeCouponDetail,
  setTopPicks,
  setTopSellers,
  setRecentlyViewed,
  setHasWishlist,
  setCartPinCode,
  setRecentAndTopPickPlacement,
  setProductLoyalty,
} = CartSlice.actions;
