/*
 * Sends the order screens' analytics in two streams: app analytics through `clickAnalytics` and
 * `screenViewAnalytics`, and page analytics through `buttonClick` and `adobeLoadCommon`. For the
 * app stream an order line is first reshaped into a catalogue product, while the page stream takes
 * the line itself by way of `productsOf`. The page calls made here share one channel, and a click
 * names its page, so callers pass the exported name of the page it belongs to.
 */
import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { buttonClick } from "../../analytics/pages/clicks";
import { createProductData } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { userBlock, viewer } from "../../analytics/shopper";
import { analyticPressHorizontal } from "../../components/product/productPress";
import type { ProductRecord } from "../../utils/catalogue/product";
import type { OrderListItem } from "./state/orderLine";

const CHANNEL = ADOBE_PAGE_CHANNEL.MY_ACCOUNT;
export const LIST_PAGE = ADOBE_PAGE_NAME.MY_ORDER_PAGE;
export const DETAIL_PAGE = ADOBE_PAGE_NAME.ORDER_DETAIL_PAGE;
export const EXCHANGE_PAGE = "exchange page";

/** A press, as app analytics want it told. */
export const pressOn = (product: ProductRecord, clickName: string) => ({
  ...analyticPressHorizontal(product, "profile page", clickName),
  ...userBlock(),
});

/**
 * A quantity that is missing, zero or not a number is left undefined: "2" gives 2, while "0" gives
 * 0 and then undefined. A null price becomes undefined too, but a price of 0 is kept.
 */
const asProduct = (line: OrderListItem): ProductRecord => ({
  ProductID: line.productId,
  Name: line.ProductName,
  DefaultCategoryName: line.DefaultCategoryName,
  Features: { Brand: line.brandname },
  Color: line.ColorName,
  Gender: line.GenderName,
  StyleCode: line.stylecode,
  Price: line.totalPrice ?? undefined,
  Quantity: Number(line.productQuantity) || undefined,
});

/**
 * Without a line the press is told with an empty product, so buttons that belong to no item can
 * use it as well.
 */
export const analyticsPress = (clickName: string, line?: OrderListItem) =>
  clickAnalytics(pressOn(line ? asProduct(line) : {}, clickName));

/**
 * The key is set even without a line, then with "na". `index` is the line's place in a list.
 */
export const productsOf = (line?: OrderListItem, index?: number) => ({
  "&&products": line ? createProductData(line, index) : "na",
});

export const adobeClick = (linkName: string, page: string, context: Record<string, unknown> = {}) =>
  buttonClick(linkName, page, CHANNEL, context);

const view = (page_name: string, page_type: string) =>
  screenViewAnalytics({ ...viewer(), page_name, page_type, previous_page_name: "home" });

export function reportListView() {
  adobeLoadCommon(LIST_PAGE, CHANNEL);
  view("my_orders_page", "order page");
}

export function reportDetailView() {
  adobeLoadCommon(DETAIL_PAGE, CHANNEL, { pageType: `${CHANNEL}-${DETAIL_PAGE}` });
  view("my_order_detail_page", "orders detail page");
}

export const reportExchange = (line: OrderListItem | undefined, excreason: unknown) =>
  adobeLoadCommon(EXCHANGE_PAGE, CHANNEL, {
    excreason,
    "&&events": "event97",
    ...productsOf(line),
  });
