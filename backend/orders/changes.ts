/*
 * Lets a customer cancel, return, exchange or reorder. The handlers that change a piece follow one
 * path: find it among the customer's own orders, check everything that could refuse the request,
 * and only then write the pickup and move the status with moveTo. A return or exchange also needs
 * the ids that the courier's service gave out for that shipment, so the app has to ask there
 * first.
 */
import { Hono } from "hono";
import { bringBack } from "../bag/bag";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { setStatus } from "../checkout/charges";
import { type Asker, byCustomer, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { keepUpload } from "../http/uploads";
import type { MessageCode } from "../settings/messages";
import { type Customer, cartById, newId, openCart } from "../state";
import { courierIdOf, hasPickup, shipmentUuidOf } from "./courier";
import { type Bought, canCancel, canComeBack } from "./line";
import { moveTo } from "./progress";
import { CANCEL_REASONS, RETURN_REASONS } from "./reasons";
import { placedAgain } from "./statuses";
import { keepOrder, orderOf } from "./store";

/**
 * Anything but a list with a first entry becomes an empty object, so that reading a field of it
 * gives undefined instead of throwing.
 */
const firstOf = (list: unknown): Fields => (Array.isArray(list) && list[0]) || {};

function asked(customer: Customer, { orderId, orderItemId }: Fields): Bought | undefined {
  const order = orderOf(customer, orderId);
  const piece = order?.pieces.find(({ id }) => id === Number(orderItemId));
  return order && piece && { customer, order, piece };
}

/** Why the courier won't fetch the piece, if so. */
function obstacle({ order, piece }: Bought, uuid: unknown, item: Fields): MessageCode | undefined {
  // This check has to come first. A piece on its way back is no longer "Delivered", so canComeBack
  // would refuse it with the less exact message.
  if (piece.pickup) return "RETURN_ALREADY_REQUESTED";
  if (!canComeBack(piece)) return "RETURN_NOT_POSSIBLE";
  // Both ids must match what the courier told of this piece, such as "shipment-12" and
  // "item-1070012001".
  if (uuid !== shipmentUuidOf(piece) || item.id !== courierIdOf(piece)) return "TRY_AGAIN";
  if (!hasPickup(order.address?.postcode)) return "NO_PICKUP";
  const reason = RETURN_REASONS.find(({ idReturnReason: id }) => id === Number(item.reason_id));
  if (!reason) return "TRY_AGAIN";
  if (reason.image && !item.product_image_link) return "PHOTO_REQUIRED";
}

/** The new size comes with an order of its own, which the old piece has paid for. */
function sendInExchange({ customer, order, piece }: Bought, sizeId: number) {
  const { cartId, address, payment } = order;
  const row = { ...piece.row, sizeId };
  // The row is copied with only the size changed, so the new order holds the same product at the
  // old address.
  const next = keepOrder(customer, { cartId, buyNow: false, address, rows: [row] });
  const { mrp, price, shares, id: replaces } = piece;
  next.payment = { ...payment };
  next.payable = 0;
  // The new piece takes over the old price and discount shares, while nothing is payable. Its
  // replaces holds the id of the old piece, by which order lines find one from the other.
  for (const sent of next.pieces) Object.assign(sent, { mrp, price, shares, replaces });
  return next;
}

/** What a customer can do about an order. */
export const orderChanges = new Hono<Asker>()
  .get("/order/reasons", byCustomer, (c) =>
    c.var.fields.reasonType === "cancel" ? c.json(ok(CANCEL_REASONS)) : c.json(ok(RETURN_REASONS)),
  )
  .post("/order/cancel", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const order = orderOf(customer, fields.orderId);
    // A missing reason gets the same answer as an unknown order.
    if (!order || !firstOf(fields.reasons).reasonId) return c.json(refuse("NOT_FOUND"));
    // This must be asked before the loop, because canCancel wants every piece at "Order
    // Processing" and the first moveTo ends that.
    if (!canCancel(order)) return c.json(refuse("CANCEL_NOT_POSSIBLE"));
    for (const piece of order.pieces) moveTo(customer, order, piece, "Cancelled");
    const refund = order.payable > 0 ? " Your bank gives your money back." : "";
    setStatus(order, "REFUNDED", `The order was cancelled.${refund}`);
    return c.json(ok({}));
  })
  .post("/order/returnImageUpload", byCustomer, (c) => {
    const { returnImage, reviewImage } = c.var.fields;
    // Each field may hold one file or several. Flattening puts them in one list, and the filter
    // drops absent fields and plain text.
    const photos = [returnImage, reviewImage].flat().filter((part) => part instanceof Blob);
    const links = photos.map((photo) => `${origin(c)}/images/review/${keepUpload(photo)}`);
    return c.json(links.length ? ok({}, { Image: links.join() }) : refuse("TRY_AGAIN"));
  })
  .post("/order/return", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const bought = asked(customer, fields);
    if (!bought) return c.json(refuse("NOT_FOUND"));
    const refusal = obstacle(bought, fields.shipment_uuid, firstOf(fields.item_info));
    if (refusal) return c.json(refuse(refusal));
    const { order, piece } = bought;
    // Anything other than "credits" means the original way of payment.
    const refundType = fields.refundType === "credits" ? "credits" : "originalMode";
    // From here on a second request is refused with RETURN_ALREADY_REQUESTED.
    piece.pickup = { id: newId(), kind: "return", refundType };
    moveTo(customer, order, piece, "Return Initiated");
    return c.json(ok({ returnId: piece.pickup.id }));
  })
  .post("/order/exchange", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const bought = asked(customer, fields);
    if (!bought) return c.json(refuse("NOT_FOUND"));
    const { order, piece } = bought;
    // What came in an exchange can't be exchanged again, though the return route doesn't refuse it
    // for that reason.
    const refusal = piece.replaces
      ? "RETURN_NOT_POSSIBLE"
      : obstacle(bought, fields.shipmentUuid, firstOf(fields.itemInfo));
    if (refusal) return c.json(refuse(refusal));
    const product = catalogue.byId(piece.row.productId);
    const sizes = product ? productRecord(product).Sizes : [];
    const size = sizes.find(({ ID }) => ID === Number(fields.productAttributeId));
    // Stock is checked before the pickup is written, so a refusal leaves the piece as it was. An
    // unknown size is refused the same way.
    if (!size?.Quantity) return c.json(refuse("NOT_ENOUGH_STOCK"));
    piece.pickup = { id: newId(), kind: "exchange", refundType: "credits" };
    moveTo(customer, order, piece, "Exchange Initiated");
    return c.json(ok({ orderId: sendInExchange(bought, size.ID).id }));
  })
  .post("/order/reOrder", byCustomer, (c) => {
    const { customer, device, fields } = c.var;
    const order = orderOf(customer, fields.orderId);
    // Only an order whose payment failed can be brought back, and only until it has been placed
    // again. An unknown order has no payment state and is refused here too.
    if (order?.payment.state !== "failed" || placedAgain(customer, order)) {
      return c.json(refuse("NOTHING_TO_PAY"));
    }
    const cart = cartById(customer.cartId) ?? openCart(device);
    if (bringBack(cart, order.rows)) return c.json(ok([{ cartId: cart.id }]));
    // When bringBack reports no success, the code goes out twice, in the refusal and in a list of
    // results.
    const code = "FEW_PRODUCTS_OUT_OF_STOCK";
    return c.json({ ...refuse(code), results: [{ msg: code }] });
  });
