import type { Context } from "hono";
import { createMiddleware } from "hono/factory";
import { type Customer, customerById, type Device, deviceByToken } from "../state";
import { refuse } from "./envelope";

export type Fields = Record<string, unknown>;
export type Asker = { Variables: { fields: Fields; device: Device; customer: Customer } };

/** What was sent, wherever it travels: in a JSON body, a form or the query. */
async function readFields({ req }: Context): Promise<Fields> {
  if (req.method === "GET") return req.query();
  if (req.header("content-type")?.startsWith("multipart/")) return req.parseBody({ all: true });
  return req.json().catch(() => ({}));
}

/** For what anybody may know, such as products. A link can open them before the device is registered. */
export const byAnyone = createMiddleware<Asker>(async (c, next) => {
  c.set("fields", await readFields(c));
  return next();
});

/** Who is signed in on the device, for answers that anybody may have. */
export const askingCustomer = ({ req }: Context) =>
  customerById(deviceByToken(req.header("devicetoken"))?.customerId ?? 0);

/**
 * Lets a registered device ask, for the customer who is signed in on it or for a guest, and for nobody else.
 * It stands before each handler: a pattern for many paths would reach into other services.
 */
export const byDevice = createMiddleware<Asker>(async (c, next) => {
  const fields = await readFields(c);
  const device = deviceByToken(c.req.header("devicetoken") ?? fields.deviceToken);
  const customerId = Number(fields.customerId) || 0;
  if (!device || (customerId && customerId !== device.customerId)) {
    return c.json(refuse("INVALID_SESSION"));
  }
  c.set("fields", fields);
  c.set("device", device);
  return next();
});

/** The same, for customers only. */
export const byCustomer = createMiddleware<Asker>((c, next) =>
  byDevice(c, async () => {
    const customer = customerById(c.var.device.customerId);
    if (!customer) {
      c.res = c.json(refuse("LOGIN_REQUIRED"));
      return;
    }
    c.set("customer", customer);
    await next();
  }),
);
