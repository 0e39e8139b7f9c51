import { API_CONSTANTS } from "../../api/constants";
import { postDataApi } from "../../api/requests";
import { inStoreChoice } from "../../api/standard";
import { AppConstants } from "../../config/appConstants";
import {
  type ExpressDeliveryAddress,
  setExpressDeliveryAddress,
  setRegion,
} from "../../store/coreUserSlice";
import { customerRequest } from "../../store/customerRequest";
import { dispatch, getState } from "../../store/holder";

/** The address that is the shopper's default, or to which the last order went. */
export async function getDefaultOrLastOrderDeveliveryAddress() {
  const answer = await dispatch(
    customerRequest<ExpressDeliveryAddress>({
      slice: "HyperlocalSlice",
      thunk: "getDefaultOrLastOrderDeveliveryAddress",
      call: () => postDataApi(API_CONSTANTS.COORDINATES),
    }),
  );
  return (answer?.success && answer.results) || undefined;
}

/** Stock, prices and delivery promises hold for a region: that of the chosen store, else the shopper's own. */
export async function handleUserLocationFetchAndLoginFlow() {
  const state = getState();
  const choice = inStoreChoice(state);
  if (choice) {
    const region = choice.store?.regionId || AppConstants.DEFAULT_REGION_ID;
    dispatch(setRegion({ region }));
    return;
  }
  const { isLoggedIn, expressDeliveryAddress } = state.CoreUserReducer;
  const isKnown =
    Number(expressDeliveryAddress.latitude) && Number(expressDeliveryAddress.longitude);
  if (isKnown || !isLoggedIn) return;

  const address = await getDefaultOrLastOrderDeveliveryAddress();
  if (!address) return;
  dispatch(setExpressDeliveryAddress({ expressDeliveryAddress: address }));
  if (address.regionId) dispatch(setRegion({ region: address.regionId }));
}
