/*
 * Reads, adds, edits and deletes a customer's saved addresses, and looks up the place of a
 * pincode. The four address calls share one request builder, which ties them to the address slice
 * and adds the brand. The back end stays the source of the list: a successful add, edit or delete
 * fetches it again instead of patching the store. Only the choice of a default address changes the
 * stored list directly. An edit can also move the region of the store to that of the default
 * address.
 */
import { CTAddNewAddress } from "../../analytics/crm/account";
import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { getDataApi, postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { setRegion } from "../../store/coreUserSlice";
import { customerRequest } from "../../store/customerRequest";
import { dispatch as dispatchNow } from "../../store/holder";
import type { LoaderLook } from "../../store/loaderSlice";
import { runRequest } from "../../store/request";
import type { AppThunk } from "../../store/store";
import { parseErrfromList } from "../../utils/messages";
import { showToast } from "../../utils/toast";
import { getDefaultOrLastOrderDeveliveryAddress } from "../location/userLocation";
import {
  type AddressRequest,
  AddressSlice,
  type SavedAddress,
  setAddressList,
} from "./addressSlice";

const { BRAND_KEY_ULMORA } = BrandConstants;

type Place = number | string;
export type AddressList = { totalSavedAddress?: number | string; addresses?: SavedAddress[] };

/**
 * Fills in what the address calls have in common, so each names only its thunk, route, body and
 * loader. `onSuccess` may be left out by a caller that judges the answer itself, as the edit does.
 */
const addressRequest = <Results>(
  thunk: string,
  route: string,
  body: Record<string, unknown>,
  loader: LoaderLook,
  onSuccess?: (results: Results, answer: ApiResponse<Results>) => unknown,
) =>
  customerRequest<Results>({
    slice: "AddressSlice",
    thunk,
    loader,
    actions: AddressSlice.actions,
    // The brand is spread in last, so a `brand` in the body can't override it.
    call: () => postDataApi(route, { ...body, brand: BRAND_KEY_ULMORA }),
    onSuccess,
  });

/**
 * Coordinates are optional. The other calls hand theirs on even when undefined, and the defaults
 * then turn them into empty strings, so both keys hold a value in the body.
 */
export const getAddressListApi =
  (customerId: number, latitude: Place = "", longitude: Place = ""): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const body = { customerId, page: API_CONSTANTS.CHECKOUT, latitude, longitude };
    const loader = { common: true, type: "nonmodal" } as const;
    await dispatch(
      addressRequest<AddressList[]>(
        "getAddressListApi",
        API_CONSTANTS.GET_ADDRESS,
        body,
        loader,
        ([list] = []) => {
          // A list with addresses is stored as it is. An empty one is stored only if the answer
          // also counts zero addresses: a `totalSavedAddress` of 0 or "0" clears the store, while
          // a missing count becomes NaN and leaves the addresses already held.
          if (list?.addresses?.length) dispatch(setAddressList({ data: list.addresses }));
          else if (list && Number(list.totalSavedAddress) === 0)
            dispatch(setAddressList({ data: [] }));
        },
      ),
    );
  };

export const addAddressApi =
  (
    customerId: number,
    address: AddressRequest,
    latitude?: Place,
    longitude?: Place,
  ): AppThunk<Promise<ApiResponse<{ addressId: number }[]> | null>> =>
  (dispatch, getState) =>
    dispatch(
      addressRequest<{ addressId: number }[]>(
        "addAddressApi",
        API_CONSTANTS.ADDRESS_ADD,
        { ...address, customerId },
        { common: true },
        () => {
          // The reload isn't awaited and the callback returns nothing, so the promise of the add
          // can settle before the fresh list is in the store.
          dispatch(getAddressListApi(customerId, latitude, longitude));
          CTAddNewAddress(API_CONSTANTS.APP, address, getState().BrandReducer.selectedApp);
        },
      ),
    );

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
    // No success callback is given, because this answer has to pass more checks than `success`
    // alone.
    const answer: ChangedAddress | null = await dispatch(
      addressRequest<unknown[]>(
        "editAddressApi",
        API_CONSTANTS.ADDRESS_UPDATE,
        { ...address, customerId, addressId },
        { common: true },
      ),
    );
    // An edit counts as done only with `success`, a new id and at least one result. An answer with
    // `success` but no `newAddressId` goes to the error toast, as does a null answer, whose
    // message is then undefined.
    if (answer?.success && answer.newAddressId && answer.results?.length) {
      dispatch(getAddressListApi(customerId, latitude, longitude));
    } else {
      showToast(parseErrfromList(answer?.msg), "error");
    }
    // Reached only after the edit has been answered, and awaited, so the caller gets the answer
    // after the region is settled. Without a `regionId` the region stays as it was.
    if (address.defaultAddress) {
      const chosen = await getDefaultOrLastOrderDeveliveryAddress();
      if (chosen?.regionId) dispatch(setRegion({ region: chosen.regionId }));
    }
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
        { common: true },
        () => {
          // The list is fetched again rather than filtered here, so a default address that the
          // back end moves to another entry shows up too.
          dispatch(getAddressListApi(customerId, latitude, longitude));
        },
      ),
    );

/** Marks the new default address at once; the back end is told by an edit. */
export const updateDefaultAddress =
  (addressId?: number | string): AppThunk =>
  (dispatch, getState) => {
    const { addressList } = getState().AddressReducer;
    // Ids come as numbers or strings, so both sides are compared as text: 12 and "12" are the same
    // address.
    const isChosen = ({ id_address }: SavedAddress) => String(id_address) === String(addressId);
    // An unknown id must stop here. The mapping below would otherwise set every `default_address`
    // to 0 and leave the list without a default.
    if (!addressList.some(isChosen)) return;
    // Builds new objects, since the state of the store must not be changed outside a reducer. With
    // the ids 4, 7 and 9, choosing "7" gives the flags 0, 1 and 0, so the former default loses its
    // mark in the same step.
    const data = addressList.map((address) => ({
      ...address,
      default_address: isChosen(address) ? (1 as const) : (0 as const),
    }));
    dispatch(setAddressList({ data }));
  };

export type PincodePlace = {
  id_state: number;
  id_country: number;
  id_city: number;
  state: string;
  city: string;
};

/** The city and state of a pincode. */
export const getLocationCityStateApi = (pincode?: string) =>
  dispatchNow(
    runRequest<PincodePlace[]>({
      slice: "AddressSlice",
      thunk: "getLocationCityStateApi",
      // A missing pincode or one that isn't a number is sent as 0: "400001" becomes 400001, while
      // "40x" gives NaN and so 0.
      call: () =>
        getDataApi(API_CONSTANTS.LOCATION_CITY_STATE, {
          postcode: Number(pincode) || 0,
          brand: BRAND_KEY_ULMORA,
        }),
    }),
  );
