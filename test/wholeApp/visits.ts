/*
 * Tells how to reach the app's screens and tabs, and which text proves that each was reached. A
 * visit is used in two stages: `start` takes the brand, the customer and `before` to prepare a
 * session, then `open` follows the link or, without one, navigates to the route with the
 * parameters. Many of the expected texts, such as order numbers, depend on what the local back end
 * answers, so its data and these entries have to change together. The test with spoilt answers
 * reuses some of the visits and runs their `before` ahead of its own change.
 */
import type { BrandKey } from "../../app/config/brandKeys";
import { UIStrings } from "../../app/config/uiStrings";
import type { ParamsOf } from "../../app/navigation/params";
import { ROUTE_NAMES, type TabRouteName } from "../../app/navigation/routes";
import type { SCREENS } from "../../app/navigation/shell/screens";
import type { connectBackEnd } from "../backEnd";
import { fillBag } from "../purchase";

/**
 * Derived from the function's result, so `before` and `params` see the same helpers that a test
 * gets from `start`, among them the store and `signIn`.
 */
type App = ReturnType<typeof connectBackEnd>;
/**
 * The table below is mapped over this union and has no optional entries. A screen or tab added to
 * the app therefore fails the type check until it has a visit, and a removed one leaves an entry
 * that no longer fits.
 */
type Route = keyof typeof SCREENS | TabRouteName;

/**
 * The type parameter ties an entry's parameters to its own route: the table fills in `ParamsOf`
 * for each name, so wrong parameters are caught there. Code that handles any route, such as
 * `start` and `open`, uses the default `unknown` and passes them on unread. Everything but the
 * text is optional; an entry with the text alone is a guest of the default brand who goes straight
 * to the route.
 */
export type Visit<Params = unknown> = {
  /** Brenvik, unless another is named. */
  brand?: BrandKey;
  /** The mobile number of who is signed in; without one, a guest. */
  customer?: string;
  /** What has to happen first, such as filling the bag. */
  before?: (app: App) => unknown;
  /** The way there: a link, or else the route itself with these parameters. */
  link?: string;
  /**
   * The function form is called by `open`, after `start` has finished, so it can use what the
   * sign-in or `before` left in the store. It may be asynchronous, since its result is awaited.
   * When a link is given too, the link decides the way and these parameters aren't passed to the
   * route.
   */
  params?: Params | ((app: App) => Params | Promise<Params>);
  /**
   * A text, or a label for screen readers, that proves the arrival: best one that needs the back end's answer. Nothing
   * is laid out or scrolled here, so of a CMS page only the first widgets show.
   */
  text: string | RegExp;
};

/**
 * The same product that `fillBag` puts into the bag for the checkout visit. The product page takes
 * it as `productId`, the list of ratings as `ProductID` inside `pdpData`.
 */
const PRODUCT = 101003;
/**
 * Shaped as the `pdpData` that several monogram screens expect. The product page for monograms
 * takes the same numbers under other names, `productId` and `brandShopId`, and the editor's visit
 * spells the object out because it adds a style code.
 */
const MONOGRAMMED = { ProductID: 190001, ShopID: 2 };
/**
 * The file name repeats what the visit to PREVIEW_SCREEN_UI also passes one by one: product
 * 190001, pattern 4, colour navy, placement 1 and the letters AR. Change them together, or the
 * picture and the parameters describe different monograms.
 */
const PREVIEW = "http://localhost:3000/images/monogram/preview/190001-4-navy-1-AR.webp";
/**
 * Also the number that the back end helper's `signIn` uses by default. Visits with it rely on what
 * belongs to this customer, such as order MQ1070012, the 25 items of the wishlist and the saved
 * card ending in 4242, so another number can't simply take its place.
 */
const CUSTOMER = "9876543210";
/**
 * An order as the thank-you screen receives it, under `data.results`. The sums agree: one piece at
 * 1609 makes a total of 1609, so no discount or delivery charge is implied. The list of product
 * details is empty, while the address carries coordinates. It is exported because the walk to the
 * rating prompt on iOS starts from the same screen with the same order.
 */
export const PLACED = {
  order: { id_order: 1070001, total_paid: 1609 },
  userOrderDetails: [{ shopId: 2, originalPrice: 1609, productQuantity: 1 }],
  productDetails: [],
  address: { firstname: "Asha", latitude: 12.9784, longitude: 77.6408 },
  surveyurl: "https://survey.example/?o=1070001",
};
/**
 * Shared by the visits for a return and for an exchange, which open the same item of order
 * 1070012. The part of `uniqueId` after the hyphen, 1070012001, is the number that the visit to
 * the exchange's success screen passes as `orderItemId`. Cancelling uses another order, 1070014,
 * with an identifier built the same way.
 */
const DELIVERED = { fromScreen: "", fetchData: { OrderId: 1070012, uniqueId: "1-1070012001" } };
/**
 * Signs in for the cart's visit, which has no `before`: the bag has to come from the back end's
 * own data for this number, or no ₹ price would show. The checkout visit goes the other way and
 * fills the bag of the usual customer first.
 */
const WITH_OLD_BAG = "9123456780";

/** How the whole-app test gets to each screen and tab. Each visit has a back end and a session of its own. */
// biome-ignore format: one line a screen
export const VISITS: { [Name in Route]: Visit<ParamsOf<Name>> } = {
  [ROUTE_NAMES.ZNR_DOWNTIME]: { brand: "znr", text: UIStrings.ZNRDown4 },
  [ROUTE_NAMES.HOME]: { text: "Shop blazers" },
  [ROUTE_NAMES.SEARCH]: { text: /trending/i },
  [ROUTE_NAMES.PDP]: { params: { productId: PRODUCT, brandShopId: 2 }, text: "ADD TO BAG" },
  [ROUTE_NAMES.BLP]: { brand: "dv", link: "/b/dravemont", text: "Since 1921" },
  [ROUTE_NAMES.WEDDING]: { brand: "dv", link: "/shop/wedding-store", text: "The wedding store" },
  [ROUTE_NAMES.CLP]: { link: "/shop/men", text: /^Sharp where it counts/ },
  [ROUTE_NAMES.COLLECTION_LANDING]: { link: "/shop/collections", text: "Collections" },
  [ROUTE_NAMES.SALE_LANDING]: { brand: "dv", link: "/m/sale", text: "The private sale" },
  [ROUTE_NAMES.PLP]: { link: "/c/men-shirts", text: /items found/ },
  [ROUTE_NAMES.RECOMMENDATION_PLP]: { params: { title: "For you" }, text: /₹/ },
  [ROUTE_NAMES.LOOK_BOOK_GALLERY]: { link: "/lookbook", text: /^Outfits for nine to five/ },
  [ROUTE_NAMES.LOOK_BOOK_SCREEN]: { link: "/lookbook/view?uid=bn-look-2", text: UIStrings.SIMILAR_PRODUCT },
  [ROUTE_NAMES.RATINGS_LIST]: { params: { pdpData: { ProductID: PRODUCT, ShopID: 2 } }, text: /reviews/i },
  [ROUTE_NAMES.MY_ACCOUNT]: { customer: CUSTOMER, text: "MQ1070012" },
  [ROUTE_NAMES.MY_ACCOUNT_EDIT]: { customer: CUSTOMER, text: "14/08/1992" },
  [ROUTE_NAMES.MY_ORDER]: { customer: CUSTOMER, link: "/orders?orderId=MQ1070012", text: "Your item is on its way" },
  [ROUTE_NAMES.MY_ORDER_DETAIL]: { customer: CUSTOMER, link: "/orders?orderId=MQ1070012&eannumber=8900001010032", text: UIStrings.ITEMS_IN_SHIPPMENT },
  [ROUTE_NAMES.MY_ORDER_CANCEL]: { customer: CUSTOMER, params: { fetchData: { OrderId: 1070014, uniqueId: "1-1070014001" } }, text: UIStrings.DONT_CANCEL },
  [ROUTE_NAMES.MY_ORDER_RETURN]: { customer: CUSTOMER, params: DELIVERED, text: UIStrings.KEEP_ITEM },
  [ROUTE_NAMES.MY_ORDER_EXCHANGE]: { customer: CUSTOMER, params: DELIVERED, text: UIStrings.SIZE_CHART },
  [ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS]: { params: { params: { orderData: { OrderId: 1070012, orderItemId: 1070012001 } } }, text: UIStrings.EXCHANGE_INIATED },
  [ROUTE_NAMES.MY_ORDER_TRACKING]: { params: { title: "Your parcel", url: "https://parcels.example/1" }, text: /Your parcel/i },
  [ROUTE_NAMES.MY_REVIEWS]: { customer: CUSTOMER, text: /^Delivered on/ },
  [ROUTE_NAMES.WRITE_REVIEW]: { customer: CUSTOMER, params: { orderData: { OrderId: 1070001, orderItemId: 1070001001, reviewid: "801" }, isReadOnly: true }, text: "I live in these" },
  [ROUTE_NAMES.MY_ADDRESS]: { customer: CUSTOMER, text: /Ferrow Towers/ },
  [ROUTE_NAMES.ADD_ADDRESS]: { customer: CUSTOMER, params: { isNotShowGoogleMap: true }, text: "PIN Code" },
  [ROUTE_NAMES.CART_SCREEN]: { customer: WITH_OLD_BAG, text: /₹/ },
  [ROUTE_NAMES.MY_CREDIT]: { customer: CUSTOMER, text: "MQ1070014" },
  [ROUTE_NAMES.LOYALTY_POINTS]: { customer: CUSTOMER, text: /MQ1070001/ },
  [ROUTE_NAMES.MY_WISHLIST]: { customer: CUSTOMER, text: /My list \(25 items/ },
  [ROUTE_NAMES.SHOP_PREFERENCES]: { customer: CUSTOMER, text: "T-Shirts" },
  [ROUTE_NAMES.REFER_FRIEND]: { text: UIStrings.REFER_FRIEND },
  [ROUTE_NAMES.SETTINGS]: { text: UIStrings.DONT_MISS },
  [ROUTE_NAMES.SAVED_CARDS]: { customer: CUSTOMER, text: /4242$/ },
  [ROUTE_NAMES.ADD_CARD]: { text: UIStrings.WE_ACCEPT },
  [ROUTE_NAMES.FAQ]: { text: "Popular questions" },
  [ROUTE_NAMES.FAQ_Detail]: { params: { paramKey: "How can I pay?" }, text: /^By UPI/ },
  [ROUTE_NAMES.CONTACT_US]: { link: "/contactus", text: "CHAT WITH US" },
  [ROUTE_NAMES.ABOUT_US]: { text: "Norquay" },
  [ROUTE_NAMES.PRIVACY_POLICY]: { link: "/privacy-policy", text: "Your rights" },
  [ROUTE_NAMES.PROMOTION_POLICY]: { text: "Sales and deals" },
  [ROUTE_NAMES.TERMS_AND_CONDITION]: { params: { grievanceVisibility: true }, text: /Ms A. Sample/ },
  [ROUTE_NAMES.COUPON_TERMS_AND_CONDITION]: { params: { promoCode: "BNSAVE10", brand: "bn", shopId: 2 }, text: /₹1,999/ },
  [ROUTE_NAMES.RETURN_CANCEL_POLICY]: { text: "Refunds" },
  [ROUTE_NAMES.SHIPPING_POLICY]: { text: "Free across India" },
  [ROUTE_NAMES.CAMPAIGN_POLICY]: { link: "/terms-and-conditions/refer-earn", text: /new to Brenvik/ },
  [ROUTE_NAMES.EXCHANGE_POLICY]: { link: "/commoncontent/exchange-policy", text: "Another size" },
  [ROUTE_NAMES.ALL_NAVIGATION]: { text: /^Version/ },
  [ROUTE_NAMES.LOOKBOOK_CAMPAIGN]: { brand: "dv", link: "/campaign/flex", text: "The best man" },
  [ROUTE_NAMES.CAMPAIGN_FESTIVAL]: { text: "The season of lights" },
  [ROUTE_NAMES.CAMPAIGN_KIDS]: { link: "/campaign/kids", text: "Playful designs" },
  [ROUTE_NAMES.CAMPAIGN_OTHER]: { link: "/campaign/monsoon", text: "Layers" },
  [ROUTE_NAMES.TRIBE_COLLECTION]: { link: "/campaign/tribe", text: "Commuters" },
  [ROUTE_NAMES.CHECKOUT]: { customer: CUSTOMER, before: () => fillBag(), text: /HDFC Bank credit card/ },
  [ROUTE_NAMES.BLOGS_SCREEN]: { text: UIStrings.BLOGS },
  [ROUTE_NAMES.CLP_L2]: { brand: "nq", link: "/shop/men-shirts", text: /items found/ },
  [ROUTE_NAMES.THANKS]: { customer: CUSTOMER, params: { data: { results: PLACED } }, text: UIStrings.FREE_ALTERATIONS },
  [ROUTE_NAMES.NEAREST_STORE]: { link: "/storelocator", text: "Need a hand?" },
  [ROUTE_NAMES.STORE_DETAILS]: { params: { item: { storeId: 1, store_name: "Brenvik Indiranagar" } }, text: "Brenvik Indiranagar" },
  [ROUTE_NAMES.PAGE_NOT_FOUND]: { link: "/c", text: "Try these instead" },
  [ROUTE_NAMES.PDP_MEDIA_GALLERY]: { params: { reviewImages: [{ url: "https://photos.example/1.jpg" }], index: 0 }, text: "Close" },
  [ROUTE_NAMES.CS_LANDING_SCREEN]: { link: "/customization", text: "Design your shirt" },
  [ROUTE_NAMES.BW_LANDING_SCREEN]: { brand: "nq", link: "/bollywood-wedding", text: "The big fat wedding" },
  [ROUTE_NAMES.CS_COLOR_PAGE]: { text: "SELECT COLOUR" },
  [ROUTE_NAMES.CS_MAIN_PAGE]: { brand: "gr", link: "/customization/men-shirts", text: "Mid blue" },
  [ROUTE_NAMES.CS_IMAGE_ZOOM]: { params: { index: 0, totalData: [{ key: "Sky", value: "Sky" }], topTitle: "SELECT COLOUR", buttonName: "ADD COLOUR" }, text: "Sky" },
  [ROUTE_NAMES.CUSTOMIZATION_LANDING_SCREEN]: { text: "CustomizationLpScreen" },
  [ROUTE_NAMES.MONOGRAM_LANDING_PAGE]: { link: "/monogram", text: "Put your name to it" },
  [ROUTE_NAMES.MONOGRAM_PDP]: { params: { productId: 190001, brandShopId: 2 }, text: "FREE INTRODUCTORY OFFER" },
  [ROUTE_NAMES.MONOGRAM_RATINGS_LIST]: { params: { pdpData: MONOGRAMMED }, text: UIStrings.RATING_AND_REVIEW },
  [ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY]: { params: { previewImage: PREVIEW }, text: "Close" },
  [ROUTE_NAMES.MONOGRAM_UI_SCREEN]: { params: { pdpData: { ProductID: 190001, ShopID: 2, StyleCode: "BN190001-WHI" } }, text: "Your monogram" },
  [ROUTE_NAMES.EDIT_MONOGRAM]: { params: { data: { id_product: 190001, id_product_attribute: 1, id_shop: 2, monogram_initials: "AR" } }, text: "Initials : AR" },
  [ROUTE_NAMES.PREVIEW_IMAGE_SCREEN]: { params: { pdpData: MONOGRAMMED, previewImageOutputData: PREVIEW }, text: "Your monogram" },
  [ROUTE_NAMES.PREVIEW_SCREEN_UI]: { params: { pdpData: MONOGRAMMED, previewImageOutputData: PREVIEW, txtString: "AR", pattern: 4, color: "navy", placement: "1", monogramStyle: "Embroidery" }, text: "EDIT MONOGRAM" },
  [ROUTE_NAMES.BN_CUSTOM_MAIN_PAGE]: { link: "/customization/women-jeans", text: "Light Wash" },
  [ROUTE_NAMES.PAYMENT_POLLING_PAGE]: { customer: CUSTOMER, params: { orderId: 1070001 }, text: UIStrings.ORDER_BEING_PROCESS },
  [ROUTE_NAMES.EMAIL_VERIFICATION_PAGE]: { params: { code: "outdated" }, text: UIStrings.VERIFY_EMAIL_FAILED },
  [ROUTE_NAMES.GRIW_AIR]: { brand: "gr", link: "/intimates/air", text: /^Our lightest knit/ },
  [ROUTE_NAMES.WORLD_CUP_NQ_GAME_SCREEN]: { brand: "nq", customer: CUSTOMER, link: "/halvik-league/win-big", text: "st" },
  [ROUTE_NAMES.WORLD_CUP_NQ_LANDING_SCREEN]: { brand: "nq", link: "/halvik-league", text: /^Polos for the morning session/ },
  [ROUTE_NAMES.MICROSITE]: { link: "/sale/festive", text: "The festive sale" },
  [ROUTE_NAMES.BN_STYLE_SNIPPET_STACK]: { link: "/style-snippets?id=22001", text: "After six" },
  [ROUTE_NAMES.ERROR_BOUNDARY_FALLBACK]: { text: "UH-OH" },

  [ROUTE_NAMES.TAB_HOME]: { brand: "gr", text: "Shop suits" },
  [ROUTE_NAMES.TAB_CATEGORY]: { text: "Women" },
  [ROUTE_NAMES.TAB_BRANDS]: { text: "Norquay" },
  [ROUTE_NAMES.BN_STYLE_SNIPPET]: { text: "Monday, sorted" },
  [ROUTE_NAMES.KLV_SPOTLIGHT]: { brand: "klv", text: "All hands on deck" },
  [ROUTE_NAMES.TAB_EXPLORE]: { brand: "znr", text: UIStrings.EXP_NEW_ARRIVALS },
  [ROUTE_NAMES.BLOGS]: { brand: "nq", text: UIStrings.BLOGS },
  [ROUTE_NAMES.TAB_PROFILE]: { customer: CUSTOMER, text: /Asha/ },
};
