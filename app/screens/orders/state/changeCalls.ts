/*
 * Sends cancellations, returns and exchanges of order items to the back end, and fetches the
 * reasons and uploads the photos that go with them. The three changes run through one helper,
 * which shows the loader, reports a failure, reloads the orders and resolves to a boolean. Return
 * and exchange draw on the same pickup data, taken partly from the courier state in the store, so
 * a successful courier look-up for the line has to come first. Photos travel in requests of their
 * own; the change itself carries only strings for them.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { Fields } from "../../../api/httpClient";
import { asSent, requiredListOf, text } from "../../../api/reading";
import { getDataApi, postDataApi, postFormDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { appendFile, type PickedFile } from "../../../platform/fileParts";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { Request } from "../../../store/requests/request";
import type { AppThunk, RootState } from "../../../store/store";
import type { ProductSize } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { DAY, numberPad } from "../../../utils/text/times";
import { getUserInfo } from "../../account/state/profileCalls";
import { getVisitorId } from "../../payment/state/visitorId";
import type { RefundMethod } from "./amounts";
import { getClickPostConfigByShopId } from "./courier";
import { reloadOrders } from "./detailCalls";
import { flag, type OrderDeliveryAddress, type OrderListItem } from "./orderLine";
import { OrderExchangeSlice, OrderReturnCancelSlice, type Reason } from "./orderSlices";

const { BRAND_KEY_ULMORA: brand, BRAND_ID_ULMORA } = BrandConstants;
const { actions } = OrderReturnCancelSlice;
const slice = "OrderReturnCancelSlice";

/**
 * Each entry pairs the action that stores a list with the reader that turns the back end's field
 * names into a common `Reason`. `looseObject` matters for cancel reasons: `isCommentMandatory`
 * isn't declared in the schema and reaches the transform only because unknown keys are kept.
 */
const REASONS = {
  cancel: {
    store: actions.setCancelReasonList,
    entry: v.pipe(
      v.looseObject({ idCancelReason: asSent, cancelReason: text }),
      v.transform(
        ({ idCancelReason: id, cancelReason: name, isCommentMandatory }): Reason => ({
          id,
          name,
          isCommentMandatory: !!toId(isCommentMandatory),
        }),
      ),
    ),
  },
  return: {
    store: actions.setReturnReasonList,
    entry: v.pipe(
      v.looseObject({ idReturnReason: asSent, returnReason: text, image: flag }),
      v.transform(
        ({ idReturnReason: id, returnReason: name, image }): Reason => ({
          id,
          name,
          needsPhoto: image,
        }),
      ),
    ),
  },
};
/**
 * The keys are also sent to the back end as `reasonType`, so renaming one changes the request.
 */
export type ReasonType = keyof typeof REASONS;

/** Tells whether there are reasons to choose from. */
export const getOrderReasonsApi =
  (customerId: number, reasonType: ReasonType): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { store, entry } = REASONS[reasonType];
    // An empty list fails the reader through `nonEmpty`, just as a malformed one does.
    const answer = await dispatch(
      customerRequest<Reason[]>({
        slice,
        thunk: "getOrderReasonsApi",
        loader: { common: true },
        actions,
        call: () => getDataApi(API_CONSTANTS.GET_ORDER_REASONS, { customerId, reasonType, brand }),
        reader: v.pipe(requiredListOf(entry), v.nonEmpty()),
        onSuccess: (reasons) => dispatch(store(reasons)),
      }),
    );
    // A refusal and a missing answer both come out as false.
    return !!answer?.success;
  };

/** Sends a change and tells whether it was made. If not, the shopper hears why. */
const change =
  (request: Request<unknown>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // The loader is set after the spread, so it replaces whatever loader the request brought
    // along.
    const answer = await dispatch(customerRequest({ ...request, loader: { common: true } }));
    if (!answer?.success) showToast(answer && parseErrfromList(answer.msg), "error");
    // A refusal means that the order isn't as shown, and without an answer the change may have been made.
    dispatch(reloadOrders());
    // The profile counts the open orders, and holds the credits that come back.
    if (answer?.success)
      dispatch(getUserInfo({ customerId: getState().CoreUserReducer.customerId }));
    // Callers can't tell a refusal from a missing answer by this value; both are false.
    return !!answer?.success;
  };

type Cancellation = {
  customerId: number;
  orderId: number | string;
  reasonId: Reason["id"];
  reasonText: string;
};

/**
 * Whatever the argument holds besides `customerId` and `orderId` goes into the `reasons` entry
 * under its own name. With `reasonId` 3 and `reasonText` "Too late" the body has `reasons: [{
 * reasonId: 3, reasonText: "Too late" }]`, so renaming a field of the type renames it in the
 * request.
 */
export const orderCancelApi = ({ customerId, orderId, ...reason }: Cancellation) =>
  change({
    slice,
    thunk: "orderCancelApi",
    actions,
    call: () =>
      postDataApi(API_CONSTANTS.GET_ORDER_CANCEL, {
        customerId,
        orderId: toId(orderId),
        reasons: [reason],
        brand,
      }),
    onSuccess: () => showToast(UIStrings.MSG_CANCEL_REQUEST_SUCCESS),
  });

type Ordered = Pick<OrderListItem, "OrderId" | "orderItemId">;

/**
 * Takes the fixed parts first, the name for the request and the form part for the files, and
 * returns the thunk creator. The two exports below differ only in these.
 */
const upload =
  (thunk: string, part: string) =>
  (
    customerId: number,
    line: Ordered,
    photos: PickedFile | PickedFile[],
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const call = async () => {
      const form = new FormData();
      // `flat` lets a single photo and a list take the same path. Each append is awaited before
      // the next, so the parts keep the order of the photos.
      for (const photo of [photos].flat()) await appendFile(form, part, photo);
      const { OrderId, orderItemId } = line;
      const fields = { shopid: BRAND_ID_ULMORA, customerId, orderId: toId(OrderId), orderItemId };
      for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
      return postFormDataApi(API_CONSTANTS.ORDER_RETURN_IMAGE_UPLOAD, form);
    };
    const answer = await dispatch(customerRequest({ slice, thunk, call }));
    // Success alone isn't enough: an answer without a filled `Image` gives undefined too, so
    // callers have one case to handle.
    return answer?.success && "Image" in answer && answer.Image ? String(answer.Image) : undefined;
  };

/** Both give the address under which the back end keeps the upload; nothing when it failed. */
export const returnImagesUploadApiOld = upload("returnImagesUploadApiOld", "returnImage");
/** @public */
export const returnImagesUploadApi = upload("returnImagesUploadApi", "reviewImage");

/** What return and exchange alike say about an item that goes back. */
type SendingBack = {
  /**
   * Its `orderItemId` has to match the one of the latest courier look-up.
   */
  orderFetchData: OrderListItem;
  address?: OrderDeliveryAddress;
  /**
   * Without a reason the item goes out with reason id 1.
   */
  reason?: Reason;
  comment: string;
  /**
   * Joined with commas into one field: "a.jpg" and "b.jpg" become "a.jpg,b.jpg", and no photos
   * become an empty string.
   */
  selectedImages: string[];
};

/**
 * The pickup date by the device's own calendar. Adding a day to the timestamp lets `Date` carry
 * over month and year: on 31 December the parts are the next year, 1 and 1. `getMonth` counts from
 * 0, hence the added 1.
 */
function tomorrow() {
  const date = new Date(Date.now() + DAY);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(numberPad).join("-");
}

/** The parts that both requests have, under whatever name. Throws unless the courier agreed to this very line. */
function pickupOf(state: RootState, sending: SendingBack) {
  const { orderFetchData: line, address = {}, reason, comment, selectedImages } = sending;
  const courier = state.OrderReturnClickPostReducer;
  // The store holds one look-up at a time, and it may concern another line by now. That is why a
  // positive verdict counts only together with the same `orderItemId`.
  if (!courier.isServiceable || courier.lookUp?.orderItemId !== line.orderItemId) {
    throw new Error("The courier hasn't agreed to fetch this item");
  }
  // Email and phone come from the courier's own record of the shipment, while name and postal
  // address come from the address passed in.
  const contact = courier.returnAddressapi;
  const account = getClickPostConfigByShopId(line.id_shop);
  // Grouped because the two requests name the groups differently: `pickup` goes out as
  // `return_info` or `returnInfo`, `item` as `item_info` or `itemInfo`, and `uuid` as
  // `shipment_uuid` or `shipmentUuid`. Only `common` is spread into both bodies as it is, so a key
  // added there reaches both.
  return {
    uuid: courier.shipmentUuid,
    common: {
      customerId: state.CoreUserReducer.customerId,
      orderId: line.OrderId,
      orderItemId: line.orderItemId,
      addressId: address.addressId ?? "",
      shipmentId: line.shipmentId,
      awb: line.shipmentData?.trackingNumber,
      domain: account?.Domain,
      source: UIStrings.API,
      brand,
    },
    pickup: {
      return_name: address.addressFirstName,
      return_email: contact?.tracking_info__messagingconsumer__email,
      return_address: [address.address1, address.address2, address.address3].join(", "),
      return_landmark: address.address4,
      return_city: address.cityName,
      return_state: address.stateName,
      return_country: address.countryName,
      return_pin_code: address.addressPincode,
      return_phone_number: contact?.tracking_info__messagingconsumer__phone,
      return_pickup_date: tomorrow(),
      reference_number: courier.referanceNum,
    },
    item: {
      id: courier.returnInfoId,
      quantity: 1,
      reason_id: reason?.id ?? 1,
      reason_comment: comment,
      product_image_link: selectedImages.join(),
    },
  };
}

export const orderReturnApi =
  (sending: SendingBack & { refundType: RefundMethod }): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const call = async () => {
      // Comes before the visitor id is awaited, so without the courier's consent the call ends
      // here and nothing is posted.
      const { common, pickup, item, uuid } = pickupOf(getState(), sending);
      return postDataApi(API_CONSTANTS.GET_ORDER_RETURN, {
        ...common,
        pickupType: "",
        refundType: sending.refundType,
        itemQuantity: 1,
        returnReason: sending.reason?.name,
        cloudvisitorId: await getVisitorId(),
        return_info: pickup,
        shipment_uuid: uuid,
        item_info: [item],
        self_shipped: false,
      });
    };
    return dispatch(change({ slice, thunk: "orderReturnApi", call }));
  };

/**
 * Describes the old item and the new size side by side. The new size appears twice, by id and by
 * name: going from "M" to a size with ID 42 and Name "L" gives `productAttributeId` 42,
 * `selected_variant` "L" and `previous_variant` "M".
 */
function exchangeBody(state: RootState, sending: SendingBack & { size: ProductSize }): Fields {
  const { orderFetchData: line, size, reason } = sending;
  // `item.id` is used again below as `item_info_id`, which ties the exchanged item to the one the
  // courier collects.
  const { common, pickup, item, uuid } = pickupOf(state, sending);
  return {
    ...common,
    productAttributeId: size.ID,
    itemQuantity: line.productQuantity,
    productInfo: {
      uniqueId: line.uniqueId,
      priceUniqueId: line.priceUniqueId,
      imagepath: line.imagePath,
      size: line.size,
      ColorName: line.ColorName,
      ParentCategoryName: line.ParentCategoryName,
      IsAccessories: line.IsAccessories,
      GenderName: line.GenderName,
    },
    returnInfo: pickup,
    exchangeItems: [
      {
        variant_id: "",
        quantity: 1,
        images: line.imagePath,
        price: line.totalPrice,
        sku: line.productEAN,
        description: line.ProductName,
        exchange_type: "SAME_PRODUCT_DIFFERENT_VARIANT",
        selected_variant: size.Name,
        previous_variant: line.size,
        item_info_id: item.id,
      },
    ],
    shipmentUuid: uuid,
    token: "",
    itemInfo: [{ ...item, sub_reason: "", return_reason_data: reason?.name ?? "" }],
    selfShipped: false,
    returnMode: "EXCHANGE",
    refundToBankAccount: false,
    refundToUpi: false,
    backToSource: false,
  };
}

export const orderExchangeApi =
  (sending: SendingBack & { size: ProductSize }): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(
      change({
        slice: "OrderExchangeSlice",
        thunk: "orderExchangeApi",
        actions: OrderExchangeSlice.actions,
        // The body is built when the request runs, so the courier state is read at that moment and
        // a refusal in `pickupOf` is thrown inside the call.
        call: () => postDataApi(API_CONSTANTS.ORDER_EXCHANGE, exchangeBody(getState(), sending)),
      }),
    );
