import { UIStrings } from "../../../config/uiStrings";
import { isInStock, type ProductSize } from "../../../utils/catalogue/product";
import type { SizeGuide } from "../state/pdpSlice";

type Options = {
  inInches: boolean;
  /** For the exchange of an order, also sizes that the product doesn't have. */
  from?: string;
};

const heading = (text: string) => text.trim().replaceAll("_", " ").toLowerCase();

/** The size guide as a table: a row for each size, with a cell for each heading after the first. */
export function productSizeChart(
  { Headings = [], sizeguide = [], sizes = [] }: SizeGuide,
  productSizes: readonly ProductSize[],
  { inInches, from }: Options,
) {
  const stocked = new Set(productSizes.filter(isInStock).map(({ Name }) => Name));
  const known = new Set(productSizes.map(({ Name }) => Name));
  const isExchange = from === UIStrings.EXCHANGE_ORDER_PAGE;
  const unit = inInches ? "measurement_inches_value" : "measurement_centimeter_value";
  const rows = sizeguide.flatMap((entry, at) => {
    const [own = ""] = Object.keys(entry);
    if (!isExchange && !known.has(own)) return [];
    const name = (isExchange && sizes[at]) || own;
    const cells = Headings.map((_, column) => String(entry[own]?.[column]?.[unit] || "-"));
    return [{ name, isInStock: stocked.has(name), cells }];
  });
  return { headings: [UIStrings.SIZE, ...Headings].map(heading), rows };
}
