/*
 * Draws skirts and dresses as lists of pieces, SVG outlines around the middle line x = 200 with
 * folds, surface and stitches. A skirt is reckoned in shares: u runs from -1 to 1 across the cloth
 * and t from 0 at the waist to 1 at the hem, and one wave over u feeds both the surface and the
 * hem line. A dress takes a bodice from top and a lower part from skirt, gives both the same waist
 * and seed, and lays a belt over the join when one is wanted.
 */
import type { Needle, Piece } from "../drawing";
import { strip } from "../outline";
import { dice, fold, type View } from "./sewing";
import { TOP, type TopSpec, top } from "./tops";

/**
 * Widths are half widths from the middle line, so a hem of 78 is 156 across.
 */
export interface SkirtSpec {
  seed: number;
  waist: number;
  hip: number;
  hem: number;
  length: number;
  /** Folds that run from the waist to the hem, and how deep they are there. */
  flutes: number;
  depth: number;
  /** Where they start, as a share of the length. */
  from?: number;
  pleated?: boolean;
  /**
   * Shares of the length in rising order, since relief takes the last one passed and the first one
   * ahead.
   */
  tiers?: number[];
  band?: boolean;
  slit?: boolean;
}

/** A skirt that hangs from the given height. */
export function skirt(spec: SkirtSpec, n: Needle, view: View, y0 = 90): Piece[] {
  const { waist, hip, hem, length, flutes, depth, from = 0.12, pleated, tiers = [] } = spec;
  const roll = dice(spec.seed);
  const turn = roll(0, 6);
  // Half the width at share t: a quarter sine eases waist into hip, then a straight line runs to
  // the hem. Both parts give hip at 0.3, so the side has no step.
  const halfAt = (t: number) =>
    t < 0.3
      ? waist + (hip - waist) * Math.sin((t / 0.3) * (Math.PI / 2))
      : hip + (hem - hip) * ((t - 0.3) / 0.7);
  // The cosine makes about one fold per flute; the pleated sawtooth repeats every half turn, so 13
  // flutes give about 26 pleats.
  const wave = (u: number) => {
    const phase = (u + 1) * Math.PI * flutes + turn + 0.7 * Math.sin(u * 4 + turn);
    return pleated ? 1 - 2 * Math.abs(((phase / Math.PI) % 1) - 0.22) : Math.cos(phase);
  };
  const relief = (x: number, y: number) => {
    const u = Math.max(-1, Math.min(1, (x - 200) / halfAt(Math.max(0, (y - y0) / length))));
    // The 9 is the same bow as in the tier seams, whose control point 18 down dips 9 at the
    // middle, so folds start and stop along those curves.
    const t = (y - y0 - 9 * (1 - u * u)) / length;
    const tier = tiers.filter((at) => t > at).at(-1);
    const next = tiers.find((at) => t <= at) ?? 2;
    // Above from the share is cut to 0, because a negative number to a fractional power is NaN.
    // Below a tier the folds are full after a twelfth of the length.
    const grown =
      tier === undefined
        ? Math.max(0, (t - from) / (1 - from)) ** (pleated ? 0.25 : 0.8)
        : Math.min(1, (t - tier) * 12) ** 0.6;
    // Folds fade over the last fortieth of the length above the next tier; with no tier ahead,
    // next is 2 and nothing fades at the hem.
    return depth * grown * Math.min(1, (next - t) * 40) * wave(u * (1 + (tier ?? 0)));
  };
  const drop = (u: number) => 9 * (1 - u * u) + (pleated ? 1.2 : depth * 0.42) * wave(u);
  // Runs right to left without a leading M, so that shape can go on from the right side.
  const hemline = (lift: number) =>
    Array.from({ length: 61 }, (_, i) => {
      const u = 1 - i / 30;
      return `${(200 + u * hem).toFixed(1)} ${(y0 + length + drop(u) - lift).toFixed(1)}`;
    }).join("L");
  const side = (sign: 1 | -1, ts: number[]) =>
    ts.map((t) => `${200 + sign * halfAt(t)} ${y0 + length * t}`).join("L");
  const down = Array.from({ length: 13 }, (_, i) => i / 12);
  // down is copied before reversing, because shape runs twice and the second call still needs it
  // top to bottom.
  const shape = (extra: number) =>
    `M${200 - waist} ${y0}Q200 ${y0 + 9} ${200 + waist} ${y0}L${side(1, down)}L${hemline(-extra)}L${side(-1, [...down].reverse())}Z`;
  const pieces: Piece[] = [
    {
      outline: shape(0),
      form: shape(60),
      puff: 30,
      round: 40,
      crumple: 0.25,
      relief,
      folds:
        pleated || spec.slit
          ? [fold([200 - waist, y0 + 30], [200 + waist * 0.3, y0 + 54], 9, -3, 6)]
          : [],
      trims: `${n.stitch(`M${hemline(7)}`)}${tiers.map((t) => n.seam(`M${200 - halfAt(t)} ${y0 + length * t}Q200 ${y0 + length * t + 18} ${200 + halfAt(t)} ${y0 + length * t}`, 1.1, 0.8)).join("")}${
        spec.slit && view === "back"
          ? n.seam(`M200 ${y0 + length - 80}V${y0 + length + 20}`, 1.4, 0.9)
          : ""
      }`,
    },
  ];
  if (spec.band !== false) {
    const half = (y: number, w: number) =>
      `M200 ${y + 6}Q${200 + w * 0.6} ${y + 6} ${200 + w} ${y}`;
    if (view === "front") {
      pieces.unshift({
        outline: strip(
          `M200 ${y0 - 24}Q${200 + waist * 0.6} ${y0 - 23} ${200 + waist - 3} ${y0 - 18}`,
          half(y0 - 17, waist - 3),
        ),
        tone: -0.28,
        puff: -3,
        round: 6,
        lift: 0,
        plain: true,
      });
    }
    pieces.push({
      outline: strip(half(y0 - 18, waist - 2), half(y0 + 3, waist + 1)),
      puff: 3,
      round: 7,
      lift: 0.3,
      lie: 90,
      trims: n.stitch(strip(half(y0 - 15, waist - 3), half(y0, waist - 1))),
    });
  }
  return pieces;
}

export interface DressSpec {
  bodice: Omit<TopSpec, "bottom" | "hem" | "hemline">;
  /** How far below the shoulder the skirt starts. */
  waistline: number;
  skirt: Omit<SkirtSpec, "waist" | "seed">;
  belt?: "tie" | "seam" | "leather";
}

export function dress(
  { bodice, waistline, skirt: lower, belt = "seam" }: DressSpec,
  n: Needle,
  view: View,
): Piece[] {
  // The height of the join: a waistline of 178 gives 86 + 178 = 264, and the belt reaches size
  // above and below it.
  const y = TOP + waistline;
  const { waist, seed } = bodice;
  const upper = top({ ...bodice, hem: waist, bottom: y - 4, hemline: "joined" }, n, view);
  const flare = skirt({ ...lower, waist, seed, band: false }, n, view, y);
  const half = (at: number, w: number) =>
    `M200 ${at + 7}Q${200 + w * 0.6} ${at + 7} ${200 + w} ${at}`;
  const pieces = [...upper, ...flare.map((piece) => ({ ...piece, lift: 0.12 }))];
  if (belt === "seam") return pieces;
  const size = belt === "tie" ? 8 : 9;
  pieces.push({
    outline: strip(half(y - size, waist + 1), half(y + size, waist + 2)),
    puff: 4,
    round: 6,
    lift: 0.4,
    lie: 90,
    tone: belt === "tie" ? -0.06 : 0,
    plain: belt === "leather",
    colour: belt === "leather" ? "#6b4128" : undefined,
    trims:
      belt === "leather"
        ? `<g transform="translate(200 ${y + 6})"><rect x="-9" y="-9" width="18" height="18" rx="3" fill="none" stroke="#d8b56a" stroke-width="3"/><rect x="-1" y="-1.300" width="11" height="2.600" fill="#d8b56a"/></g>`
        : n.stitch(strip(half(y - size + 3, waist), half(y + size - 3, waist + 1))),
  });
  if (belt === "tie" && view === "front") {
    const x = 200 + waist * 0.3;
    pieces.push(
      {
        outline: `M${x} ${y + 6}C${x + 16} ${y + 34} ${x + 10} ${y + 70} ${x + 20} ${y + 116}L${x + 6} ${y + 120}C${x - 2} ${y + 76} ${x + 2} ${y + 40} ${x - 8} ${y + 10}Z`,
        tone: -0.05,
        puff: 4,
        round: 5,
        lift: 0.45,
        folds: [fold([x, y + 10], [x + 12, y + 116], 3, -3)],
      },
      {
        outline: `M${x - 2} ${y + 6}C${x - 6} ${y + 36} ${x - 18} ${y + 60} ${x - 16} ${y + 96}L${x - 30} ${y + 92}C${x - 30} ${y + 56} ${x - 16} ${y + 34} ${x - 12} ${y + 6}Z`,
        tone: -0.05,
        puff: 4,
        round: 5,
        lift: 0.45,
        folds: [fold([x - 8, y + 10], [x - 22, y + 92], 3, -3)],
      },
      {
        outline: `M${x - 13} ${y - 6}C${x - 4} ${y - 13} ${x + 6} ${y - 11} ${x + 9} ${y - 3}C${x + 11} ${y + 8} ${x + 4} ${y + 15} ${x - 5} ${y + 14}C${x - 14} ${y + 13} ${x - 18} ${y + 2} ${x - 13} ${y - 6}Z`,
        tone: -0.04,
        puff: 6,
        round: 6,
        lift: 0.5,
        folds: [fold([x - 10, y - 8], [x + 2, y + 14], 3, -3)],
      },
    );
  }
  return pieces;
}
