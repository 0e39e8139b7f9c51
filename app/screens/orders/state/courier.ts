/*
 * Finds out whether the courier can collect an order line from an address, and leaves the verdict
 * in the store, where the return and exchange requests look for it. Two questions are asked in
 * turn: whether the shipment may go back, then whether the pincode is served for the order type
 * that the first answer named. A refusal gives a message, while a failed call or unreadable answer
 * gives a verdict that allows another try.
 */
import * as v from "valibot";
import { apiClient } from "../../../api/http";
import { asSent, listOf, maybe, numeric, text } from "../../../api/reading";
import { GET_APP_CONFIG } from "../../../config/environment";
import { UIStrings } from "../../../config/uiStrings";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import type { AppThunk } from "../../../store/store";
import { brandConfigData } from "../../../utils/brands";
import { logError } from "../../../utils/logging/log";
import { flag, type OrderDeliveryAddress, type OrderListItem } from "./orderLine";
import { type CourierFacts, OrderReturnClickPostSlice } from "./orderSlices";

const { actions } = OrderReturnClickPostSlice;

/** A brand's account with the courier. The innerwear line uses that of its brand. */
export function getClickPostConfigByShopId(shopId?: number) {
  const { brandName } = brandConfigData(shopId);
  // Callers have to cope with undefined, which also comes back when the settings hold no account
  // for the brand.
  if (!brandName || brandName === "ULMORA") return undefined;
  return GET_APP_CONFIG()?.ClickPost?.[brandName === "GRIW" ? "GR" : brandName];
}

/**
 * `literal(true)` makes an answer that reports no success fail the parsing, so it ends as an error
 * and not as a refusal.
 */
const answerOf = <Result extends v.GenericSchema>(result: Result) =>
  v.looseObject({ meta: v.looseObject({ success: v.literal(true) }), result });

const returnInfoReader = answerOf(
  v.looseObject({
    item_info: listOf(
      v.looseObject({
        id: asSent,
        sku: maybe(text),
        shipment_eligible_for_return: flag,
        eligible_quantity_can_be_return: maybe(numeric),
      }),
    ),
    return_address: listOf(
      v.looseObject({
        tracking_info__messagingconsumer__email: maybe(text),
        tracking_info__messagingconsumer__phone: maybe(text),
      }),
    ),
    shipment_uuid: maybe(text),
    order_type: maybe(text),
    reference_number: maybe(text),
  }),
);
const serviceabilityReader = answerOf(
  listOf(v.looseObject({ serviceable: v.record(v.string(), flag) })),
);

/**
 * `isServiceable` is set only when both questions went well; a refusal carries just the message.
 */
type Verdict = CourierFacts & { isServiceable?: boolean; errorMessage?: string };

/** The courier is another company: it gets none of the app's headers. Throws when it gives no verdict. */
async function askCourier(line: OrderListItem, address: OrderDeliveryAddress): Promise<Verdict> {
  const { ClickPostAPIurl = "", ClickPostAPIurl2 = "", ReturnInfo } = GET_APP_CONFIG() ?? {};
  const account = getClickPostConfigByShopId(line.id_shop);
  const info = await apiClient.get(ClickPostAPIurl, "fetch_return_info/", null, {
    key: line.shipmentData?.cp_key,
    domain: account?.Domain,
    waybill: line.shipmentData?.trackingNumber,
    phone_number: address.mobileNumber,
  });
  const { result } = v.parse(returnInfoReader, info?.data);
  const { item_info: items, order_type = "" } = result;
  // If no sku matches, the first item stands in. An empty list leaves undefined, which the next
  // check treats as not eligible.
  const item = items.find(({ sku }) => sku === line.shipmentData?.sku) ?? items[0];
  // Written as "not above 0" so that NaN is refused as well: a missing quantity becomes NaN, and
  // `<= 0` would let that pass.
  if (!item?.shipment_eligible_for_return || !(Number(item.eligible_quantity_can_be_return) > 0)) {
    return { errorMessage: UIStrings.NOT_ELIGIBLE_FOR_RETURN };
  }

  const way = {
    drop_pincode: ReturnInfo?.a_pincode,
    pickup_pincode: address.addressPincode,
    optional: { service_type: "RVP" },
  };
  const query = { key: account?.APIKey, userName: account?.UserName };
  const check = await apiClient.post(ClickPostAPIurl2, "serviceability_api/", null, query, [way]);
  const ways = v.parse(serviceabilityReader, check?.data).result;
  // `serviceable` maps order types to flags. With `{ COD: true, PREPAID: false }` an order of type
  // "PREPAID" is turned down although the pincode is served for the other type.
  if (!ways.some(({ serviceable }) => serviceable[order_type])) {
    return { errorMessage: UIStrings.NO_PICKUP_AT_PINCODE };
  }
  return {
    isServiceable: true,
    returnInfoId: item.id,
    shipmentUuid: result.shipment_uuid,
    referanceNum: result.reference_number,
    returnAddressapi: result.return_address[0],
  };
}

/** Asks whether the line can be fetched from the address. Nothing of an earlier look-up outlasts its start. */
export const getClickPostReturnInfo =
  (line: OrderListItem, address: OrderDeliveryAddress = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Compared by identity after the wait, so even two look-ups of the same line are told apart.
    const own = { orderItemId: line.orderItemId };
    dispatch(actions.lookUpStarted(own));
    dispatch(showLoader({ common: true }));
    // Catching here turns each failure into a verdict, so the loader is hidden either way.
    const verdict = await askCourier(line, address).catch((error) => {
      logError(error, "OrderReturnClickPostSlice", "getClickPostReturnInfo");
      return { errorMessage: UIStrings.PICKUP_UNKNOWN, canRetry: true };
    });
    dispatch(hideLoader());
    // If another look-up started meanwhile, this verdict is dropped; otherwise a slow answer for
    // one address could overwrite that for the next.
    if (getState().OrderReturnClickPostReducer.lookUp === own) {
      dispatch(actions.setReturnInfo(verdict));
    }
  };
