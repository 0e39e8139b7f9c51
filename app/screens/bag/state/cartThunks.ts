import { inStoreChoice } from "../../../api/standard";
import { getCartCountAPI } from "../../../store/session/cart";
import { SessionApi } from "../../../store/session/session";
import type { AppThunk, RootState } from "../../../store/store";
import { parseErrorMsg } from "../../../utils/text/messages";
import type { SavedAddress } from "../../location/state/addressSlice";
import type { CartResponse } from "./cartRecords";
import { type CartRequest, createCartRequest, type Reading, requestCart } from "./cartRequests";

type Load = AppThunk<Promise<CartResponse | null>>;
type Loader = Reading["loader"];

const lostCart = (answer: CartResponse | null) =>
  answer?.success === false && parseErrorMsg(answer.msg) === "INVALID_CART_SESSION";

/** Loads the bag for the bag screen, and the count that the toolbar shows of it. */
export const getMainCartDetail =
  (request: CartRequest, loader?: Loader): Load =>
  async (dispatch, getState) => {
    const cart = () => getState().CoreUserReducer.cartId;
    const before = cart();
    let answer = await dispatch(requestCart(request, { isMain: true, loader }));
    if (lostCart(answer)) {
      await SessionApi();
      // The renewed session may name another cart, which then holds the bag.
      if (cart() !== before)
        answer = await dispatch(requestCart(request, { isMain: true, loader }));
    }
    if (answer) getCartCountAPI();
    return answer;
  };

/** The pincode of the customer's default address. */
export const getPincode = (addresses: readonly SavedAddress[]) =>
  addresses.find(({ default_address }) => Number(default_address) === 1)?.postcode;

/** The pincode for which the bag is priced; an empty text while none is known. */
function bagPostcode(state: RootState) {
  const { expressDeliveryAddress, isLoggedIn } = state.CoreUserReducer;
  const choice = inStoreChoice(state);
  if (choice) return choice.postcode;
  return (
    expressDeliveryAddress.postcode ||
    state.CartReducers.cartPinCode ||
    (isLoggedIn && getPincode(state.AddressReducer.addressList)) ||
    ""
  );
}

/** The bag as the bag screen shows it. */
export const loadBag =
  (loader?: Loader): Load =>
  (dispatch, getState) =>
    dispatch(getMainCartDetail(createCartRequest(bagPostcode(getState())), loader));
