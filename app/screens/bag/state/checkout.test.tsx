/*
 * Runs the way from the bag to the checkout against a simulated back end and checks where it ends:
 * on a screen, at a prompt or still in the bag. `start` puts one size into the bag, signed in
 * unless the mobile number is empty, and returns the store together with `go`, which presses once
 * and reads the first navigation. Navigation is a spy, so no screen opens. The tests steer the
 * outcome through single answers of the back end and the delivery address in the store.
 */
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { toast } from "../../../platform/toast";
import {
  type ExpressDeliveryAddress,
  setExpressDeliveryAddress,
} from "../../../store/signIn/coreUserSlice";
import { changeBag } from "./bagQueue";
import { getCart } from "./cartOperation";
import { gotoCheckout } from "./checkout";

const { CHECKOUT, ADD_ADDRESS } = ROUTE_NAMES;
/** Delivered by the warehouse, and within a day. */
const STANDARD = 1010032;
const EXPRESS = 1010042;

const navigate = jest.spyOn(NavigationService, "navigate").mockImplementation(() => {});
// `go` reads the first recorded call, so one left over from an earlier test would pass for its
// own.
beforeEach(() => navigate.mockClear());

async function start({ sizeId = STANDARD, mobile = "9876543210" } = {}) {
  const app = await startWithBackEnd();
  if (mobile) await app.signIn(mobile);
  // Cutting off the last digit of the size gives its product: 1010032 becomes 101003.
  const productId = Math.floor(sizeId / 10);
  const add = () => getCart({ cartOperation: "add", productId, productAttributeId: sizeId });
  await changeBag(add);
  const calls = { onLogin: jest.fn(), askToMove: jest.fn() };
  return {
    ...app,
    ...calls,
    ...app.store,
    async go() {
      await gotoCheckout(calls);
      // The navigation ref in front is skipped. Without a call both values stay undefined, which
      // `toEqual({})` accepts, so `{}` in these tests means that nothing opened.
      const [[, route, params] = []] = navigate.mock.calls;
      return { route, params };
    },
  };
}

const place = (expressDeliveryAddress: ExpressDeliveryAddress) =>
  setExpressDeliveryAddress({ expressDeliveryAddress });

test("a guest signs in first, and then sees the bag again", async () => {
  const app = await start({ mobile: "" });
  expect(await app.go()).toEqual({});
  const { loginModalVisible, doAction } = app.getState().LoginReducer;
  expect(loginModalVisible).toBe(true);
  expect(doAction).toBe(app.onLogin);
});

test("unavailable rows have to go first", async () => {
  const app = await start({ mobile: "9123456780" });
  expect(await app.go()).toEqual({});
  expect(app.askToMove).toHaveBeenCalledTimes(1);
});

test("details that are missing now are asked for, whatever the screen knew before", async () => {
  const app = await start();
  const user = { id_customer: 1001, firstname: "Asha", profile_verified: false };
  // `isProfileReady` loads the user again, so this answer replaces what the sign-in stored.
  app.answer("/user/info", () => ({ success: true, results: [user] }));
  app.answer("/validatePost", () => ({
    success: true,
    results: [{ instancePath: "/email", message: "" }],
  }));
  expect(await app.go()).toEqual({});
  expect(app.getState().LoginReducer.profileValPopUp).toBe(true);
  const asked = app.sent.filter(({ path }) => path === "/validatePost").at(-1);
  expect(asked?.body).toMatchObject({ firstname: "Asha", lastname: "", email: "" });
});

// The first two cases reach address 502 by its id, given as a text, and by its pincode. With
// neither, the checkout opens without a chosen address; 110001 is a known place without a saved
// address and leads to the form.
test.each([
  ["the address that was chosen", { id_address: "502" }, [CHECKOUT, { parentAddressId: 502 }]],
  ["an address at the known pincode", { postcode: 560103 }, [CHECKOUT, { parentAddressId: 502 }]],
  ["no address in particular", {}, [CHECKOUT, { cartList: 1, products: 1 }]],
  ["an address that nobody has saved", { postcode: 110001 }, [ADD_ADDRESS, { isDefault: true }]],
])("the checkout opens for %s", async (_, address, [route, params]) => {
  const app = await start();
  app.dispatch(place(address));
  expect(await app.go()).toMatchObject({ route, params });
});

test("a pin is asked for only where the way of delivery needs one and none is confirmed", async () => {
  const app = await start({ sizeId: EXPRESS });
  const [, second] = app.getState().AddressReducer.addressList;
  const addresses = [{ ...second, latlong_verified: 0, address_verified: 0 }];
  app.answer("/address", () => ({ success: true, results: [{ addresses }] }));
  app.dispatch({ type: "AddressReducer/setAddressList", payload: { data: addresses } });
  app.dispatch(place({ id_address: 502 }));
  // With `address_verified` at 0 the address is validated first; nothing is wrong with it yet, so
  // the checkout opens and asks for the pin.
  expect(await app.go()).toMatchObject({
    route: CHECKOUT,
    params: { showGoogleMap: true, showEditGoogleMap: true },
  });

  // Otherwise `go` would return the first run's call again. The city is now reported as wrong,
  // which leads to the form instead.
  navigate.mockClear();
  app.answer("/validatePost", () => ({
    success: true,
    results: [{ instancePath: "/city", message: "" }],
  }));
  expect(await app.go()).toMatchObject({
    route: ADD_ADDRESS,
    params: { addressData: { id_address: 502 }, isNotShowGoogleMap: false },
  });
});

test("while the saved addresses can't be had, the shopper stays in the bag", async () => {
  const app = await start();
  app.answer("/address", noConnection);
  expect(await app.go()).toEqual({});
  expect(toast).toHaveBeenLastCalledWith("error", expect.any(String));
});

test("two presses lead there once", async () => {
  const app = await start();
  // The second call finds `isRunning` set and returns at once; one after the other, they would
  // navigate twice.
  await Promise.all([app.go(), app.go()]);
  expect(navigate).toHaveBeenCalledTimes(1);
});
