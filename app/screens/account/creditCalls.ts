/*
 * Fetches a customer's credits per brand and the history of credit transactions, and puts both
 * into the credit slice. The raw credit rows become brand cards before they are stored. The
 * history is read in pages, and the page number travels on to the reducer, which needs it to
 * decide between replacing and appending.
 */
import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { customerRequest } from "../../store/customerRequest";
import type { AppThunk } from "../../store/store";
import {
  CreditSlice,
  type CreditTransaction,
  creditCards,
  setCreditList,
  setTransactionLogList,
} from "./creditSlice";

const brand = BrandConstants.BRAND_KEY_ULMORA;

/**
 * With `showLoading` false the spread adds nothing, so the request gets neither the loader nor the
 * slice's actions and runs in the background.
 */
export const getUserCreditApi =
  (customerId: number, showLoading = true): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      customerRequest<Parameters<typeof creditCards>[0]>({
        slice: "CreditSlice",
        thunk: "getUserCreditApi",
        ...(showLoading && { loader: { common: true }, actions: CreditSlice.actions }),
        call: () => postDataApi(API_CONSTANTS.GET_USER_CREDITS, { customerId, brand }),
        // `rows` may be undefined; `creditCards` then gives the cards without points.
        onSuccess: (rows) => dispatch(setCreditList({ data: creditCards(rows) })),
      }),
    );

type HistoryQuery = {
  customerId: number;
  /** 0 for all brands. */
  brandShopId?: number;
  pageNo?: number;
  limit?: number;
};
type History = { earnedCredits?: CreditTransaction[] };

/**
 * A positive result puts `other` first, so the later date leads.
 */
const newestFirst = (one: CreditTransaction, other: CreditTransaction) =>
  Date.parse(other.a_addeddate) - Date.parse(one.a_addeddate);

export const getUserCreditHistoryApi =
  (query: HistoryQuery): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const { customerId, brandShopId = 0, pageNo = 0, limit = 5 } = query;
    return dispatch(
      customerRequest<History[]>({
        slice: "CreditSlice",
        thunk: "getUserCreditHistoryApi",
        loader: { common: true },
        actions: CreditSlice.actions,
        // Pages count from 0 and the offset counts transactions: page 2 with a limit of 5 starts
        // at 10. The limit must stay the same from page to page, or entries are skipped or
        // repeated.
        call: () =>
          postDataApi(API_CONSTANTS.GET_USER_CREDITS_HISTORY, {
            customerId,
            brandShopId,
            dateSort: "Date Desc",
            offset: limit * pageNo,
            limit,
            brand,
          }),
        // The answer comes in parts, each with its own transactions or none. `flatMap` joins them
        // into a new array, so sorting in place leaves the answer untouched. Only this page is
        // sorted; the order between pages rests on the `dateSort` of the request.
        onSuccess: (parts, answer: ApiResponse & { resultCount?: number }) => {
          const logList = (parts ?? [])
            .flatMap(({ earnedCredits = [] }) => earnedCredits)
            .sort(newestFirst);
          dispatch(setTransactionLogList({ pageNo, logList, count: answer.resultCount ?? 0 }));
        },
      }),
    );
  };
