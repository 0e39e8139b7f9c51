import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { BrandTable } from "../../app/config/brands";

const NAMES = new Map<string, BrandKey>(
  BRANDS.flatMap((key) => {
    const { brandTitle, shop_id, ...entry } = BrandTable[key.toUpperCase() as Uppercase<BrandKey>];
    const engine = "brandTitleForPLPEngine" in entry ? entry.brandTitleForPLPEngine : brandTitle;
    return [key, brandTitle.toLowerCase(), engine.toLowerCase(), `${shop_id}`].map((name) => [
      name,
      key,
    ]);
  }),
);

/** The brand that a request names by its key, its title or its shop id. */
export const brandOf = (...names: unknown[]): BrandKey =>
  names.flatMap((name) => NAMES.get(`${name ?? ""}`.toLowerCase()) ?? [])[0] ?? "bn";
