const PARTS = ["color", "initials", "font", "placement", "style"] as const;

/** Whether a row of the bag, or a line of an order, has all parts of a monogram. */
export const hasWholeMonogram = (
  row: { [part in `monogram_${(typeof PARTS)[number]}`]?: unknown },
) => PARTS.every((part) => row[`monogram_${part}`]);
