/*
 * Drives the address calls against a test back end and reads the address book from the store. One
 * address is added, moved to another postcode, refused a further change and at last deleted with
 * the others.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { toast } from "../../../platform/toast";
import { addAddressApi, deleteAddressApi, editAddressApi } from "./addressCalls";
import type { AddressRequest } from "./addressSlice";

const ID = 1001;
const ADDRESS = {
  firstName: "Asha",
  lastName: "Rao",
  address1: "7 Marine Drive",
  postCode: 400020,
  mobile: "9876543210",
  defaultAddress: 1,
} as AddressRequest;

test("the address book follows what is added, changed and deleted, and so does the region", async () => {
  const { store, settled, answer, passOn, signIn } = await startWithBackEnd();
  await signIn();
  const { dispatch, getState } = store;
  // An asterisk marks a default address, so the expected lists also prove that no other address
  // bears the mark.
  const book = () =>
    getState().AddressReducer.addressList.map(
      ({ postcode, default_address }) => `${postcode}${default_address ? "*" : ""}`,
    );

  const added = await dispatch(addAddressApi(ID, ADDRESS));
  await settled();
  expect(book()).toEqual(["560038", "560103", "400020*"]);

  const addressId = added?.results?.[0]?.addressId ?? 0;
  await dispatch(editAddressApi(ID, addressId, { ...ADDRESS, postCode: 600001 }));
  await settled();
  expect(book()).toEqual(["560038", "560103", "600001*"]);
  expect(getState().CoreUserReducer.region).toBe("TN");

  // A success with an empty result list counts as a failed change, which is why an error is
  // expected in spite of `success: true`.
  answer("/address/update", () => ({ success: true, results: [] }));
  await dispatch(editAddressApi(ID, addressId, ADDRESS));
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  passOn();

  // The list is read from the store once, before the first round, so the refreshes that the
  // deletions set off don't disturb the loop.
  for (const { id_address } of getState().AddressReducer.addressList) {
    await dispatch(deleteAddressApi(ID, id_address));
  }
  await settled();
  expect(book()).toEqual([]);
});
