/*
 * Opens the app's screens by route name and gathers their parameters, so that callers pass plain
 * arguments. Most functions go straight to the navigation service's navigate, push, replace or
 * reset, while returnToOrders dispatches a stack that it has rebuilt itself. The product path is
 * longer: getProductDetails looks the record up, hands it to keepForPage and only then chooses
 * between the monogram page and the usual one. Brand, store and customer are read from the store
 * at the moment of the call, not kept here.
 */
import { CommonActions } from "@react-navigation/native";
import { parse } from "valibot";
import { trackUtmParams } from "../analytics/crm/app";
import { setUTMData } from "../analytics/pages/core";
import { API_CONSTANTS } from "../api/constants";
import { getDataApi } from "../api/requests";
import { BrandConstants } from "../config/brandConstants";
import { keepForPage } from "../screens/productPage/state/preview";
import { dispatch, getState } from "../store/holder";
import { setPageComing } from "../store/requests/loaderSlice";
import {
  type ProductRecord,
  productAnswerReader,
  productOfAnswer,
} from "../utils/catalogue/product";
import { logError } from "../utils/logging/log";
import type { ParamsOf, UrlParams } from "./params";
import { prefillFiltersFromUrl } from "./prefill";
import { ROUTE_NAMES } from "./routes";
import { type Navigation, NavigationService } from "./service";

const { navigate, push, replace, reset } = NavigationService;
const { BRAND_ID_ALL, BRAND_ID_ZNR } = BrandConstants;

type Id = number | string;

export function openPDPScreen(
  navigation: Navigation,
  productId: Id,
  brandShopId: number,
  selectSize = "",
  urlParams: UrlParams = {},
  isQrProduct = false,
) {
  // For this shop the downtime screen opens instead and the product's parameters are dropped.
  // pushPDPScreen makes no such check.
  if (brandShopId === BRAND_ID_ZNR) return navigate(navigation, ROUTE_NAMES.ZNR_DOWNTIME);
  const params = { productId, brandShopId, selectSize, urlParams, isQrProduct };
  // Pushed, so that Back leads from one product to the one before.
  push(navigation, ROUTE_NAMES.PDP, params);
}

export function pushPDPScreen(
  navigation: Navigation,
  productId: Id,
  brandShopId: number = BRAND_ID_ALL,
  selectSize = "",
  urlParams: UrlParams = {},
  isQrProduct = false,
  isScrollToSimilar = false,
) {
  push(navigation, ROUTE_NAMES.PDP, {
    productId,
    brandShopId,
    selectSize,
    urlParams,
    isQrProduct,
    isScrollToSimilar,
  });
}

export function openMonogramPDPScreen(
  navigation: Navigation,
  productId: Id,
  brandShopId: number = BRAND_ID_ALL,
  selectSize = "",
) {
  // Pushed, as the page of the product before may hold a design that would be lost.
  push(navigation, ROUTE_NAMES.MONOGRAM_PDP, { productId, brandShopId, selectSize });
}

/** Filters that the link names are set in the list from the start. */
export function openPLPScreen(
  navigation: Navigation,
  params: NonNullable<ParamsOf<typeof ROUTE_NAMES.PLP>> = {},
) {
  const { urlValue } = params;
  // Spread last, the link's filters replace any prefillItems of the caller, even with an empty
  // list when the link carries none. Without urlValue the caller's own stay. A pair "size__fq:M"
  // in the link becomes { label: "size", value: "M" }.
  const prefill = urlValue ? { prefillItems: prefillFiltersFromUrl(urlValue) } : {};
  navigate(navigation, ROUTE_NAMES.PLP, { ...params, ...prefill });
}

export function openRecommendationsPLP(
  navigation: Navigation,
  placementName?: string,
  title = "",
  categoryId?: Id,
) {
  navigate(navigation, ROUTE_NAMES.RECOMMENDATION_PLP, { placementName, categoryId, title });
}

export const openCartScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.CART_SCREEN);

export const openAccountScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.MY_ACCOUNT);

export const openContactScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.CONTACT_US);

export const openWishlist = (navigation: Navigation, isFromHome = false) =>
  navigate(navigation, ROUTE_NAMES.MY_WISHLIST, { isFromHome });

export const openMonogramLandingScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.MONOGRAM_LANDING_PAGE);

export const openCommonHomeScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.TAB_HOME);

export const openMyOrderScreen = (navigation: Navigation) =>
  navigate(navigation, ROUTE_NAMES.MY_ORDER);

export const openOrderScreen = (navigation: Navigation, orderId = "", from = "") =>
  navigate(navigation, ROUTE_NAMES.MY_ORDER, { orderId, from });

/**
 * The screens that returnToOrders takes out of the stack. Typed as plain strings so that includes
 * accepts the name of any route.
 */
const ABOUT_ONE_LINE: readonly string[] = [
  ROUTE_NAMES.MY_ORDER_DETAIL,
  ROUTE_NAMES.MY_ORDER_RETURN,
  ROUTE_NAMES.MY_ORDER_EXCHANGE,
  ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS,
];

/** After a return or an exchange: to the list of orders, with no form left for Back to find. */
export function returnToOrders(navigation: Navigation, orderId = "") {
  const state = navigation.getState();
  // The stack is rebuilt only when it can be read and doesn't hold the list of orders yet.
  if (!state || state.routes.some(({ name }) => name === ROUTE_NAMES.MY_ORDER)) {
    return openOrderScreen(navigation, orderId);
  }
  // Menu, order detail and return form become menu and list of orders, with index 1. The routes
  // that stay keep their key, by which React Navigation knows them as the same screens; the new
  // one has none and is given one.
  const routes = [
    ...state.routes
      .filter(({ name }) => !ABOUT_ONE_LINE.includes(name))
      .map(({ key, name, params }) => ({ key, name, params })),
    { name: ROUTE_NAMES.MY_ORDER, params: { orderId } },
  ];
  navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

type OrderDetail = ParamsOf<typeof ROUTE_NAMES.MY_ORDER_DETAIL>;

/**
 * Takes flat arguments and sorts them into the route's nested shape: orderId goes in twice, also
 * as fetchData.OrderId, and orderStatus becomes fetchData.status. The type lets OrderId and status
 * through as well, but they aren't read, so pass orderId and orderStatus.
 */
export function openOrderDetailScreen({
  navigation,
  orderId,
  uniqueId = "",
  priceUniqueId = "",
  orderData = {},
  orderStatus = "",
  nextAvailableAction = "",
  openReportItem = false,
  isReturnAvailable = false,
  showReturn = false,
  exchangeProductDetails = {},
  orderEanNumber,
}: {
  navigation: Navigation;
  orderStatus?: string;
} & Partial<Omit<OrderDetail, "fetchData"> & OrderDetail["fetchData"]>) {
  navigate(navigation, ROUTE_NAMES.MY_ORDER_DETAIL, {
    orderId,
    orderData,
    isReturnAvailable,
    showReturn,
    exchangeProductDetails,
    fetchData: {
      OrderId: orderId,
      uniqueId,
      priceUniqueId,
      status: orderStatus,
      nextAvailableAction,
      openReportItem,
    },
    orderEanNumber,
  });
}

export function openCancelOrderScreen(
  navigation: Navigation,
  OrderId: Id,
  uniqueId?: Id,
  priceUniqueId?: Id,
  orderDetail?: unknown,
) {
  const fetchData = { OrderId, uniqueId, priceUniqueId, orderDetail };
  navigate(navigation, ROUTE_NAMES.MY_ORDER_CANCEL, { fetchData });
}

/**
 * Fixes the route first and returns the opener. Return and exchange can share it because their
 * parameters have the same shape.
 */
const orderOpener =
  (route: typeof ROUTE_NAMES.MY_ORDER_RETURN | typeof ROUTE_NAMES.MY_ORDER_EXCHANGE) =>
  (
    navigation: Navigation,
    fromScreen = "",
    orderData?: Record<string, unknown>,
    OrderId?: Id,
    uniqueId?: Id,
    priceUniqueId?: Id,
  ) =>
    navigate(navigation, route, {
      fromScreen,
      orderData,
      fetchData: { OrderId, uniqueId, priceUniqueId },
    });
export const openReturnOrderScreen = orderOpener(ROUTE_NAMES.MY_ORDER_RETURN);
export const openExchangeOrderScreen = orderOpener(ROUTE_NAMES.MY_ORDER_EXCHANGE);

/**
 * Replaces the current screen, so that Back doesn't lead into an exchange already made.
 * _fromScreen isn't read; it only holds its place in the order of arguments.
 */
export const openExchangeOrderSuccessScreen = (
  navigation: Navigation,
  _fromScreen: unknown,
  orderData?: Record<string, unknown>,
  reason?: unknown,
) => replace(navigation, ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS, { orderData, reason });

/** Shows a web page within the app. A bare path is one of the selected brand's site. */
export function openOrderTrackingScreen(navigation: Navigation, title?: string, url?: string) {
  const { host_url = "" } = getState().BrandReducer.selectedBrandConfig;
  // One trailing slash of the host is cut, since the path brings its own. A full address or
  // undefined passes unchanged, and without a host the path stays bare.
  const address = url?.startsWith("/") ? host_url.replace(/\/$/, "") + url : url;
  navigate(navigation, ROUTE_NAMES.MY_ORDER_TRACKING, { title, url: address });
}

export const openCouponTnCScreen = (
  navigation: Navigation,
  promoCode = "",
  brand = "",
  shopId?: number,
  setModalVisibility?: (visible: boolean) => void,
) =>
  push(navigation, ROUTE_NAMES.COUPON_TERMS_AND_CONDITION, {
    promoCode,
    brand,
    shopId,
    setModalVisibility,
  });

/** Builds the menu shell anew; its home page learns which link led there. */
export function openHomeScreen(navigation: Navigation, params?: UrlParams, urlValue?: string) {
  // The campaign is tracked only if setUTMData returns one and the link had parameters; the reset
  // follows either way.
  const campaign = setUTMData(params);
  if (campaign && params) trackUtmParams(campaign, params);
  reset(navigation, ROUTE_NAMES.MENU, { urlValue });
}

/** A product's record, past the state of the product page. Empty when it can't be had. */
export async function lookUpProduct(productId: Id, shopid?: number): Promise<ProductRecord> {
  try {
    const answer = await getDataApi(
      API_CONSTANTS.GET_PDP_DATA,
      {
        [API_CONSTANTS.PRODUCT_ID]: productId,
        [API_CONSTANTS.CUSTOMER_ID]: getState().CoreUserReducer.customerId,
      },
      shopid ? { [API_CONSTANTS.SHOP_ID]: shopid } : {},
    );
    const { success, results } = answer?.data ?? {};
    // Results are parsed only after a success. If they don't fit the reader, parse throws and the
    // catch below turns that into an empty record, as it does for a failed request.
    // getProductDetails relies on this: a rejection would skip its setPageComing(false).
    return (success && productOfAnswer(parse(productAnswerReader, results))) || {};
  } catch (error) {
    logError(error, "openers", "lookUpProduct");
    return {};
  }
}

/**
 * Products that are sold with a monogram have a page of their own, so the product is looked up first. When that fails,
 * the usual page opens and offers to try again.
 */
export async function getProductDetails(
  navigation: Navigation,
  productId: Id,
  brandShopId: number,
  urlParams?: UrlParams,
  isQrProduct?: boolean,
) {
  dispatch(setPageComing(true));
  // Asks for the store selected now; brandShopId goes only to the page that opens.
  const product = await lookUpProduct(productId, getState().BrandReducer.selectedStoreId);
  dispatch(setPageComing(false));
  const { Monogram, Features } = product;
  // Kept before the page opens, so that it is in place when the page first renders. After a failed
  // lookup this is an empty record.
  keepForPage(product);
  // Both fields must say so; one alone leads to the usual page, and so does an empty record. Only
  // the usual page receives urlParams and isQrProduct.
  if (Monogram?.Personalisation === "MONOGRAM" && Features?.Restriction === "MONOGRAM") {
    openMonogramPDPScreen(navigation, productId, brandShopId);
  } else {
    openPDPScreen(navigation, productId, brandShopId, "", urlParams, isQrProduct);
  }
}

/** Follows a link to an order, or to the list of orders when it doesn't name the article too. */
export function openOrderPage(navigation: Navigation, params: UrlParams, isLoggedIn: boolean) {
  if (!isLoggedIn) return;
  const { eannumber, orderId: given = params.ordernumber ?? "" } = params;
  // "MQ1042" gives "1042" for the detail screen, while the list below gets the number as the link
  // wrote it, prefix included. ordernumber counts only when orderId is absent, not when it is
  // empty.
  const orderId = given.replace(/^mq/i, "");
  if (eannumber && orderId) {
    openOrderDetailScreen({ navigation, orderId, orderEanNumber: eannumber });
  } else {
    openOrderScreen(navigation, given);
  }
}
