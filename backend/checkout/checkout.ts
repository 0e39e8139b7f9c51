import { Hono } from "hono";
import { bank } from "./bank";
import { confirmation, survey } from "./confirmation";
import { offers } from "./offers";
import { payments, preparation } from "./payments";

/** The way from a filled bag to a placed order. */
export const checkout = new Hono()
  .route("/api", offers)
  .route("/api", preparation)
  .route("/api", confirmation)
  .route("/payments", payments)
  .route("/payments/sdk", bank)
  .route("/survey", survey);
