/*
 * Settles a paid order once. The confirm route looks up the order and its charge; on the first
 * call after the charge has reached CHARGED it books each discount kept on that charge and takes
 * the ordered rows out of the bag. That call and later ones all answer with a receipt built from
 * the order. The status route only reads the payment's state. The survey is a separate page, to
 * which the receipt links.
 */
import { Hono } from "hono";
import { BrandConstants } from "../../app/config/brandConstants";
import { POINT_VALUE } from "../account/account";
import { placeOf } from "../account/addresses";
import type { Reduction } from "../bag/coupons";
import { rowsOf } from "../bag/pricing";
import { type Asker, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { DISCOUNT_KINDS, type Order, orderNumber } from "../orders/order";
import { orderOf } from "../orders/store";
import { type Customer, cartById } from "../state";
import { chargeOf } from "./charges";
import { spendVoucher } from "./offers";

function spend(customer: Customer, order: Order, { kind, amount, shopId = 0, code }: Reduction) {
  // The JSON form of a date, YYYY-MM-DDTHH:mm:ss.sssZ, is cut at the T and the point, which leaves
  // the day and the time, both in UTC.
  const [day = "", time = ""] = new Date().toJSON().split(/[T.]/);
  if (kind === "egv") spendVoucher(customer, code ?? "", amount);
  if (kind === "credits") {
    const entry = { a_shopid: shopId, a_points: -amount, a_orderid: order.id, a_type: "Debit" };
    customer.credits = [{ ...entry, a_addeddate: `${day} ${time}` }, ...customer.credits];
  }
  if (kind === "loyalty") {
    // Unlike the credits, the points stay positive and the type alone marks the debit. The amount
    // is money, so it is divided back into points.
    const entry = {
      event_date: day,
      shop_id: shopId,
      brand: BrandConstants.BRAND_NAME_MAPPING[shopId] ?? "",
      transection_type: "Online order",
      transaction_number: orderNumber(order),
      type: "Debit" as const,
      point: amount / POINT_VALUE,
      expiry_date: "",
    };
    customer.loyalty = [entry, ...customer.loyalty];
  }
}

/** What was ordered leaves the bag, and what paid for it can't pay for the rest. */
function takeFromBag(customer: Customer, { rows, buyNow }: Order) {
  const cart = cartById(customer.cartId);
  if (!cart) return;
  const ordered = (id: number) => rows.find((row) => row.id === id)?.quantity ?? 0;
  // With 3 in the bag and 2 ordered, 1 stays; with 3 ordered the line falls to 0 and is filtered
  // out. A line that isn't in the order loses 0.
  cart.lines = cart.lines
    .map((line) => ({ ...line, quantity: line.quantity - ordered(line.id) }))
    .filter(({ quantity }) => quantity > 0);
  // A buy-now purchase leaves the bag's coupons in place; after an order of the bag itself they
  // go. Points, credits and vouchers are cleared in both cases.
  const coupons = (buyNow && cart.offers?.bag?.coupons) || [];
  cart.offers = { bag: { coupons, loyalty: {}, credits: {}, egv: {} } };
}

function receipt(order: Order, discounts: readonly Reduction[], server: string) {
  const productDetails = rowsOf({ lines: order.rows }).map((row) => ({
    productId: row.id_product,
    shopId: row.id_shop,
    ProductName: row.name,
    ColorName: row.color,
    DefaultCategoryname: row.category_name,
    size: row.size,
    productQuantity: row.quantity,
    originalPrice: row.unitproductmrp,
    unitPrice: row.unitproductprice,
    totalPrice: row.totalproductprice,
    totalProductDiscount: row.totalproductleveldiscount,
    discountPercent: row.reduction_percent,
    personalisation: row.personalisation,
  }));
  const listed = (kind: string) =>
    discounts
      .filter((discount) => discount.kind === kind)
      .map(({ amount, shopId, code }) => ({
        value_tax_incl: amount,
        shop_id: shopId,
        ...(kind === "coupons" && { coupon_code: code }),
      }));
  return {
    order: {
      id_order: order.id,
      orderNo: orderNumber(order),
      module: order.payable === 0 ? "freeorder" : "juspay",
      payment: order.payment.mode,
      total_paid: order.payable,
      cod_charges: 0,
      discounts: Object.fromEntries(DISCOUNT_KINDS.map((kind) => [kind, listed(kind)])),
    },
    userOrderDetails: productDetails,
    productDetails,
    address: { ...order.address, region: placeOf(order.address?.postcode)?.regionId },
    surveyurl: `${server}/survey?o=${order.id}`,
  };
}

const RESULTS = {
  unpaid: { resultCode: "331", resultMsg: "No record found" },
  pending: { resultCode: "400", resultMsg: "The payment is pending" },
  failed: { resultCode: "227", resultMsg: "The payment has failed" },
  paid: { resultCode: "01", resultMsg: "Txn Success" },
};

export const confirmation = new Hono<Asker>()
  .post("/payment/orderConfirm", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const order = orderOf(customer, fields.orderId);
    const charge = chargeOf(order);
    if (!order || charge?.status !== "CHARGED") return c.json(refuse("ORDER_NOT_PAID"));
    if (!charge.isConfirmed) {
      // Set before the spending, with no await in between, so a repeated request can't book the
      // discounts twice. It also stops isUnsettled from counting this order as open.
      charge.isConfirmed = true;
      for (const discount of charge.discounts) spend(customer, order, discount);
      takeFromBag(customer, order);
    }
    return c.json(ok(receipt(order, charge.discounts, origin(c))));
  })
  .post("/payment/paytmStatus", byCustomer, (c) => {
    const order = orderOf(c.var.customer, c.var.fields.orderId);
    // An order that isn't found counts as unpaid.
    const { state = "unpaid", mode } = order?.payment ?? {};
    const body = { resultInfo: RESULTS[state], txnId: `T${order?.id}`, paymentMode: mode };
    return c.json({ ...ok({ orderId: order?.id, body }), success: state === "paid" });
  });

const SCORES = Array.from(
  { length: 11 },
  (_, score) =>
    `<button name="Q_NPS" value="${score}" style="width:44px;height:44px;margin:4px">${score}</button>`,
);
/**
 * The form has no action or method, so a tap on a score loads this same address with Q_NPS in the
 * query, and the survey route then gives thanks.
 */
const QUESTION = `<h1>How are we doing?</h1><p>How likely are you to recommend us?</p><form>${SCORES.join("")}</form>`;
/**
 * A missing or empty score is falsy, and the question is shown instead. Only a number reaches the
 * page: "9" gives 9, "abc" gives 0.
 */
const thanksFor = (score?: string) =>
  score && `<h1>Thank you!</h1><p>You gave us ${Number(score) || 0} out of 10.</p>`;

export const survey = new Hono().get("/", (c) =>
  c.html(
    `<!doctype html><meta name="viewport" content="width=device-width"><title>Survey</title>
<body style="font-family:sans-serif;text-align:center;padding:20vh 24px">
${thanksFor(c.req.query("Q_NPS")) || QUESTION}`,
  ),
);
