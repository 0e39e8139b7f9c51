/*
 * Walks an attempt from the idle phase through a string of event names and checks where it ends. A
 * row gives the events, the final phase and a lock word: "running" and "open" stand for
 * `isRunning` and `isOpen`, and "free" for neither. `transition` is called directly, so no store
 * takes part.
 */
import { type Attempt, type AttemptEvent, isOpen, isRunning, transition } from "./attemptSlice";

const order = { orderId: 7, orderNumber: "MQ7", cartId: 1, buyNow: 0 } as const;

/** Events that have no place are passed over, as in the app. */
const after = (events: string) =>
  events.split(" ").reduce<Attempt>(
    (attempt, type) => {
      // The union gives an order to these three events alone; the others go in with just their
      // type.
      const event = ["ordered", "undecided", "unconfirmed"].includes(type)
        ? { type, order }
        : { type };
      return transition(attempt, event as AttemptEvent) ?? attempt;
    },
    { phase: "idle" },
  );

const READY = "prepare ordered";
const SENT = `${READY} start handedOver`;

// biome-ignore format: one line a case
test.each([
  ["prepare start", "preparing", "free"],
  ["prepare left ordered", "idle", "free"],
  [`${READY} start refused`, "ready", "free"],
  [`${READY} start start left reset prepare`, "starting", "running"],
  [`${READY} start paid confirmed`, "placed", "free"],
  [`${SENT} left reset prepare start failed paid`, "inSdk", "running"],
  [`${SENT} check failed`, "idle", "free"],
  [`${SENT} check undecided left reset prepare start`, "waiting", "open"],
  [`${SENT} check paid unconfirmed left reset prepare start`, "unconfirmed", "open"],
  [`${SENT} check paid unconfirmed confirmed`, "placed", "free"],
  ["undecided prepare", "waiting", "open"],
  ["undecided lapsed prepare ordered", "ready", "free"],
])("%s ends in %s, %s", (events, phase, lock) => {
  const attempt = after(events);
  expect(attempt.phase).toBe(phase);
  expect([isRunning(attempt), isOpen(attempt)]).toEqual([lock === "running", lock === "open"]);
  // `toBe` compares identity, so a locked payment must still hold the very order it began with.
  if (lock !== "free") expect(attempt.order).toBe(order);
});
