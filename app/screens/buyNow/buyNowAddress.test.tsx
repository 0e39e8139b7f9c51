/*
 * Runs `getInitData` against a pretend back end and checks where each set of saved addresses
 * leads: to the sheet, to the address form, or to neither. Each case names its addresses and the
 * expected outcome; the test turns them into answers, makes the call, and compares what the
 * callbacks and the navigation spy received.
 */
import { startWithBackEnd } from "../../../test/backEnd";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import {
  type ExpressDeliveryAddress,
  setExpressDeliveryAddress,
} from "../../store/signIn/coreUserSlice";

import type { CartResponse } from "../bag/state/cartRecords";
import { getInitData } from "./buyNowAddress";

/**
 * Replaced by a no-op, so a form that would open is only recorded. The calls are cleared before
 * each test because the spy is shared by the whole table.
 */
const navigate = jest.spyOn(NavigationService, "navigate").mockImplementation(() => {});
beforeEach(() => navigate.mockClear());

const confirmed = { address_verified: 1, latlong_verified: 1 };
const OTHER = { id_address: 1, postcode: "560001", default_address: 0, ...confirmed };
const DEFAULT = { id_address: 2, postcode: "560002", default_address: 1, ...confirmed };

const FORM = { isDefault: true, from: "pdp" };
/**
 * In the first case the default comes second in the list, which shows that the flag decides and
 * not the order.
 */
const [TO_OTHER, TO_DEFAULT] = [OTHER, DEFAULT].map(({ id_address }) => ({
  defaultAddressId: id_address,
}));

/**
 * `sheet` and `form` are the expected outcomes. A case with neither, such as addresses that did
 * not come, must open nothing.
 */
type Case = {
  addresses: object[] | null;
  place?: ExpressDeliveryAddress;
  isWrong?: boolean;
  sheet?: object;
  form?: object;
};
test.each<[string, Case]>([
  [
    "the default address",
    { addresses: [OTHER, DEFAULT], sheet: { ...TO_DEFAULT, showMap: false } },
  ],
  [
    "the address that was asked for",
    { addresses: [DEFAULT, OTHER], place: { postcode: 560001 }, sheet: TO_OTHER },
  ],
  [
    "a pin that has to be confirmed",
    { addresses: [{ ...DEFAULT, latlong_verified: 0 }], sheet: { ...TO_DEFAULT, showMap: true } },
  ],
  ["no saved address", { addresses: [], form: FORM }],
  ["none at the pincode", { addresses: [DEFAULT], place: { postcode: 110001 }, form: FORM }],
  [
    "an address with a mistake",
    { addresses: [{ ...DEFAULT, address_verified: 0 }], isWrong: true, form: {} },
  ],
  ["addresses that did not come", { addresses: null }],
])("a purchase without the bag: %s", async (_, { addresses, place = {}, isWrong, sheet, form }) => {
  const app = await startWithBackEnd();
  app.store.dispatch(setExpressDeliveryAddress({ expressDeliveryAddress: place }));
  app.answer("/address", () => ({ success: !!addresses, results: [{ addresses }] }));
  // Both answers report a fault, but only one in an address field may stop the purchase; one about
  // `/email` must not.
  app.answer("/validatePost", () => ({
    success: true,
    results: isWrong ? [{ instancePath: "/address2" }] : [{ instancePath: "/email" }],
  }));
  const products = [{ deliveryMode: { deliveryType: "express" } }];
  const cart = { success: true, results: [{ id_cart: 7, products }] } as CartResponse;
  const openSheet = jest.fn();
  const setAddressInfo = jest.fn();
  await getInitData({
    cart,
    openSheet,
    setAddressInfo,
  });
  expect(openSheet).toHaveBeenCalledTimes(sheet ? 1 : 0);
  if (sheet) expect(setAddressInfo).toHaveBeenCalledWith(expect.objectContaining(sheet));
  const forms = navigate.mock.calls.map(([, route, params]) => [route, params]);
  // Compares the whole list of forms, so an unexpected or repeated form fails the case too.
  expect(forms).toEqual(form ? [[ROUTE_NAMES.ADD_ADDRESS, expect.objectContaining(form)]] : []);
});
