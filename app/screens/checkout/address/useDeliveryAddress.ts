import { useEffect, useState } from "react";
import { useAddressState, useAppDispatch } from "../../../store/accessors";
import { isSameId } from "../../../utils/ids";
import { setAddressConfirmedInfo } from "../../location/state/addressSlice";

type Id = number | string;

/** An address that whoever opened the screen has chosen, and whether they found its pin wanting. */
export type GivenAddress = { id?: Id; showMap?: boolean };

/** The address that the order goes to. It counts as confirmed unless its pin on the map is still needed. */
export function useDeliveryAddress(given: GivenAddress) {
  const dispatch = useAppDispatch();
  const { addressList, showMapAtAddressChange } = useAddressState();
  // An object, so that choosing the same address again has the rule applied anew.
  const [chosen, setChosen] = useState({ id: given.id, given: given.id });
  if (given.id && given.id !== chosen.given) setChosen({ id: given.id, given: given.id });

  const { id } = chosen;
  const address = addressList.find(({ id_address }) => id && isSameId(id_address, id));
  const needsPin = (isSameId(id, given.id) ? given.showMap : undefined) ?? showMapAtAddressChange;
  const showMap = needsPin && Number(address?.latlong_verified) === 0;
  const isConfirmed = !!address && !showMap;

  useEffect(() => {
    dispatch(setAddressConfirmedInfo(chosen.id && isConfirmed ? "confirmed" : ""));
  }, [dispatch, chosen, isConfirmed]);

  return {
    defaultAddressId: id || undefined,
    address,
    addressList,
    showMap,
    setDefaultAddressId: (next?: Id) => setChosen((before) => ({ ...before, id: next })),
  };
}

export type Delivery = ReturnType<typeof useDeliveryAddress>;
