/*
 * Sends the checkout's order, payment method, status, VPA and transaction requests to the payments
 * host and returns their answers. The calls go through `ask`, which wraps the HTTP call and an
 * optional valibot reader in a customer request and dispatches it to the store. Starting a
 * transaction takes more steps: the request is split into body and SDK params, the visitor id is
 * awaited, and a changed cart's refusal is turned into an ordinary answer before the results are
 * flattened with the outcome.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { type ApiResponse, apiClient, type Reply } from "../../../api/http";
import { HttpError } from "../../../api/httpClient";
import { asSent, listOf, maybe, requiredListOf, text } from "../../../api/reading";
import { getPaymentHeader, getPaymentParams } from "../../../api/standard";
import { dispatch } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { Request } from "../../../store/requests/request";
import { gatewayReader } from "./methods";
import { paymentsHost, postPayments } from "./savedCards";
import { type TransactionRequest, transactionFields } from "./transaction";
import { getVisitorId } from "./visitorId";

// The payments service. Each call gives the answer, also a refusing one; null when none came or it can't be read.

type Id = number | string;

/**
 * `Results` is inferred from the reader. The cast on `call` is needed because the HTTP calls are
 * typed as plain replies.
 */
const ask = <Results>(
  thunk: string,
  call: () => Promise<Reply | null>,
  reader?: v.GenericSchema<unknown, Results>,
) =>
  dispatch(
    customerRequest({
      slice: "paymentsClient",
      thunk,
      call: call as Request<Results>["call"],
      reader,
    }),
  );

const orderReader = v.looseObject({
  orderId: asSent,
  orderNumber: text,
  customer_id: maybe(text),
  juspay: v.looseObject({ client_auth_token: text, client_auth_token_expiry: maybe(asSent) }),
});
export type CreatedPaymentOrder = v.InferOutput<typeof orderReader>;

export const createOrder = () =>
  ask("createOrder", () => postPayments(API_CONSTANTS.GET_ORDERS), orderReader);

export const getPaymentMethodsApi = (page: string = API_CONSTANTS.CHECKOUT_PAYMENT) =>
  ask(
    "getPaymentMethodsApi",
    () =>
      apiClient.get(paymentsHost(), `/v1${API_CONSTANTS.GET_PAYMENT_METHODS}`, getPaymentHeader(), {
        ...getPaymentParams(),
        page,
      }),
    requiredListOf(gatewayReader),
  );

export const getOrderStatus = (orderId: Id) =>
  ask(
    "getOrderStatus",
    () => postPayments(API_CONSTANTS.POST_ORDER_STATUS, { orderId }),
    v.looseObject({ status: maybe(text), bank_error_message: maybe(text) }),
  );

export const verifyVPA = (vpa: string) =>
  ask(
    "verifyVPA",
    () => postPayments(API_CONSTANTS.VERIFY_VPA, { vpa }),
    v.looseObject({ status: maybe(text) }),
  );

const transactionReader = v.looseObject({
  redirectUrl: maybe(text),
  OutOfStockProducts: listOf(
    v.looseObject({ product_id: maybe(asSent), product_attribute: maybe(asSent) }),
  ),
  /** The order no longer fits the cart. */
  refresh: maybe(v.boolean()),
});

/** The service refuses a cart that has changed with the status 400. */
function asRefresh(error: unknown): Reply {
  const response = error instanceof HttpError ? error.response : undefined;
  const data = response?.data as ApiResponse<object> | undefined;
  // Other statuses, a 400 without results and errors that aren't an `HttpError` are thrown on
  // unchanged.
  if (response?.status !== 400 || !data?.results) throw error;
  return {
    ...response,
    data: { ...data, success: false, results: { ...data.results, refresh: true } },
  };
}

/** Announces a transaction. Nothing is charged before the SDK has it. */
export async function initiateTransactionApi(
  request: TransactionRequest,
  order: { orderId: Id; pgId: Id; buyNow: 0 | 1 },
) {
  const { body, SDKParams } = transactionFields(request);
  const cloudVisitorId = await getVisitorId();
  // `body` is spread last, so its fields win over those of the same name before it.
  const fields = { ...order, paymentMethodType: request.paymentMethod, cloudVisitorId, ...body };
  // The catch sits inside the call, so the customer request sees a changed cart as an answer
  // instead of a failure.
  const answer = await ask("initiateTransactionApi", () =>
    postPayments(API_CONSTANTS.GET_TXNS, fields).catch(asRefresh),
  );
  const results = answer?.results;
  // `ask` got no reader here, so the results are parsed now. Null or a string is read as an empty
  // object.
  const read = v.parse(transactionReader, results && typeof results === "object" ? results : {});
  // No answer gives `success` and `isRefused` both false; an answer without success gives
  // `isRefused` true.
  const success = !!answer?.success;
  // Without an answer, a free order may have been placed all the same.
  return { ...read, success, isRefused: !!answer && !success, msg: answer?.msg, SDKParams };
}
