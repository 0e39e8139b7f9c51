import { parse } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { inStoreChoice, region } from "../../../api/standard";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { getState } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { LoaderLook } from "../../../store/requests/loaderSlice";
import { updateCartId } from "../../../store/session/cartId";
import type { AppThunk, RootState } from "../../../store/store";
import { toId } from "../../../utils/ids";
import { handlePaymentError } from "../../payment/state/paymentSlice";
import { takeTurn } from "./answerOrder";
import { bagOutdated, bagUpToDate } from "./cartActionsSlice";
import { appliedReader, bagsReader, type CartRecord, type CartResponse } from "./cartRecords";
import { CartSlice, setCartData, setMainCartData, tellsTheBag } from "./cartSlice";

type Id = number | string;

/** A request for the bag. Fields that it leaves out, such as the customer, are filled in when it is sent. */
export type CartRequest = {
  page: string;
  postcode: number;
  customerId?: number;
  cartId?: number;
  /** 1 for what is bought at once, past the bag. */
  buyNow?: 0 | 1;
  [more: string]: unknown;
};

const getExpressPostCode = () => toId(getState().CoreUserReducer.expressDeliveryAddress.postcode);

const { CHECKOUT_PAYMENT, CART_SUMMARY } = API_CONSTANTS;
const { BRAND_ID_ULMORA, BRAND_KEY_ULMORA } = BrandConstants;

/** The bag as it is, priced for a postcode: the express address's when none is given. */
export const createCartRequest = (postcode?: Id): CartRequest => ({
  page: CART_SUMMARY,
  postcode: toId(postcode) || getExpressPostCode(),
});

/** The bag of a given customer and cart; cart 0 opens a new one. */
export const setCardSummaryRequest = (owner: { customerId: number; cartId: number }) => ({
  ...createCartRequest(getState().hyperlocalReducer.postcode),
  ...owner,
});

type Buyer = {
  customerId?: Id;
  id_customer?: Id;
  cartId?: Id;
  postcode?: Id;
  latitude?: Id;
  longitude?: Id;
};

/** Where a store or an express delivery goes. */
export const deliveryPlace = (state: RootState) =>
  inStoreChoice(state)
    ? state.hyperlocalReducer.storeData
    : state.CoreUserReducer.expressDeliveryAddress;

/** The bag as the checkout shows it: priced for the buyer's address, as far as that is known. */
export function setCardRequest(buyer: Buyer): CartRequest {
  const state = getState();
  const place = deliveryPlace(state);
  const regionId = region(state);
  return {
    page: CHECKOUT_PAYMENT,
    customerId: toId(buyer.customerId || buyer.id_customer),
    cartId: toId(buyer.cartId || state.CoreUserReducer.cartId),
    postcode: toId(
      buyer.postcode || toId(state.hyperlocalReducer.postcode) || getExpressPostCode(),
    ),
    latitude: buyer.latitude || place.latitude,
    longitude: buyer.longitude || place.longitude,
    regionId,
    rid: regionId,
  };
}

/** To be read by `bagsReader`; what stands beside the results is read here. */
export async function askForCart(request: CartRequest) {
  const reply = await postDataApi<CartRecord[]>(
    API_CONSTANTS.ADDED_CART,
    { ...request, version: AppConstants.APP_VERSION, brand: BRAND_KEY_ULMORA },
    { shopid: BRAND_ID_ULMORA },
  );
  return reply?.data?.success
    ? { ...reply, data: parse(appliedReader, reply.data) as CartResponse }
    : reply;
}

export type Reading = {
  isMain?: boolean;
  /** False for a request that nobody waits for. */
  loader?: LoaderLook | false;
};

/** Asks for the bag and stores the answer, which also names the cart from now on. Null if it failed or is outdated. */
export const requestCart =
  (
    request: CartRequest,
    { isMain = false, loader = { common: true } }: Reading = {},
  ): AppThunk<Promise<CartResponse | null>> =>
  async (dispatch) => {
    const own = isMain ? "mainCartData" : "cartData";
    const isLatest = takeTurn(isMain ? ["cartData", "mainCartData"] : ["cartData"]);
    const data: CartResponse | null = await dispatch(
      customerRequest<CartRecord[]>({
        slice: "CartSlice",
        thunk: "requestCart",
        reader: bagsReader,
        ...(loader && { loader, actions: CartSlice.actions }),
        call: () => askForCart(request),
      }),
    );
    if (isMain && isLatest(own)) {
      if (data) dispatch(setMainCartData({ data }));
      dispatch(data && tellsTheBag(data) ? bagUpToDate() : bagOutdated());
    }
    // The bag screen shows why its request was refused; the others go on with the bag that they have.
    const isForAll = data && (tellsTheBag(data) || !isMain);
    if (isForAll && isLatest("cartData")) dispatch(setCartData({ data }));
    if (!data || !isLatest(own)) return null;

    const bag = data.results?.[0];
    if (data.success && bag?.id_cart) dispatch(updateCartId(bag.id_cart));
    const pending = bag?.pendingOrderDetails;
    if (!isMain && pending?.paymentPendingOrder) {
      dispatch(handlePaymentError(pending.paymentPendingOrderMessage));
    }
    return data;
  };
