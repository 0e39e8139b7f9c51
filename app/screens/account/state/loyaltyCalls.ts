/*
 * Loads loyalty cards, tiers and transactions for a customer and cart into the loyalty slice, and
 * claims points for a bought product. The loading thunks share `load`, which fixes the slice and
 * the brand and leaves the route, the reader and the use of the results to them. Results can mix
 * several kinds of rows, so `loyaltyCards` picks out the cards and `firstWith` the rest. Several
 * thunks write the same fields of the slice, so the answer that comes last is the one that stays.
 */
import type { GenericSchema, InferOutput } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import type { HttpHeaders } from "../../../api/httpClient";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import {
  type LoyaltyCard,
  LoyaltySlice,
  loyaltyCards,
  loyaltyLogReader,
  loyaltyReader,
  setHistoryByMonth,
  setLoyaltyList,
  setThreshold,
  setTransactionLogList,
} from "./loyaltySlice";

type Results = InferOutput<typeof loyaltyReader>;

/**
 * Only builds the request; the caller has to dispatch it. Without `showLoading` neither `loader`
 * nor `actions` is passed, since spreading false adds nothing.
 */
const load = <R>(
  thunk: string,
  route: string,
  [customerId, cartId]: [customerId: number, cartId: number],
  reader: GenericSchema<unknown, R>,
  onSuccess: (results: R) => void,
  showLoading = true,
) =>
  customerRequest<R>({
    slice: "LoyaltySlice",
    thunk,
    ...(showLoading && { loader: { common: true }, actions: LoyaltySlice.actions }),
    call: () => postDataApi(route, { customerId, cartId, brand: BrandConstants.BRAND_KEY_ULMORA }),
    reader,
    onSuccess,
  });

/**
 * Compares in lower case, because a plain comparison would put capitals before small letters:
 * "alpha" has to come before "Beta".
 */
const byTitle = (one: LoyaltyCard, other: LoyaltyCard) =>
  one.brandTitle.toLowerCase() < other.brandTitle.toLowerCase() ? -1 : 1;

/**
 * Takes the field from the first row where it is truthy. An empty array is truthy and ends the
 * search too; undefined comes out when no row has the field.
 */
const firstWith = <K extends keyof Results[number]>(results: Results, field: K) =>
  results.find((row) => row[field])?.[field];

/** The points that the bag may be paid with. */
export const getPromotionsLoyaltyApi =
  (customerId: number, cartId: number, showLoading = true): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      load(
        "getPromotionsLoyaltyApi",
        API_CONSTANTS.GET_PROMOTIONS_LOYALTY_POINTS,
        [customerId, cartId],
        loyaltyReader,
        (results) => dispatch(setLoyaltyList({ data: loyaltyCards(results).sort(byTitle) })),
        showLoading,
      ),
    );

/** @public */
export const getUserLoyaltyApi =
  (customerId: number, cartId: number): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      load(
        "getUserLoyaltyApi",
        API_CONSTANTS.GET_USER_LOYALTY_POINTS,
        [customerId, cartId],
        loyaltyReader,
        (results) => {
          // Sorting in place does no harm, as `loyaltyCards` has just made this array.
          dispatch(setLoyaltyList({ data: loyaltyCards(results).sort(byTitle) }));
          // Falling back to an empty list clears what an earlier load left behind when no row has
          // the field. The next two lines do the same.
          dispatch(setTransactionLogList({ data: firstWith(results, "transactions") ?? [] }));
          dispatch(setHistoryByMonth({ data: firstWith(results, "history_by_month") ?? [] }));
          dispatch(setThreshold({ data: firstWith(results, "threshold") ?? [] }));
        },
      ),
    );

/** How far the shopper is in each brand's tier. */
export const getUserLoyaltyProgressbarApi =
  (customerId: number, cartId: number): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      load(
        "getUserLoyaltyProgressbarApi",
        API_CONSTANTS.GET_USER_LOYALTY_POINTS_PROGRESS,
        [customerId, cartId],
        loyaltyReader,
        (results) => {
          // The cards keep the order of the brands here instead of going by title, and the
          // transactions and the history by month stay untouched.
          dispatch(setLoyaltyList({ data: loyaltyCards(results) }));
          dispatch(setThreshold({ data: firstWith(results, "threshold") ?? [] }));
        },
      ),
    );

/**
 * The results of this route are the log entries themselves, so it has a reader of its own and no
 * row needs to be searched for them.
 */
export const getUserLoyaltyTransactionsApi =
  (customerId: number, cartId: number): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      load(
        "getUserLoyaltyTransactionsApi",
        API_CONSTANTS.GET_USER_LOYALTY_POINTS_TRANSACTIONS,
        [customerId, cartId],
        loyaltyLogReader,
        (data) => dispatch(setTransactionLogList({ data })),
      ),
    );

export const resetLoyaltyData = (): AppThunk => (dispatch) => {
  // This empties the cards too, so there are none to show until one of the loads has filled the
  // list again.
  dispatch(LoyaltySlice.actions.clearAll());
};

type Claim = {
  customerId: number;
  productEan: string;
  code: string;
  productId: number | string;
  styleCode: string;
  productDescription: string;
};

/** Points for a product bought in a store, by the code on its label. */
export const claimLoyaltyPoints =
  (claim: Claim, headers?: HttpHeaders): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch, getState) =>
    dispatch(
      customerRequest({
        slice: "LoyaltySlice",
        thunk: "claimLoyaltyPoints",
        // Success changes nothing in the slice: the answer goes back to the caller, and the points
        // held stay as they are until a load runs.
        call: () => {
          // Read when the call is made. The loads name a fixed brand, but a claim goes to the one
          // selected in the app.
          const brand = getState().BrandReducer.selectedApp;
          return postDataApi(API_CONSTANTS.PRODUCT_CLAIM_POINTS, { ...claim, brand }, headers);
        },
      }),
    );
