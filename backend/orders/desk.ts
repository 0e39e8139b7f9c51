import { Hono } from "hono";
import { html } from "hono/html";
import { catalogue } from "../catalogue/catalogue";
import { allCustomers } from "../state";
import { type Bought, boughtBy } from "./line";
import { orderNumber } from "./order";
import { advance } from "./progress";
import { STATUSES, statusOf } from "./statuses";
import { findOrder, isOrder } from "./store";

function row({ customer, order, piece }: Bought) {
  const status = statusOf(customer, order, piece);
  const next = order.payment.state === "paid" && STATUSES[status]?.[2];
  return html`<tr>
    <td>${customer.mobile}</td><td>${orderNumber(order)}</td><td>${piece.id}</td>
    <td>${catalogue.byId(piece.row.productId)?.name}</td><td>${status}</td>
    <td>${next && html`<a href="?order=${order.id}&item=${piece.id}">${next}</a>`}</td>
  </tr>`;
}

/**
 * Plays warehouse and courier, mounted at /dev/orders: it lists all lines, each with a link to its next status.
 * `?order=MQ1070012` moves all lines of an order on, `&item=1070012001` one of them, `&to=Delivered` up to that status.
 */
export const orderDesk = new Hono().get("/", (c) => {
  const { order: key, item, to } = c.req.query();
  if (!key) {
    const rows = allCustomers().flatMap(boughtBy).map(row);
    return c.html(html`<!doctype html><title>Orders</title>
      <table cellpadding="6" style="font:14px system-ui">${rows}</table>`);
  }
  const found = findOrder(isOrder(key));
  if (found?.order.payment.state !== "paid") return c.text("No such paid order", 404);
  if (to && !Object.hasOwn(STATUSES, to)) return c.text(Object.keys(STATUSES).join("\n"), 400);
  const { customer, order } = found;
  for (const piece of order.pieces.filter(({ id }) => !item || id === Number(item))) {
    advance(customer, order, piece, to);
  }
  return c.redirect(c.req.path);
});
