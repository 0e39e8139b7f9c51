import type { SavedAddress } from "./addressSlice";

/** Whether the form for an address hides its map: no pin is needed, or the address has a confirmed one. */
export const isMapHidden = (needsPin: boolean, address?: Pick<SavedAddress, "latlong_verified">) =>
  !needsPin || Number(address?.latlong_verified) === 1;
