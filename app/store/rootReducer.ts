import { combineReducers } from "@reduxjs/toolkit";
import { AfSlice } from "../analytics/attributionSlice";
import { CmsPageSlice } from "../cms/page/cmsPageSlice";
import { ConfigSlice } from "../config/configSlice";
import { AccountDetailsSlice } from "../screens/account/accountDetailsSlice";
import { AddressSlice } from "../screens/account/addressSlice";
import { AppReviewSlice } from "../screens/account/appReviewSlice";
import { CreditSlice } from "../screens/account/creditSlice";
import { LoyaltySlice } from "../screens/account/loyaltySlice";
import { ManageAddressSlice } from "../screens/account/manageAddressSlice";
import { PaymentCardSlice } from "../screens/account/paymentCardSlice";
import { ProfileSlice } from "../screens/account/profileSlice";
import { UserReviewDetailSlice, UserReviewSlice } from "../screens/account/reviewSlices";
import { CartActionsSlice } from "../screens/bag/cartActionsSlice";
import { CartSlice } from "../screens/bag/cartSlice";
import { BNCustom, CS } from "../screens/customisation/state/configuratorSlices";
import { GameInfoSlice } from "../screens/home/gameInfoSlice";
import { HomeSlice } from "../screens/home/homeSlice";
import { PromostripSlice } from "../screens/home/promoSlice";
import { HyperlocalSlice } from "../screens/location/hyperlocalSlice";
import { LocationModalSlice } from "../screens/location/locationModalSlice";
import { CollectionLandingSlice } from "../screens/microsites/collectionLandingSlice";
import { MonogramSlice } from "../screens/monogram/state/monogramSlice";
import { orderReducerGroup } from "../screens/orders/state/orderSlices";
import { PaymentSlice } from "../screens/payment/paymentSlice";
import { AttemptSlice } from "../screens/payment/state/attemptSlice";
import { PurchaseSlice } from "../screens/payment/state/purchaseSlice";
import { UserPreferencesSlice } from "../screens/preferences/state/userPreferencesSlice";
import { PDPSlice } from "../screens/productPage/pdpSlice";
import { PrimeAiSlice } from "../screens/productPage/primeAiSlice";
import { TrendingDataSlice } from "../screens/search/trendingSlice";
import { ProductWishlistSlice } from "../screens/wishlist/productWishlistSlice";
import { UserWishlistSlice } from "../screens/wishlist/userWishlistSlice";
import { stateRestored } from "./actions";
import { BrandSlice } from "./brandSlice";
import { CoreSlice } from "./coreSlice";
import { CoreUserSlice } from "./coreUserSlice";
import { ExploreMenuSlice } from "./exploreMenuSlice";
import { LoaderSlice } from "./loaderSlice";
import { LoginSlice } from "./loginSlice";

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

export type StoreKey = keyof typeof slices;

const combined = combineReducers(slices);

export const rootReducer: typeof combined = (state, action) =>
  combined(state && stateRestored.match(action) ? { ...state, ...action.payload } : state, action);
