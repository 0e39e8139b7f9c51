import { type Attempt, type AttemptEvent, isOpen, isRunning, transition } from "./attemptSlice";

const order = { orderId: 7, orderNumber: "MQ7", cartId: 1, buyNow: 0 } as const;

/** Events that have no place are passed over, as in the app. */
const after = (events: string) =>
  events.split(" ").reduce<Attempt>(
    (attempt, type) => {
      const event = ["ordered", "resumed"].includes(type) ? { type, order } : { type };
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
  [`${SENT} check undecided check paid`, "confirming", "running"],
  [`${SENT} check paid stalled failed left reset prepare start`, "confirming", "open"],
  [`${SENT} check paid stalled paid confirmed`, "placed", "free"],
  ["resumed prepare", "waiting", "open"],
])("%s ends in %s, %s", (events, phase, lock) => {
  const attempt = after(events);
  expect(attempt.phase).toBe(phase);
  expect([isRunning(attempt), isOpen(attempt)]).toEqual([lock === "running", lock === "open"]);
  if (lock !== "free") expect(attempt.order).toBe(order);
});
