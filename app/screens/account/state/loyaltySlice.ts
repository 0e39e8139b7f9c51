/*
 * Describes the loyalty rows of the back end and holds the cards, tiers and history taken from
 * them. One answer mixes rows of brands with rows that carry other things, which is why so many
 * fields may be missing. `loyaltyCards` picks out the brands' rows and lays them over the app's
 * own list of brands; the reducers then fill one field of the state each.
 */
import * as v from "valibot";
import { listOf, maybe, numeric, requiredListOf, text, textOrEmpty } from "../../../api/reading";
import type { BrandRecord } from "../../../config/brands";
import { createFeatureSlice, dataSetter } from "../../../store/featureSlice";
import { toId } from "../../../utils/ids";
import { BrandList } from "./brandLists";

const amount = maybe(numeric);

/** A tier, and the purchases at which it ends. */
const tierBand = v.looseObject({ band_name: text, max: numeric });
export type LoyaltyBand = v.InferOutput<typeof tierBand>;

/**
 * Bare entries and not a schema, so that they can be spread into `loyaltyReader` and still give
 * `LoyaltyRow` its type.
 */
const card = {
  /** Only the rows of brands have it. */
  brand: maybe(text),
  shop_id: maybe(numeric),
  slab_info: maybe(
    v.looseObject({
      current_slab: textOrEmpty,
      lifetime_purchases: amount,
      loyalty_points: amount,
      loyalty_points_value: amount,
    }),
  ),
  expiry_info: maybe(v.looseObject({ points: amount, expiryDate: textOrEmpty })),
  /** 1: the card can be used. */
  loyality_display_status: maybe(numeric),
  /** 1: the points can be spent at checkout. */
  offer_status: maybe(numeric),
  loyalty_point: amount,
  loyalty_point_value: amount,
};
type LoyaltyRow = v.InferOutput<v.ObjectSchema<typeof card, undefined>>;
/**
 * The row's `shop_id` may be missing, so it is left out of the type in favour of the brand's own.
 */
export type LoyaltyCard = BrandRecord & Omit<LoyaltyRow, "shop_id">;

export const loyaltyLogReader = v.nullish(
  requiredListOf(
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
  ),
  [],
);
export type LoyaltyLogEntry = v.InferOutput<typeof loyaltyLogReader>[number];

/** A row for each brand, and further rows with what isn't one brand's: the history and the tiers. */
export const loyaltyReader = requiredListOf(
  v.looseObject({
    ...card,
    transactions: maybe(loyaltyLogReader),
    history_by_month: maybe(listOf(v.looseObject({}))),
    threshold: maybe(listOf(tierBand)),
  }),
);

/**
 * Only these brands get a card, whatever rows the back end sends.
 */
const brands = BrandList.filter(({ loyalityPoints }) => loyalityPoints);

/**
 * A row has to name a `brand` to be used, so one that merely shares the `shop_id` isn't taken for
 * a card. The brand's `shop_id` is written last, or the row's value would replace it. A brand
 * without a row still gets a card, with nothing but its own fields.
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
  threshold: LoyaltyBand[];
};

/**
 * Shared by the initial state and `clearAll`, which differ in the cards: the first has one for
 * each brand above, the second has none.
 */
const nothing = { transactionLogList: [], historyByMonth: [], threshold: [] };
const initialState: LoyaltyState = { loyaltyList: loyaltyCards(), ...nothing };

const setData = dataSetter<LoyaltyState>();

export const LoyaltySlice = createFeatureSlice({
  storeKey: "UserLoyaltyReducer",
  initialState,
  ofCustomer: true,
  reducers: {
    // This is the whole new state, so the loading flag and the error message must be given as
    // well.
    clearAll: () => ({ isLoading: false, errorMessage: "", loyaltyList: [], ...nothing }),
    setLoyaltyList: setData("loyaltyList"),
    setTransactionLogList: setData("transactionLogList"),
    setHistoryByMonth: setData("historyByMonth"),
    setThreshold: setData("threshold"),
  },
});

export const { setLoyaltyList, setTransactionLogList, setHistoryByMonth, setThreshold } =
  LoyaltySlice.actions;
