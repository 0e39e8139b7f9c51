import { BRANDS, type BrandKey } from "../../config/brandKeys";

/** Picks one brand's column of the tables. */
export const column = (key: BrandKey) => ({
  /** From a row with a value for every brand. */
  by: <T>(...row: [bn: T, tlm: T, znr: T, dv: T, nq: T, klv: T, ql: T, gr: T]) =>
    row[BRANDS.indexOf(key)] as T,
  /** The usual value, or the brand's exception. */
  but: <T, U = T>(usual: T, exceptions: { [K in BrandKey]?: U }) =>
    key in exceptions ? (exceptions[key] as U) : usual,
  /** For brands that have it at all. */
  only: <T>(values: { [K in BrandKey]?: T }) => values[key],
});

export type Column = ReturnType<typeof column>;
