/*
 * Serves the reasons for contacting customer care and takes in the message itself. The reasons are
 * fixed lists, chosen by query, and a message is accepted if its issueDetails are not empty.
 */
import { Hono } from "hono";
import { type Asker, byDevice } from "./asker";
import { ok, refuse } from "./envelope";

/**
 * Order reasons differ from general ones in both numbers, so a new reason has to go through the
 * right helper.
 */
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
const OTHERS = ["My account, credits or points", "Something else"].map(general);

/** Customer care, mounted at /api. */
export const contact = new Hono<Asker>()
  .get("/contact/reasons", (c) => {
    const { orderReport, personalization } = c.req.query();
    // Any value that is not empty wins here, before orderReport is looked at.
    if (personalization) return c.json(ok(OF_CUSTOM_SHIRTS));
    // Only the exact text "true" leaves out the general reasons, giving five instead of seven.
    return c.json(ok(orderReport === "true" ? OF_ORDERS : [...OF_ORDERS, ...OTHERS]));
  })
  .post("/contact", byDevice, (c) =>
    c.var.fields.issueDetails
      ? c.json({ ...ok({}), msg: ["QUERY_POSTED_SUCCESSFULLY"] })
      : c.json(refuse("TRY_AGAIN")),
  );
