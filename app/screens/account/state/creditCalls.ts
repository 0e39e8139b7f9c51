/*
 * Fetches a customer's credits and the paged log of their movements, and puts both into the credit
 * slice. Each thunk hands a reader and a call to `customerRequest`, and its `onSuccess` turns the
 * rows that were read into what the slice stores. The log comes in pages of a fixed size: page 0
 * starts the list anew, and later pages are added behind it.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { listOf, requiredListOf } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import { listCalls } from "../../../store/requests/listCalls";
import type { AppThunk } from "../../../store/store";
import { toId } from "../../../utils/ids";
import { toTime } from "../../../utils/text/times";
import {
  type CreditLogEntry,
  CreditSlice,
  creditCards,
  creditLogEntryReader,
  creditsReader,
  setCreditList,
  setTransactionLogList,
} from "./creditSlice";

const brand = BrandConstants.BRAND_KEY_ULMORA;

export const getUserCreditApi =
  (customerId: number, showLoading = true): AppThunk<Promise<ApiResponse | null>> =>
  (dispatch) =>
    dispatch(
      customerRequest<Parameters<typeof creditCards>[0]>({
        slice: "CreditSlice",
        thunk: "getUserCreditApi",
        reader: creditsReader,
        ...(showLoading && { loader: { common: true }, actions: CreditSlice.actions }),
        call: () => postDataApi(API_CONSTANTS.GET_USER_CREDITS, { customerId, brand }),
        onSuccess: (rows) => dispatch(setCreditList({ data: creditCards(rows) })),
      }),
    );

type HistoryQuery = {
  customerId: number;
  /** 0 for all brands. */
  brandShopId?: number;
  pageNo?: number;
};

/**
 * Serves as the limit and as the step of the offset: page 0 asks from 0, page 2 from 10.
 */
export const HISTORY_PAGE = 5;

/**
 * A null or undefined result is read as an empty list, so `onSuccess` can count on an array.
 */
const historyReader = v.nullish(
  requiredListOf(v.looseObject({ earnedCredits: listOf(creditLogEntryReader) })),
  [],
);
const history = listCalls();

/**
 * Descending: when `one` is later the difference is negative, which puts it first.
 */
const newestFirst = (one: CreditLogEntry, other: CreditLogEntry) =>
  toTime(other.a_addeddate) - toTime(one.a_addeddate);

/** Tells whether the page came. */
export const getUserCreditHistoryApi =
  ({ customerId, brandShopId = 0, pageNo = 0 }: HistoryQuery): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    history[pageNo === 0 ? "first" : "further"](async (isCurrent) => {
      const answer = await dispatch(
        customerRequest<v.InferOutput<typeof historyReader>>({
          slice: "CreditSlice",
          thunk: "getUserCreditHistoryApi",
          loader: { common: true },
          actions: CreditSlice.actions,
          reader: historyReader,
          call: () =>
            postDataApi(API_CONSTANTS.GET_USER_CREDITS_HISTORY, {
              customerId,
              brandShopId,
              dateSort: "Date Desc",
              offset: HISTORY_PAGE * pageNo,
              limit: HISTORY_PAGE,
              brand,
            }),
          onSuccess: (parts, { resultCount }: ApiResponse & { resultCount?: unknown }) => {
            // Rows of an outdated query are dropped here, before they can be mixed into the list
            // of a newer one.
            if (!isCurrent()) return;
            // The sort covers this page alone; the order from page to page rests on the `dateSort`
            // that was sent.
            const logList = parts.flatMap(({ earnedCredits }) => earnedCredits).sort(newestFirst);
            dispatch(setTransactionLogList({ pageNo, logList, count: toId(resultCount) }));
          },
        }),
      );
      return !!answer?.success;
    });
