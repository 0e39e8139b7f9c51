/*
 * Holds the names of the app's screens in two maps, one for the main stack and one for the bottom
 * tabs, and merges them with other fixed names into ROUTE_NAMES. The types and lists at the end
 * are derived from the two maps alone, so a route added to a map joins its union and its list by
 * itself. The parameter types in params.ts are keyed by these same strings: a route without a row
 * there takes an optional, untyped record. This rests on "as const", without which the values
 * would widen to string and could no longer serve as keys.
 */
import { GAME_DOMAIN } from "../config/hosts";

/** The screens of the main stack. */
const STACK_ROUTES = {
  // Shell
  SPLASH: "splash",
  MENU: "MenuNavigators",
  HOME: "HomeScreen",
  ZNR_DOWNTIME: "ZNRDownTimeScreen",
  ERROR_BOUNDARY_FALLBACK: "ErrorBoundaryFallBack",
  ALL_NAVIGATION: "ALlNavigationScreen",

  // Landing and campaign pages
  BLP: "blp_screen",
  CLP: "clp_screen",
  CLP_L2: "clp_l2_screen",
  COLLECTION_LANDING: "CollectionLandingHome",
  WEDDING: "wedding_screen",
  SALE_LANDING: "sale_landing_screen",
  MICROSITE: "microsite",
  LOOKBOOK_CAMPAIGN: "lookBookCampaign",
  CAMPAIGN_KIDS: "CampaignKids",
  CAMPAIGN_FESTIVAL: "CampaignFestival",
  CAMPAIGN_OTHER: "CampaignOther",
  TRIBE_COLLECTION: "Tribecollection",
  LOOK_BOOK_GALLERY: "LookBookGalleryScreen",
  LOOK_BOOK_SCREEN: "LookBookScreen",
  BW_LANDING_SCREEN: "BWLandingScreen",
  GRIW_AIR: "GRAirScreen",
  WORLD_CUP_NQ_LANDING_SCREEN: "WorldCupNqLandingScreen",
  WORLD_CUP_NQ_GAME_SCREEN: "WorldCupNqGameScreen",
  BN_STYLE_SNIPPET_STACK: " STYLE STORIES_",

  // Products and lists
  SEARCH: "search_screen",
  PLP: "plp_screen",
  RECOMMENDATION_PLP: "recommendations_plp_screen",
  PDP: "pdp_screen",
  PDP_MEDIA_GALLERY: "PDPMediaGallery",
  RATINGS_LIST: "pdp_ratings_screen",

  // Bag, checkout and payment
  CART_SCREEN: "CartScreen",
  CHECKOUT: "CheckoutScreen",
  THANKS: "Thankyou",
  PAYMENT_POLLING_PAGE: "PaymentPollingPage",

  // Orders
  MY_ORDER: "MyOrdersScreen",
  MY_ORDER_DETAIL: "MyOrderDetailScreen",
  MY_ORDER_CANCEL: "CancelOrderScreen",
  MY_ORDER_RETURN: "ReturnOrderScreen",
  MY_ORDER_EXCHANGE: "ExchangeOrderScreen",
  MY_ORDER_EXCHANGE_SUCCESS: "ExchangeOrderSuccessScreen",
  MY_ORDER_TRACKING: "OrderTrackingScreen",

  // Account
  MY_ACCOUNT: "MyAccountScreen",
  MY_ACCOUNT_EDIT: "MyAccountEditScreen",
  MY_ADDRESS: "AddressScreen",
  ADD_ADDRESS: "AddAddressScreen",
  MY_CREDIT: "MyCreditScreen",
  LOYALTY_POINTS: "LoyaltyPointsScreen",
  MY_WISHLIST: "WishlistScreen",
  MY_REVIEWS: "MyReviewsScreen",
  WRITE_REVIEW: "WriteReviewScreen",
  SHOP_PREFERENCES: "ShopPreferencesScreen",
  REFER_FRIEND: "ReferFriendScreen",
  SETTINGS: "SettingsScreen",
  SAVED_CARDS: "SavedCardScreen",
  ADD_CARD: "AddCardScreen",
  EMAIL_VERIFICATION_PAGE: "verifyemail",

  // Help, policies and stores
  FAQ: "FAQScreen",
  FAQ_Detail: "FAQDetailScreen",
  CONTACT_US: "ContactUsScreen",
  ABOUT_US: "AboutUsScreen",
  PRIVACY_POLICY: "PrivacyPolicyScreen",
  PROMOTION_POLICY: "PromotionPolicyScreen",
  TERMS_AND_CONDITION: "TermsAndConditionScreen",
  COUPON_TERMS_AND_CONDITION: "CouponTermsAndConditionScreen",
  RETURN_CANCEL_POLICY: "ReturnCancelPolicyScreen",
  SHIPPING_POLICY: "ShippingPolicyScreen",
  CAMPAIGN_POLICY: "CampaignPolicyScreen",
  EXCHANGE_POLICY: "ExchangePolicyScreen",
  BLOGS_SCREEN: "BlogsScreen",
  NEAREST_STORE: "FindNearestStoreScreen",
  STORE_DETAILS: "StoreLocationDetails",
  PAGE_NOT_FOUND: "404",

  // Customisation and monogram
  CUSTOMIZATION_LANDING_SCREEN: "CustomizationLandingScreen",
  CS_LANDING_SCREEN: "CSLandingScreen",
  CS_MAIN_PAGE: "CustomMainPage",
  CS_COLOR_PAGE: "CSColorPage",
  CS_IMAGE_ZOOM: "CSImageZoom",
  BN_CUSTOM_MAIN_PAGE: "BNCustomMainPage",
  MONOGRAM_LANDING_PAGE: "MonogramLandingPage",
  MONOGRAM_PDP: "monogram_pdp_screen",
  MONOGRAM_PDP_MEDIA_GALLERY: "MonogramPDPMediaGallery",
  MONOGRAM_RATINGS_LIST: "monogram_pdp_ratings_screen",
  MONOGRAM_UI_SCREEN: "MonogramUI",
  EDIT_MONOGRAM: "EditMonogramScreen",
  PREVIEW_IMAGE_SCREEN: "PreviewImageScreen",
  PREVIEW_SCREEN_UI: "PreviewScreenUi",
} as const;

/** The bottom tabs; the fourth is the brand's own. */
const TAB_ROUTES = {
  TAB_HOME: "HOME",
  TAB_CATEGORY: "CATEGORY",
  TAB_BRANDS: "MORE BRANDS",
  BN_STYLE_SNIPPET: " STYLE STORIES",
  KLV_SPOTLIGHT: "SPOTLIGHT",
  TAB_EXPLORE: "EXPLORE",
  BLOGS: "BLOGS",
  TAB_PROFILE: "PROFILE",
} as const;

/**
 * The entries added here are not routes: they stay out of the unions and lists below, so ParamsOf
 * rejects "sale" from PLP_SALE. TypeScript looks at the string, though, not at the key:
 * MICROSITE_PAGE passes as a route because its value "microsite" is also that of MICROSITE. Such
 * repeats are harmless between a route and a kind of page, but two routes with one string would
 * share a row of parameters. A key repeated in this object would silently replace the one spread
 * in before it. Spaces and underscores count too: the two style stories names differ only by the
 * last character.
 */
export const ROUTE_NAMES = {
  ...STACK_ROUTES,
  ...TAB_ROUTES,

  // Names that only analytics and parameters use
  LOOKBOOK: "LOOKBOOK",
  CATEGORY_LANDING: "CategoryLanding",
  LOGIN_DEMO: "LoginDemo",
  RATING_MODAL: "RatingModal",
  SPOTLIGHT_SCREEN: "spotlightScreen",
  MONOGRAM_PLP: "monogram_plp_screen",
  TERMS_AND_CONDITION_MEMBERSHIP: "TermsAndConditionMembershipScreen",

  // Modes of the product list (parameter `pageName`)
  PLP_NEW_ARRIVALS: "new-arrivals",
  PLP_PREDEFINE: "plp_predefine",
  PLP_SALE: "sale",
  PLP_STYLE_UP: "styleup",
  PLP_ALL: "allproducts",
  PLP_CLP: "plp_clp",

  // Paths of links
  PRIVACY: "/privacy-policy",
  LINK_SALE: "/c/sale",
  LINK_NEW_ARRIVALS: "/c/new-arrivals",
  QUORREL_URLS: [`https://${GAME_DOMAIN}/`, `${GAME_DOMAIN}/`],
  BOLLYWOOD_WEDDING_PATH: "/bollywood-wedding",
  AIR_PATH: "/air",
  STYLE_SNIPPETS_PATH: "/style-snippets",
  KELVO_SPOTLIGHT_PATH: "/kelvo-spotlight",
  PG_NT_FND_PATHS: ["/shop/", "/shop", "/c/", "/c"],
  HALVIK_PATHS: ["/halvik-league/", "/halvik-league"],
  HALVIK_WIN_BIG_PATH: "/halvik-league/win-big",
  TERMS_AND_CONDITION_PATH: "/terms-and-conditions",
  STORE_PATH: "/store",
  CONTACT_US_PATH: "/contactus",
  BN_CUST_WMEN_JNS_PATH: "/customization/women-jeans",
  CUST_MAIN_PATH: "/customization",
  CUST_MEN_SHIRTS_PATH: "/customization/men-shirts",
  VERIFY_EMAIL_PATH: "/verifyemail",
  COMMON_CONTENT_PATH: "/commoncontent/",

  // Kinds of page that a link can name
  HOME_PAGE: "homepage",
  MICROSITE_PAGE: "microsite",
  INTIMATES_AIR_PAGE: "intimates_air",
  BLOG_PAGE: "blog",
  KIDS_CAMPAIGN_PAGE: "campaignKids",
  TRIBE_CAMPAIGN_PAGE: "campaignTribe",
  FLEX_CAMPAIGN_PAGE: "campaignFlex",
  OTHER_CAMPAIGN_PAGE: "campaignOther",
  LOOKBOOK_PAGE: "lookbook",
  PDP_PAGE: "pdp",
  PLP_PAGE: "plp",
  CLP_PAGE: "clp",
  BLP_PAGE: "blp",
  RECOM_PAGE: "recommendations",
  SALE_LANDING_PAGE: "sale-landing",
  STYLE_UP_PAGE: "styleup",
  STORE_LOCATOR_PAGE: "storelocator",
  SEARCH_PAGE: "search",
  CHECKOUT_PAGE: "checkout",
  CART_PAGE: "cart",
  ORDER_PAGE: "orders",
  ABOUT_US_PAGE: "aboutus",
  MY_ACCOUNT_PAGE: "myaccount",
  CONTACT_US_PAGE: "contactus",
  WISHLIST_PAGE: "whishlist",
  MONOGRAM_PAGE: "monogram",
  BUYNOW_PAGE: "buynow",
} as const;

/**
 * The union of the values, not of the keys: "splash" belongs to it, "SPLASH" does not. Renaming a
 * key leaves it as it is, while changing a string changes the route itself.
 */
export type StackRouteName = (typeof STACK_ROUTES)[keyof typeof STACK_ROUTES];
/**
 * Joined with the stack's union, this makes up RouteName. Mind the likeness of names: "HOME" is
 * the value of TAB_HOME, whereas the key HOME belongs to the stack and stands for "HomeScreen".
 */
export type TabRouteName = (typeof TAB_ROUTES)[keyof typeof TAB_ROUTES];

/**
 * Built once when the module loads, in the order in which the map is written, so it starts with
 * "splash". It can tell at run time whether a string names a stack screen, which the type can't,
 * as types are gone by then.
 */
export const STACK_ROUTE_NAMES: readonly StackRouteName[] = Object.values(STACK_ROUTES);
/**
 * Contains every tab of the map, those of single brands included, so a position in it is the place
 * in the map and not a place in the tab bar.
 */
export const TAB_ROUTE_NAMES: readonly TabRouteName[] = Object.values(TAB_ROUTES);

/** The routes on which the chat's button floats. */
export const chatBotScreenNames: readonly string[] = [ROUTE_NAMES.CONTACT_US];
