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

/** A garment folded for the shelf, seen from the front edge. */
export const folded = (n: Needle): Piece[] => [
  {
    outline: "M62 286C50 286 46 300 48 312C46 326 52 338 64 338H338C350 338 354 326 352 312C354 300 350 286 338 286Z",
    puff: 17,
    round: 20,
    crumple: 0.35,
    grain: 90,
    lift: 0.4,
    folds: [fold([54, 304], [346, 302], 4, -7, 3), fold([58, 320], [342, 322], 4, -6, -2)],
    trims: n.seam("M52 304C140 308 260 300 348 303", 1, 0.45) + n.seam("M54 321C150 317 250 325 347 321", 1, 0.45),
  },
];
