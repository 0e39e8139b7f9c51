/*
 * Takes a cart through payment. The preparation routes settle which cart and address are used,
 * /v1/order keeps an order and opens its charge, and /v1/txns checks the cart, fills the order
 * from it and starts the charge. From then on the charge carries the status, which /v1/orderStatus
 * reports. Nothing is taken from the bag or from the customer's balances here; that waits for the
 * confirmation.
 */
import { Hono } from "hono";
import { isBuyNow, withCart } from "../bag/bag";
import { canBeBought, linesOf, offersOf, price, rowsOf } from "../bag/pricing";
import { type Asker, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { fillOrder, orderNumber } from "../orders/order";
import { keepOrder, orderOf } from "../orders/store";
import { type Customer, cartById, renewCart } from "../state";
import { chargeOf, isUnsettled, openCharge, setStatus } from "./charges";
import { GATEWAY, MODES } from "./methods";

const TOKEN_LIFETIME = 15 * 60_000;

/**
 * Both ids are compared as numbers, so "12" finds 12. A missing id becomes NaN, which equals
 * nothing, and no address is found.
 */
const addressOf = ({ addresses }: Customer, id: unknown) =>
  addresses.find(({ id_address }) => Number(id_address) === Number(id));

/** What the main service does before a payment. */
export const preparation = new Hono<Asker>()
  .post(
    "/cart/restore",
    byCustomer,
    withCart((cart, _fields, { customer, device }) => {
      if (cart.lines.length === 0) return refuse("EMPTY_CART");
      // A cart that already has a failed order is exchanged for a renewed one, and the caller must
      // go on with the id returned here.
      const hasFailed = customer.orders.some(
        ({ cartId, payment }) => cartId === cart.id && payment.state === "failed",
      );
      return ok([{ cartId: (hasFailed ? renewCart(device, cart) : cart).id }]);
    }),
  )
  // What a fast delivery can't bring to the address comes from the warehouse.
  .post(
    "/cart/updateAddress",
    byCustomer,
    withCart((cart, fields, { customer }) => {
      const address = addressOf(customer, fields.shippingAddressId);
      if (!address) return refuse("INVALID_ADDRESS");
      cart.addressId = Number(address.id_address);

      const lines = linesOf(cart, isBuyNow(fields));
      // Priced for the new postcode, a row without a delivery timeline is one that can't be
      // brought there as it stands.
      const moved = rowsOf({ lines }, Number(address.postcode)).filter(
        ({ timeline }) => !timeline?.timeline,
      );
      for (const line of lines) {
        const isMoved = moved.some(({ id_cart_product }) => id_cart_product === line.id);
        // The lines are changed in place, so the switch to standard delivery stays in the cart for
        // later pricing.
        if (isMoved) Object.assign(line, { storeId: 0, isStandard: true });
      }
      const productsConvertedToSTDDelivery = moved.map(({ id_product, id_product_attribute }) => ({
        id_product,
        id_product_attribute,
      }));
      const more = moved.length > 0 ? [{ productsConvertedToSTDDelivery }] : [];
      return ok([{ id_cart: cart.id }, ...more]);
    }),
  );

/** The payments service. */
export const payments = new Hono<Asker>()
  .get("/v1/paymentMethods", byCustomer, (c) =>
    c.json(ok([GATEWAY], { lastTransaction: { upiIntents: ["vpa"] } })),
  )
  .post(
    "/v1/order",
    byCustomer,
    withCart((cart, _fields, { customer }) => {
      if (cart.lines.length === 0) return refuse("EMPTY_CART");
      // The order is still empty, and buyNow is only a placeholder: which purchase is meant
      // becomes known in /v1/txns, which overwrites it.
      const order = keepOrder(customer, { cartId: cart.id, buyNow: false });
      return ok({
        orderId: order.id,
        orderNumber: orderNumber(order),
        customer_id: String(customer.id),
        juspay: {
          client_auth_token: openCharge(order).token,
          client_auth_token_expiry: new Date(Date.now() + TOKEN_LIFETIME).toJSON(),
        },
      });
    }),
  )
  .post("/v1/txns", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const order = orderOf(customer, fields.orderId);
    const charge = chargeOf(order);
    const cart = order && cartById(order.cartId);
    const isFree = fields.paymentMethodType === "freeorder";
    const placed = ok({ redirectUrl: `/orderconfirmation/${order?.id}` });

    // Nothing was taken for a free order, so asking again does no harm.
    if (isFree && charge?.status === "CHARGED" && order?.payable === 0) return c.json(placed);
    // STARTED is let through so that the shopper can try again, perhaps with another method. Once
    // the charge is pending at the bank, paid or failed, this order takes no new attempt.
    if (!order || !cart || !charge || !["NEW", "STARTED"].includes(charge.status)) {
      return c.json(refuse("ORDER_CLOSED"));
    }
    // The brands' apps share the cart, but not what they remember of a payment.
    const others = customer.orders.filter((other) => other !== order && other.cartId === cart.id);
    // Another order of this cart that is pending at the bank, or paid but not confirmed, blocks
    // this one for up to a day, since paying now could charge the same goods twice.
    if (others.some(isUnsettled)) return c.json(refuse("PAYMENT_OPEN"));
    const address = addressOf(customer, cart.addressId);
    if (!address) return c.json(refuse("ADDRESS_REQUIRED"));

    const buyNow = isBuyNow(fields);
    const [first] = linesOf(cart, buyNow);
    // This UPI address marks the first line as sold out. It has to happen before price() builds
    // the rows that the stock check reads.
    if (first && fields.upiVpa === "stock@ybl") first.isSoldOut = true;
    const { rows, discounts, payable } = price(cart, buyNow, Number(address.postcode));
    if (rows.length === 0) return c.json(refuse("EMPTY_CART"));
    const OutOfStockProducts = rows
      .filter((row) => !canBeBought(row))
      .map((row) => ({ product_id: row.id_product, product_attribute: row.id_product_attribute }));
    if (OutOfStockProducts.length > 0) {
      return c.json({ ...refuse("NOT_ENOUGH_STOCK"), results: { OutOfStockProducts } });
    }
    // The total must equal the one last shown, and the free method must go with a total of 0:
    // freeorder with 500 to pay is refused, and so is a card with nothing to pay.
    const isAsShown = payable === offersOf(cart, buyNow).shown && isFree === (payable === 0);
    if (!isAsShown || fields.upiVpa === "stale@ybl") {
      return c.json({ ...refuse("PRICE_CHANGED"), results: {} }, 400);
    }

    // Comes after the last refusal, so a request that is turned down leaves the other attempts as
    // they were.
    for (const other of others.filter((one) => chargeOf(one)?.status === "STARTED")) {
      setStatus(other, "AUTHENTICATION_FAILED", "Another payment has taken this one's place.");
    }
    // The placing time is what isUnsettled measures its day from.
    Object.assign(order, { buyNow, placedOn: Date.now() });
    fillOrder(order, { rows: linesOf(cart, buyNow), discounts, address });
    order.payment.mode = MODES[String(fields.paymentMethodType)] ?? "";
    // The confirmation spends exactly these discounts, even if the cart's offers change in the
    // meantime.
    Object.assign(charge, { discounts, vpa: fields.upiVpa });
    // A free order is paid at once. Any other gets the five minutes that setStatus allows before
    // it fails by itself.
    setStatus(order, isFree ? "CHARGED" : "STARTED");
    return c.json(isFree ? placed : ok({}));
  })
  .post("/v1/orderStatus", byCustomer, (c) => {
    const charge = chargeOf(orderOf(c.var.customer, c.var.fields.orderId));
    // A restart forgets the orders, and a payment of the last run shall bar nobody.
    const { status = "NOT_FOUND", message: bank_error_message } = charge ?? {};
    return c.json(ok({ status, bank_error_message }));
  })
  .post("/v1/verifyVPA", byCustomer, (c) => {
    // The part after the @ must be ok followed by letters, or ybl, paytm or upi, in either case:
    // a.b@okbank passes, a.b@bank doesn't.
    const isValid = /^[\w.-]+@(ok[a-z]+|ybl|paytm|upi)$/i.test(String(c.var.fields.vpa));
    return c.json(
      isValid ? ok({ status: "VALID" }) : { ...ok({ status: "INVALID" }), msg: ["VPA_INVALID"] },
    );
  })
  .post("/v1/savedCards", byCustomer, (c) => {
    const { cards } = c.var.customer;
    return c.json(ok({ cards, response: cards }));
  })
  .post("/v1/deleteCard", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // A token that isn't found removes nothing and gets the same answer, so the request can be
    // repeated.
    customer.cards = customer.cards.filter(({ card_token }) => card_token !== fields.cardToken);
    return c.json(ok({}));
  });
