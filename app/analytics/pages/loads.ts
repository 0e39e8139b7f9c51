/*
 * Builds the page-view reports of the shop's screens and sends them through trackState. Each
 * exported sender is wrapped by report under its own name, and works out a page, a channel and a
 * context from what the screen passes in. Where a field depends on values gathered for all pages,
 * or has to win over them, it comes from the last callback. The checkout pages share checkoutPage
 * instead, which puts everything into the context, and the cart goes out through adobeLoadCommon.
 */
import type { Fields } from "../../platform/sdks/interfaces";
import { brandConfigData } from "../../utils/brands";
import type { Item } from "../item";
import {
  campaignFields,
  commonPincodeTrack,
  createProductData,
  getCurrentPage,
  type LinkParams,
  linesData,
  report,
  trackState,
} from "./core";
import {
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  ADOBE_STRING_CONSTANTS,
  EVENT_NAME,
} from "./vocabulary";

const { EVENTS_AMP, PRODUCTS_AMP } = EVENT_NAME;
const PAGE = ADOBE_PAGE_NAME;

/**
 * A function rather than a constant, so that the pincode is looked up anew for each report and
 * follows a change of location.
 */
const pincode = () => ({ pincode: commonPincodeTrack() });

/** A screen shows. */
export const adobeLoadCommon = report(
  "adobeLoadCommon",
  (page: string, channel: string, context: Fields = {}) =>
    trackState(page, {
      page,
      channel,
      context,
      // A pageType gathered before this step is kept; the page name stands in when it is missing
      // or empty, because of the || operator.
      last: ({ pageType }) => ({ pageName: page, pageType: pageType || page, ...pincode() }),
    }),
);

export const adobeLoadPopUp = report(
  "adobeLoadPopUp",
  (popUp: string, parentPage: string, channel: string, context: Fields = {}) =>
    trackState(popUp, {
      page: parentPage,
      channel,
      context,
      // The report is named after the pop-up, while the page handed to trackState is the one
      // beneath it. pageName therefore has to be set to the pop-up here.
      last: () => ({ pageName: popUp, parentPage, ...pincode() }),
    }),
);

export const adobeLoadCouponPromotion = report(
  "adobeLoadCouponPromotion",
  (routeName: string | undefined) => {
    // The route of the screen below decides the parent and the channel: "CartScreen" gives the
    // parent "cart page" and the type "shopping page - cart". A route without a page gives empty
    // strings, not undefined.
    const { pageName: parentPage, channel } = getCurrentPage(routeName);
    return trackState(PAGE.COUPONS_PROMOTION, {
      page: parentPage,
      channel,
      last: () => ({
        pageName: PAGE.COUPONS_PROMOTION,
        parentPage,
        pageType: `shopping page - ${channel}`,
        ...pincode(),
      }),
    });
  },
);

/** `isIntermediate`: the short page of a product that was scanned in a store. */
export const adobeLoadPdp = report(
  "adobeLoadPdp",
  (product: Item, linkParams?: LinkParams | "", isIntermediate?: boolean) => {
    const page = isIntermediate ? PAGE.INTERMEDIATE : PAGE.PDP;
    // Products come with either spelling of the shop's id. The second is read only when the first
    // is null or undefined, so a ShopID of 0 is kept.
    const shop = (product.ShopID ?? product.id_shop) as number | string | undefined;
    const { brandTitle } = brandConfigData(shop);
    const { AVAILABLE, UNAVAILABLE } = ADOBE_STRING_CONSTANTS;
    // The report keeps the name of the product page even for the intermediate one; only page,
    // channel, pageName and pageType tell the two apart.
    return trackState(PAGE.PDP, {
      page,
      channel: isIntermediate ? ADOBE_PAGE_CHANNEL.INTERMEDIATE : ADOBE_PAGE_CHANNEL.PRODUCT,
      context: {
        [EVENTS_AMP]: EVENT_NAME.PROD_VIEW,
        [PRODUCTS_AMP]: createProductData(product),
        ...campaignFields(linkParams),
      },
      // The brand of the product's own shop wins over the common one, since a product can belong
      // to another brand than the selected app. With the app on "bn", a product of shop 3 reports
      // "Dravemont". A size chart counts for 1, "1" or true, as the value goes through Number.
      last: (common) => {
        const brand = brandTitle ?? common.brand;
        return {
          pageName: page,
          brand,
          sizeChartAvailability: Number(product.hasSizeChart) === 1 ? AVAILABLE : UNAVAILABLE,
          pageType: isIntermediate ? ADOBE_PAGE_CHANNEL.INTERMEDIATE : `${brand}-${PAGE.PDP}`,
          ...pincode(),
        };
      },
    });
  },
);

/** A page on the way from the bag to the order. */
const checkoutPage = (page: string, context: Fields, commonPage = page) =>
  trackState(page, {
    page: commonPage,
    channel: ADOBE_PAGE_CHANNEL.CHECKOUT,
    context: { pageName: page, pageType: page, ...pincode(), ...context },
  });

export const adobeLoadCheckout = report("adobeLoadCheckout", (lines: readonly Item[]) => {
  // When there is no text for the lines, the products key is left out altogether, as spreading a
  // falsy value adds nothing.
  const products = linesData(lines, "CHECKOUT_PAGE");
  return checkoutPage(PAGE.CHECKOUT_PAGE, {
    [EVENTS_AMP]: EVENT_NAME.EVENT_CHECKOUT_DELIVERY_ADDRESS,
    parentPage: PAGE.CHECKOUT_PAGE,
    ...(products && { [PRODUCTS_AMP]: products }),
  });
});

/**
 * The pageType given here replaces the one checkoutPage sets from the page name, because the
 * context is spread last there.
 */
export const adobeLoadPaymentMethod = report("adobeLoadPaymentMethod", (isBuyNow?: boolean) =>
  checkoutPage(PAGE.CHECKOUT_PAYMENT_METHOD, {
    parentPage: PAGE.CHECKOUT_PAGE,
    pageType: isBuyNow ? PAGE.BUY_NOW : PAGE.CHECKOUT_PAGE,
  }),
);

export const adobeLoadNewAddress = report("adobeLoadNewAddress", (page: string) =>
  checkoutPage(page, { parentPage: PAGE.CHECKOUT_PAGE }),
);

type Bag = { products?: readonly Item[] | null; finalcartvalue?: unknown };

/**
 * Reported as the quick checkout, but with the product page as the common page, since the shopper
 * comes straight from there. Missing or empty results are passed on to linesData as undefined.
 */
export const adobeLoadBuyNow = report(
  "adobeLoadBuyNow",
  ({ results }: { results?: readonly Bag[] | null }) =>
    checkoutPage(
      PAGE.QUICK_CHECKOUT_PAGE,
      {
        [EVENTS_AMP]: EVENT_NAME.EVENT_BUY_NOW,
        [PRODUCTS_AMP]: linesData(results?.[0]?.products, "BUYNOW_PAGE"),
        parentPage: PAGE.PDP,
      },
      PAGE.PDP,
    ),
);

type BagCount = { cartMetaInfo?: { productCount?: number | string } | null } | null;

export const adobeLoadCart = report(
  "adobeLoadCart",
  (count: BagCount | undefined, results: readonly Bag[], linkParams?: LinkParams) => {
    // An empty list leaves bag undefined, which gives the cart value "na". The results themselves
    // must be a list, as destructuring null would throw.
    const [bag] = results;
    // The product count is appended to the event text, so 3 products end it in "event22=3"; a
    // missing, null or empty count becomes 0.
    return adobeLoadCommon(PAGE.CART_PAGE, ADOBE_PAGE_CHANNEL.CART, {
      [EVENTS_AMP]: `${EVENT_NAME.EVENT_CART_LANDING}${count?.cartMetaInfo?.productCount || 0}`,
      [PRODUCTS_AMP]: linesData(bag?.products, "CART_PAGE", ", "),
      cartValue: bag?.finalcartvalue ?? "na",
      ...campaignFields(linkParams),
    });
  },
);
