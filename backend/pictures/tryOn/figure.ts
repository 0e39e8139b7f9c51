/*
 * Turns a body's measures and a face into SVG for the try-on pictures. Hair is composed from small
 * path builders into the tables for men and women, and head sorts it into what lies behind the
 * body and what lies over it. The measures in Build also yield the waist line, arm angle and
 * stance, which the garments are cut to as well, so a change to those formulas moves body and
 * clothes together. The finished strings are meant to be stacked by the caller, later ones on top.
 */
import { mix, shade } from "../colours";
import { mirror, symmetric } from "../outline";
import { both } from "../svg";

/**
 * A standing body on the garments' canvas: its middle is at 200, the base of its neck at 86.
 * Widths are halves.
 */
export interface Build {
  shoulder: number;
  chest: number;
  waist: number;
  hip: number;
  /** Thickness of arms and legs, and size of the head; 1 is a slim man's. */
  limb: number;
  head: number;
  crotch: number;
  floor: number;
  /** How much of the picture's height it takes. */
  share: number;
}

export type Side = "front" | "back";
export type Face = { skin: string; hair: Hair; lips?: string; hasLashes?: boolean };

export const SKINS = ["#f4d7c0", "#e6b995", "#cf9a6e", "#a8714a", "#774a2f"];
// biome-ignore format: a table
export const LIPSTICKS = ["#f0939b", "#f0705a", "#d9467e", "#b85c58", "#c4172c", "#8e2f6b", "#8a4524", "#741226", "#4d1c45"];

/** Around the middle of a head that is 74 wide and 100 high: what falls behind it, and what lies on it. */
type Hair = { colour: string; behind?: string; top: string };

/**
 * The outline runs from the left temple over the crown to the right temple at 37 2. The hairline
 * has to continue from there back to the left side, where Z closes it.
 */
const cap = (hairline: string, crown = -60, wide = 41) =>
  `M-37 2C${-wide - 3} -14 ${-wide - 4} ${crown + 2} 0 ${crown}C${wide + 4} ${crown + 2} ${wide + 3} -14 37 2${hairline}Z`;
/**
 * The arc ends 0.1 below its start, because SVG draws nothing for an arc whose two ends coincide.
 */
const disc = (x: number, y: number, r: number) => `M${x - r} ${y}a${r} ${r} 0 1 1 0 .1Z`;
const curls = (count: number, reach: number, size: number, sweep: number) =>
  Array.from({ length: count }, (_, at) => {
    // Spreads the curls evenly around zero, in radians: 9 curls with a sweep of 3 run from -1.5 to
    // 1.5 in steps of 0.375. At least two curls are needed, as one would divide zero by zero.
    const turn = (at / (count - 1) - 0.5) * sweep;
    return disc(Math.sin(turn) * reach, -12 - Math.cos(turn) * reach * 1.1, size);
  }).join("");
/**
 * The lower edge bends down by half of the 14 in its control point, so hair with end 52 reaches 59
 * in the middle.
 */
const fall = (end: number, wide: number) =>
  `M-40 -28C${-wide} 0 ${-wide} ${end * 0.6} ${4 - wide} ${end}Q0 ${end + 14} ${wide - 4} ${end}C${wide} ${end * 0.6} ${wide} 0 40 -28Z`;

const SHORT = "L33 -12Q31 -24 26 -31Q0 -36 -26 -31Q-31 -24 -33 -12";
const SWEPT = "L33 -10Q30 -24 20 -33Q0 -18 -31 -20L-34 -8";
const PARTED = "C30 -14 12 -22 0 -39C-12 -22 -30 -14 -37 2";
const FRINGE = "L33 -17Q0 -22 -33 -17";

export const MEN_HAIR: Hair[] = [
  { colour: "#241b17", top: cap(SWEPT, -62) },
  { colour: "#4a423d", top: cap(SHORT, -53, 38) },
  { colour: "#5c3a21", top: `${cap(SHORT)}M-30 -44C-34 -74 10 -80 36 -66C34 -56 36 -48 30 -42Z` },
  { colour: "#1a1514", top: cap(SHORT) + curls(9, 36, 14, 3) },
  { colour: "#3b281c", behind: fall(52, 50), top: cap(PARTED) },
  {
    colour: "#a5a3a1",
    top: `${cap(SWEPT)}M-37 2C-35 36 -20 58 0 58C20 58 35 36 37 2L32 10Q24 34 13 23Q0 17 -13 23Q-24 34 -32 10Z`,
  },
];

export const WOMEN_HAIR: Hair[] = [
  { colour: "#1c1615", behind: fall(44, 50), top: cap(FRINGE) },
  { colour: "#3b281c", behind: disc(0, -66, 20), top: cap(PARTED, -57) },
  {
    colour: "#2a1c17",
    behind: fall(40, 52) + curls(13, 46, 19, 5),
    top: cap(SWEPT) + curls(7, 38, 13, 2.6),
  },
  { colour: "#8a3d22", behind: "M20 -54C76 -70 74 10 58 78C46 50 44 10 30 -20Z", top: cap(SWEPT) },
  { colour: "#b58a4c", behind: fall(84, 56), top: cap(SWEPT, -61, 43) },
  { colour: "#2b1d18", behind: fall(135, 54), top: cap(PARTED, -60, 43) },
];

const shape = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;
const line = (d: string, ink: string, width: number) =>
  shape(d, "none", `stroke="${ink}" stroke-width="${width}" stroke-linecap="round"`);
/** Each part of a head, back to front. */
export function head({ skin, hair, lips, hasLashes }: Face, side: Side) {
  const deep = shade(skin, -0.24);
  // Cuts the path before each M so that every lock becomes an element of its own. Overlapping
  // locks then can't cut holes in each other, whichever way round they are drawn. Without hair the
  // result is one empty path, which shows nothing.
  const tress = (d = "", tone = 0) =>
    d
      .split(/(?=M)/)
      .map((lock) => shape(lock, shade(hair.colour, tone)))
      .join("");
  const ears = both(`<ellipse cx="37" cy="4" rx="5.5" ry="10" fill="${shade(skin, -0.08)}"/>`);
  const skull = shape(
    "M-37 -10C-37 -62 37 -62 37 -10C37 24 22 50 0 50C-22 50 -37 24 -37 -10Z",
    skin,
  );
  const gloss = line("M-26 -44Q-14 -53 2 -52", shade(hair.colour, 0.14), 3);
  // Seen from behind, long hair is nearest to the viewer. It therefore moves into over, which is
  // painted above the clothes, and behind stays empty.
  if (side === "back") {
    const nape = shape(
      "M-38 -20C-38 -58 38 -58 38 -20C38 10 30 32 20 37H-20C-30 32 -38 10 -38 -20Z",
      hair.colour,
    );
    return { behind: "", over: ears + skull + tress(hair.top) + nape + tress(hair.behind) + gloss };
  }
  const eye = `<path d="M8 0Q15.5 -6.5 23 0Q15.5 4.5 8 0Z" fill="#fbf6f0"/><circle cx="15.4" cy="-.6" r="3.100" fill="#2d1d15"/>${line(`M8 0Q15.5 -6.5 23 0${hasLashes ? "L25.500 -2" : ""}`, "#2d1d15", hasLashes ? 1.7 : 1.1)}`;
  const brow = line("M8 -10Q16 -14 25 -10", shade(hair.colour, -0.2), hasLashes ? 1.7 : 2.8);
  const cheek = `<ellipse cx="21" cy="16" rx="8" ry="5" fill="#d9574a" opacity=".1"/>`;
  const tint = lips ?? mix(skin, "#8f3f38", 0.42);
  // Painted lips are a little fuller: the lower edge reaches 34.5 instead of 33, halfway between
  // 29 and the control point.
  const full = lips ? 40 : 37;
  const mouth =
    shape(`M-12 29Q-5 23.500 0 26Q5 23.500 12 29Q0 ${full} -12 29Z`, tint) +
    line("M-12 29Q0 32 12 29", shade(tint, -0.4), 0.9);
  return {
    behind: tress(hair.behind, -0.18),
    over:
      ears +
      skull +
      both(eye + brow + cheek) +
      line("M-5 16Q0 20 5 16", deep, 1.5) +
      line("M3 2L4.500 12", shade(skin, -0.1), 1.5) +
      tress(hair.top) +
      gloss +
      mouth,
  };
}

const CHIN = 63;
/**
 * The chin stays at 63 whatever the head's scale, since atHead puts the head's middle 50 scaled
 * units above it. The crown is taken as 62 units above that middle: a head of 1 has its middle at
 * 13 and its crown at -49. A bun may rise higher.
 */
export const crownOf = (build: Build) => CHIN - 112 * build.head;
export const atHead = ({ head }: Build, art: string) =>
  `<g transform="translate(200 ${CHIN - 50 * head}) scale(${head})">${art}</g>`;

/** Arms hang clear of the widest part of the body: their length to the wrist, and their angle in degrees. */
export function armOf({ shoulder, chest, waist, hip, crotch }: Build) {
  const length = crotch - 135;
  const reach = Math.max(hip + 34, waist + 44, chest + 34) - shoulder;
  // A reach of 60 on an arm of 300 gives about 11.5 degrees. The cap of 0.6 keeps asin within its
  // domain and the angle below 37 degrees; the floor of 6 also covers a reach that is negative
  // because the shoulders are wide.
  return { length, stand: Math.max(6, (Math.asin(Math.min(0.6, reach / length)) * 180) / Math.PI) };
}

/**
 * Two fifths of the way from 208 down to the crotch: a crotch at 408 puts the waist at 288.
 * Trousers take their band from this too.
 */
export const waistLine = ({ crotch }: Build) => 208 + (crotch - 208) * 0.4;
/** From the middle to each foot. */
export const stanceOf = ({ hip }: Build) => hip * 0.56;

/**
 * The half outline starts and ends on the middle line at x = 200, so that it meets its mirror
 * image without a gap.
 */
function trunk(build: Build) {
  const { shoulder, chest, waist, hip, crotch } = build;
  const y = waistLine(build);
  return symmetric(
    `M200 40H223C222 72 226 84 240 91L${196 + shoulder} 112C${196 + shoulder} 150 ${200 + chest} 170 ${200 + chest} 200C${200 + chest} 230 ${200 + waist} ${y - 30} ${200 + waist} ${y}C${200 + waist} ${y + 25} ${200 + hip} ${crotch - 70} ${200 + hip} ${crotch - 20}Q${200 + hip / 2} ${crotch - 4} 200 ${crotch - 4}`,
  );
}

/** Neck, arms, hands and feet: what shows beside the clothes. */
export function limbs(build: Build, skin: string, side: Side) {
  const { length, stand } = armOf(build);
  // Half widths again. The upper arm grows in proportion to limb but the wrist hardly does: a limb
  // of 1.2 gives 20.4 and 10.2.
  const [upper, wrist] = [17 * build.limb, 9 + build.limb];
  const rim = `stroke="${shade(skin, -0.16)}" stroke-width="1"`;
  // The hand is drawn in relative steps that add up to -25 across before the last curve. That
  // curve's 25 - 2 * wrist brings the pen to -wrist at the arm's full length, so the hand closes
  // on the wrist at any thickness: with a wrist of 10 it goes from -15 to -10.
  const arm = `M${-upper} 10Q0 -14 ${upper} 10C${upper + 3} ${length * 0.3} ${upper + 3} ${length * 0.6} ${wrist} ${length}c5 14 7 28 3 44q-4 16 -12 18q-8 -2 -9 -26q-5 8 -7 2q-1 -20 ${25 - 2 * wrist} -38C${-upper + 3} ${length * 0.7} ${-upper} ${length * 0.4} ${-upper} 10Z`;
  // Turning happens before moving, so the arm swings around its own top. The negative angle takes
  // this right-hand arm outwards.
  const placed = `<g transform="translate(${build.shoulder + 2} 130) rotate(${-stand})">${shape(arm, skin, rim)}</g>`;
  // In front the sole's stroke, 6 wide and centred at -3, rests exactly on the floor; from behind
  // it ends 8 higher.
  const toe = side === "front" ? 0 : -8;
  const shoe = `<g transform="translate(${stanceOf(build)} ${build.floor})">${shape("M-12 -70H12V-30H-12Z", skin)}${shape(`M-16 -42Q0 -34 16 -42C19 -28 28 -20 26 ${toe - 5}H-19C-21 -18 -17 -28 -16 -42Z`, "#f3f1ec", 'stroke="#bdb9b0"')}${line(`M-18 ${toe - 3}H25`, "#cfc9bd", 6)}</g>`;
  const throat = side === "front" ? shape("M177 44H223V63Q200 82 177 63Z", shade(skin, -0.16)) : "";
  const neck = symmetric(
    `M200 40H223C222 72 226 84 240 91L${180 + build.shoulder} 112L${180 + build.shoulder} 200H200`,
  );
  // Limbs are drawn around zero and moved to the middle as a pair, while the neck already has
  // canvas coordinates. It comes after them so that the shoulders cover the tops of the arms.
  return `<g transform="translate(200 0)">${both(placed + shoe)}</g>${shape(neck, shade(skin, -0.04))}${throat}`;
}

/** Lingerie is shown on linen and wood. */
export const LINEN = "#e4d9c6";

/**
 * The stand is painted first and its pole begins 6 above the trunk's lower edge, so the linen
 * hides the joint.
 */
export function dressForm(build: Build) {
  const { crotch, floor, chest } = build;
  const seam = `M${200 + chest * 0.5} 104Q${200 + chest * 0.6} 200 ${200 + build.waist * 0.45} ${waistLine(build)}L${200 + build.hip * 0.5} ${crotch - 10}`;
  const stand = shape(
    `M193 ${crotch - 10}H207V${floor - 22}L270 ${floor - 8}V${floor}H130V${floor - 8}L193 ${floor - 22}Z`,
    "#7a5535",
  );
  const seams = [seam, mirror(seam), `M200 70V${crotch - 6}`].map((d) =>
    line(d, shade(LINEN, -0.16), 1),
  );
  return stand + shape(trunk(build), LINEN, `stroke="${shade(LINEN, -0.25)}"`) + seams.join("");
}
