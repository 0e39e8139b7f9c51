import { AppConstants } from "../../../config/appConstants";
import { setExpressDeliveryAddress } from "../../../store/signIn/coreUserSlice";
import type { AppThunk } from "../../../store/store";
import { isSameId } from "../../../utils/ids";
import { StorageHelper } from "../../../utils/storage/storage";
import { followAddressId, type StoreLocationEntry } from "./hyperlocalSlice";

// The copy of the store choices in the device's key-value store.

const KEY = AppConstants.HYPERLOCAL_STORE_KEY;

async function readEntry(): Promise<StoreLocationEntry> {
  const text = await StorageHelper.readItem(KEY, "{}");
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {}; // a damaged entry mustn't keep the shopper from choosing again
  }
}

let last: Promise<unknown> = Promise.resolve();

/** Each change starts from what the one before has written. */
function inTurn<Result>(work: () => Promise<Result>) {
  const done = last.then(work);
  last = done;
  return done;
}

/** Lays members over the entry, and gives the whole of it. */
export const changeEntry = (change: (entry: StoreLocationEntry) => StoreLocationEntry) =>
  inTurn(async () => {
    const old = await readEntry();
    const entry = { ...old, ...change(old) };
    await StorageHelper.saveItem(KEY, JSON.stringify(entry));
    return entry;
  });

export const deleteEntry = () => inTurn(() => StorageHelper.deleteItem(KEY));

/** An edit gives an address a new id; the store choice and the express address that name it go along. */
export const carryAddressId =
  (from: number | string, to: number | string): AppThunk =>
  (dispatch, getState) => {
    const { CoreUserReducer, hyperlocalReducer } = getState();
    const express = CoreUserReducer.expressDeliveryAddress;
    if (isSameId(express.id_address, from)) {
      dispatch(
        setExpressDeliveryAddress({ expressDeliveryAddress: { ...express, id_address: to } }),
      );
    }
    if (isSameId(hyperlocalReducer.storeData.id_address, from))
      changeEntry(() => ({ id_address: to }));
    dispatch(followAddressId({ from, to }));
  };
