import type { AnyBrandKey, AnyShopId, BrandKey } from "../config/brandKeys";
import { BrandTable } from "../config/brands";
import { getAppVersion, PLATFORM } from "../platform/device";
import { getState } from "../store/holder";
import type { RootState } from "../store/store";

const MARKETPLACE: AnyBrandKey = "ulmora";
/** The token of a device that isn't registered yet. */
const NO_TOKEN = "123";
const NO_REGION = "UL";

// What request builders read of the state. Each is read when a request is built, never before.

/** Profile, bag and addresses can be opened before a brand is chosen. They are the marketplace's then. */
export const selectedShopId = ({ BrandReducer }: RootState) =>
  BrandReducer.selectedBrandConfig.shop_id ?? BrandTable.ULMORA.shop_id;
export const sessionId = (token: string | undefined) => token?.split(".")[0] ?? "";

/** Where a brand's express orders come from, when the shopper has chosen a store for it. */
export function inStoreChoice(state: RootState, brand?: string) {
  const key = (brand || state.BrandReducer.selectedApp) as BrandKey;
  const choice = state.hyperlocalReducer.brandStoreData[key];
  return choice?.enabled ? choice : undefined;
}

/** Stock, prices and delivery promises hold for a region: that of the chosen store, else the shopper's own. */
export function region(state: RootState) {
  const choice = inStoreChoice(state);
  return (choice ? choice.store?.regionId : state.CoreUserReducer.region) || NO_REGION;
}

export type ShopOptions = {
  productShopId?: AnyShopId | number | string;
  productConfig?: { shop_id?: AnyShopId };
};

export function getHeader({ productShopId, productConfig }: ShopOptions = {}) {
  const state = getState();
  const { deviceId, deviceData } = state.CoreReducers;
  return {
    shopid: productShopId || productConfig?.shop_id || selectedShopId(state),
    deviceid: deviceId,
    devicetoken: deviceData.deviceToken,
    hash: deviceData.hash,
    devicetype: "app",
    device: "app",
  };
}

export type BodyOptions = { brand?: string; selectedApp?: string; isLatLngNotRequired?: boolean };

/** The fields that every body carries. `options` is the caller's own body: some of its fields steer these. */
export function getRequestData(options: BodyOptions = {}) {
  const state = getState();
  const { deviceId, deviceData } = state.CoreReducers;
  const { customerId, cartId, capillary_user_id, expressDeliveryAddress } = state.CoreUserReducer;
  const token = deviceData.deviceToken || NO_TOKEN;

  const place = options.isLatLngNotRequired
    ? undefined
    : (inStoreChoice(state, options.selectedApp) ?? expressDeliveryAddress);
  const latitude = place?.latitude ?? "";
  const longitude = place?.longitude ?? "";

  return {
    fcmToken: "111",
    validateHash: false,
    geoLocation: { latitude: 343, longitude: 343 },
    ...(token !== NO_TOKEN && { sessionId: sessionId(token) }),
    version: 1.2,
    brand: options.brand ? state.BrandReducer.selectedBrandConfig.brandKey : MARKETPLACE,
    device: "app",
    deviceid: deviceId,
    devicetoken: token,
    deviceId,
    deviceToken: token,
    customerId: customerId || 0,
    cartId: cartId || 0,
    appVersion: getAppVersion(),
    otaVersion: state.ConfigReducer.BUILD_VERSION,
    latitude,
    longitude,
    lat: latitude,
    long: longitude,
    ...(capillary_user_id && { capillaryUserId: capillary_user_id }),
  };
}

export function getRequestDataForGet() {
  const state = getState();
  const { customerId, capillary_user_id } = state.CoreUserReducer;
  return {
    customerId: customerId || 0,
    rcs: state.HomeReducers.rcsValue ?? "",
    appVersion: getAppVersion(),
    otaVersion: state.ConfigReducer.BUILD_VERSION,
    deviceid: state.CoreReducers.deviceId,
    ...(capillary_user_id && { capillaryUserId: capillary_user_id }),
  };
}

export const getPaymentHeader = () => ({ ...getHeader(), "x-brand": "mallora" });

export function getPaymentParams() {
  const { customerId, cartId } = getState().CoreUserReducer;
  return {
    customerId: customerId || 0,
    cartId: cartId || 0,
    userAgent: PLATFORM,
    os: PLATFORM,
    deviceType: "app",
  };
}

export const getJuspayHeader = () => ({ Authorization: "" });
