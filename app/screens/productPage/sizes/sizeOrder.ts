// Names that mean the same size share a place.
const LETTERS =
  "OneSize FreeSize XXXS|3XS XXS|2XS XS S SM M1 M2 M ML L1 L2 L LXL XL XXL|2XL XXXL|3XL XXXXL|4XL " +
  "XXXXXL|5XL XXXXXXL|6XL XXXXXXXL|7XL XXXXXXXXL|8XL XXXXXXXXXL|9XL S/M L/XL XS/16 S/18 M/20 L/22 XL/24 XXL/26";
const AGES =
  "6_M 9_M 12_M 18_M 24_M 0_1Y 1_2Y 2_3Y 3_4Y 4_5Y 5_6Y 6_7Y 7_8Y 8_9Y 9_10Y 10_11Y 11_12Y 13_14Y 14_15Y " +
  "15_16Y 16_17Y O/S";

const upTo = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, at) => first + at);

const numbers = [
  ...upTo(0, 14).flatMap((size) => [
    `${size}`,
    `${size}K`,
    `${size}.5`,
    `${size}.5K`,
    ...(size >= 4 ? [`${size} (US Size)`] : []),
  ]),
  ...upTo(15, 30).flatMap((size) => [`${size}`, `${size}K`]),
  ...[...upTo(31, 44), 46, 48, 50, 52, 54].map(String),
];

const order = new Map(
  [...LETTERS.split(" "), ...numbers, ...AGES.split(" ")].flatMap((names, place) =>
    names.split("|").map((name) => [name, place] as const),
  ),
);

/** Below 0 when the first size is smaller, above when it is larger; nothing when either isn't known. */
export function compareSizes(first = "", second = "") {
  const [one, other] = [order.get(first), order.get(second)];
  return one === undefined || other === undefined ? undefined : one - other;
}
