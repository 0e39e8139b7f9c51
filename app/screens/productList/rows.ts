import type { CategoryBanner } from "../../api/productLists";
import type { ProductHit } from "../../utils/product";

/** What a list shows, each kind drawn by one component. A product row has one card or two. */
export type Row =
  | { type: "header" | "quick_filter" | "footer" }
  | { type: "page_breaker"; banner: CategoryBanner }
  | { type: "product"; first: number; hits: readonly ProductHit[] };

/** After so many products the quick filters show again. */
const BLOCK = 20;

const HEADER: Row = { type: "header" };
const QUICK_FILTER: Row = { type: "quick_filter" };
const FOOTER: Row = { type: "footer" };

/** The list draws a row anew when it isn't the same object, so each further page keeps the rows before it. */
const known = new WeakMap<object, Row>();

function bannerRow(banner: CategoryBanner) {
  const row = known.get(banner) ?? { type: "page_breaker", banner };
  known.set(banner, row);
  return row;
}

function productRow(hits: readonly ProductHit[], first: number): Row {
  const [one, two] = hits.slice(first, first + 2) as [ProductHit, ProductHit?];
  const before = known.get(one);
  if (before?.type === "product" && before.first === first && before.hits[1] === two) return before;
  const row: Row = { type: "product", first, hits: two ? [one, two] : [one] };
  known.set(one, row);
  return row;
}

/** Banners stand before the product of their position, in each block anew. */
export function buildRows(
  hits: readonly ProductHit[],
  banners: readonly CategoryBanner[] = [],
  hasQuickFilters = false,
): Row[] {
  const rows = [HEADER];
  for (let first = 0; first < hits.length; first += 2) {
    const place = first % BLOCK;
    for (const banner of banners) {
      if (Number(banner.position) === place) rows.push(bannerRow(banner));
    }
    rows.push(productRow(hits, first));
    const isFull = place === BLOCK - 2 && hits.length >= first + 2;
    if (hasQuickFilters && isFull) rows.push(QUICK_FILTER);
  }
  rows.push(FOOTER);
  return rows;
}
