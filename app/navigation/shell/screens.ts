/*
 * Maps route names to the components that the navigator shows, in one table for the stack and one
 * for the tabs. The satisfies clause requires an entry for every stack route except SPLASH and
 * MENU, so a new route without a screen fails to compile; the tab table has no such check. Each
 * onDemand call runs once, when this module loads, and returns one lasting component. Called
 * during a render, it would return a new component each time, and React would remount the screen
 * and lose its state. HomeScreen and ErrorBoundaryFallback are imported directly, so showing them
 * never waits for a download.
 */
import type { ComponentType } from "react";
import { HomeScreen } from "../../screens/home/HomeScreen";
import { ROUTE_NAMES, type StackRouteName } from "../routes";
import { ErrorBoundaryFallback } from "./ErrorBoundaryFallback";
import { onDemand } from "./onDemand";

/**
 * One component for the eight information and policy routes below. They share a single late part,
 * and as the component is the same for all of them, it can tell the routes apart only by what it
 * is given when it is shown, such as the screen props that onDemand passes through. The import
 * stands inside a function, so nothing is requested until one of these routes is rendered. The
 * path has to stay a literal for the bundler to find the module, and the second argument must be
 * the name of one of its exports, which the type of onDemand checks.
 */
const InformationScreen = onDemand(
  () => import("../../screens/help/InformationScreen"),
  "InformationScreen",
);

/**
 * Where each screen is: the module, and the name of its component. A screen's code is loaded when it first opens,
 * except that of the home page, with which the app starts.
 * The shell's own two, which every start needs, stand in the navigator.
 */
// biome-ignore format: one line a screen
export const SCREENS = {
  [ROUTE_NAMES.ZNR_DOWNTIME]: onDemand(() => import("../../screens/home/ZNRDowntime"), "ZNRDowntime"),
  [ROUTE_NAMES.HOME]: HomeScreen,
  [ROUTE_NAMES.SEARCH]: onDemand(() => import("../../screens/search/SearchScreen"), "SearchScreen"),
  [ROUTE_NAMES.PDP]: onDemand(() => import("../../screens/productPage/ProductDetailScreen"), "ProductDetailScreen"),
  [ROUTE_NAMES.BLP]: onDemand(() => import("../../screens/brandLanding/BLPScreen"), "BLPScreen"),
  [ROUTE_NAMES.WEDDING]: onDemand(() => import("../../screens/wedding/WeddingScreen"), "WeddingScreen"),
  [ROUTE_NAMES.CLP]: onDemand(() => import("../../screens/categoryLanding/CategoryLandingScreen"), "CategoryLandingScreen"),
  [ROUTE_NAMES.COLLECTION_LANDING]: onDemand(() => import("../../screens/microsites/CollectionLandingHome"), "CollectionLandingHome"),
  [ROUTE_NAMES.SALE_LANDING]: onDemand(() => import("../../screens/microsites/SaleLandingScreen"), "SaleLandingScreen"),
  [ROUTE_NAMES.PLP]: onDemand(() => import("../../screens/productList/ProductListingScreen"), "ProductListingScreen"),
  [ROUTE_NAMES.RECOMMENDATION_PLP]: onDemand(() => import("../../screens/productList/RecommendationsPLP"), "RecommendationsPLP"),
  [ROUTE_NAMES.LOOK_BOOK_GALLERY]: onDemand(() => import("../../screens/lookbook/LookBookGalleryScreen"), "LookBookGalleryScreen"),
  [ROUTE_NAMES.LOOK_BOOK_SCREEN]: onDemand(() => import("../../screens/lookbook/LookBookScreen"), "LookBookScreen"),
  [ROUTE_NAMES.RATINGS_LIST]: onDemand(() => import("../../screens/productPage/PDPRatingsScreen"), "PDPRatingsScreen"),
  [ROUTE_NAMES.MY_ACCOUNT]: onDemand(() => import("../../screens/account/AccountScreen"), "AccountScreen"),
  [ROUTE_NAMES.MY_ACCOUNT_EDIT]: onDemand(() => import("../../screens/account/AccountEditScreen"), "AccountEditScreen"),
  [ROUTE_NAMES.MY_ORDER]: onDemand(() => import("../../screens/orders/MyOrdersScreen"), "MyOrdersScreen"),
  [ROUTE_NAMES.MY_ORDER_DETAIL]: onDemand(() => import("../../screens/orders/MyOrderDetailScreen"), "MyOrderDetailScreen"),
  [ROUTE_NAMES.MY_ORDER_CANCEL]: onDemand(() => import("../../screens/orders/CancelOrderScreen"), "CancelOrderScreen"),
  [ROUTE_NAMES.MY_ORDER_RETURN]: onDemand(() => import("../../screens/orders/ReturnOrderScreen"), "ReturnOrderScreen"),
  [ROUTE_NAMES.MY_ORDER_EXCHANGE]: onDemand(() => import("../../screens/orders/ExchangeOrderScreen"), "ExchangeOrderScreen"),
  [ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS]: onDemand(() => import("../../screens/orders/ExchangeOrderSuccess"), "ExchangeOrderSuccess"),
  [ROUTE_NAMES.MY_ORDER_TRACKING]: onDemand(() => import("../../screens/orders/OrderTrackingScreen"), "OrderTrackingScreen"),
  [ROUTE_NAMES.MY_REVIEWS]: onDemand(() => import("../../screens/reviews/MyReviewsScreen"), "MyReviewsScreen"),
  [ROUTE_NAMES.WRITE_REVIEW]: onDemand(() => import("../../screens/reviews/WriteReviewScreen"), "WriteReviewScreen"),
  [ROUTE_NAMES.MY_ADDRESS]: onDemand(() => import("../../screens/location/AddressScreen"), "AddressScreen"),
  [ROUTE_NAMES.ADD_ADDRESS]: onDemand(() => import("../../screens/location/AddAddressScreen"), "AddAddressScreen"),
  [ROUTE_NAMES.CART_SCREEN]: onDemand(() => import("../../screens/bag/CartScreen"), "CartScreen"),
  [ROUTE_NAMES.MY_CREDIT]: onDemand(() => import("../../screens/account/CreditScreen"), "CreditScreen"),
  [ROUTE_NAMES.LOYALTY_POINTS]: onDemand(() => import("../../screens/account/LoyaltyPointsScreen"), "LoyaltyPointsScreen"),
  [ROUTE_NAMES.MY_WISHLIST]: onDemand(() => import("../../screens/wishlist/WishlistScreen"), "WishlistScreen"),
  [ROUTE_NAMES.SHOP_PREFERENCES]: onDemand(() => import("../../screens/preferences/ShopPreferencesScreen"), "ShopPreferencesScreen"),
  [ROUTE_NAMES.REFER_FRIEND]: onDemand(() => import("../../screens/account/ReferFriendScreen"), "ReferFriendScreen"),
  [ROUTE_NAMES.SETTINGS]: onDemand(() => import("../../screens/account/SettingsScreen"), "SettingsScreen"),
  [ROUTE_NAMES.SAVED_CARDS]: onDemand(() => import("../../screens/account/SavedCardsScreen"), "SavedCardsScreen"),
  [ROUTE_NAMES.ADD_CARD]: onDemand(() => import("../../screens/account/AddCardScreen"), "AddCardScreen"),
  [ROUTE_NAMES.FAQ]: onDemand(() => import("../../screens/help/FAQScreen"), "FAQScreen"),
  [ROUTE_NAMES.FAQ_Detail]: onDemand(() => import("../../screens/help/FAQDetailScreen"), "FAQDetailScreen"),
  [ROUTE_NAMES.CONTACT_US]: onDemand(() => import("../../screens/help/ContactUsScreen"), "ContactUsScreen"),
  [ROUTE_NAMES.ABOUT_US]: InformationScreen,
  [ROUTE_NAMES.PRIVACY_POLICY]: InformationScreen,
  [ROUTE_NAMES.PROMOTION_POLICY]: InformationScreen,
  [ROUTE_NAMES.TERMS_AND_CONDITION]: InformationScreen,
  [ROUTE_NAMES.COUPON_TERMS_AND_CONDITION]: onDemand(() => import("../../screens/help/CouponTermsAndConditionScreen"), "CouponTermsAndConditionScreen"),
  [ROUTE_NAMES.RETURN_CANCEL_POLICY]: InformationScreen,
  [ROUTE_NAMES.SHIPPING_POLICY]: InformationScreen,
  [ROUTE_NAMES.CAMPAIGN_POLICY]: InformationScreen,
  [ROUTE_NAMES.EXCHANGE_POLICY]: InformationScreen,
  [ROUTE_NAMES.ALL_NAVIGATION]: onDemand(() => import("./DemoScreen"), "DemoScreen"),
  [ROUTE_NAMES.LOOKBOOK_CAMPAIGN]: onDemand(() => import("../../screens/campaigns/CampaignScreens"), "LookBookCampaignScreen"),
  [ROUTE_NAMES.CAMPAIGN_FESTIVAL]: onDemand(() => import("../../screens/campaigns/CampaignScreens"), "CampaignFestivalScreen"),
  [ROUTE_NAMES.CAMPAIGN_KIDS]: onDemand(() => import("../../screens/campaigns/CampaignScreens"), "CampaignKidsScreen"),
  [ROUTE_NAMES.CAMPAIGN_OTHER]: onDemand(() => import("../../screens/campaigns/CampaignScreens"), "CampaignOtherScreen"),
  [ROUTE_NAMES.TRIBE_COLLECTION]: onDemand(() => import("../../screens/campaigns/CampaignScreens"), "TribeCollectionScreen"),
  [ROUTE_NAMES.CHECKOUT]: onDemand(() => import("../../screens/checkout/CheckoutScreen"), "CheckoutScreen"),
  [ROUTE_NAMES.BLOGS_SCREEN]: onDemand(() => import("../../screens/help/BlogsScreen"), "BlogsScreen"),
  [ROUTE_NAMES.CLP_L2]: onDemand(() => import("../../screens/productList/CLPL2Screen"), "CLPL2Screen"),
  [ROUTE_NAMES.THANKS]: onDemand(() => import("../../screens/orderPlaced/Thankyou"), "Thankyou"),
  [ROUTE_NAMES.NEAREST_STORE]: onDemand(() => import("../../screens/location/FindMyNearestStore"), "FindMyNearestStore"),
  [ROUTE_NAMES.STORE_DETAILS]: onDemand(() => import("../../screens/location/StoreLocationDetails"), "StoreLocationDetails"),
  [ROUTE_NAMES.PAGE_NOT_FOUND]: onDemand(() => import("../../screens/pageNotFound/PageNotFoundScreen"), "PageNotFoundScreen"),
  [ROUTE_NAMES.PDP_MEDIA_GALLERY]: onDemand(() => import("../../screens/productPage/PDPMediaGallery"), "PDPMediaGallery"),
  [ROUTE_NAMES.CS_LANDING_SCREEN]: onDemand(() => import("../../screens/customisation/CSLandingScreen"), "CSLandingScreen"),
  [ROUTE_NAMES.BW_LANDING_SCREEN]: onDemand(() => import("../../screens/wedding/BWLandingScreen"), "BWLandingScreen"),
  [ROUTE_NAMES.CS_COLOR_PAGE]: onDemand(() => import("../../screens/customisation/shirt/CSColorSelect"), "CSColorSelect"),
  [ROUTE_NAMES.CS_MAIN_PAGE]: onDemand(() => import("../../screens/customisation/CSMainPage"), "CSMainPage"),
  [ROUTE_NAMES.CS_IMAGE_ZOOM]: onDemand(() => import("../../screens/customisation/CSImageZoom"), "CSImageZoom"),
  [ROUTE_NAMES.CUSTOMIZATION_LANDING_SCREEN]: onDemand(() => import("../../screens/customisation/CSLandingScreen"), "CustomizationLandingScreen"),
  [ROUTE_NAMES.MONOGRAM_LANDING_PAGE]: onDemand(() => import("../../screens/monogram/MonogramLp"), "MonogramLp"),
  [ROUTE_NAMES.MONOGRAM_PDP]: onDemand(() => import("../../screens/monogram/MonogramProductDetailScreen"), "MonogramProductDetailScreen"),
  [ROUTE_NAMES.MONOGRAM_RATINGS_LIST]: onDemand(() => import("../../screens/productPage/PDPRatingsScreen"), "PDPRatingsScreen"),
  [ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY]: onDemand(() => import("../../screens/productPage/PDPMediaGallery"), "PDPMediaGallery"),
  [ROUTE_NAMES.MONOGRAM_UI_SCREEN]: onDemand(() => import("../../screens/monogram/MonogramUI"), "MonogramUI"),
  [ROUTE_NAMES.EDIT_MONOGRAM]: onDemand(() => import("../../screens/monogram/EditMonogramScreen"), "EditMonogramScreen"),
  [ROUTE_NAMES.PREVIEW_IMAGE_SCREEN]: onDemand(() => import("../../screens/monogram/preview/PreviewImage"), "PreviewImageScreen"),
  [ROUTE_NAMES.PREVIEW_SCREEN_UI]: onDemand(() => import("../../screens/monogram/PreviewScreenUI"), "PreviewScreenUI"),
  [ROUTE_NAMES.BN_CUSTOM_MAIN_PAGE]: onDemand(() => import("../../screens/customisation/BNCustomMainPage"), "BNCustomMainPage"),
  [ROUTE_NAMES.PAYMENT_POLLING_PAGE]: onDemand(() => import("../../screens/payment/PaymentPollingPage"), "PaymentPollingPage"),
  [ROUTE_NAMES.EMAIL_VERIFICATION_PAGE]: onDemand(() => import("../../screens/login/EmailVerification"), "EmailVerification"),
  [ROUTE_NAMES.GRIW_AIR]: onDemand(() => import("../../screens/air/GRAirScreen"), "GRAirScreen"),
  [ROUTE_NAMES.WORLD_CUP_NQ_GAME_SCREEN]: onDemand(() => import("../../screens/cricket/WorldCupNqGameScreen"), "WorldCupNqGameScreen"),
  [ROUTE_NAMES.WORLD_CUP_NQ_LANDING_SCREEN]: onDemand(() => import("../../screens/cricket/WorldCupNqLandingScreen"), "WorldCupNqLandingScreen"),
  [ROUTE_NAMES.MICROSITE]: onDemand(() => import("../../screens/microsites/MicrositeScreen"), "MicrositeScreen"),
  [ROUTE_NAMES.BN_STYLE_SNIPPET_STACK]: onDemand(() => import("../../screens/reels/BnMiniVideo"), "BnMiniVideo"),
  [ROUTE_NAMES.ERROR_BOUNDARY_FALLBACK]: ErrorBoundaryFallback,
} satisfies Record<
  Exclude<StackRouteName, typeof ROUTE_NAMES.SPLASH | typeof ROUTE_NAMES.MENU>,
  ComponentType<never>
>;

/** The tabs that can't be opened as a full screen as well. */
// biome-ignore format: one line a screen
export const TAB_SCREENS = {
  [ROUTE_NAMES.TAB_CATEGORY]: onDemand(() => import("./tabs/category/CategoryScreen"), "CategoryScreen"),
  [ROUTE_NAMES.TAB_EXPLORE]: onDemand(() => import("./tabs/ExploreHomeScreen"), "ExploreHomeScreen"),
  [ROUTE_NAMES.TAB_PROFILE]: onDemand(() => import("./tabs/MyProfileTabScreen"), "MyProfileTabScreen"),
};
