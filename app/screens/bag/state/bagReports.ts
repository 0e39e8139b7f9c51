/*
 * Reports what happens in the bag to analytics, along two paths. Presses and views of the bag turn
 * its rows into one shared item list and add details of the shopper or viewer. Page reports go
 * through `clickInBag` instead, which fixes the page and channel; a size change adds its row as
 * product data. No state is kept here, so the caller's rows decide what is reported.
 */
import {
  addWishlistAnalytics,
  beginCheckoutAnalytics,
  cartViewAnalytics,
  clickAnalytics,
  removeCartAnalytics,
  screenViewAnalytics,
} from "../../../analytics/appAnalytics";
import { buttonClick } from "../../../analytics/pages/clicks";
import { createProductData } from "../../../analytics/pages/core";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  EVENT_NAME,
} from "../../../analytics/pages/vocabulary";
import { shopper, viewer } from "../../../analytics/shopper";
import { getState } from "../../../store/holder";
import type { CartItem } from "./cartRecords";
import { getPincode } from "./cartThunks";

/**
 * `index` is the place in the list passed in, not in the bag: a press for the third row alone
 * sends 0. Categories 2 to 5 carry quantity, size, gender and style code.
 */
const loadEcommerceData = (rows: readonly CartItem[]) =>
  rows.map((row, index) => ({
    item_id: row.id,
    index,
    item_category: row.category_name,
    item_name: row.name,
    item_brand: row.brand,
    item_category2: row.quantity,
    item_variant: row.color,
    item_category3: row.size,
    item_category4: row.gender,
    item_category5: row.stylecode,
    price: row.unitproductprice,
    quantity: row.quantity,
  }));

/**
 * The keys are also the type of `kind`, so an entry added here is at once accepted by
 * `analyticsPress`.
 */
const PRESSES = {
  click: clickAnalytics,
  screen: screenViewAnalytics,
  checkout: beginCheckoutAnalytics,
  wishlist: addWishlistAnalytics,
  removeCart: removeCartAnalytics,
};

/** A press in the bag, with the rows that it concerns. */
export function analyticsPress(
  click_name: string,
  rows: readonly CartItem[],
  kind: keyof typeof PRESSES = "click",
  coupon = "",
) {
  const press = { link_page_name: ADOBE_PAGE_NAME.CART_PAGE, click_name, ...shopper() };
  PRESSES[kind]({ ...press, coupon, items: loadEcommerceData(rows) });
}

/** Goes out for each answer that the bag screen shows. */
export function reportBag(rows: readonly CartItem[], previousPage = "") {
  // Spread first, so the cart's own fields below win over any of the same name.
  cartViewAnalytics({
    ...viewer(),
    page_type: "cart",
    pincode: getPincode(getState().AddressReducer.addressList),
    previous_page_name: previousPage,
    items: loadEcommerceData(rows),
  });
}

/** A press for the page reports. */
export const clickInBag = (linkName: string, more?: Record<string, unknown>) =>
  buttonClick(linkName, ADOBE_PAGE_NAME.CART_PAGE, ADOBE_PAGE_CHANNEL.CART, more);

const { QUANTITY_INCREASED, QUANTITY_DECREASED, PRODUCT_SIZE_CHANGE } = ADOBE_LINK_NAME;

/**
 * Knows only a direction: going from 2 to 3 must pass true, and an unchanged quantity passed as
 * false would count as a decrease.
 */
export const adobeQuanityChanged = (isIncreased: boolean) =>
  clickInBag(isIncreased ? QUANTITY_INCREASED : QUANTITY_DECREASED);

/** Tells that the row is to have another size. */
export const adobeCall = (row: CartItem) =>
  clickInBag(PRODUCT_SIZE_CHANGE, {
    [EVENT_NAME.EVENTS_AMP]: EVENT_NAME.EVENT_17,
    [EVENT_NAME.PRODUCTS_AMP]: createProductData(row),
  });
