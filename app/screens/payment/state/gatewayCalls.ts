/*
 * Each call to the main service is made from three parts: a route, a space-separated list of the
 * fields it may send, and, for some, a function that adds further fields. `route` joins these into
 * a body and sends it through `paymentCall`, so a field that is not named never leaves, even when
 * the caller gives it. The longer methods at the end chain or pair these calls and settle what the
 * caller gets when one of them fails.
 */
import { API_CONSTANTS as ROUTES } from "../../../api/constants";
import { apiClient } from "../../../api/http";
import type { Fields } from "../../../api/httpClient";
import { getJuspayApiData } from "../../../api/requests";
import { getPaymentHeader, getPaymentParams } from "../../../api/standard";
import { PaymentConstants as P } from "../../../config/paymentConstants";
import { PLATFORM } from "../../../platform/device";
import { dispatch } from "../../../store/holder";
import { runRequest } from "../../../store/requests/request";
import { SessionApi } from "../../../store/session/session";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { orderContext, paymentCall } from "./mainCalls";
import { paymentsHost } from "./savedCards";
import { getVisitorId } from "./visitorId";

// The main service's older way to pay, which no screen takes at present. Each call gives its answer and stores nothing.

/** What the caller gave of the named fields. An order's id is sent as a number. */
const pick = (given: Fields, names: string) =>
  Object.fromEntries(
    names
      .split(" ")
      .map((name) => [name, name === "orderId" ? toId(given[name]) : given[name]])
      .filter(([name, value]) => value !== undefined && !(name === "upi_name" && !value)),
  );

/**
 * The caller's fields are spread last, so they win over those that `more` adds. As `pick` drops
 * undefined values, a field the caller leaves out keeps the added value: with `ofOrder`, a given
 * `rcs` replaces the store's, and a missing one does not erase it.
 */
const route =
  <Results>(path: string, names: string, more?: (given: Fields) => Fields | Promise<Fields>) =>
  async (given: Fields = {}) =>
    paymentCall<Results>(path, { ...(await more?.(given)), ...pick(given, names) });

const ORDER =
  "customerId cartId addressId module role finalPayment buyNow rcs latitude longitude postcode";
/**
 * Gathered anew for each call, so the store's region and the visitor id are those of the moment
 * the order is made.
 */
const ofOrder = async () => ({
  ...orderContext(),
  userAgent: PLATFORM,
  cloudvisitorId: await getVisitorId(),
});

const RESULT =
  "resultInfo txnId bankTxnId txnAmount txnType gatewayName bankName mid paymentMode refundAmt txnDate";
/**
 * Nests the gateway's result under `pgResponse`, cut down to the names in `RESULT`. Given `{
 * orderId: "12", pgResponse: { status: "S", txnId: "t" } }`, it makes `{ buyNow: 0, pgResponse: {
 * txnId: "t", orderId: "12", STATUS: "S" } }`. The `buyNow` of 0 is only a default, since
 * `validateOrder` also picks the caller's.
 */
function ofResult({ orderId, pgResponse = {} }: Fields) {
  const result = pgResponse as Fields;
  return { buyNow: 0, pgResponse: { ...pick(result, RESULT), orderId, STATUS: result.status } };
}

const { PAYMENT_AUTH_MODE_OTP: OTP, PAYMENT_AUTH_MODE_USRPWD: PASSWORD } = P;
const BY_CARD = [OTP, "cardInfo finalPayment tokenizationConsent"] as const;
/**
 * For each payment mode, how the shopper is authorised and which fields go along besides those
 * that `paymentProcessApi` names itself.
 */
const MODES: Record<string, readonly [authMode: string, names: string]> = {
  [P.PAYMENT_MODE_CREDIT_CARD_TEXT]: BY_CARD,
  [P.PAYMENT_MODE_DEBIT_CARD_TEXT]: BY_CARD,
  [P.PAYMENT_MODE_UPI_INTENT]: [PASSWORD, "finalPayment buyNow upi_name"],
  [P.PAYMENT_MODE_UPI_TEXT]: [PASSWORD, "payerAccount buyNow upi_name"],
  [P.PAYMENT_MODE_WALLET_TEXT]: [OTP, ""],
  [P.PAYMENT_MODE_NET_BANKING_TEXT]: [PASSWORD, "channelCode buyNow"],
};
function ofMode(given: Fields) {
  // A mode that is not in the table falls back to the caller's own `authMode` and adds no fields.
  // For a listed mode the table decides, and the caller can't override it because
  // `paymentProcessApi` does not pick `authMode`.
  const [authMode = given.authMode, names = ""] = MODES[String(given.paymentMode)] ?? [];
  return { requestType: P.PAYMENT_REQUEST_MODE, authMode, ...pick(given, names) };
}

const WALLET = "customerId orderId transactionToken mobile brand";

// biome-ignore format: one line a call
export const gatewayCalls = {
  getPaytmPaymentChannels: route(ROUTES.GET_PAYTM_PAYMENT_CHANNEL, "cartId customerId referenceId accessToken"),
  getPaymentGateway: route(ROUTES.GET_PAYMENT_GATEWAY, "cartId customerId addressId module role storeId"),
  getPaytmToken: route(ROUTES.GET_PAYTM_PAYMENT_TOKEN, "cartId customerId"),
  getPaytmPaymentModeApi: route(ROUTES.GET_PAYTM_PAYMENT_MODE, "cartId customerId"),
  paymentProcessApi: route(ROUTES.PAYMENT_PROCESS, "customerId cartId orderId transactionToken paymentMode", ofMode),
  getPaytmPaymentOrder: route<Fields[]>(ROUTES.GET_PAYTM_ORDER, `${ORDER} transactionToken upi_name`, ofOrder),
  getPayTMInitiate: route(ROUTES.START_PAYTM_ORDER_INITIATE, "customerId orderId amount transactionToken upi_name"),
  paytmOtpApi: route(ROUTES.PAYTM_WALLET_OTP_REQUEST, WALLET),
  paytmWalletBalanceApi: route(ROUTES.GET_PAYTM_BALANCE, WALLET),
  placeFreeOrder: route(ROUTES.PAYMENT_FREE_ORDER, ORDER, ofOrder),
  validateOrder: route(ROUTES.ORDER_VALIDATE, "customerId orderId paymentGateway buyNow", ofResult),
  orderSurveyApi: route(ROUTES.GET_ORDER_SURVEY_API, "orderId customerId"),

  async getPaymentGatewayData(given: Fields) {
    // Neither call needs the other's answer, so both start at once. One that is refused or gets no
    // answer becomes an empty list, and the other's results are still given.
    const answers = await Promise.all([gatewayCalls.getPaymentGateway(given), gatewayCalls.getPaytmToken(given)]);
    const [gatewayResponse, tokenResponse] = answers.map((answer) => (answer?.success ? answer.results : []));
    return { gatewayResponse, tokenResponse };
  },
  async getPaytmOrders(given: Fields) {
    // Awaited first, so the order is asked for only after the session call has finished.
    await SessionApi();
    const ordered = await gatewayCalls.getPaytmPaymentOrder(given);
    const order = ordered?.success && ordered.results?.[0];
    // The order's own `orderId` and `amount` replace the caller's before the payment is initiated:
    // given 50 and an order of 40, 40 is sent. Without an order, the first answer is handed back
    // so the caller can see why.
    return order ? gatewayCalls.getPayTMInitiate({ ...given, ...pick(order, "orderId amount") }) : ordered;
  },
  async getPlaceFreeOrderApi(given: Fields) {
    const answer = await gatewayCalls.placeFreeOrder(given);
    // A missing answer is reported like a refusal; the caller gets the answer either way and need
    // not show the error again.
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
    return answer;
  },
  // Goes to the payments host with its own headers, not through `paymentCall`. The customer id is
  // read when the request runs.
  checkCustomerExists: () =>
    dispatch(runRequest({ slice: "payment", thunk: "checkCustomerExists", call: () => apiClient.get(paymentsHost(), `${ROUTES.CUSTOMER}/${getPaymentParams().customerId}`, getPaymentHeader()) })),
  validateCardApi: () =>
    dispatch(runRequest({ slice: "payment", thunk: "validateCardApi", call: () => getJuspayApiData(ROUTES.VALIDATE_CREDIT_DEBIT_CARD) })),
};
