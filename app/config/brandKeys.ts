/** The brands that a shopper can select, in the order of the brand switcher. */
export const BRANDS = ["bn", "tlm", "znr", "dv", "nq", "klv", "ql", "gr"] as const;
export type BrandKey = (typeof BRANDS)[number];

/** With the innerwear line and the marketplace, which sell but can't be selected. */
export type AnyBrandKey = BrandKey | "griw" | "ulmora";

export type ShopId = 2 | 15 | 16 | 3 | 5 | 32 | 12 | 6;
export type AnyShopId = ShopId | 17 | 35;

export type BrandName = Uppercase<BrandKey>;
export type AnyBrandName = Uppercase<AnyBrandKey>;

export const isBrandKey = (key: string): key is BrandKey =>
  (BRANDS as readonly string[]).includes(key);
