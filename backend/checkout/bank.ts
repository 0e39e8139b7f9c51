/*
 * Settles a started charge by what the shopper chose at the test bank. The order is found first,
 * then the charge is checked, and only then is its status set and, after a direct payment, the
 * card kept.
 */
import { Hono } from "hono";
import { type Asker, byAnyone } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { findOrder, isOrder } from "../orders/store";
import { type Customer, newId } from "../state";
import { chargeOf, setStatus, setStatusLater } from "./charges";

const SLOW = 20_000;

type Card = { lastDigits: string; brand: string; type: string };

function keepCard(customer: Customer, { lastDigits, brand, type }: Card) {
  const card_number = `XXXX-XXXX-XXXX-${lastDigits}`;
  // A card kept before under the same masked number is replaced, with a new token and at the end
  // of the list.
  const others = customer.cards.filter((card) => card.card_number !== card_number);
  const card = {
    card_token: `card-${newId()}`,
    card_number,
    card_brand: brand,
    cardScheme: brand,
    expiryDate: "",
    card_type: type,
    card_issuer: "Test Bank",
    juspay_bank_code: "JP_TEST",
    tokenize_support: true,
    token: { cvv_less_support: brand === "RUPAY" },
  };
  customer.cards = [...others, card];
}

/** Hears from the payment SDK's stand-in what the shopper did at the test bank. */
export const bank = new Hono<Asker>().post("/outcome", byAnyone, (c) => {
  const { orderId, clientAuthToken, outcome, cardToKeep } = c.var.fields;
  const found = findOrder(isOrder(orderId));
  const charge = chargeOf(found?.order);
  // Once a charge has left STARTED, a repeated report is refused and changes nothing.
  if (!found || !charge || charge.token !== clientAuthToken || charge.status !== "STARTED") {
    return c.json(refuse("ORDER_CLOSED"));
  }
  const { customer, order } = found;

  if (outcome === "pending") setStatus(order, "PENDING_VBV");
  else if (outcome === "decline") {
    setStatus(order, "AUTHORIZATION_FAILED", "Your bank has declined the payment.");
  } else if (outcome !== "pay") {
    // Any other outcome, even a missing one, counts as cancelled.
    setStatus(order, "AUTHENTICATION_FAILED", "The payment was cancelled. Nothing was charged.");
  } else if (charge.vpa === "slow@ybl") {
    // This account pays only after a wait, and its branch keeps no card.
    setStatus(order, "PENDING_VBV");
    setStatusLater(order, SLOW, "CHARGED");
  } else {
    setStatus(order, "CHARGED");
    if (cardToKeep) keepCard(customer, cardToKeep as Card);
  }
  return c.json(ok({}));
});
