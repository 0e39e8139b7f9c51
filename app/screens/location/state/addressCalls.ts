/*
 * Talks to the back end about saved addresses: it lists, adds, changes and deletes them, and looks
 * up the city and state of a pincode. The address calls share one helper that adds the brand, the
 * loader and the actions of the slice, while the look-up is dispatched through the store holder
 * and needs no thunk around it. A successful change fetches the list anew, and it is that fetch
 * which fills the book. A failed one is told in a toast, and its answer still goes back to the
 * caller.
 */
import * as v from "valibot";
import { CTAddNewAddress } from "../../../analytics/crm/account";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { listOf, numeric, recordOf, requiredListOf, text } from "../../../api/reading";
import { getDataApi, postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { dispatch as dispatchNow } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import { type Request, runRequest } from "../../../store/requests/request";
import { setRegion } from "../../../store/signIn/coreUserSlice";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import {
  type AddressList,
  type AddressRequest,
  AddressSlice,
  addressListsReader,
  type SavedAddress,
  setAddressList,
} from "./addressSlice";
import { carryAddressId } from "./storeEntry";
import { getDefaultOrLastOrderDeveliveryAddress } from "./userLocation";

const { BRAND_KEY_ULMORA } = BrandConstants;

/**
 * One coordinate, a latitude or a longitude, as a number or as text.
 */
type Place = number | string;

/**
 * `more` is spread last, so a loader given in it replaces the common one whole. That is why the
 * list names `common` again beside its own type.
 */
const addressRequest = <Results>(
  thunk: string,
  route: string,
  body: Record<string, unknown>,
  more: Pick<Request<Results>, "loader" | "reader" | "onSuccess"> = {},
) =>
  customerRequest<Results>({
    slice: "AddressSlice",
    thunk,
    loader: { common: true },
    actions: AddressSlice.actions,
    // The brand is written after the body, so a body can't set another one.
    call: () => postDataApi(route, { ...body, brand: BRAND_KEY_ULMORA }),
    ...more,
  });

/** Tells the shopper when a change wasn't made. */
function told<Answer extends ApiResponse | null>(answer: Answer) {
  // A null answer counts as a failure too. The answer is handed on unchanged, so this can stand at
  // the end of a promise chain.
  if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  return answer;
}

/** Tells whether the list has come. */
export const getAddressListApi =
  (customerId: number, latitude: Place = "", longitude: Place = ""): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // The calls below may hand on undefined coordinates, which the defaults turn into empty
    // strings.
    const body = { customerId, page: API_CONSTANTS.CHECKOUT, latitude, longitude };
    const answer = await dispatch(
      addressRequest<AddressList[]>("getAddressListApi", API_CONSTANTS.GET_ADDRESS, body, {
        loader: { common: true, type: "nonmodal" },
        reader: addressListsReader,
        onSuccess: ([list]) => {
          // An empty list is believed only when the total agrees. No addresses with a total of 0
          // empties the book, while no addresses with a total of 3 leaves the old book standing.
          if (list?.addresses?.length) dispatch(setAddressList({ data: list.addresses }));
          else if (list && Number(list.totalSavedAddress) === 0)
            dispatch(setAddressList({ data: [] }));
        },
      }),
    );
    // True for a successful answer even when it left the stored book alone.
    return Boolean(answer?.success);
  };

/** The edit that makes a saved address the default, and leaves all else as it is. */
export const asDefaultRequest = (address: SavedAddress): AddressRequest => ({
  alias: address.alias,
  firstName: address.firstname,
  lastName: address.lastname,
  stateId: address.id_state,
  countryId: address.id_country,
  cityId: address.id_city,
  city: address.city,
  state: address.state,
  address1: address.address1,
  address2: address.address2,
  address3: address.address3,
  address4: address.address4,
  landmark: address.landmark,
  postCode: Number(address.postcode) || 0,
  mobile: address.phone_mobile,
  addressType: address.address_type,
  latitude: address.latitude,
  longitude: address.longitude,
  addressVerified: address.address_verified,
  latlongVerified: address.latlong_verified,
  defaultAddress: 1,
});

const addedReader = listOf(recordOf({}, { addressId: numeric }));
type Added = v.InferOutput<typeof addedReader>;

export const addAddressApi =
  (
    customerId: number,
    address: AddressRequest,
    latitude?: Place,
    longitude?: Place,
  ): AppThunk<Promise<ApiResponse<Added> | null>> =>
  (dispatch, getState) =>
    dispatch(
      addressRequest<Added>(
        "addAddressApi",
        API_CONSTANTS.ADDRESS_ADD,
        { ...address, customerId },
        {
          reader: addedReader,
          // The fetch isn't awaited, so the promise of the caller can settle before the new
          // address is in the book. Code that needs the new id should take it from the answer.
          onSuccess: () => {
            dispatch(getAddressListApi(customerId, latitude, longitude));
            CTAddNewAddress(API_CONSTANTS.APP, address, getState().BrandReducer.selectedApp);
          },
        },
      ),
    ).then(told);

type ChangedAddress = ApiResponse<unknown[]> & { newAddressId?: number | string };

/** A change gives the address a new id, `newAddressId` of the answer. */
export const editAddressApi =
  (
    customerId: number,
    addressId: number | string,
    address: AddressRequest,
    latitude?: Place,
    longitude?: Place,
  ): AppThunk<Promise<ChangedAddress | null>> =>
  async (dispatch) => {
    const answer: ChangedAddress | null = await dispatch(
      addressRequest<unknown[]>("editAddressApi", API_CONSTANTS.ADDRESS_UPDATE, {
        ...address,
        customerId,
        addressId,
      }),
    );
    // All three are needed: a success without a new id, or with an empty result list, is told as a
    // failure and fetches no list.
    if (answer?.success && answer.newAddressId && answer.results?.length) {
      dispatch(carryAddressId(addressId, answer.newAddressId));
      dispatch(getAddressListApi(customerId, latitude, longitude));
    } else {
      showToast(parseErrfromList(answer?.msg), "error");
    }
    // Only a request that makes this the default address can move the region. This is awaited, so
    // the region is set before the caller gets the answer, and a result without a `regionId`
    // leaves the old region in place.
    if (address.defaultAddress) {
      const chosen = await getDefaultOrLastOrderDeveliveryAddress();
      if (chosen?.regionId) dispatch(setRegion({ region: chosen.regionId }));
    }
    // Handed back after a failure as well, so the caller has to look at `success` and
    // `newAddressId` for itself.
    return answer;
  };

export const deleteAddressApi =
  (
    customerId: number,
    addressId: number | string,
    latitude?: Place,
    longitude?: Place,
  ): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      addressRequest(
        "deleteAddressApi",
        API_CONSTANTS.ADDRESS_DELETE,
        { customerId, addressId },
        {
          // As with adding, the list is fetched in the background, so the deleted address can
          // still be in the book for a moment after the promise settles.
          onSuccess: () => {
            dispatch(getAddressListApi(customerId, latitude, longitude));
          },
        },
      ),
    ).then(told);

/**
 * A loose object keeps fields that aren't named here, where a plain one would drop them.
 */
const pincodePlaceReader = v.looseObject({
  id_state: numeric,
  id_country: numeric,
  id_city: numeric,
  state: text,
  city: text,
});
export type PincodePlace = v.InferOutput<typeof pincodePlaceReader>;

/** The city and state of a pincode. */
export const getLocationCityStateApi = (pincode?: string) =>
  dispatchNow(
    runRequest<PincodePlace[]>({
      slice: "AddressSlice",
      thunk: "getLocationCityStateApi",
      reader: requiredListOf(pincodePlaceReader),
      // The pincode goes out as a number: "400020" becomes 400020, while undefined or "abc" gives
      // NaN and is sent as 0.
      call: () =>
        getDataApi(API_CONSTANTS.LOCATION_CITY_STATE, {
          postcode: Number(pincode) || 0,
          brand: BRAND_KEY_ULMORA,
        }),
    }),
  );
