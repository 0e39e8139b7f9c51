import type { Needle, Piece } from "../drawing";
import { mapPath, mapSvg, type Point } from "../outline";
import type { Fold } from "../relief";

export type View = "front" | "back";

/** The same numbers for the same seed, so that a garment always hangs the same way. */
export function dice(seed: number) {
  let state = seed * 2654435761;
  return (low = 0, high = 1) => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9) >>> 0;
    return low + ((state >>> 8) / 0xffffff) * (high - low);
  };
}
export type Dice = ReturnType<typeof dice>;

export const fold = (from: Point, to: Point, width: number, depth: number, bend = 0): Fold => ({
  from,
  to,
  width,
  depth,
  bend,
});

const flip = (x: number, y: number): Point => [400 - x, y];

/** The other sleeve, leg or collar leaf; its folds differ a little unless `exact`. */
export const other = (piece: Piece): Piece => ({
  ...piece,
  outline: mapPath(piece.outline, flip),
  trims: piece.trims && mapSvg(piece.trims, flip),
  lie: piece.lie && -piece.lie,
  grain: piece.grain && -piece.grain,
  relief: piece.relief && ((x, y) => piece.relief?.(400 - x, y) ?? 0),
  folds: piece.folds?.map((f, i) => ({
    ...f,
    from: flip(f.from[0], f.from[1] + 7 * Math.sin(i * 2.3)),
    to: flip(f.to[0], f.to[1] + 7 * Math.sin(i * 1.7 + 1)),
    bend: -(f.bend ?? 0),
  })),
});

/** Fine upright ridges, as on cuffs and hems of knitwear. */
export const ribLines = (n: Needle, x0: number, x1: number, y0: number, y1: number, lean = 0) =>
  Array.from({ length: Math.floor((x1 - x0) / 3.4) }, (_, i) => x0 + i * 3.4)
    .map((x) => n.seam(`M${x} ${y0}L${x + lean} ${y1}`, 0.8, 0.28))
    .join("");

/** Creases that zigzag across a tube of cloth (a sleeve, a trouser leg) between two places. */
export function tubeFolds(
  roll: Dice,
  edge: (along: number, side: 1 | -1) => Point,
  {
    from,
    to,
    count,
    depth = 4.4,
    width = 4.6,
  }: {
    from: number;
    to: number;
    count: number;
    depth?: number;
    width?: number;
  },
): Fold[] {
  return Array.from({ length: count }, (_, i) => {
    const t = from + ((to - from) * (i + roll(0.1, 0.9))) / count;
    const side = i % 2 ? 1 : -1;
    const inwards = (p: Point, q: Point, share: number): Point => [
      p[0] + (q[0] - p[0]) * share,
      p[1] + (q[1] - p[1]) * share,
    ];
    const a = edge(t - 0.03, side);
    const b = edge(Math.min(1, t + roll(0.03, 0.1)), side === 1 ? -1 : 1);
    return fold(
      inwards(a, b, -0.05),
      inwards(a, b, roll(0.5, 0.85)),
      width * roll(0.8, 1.25),
      depth * roll(0.7, 1.15) * (i % 3 === 1 ? 0.9 : -1),
      roll(2, 6) * side,
    );
  });
}

/** Long soft drapes down a body or a skirt. */
export function drapes(
  roll: Dice,
  {
    left,
    right,
    top,
    bottom,
    count,
    depth = 5,
    width = 9,
  }: {
    left: number;
    right: number;
    top: number;
    bottom: number;
    count: number;
    depth?: number;
    width?: number;
  },
): Fold[] {
  return Array.from({ length: count }, (_, i) => {
    const x = left + ((right - left) * (i + roll(0.2, 0.8))) / count;
    const out = (x - (left + right) / 2) * 0.08;
    return fold(
      [x - out, top + roll(0, (bottom - top) * 0.35)],
      [x + out + roll(-6, 6), bottom + roll(-10, 30)],
      width * roll(0.7, 1.3),
      depth * roll(0.6, 1.1) * (i % 2 ? 1 : -1),
      roll(-7, 7),
    );
  });
}
