/*
 * Requests the list on mount and again when the sign-in or the customer changes; signed out, it
 * requests nothing and gives what the address state holds.
 */
import { useEffect } from "react";
import { useAddressState, useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { getAddressListApi } from "./addressCalls";

/** The customer's addresses, read anew when the caller shows. */
export function useSavedAddresses() {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  useEffect(() => {
    if (isLoggedIn) dispatch(getAddressListApi(customerId));
  }, [dispatch, isLoggedIn, customerId]);
  return useAddressState().addressList;
}
