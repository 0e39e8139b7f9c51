import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { Fields } from "../../../api/httpClient";
import { listOf, maybe, text } from "../../../api/reading";
import { GET_APP_CONFIG } from "../../../config/environment";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { PaymentSdk } from "../../../platform/sdks/interfaces";
import { sdks } from "../../../platform/sdks/sdks";
import { answerOf } from "../../../platform/systemWindow";
import { addLogToClipboard } from "../../../store/requests/callLog";
import { uuid } from "../../../utils/ids";
import { logError } from "../../../utils/logging/log";

const optionalText = maybe(text);
const eventReader = v.looseObject({
  event: text,
  error: maybe(v.boolean()),
  errorMessage: optionalText,
  payload: v.nullish(
    v.looseObject({
      action: optionalText,
      status: optionalText,
      orderId: optionalText,
      availableApps: maybe(listOf(v.object({ appName: text, packageName: text }))),
      brand: optionalText,
      country: optionalText,
      type: optionalText,
      juspayBankCode: optionalText,
      tokenizeSupport: maybe(v.boolean()),
    }),
    {},
  ),
});
export type PaymentSdkEvent = v.InferOutput<typeof eventReader>;
export type UpiApp = NonNullable<PaymentSdkEvent["payload"]["availableApps"]>[number];

const PATIENCE = 10_000;
const mode = PaymentConstants.JUSPAY;
/** The same for all requests of a run. */
const requestId = uuid();

function stringifyPayload(payload: Fields) {
  const data = { service: GET_APP_CONFIG()?.Juspay.Service, requestId, payload };
  addLogToClipboard({ route: `Req: ${payload.action}`, data, status: 200, mode });
  return JSON.stringify(data);
}

type Question = "initiate" | "apps" | "cardInfo" | "transaction";

/** The SDK answers each request once, and those of a kind in their order. */
const open: { question: Question; orderId?: unknown; end: (event?: PaymentSdkEvent) => void }[] =
  [];

function questionOf({ event, payload }: PaymentSdkEvent): Question | undefined {
  if (event === "initiate_result") return "initiate";
  if (event !== "process_result") return undefined;
  if (payload.action === UIStrings.CARD_INFO) return "cardInfo";
  // The answer to a failed look-up of the apps lacks the list by which it is known.
  const mayBeApps = payload.action === "upiTxn" && !payload.orderId && !payload.status;
  const isAsked = open.some(({ question }) => question === "apps");
  return payload.availableApps || (mayBeApps && isAsked) ? "apps" : "transaction";
}

/** What answers nothing that was asked is only logged. */
function onEvent(json: string) {
  try {
    const event = v.parse(eventReader, JSON.parse(json));
    const { action, orderId } = event.payload;
    const status = event.error ? "" : 200;
    addLogToClipboard({ route: `Res: ${action ?? event.event}`, data: event, status, mode });

    const kind = questionOf(event);
    const asked = open.find(
      (one) => one.question === kind && (!orderId || !one.orderId || one.orderId === orderId),
    );
    asked?.end(event);
  } catch {
    logError("An unreadable event", "sdkSession");
  }
}

let heard: PaymentSdk | undefined;

/** Undefined when the SDK didn't take the request, or not answer within the patience. */
function ask(question: Question, payload: Fields, patience?: number) {
  return new Promise<PaymentSdkEvent | undefined>((answer) => {
    const sdk = sdks.payment;
    if (!sdk) return answer(undefined);
    // The app's one subscription, which lasts for the run: a result must be heard whatever is on the screen.
    if (heard !== sdk) sdk.addListener("HyperEvent", onEvent);
    heard = sdk;
    // A request that is given up must not take the answer to the next of its kind.
    const timer = patience && setTimeout(() => asked.end(), patience);
    const asked: (typeof open)[number] = {
      question,
      orderId: payload.orderId,
      end(event) {
        if (timer) clearTimeout(timer);
        if (open.includes(asked)) open.splice(open.indexOf(asked), 1);
        answer(event);
      },
    };
    open.push(asked);
    try {
      if (question === "initiate") sdk.initiate(stringifyPayload(payload));
      else sdk.process(stringifyPayload(payload));
    } catch {
      logError("A request was refused", "sdkSession", question);
      asked.end();
    }
  });
}

export const canPay = () => !!sdks.payment;

let initiatedFor: string | undefined;

/** False when the SDK didn't get ready. */
export async function initializePaymentSDK(customerId = "") {
  if (initiatedFor === customerId && (await sdks.payment?.isInitialised())) return true;
  const { MID: merchantId, CID: clientId, ENV: environment } = GET_APP_CONFIG()?.Juspay ?? {};
  const payload = { action: API_CONSTANTS.INITIATE, merchantId, clientId, customerId, environment };
  open.find(({ question }) => question === "initiate")?.end();
  const event = await ask("initiate", payload, PATIENCE);
  const isReady = !!event && !event.error;
  if (isReady) initiatedFor = customerId;
  return isReady;
}

export async function getAvailableUpiApps() {
  const payload = { action: "upiTxn", getAvailableApps: true, showLoader: false };
  const event = await ask("apps", payload, PATIENCE);
  return (!event?.error && event?.payload.availableApps) || [];
}

export const getCardInfo = (cardBin: string, clientAuthToken: string) =>
  ask(
    "cardInfo",
    { action: UIStrings.CARD_INFO, cardBin, clientAuthToken, checkTokenizeSupport: true },
    PATIENCE,
  );

/** Ends when the SDK has given the transaction back and left. Its own word on the outcome is never trusted. */
export async function processTransaction(
  orderId: string,
  clientAuthToken: string,
  SDKParams: Fields,
) {
  await ask("transaction", { orderId, clientAuthToken, ...SDKParams });
  // On an iPhone the buy-now sheet can't close yet: the bank's page above it is still leaving.
  await answerOf(Promise.resolve());
}
