import type { CategoryBanner } from "../../../api/productLists";
import { DATA_TYPE } from "../../../config/plpConstants";
import type { ProductHit } from "../../../utils/catalogue/product";

const { HEADER, FOOTER, PRODUCTS, QUICK_FILTER, PAGE_BREAKER } = DATA_TYPE;

/** What a list shows, each kind drawn by one component. A product row has one card or two. */
export type Row =
  | { type: typeof HEADER | typeof QUICK_FILTER | typeof FOOTER }
  | { type: typeof PAGE_BREAKER; data: CategoryBanner }
  | { type: typeof PRODUCTS; first: number; data: readonly ProductHit[] };

/** After so many products the quick filters show again. */
const BLOCK = 20;

/** The list draws a row anew when it isn't the same object, so each further page keeps the rows before it. */
const fixed = {
  header: { type: HEADER },
  quickFilter: { type: QUICK_FILTER },
  footer: { type: FOOTER },
};
const known = new WeakMap<object, Row>();

function bannerRow(data: CategoryBanner) {
  const row = known.get(data) ?? { type: PAGE_BREAKER, data };
  known.set(data, row);
  return row;
}

function productRow(productList: readonly ProductHit[], first: number): Row {
  const [one, two] = productList.slice(first, first + 2) as [ProductHit, ProductHit?];
  const before = known.get(one);
  if (before?.type === PRODUCTS && before.first === first && before.data[1] === two) return before;
  const row: Row = { type: PRODUCTS, first, data: two ? [one, two] : [one] };
  known.set(one, row);
  return row;
}

/** Banners stand before the product of their position, in each block anew. */
export function buildDataList(
  productList: readonly ProductHit[],
  banners: readonly CategoryBanner[] = [],
  hasQuickFilters = false,
): Row[] {
  const rows: Row[] = [fixed.header];
  for (let first = 0; first < productList.length; first += 2) {
    const place = first % BLOCK;
    for (const banner of banners) {
      if (Number(banner.position) === place) rows.push(bannerRow(banner));
    }
    rows.push(productRow(productList, first));
    const isFull = place === BLOCK - 2 && productList.length >= first + 2;
    if (hasQuickFilters && isFull) rows.push(fixed.quickFilter);
  }
  rows.push(fixed.footer);
  return rows;
}
