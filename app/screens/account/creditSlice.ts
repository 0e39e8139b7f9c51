/*
 * Holds the credit cards of the brands and the credit transactions loaded so far. The cards start
 * from the configured brands, so there is one for each brand with credits even before the back end
 * has answered. Transactions grow page by page, beside a total that tells how many there are to
 * load.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import type { BrandRecord } from "../../config/brands";
import { createFeatureSlice } from "../../store/featureSlice";
import { toId } from "../../utils/ids";
import { BrandList } from "./brandLists";

type CreditRow = { a_shopid: number | string; a_points: number };
/** A brand's card; without points while the back end has named none. */
export type CreditCard = BrandRecord & Partial<CreditRow>;

export type CreditTransaction = {
  a_addeddate: string;
  a_orderid: number | string;
  a_points: number;
  a_shopid: number | string;
  a_type: string;
};

/**
 * Must stand above `initialState`, which calls `creditCards` while the module is loading.
 */
const brands = BrandList.filter(({ credits }) => credits);

/**
 * The brands set the length and order of the result. A row for a brand not listed is dropped, and
 * a brand without a row keeps only its own fields, as spreading undefined adds nothing. If two
 * rows name the same shop, the first counts.
 */
export const creditCards = (rows: CreditRow[] = []): CreditCard[] =>
  brands.map((brand) => ({
    ...brand,
    ...rows.find(({ a_shopid }) => toId(a_shopid) === brand.shop_id),
  }));

type CreditState = {
  creditList: CreditCard[];
  transactionLogList: CreditTransaction[];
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
      { payload }: PayloadAction<{ pageNo: number; logList: CreditTransaction[]; count: number }>,
    ) => {
      // With 5 transactions held, page 1 with 5 more makes 10, while page 0 starts over. Nothing
      // here sorts or drops duplicates, so pages have to be asked for in order and once each.
      const before = payload.pageNo === 0 ? [] : state.transactionLogList;
      state.transactionLogList = [...before, ...payload.logList];
      state.transactionCount = payload.count;
    },
  },
});

export const { setCreditList, setTransactionLogList } = CreditSlice.actions;
