/*
 * Keeps the shopper's loyalty data in the store: a card per brand with a loyalty programme, the
 * log of transactions, the history by month and the tiers. `loyaltyCards` joins the service's rows
 * to the app's own brand list, and the setters each replace one field whole.
 */
import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import { listOf, maybe, numeric, textOrEmpty } from "../../api/reading";
import type { BrandRecord } from "../../config/brands";
import { createFeatureSlice } from "../../store/featureSlice";
import { toId } from "../../utils/ids";
import { BrandList } from "./brandLists";

export type LoyaltyRow = {
  /** Only the rows of brands have it. */
  brand?: string;
  shop_id: number | string;
  slab_info?: {
    current_slab: string;
    lifetime_purchases: number;
    loyalty_points: number;
    loyalty_points_value: number;
  };
  expiry_info?: { points: number; expiryDate: string };
  /** 1: the card can be used. */
  loyality_display_status?: number;
  /** 1: the points can be spent at checkout. */
  offer_status?: number;
  loyalty_point?: number;
  loyalty_point_value?: number;
};
/**
 * The row's fields are optional because a brand without a row still gets a card. `shop_id` comes
 * from the brand, not from the row.
 */
export type LoyaltyCard = BrandRecord & Partial<Omit<LoyaltyRow, "shop_id">>;

/** A tier, and the purchases at which it ends. */
export type TierBand = { band_name: string; max: number };

export const loyaltyLogReader = listOf(
  v.looseObject({
    event_date: textOrEmpty,
    shop_id: maybe(numeric),
    brand: textOrEmpty,
    transection_type: textOrEmpty,
    transaction_number: textOrEmpty,
    type: textOrEmpty,
    point: maybe(numeric),
    expiry_date: textOrEmpty,
  }),
);
export type LoyaltyLogEntry = v.InferOutput<typeof loyaltyLogReader>[number];

/**
 * Worked out once, when the module loads. Its order is the order of the cards.
 */
const brands = BrandList.filter(({ loyalityPoints }) => loyalityPoints);

/**
 * Gives one card per brand, whatever the rows hold. Rows without a `brand` are passed over, and of
 * several for one shop the first counts. A row may carry its id as text, so it is compared through
 * `toId`, and the brand's own `shop_id` is put back last.
 */
export const loyaltyCards = (rows: LoyaltyRow[] = []): LoyaltyCard[] =>
  brands.map((brand) => ({
    ...brand,
    ...rows.find((row) => row.brand && toId(row.shop_id) === brand.shop_id),
    shop_id: brand.shop_id,
  }));

type LoyaltyState = {
  loyaltyList: LoyaltyCard[];
  transactionLogList: LoyaltyLogEntry[];
  historyByMonth: Record<string, unknown>[];
  threshold: TierBand[];
};

/**
 * Shared by the initial state and `clearAll`, so both empty the same three lists.
 */
const nothing = { transactionLogList: [], historyByMonth: [], threshold: [] };
const initialState: LoyaltyState = { loyaltyList: loyaltyCards(), ...nothing };

/**
 * Builds a reducer for one field. `K` ties the payload's type to that field, so a list can't be
 * stored under the wrong name.
 */
const setData =
  <K extends keyof LoyaltyState>(field: K) =>
  (state: LoyaltyState, { payload }: PayloadAction<{ data: LoyaltyState[K] }>) => {
    state[field] = payload.data;
  };

export const LoyaltySlice = createFeatureSlice({
  storeKey: "UserLoyaltyReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    // Returns a whole new state, not a change to the old one, so it has to name the loading and
    // error fields as well. The card list ends up empty here, whereas the initial state has a bare
    // card for each brand.
    clearAll: () => ({ isLoading: false, errorMessage: "", loyaltyList: [], ...nothing }),
    setLoyaltyList: setData("loyaltyList"),
    setTransactionLogList: setData("transactionLogList"),
    setHistoryByMonth: setData("historyByMonth"),
    setThreshold: setData("threshold"),
  },
});

export const { setLoyaltyList, setTransactionLogList, setHistoryByMonth, setThreshold } =
  LoyaltySlice.actions;
