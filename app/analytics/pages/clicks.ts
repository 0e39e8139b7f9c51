/*
 * Turns presses in the app into Adobe reports: CMS banners and widgets, wishlist and bag changes,
 * product lists, the start of a payment and the outcome of an order. The product and bag functions
 * choose a page and channel, build a context with an events text and a products text, and hand it
 * to buttonClick, which passes it on to trackAction. CMS presses, pop-ups and payments call
 * trackAction directly with link fields of their own, while the outcome of an order goes out as a
 * page load through adobeLoadCommon. Nothing is remembered between calls.
 */
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import type { Fields } from "../../platform/sdks/interfaces";
import { toIndianCurrency } from "../../utils/catalogue/prices";
import { getProductSubBrand } from "../../utils/catalogue/subBrand";
import { isSameId, toId } from "../../utils/ids";
import type { Item, Size } from "../item";
import {
  createProductData,
  getCurrentPage,
  linesData,
  productClickDetail,
  report,
  trackAction,
} from "./core";
import { adobeLoadCommon } from "./loads";
import { ADOBE_LINK_NAME, ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME, EVENT_NAME } from "./vocabulary";

const { EVENTS_AMP, PRODUCTS_AMP } = EVENT_NAME;
const PAGE = ADOBE_PAGE_NAME;
const LINK = ADOBE_LINK_NAME;

type Route = { name: string };

/**
 * Makes a reporter for one operation name, so buttonClick and adobeClickSubmitReview send the same
 * fields and differ only in that name.
 */
const click = (operation: string) =>
  report(operation, (linkName: string, linkPageName: string, channel: string, context?: Fields) =>
    trackAction(linkName, {
      page: linkPageName,
      channel,
      context,
      // Evaluated once the common fields are known, so these two names win over common fields of
      // the same name.
      last: () => ({ linkName, linkPageName }),
    }),
  );
export const buttonClick = click("buttonClick");
export const adobeClickSubmitReview = click("adobeClickSubmitReview");

// Presses on what the CMS placed

const NA = "NA";
type CmsPress = {
  linkName: string;
  channel: string;
  ctxData?: Fields;
  bannerName?: string;
  widgetName?: string;
  ctaName?: string;
  ctaPosition?: string | number;
  subBrand?: string;
  /** The campaign; left out, it is made of the names. */
  icid?: string;
};
type Names = Required<Pick<CmsPress, "bannerName" | "widgetName" | "ctaName">>;

/** `own`: the two parts of the campaign that banners and widgets fill differently. */
const cmsPress = (
  press: CmsPress,
  linkPageName: string,
  own: (names: Names) => [afterBanner: string, beforeSubBrand: string],
) => {
  // The defaults replace only undefined. An empty text is kept and leaves an empty part in the
  // campaign.
  const { linkName, channel, ctxData, icid, ctaPosition = NA, subBrand = NA } = press;
  const { bannerName = NA, widgetName = NA, ctaName = NA } = press;
  const [second, last] = own({ bannerName, widgetName, ctaName });
  // The order is fixed and each missing name keeps its place as NA, so a part can be found by its
  // position.
  const campaign = [bannerName, second, ctaName, ctaPosition, last, subBrand];
  return trackAction(linkName, {
    page: linkPageName,
    channel,
    context: ctxData,
    isBanner: true,
    // The part in front comes from the common fields, which exist only after trackAction has
    // gathered them; that is why the campaign is joined here. A given icid is sent as it is,
    // without lower-casing.
    last: (common) => ({
      linkName,
      linkPageName,
      icid: icid || [common.icid, ...campaign].join("|").toLowerCase(),
    }),
  });
};

/**
 * The place after the banner stays NA, and the widget name moves before the sub-brand, but only if
 * a banner is named. Banner "Sale", widget "Top", CTA "Shop" at position 2 without a sub-brand
 * gives the common icid followed by "|sale|na|shop|2|top|na".
 */
export const bannerClick = report("bannerClick", (press: CmsPress & { linkPageName: string }) =>
  cmsPress(press, press.linkPageName, ({ bannerName, widgetName }) => [
    NA,
    bannerName === NA ? NA : widgetName,
  ]),
);

/**
 * The widget name follows the banner here, and the part before the sub-brand repeats the banner
 * or, without one, the CTA. Widget "Grid" with CTA "View" alone gives "|na|grid|view|na|view|na"
 * after the common icid.
 */
export const widgetBannerClick = report(
  "widgetBannerClick",
  (press: CmsPress & { pageName: string }) =>
    cmsPress(press, press.pageName, ({ bannerName, widgetName, ctaName }) => [
      widgetName,
      bannerName === NA ? ctaName : bannerName,
    ]),
);

export const adobeClickPopUp = report(
  "adobeClickPopUp",
  (
    linkPageName: string,
    parentPage: string,
    channel: string,
    context: Fields | undefined,
    linkName: string,
  ) =>
    trackAction(linkName, {
      channel,
      context,
      // No page is handed to trackAction for a pop-up, so its own page and the one beneath it are
      // set here.
      last: () => ({ linkPageName, parentPage, linkName }),
    }),
);

// Products and bag

export const adobeClickWishlist = report(
  "adobeClickWishlist",
  (isAdded: boolean, product: Item, route: Route, linkName?: string) => {
    const { pageName, channel } = getCurrentPage(route.name);
    // Used when the caller gives no link name or an empty one. The event still follows isAdded,
    // whatever the link is called.
    const usual = isAdded ? LINK.ADD_TO_WISHLIST : LINK.REMOVE_FROM_WISHLIST;
    return buttonClick(linkName || usual, pageName, channel, {
      [EVENTS_AMP]: isAdded ? EVENT_NAME.EVENT_4 : EVENT_NAME.EVENT_5,
      [PRODUCTS_AMP]: createProductData(product),
    });
  },
);

/**
 * The size goes into the products text, where its price is preferred to the product's own. Fields
 * in `more` come last and can replace the events and products.
 */
export const adobeClickAddCart = report(
  "adobeClickAddCart",
  (isBuyNow: boolean, size: Size | null | undefined, product: Item, more?: Fields) =>
    buttonClick(isBuyNow ? LINK.BUY_NOW : LINK.ADD_TO_BAG, PAGE.PDP, ADOBE_PAGE_CHANNEL.PRODUCT, {
      [EVENTS_AMP]: EVENT_NAME.EVENT_ADD_BAG,
      [PRODUCTS_AMP]: createProductData(product, undefined, size),
      ...more,
    }),
);

/**
 * A line that moves to the wishlist sends nothing from here, so that move is not counted as a
 * removal.
 */
export const abobeClickDeleteCart = report(
  "abobeClickDeleteCart",
  (isMovedToWishlist: boolean, line: Item) =>
    isMovedToWishlist
      ? undefined
      : buttonClick(LINK.PRODUCT_REMOVED, PAGE.CART_PAGE, ADOBE_PAGE_CHANNEL.CART, {
          [EVENTS_AMP]: EVENT_NAME.EVENT_DELETE_PRODUCT,
          [PRODUCTS_AMP]: linesData([line], "CART_PAGE"),
        }),
);

/**
 * The bag is given as the parent page and the link page is NA. The products are joined with ", "
 * here, whereas linesData joins with a plain comma by default.
 */
export const abobeClickUnavailable = report("abobeClickUnavailable", (lines: readonly Item[]) =>
  buttonClick(LINK.UNAVIALABLE_ITEMS, NA, ADOBE_PAGE_CHANNEL.CART, {
    pageType: LINK.SHOPPING_PAGE,
    parentPage: PAGE.CART_PAGE,
    [EVENTS_AMP]: EVENT_NAME.EVENT_UNAVAILABLE_PRODUCTS,
    [PRODUCTS_AMP]: linesData(lines, "CART_PAGE", ", "),
  }),
);

/** `placement`: where the product stood. */
export const adobeClickProduct = report(
  "adobeClickProduct",
  (product: Item, routeName: string, placement: string, index?: number, more?: Fields) => {
    const { pageName, channel } = getCurrentPage(routeName);
    return buttonClick(LINK.PRODUCT_CLICK, pageName, channel, {
      pfm: placement,
      ...more,
      [PRODUCTS_AMP]: productClickDetail(product, index),
    });
  },
);

/**
 * Shared by the product press and the try-on press. Search hits get a fixed page and channel and
 * need no route; other lists look theirs up by route name.
 */
function listClick(
  linkName: string,
  hit: Item,
  index: number,
  source: string,
  routeName?: string,
  more?: Fields,
) {
  const fromSearch = source === "search";
  const { pageName, channel } = fromSearch
    ? { pageName: PAGE.SEARCH_LISTING_PAGE, channel: ADOBE_PAGE_CHANNEL.SEARCH }
    : getCurrentPage(routeName);
  // A missing quantity counts as 1 and so as available; 0 and "0" both mean out of stock.
  const stockStatus = Number(hit.Quantity ?? 1) === 0 ? "out of stock" : "available";
  // Search sends the position and stock as plain fields, with the index unchanged. Other lists
  // send the products text, in which createProductData adds one to the index. `more` is spread
  // last and can replace any of these.
  return buttonClick(linkName, pageName, channel, {
    pfm: "plp",
    productId: hit.ProductID,
    productCategory: hit.DefaultCategoryName,
    productName: hit.Name,
    ...(fromSearch
      ? { productPosition: index, stockStatus }
      : { [PRODUCTS_AMP]: productClickDetail(hit, index) }),
    subBrand: getProductSubBrand(hit) ?? "na",
    ...more,
  });
}

export const adobeClickPlp = report(
  "adobeClickPlp",
  (hit: Item, index: number, source: string, routeName: string) =>
    listClick(LINK.PRODUCT_CLICK, hit, index, source, routeName),
);

/** The try-on button of a product in a list. */
export const adobeClickPLPVTR = report(
  "adobeClickPLPVTR",
  (hit: Item, index: number, source: string, route: Route) =>
    listClick(LINK.TRY_NOW, hit, index, source, route.name, { tryNow: LINK.TRY_NOW }),
);

// Payment and orders

type ItemDiscount = {
  couponFlag?: unknown;
  specific_coupon_id?: unknown;
  a_shopid?: unknown;
  value_tax_incl?: unknown;
};
type Coupon = { specific_coupon_id?: unknown; coupon_code?: unknown };
type BagDiscount = Coupon & { offer_name?: string; actual_discount?: unknown };
type Bag = {
  products?: readonly Item[] | null;
  finalcartvalue?: unknown;
  totaldiscount?: unknown;
  itemizeddiscounts?: readonly ItemDiscount[] | null;
  cartDiscounts?: readonly Coupon[] | null;
  discounts?: readonly BagDiscount[] | null;
};

/**
 * The flag may be a number or a text, so 1 and "1" both count. A missing bag or list gives an
 * empty array.
 */
const ofCoupons = (bag?: Bag) =>
  (bag?.itemizeddiscounts ?? []).filter(({ couponFlag }) => Number(couponFlag) === 1);

/** Each coupon with the brand that it was for. */
const couponDetails = (bag: Bag | undefined, coupons: readonly Coupon[] | null | undefined) =>
  ofCoupons(bag)
    .map(({ specific_coupon_id, a_shopid }) => {
      // The itemized discount holds only the coupon's id, so its code is looked up in the list
      // that the caller passes. An unknown coupon or brand leaves its side of the dash empty, as
      // in "SAVE10-".
      const coupon = coupons?.find((other) =>
        isSameId(other.specific_coupon_id, specific_coupon_id),
      );
      const brand = BrandConstants.BRAND_ID_MAPPING[toId(a_shopid)];
      return `${coupon?.coupon_code ?? ""}-${brand ?? ""}`;
    })
    .join("|");

export const adobeClickPaymentInitiate = report(
  "adobeClickPaymentInitiate",
  (linkName: string, cart: Bag | undefined, routeName: string, isBuyNow?: boolean) => {
    const { pageName, channel } = getCurrentPage(routeName);
    const { PRODUCT, CHECKOUT } = ADOBE_PAGE_CHANNEL;
    // A payment started from a product page is counted under the checkout channel. The number of
    // products is appended directly to the event text, 0 when there is no cart. getCurrentPage
    // gives an empty page name for unknown routes, hence the `||` fallback for pageType.
    return trackAction(linkName, {
      channel: channel === PRODUCT ? CHECKOUT : channel,
      context: {
        linkName,
        [EVENTS_AMP]: `${EVENT_NAME.EVENT_CHECKOUT_INITIATED}${cart?.products?.length ?? 0}`,
        [PRODUCTS_AMP]: linesData(cart?.products, "CHECKOUT_PAGE"),
        pageType: isBuyNow ? PAGE.QUICK_CHECKOUT_PAGE : pageName || PAGE.CHECKOUT_PAGE,
        linkPageName: isBuyNow ? PAGE.QUICK_CHECKOUT_PAGE : PAGE.CHECKOUT_PAYMENT_METHOD,
        ...(cart?.itemizeddiscounts?.length && {
          couponDetails: couponDetails(cart, cart.cartDiscounts),
        }),
      },
    });
  },
);

type CartAnswer = {
  results?: readonly Bag[] | null;
  discountDetails?: { coupons?: readonly { amount_tax_incl?: unknown }[] | null } | null;
  appliedEGV?: readonly { redeemAmount?: unknown }[] | null;
};
type OrderResult = {
  productDetails?: readonly Item[] | null;
  order?: { total_paid?: unknown; total_discounts?: unknown; id_order?: unknown } | null;
};

/**
 * Cuts the fraction off each amount before adding, and counts what is no number as 0: "99.9", 10.5
 * and null give 99 + 10 + 0 = 109. The sum can therefore be lower than the truncated total.
 */
const wholeSum = (amounts: readonly unknown[] = []) =>
  amounts.reduce<number>((sum, amount) => sum + (Math.trunc(Number(amount)) || 0), 0);

/** What was paid in one of the shop's own ways; undefined when none of it was used. */
function paidBy(name: string, discounts: readonly BagDiscount[]) {
  const used = discounts.filter(({ offer_name }) => offer_name?.includes(name));
  const sum = used.reduce((total, { actual_discount }) => total + Number(actual_discount), 0);
  // The number of matching entries decides, not the sum, so entries that add up to 0 still give a
  // formatted amount.
  return used.length > 0 ? toIndianCurrency(sum) : undefined;
}

/** How an order ended: as the page load of its confirmation or failure. */
export const adobeOrderResponse = report(
  "adobeOrderResponse",
  (
    orderNumber: unknown,
    cart: CartAnswer,
    page: string,
    _bagCount?: unknown,
    paymentMethod?: string,
    { order, productDetails }: OrderResult = {},
  ) => {
    const bag = cart.results?.[0];
    const discounts = bag?.discounts ?? [];
    // The order's own figures come before those of the bag. `??` keeps a total of 0, which would
    // otherwise be replaced by the bag's value.
    const amount = order?.total_paid ?? bag?.finalcartvalue ?? 0;
    const discount = order?.total_discounts ?? bag?.totaldiscount ?? 0;
    const lines = productDetails ?? bag?.products ?? [];
    // `||` lets an empty or zero order number fall back to the order's id. " AB12 " becomes
    // "ab12".
    const orderID = String(orderNumber || order?.id_order || "")
      .trim()
      .toLowerCase();
    // A failed order uses other event names, so it is not counted as a purchase. For a successful
    // order "ab12" of 1499 with discount 200 and two lines, the text starts
    // "purchase,event33=1499:ab12,event34=200,event43=0,event44=2".
    const [paid, discounted, counted] =
      page === PAGE.ORDER_FAILURE_PAGE
        ? ["event56,event57", "event64", "event65"]
        : ["purchase,event33", "event34", "event43=0,event44"];
    // Prefers the coupon amounts of the discount details; when they add up to 0, the itemized
    // discounts with a coupon flag are summed instead. Without discounts this is false, and the
    // spread below then adds no field, just as for a sum of 0.
    const totalCouponAmount =
      discounts.length > 0 &&
      (wholeSum(cart.discountDetails?.coupons?.map(({ amount_tax_incl }) => amount_tax_incl)) ||
        wholeSum(ofCoupons(bag).map(({ value_tax_incl }) => value_tax_incl)));
    const totalLoyaltyAmount = paidBy(UIStrings.LOYALITY_DISCOUNT, discounts);
    const totalCreditAmount = paidBy(UIStrings.CREDITS, discounts);
    return adobeLoadCommon(page, ADOBE_PAGE_CHANNEL.TRANSACTION, {
      orderID,
      [EVENTS_AMP]:
        `${paid}=${amount}:${orderID},${discounted}=${discount},${counted}=${lines.length}` +
        ",event13,event14,event15,event61",
      finalAmount: amount,
      [PRODUCTS_AMP]: linesData(lines, "CHECKOUT_PAGE"),
      couponDetails: discounts.length > 0 ? couponDetails(bag, discounts) : "",
      ...(totalCouponAmount && { totalCouponAmount }),
      ...(totalLoyaltyAmount && { totalLoyaltyAmount }),
      ...(totalCreditAmount && { totalCreditAmount }),
      totalVoucherAmount: wholeSum(cart.appliedEGV?.map(({ redeemAmount }) => redeemAmount)),
      paymentMethod: paymentMethod ?? "",
    });
  },
);
