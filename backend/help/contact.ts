/*
 * Takes questions to customer care and shows guests how an order stands. Both posts need a
 * registered device and find the order through the same check of who may see it, but only the case
 * also accepts the customer signed in on the device. Cases end up in the shared state, after all
 * checks have passed.
 */
import { Hono } from "hono";
import { AppConstants } from "../../app/config/appConstants";
import { termsOf } from "../bag/coupons";
import { type Asker, byAnyone, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { boughtBy, lineOf } from "../orders/line";
import { findOrder, isOrder } from "../orders/store";
import { supportCases } from "../state";

const aboutAnOrder = (name: string) => ({ name, display_sequence: 2, show_products: 1 });
const general = (name: string) => ({ name, display_sequence: 1, show_products: 0 });

const OF_ORDERS = [
  "Where is my order?",
  "I got a damaged or wrong item",
  "My return wasn't picked up",
  "Where is my refund?",
  "I need an invoice",
].map(aboutAnOrder);
const OF_CUSTOM_SHIRTS = ["Where is my order?", "My shirt isn't made as I ordered it"].map(
  aboutAnOrder,
);
const OTHERS = [
  ...["My account, credits or points", "Something else"].map(general),
  { name: "I'm only looking for the FAQs", display_sequence: 0, show_products: 0 },
];

/** The order, for its customer and for whoever knows a mobile number that it was placed with. */
function orderFor({ orderId, mobile }: Fields, customerId = 0) {
  const found = findOrder(isOrder(orderId));
  if (!found) return undefined;
  const { customer, order } = found;
  // An empty number must not match a customer or an address that has none. It is compared as text
  // because a JSON body may hold it as a number.
  const knowsNumber =
    !!mobile && [customer.mobile, order.address?.phone_mobile].includes(String(mobile));
  // Guests come with 0, so no customer may ever have that id.
  return customer.id === customerId || knowsNumber ? found : undefined;
}

/** A guest learns what the pieces are and how far they have come, not where they go. */
const TOLD_TO_GUESTS =
  /^(OrderId|orderItemId|orderStatus|id_shop|imagePath|size|brandname|stylecode|ColorName|(total|unit)Price|[pP]roduct\w+)$/;

/**
 * A field sent twice arrives as an array and is refused, as is plain text.
 */
const isPicture = (file: unknown) =>
  file instanceof Blob &&
  /^image\/(jpeg|png|webp|hei[cf])$/.test(file.type) &&
  file.size < AppConstants.CONTACT_US_MAX_FILE_SIZE;

/** Customer care, mounted at /api. */
export const contact = new Hono<Asker>()
  .get("/contact/reasons", (c) => {
    // Any text in personalization selects the short list, whatever orderReport says.
    const { orderReport, personalization } = c.req.query();
    if (personalization) return c.json(ok(OF_CUSTOM_SHIRTS));
    return c.json(ok(orderReport === "true" ? OF_ORDERS : [...OF_ORDERS, ...OTHERS]));
  })
  .post("/contact/guestOrderDetails", byDevice, (c) => {
    // No customer id is passed, so even the order's own customer has to give the mobile number
    // here.
    const found = orderFor(c.var.fields);
    // An unknown order and a wrong number both give an empty list, so the answer doesn't tell
    // which it was.
    const pieces = found
      ? boughtBy(found.customer).filter(({ order }) => order === found.order)
      : [];
    const lines = pieces.map((bought) =>
      Object.fromEntries(
        Object.entries(lineOf(bought, origin(c))).filter(([name]) => TOLD_TO_GUESTS.test(name)),
      ),
    );
    return c.json(ok(lines));
  })
  .post("/contact", byDevice, (c) => {
    // The device's token isn't kept with the case.
    const { deviceToken, hash, ...fields } = c.var.fields;
    if (!fields.issueDetails) return c.json(refuse("TRY_AGAIN"));
    // An order number of 0 stands for a question about no order. A missing one becomes NaN, which
    // isn't 0, and is refused as not found.
    if (Number(fields.orderId) !== 0 && !orderFor(fields, c.var.device.customerId)) {
      return c.json(refuse("ORDER_NOT_FOUND"));
    }
    if (fields.productImage && !isPicture(fields.productImage))
      return c.json(refuse("PICTURE_REFUSED"));
    supportCases.push(fields);
    // The message must follow the spread, which brings an empty one.
    return c.json({ ...ok({}), msg: ["QUERY_POSTED_SUCCESSFULLY"] });
  })
  .get("/coupon/termsAndConditions", byAnyone, (c) =>
    c.json(ok(termsOf(c.var.fields.promoCode, Number(c.var.fields.brandId)))),
  );
