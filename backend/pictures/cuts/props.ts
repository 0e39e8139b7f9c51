import type { Needle, Piece } from "../drawing";
import { fold } from "./sewing";

/** Cloth by itself, laid in soft folds, larger than any frame. */
export const swatch = (): Piece[] => [
  {
    outline: "M-40 -40H440V640H-40Z",
    puff: 0,
    round: 4,
    crumple: 0.9,
    grain: 38,
    lift: 0,
    folds: [
      fold([-60, 150], [260, -70], 24, 22, 14),
      fold([-50, 214], [280, -8], 13, -13, 10),
      fold([-40, 330], [250, 80], 26, 19, -16),
      fold([10, 360], [300, 150], 12, -12, 12),
      fold([60, 400], [330, 210], 22, 18, 10),
    ],
  },
];

/** A garment folded for the shelf, seen from the front: layers of cloth, turned over at the ends. */
export const folded = (n: Needle): Piece[] =>
  [
    { y: 322, left: 50, right: 350 },
    { y: 305, left: 54, right: 347 },
    { y: 288, left: 49, right: 351 },
  ].map(({ y, left, right }, i) => ({
    outline: `M${left + 9} ${y}C${left - 2} ${y} ${left - 2} ${y + 19} ${left + 9} ${y + 19}L${right - 8} ${y + 19}C${right + 2} ${y + 19} ${right + 2} ${y} ${right - 8} ${y}Q200 ${y - 3 + i} ${left + 9} ${y}Z`,
    puff: 7,
    round: 9,
    crumple: 0.45,
    grain: 90,
    lift: 0.55,
    folds: [fold([left + 30, y + 13], [right - 60, y + 11], 3, -2.4, 3)],
    trims: n.seam(`M${left + 12} ${y + 15}H${right - 12}`, 0.8, 0.25),
  }));
