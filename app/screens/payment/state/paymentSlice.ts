/*
 * Store state for the payment screen: the ways to pay, saved cards, installed UPI apps and the
 * current error. Most fields are written by plain setters, while two thunks do more.
 * `handlePaymentError` pairs each message with a timer that removes it, and `getSavedCards`
 * fetches the cards and stores them only when the request succeeds.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import type { PaymentOffer } from "./methods";
import type { SavedCard } from "./savedCards";
import type { UpiApp } from "./sdkSession";

type PaymentState = {
  /**
   * Kept just as the service sent them by `getSavedCards`; `savedCardList` is a separate, typed
   * list with its own setter.
   */
  savedCards: unknown[];
  /** Shown above the ways to pay; empty when nothing went wrong. */
  paymentError: string;
  /** The ways to pay, and the UPI apps of the shopper's last payments. */
  offer?: PaymentOffer & { upiIntents: string[] };
  availableUpiApps: UpiApp[];
  savedCardList: SavedCard[];
};

const initialState: PaymentState = {
  savedCards: [],
  paymentError: "",
  availableUpiApps: [],
  savedCardList: [],
};
const set = setter<PaymentState>();

export const PaymentSlice = createFeatureSlice({
  storeKey: "PaymentReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    setSavedCartData: (state, { payload }: PayloadAction<unknown[]>) => {
      state.savedCards = payload;
    },
    setPaymentError: set("paymentError"),
    setPaymentOffer: set("offer"),
    setAvailableUpiApps: set("availableUpiApps"),
    setSavedCardList: set("savedCardList"),
  },
});

export const { setPaymentError, setPaymentOffer, setAvailableUpiApps, setSavedCardList } =
  PaymentSlice.actions;
/**
 * Not exported with the others, as `getSavedCards` below is what uses it.
 */
const { setSavedCartData } = PaymentSlice.actions;

const SHOWN_FOR = 27_000;
/**
 * One timer for the whole module, matching the single message that can show at a time.
 */
let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows the message for a while; a later one starts its own time. */
export const handlePaymentError =
  (message?: string): AppThunk =>
  (dispatch) => {
    // Without a message, one that is already showing stays and keeps its remaining time.
    if (!message) return;
    dispatch(setPaymentError(message));
    // Otherwise the older timer would wipe the newer message: with one at 0 and another at 20
    // seconds, the second would vanish at 27 seconds, after only 7.
    clearTimeout(timer);
    timer = setTimeout(() => dispatch(setPaymentError("")), SHOWN_FOR);
  };

/**
 * Loads the cards that the shopper may pay with.
 * @public
 */
export const getSavedCards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { CoreUserReducer, BrandReducer } = getState();
  const { customerId, cartId } = CoreUserReducer;
  await dispatch(
    customerRequest<{ response?: unknown[] }>({
      slice: "PaymentSlice",
      thunk: "updateSavedCard",
      actions: PaymentSlice.actions,
      call: () =>
        postDataApi(API_CONSTANTS.TOKENIZED_CARD, {
          customerId,
          cartId,
          shopName: BrandReducer.selectedApp,
        }),
      // A success without `response` empties the list, whereas a refusal never gets here and
      // leaves the earlier cards in place.
      onSuccess: (results) => dispatch(setSavedCartData(results?.response ?? [])),
    }),
  );
};
