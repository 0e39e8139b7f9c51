/*
 * Plays the payment SDK within the app. `process` either answers a query through an event or opens
 * a visit, which waits until the sheet that shows the bank calls its `end` with an outcome. That
 * posts the outcome to the back end and then sends `process_result`. Two sets carry the news:
 * `listeners` get SDK events as JSON texts, while `watchers` hear only that the visit has changed
 * and read it through `testBank.visit`.
 */
import { SERVER } from "../../config/hosts";
import { PaymentConstants } from "../../config/paymentConstants";
import type { Fields, PaymentSdk } from "./interfaces";

export type Outcome = "pay" | "decline" | "pending" | "close";

/** A transaction that waits for what the shopper does at the test bank. */
type Visit = { orderId: string; end: (outcome: Outcome) => Promise<void> };

const UPI_APPS = [
  {
    appName: PaymentConstants.GPAY_UPINAME_ANDROID,
    packageName: PaymentConstants.GPAY_PACKAGE_NAME,
  },
  { appName: PaymentConstants.PHONEPE_UPINAME, packageName: PaymentConstants.PHONEPE_PACKAGE_NAME },
];

const SCHEMES: [RegExp, string][] = [
  [/^4/, "VISA"],
  [/^5[1-5]/, "MASTERCARD"],
  [/^3[47]/, "AMEX"],
  [/^(60|65|81|82)/, "RUPAY"],
];
const FOREIGN = /^4000/;

function cardInfo(number: string) {
  // The first match wins, and a number that matches none counts as DINERS: 400012 gives VISA,
  // CREDIT and UNITED STATES, 652100 gives RUPAY, DEBIT and INDIA.
  const brand = SCHEMES.find(([start]) => start.test(number))?.[1] ?? "DINERS";
  return {
    brand,
    type: brand === "RUPAY" ? "DEBIT" : "CREDIT",
    country: FOREIGN.test(number) ? "UNITED STATES" : "INDIA",
    tokenizeSupport: brand !== "AMEX",
  };
}

const listeners = new Set<(event: string) => void>();
const watchers = new Set<() => void>();
let isInitialised = false;
let visit: Visit | undefined;

async function emit(event: string, payload: Fields) {
  await Promise.resolve(); // an SDK never answers within the call
  for (const listener of listeners) listener(JSON.stringify({ event, error: false, payload }));
}

function setVisit(next?: Visit) {
  visit = next;
  for (const watcher of watchers) watcher();
}

function transact({ action, orderId, clientAuthToken, cardNumber, tokenize }: Fields) {
  const number = String(cardNumber ?? "");
  // Falsy without a number or the wish to keep it; otherwise it holds the card's traits and last
  // four digits, not the whole number.
  const cardToKeep = number && tokenize && { ...cardInfo(number), lastDigits: number.slice(-4) };
  const end = async (outcome: Outcome) => {
    // A visit ends once: on a second call, or after a newer visit has taken its place, `visit` no
    // longer holds this very function.
    if (visit?.end !== end) return;
    setVisit();
    await fetch(`${SERVER}/payments/sdk/outcome`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ orderId, clientAuthToken, outcome, cardToKeep }),
    }).catch(() => {}); // the order then stays pending, as it would with a real bank
    // Comes after the post has settled, so a listener that now asks the back end for the order
    // doesn't overtake the outcome.
    await emit("process_result", { action, orderId, status: outcome });
  };
  setVisit({ orderId: String(orderId), end });
}

/** The payment SDK where the provider's own can't run. Only the back end says whether an order is paid. */
export const testBankSdk: PaymentSdk = {
  addListener(_name, listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  initiate() {
    isInitialised = true;
    emit("initiate_result", { action: "initiate" });
  },
  isInitialised: async () => isInitialised,
  process(text) {
    const { payload } = JSON.parse(text);
    const { action, getAvailableApps, cardBin } = payload;
    if (getAvailableApps) {
      const availableApps = process.env.EXPO_OS === "web" ? [] : UPI_APPS;
      emit("process_result", { action, availableApps });
    } else if (action === "cardInfo") emit("process_result", { action, ...cardInfo(cardBin) });
    else transact(payload);
  },
};

/** For the sheet that shows the bank. */
export const testBank = {
  visit: () => visit,
  subscribe(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};
