/*
 * Reads credit rows and log entries as the back end sends them, and keeps them in a slice of the
 * store. Balances are laid over the app's own list of brands by `creditCards`, so the initial
 * state already has its cards, only without points. The log grows page by page in the reducer,
 * which relies on page 0 to start it afresh.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { asSent, maybe, numeric, requiredListOf, textOrEmpty } from "../../../api/reading";
import type { BrandRecord } from "../../../config/brands";
import { createFeatureSlice } from "../../../store/featureSlice";
import { BrandList } from "./brandLists";

const creditRow = v.object({ a_shopid: numeric, a_points: numeric });
type CreditRow = v.InferOutput<typeof creditRow>;
export const creditsReader = requiredListOf(creditRow);

/** A brand's card; without points while the back end has named none. */
export type CreditCard = BrandRecord & Partial<CreditRow>;

export const creditLogEntryReader = v.looseObject({
  a_addeddate: textOrEmpty,
  a_orderid: textOrEmpty,
  orderNo: textOrEmpty,
  status: textOrEmpty,
  a_shopid: maybe(numeric),
  /** The first of the order's `item_count` items. */
  product: maybe(
    v.looseObject({
      productId: asSent,
      name: textOrEmpty,
      media: maybe(v.looseObject({ ID: asSent, Extension: textOrEmpty })),
    }),
  ),
  item_count: maybe(numeric),
  a_type: textOrEmpty,
  a_points: maybe(numeric),
});
export type CreditLogEntry = v.InferOutput<typeof creditLogEntryReader>;

/**
 * Filtered once, when the module loads. A brand without `credits` gets no card, even if a row
 * names its shop.
 */
const brands = BrandList.filter(({ credits }) => credits);

/**
 * The brands decide the number and order of the cards. A row that matches none of them is dropped,
 * the first of two rows for one shop wins, and a brand without a row is spread with undefined,
 * which adds nothing.
 */
export const creditCards = (rows: CreditRow[] = []): CreditCard[] =>
  brands.map((brand) => ({
    ...brand,
    ...rows.find(({ a_shopid }) => a_shopid === brand.shop_id),
  }));

type CreditState = {
  creditList: CreditCard[];
  transactionLogList: CreditLogEntry[];
  /** How many transactions there are, shown or not. */
  transactionCount: number;
};

const initialState: CreditState = {
  creditList: creditCards(),
  transactionLogList: [],
  transactionCount: 0,
};

export const CreditSlice = createFeatureSlice({
  storeKey: "UserCreditReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    // Replaces the whole state, so a field left out here would be gone. The card list ends up
    // empty, unlike the initial one.
    clearAll: () => ({
      isLoading: false,
      errorMessage: "",
      creditList: [],
      transactionLogList: [],
      transactionCount: 0,
    }),
    setCreditList: (state: CreditState, { payload }: PayloadAction<{ data: CreditCard[] }>) => {
      state.creditList = payload.data;
    },
    /** The first page replaces the list, the others follow it. */
    setTransactionLogList: (
      state,
      { payload }: PayloadAction<{ pageNo: number; logList: CreditLogEntry[]; count: number }>,
    ) => {
      // With 5 entries held, page 1 with 3 more makes 8, while page 0 with 3 makes 3.
      const before = payload.pageNo === 0 ? [] : state.transactionLogList;
      state.transactionLogList = [...before, ...payload.logList];
      // After an empty page there is nothing more to offer, whatever was counted.
      state.transactionCount = payload.logList.length > 0 ? payload.count : before.length;
    },
  },
});

export const { setCreditList, setTransactionLogList } = CreditSlice.actions;
