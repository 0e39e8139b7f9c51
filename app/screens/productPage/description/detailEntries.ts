import type { ProductRecord } from "../../../utils/catalogue/product";

type DetailEntry = { label: string; value: string; isHighlighted: boolean };

/** What shoppers ask for first. */
const FIRST = ["material", "fit"];

/** The attributes of a product, the telling ones first. One without a style code has none to show. */
export function detailEntries(
  { StyleCode, Features }: ProductRecord,
  hidden: readonly string[],
  first: readonly string[] = FIRST,
): DetailEntry[] {
  if (!StyleCode) return [];
  const entries = Object.entries({ StyleCode, ...Features }).flatMap(([label, value]) =>
    value && !hidden.includes(label)
      ? [{ label, value: String(value), isHighlighted: first.includes(label.toLowerCase()) }]
      : [],
  );
  return [
    ...entries.filter(({ isHighlighted }) => isHighlighted),
    ...entries.filter(({ isHighlighted }) => !isHighlighted),
  ];
}
