/*
 * Builds trousers, shorts and similar garments as a list of pieces from a set of measurements. One
 * right leg is worked out and copied to the other side, then pockets, fly and yoke are added, and
 * the waistband is laid over the top. edgeOf is the shared geometry: outline, hem stitch, folds
 * and cargo pockets all get their positions from it, so they move together when a measurement
 * changes. Every step receives the same spec, needle, dice and view, bundled as one object.
 */
import type { Needle, Piece } from "../drawing";
import { mirror, type Point, strip, symmetric } from "../outline";
import { type Dice, dice, drapes, fold, other, ribLines, tubeFolds, type View } from "./sewing";

export interface BottomSpec {
  /**
   * Feeds the dice for the folds, so garments with equal measurements can still crease
   * differently.
   */
  seed: number;
  /** Half widths of waist and hip; half widths of one leg at knee and hem. */
  waist: number;
  /**
   * Sets the top of the leg as well: each leg is hip + 2 wide at the crotch, so the two meet on
   * the middle line.
   */
  hip: number;
  knee: number;
  hem: number;
  /** Distance of the hem from the waist, and of the legs' middles from each other at the hem. */
  length: number;
  /**
   * Counted from the middle line at x 200 to the middle of one hem, so 40 puts the right hem
   * around x 240.
   */
  stance: number;
  /**
   * Waist to crotch, 150 when left out. It must be smaller than length, because the remainder is
   * the inner leg and is divided by.
   */
  rise?: number;
  /**
   * Only belted gets loops, a button and a fly; the other two share a soft, rippled band.
   */
  band: "belted" | "drawstring" | "plain";
  /**
   * Any value also gives back pockets, and cargo adds bags on the outer legs in both views.
   */
  pockets?: "slant" | "jeans" | "cargo";
  end?: "hem" | "rib" | "turnup";
  crease?: boolean;
  pleats?: boolean;
  faded?: boolean;
  /** Wide and light: drapes instead of creases at the knee. */
  flowing?: boolean;
  crumple?: number;
}

/**
 * Height of the waist on the drawing. All other heights count down from it.
 */
const TOP = 62;

interface Leg {
  spec: BottomSpec;
  n: Needle;
  roll: Dice;
  view: View;
}

/** A point on the outer (1) or inner (-1) edge of the right leg, from the crotch (0) to the hem (1). */
const edgeOf =
  ({ rise = 150, length, stance, hip, knee, hem }: BottomSpec) =>
  (along: number, side: 1 | -1): Point => {
    // Half the hip plus 1. As the middle starts at 200 + thigh, the inner edge at the crotch falls
    // exactly on x 200.
    const thigh = hip / 2 + 1;
    const t = along * 2;
    // The upper half eases from thigh to knee along a sine, the lower runs straight to the hem.
    // Both give knee at 0.5, so there is no step.
    const half =
      along < 0.5
        ? thigh + (knee - thigh) * Math.sin((t * Math.PI) / 2)
        : knee + (hem - knee) * (t - 1);
    // With hip 60, knee 34, stance 40, length 400 and the default rise, halfway down gives middle
    // 235.5 and half 34: the edges are at 201.5 and 269.5, at height 337. Values outside 0 to 1
    // are allowed too; callers use -0.16 to lead into the hip and 1.1 to run folds off the hem.
    const middle = 200 + thigh + (stance - thigh) * along;
    return [middle + side * half, TOP + rise + (length - rise) * along];
  };

function leg({ spec, n, roll, view }: Leg): Piece[] {
  const { rise = 150, waist, hip, length, hem, stance, end = "hem" } = spec;
  const edge = edgeOf(spec);
  // An edge point as path text, with an optional nudge. Negative dx on the outer edge moves a line
  // into the cloth.
  const at = (t: number, side: 1 | -1, dx = 0, dy = 0) => {
    const [x, y] = edge(t, side);
    return `${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
  };
  const crotch = TOP + rise;
  // Short legs get two long folds and a deeper hem curve, as there is no room for creases at knee
  // and ankle.
  const short = length < 300;
  // The right half, from the waist to the share t of the leg. It starts at x 199, one unit past
  // the middle, so the two halves overlap and no slit shows between them.
  const shape = (t: number) =>
    `M199 ${TOP + 6}L${200 + waist} ${TOP + 4}C${200 + waist + 5} ${TOP + 40} ${at(-0.16, 1)} ${at(0, 1)}C${at(0.2, 1)} ${at(0.38, 1)} ${at(0.5, 1)}L${at(t, 1)}Q${200 + stance} ${TOP + length * t + (short ? 7 : 5)} ${at(t, -1)}L${at(0.5, -1)}C${at(0.35, -1)} ${at(0.16, -1, 3)} 200 ${crotch + 4}Z`;
  // The share of the leg that lies 9 units above the hem, for the stitch line. With length 400 and
  // rise 150 it is 1 - 9 / 250 = 0.964, which gives height 453 against a hem at 462.
  const up = 1 - 9 / (length - rise);
  const outseam = `M${at(0.02, 1, -3.5)}C${at(0.2, 1, -3.5)} ${at(0.38, 1, -3.5)} ${at(0.5, 1, -3.5)}L${at(1, 1, -3.5)}`;
  // A white glow on the thigh that thins out to nothing at its rim, so it has no visible edge. It
  // is the first trim, which keeps seams and stitches on top.
  const fade = spec.faded
    ? `<radialGradient id="fade"><stop stop-color="#fff" stop-opacity=".34"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><g transform="translate(${200 + hip * 0.5} ${crotch + 66})"><ellipse rx="${hip * 0.3}" ry="118" fill="url(#fade)"/></g>`
    : "";
  // Three folds fan out from the crotch on every garment. Below them, long narrow legs get creases
  // at the knee and above the hem, two each instead of four when pressed, so the crease stays
  // readable. Short or flowing legs get folds that run past the hem, and flowing ones five drapes
  // as well.
  const main: Piece = {
    outline: shape(1),
    form: shape(1.2),
    puff: 26,
    round: 30,
    lift: 0.3,
    lie: -2,
    crumple: spec.crumple ?? 0.5,
    folds: [
      fold([203, crotch - 4], [200 + hip * 0.72, crotch - 34], 6, -4.5, -5),
      fold([204, crotch + 10], [200 + hip * 0.8, crotch - 2], 6, 3.6, -6),
      fold([206, crotch + 24], [200 + hip * 0.66, crotch + 46], 7, -3.6, 5),
      ...(short || spec.flowing
        ? [
            fold([200 + hip * 0.3, crotch - 30], edge(1.1, -1), 10, -4, 4),
            fold([200 + hip * 0.7, crotch - 40], edge(1.1, 1), 11, 4, -4),
          ]
        : tubeFolds(roll, edge, {
            from: 0.34,
            to: 0.62,
            count: spec.crease ? 2 : 4,
            depth: 3,
            width: 7,
          })),
      ...(short || spec.flowing
        ? []
        : tubeFolds(roll, edge, {
            from: 0.84,
            to: 0.99,
            count: spec.crease ? 2 : 4,
            depth: 4,
            width: 4.6,
          })),
      ...(spec.flowing
        ? drapes(roll, {
            left: 200 + stance - hem * 0.7,
            right: 200 + stance + hem * 0.8,
            top: crotch - 50,
            bottom: TOP + length + 20,
            count: 5,
            depth: 7,
            width: 9,
          })
        : []),
      ...(spec.crease
        ? [fold([200 + waist * 0.55, TOP + 40], [200 + stance, TOP + length + 30], 3.2, 5)]
        : []),
      ...(spec.pleats
        ? [
            fold([200 + waist * 0.5, TOP], [200 + waist * 0.6, TOP + 130], 4, 5, -2),
            fold([200 + waist * 0.74, TOP], [200 + waist * 0.78, TOP + 100], 4, -4, -2),
          ]
        : []),
    ],
    trims: [
      fade,
      n.stitch(outseam),
      end === "hem"
        ? n.stitch(`M${at(up, 1)}Q${200 + stance} ${TOP + length * up + 9} ${at(up, -1)}`)
        : "",
      view === "front" ? frontPocket(spec, n) : "",
    ].join(""),
  };
  const pieces = [main];
  if (end !== "hem") {
    const rib = end === "rib";
    // Top and bottom of the cuff, measured from the hem. A rib hangs on below, from -2 to 20, and
    // so adds to the length; a turnup covers the last 16 units of the leg.
    const [from, low] = rib ? [-2, 20] : [-16, 3];
    // The turnup is wider than the hem by 1.6 on each side to wrap around it, while the rib is
    // slightly narrower and pulls the leg in.
    const w = rib ? hem - 1 : hem + 1.6;
    const y = TOP + length;
    pieces.push({
      outline: `M${200 + stance - w} ${y + from}Q${200 + stance} ${y + from + 6} ${200 + stance + w} ${y + from}L${200 + stance + w - (rib ? 2 : 0)} ${y + low}Q${200 + stance} ${y + low + 6} ${200 + stance - w + (rib ? 2 : 0)} ${y + low}Z`,
      puff: 4,
      round: 6,
      lift: 0.35,
      plain: rib,
      tone: rib ? -0.04 : 0.04,
      lie: 90,
      trims: rib ? ribLines(n, 200 + stance - w, 200 + stance + w, y - 6, y + 30) : "",
    });
  }
  return pieces;
}

/**
 * Trims for the right leg, which reach the left one when the leg is copied. Each is a dark seam
 * with a stitch line about 3.5 units beside it. Without pockets the result is an empty string,
 * which adds nothing.
 */
function frontPocket({ pockets, waist, hip }: BottomSpec, n: Needle): string {
  const x = 200 + waist;
  if (pockets === "jeans") {
    return `${n.seam(`M${x - 40} ${TOP + 20}C${x - 38} ${TOP + 44} ${x - 16} ${TOP + 54} ${x + 12} ${TOP + 54}`, 1.3, 0.9)}${n.stitch(`M${x - 43} ${TOP + 20}C${x - 41} ${TOP + 47} ${x - 17} ${TOP + 57.5} ${x + 12} ${TOP + 57.5}`)}`;
  }
  // Slant and cargo share this straight opening, as jeans have already returned.
  if (pockets) {
    return `${n.seam(`M${x - 22} ${TOP + 20}L${200 + hip - 4} ${TOP + 92}`, 1.3, 0.9)}${n.stitch(`M${x - 25.5} ${TOP + 20}L${200 + hip - 8} ${TOP + 92}`)}`;
  }
  return "";
}

function waistband({ spec, n, view }: Leg): Piece[] {
  const { waist, band } = spec;
  // The right half of a level edge that hangs 6 units lower in the middle than at the side. Upper
  // and lower edges both come from here, so the band keeps an even depth.
  const half = (y: number, w: number) =>
    `M200 ${y + 6}C${200 + w * 0.5} ${y + 6} ${200 + w * 0.85} ${y + 3} ${200 + w} ${y}`;
  const upper = half(TOP - 1, waist - 1.5);
  const lower = half(TOP + 19, waist + 2.5);
  const soft = band !== "belted";
  const main: Piece = {
    outline: strip(upper, lower),
    puff: 4,
    round: 8,
    lift: 0.3,
    lie: 90,
    plain: soft,
    tone: 0.02,
    relief: soft ? (x) => 0.9 * Math.sin(x * 0.9 + 2 * Math.sin(x / 17)) : undefined,
    trims: soft
      ? n.stitch(strip(half(TOP + 5, waist), half(TOP + 13, waist + 2)))
      : n.stitch(strip(half(TOP + 2, waist - 1), half(TOP + 16, waist + 2))) +
        (view === "front"
          ? n.button(200, TOP + 14.5, 3.6, spec.pockets === "jeans" ? "#b98d5a" : undefined)
          : ""),
  };
  // The inner side of the back, seen over the front edge. On the middle line it shows from 55 down
  // to 67, where the band itself begins.
  const inside: Piece = {
    outline: strip(
      `M200 ${TOP - 7}C${200 + waist * 0.5} ${TOP - 7} ${200 + waist * 0.85} ${TOP - 5} ${200 + waist - 2} ${TOP}`,
      half(TOP, waist - 2),
    ),
    tone: -0.28,
    puff: -3,
    round: 6,
    lift: 0,
    plain: true,
  };
  const loops: Piece[] = soft
    ? []
    : [0.36, 0.78].map((share) => {
        const x = 200 + waist * share;
        // Follows the sag of the band. For a waist of 50 the loops sit at x 218 and 239, at
        // heights of about 67.2 and 64.3.
        const y = TOP + 6 * (1 - share * share);
        return {
          outline: `M${x - 3} ${y - 3}H${x + 3}L${x + 3.4} ${y + 22}H${x - 2.6}Z`,
          puff: 1.6,
          round: 2.4,
          lift: 0.35,
          trims: n.stitch(`M${x - 1} ${y - 3}V${y + 22}M${x + 1.2} ${y - 3}V${y + 22}`),
        };
      });
  // Built for both sides at once by the sign, so these aren't copied with other as the loops are.
  const cords: Piece[] =
    band === "drawstring" && view === "front"
      ? [-1, 1].map((side) => ({
          outline: `M${200 + side * 3} ${TOP + 14}C${200 + side * 10} ${TOP + 34} ${200 + side * 4} ${TOP + 50} ${200 + side * 11} ${TOP + 74}L${200 + side * 14.5} ${TOP + 73}C${200 + side * 8} ${TOP + 50} ${200 + side * 14} ${TOP + 34} ${200 + side * 6.5} ${TOP + 13}Z`,
          colour: "#ece8df",
          plain: true,
          puff: 2,
          round: 2,
          lift: 0.5,
        }))
      : [];
  // The inside must come before the band that covers its lower part; loops and cords go on top.
  return [...(view === "front" ? [inside] : []), main, ...loops, ...loops.map(other), ...cords];
}

function extras({ spec, n, view }: Leg): Piece[] {
  const { rise = 150, waist, hip, pockets } = spec;
  const crotch = TOP + rise;
  const pieces: Piece[] = [];
  if (view === "back" && pockets) {
    // Just over halfway from the middle line to the side, as a share of the waist, so the pocket
    // stays on the seat in every size.
    const x = 200 + waist * 0.52;
    // Jeans pockets sit 8 units lower, leaving room for the yoke above them.
    const y = TOP + (pockets === "jeans" ? 58 : 50);
    // Jeans and cargo get a sewn-on patch, slant a narrow slit with a button below it.
    const patch = pockets !== "slant";
    const pocket: Piece = patch
      ? {
          outline: `M${x - 23} ${y}L${x + 23} ${y - 3}L${x + 22} ${y + 44}L${x} ${y + 55}L${x - 21} ${y + 46}Z`,
          puff: 2,
          round: 3,
          lift: 0.3,
          trims: n.stitch(
            `M${x - 20.5} ${y}L${x - 18.5} ${y + 44}L${x} ${y + 52}L${x + 19.5} ${y + 42}L${x + 20.5} ${y - 3}M${x - 23} ${y + 7}L${x + 23} ${y + 4}`,
          ),
        }
      : {
          outline: `M${x - 24} ${y + 6}L${x + 24} ${y + 3}L${x + 24} ${y + 8}L${x - 24} ${y + 11}Z`,
          tone: -0.08,
          puff: 1.5,
          round: 2,
          lift: 0.4,
          trims: n.button(x, y + 16, 2.6),
        };
    pieces.push(pocket, other(pocket));
  }
  // The fly starts at TOP + 22, while the band reaches TOP + 25 in the middle, so the band painted
  // later hides its upper edge.
  if (view === "front" && spec.band === "belted") {
    pieces.push({
      outline: `M200 ${TOP + 22}H213C215 ${TOP + 60} 214 ${crotch - 52} 201 ${crotch - 34}L199.500 ${crotch - 34}Z`,
      puff: 1.4,
      round: 3,
      lift: 0.25,
      trims: n.stitch(`M210.500 ${TOP + 22}C212 ${TOP + 60} 211 ${crotch - 56} 200 ${crotch - 38}`),
    });
  }
  if (pockets === "cargo") {
    const y = crotch + 62;
    // The outer edge about a quarter of the way down the leg. The bag extends 3 units past it and
    // so shows in the silhouette.
    const [x] = edgeOf(spec)(0.24, 1);
    const bag: Piece = {
      outline: `M${x - 46} ${y}L${x + 3} ${y + 2}L${x - 1} ${y + 62}L${x - 48} ${y + 59}Z`,
      puff: 5,
      round: 6,
      lift: 0.4,
      crumple: 0.5,
      trims: n.stitch(`M${x - 22} ${y}L${x - 24} ${y + 62}`),
    };
    // Begins 5 units above the bag and is added after it, so it hides the bag's upper edge.
    const flap: Piece = {
      outline: `M${x - 48} ${y - 5}L${x + 5} ${y - 3}L${x + 4} ${y + 16}L${x - 48} ${y + 13}Z`,
      puff: 2,
      round: 3,
      lift: 0.45,
      trims:
        n.stitch(`M${x - 45.5} ${y - 5}V${y + 10.5}L${x + 2} ${y + 13.5}V${y - 3}`) +
        n.button(x - 22, y + 8, 2.4),
    };
    pieces.push(bag, other(bag), flap, other(flap));
  }
  if (hip && view === "back" && pockets === "jeans") {
    // The lower edge of the yoke, for the right half. The piece spans both sides, so its stitching
    // has to be mirrored by hand.
    const yoke = `M200 ${TOP + 50}L${200 + waist + 8} ${TOP + 32}`;
    pieces.push({
      outline: symmetric(
        `M200 ${TOP + 12}L${200 + waist + 1} ${TOP + 10}L${200 + waist + 6} ${TOP + 30}L200 ${TOP + 50}`,
      ),
      puff: 1,
      round: 2,
      lift: 0.12,
      trims: n.stitch(yoke) + n.stitch(mirror(yoke)),
    });
  }
  return pieces;
}

/**
 * The list runs from back to front. The waistband has to stay last, because it covers the raw tops
 * of the legs, the fly and the yoke. The leg is built once and copied, so both legs carry the same
 * folds.
 */
export function bottom(spec: BottomSpec, n: Needle, view: View): Piece[] {
  const body: Leg = { spec, n, roll: dice(spec.seed), view };
  const right = leg(body);
  return [...right.map(other), ...right, ...extras(body), ...waistband(body)];
}
