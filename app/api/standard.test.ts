/*
 * Checks which parts of the store the standard headers and body fields come from, and which source
 * wins when several are filled. Each test starts with a fresh store in which "gr" is selected. The
 * builders read the injected store on each call, so a dispatch shows in the very next result.
 */
import { setBrandStoreData } from "../screens/location/state/hyperlocalSlice";
import { setSelectedApp } from "../store/brand/brandSlice";
import { injectStore } from "../store/holder";
import { setDeviceData } from "../store/session/coreSlice";
import { setExpressDeliveryAddress } from "../store/signIn/coreUserSlice";
import { createStore } from "../store/store";
import { getHeader, getRequestData } from "./standard";

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
  injectStore(store);
  store.dispatch(setSelectedApp({ data: "gr" }));
});

test("a device that isn't registered has no session", () => {
  expect(getRequestData()).toMatchObject({ deviceToken: "123", customerId: 0, cartId: 0 });
  expect(getRequestData()).not.toHaveProperty("sessionId");
  // The session id is the token up to its first dot.
  store.dispatch(setDeviceData({ data: { results: { deviceToken: "session.rest", hash: "h" } } }));
  expect(getRequestData()).toMatchObject({ sessionId: "session", deviceToken: "session.rest" });
});

test("the shop is the product's, else the selected one, else the marketplace", () => {
  expect(getHeader().shopid).toBe(6);
  expect(getHeader({ productConfig: { shop_id: 2 } }).shopid).toBe(2);
  expect(getHeader({ productConfig: { shop_id: 2 }, productShopId: 16 }).shopid).toBe(16);
  // This store has no brand selected, which leaves the marketplace's shop.
  injectStore(createStore());
  expect(getHeader().shopid).toBe(35);
});

test("the place is the chosen store's, else the delivery address's", () => {
  const expressDeliveryAddress = { latitude: 1, longitude: 2 };
  store.dispatch(setExpressDeliveryAddress({ expressDeliveryAddress }));
  expect(getRequestData()).toMatchObject({ latitude: 1, lat: 1, longitude: 2, long: 2 });
  store.dispatch(setBrandStoreData({ gr: { enabled: true, latitude: 3, longitude: 4 } }));
  expect(getRequestData()).toMatchObject({ latitude: 3, long: 4 });
  // The store was chosen for "gr" alone, so "bn" falls back to the delivery address.
  expect(getRequestData({ selectedApp: "bn" })).toMatchObject({ latitude: 1 });
  // The option empties the place even though both sources are filled.
  expect(getRequestData({ isLatLngNotRequired: true })).toMatchObject({ latitude: "", lat: "" });
});

test("the brand is the marketplace's unless the body names one", () => {
  expect(getRequestData().brand).toBe("ulmora");
  // The body's brand works as a switch only: the result is the selected brand's key, not "x".
  expect(getRequestData({ brand: "x" }).brand).toBe("gr");
});
