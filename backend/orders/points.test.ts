/*
 * Follows one purchase from bag to profile and checks that the points stay the same on the way.
 * The bag and the coupon go through the app's routes, while the order is kept, paid and delivered
 * by direct calls. Only then is the clock moved, because the points must stay at 0 until the
 * pieces can't be returned any more.
 */
import { DAY } from "../../app/utils/text/times";
import { createApp } from "../app";
import { linesOf, price } from "../bag/pricing";
import { catalogue } from "../catalogue/catalogue";
import { addCustomer, addDevice, cartById } from "../state";
import { advance } from "./progress";
import { keepOrder } from "./store";

// Otherwise the moved clock would leak into later tests.
afterEach(() => jest.restoreAllMocks());

test("the bag promises the points that order and profile show once nothing can be returned", async () => {
  const customer = addCustomer({ mobile: "7", email: "", firstName: "Ira", lastName: "Sen" });
  const headers = { devicetoken: addDevice("points", { customerId: customer.id }).token };
  const app = createApp();
  const post = async (path: string, fields = {}) => {
    const body = JSON.stringify(fields);
    return (await app.request(`/api${path}`, { method: "POST", headers, body })).json();
  };
  for (const brand of ["bn", "klv"] as const) {
    // Without a discount and with more than two in one size, so that three fit into the bag.
    const [{ id = 0, stock = [] } = {}] = catalogue
      .byBrand(brand)
      .filter((it) => it.price > 1999 && !it.discount && it.stock.some((count) => count > 2));
    // A size's id is ten times the product's plus its place in `stock`: product 412 with stock [0,
    // 1, 5] gives 4122.
    const productAttributeId = id * 10 + stock.findIndex((count) => count > 2);
    await post("/cart/add", { productId: id, productAttributeId, quantity: 3 });
  }
  const withoutCoupon = (await post("/product/cartLoyalty")).results[0].totalpoints;
  await post("/coupon/applyPromo", { promocode: "BNSAVE10" });
  const [{ brandPoints, totalpoints }] = (await post("/product/cartLoyalty")).results;
  expect(totalpoints).toBeLessThan(withoutCoupon);
  expect(brandPoints).toEqual([{ name: "Brenvik", points: totalpoints }]);

  const cart = cartById(customer.cartId);
  if (!cart) throw new Error("The customer has no bag");
  // The bag knew nothing of this 500. It must not lower the points, as `pointsOf` takes off
  // coupons only.
  const discounts = [...price(cart, false).discounts, { kind: "egv" as const, amount: 500 }];
  const rows = linesOf(cart, false);
  const order = keepOrder(customer, { cartId: cart.id, buyNow: false, rows, discounts });
  order.payment.state = "paid";
  for (const piece of order.pieces) advance(customer, order, piece, "Delivered");
  const shown = async () => {
    const lines: { loyaltyPoints: number }[] = (await post("/order")).results;
    const [{ loyalty_point }] = (await post("/user/loyaltyProgressbar")).results;
    return [lines.reduce((sum, { loyaltyPoints }) => sum + loyaltyPoints, 0), loyalty_point];
  };
  expect(await shown()).toEqual([0, 0]);
  const later = Date.now() + 17 * DAY;
  jest.spyOn(Date, "now").mockReturnValue(later);
  expect(await shown()).toEqual([totalpoints, totalpoints]);
});
