/*
 * Loads the saved payment cards into their slice and deletes single cards. A deletion doesn't take
 * the card out of the list itself: it schedules a new load, and the list then shows what the
 * service still holds.
 */
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { getSavedCardsApi } from "../../payment/state/savedCards";
import { PaymentCardSlice, type SavedCard, setPaymentCardList } from "./paymentCardSlice";

/** The payments service hears of a deletion with a delay. */
const RELOAD_AFTER = 5000;

/**
 * Spread into both requests, so that they use the same loader and report to the same slice.
 */
const SLICE = {
  slice: "PaymentCardSlice",
  loader: { common: true },
  actions: PaymentCardSlice.actions,
};

export const getUserSavedCardApi = (): AppThunk<Promise<unknown>> => (dispatch) =>
  dispatch(
    customerRequest<{ response: SavedCard[] }>({
      ...SLICE,
      thunk: "getUserSavedCardApi",
      call: () => getSavedCardsApi(),
      onSuccess: (results) => dispatch(setPaymentCardList({ data: results.response })),
    }),
  );

/** @public */
export const deleteSavedCardApi =
  (customerId: number, cardId: number | string): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) =>
    dispatch(
      customerRequest({
        ...SLICE,
        thunk: "deleteSavedCardApi",
        call: () =>
          postDataApi(API_CONSTANTS.PAYMENT_CARD_DELETE, {
            customerId,
            cardId,
            requestedBy: "CARDHOLDER",
            reason: "Customer wants to delete the token",
            reasonCode: "CUSTOMER_CONFIRMED",
            isParRequest: false,
            isBulkDelete: false,
            brand: BrandConstants.BRAND_KEY_ULMORA,
          }),
        // The thunk's promise doesn't wait for the reload, so for 5 seconds after a successful
        // deletion the list may still show the card.
        onSuccess: () => {
          setTimeout(() => {
            // The shopper may sign out or switch accounts during the wait. The state is therefore
            // read only now, and the reload is skipped if the customer is another one.
            const isStillHere = getState().CoreUserReducer.customerId === customerId;
            if (isStillHere) dispatch(getUserSavedCardApi());
          }, RELOAD_AFTER);
        },
      }),
    );
