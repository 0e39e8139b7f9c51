import { bagSettled, changeBag } from "../app/screens/bag/state/bagQueue";
import { getCart } from "../app/screens/bag/state/cartOperation";
import { getAddressListApi } from "../app/screens/location/state/addressCalls";
import { dispatch, getState } from "../app/store/holder";

/** A shirt of Brenvik for ₹1,609. */
const SHIRT = { productId: 101003, productAttributeId: 1010032 };

/** Puts the shirt into the bag of the customer who is signed in, and loads their addresses. */
export async function fillBag(more: Partial<Parameters<typeof getCart>[0]> = {}) {
  await changeBag(() => getCart({ ...SHIRT, cartOperation: "add", ...more }));
  await bagSettled();
  await dispatch(getAddressListApi(getState().CoreUserReducer.customerId));
}
