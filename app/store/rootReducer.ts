/*
 * Joins the reducers of the features into the one reducer of the store, and lets a saved state be
 * put back in bulk. combineReducers builds the state from the slices table and StoreKey takes its
 * names from there too, so an entry added to the table reaches both. rootReducer stands in front
 * of the combined reducer: it lays the payload of stateRestored over the present state, then
 * passes the action on to the slices.
 */
import { combineReducers } from "@reduxjs/toolkit";
import { AfSlice } from "../analytics/attributionSlice";
import { CmsPageSlice } from "../cms/state/cmsPageSlice";
import { ConfigSlice } from "../config/configSlice";
import { AccountDetailsSlice } from "../screens/account/state/accountDetailsSlice";
import { AppReviewSlice } from "../screens/account/state/appReviewSlice";
import { CreditSlice } from "../screens/account/state/creditSlice";
import { LoyaltySlice } from "../screens/account/state/loyaltySlice";
import { PaymentCardSlice } from "../screens/account/state/paymentCardSlice";
import { ProfileSlice } from "../screens/account/state/profileSlice";
import { CartActionsSlice } from "../screens/bag/state/cartActionsSlice";
import { CartSlice } from "../screens/bag/state/cartSlice";
import { BNCustom, CS } from "../screens/customisation/state/configuratorSlices";
import { GameInfoSlice } from "../screens/home/state/gameInfoSlice";
import { HomeSlice } from "../screens/home/state/homeSlice";
import { PromostripSlice } from "../screens/home/state/promoSlice";
import { AddressSlice } from "../screens/location/state/addressSlice";
import { HyperlocalSlice } from "../screens/location/state/hyperlocalSlice";
import { LocationModalSlice } from "../screens/location/state/locationModalSlice";
import { ManageAddressSlice } from "../screens/location/state/manageAddressSlice";
import { CollectionLandingSlice } from "../screens/microsites/state/collectionLandingSlice";
import { MonogramSlice } from "../screens/monogram/state/monogramSlice";
import { orderReducerGroup } from "../screens/orders/state/orderSlices";
import { AttemptSlice } from "../screens/payment/state/attemptSlice";
import { PaymentSlice } from "../screens/payment/state/paymentSlice";
import { PurchaseSlice } from "../screens/payment/state/purchaseSlice";
import { UserPreferencesSlice } from "../screens/preferences/state/userPreferencesSlice";
import { PDPSlice } from "../screens/productPage/state/pdpSlice";
import { PrimeAiSlice } from "../screens/productPage/state/primeAiSlice";
import { UserReviewDetailSlice, UserReviewSlice } from "../screens/reviews/state/reviewSlices";
import { TrendingDataSlice } from "../screens/search/state/trendingSlice";
import { ProductWishlistSlice } from "../screens/wishlist/state/productWishlistSlice";
import { UserWishlistSlice } from "../screens/wishlist/state/userWishlistSlice";
import { stateRestored } from "./actions";
import { BrandSlice } from "./brand/brandSlice";
import { ExploreMenuSlice } from "./brand/exploreMenuSlice";
import { LoaderSlice } from "./requests/loaderSlice";
import { CoreSlice } from "./session/coreSlice";
import { CoreUserSlice } from "./signIn/coreUserSlice";
import { LoginSlice } from "./signIn/loginSlice";

/** The one table of store keys. Accessors and persistence take their keys from it. */
const slices = {
  ConfigReducer: ConfigSlice.reducer,
  BrandReducer: BrandSlice.reducer,
  CoreReducers: CoreSlice.reducer,
  CoreUserReducer: CoreUserSlice.reducer,
  PDPReducers: PDPSlice.reducer,
  CSReducer: CS.reducer,
  BNCustomReducer: BNCustom.reducer,
  MonogramReducer: MonogramSlice.reducer,
  PrimeAiReducer: PrimeAiSlice.reducer,
  ProductWishlistReducer: ProductWishlistSlice.reducer,
  UserWishlistReducer: UserWishlistSlice.reducer,
  LoginReducer: LoginSlice.reducer,
  ExploreMenuReducer: ExploreMenuSlice.reducer,
  RootLoaderState: LoaderSlice.reducer,
  ProfileReducer: ProfileSlice.reducer,
  AccountDetailsReducer: AccountDetailsSlice.reducer,
  AddressReducer: AddressSlice.reducer,
  UserCreditReducer: CreditSlice.reducer,
  UserLoyaltyReducer: LoyaltySlice.reducer,
  PaymentCardReducer: PaymentCardSlice.reducer,
  UserReviewReducer: UserReviewSlice.reducer,
  UserReviewDetailReducer: UserReviewDetailSlice.reducer,
  UserPreferencesReduceer: UserPreferencesSlice.reducer,
  ManageAddressReducer: ManageAddressSlice.reducer,
  AppRatingReducer: AppReviewSlice.reducer,
  AfSlice: AfSlice.reducer,
  CartReducers: CartSlice.reducer,
  CartActionsReducer: CartActionsSlice.reducer,
  PaymentReducer: PaymentSlice.reducer,
  PaymentAttemptReducer: AttemptSlice.reducer,
  PurchaseReducer: PurchaseSlice.reducer,
  ...orderReducerGroup,
  HomeReducers: HomeSlice.reducer,
  CmsPageReducer: CmsPageSlice.reducer,
  PromostripReducer: PromostripSlice.reducer,
  gameInfoReducer: GameInfoSlice.reducer,
  hyperlocalReducer: HyperlocalSlice.reducer,
  LocationModalReducer: LocationModalSlice.reducer,
  CollectionLandingReducers: CollectionLandingSlice.reducer,
  TrendingDataReducer: TrendingDataSlice.reducer,
};

/**
 * Includes the keys spread in from orderReducerGroup. Renaming an entry gives a type error
 * wherever the old name is still used as a StoreKey. CoreSlice, for one, repeats its key
 * "CoreReducers" as storeKey, so the two must change together.
 */
export type StoreKey = keyof typeof slices;

/**
 * Hands each slice only its own part of the state, and returns the same state object when no part
 * changed. The result holds just the keys of the table, so a part restored under a name that is no
 * longer there is dropped.
 */
const combined = combineReducers(slices);

/**
 * The merge is shallow and goes by whole slices: with { A: 1, B: 2 } and a payload of { B: 5 },
 * the slices see { A: 1, B: 5 }. A slice in the payload replaces the present one with all its
 * fields; an absent one keeps its state. The restoring action still runs through combined, so a
 * slice may react to it with its restored values in hand. While state is undefined nothing is
 * merged, and the slices supply their initial states.
 */
export const rootReducer: typeof combined = (state, action) =>
  combined(state && stateRestored.match(action) ? { ...state, ...action.payload } : state, action);
