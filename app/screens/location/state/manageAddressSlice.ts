/*
 * Keeps the last answers about saved addresses, pincode delivery and address updates, beside an
 * error message and two flags. The three answer setters take a payload with the answer under
 * `data`, while the message and the flags go through `set`. `clearAll` resets the answers and the
 * message but leaves the flags.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import type { ApiResponse } from "../../../api/http";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { SavedAddress } from "./addressSlice";

/**
 * The empty object stands for no answer yet.
 */
type Answer = ApiResponse | Record<string, never>;

type ManageAddressState = {
  manageAddressErrorMessage: string;
  savedAddressResponse: SavedAddress[];
  deliveryPinCodeResponse: Answer;
  updateAddressResponse: Answer;
  /** The new delivery address changes the in-store delivery choice too. */
  updateHyperlocalData: boolean;
  /** Nobody pays while choosing an address. */
  addressTabOpen: boolean;
};

/**
 * Kept apart from the flags because `clearAll` lays exactly these members over the state again.
 */
const answers = {
  manageAddressErrorMessage: "",
  savedAddressResponse: [],
  deliveryPinCodeResponse: {},
  updateAddressResponse: {},
};
const initialState: ManageAddressState = {
  ...answers,
  updateHyperlocalData: false,
  addressTabOpen: false,
};
const set = setter<ManageAddressState>();

/** What the checkout asks about its delivery address. */
export const ManageAddressSlice = createFeatureSlice({
  storeKey: "ManageAddressReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    clearAll: (state) => {
      // `isLoading` isn't a member of `ManageAddressState`; `Object.assign` lets it be reset along
      // with the answers.
      Object.assign(state, answers, { isLoading: false });
    },
    /** The message under the name that all slices use. */
    errorMessage: set("manageAddressErrorMessage"),
    setSavedAddressResponse: (state, { payload }: PayloadAction<{ data: SavedAddress[] }>) => {
      state.savedAddressResponse = payload.data;
    },
    setDeliveryPinCodeResponse: (state, { payload }: PayloadAction<{ data: Answer }>) => {
      state.deliveryPinCodeResponse = payload.data;
    },
    setUpdateAddressResponse: (state, { payload }: PayloadAction<{ data: Answer }>) => {
      state.updateAddressResponse = payload.data;
    },
    setHyperlocalUpdateData: set("updateHyperlocalData"),
    setAddressTabOpen: set("addressTabOpen"),
  },
});

/**
 * The new name keeps this action apart from the `errorMessage` of other slices where it is
 * imported.
 */
export const {
  errorMessage: setManageAddressErrorMessage,
  setSavedAddressResponse,
  setDeliveryPinCodeResponse,
  setUpdateAddressResponse,
  setHyperlocalUpdateData,
  setAddressTabOpen,
} = ManageAddressSlice.actions;
