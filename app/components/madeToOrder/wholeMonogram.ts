const PARTS = ["color", "initials", "font", "placement", "style"] as const;

/** Of a row of the bag, or a line of an order. */
export const hasWholeMonogram = (
  row: { [part in `monogram_${(typeof PARTS)[number]}`]?: unknown },
) => PARTS.every((part) => row[`monogram_${part}`]);
