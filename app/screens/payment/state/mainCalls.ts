/*
 * Steps of paying on the main service go through `paymentCall`, which runs them as requests of the
 * current customer under the "payment" slice. Answers are checked against valibot schemas in two
 * ways: `confirmOrderApi` hands its reader to the request, while `getPaymentStatus` parses the
 * answer itself once it is back. The schemas are loose, so fields they don't list still reach the
 * callers.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { Fields, HttpHeaders } from "../../../api/httpClient";
import { asSent, listOf, maybe, numeric, text } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { region } from "../../../api/standard";
import { PaymentConstants } from "../../../config/paymentConstants";
import { dispatch, getState } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { Request } from "../../../store/requests/request";
import { toId } from "../../../utils/ids";

type Id = number | string;
type Options<Results> = {
  reader?: Request<Results>["reader"];
  headers?: HttpHeaders;
  timeout?: number;
};

/** A step of paying on the main service. The standard body names customer and cart. Null when no answer came. */
export const paymentCall = <Results>(
  route: string,
  body: Fields,
  options: Options<Results> = {},
) => {
  const { reader, headers, timeout } = options;
  const shopid = PaymentConstants.PAYMENT_AND_CHECKOUT_SHOP_ID;
  return dispatch(
    customerRequest<Results>({
      slice: "payment",
      thunk: route,
      // The shop id comes first, so a `shopid` among the caller's headers would replace it.
      call: () => postDataApi(route, body, { shopid, ...headers }, timeout),
      reader,
    }),
  );
};

/** Where and after which recommendations an order is made. */
export function orderContext() {
  // Read from the store at each call, because region and recommendations can change between
  // orders. The same region goes out under two names, `regionId` and `rid`.
  const regionId = region(getState());
  return { rcs: getState().HomeReducers.rcsValue, regionId, rid: regionId };
}

const optionalText = maybe(text);
const amount = maybe(numeric);
const reductions = listOf(v.looseObject({ value_tax_incl: amount }));

/**
 * Only `order` and its `id_order` are demanded outright; the other fields are wrapped in `maybe`
 * or `listOf`. Keep it so when adding fields: a payment counts as placed only when its
 * confirmation comes back with results, and `follow` postpones it otherwise.
 */
const confirmationReader = v.looseObject({
  order: v.looseObject({
    id_order: asSent,
    orderNo: optionalText,
    module: optionalText,
    payment: optionalText,
    total_paid: amount,
    discounts: maybe(
      v.looseObject({
        coupons: reductions,
        loyalty: reductions,
        credits: reductions,
        egv: reductions,
      }),
    ),
  }),
  userOrderDetails: listOf(
    v.looseObject({
      originalPrice: amount,
      productQuantity: amount,
      totalProductDiscount: amount,
      shopId: maybe(asSent),
    }),
  ),
  productDetails: listOf(
    v.looseObject({
      productId: maybe(asSent),
      size: optionalText,
      totalPrice: amount,
      productQuantity: amount,
    }),
  ),
  address: maybe(
    v.looseObject({
      firstname: optionalText,
      lastname: optionalText,
      phone_mobile: optionalText,
      address1: optionalText,
      address2: optionalText,
      address3: optionalText,
      address4: optionalText,
      postcode: optionalText,
      region: optionalText,
      latitude: maybe(asSent),
      longitude: maybe(asSent),
    }),
  ),
  surveyurl: optionalText,
});
/**
 * Derived from the reader, so a field changed there changes for everyone who uses the
 * confirmation.
 */
export type OrderConfirmation = v.InferOutput<typeof confirmationReader>;

/** Makes a paid or free order a placed one. Repeated, it gives the same order. */
export const confirmOrderApi = (orderId: Id) =>
  paymentCall(
    API_CONSTANTS.ORDER_CONFIRM,
    { orderId: toId(orderId), ...orderContext() },
    { reader: confirmationReader },
  );

/**
 * `resultCode` is the one value that makes an answer usable; without it the parse fails and the
 * status is undefined.
 */
const statusReader = v.looseObject({
  body: v.looseObject({
    resultInfo: v.looseObject({ resultCode: text }),
    paymentMode: optionalText,
  }),
});

/** The gateway's word on a pending payment; a refusal has one too. Undefined when it gave none. */
export async function getPaymentStatus(orderId: Id, timeout?: number) {
  const answer = await paymentCall(
    API_CONSTANTS.PAYMENT_STATUS,
    { orderId: toId(orderId) },
    { timeout },
  );
  // `success` here is that of the parse, not of the answer. The answer's own flag is left unread
  // on purpose of the rule above: a refusal that carries a `resultCode` is returned too, while a
  // null answer has no results and fails the parse.
  const { success, output } = v.safeParse(statusReader, answer?.results);
  return success ? output : undefined;
}
