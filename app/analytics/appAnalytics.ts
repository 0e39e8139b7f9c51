/*
 * Sends the shop's events to the analytics service through functions wrapped by `reporter`. Those
 * made with `event` depend on the `enableGA4` flag and pass their fields on unchanged. Screen
 * views, user ids and additions to the cart use a reporter without a flag and build the service's
 * fields themselves.
 */
import { GET_BUILD_MODE, GET_BUILD_VERSION } from "../config/environment";
import { whenIdle } from "../platform/idle";
import type { Fields } from "../platform/sdks/interfaces";
import { sdks } from "../platform/sdks/sdks";
import { reporter } from "./reporter";

/**
 * The keys are used in this code and the values are what the service receives. Changing a value
 * would start a separate event in its reports, while a key can be renamed along with its uses.
 */
export const eventType = {
  click: "click",
  selectItem: "select_item",
  viewItem: "view_item",
  screenView: "screen_view",
  cartView: "cartView",
  purchase: "purchase",
  addToWishlistRemoveFromWishlist: "add_to_wishlist_remove_from_wishlist",
  addToCart: "add_to_cart",
  removeCart: "remove_from_cart",
  addShoppingInfo: "add_shopping_info",
  addWishlist: "add_to_wishlist",
  removeWishlist: "remove_from_wishlist",
  beginCheckout: "begin_checkout",
  addPaymentInfo: "add_payment_info",
  addShippingInfo: "add_shipping_info",
} as const;

/**
 * The reporter gets the key and the service the value: `event("removeCart")` is labelled
 * "removeCart" and sends "remove_from_cart".
 */
const event = (type: keyof typeof eventType) =>
  reporter("enableGA4")(type, (params: Fields) =>
    sdks.appAnalytics.logEvent(eventType[type], params),
  );

const logClick = event("click");
/** A click mostly starts a transition, which must not wait for its report. */
export const clickAnalytics = (params: Fields) => whenIdle(() => logClick(params));
export const selectItemAnalytics = event("selectItem");
export const viewItemAnalytics = event("viewItem");
export const screenViewAnalytics = event("screenView");
/** @public */
export const screenViewSearchAnalytics = event("screenView");
export const cartViewAnalytics = event("cartView");
/** @public */
export const purchaseAnalytics = event("purchase");
export const addRemoveWishlistAnalytics = event("addToWishlistRemoveFromWishlist");
export const addToCartAnalytics = event("addToCart");
export const removeCartAnalytics = event("removeCart");
/** @public */
export const addShoppingInfoAnalytics = event("addShoppingInfo");
export const addWishlistAnalytics = event("addWishlist");
export const removeWishlistAnalytics = event("removeWishlist");
export const beginCheckoutAnalytics = event("beginCheckout");
export const addPaymentInfoAnalytics = event("addPaymentInfo");
export const addShippingInfoAnalytics = event("addShippingInfo");

// The service's own calls go out whatever the switch says: its reports on users rest on them.
const always = reporter();

/**
 * Both screen fields carry the route's name.
 */
export const logScreenView = always("logScreenView", (name: string) =>
  sdks.appAnalytics.logScreenView({
    screen_name: name,
    screen_class: name,
    evenrionment: GET_BUILD_MODE(), // the reports know it by this spelling
    buildVersion: `v${GET_BUILD_VERSION()}`,
    development: "no",
  }),
);

/**
 * The service takes a string: 41 becomes "41", while undefined, an empty id and 0 all become "0".
 */
export const logUserId = always("logUserId", (customerId?: number | string) =>
  sdks.appAnalytics.setUserId(String(customerId || 0)),
);

type AddedToCart = {
  brand?: string;
  id?: string;
  name?: string;
  parent_category?: string;
  default_category?: string;
  quantity: number | string;
  price: number | string;
};

export const logAddToCartEvent = always("logAddToCartEvent", (added: AddedToCart) => {
  // Both may come as text, so they are converted once and used for the total and the item alike:
  // "2" and "1799" give a value of 3598 and an item with quantity 2 and price 1799.
  const quantity = Number(added.quantity);
  const price = Number(added.price);
  return sdks.appAnalytics.logAddToCart({
    currency: "INR",
    value: quantity * price,
    items: [
      {
        item_brand: added.brand,
        item_id: added.id,
        item_name: added.name,
        item_category: added.parent_category,
        item_category2: added.default_category,
        quantity,
        price,
      },
    ],
  });
});
