import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../../../store/featureSlice";

type Phase =
  | "idle"
  | "preparing"
  | "ready"
  | "starting"
  | "inSdk"
  | "checking"
  | "waiting"
  | "confirming"
  | "unconfirmed"
  | "placed";

export type AttemptOrder = {
  orderId: number | string;
  orderNumber: string;
  cartId: number;
  buyNow: 0 | 1;
  isFree?: boolean;
  /** The payments service has said so, or has taken the order as a free one. */
  isPaid?: boolean;
};

/** The one payment that the app has under way. */
export type Attempt = {
  phase: Phase;
  order?: AttemptOrder;
  /** The preparation failed, and waits to be tried again. */
  isStalled?: boolean;
  /** The payment before failed, and no new order has been made since. */
  hasFailed?: boolean;
};

export type AttemptEvent =
  | { type: "ordered" | "undecided" | "unconfirmed"; order: AttemptOrder }
  | {
      type:
        | "prepare"
        | "stalled"
        | "left"
        | "reset"
        | "start"
        | "refused"
        | "handedOver"
        | "check"
        | "lapsed"
        | "failed"
        | "paid"
        | "confirmed";
    };

/** What may happen in each phase, and where it leads. */
// biome-ignore format: one line a phase
const NEXT: Record<Phase, Partial<Record<AttemptEvent["type"], Phase>>> = {
  idle: { prepare: "preparing", undecided: "waiting", unconfirmed: "unconfirmed", confirmed: "placed", reset: "idle" },
  preparing: { prepare: "preparing", stalled: "preparing", ordered: "ready", left: "idle", reset: "idle" },
  ready: { prepare: "preparing", ordered: "ready", start: "starting", left: "idle", reset: "idle" },
  starting: { ordered: "starting", undecided: "waiting", unconfirmed: "unconfirmed", refused: "ready", failed: "idle", handedOver: "inSdk", paid: "confirming" },
  inSdk: { check: "checking" },
  checking: { paid: "confirming", undecided: "waiting", lapsed: "idle", failed: "idle" },
  waiting: { undecided: "waiting", unconfirmed: "unconfirmed", lapsed: "idle", failed: "idle", confirmed: "placed" },
  confirming: { unconfirmed: "unconfirmed", lapsed: "idle", confirmed: "placed" },
  unconfirmed: { unconfirmed: "unconfirmed", lapsed: "idle", failed: "idle", confirmed: "placed" },
  placed: { prepare: "preparing", undecided: "waiting", unconfirmed: "unconfirmed", confirmed: "placed", reset: "idle" },
};

/** The attempt after an event; undefined when the event has no place in its phase. */
export function transition(attempt: Attempt, event: AttemptEvent): Attempt | undefined {
  const phase = NEXT[attempt.phase][event.type];
  if (!phase) return undefined;
  if ("order" in event) return { phase, order: event.order };
  if (event.type === "reset") return { phase };
  const hasOrder = phase !== "idle" && phase !== "preparing";
  return {
    phase,
    order: hasOrder ? attempt.order : undefined,
    isStalled: event.type === "stalled",
    hasFailed: event.type === "failed" || attempt.hasFailed,
  };
}

/** Money may be moving: nobody leaves, and nothing changes the cart. */
export const isRunning = ({ phase }: Attempt) =>
  ["starting", "inSdk", "checking", "confirming"].includes(phase);

/** Money may have moved, and no order is placed yet. The shopper may go, but not pay again. */
export const isOpen = ({ phase }: Attempt) => phase === "waiting" || phase === "unconfirmed";

const initialState: { attempt: Attempt } = { attempt: { phase: "idle" } };

export const AttemptSlice = createFeatureSlice({
  storeKey: "PaymentAttemptReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    attemptMoved: (state, { payload }: PayloadAction<AttemptEvent>) => {
      state.attempt = transition(state.attempt, payload) ?? state.attempt;
    },
  },
});

export const { attemptMoved } = AttemptSlice.actions;
