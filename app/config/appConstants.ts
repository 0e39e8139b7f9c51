import { IMAGE_CDN, MAKER_DOMAIN, MAPS_SERVICE, webRoot } from "./hosts";
import { SETTINGS } from "./settings";

const BN_BLOG = `${webRoot("bn")}blog/`;
const DV_BLOG = `${webRoot("dv")}blog/`;
const GR_BLOG = `${webRoot("gr")}blog/`;
const TLM_BLOG = `${webRoot("tlm")}blog/`;
const QL_BLOG = `${webRoot("ql")}blogs`;

const DEFAULT_GEO_LOCATION = 343;
const ICONS = `${IMAGE_CDN}img/app/brands/mallora/Icons/`;
const IS_IOS = process.env.EXPO_OS === "ios";

/** Fixed values that belong to no single brand. */
export const AppConstants = {
  // The stored state: its key and its slices
  REDUX_PERSIST_KEY: `rootPersist11${SETTINGS.buildMode}`,
  CORE_REDUCER: "CoreReducers",
  CORE_USER_REDUCER: "CoreUserReducer",
  HYPERLOCAL_REDUCER: "hyperlocalReducer",
  AfSlice: "AfSlice",
  CART_REDUCER: "CartReducers",
  HOME_REDUCER: "HomeReducers",
  RATING_REDUCER: "AppRatingReducer",
  HYPERLOCAL_STORE_KEY: "STORE_LOCATION_DETAILS",

  SHOW_APPLE_LOGIN: IS_IOS,
  SHOW_DELETE_ACCOUNT: IS_IOS,
  /** The version of the request format. */
  APP_VERSION: 1.2,

  // Layout
  /** Seconds. */
  BANNER_AUTOPLAY_TIMEOUT: 5,
  PRODUCT_NAME_MAX_LINES: 3,
  /** Heights as multiples of the width. */
  PRODUCT_IMAGE_SCALE: 1.5,
  TLM_HOME_HERO_BANNER_SCALE: 1.75,
  TLM_HOME_HERO_BANNER_SCALE_1: 1.763,
  GR_HOME_HERO_BANNER_SCALE: 1.72,
  IMAGE_WIDTH: 198,
  /** An arrow that points up, and one that points down. */
  TWO_SEVENTY_DEGREE: "270deg",
  NINETY_DEGREE: "90deg",

  // Pages of the web shops
  BN_BLOG,
  DV_BLOG,
  GR_BLOG,
  TLM_BLOG,
  QL_BLOG,
  BLOG_URL: {
    bn: BN_BLOG,
    dv: DV_BLOG,
    gr: GR_BLOG,
    tlm: TLM_BLOG,
    ql: QL_BLOG,
    nq: `${webRoot("nq")}blog/`,
  },
  /** Where an order survey leads when it is done. */
  WEB_URLS: [
    webRoot("bn"),
    webRoot("dv"),
    webRoot("gr"),
    webRoot("tlm"),
    webRoot("nq"),
    webRoot("klv"),
    `https://profile.${MAKER_DOMAIN}/orders`,
  ],

  // Words of the CMS, the menus and the product lists
  SHOW: "show",
  TOP: "top",
  BOTTOM: "bottom",
  OVERLAY: "overlay",
  CAROUSEL: "carousel",
  TITLE_BLOG: "BLOG",
  GIFT_CARD: "GIFT CARDS",
  NAME: "name",
  SHOP_BY_AGE: "shop by age",
  SIGN_UP_LINK: "/signup",
  MEN: "MEN ",
  POPULAR_ASC: "popular:asc",
  FOOTWEAR: "footwear",
  PNG: ".png",
  PATTERN_BG: "pattern_bg.png",

  // Names of widgets in analytics
  HERO_BANNER: "hero banner",
  FLASH_BANNER: "flash banner",
  SHOP_THE_LOOK_BANNER: "shop the look",
  DISCOVER_BANNER: "discover banner",
  CHILD_CONTAINER_BANNER: "child container banner",

  // Queries of the map service; the value follows, then "&key="
  PLACE_ELEVATION: `${MAPS_SERVICE}/maps/api/elevation/json?locations=`,
  PLACE_AUTOCOMPLETE: `${MAPS_SERVICE}/maps/api/place/autocomplete/json?components=country:in&input=`,
  PLACES_URL: `${MAPS_SERVICE}/maps/api/geocode/json?address=`,
  PLACES_ID: `${MAPS_SERVICE}/maps/api/place/details/json?place_id=`,

  // What requests carry while the real value is missing
  DEFAULT_FCM_TOKEN: "111",
  DEFAULT_DEVICE_TOKEN: "123",
  DEFAULT_GEO_LOCATION,
  DEFAULT_GEO_LOCATION_DATA: { latitude: DEFAULT_GEO_LOCATION, longitude: DEFAULT_GEO_LOCATION },
  DEFAULT_REGION_ID: "UL",
  DEFAULT_ADDRESS_DATA: {
    post_code: "560001",
    address: "Banglore, Karnataka 560001, India",
    latitude: 15.3173,
    longitude: 75.7139,
    placeId: "ZqSRBRukgR9BhtdPTtUiGSZnMg9",
    regionId: "KA",
  },

  // Pictures
  HAPPY_SMILEY: `${ICONS}happy_primeai.png?auto=format`,
  SAD_SMILEY: `${ICONS}sad_primeai.png?auto=format`,
  PRIME_AI_BLACK_TAPE: `${ICONS}black_tape_icon.png?auto=format`,
  CRICKET_BREAKER_IMAGE: `${IMAGE_CDN}img/app/brands/mallora/NQ_Cricket/breaker.png?w=1163&h=40&resMode=sharp`,
  BG_IMAGE: `${IMAGE_CDN}img/app/brands/mallora/background.png`,

  // Texts
  FIND_MY_FIT: "FIND MY FIT",
  EDIT: "EDIT",
  SHIPPING_ARRIVES: "Shipping, arrives by",
  TO: "to",
  ORIGINAL_PAYMENT_SOURCE: "Original payment source",
  CREDITS: "Credits",
  OK: "Ok",
  CANCEL_S: "Cancel",
  UPDATE_AVAILABLE: "Update Available",
  UPDATE_NOW: "Update Now",
  UPDATE_NEEDED: "Update Needed",
  UNDER_MAINTANENCE: "Maintenance Mode",
  /** The brand's title stands after the first part, the referral code after the second. */
  REFER_EARN_TEXT_PART_1: "Level up your wardrobe with ",
  REFER_EARN_TEXT_PART_2:
    "! They've got everything you need from trendy basics to statement pieces. Plus, use my code ",
  REFER_EARN_TEXT_PART_3:
    " for a cool Rs. 500 off your first order! No hidden fees, just pure fashion goodness.",

  // Codes and words of the services
  BUY_NOW: "buyNow",
  HARDWARE_BACK_PRESS: "hardwareBackPress",
  FILLED: "filled",
  CART_SUMMARY: "cartSummary",
  CANCEL: "CANCEL",
  CANCEL_AMOUNT: "{CANCELLED_AMOUNT}",
  PAYMENT_FAILED: "payment failed",
  CAL_ERROR: "ERROR_IN_RECALCULATEVOUCHERS",
  EMPTY_CART: "EMPTY_CART",
  REMOTE: "remote",
  TRUE: "true",
  THIRTY_FIVE: 35,
  /** Bytes; larger pictures aren't taken. */
  CONTACT_US_MAX_FILE_SIZE: 2000000,
  MONTH_YEAR: "yyyy-MM-DD",
  YEAR: "years",
  /** Shops whose filters offer no "Select All". */
  CRO_BRANDS: [2, 16],

  APPSFLYER_KEY: SETTINGS.attributionKey,
  MQ_User_AppGroupIdentifier: "group.app.mqShareUserIdentity",
} as const;
