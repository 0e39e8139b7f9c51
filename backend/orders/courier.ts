/*
 * Plays the courier's side: it tells what a shipment holds and what may come back, where it picks
 * up, and how a parcel is doing. Numbers come from the pieces themselves, so a waybill, key or
 * tracking number is matched by computing it again for each piece. The app takes the shipment and
 * item ids from the first route and sends them back with a return or exchange.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import { canComeBack, courierKeyOf, skuOf, waybillOf } from "./line";
import { orderNumber, type Piece } from "./order";
import { STATUSES } from "./statuses";
import { findOrder } from "./store";

export const courierIdOf = ({ id }: Piece) => `item-${id}`;
export const shipmentUuidOf = ({ shipment }: Piece) => `shipment-${shipment}`;

/** The courier delivers to Kolkata, but fetches nothing from there. */
export const hasPickup = (pincode: unknown) => /^(?!70)\d{6}$/.test(String(pincode));

const FAILED = { meta: { success: false } };

/**
 * Finds the first order with a matching piece and keeps only its matching pieces, so a hit has at
 * least one.
 */
function travelling(matches: (piece: Piece) => boolean) {
  const found = findOrder(({ pieces }) => pieces.some(matches));
  return found && { ...found, pieces: found.order.pieces.filter(matches) };
}

/**
 * Without a piece the page says that the number is unknown, and leaves out the explanation and the
 * last scan.
 */
const trackingPage = (number: string, piece?: Piece) =>
  html`<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Tracking ${number}</title>
<body style="margin:0;font:15px/1.5 system-ui,sans-serif;color:#222">
  <header style="padding:16px 20px;background:#14324f;color:#fff;font-weight:600">Parcel tracking</header>
  <main style="padding:20px">
    <div style="color:#777">Tracking number ${number}</div>
    <h1 style="font-size:22px">${piece?.status ?? "We don't know this number"}</h1>
    ${piece && html`<p>${STATUSES[piece.status]?.[1]}.</p><p style="color:#777">Last scan: ${new Date(piece.since).toLocaleString("en-IN")}</p>`}
  </main>
</body>`;

/** The courier's own service, mounted at /courier. It knows nothing of the app's sessions. */
export const courier = new Hono()
  .get("/returns/fetch_return_info/", (c) => {
    const { key, waybill } = c.req.query();
    // Pieces that haven't been shipped have shipment 0. Without the first condition they would all
    // answer to "T0".
    const found = travelling(
      (piece) => piece.shipment > 0 && waybillOf(piece) === waybill && courierKeyOf(piece) === key,
    );
    // The waybill is made from the shipment number, so all pieces found share one shipment and the
    // first can speak for them.
    const first = found?.pieces[0];
    if (!first) return c.json(FAILED);
    const { customer, order, pieces } = found;
    return c.json({
      meta: { success: true },
      result: {
        item_info: pieces.map((piece) => ({
          sku: skuOf(piece),
          id: courierIdOf(piece),
          shipment_eligible_for_return: canComeBack(piece),
          eligible_quantity_can_be_return: canComeBack(piece) ? 1 : 0,
        })),
        return_address: [
          {
            tracking_info__messagingconsumer__email: customer.email,
            tracking_info__messagingconsumer__phone: order.address?.phone_mobile,
          },
        ],
        shipment_uuid: shipmentUuidOf(first),
        order_type: "PREPAID",
        reference_number: orderNumber(order),
      },
    });
  })
  .post("/serviceability/serviceability_api/", async (c) => {
    // A body that isn't JSON becomes undefined and ends in the same failure as one that isn't a
    // list.
    const asked: unknown = await c.req.json().catch(() => undefined);
    if (!Array.isArray(asked) || !c.req.query("key")) return c.json(FAILED);
    // Answers keep the order of the questions. An entry without a pincode is not serviceable.
    const result = asked.map((way) => ({
      serviceable: { PREPAID: hasPickup(way?.pickup_pincode) },
    }));
    return c.json({ meta: { success: true }, result });
  })
  .get("/track/:number", (c) => {
    const number = c.req.param("number");
    // A parcel has a "T" number on its way out and an "R" number, from its pickup, on its way
    // back. Both lead to the same piece.
    const found = travelling(
      (piece) => piece.shipment > 0 && [waybillOf(piece), `R${piece.pickup?.id}`].includes(number),
    );
    return c.html(trackingPage(number, found?.pieces[0]));
  });
