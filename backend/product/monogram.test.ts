/*
 * Checks monograms through the app's HTTP routes: which designs the preview service accepts, and
 * which delivery date the checkout names for a stitched piece.
 */
import { createApp } from "../app";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { addDevice } from "../state";

const design = { sku: "BN190001-WHI", text: "R1", Pattern: 2, color: "gold", placement: "2" };
/**
 * Fields given by a case replace those of the valid design, so a refusal can be traced to them.
 */
const ask = (fields: object) =>
  createApp().request("/stitching/api/GetCustom", {
    method: "POST",
    body: JSON.stringify({ ...design, ...fields }),
  });

// The second case passes because empty choices fall back to pattern 4 and navy, without initials.
test.each([
  [{}, 200],
  [{ text: "", Pattern: "", color: "" }, 200],
  [{ text: "<g>" }, 400],
  [{ text: "../" }, 400],
  [{ text: "ABCD" }, 400],
  [{ Pattern: 3 }, 400],
  [{ color: 'red"' }, 400],
  [{ placement: "3" }, 400],
  [{ sku: "BN190101-WHI" }, 400],
])("only what is known gets into a picture: %j", async (fields, status) => {
  expect((await ask(fields)).status).toBe(status);
});

test("the checkout promises the monogram's date when it is part of the order", async () => {
  const app = createApp();
  const headers = { devicetoken: addDevice("stitched").token };
  const post = async (path: string, fields: object) => {
    const body = JSON.stringify(fields);
    return (await (await app.request(path, { method: "POST", headers, body })).json()).results;
  };
  // The cart needs a size that is in stock, so the first one with a quantity is taken.
  const product = catalogue.byId(190001);
  await post("/api/cart/add", {
    cartOperation: "add",
    productId: product?.id,
    productAttributeId: product && productRecord(product).Sizes.find((size) => size.Quantity)?.ID,
    monogramInitials: "RK",
  });
  // The stitched piece stays in the cart for both rounds. With buyNow the summary must still name
  // the plain postcode date.
  for (const [buyNow, way] of [
    [false, "monogramTimeline"],
    [true, "postcode"],
  ] as const) {
    const estimates = await post("/api/service", { postcode: 560001, buyNow });
    const day = estimates[way].timelines.timeline.replace("Delivery by ", "");
    expect(estimates.estimatedDeliveryByOrderSummary).toContain(day);
  }
});
