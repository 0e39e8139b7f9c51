import { DAY } from "../../app/utils/text/times";
import { createApp } from "../app";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { addDevice } from "../state";

const INDIRANAGAR = 560038;
const KOLKATA = 700016;

const sizes = catalogue.all.slice(0, 20).flatMap((product) =>
  productRecord(product)
    .Sizes.filter(({ Quantity }) => Quantity > 0)
    .map(({ ID, deliveryMode }) => ({ productId: product.id, ID, ...deliveryMode })),
);

test.each([
  [["express"], INDIRANAGAR, 1],
  [["express", "standard"], INDIRANAGAR, 4],
  [["express"], KOLKATA, 4],
])("the checkout's estimate for %j to %i is %i days ahead", async (ways, postcode, days) => {
  const app = createApp();
  const headers = { devicetoken: addDevice(`${ways}-${postcode}`).token };
  const post = async (path: string, fields: object) => {
    const body = JSON.stringify(fields);
    return (await app.request(path, { method: "POST", headers, body })).json();
  };
  for (const way of ways) {
    const size = sizes.find(({ deliveryType }) => deliveryType === way);
    const line = { cartOperation: "add", productId: size?.productId, productAttributeId: size?.ID };
    expect(await post("/api/cart/add", line)).toMatchObject({ success: true });
  }
  const { results } = await post("/api/service", { postcode });
  const day = new Date(Date.now() + days * DAY).getDate();
  expect(results.estimatedDeliveryByOrderSummary).toMatch(
    new RegExp(`^Estimated delivery by .* ${day}$`),
  );
});
