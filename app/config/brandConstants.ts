/*
 * Turns the rows of the brand table into the constants and lookup tables by which a shop id leads
 * to a key, a title or a full record, and back. They are computed once, when the module loads, so
 * a changed id or title in a row reaches all of them together. The tables differ in the brands
 * they cover: several hold just the eight selectable ones, while others add innerwear, the
 * marketplace or both.
 */
import { BrandTable, withBrandDefaults } from "./brands";
import { UIStrings } from "./uiStrings";

const { DEFAULT, BN, TLM, ZNR, DV, NQ, KLV, QL, GR, GRIW, ULMORA } = BrandTable;
/**
 * The selectable brands, in the order of BRANDS. Innerwear and the marketplace have to be added
 * table by table, so BRAND_ID_MAPPING[35] is undefined although ID_BRAND_MAPPING.ulmora is 35.
 */
const MAIN = [BN, TLM, ZNR, DV, NQ, KLV, QL, GR] as const;

/** Known keys always have a value; ids and keys from outside may be asked for too, and then lack one. */
type LookUp<K extends string | number, T> = Readonly<
  Record<K, T> & Record<[K] extends [number] ? number : string, T>
>;
/**
 * Of two entries with one key the later wins silently, so keys must be unique. Numeric keys are
 * listed in rising order: BRAND_ID_MAPPING starts with 2, 3, 5, 6, not with MAIN's 2, 15, 16, 3.
 */
const lookUp = <K extends string | number, T>(entries: (readonly [K, T])[]) =>
  Object.fromEntries(entries) as LookUp<K, T>;

/**
 * Id 17 finds Gravell's record, whose shop_id is 6, so code that needs the innerwear id must keep
 * the 17 it asked with. The values in BRAND_ID_CART and BRAND_ID_EXPRESS are shared by all readers
 * and not frozen by "as const", so copy them before changing.
 */
export const BrandConstants = {
  BRAND_ID_BRENVIK: BN.shop_id,
  BRAND_ID_TLM: TLM.shop_id,
  BRAND_ID_ZNR: ZNR.shop_id,
  BRAND_ID_DRAVEMONT: DV.shop_id,
  BRAND_ID_NORQUAY: NQ.shop_id,
  BRAND_ID_KELVO: KLV.shop_id,
  BRAND_ID_QUILLAN: QL.shop_id,
  BRAND_ID_GRAVELL: GR.shop_id,
  BRAND_ID_GRAVELL_INNERWEAR: GRIW.shop_id,
  BRAND_ID_ULMORA: ULMORA.shop_id,
  /** "All brands" in the filters. */
  BRAND_ID_ALL: 0,

  BRAND_KEY_BRENVIK: BN.brandKey,
  BRAND_KEY_TLM: TLM.brandKey,
  BRAND_KEY_ZNR: ZNR.brandKey,
  BRAND_KEY_DRAVEMONT: DV.brandKey,
  BRAND_KEY_NORQUAY: NQ.brandKey,
  BRAND_KEY_KELVO: KLV.brandKey,
  BRAND_KEY_QUILLAN: QL.brandKey,
  BRAND_KEY_GRAVELL: GR.brandKey,
  BRAND_KEY_GRAVELL_INNERWEAR: GRIW.brandKey,
  BRAND_KEY_ULMORA: ULMORA.brandKey,

  BRAND_NAME_BRENVIK: BN.brandTitle,
  BRAND_NAME_TLM: TLM.brandTitle,
  BRAND_NAME_ZNR: ZNR.brandTitle,
  BRAND_NAME_DRAVEMONT: DV.brandTitle,
  BRAND_NAME_NORQUAY: NQ.brandTitle,
  BRAND_NAME_KELVO: KLV.brandTitle,
  BRAND_NAME_QUILLAN: QL.brandTitle,
  BRAND_NAME_GRAVELL: GR.brandTitle,
  BRAND_NAME_GRAVELL_INNERWEAR: GRIW.brandTitle,

  /** The app's own abbreviation, as the engine knows it. */
  BRAND_MQ: "MQ",
  HYPERLOCAL_ACTIVE_HOURS: DEFAULT.HYPERLOCAL.HyperlocalModeActiveHours,
  EMPLOYEE_PROMO_ID: DEFAULT.Coupon.EmployeePromoId,
  ymChatBotID: DEFAULT.ymChatBot.botId,
  GRAVELL_INNERWEAR_PRIME_AI: GRIW.primeAi_key,
  ADOBE_KEY_GRAVELL_INNERWEAR: GRIW.adobe_key,
  /** Titles that the engine spells in its own way. */
  BRAND_NAME_PLP_ENGINE: lookUp([[ZNR.brandTitle, ZNR.brandTitleForPLPEngine]]),

  // Innerwear is shown as a part of Gravell, so its shop id leads there.
  BRAND_DATA_BY_ID: lookUp([
    ...MAIN.map((brand) => [brand.shop_id, withBrandDefaults(brand)] as const),
    [GRIW.shop_id, withBrandDefaults(GR)],
  ]),
  MAP_THEME_BY_ID: lookUp([
    ...MAIN.map((brand) => [brand.shop_id, brand.brandKey] as const),
    [GRIW.shop_id, GR.brandKey],
  ]),
  BRAND_ID_MAPPING: lookUp(MAIN.map((brand) => [brand.shop_id, brand.brandKey])),
  ID_BRAND_MAPPING: lookUp([...MAIN, ULMORA].map((brand) => [brand.brandKey, brand.shop_id])),
  ID_BRAND_MAPPING_SIMILAR: lookUp(
    [...MAIN, GRIW, ULMORA].map((brand) => [brand.brandKey, brand.shop_id]),
  ),
  BRAND_NAME_MAPPING: lookUp(MAIN.map((brand) => [brand.shop_id, brand.brandTitle])),
  BRAND_NAME_SHOP_ID_MAPPING: lookUp(MAIN.map((brand) => [brand.brandName, brand.shop_id])),
  BRAND_TITLE_BY_KEY: lookUp([...MAIN, ULMORA].map((brand) => [brand.brandKey, brand.brandTitle])),
  BRAND_ID_CART: lookUp(MAIN.map((brand) => [brand.shop_id, {}])),
  BRAND_ID_EXPRESS: lookUp(MAIN.map((brand) => [brand.shop_id, []])),

  /** The choices and fields of the contact forms. */
  SELECTED_BRAND: {
    brand: [BN, TLM, DV, NQ, KLV, QL, GR].map(({ brandTitle }) => ({
      title: brandTitle,
      flag: false,
      icon: "",
      value: brandTitle,
    })),
  },
  TEXTINPUT_HEADER: {
    headers: [
      { name: UIStrings.NAME.toUpperCase(), placeholder: UIStrings.ENTER_NAME },
      { name: UIStrings.EMAIL.toUpperCase(), placeholder: UIStrings.ENTER_EMAIL },
      { name: UIStrings.MOB_NO.toUpperCase(), placeholder: UIStrings.ENTER_MOBILE_NO },
      { name: UIStrings.YOUR_QUERY, placeholder: UIStrings.ENTER_DETAILS },
    ],
  },
} as const;
