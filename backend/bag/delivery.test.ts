/*
 * Checks that the days promised for delivery agree wherever they are told: in the checkout's
 * estimate, in the bag and in the details of an order. Requests go through the whole app, while
 * devices, customers and orders are put straight into the shared state. The products come from the
 * real catalogue, so it must have a size in stock for each way of delivery used here.
 */
import { DAY } from "../../app/utils/text/times";
import { createApp } from "../app";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { keepOrder } from "../orders/store";
import { addCustomer, addDevice, cartById } from "../state";
import { rowsOf } from "./pricing";

const INDIRANAGAR = 560038;
const KOLKATA = 700016;

const sizes = catalogue.all.slice(0, 20).flatMap((product) =>
  productRecord(product)
    .Sizes.filter(({ Quantity }) => Quantity > 0)
    .map(({ ID, deliveryMode }) => ({ productId: product.id, ID, ...deliveryMode })),
);

function shopper(token: string) {
  const app = createApp();
  const headers = { devicetoken: token };
  const post = async (path: string, fields: object = {}) => {
    const body = JSON.stringify(fields);
    return (await app.request(path, { method: "POST", headers, body })).json();
  };
  const add = async (way: string, storeId = 0) => {
    // Takes the first size of that way, so adding "standard" twice gives the same size; only the
    // store differs.
    const size = sizes.find(({ deliveryType }) => deliveryType === way);
    const line = { productId: size?.productId, productAttributeId: size?.ID, storeId };
    expect(await post("/api/cart/add", { cartOperation: "add", ...line })).toMatchObject({
      success: true,
    });
  };
  return { post, add };
}

test.each([
  [["express"], INDIRANAGAR, 1],
  [["express", "standard"], INDIRANAGAR, 4],
  [["express"], KOLKATA, 4],
])("the checkout's estimate for %j to %i is %i days ahead", async (ways, postcode, days) => {
  // A token of its own gives each case its own device, so lines of one case don't slow down
  // another.
  const { post, add } = shopper(addDevice(`${ways}-${postcode}`).token);
  for (const way of ways) await add(way);
  const { results } = await post("/api/service", { postcode });
  // Only the day of the month is compared. The slowest line decides: express and standard together
  // take 4 days.
  const day = new Date(Date.now() + days * DAY).getDate();
  expect(results.estimatedDeliveryByOrderSummary).toMatch(
    new RegExp(`^Estimated delivery by .* ${day}$`),
  );
});

test("each product of an order arrives on the day that the bag named for it", async () => {
  const customer = addCustomer({ mobile: "8", email: "", firstName: "Ira", lastName: "Sen" });
  const { post, add } = shopper(addDevice("days", { customerId: customer.id }).token);
  await add("express");
  await add("standard");
  await add("standard", 1);
  // The device belongs to the customer, so the lines added above are in the customer's cart.
  const cart = cartById(customer.cartId);
  const bag = rowsOf({ lines: cart?.lines ?? [] }, INDIRANAGAR);
  expect(bag.map(({ timeline }) => timeline?.estimated_delivery)).toEqual([1, 4, 1]);

  const order = keepOrder(customer, { cartId: customer.cartId, buyNow: false, rows: cart?.lines });
  order.payment.state = "paid";
  const { results } = await post("/api/order/details", { orderId: order.id });
  // Rounding absorbs the time that passes between the order and this check.
  const days = ({ expectedDeliveryDate }: { expectedDeliveryDate: string }) =>
    Math.round((Date.parse(expectedDeliveryDate) - Date.now()) / DAY);
  expect(results.orderLevel.map(days)).toEqual([1, 4, 1]);
  // Only the third line comes from a store, so just one day is expected here.
  expect(results.storeExpectedDeliveryDate[0][1].map(days)).toEqual([1]);
});
