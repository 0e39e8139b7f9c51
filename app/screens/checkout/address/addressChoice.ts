import { inStoreChoice } from "../../../api/standard";
import { dispatch, getState } from "../../../store/holder";
import { isSameId } from "../../../utils/ids";
import { isExpress, isFast } from "../../bag/state/bagGroups";
import type { CartItem } from "../../bag/state/cartRecords";
import { deliveryPlace } from "../../bag/state/cartRequests";
import { asDefaultRequest, editAddressApi } from "../../location/state/addressCalls";
import type { SavedAddress } from "../../location/state/addressSlice";
import { type Purchase, rowsIn } from "../../payment/state/purchase";

/** Only for a fast delivery it matters where the shopper is. */
export function positionFor(rows: readonly CartItem[]) {
  const { latitude, longitude } = rows.some(isFast)
    ? deliveryPlace(getState())
    : { latitude: "", longitude: "" };
  return [latitude, longitude] as const;
}

/** Where an order goes unless the shopper says otherwise: where its fast delivery was asked for, else the default. */
export function usualAddress(rows: readonly CartItem[]) {
  const state = getState();
  const { addressList } = state.AddressReducer;
  const place =
    rows.some(isExpress) && !inStoreChoice(state)
      ? state.CoreUserReducer.expressDeliveryAddress
      : state.hyperlocalReducer.storeData;
  return (
    addressList.find(
      ({ id_address }) => rows.some(isFast) && isSameId(id_address, place.id_address),
    ) ?? addressList.find(({ default_address }) => Number(default_address) === 1)
  );
}

/** Makes the address the shopper's default. Gives its id, which an edit replaces. */
export async function makeDefault(address: SavedAddress, { buyNow, cart }: Purchase) {
  if (Number(address.default_address) === 1) return address.id_address;
  const request = { ...asDefaultRequest(address), buyNow };
  const { customerId } = getState().CoreUserReducer;
  const answer = await dispatch(
    editAddressApi(customerId, address.id_address, request, ...positionFor(rowsIn(cart))),
  );
  return (answer?.success && answer.newAddressId) || address.id_address;
}
