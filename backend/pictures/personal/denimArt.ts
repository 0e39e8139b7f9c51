/*
 * Builds the decoration of denim as SVG text. An `Art` names a motif and its inks; `scatter` draws
 * that motif at a list of fixed spots, each with its own turn, size and ink. Jeans get eight spots
 * down the legs, a close-up of the cloth gets three.
 */
import { dice } from "../cuts/sewing";

/**
 * Turns each shape about 0 0, so it should be drawn off the centre: a count of 5 gives 0, 72, 144,
 * 216 and 288 degrees.
 */
const around = (count: number, shape: (at: number) => string) =>
  Array.from(
    { length: count },
    (_, at) => `<g transform="rotate(${(at * 360) / count})">${shape(at)}</g>`,
  ).join("");

/** Each about 30 wide, around 0 0. */
const MOTIFS = {
  // As 5 and 9 share no factor, `(at * 5) % 9` gives each drop a distance of its own, from 12 to
  // 20, in a jumbled order: 12, 17, 13, 18 and so on.
  splash: (ink: string) =>
    `<g fill="${ink}"><circle r="5"/>${around(
      9,
      (at) =>
        `<ellipse cy="${4 + (at % 3) * 2}" rx="1.300" ry="${3 + (at % 4)}"/><circle cx="3" cy="${12 + ((at * 5) % 9)}" r="${0.6 + (at % 3) * 0.5}"/>`,
    )}</g>`,
  rip: (ink: string) =>
    `<path d="M-17 -2L-12 -7L-2 -5L6 -8L16 -4L18 3L10 7L0 5L-9 8L-16 4Z" fill="#1c2533" stroke="${ink}" stroke-width="2.400" stroke-dasharray=".9 .6"/><path d="M-17 -3Q0 -2 16 -4M-17 -1Q0 1 17 -1M-17 1Q0 4 18 1M-16 4Q0 5 15 4M-11 -5L13 -5" fill="none" stroke="${ink}" stroke-width="1.100"/>`,
  flower: (ink: string) =>
    `<path d="M0 0Q14 2 17 14Q5 13 0 0Q-16 -2 -18 10Q-6 11 0 0Z" fill="#3f7d4e"/>${around(7, () => `<ellipse cy="6.500" rx="3" ry="5" fill="${ink}" stroke="#000" stroke-opacity=".2" stroke-width=".4"/>`)}<circle r="3" fill="#f0c64a"/>`,
  patch: (ink: string) =>
    `<rect x="-14" y="-12" width="28" height="24" rx="1.500" fill="${ink}"/><path d="M-14 -4H14M-14 4H14M-5 -12V12M5 -12V12" stroke="#fff" stroke-opacity=".25" stroke-width="3"/><rect x="-12" y="-10" width="24" height="20" fill="none" stroke="#f4efe2" stroke-width=".9" stroke-dasharray="2.200 1.500"/>`,
  star: (ink: string) =>
    `${around(5, () => `<path d="M0 0L-3.600 -4.500L0 -12L3.600 -4.500Z" fill="${ink}"/>`)}${around(5, () => `<circle cy="13" r="1.400" fill="${ink}"/>`)}`,
  heart: (ink: string) =>
    `<path d="M0 11C-19 -2 -8 -16 0 -6C8 -16 19 -2 0 11Z" fill="${ink}" stroke="#fff" stroke-width=".8" stroke-dasharray="2 1.400"/>`,
  bolt: (ink: string) => `<path d="M4 -15L-9 3H-1L-4 15L9 -4H1Z" fill="${ink}"/>`,
  // One cross centred on 8 8, which the quarter turns repeat in the other three corners.
  crosses: (ink: string) =>
    around(4, () => `<path d="M3 8H13M8 3V13" stroke="${ink}" stroke-width="1.500"/>`),
};

type Art = readonly [motif: keyof typeof MOTIFS, ...inks: string[]];

/**
 * The names are also part of addresses: choices.ts compares them without spaces and in lower case,
 * as in "paintsplash", so renaming one changes its address.
 */
export const DENIM_PATTERNS = {
  "Paint Splash": ["splash", "#f5f2ea", "#f0c23c", "#e2566b"],
  Ripped: ["rip", "#eef0f2"],
  "Floral Embroidery": ["flower", "#d8456b", "#fbf6ec", "#ee8a3c"],
  "Star Studs": ["star", "#d9dce1", "#d8b65a"],
  Patchwork: ["patch", "#a8392f", "#2c4a75", "#c9952f"],
} as const satisfies Record<string, Art>;
export type DenimPattern = keyof typeof DENIM_PATTERNS;

/** Samples, which are only shown and can't be chosen. */
export const DENIM_SAMPLES: readonly Art[] = [
  ["heart", "#d8456b"],
  ["bolt", "#f0c23c"],
  ["crosses", "#f5f2ea"],
  ["flower", "#fbf6ec"],
  ["splash", "#5fd0c5", "#ee8a3c"],
  ["star", "#e2566b", "#f5f2ea"],
  ["patch", "#3f7d4e", "#b98d5a"],
  ["heart", "#f0c23c", "#5fd0c5"],
  ["flower", "#b79be0", "#f3a8bd"],
  ["crosses", "#e2566b", "#f0c23c"],
  ["bolt", "#f5f2ea", "#e2566b"],
];

/**
 * The dice get the length of the motif's name, so "star" and "bolt" both pass 4. Inks are dealt in
 * turn: with three inks, the fourth spot has the first one again. An art without inks is drawn in
 * white.
 */
function scatter([motif, ...inks]: Art, spots: [x: number, y: number][]) {
  const roll = dice(motif.length);
  // Denim tears along its weft.
  const turn = motif === "rip" ? 6 : 28;
  // The move comes first in `transform`, so that turn and scale work about the motif's own middle
  // and leave the spot where it is.
  return spots
    .map(
      ([x, y], at) =>
        `<g transform="translate(${x} ${y}) rotate(${roll(-turn, turn)}) scale(${roll(0.95, 1.35)})">${MOTIFS[motif](inks[at % inks.length] ?? "#fff")}</g>`,
    )
    .join("");
}

/** Down both legs of a pair of jeans. */
export const artOnLegs = (art: Art) =>
  scatter(art, [
    [254, 168],
    [146, 200],
    [244, 236],
    [156, 274],
    [254, 316],
    [148, 350],
    [250, 404],
    [150, 446],
  ]);

/**
 * choices.ts frames the close-up with this, so the spots below must stay within 40 to 136 both
 * ways.
 */
export const TILE = { x: 40, y: 40, width: 96, height: 96 };
export const artOnTile = (art: Art) =>
  scatter(art, [
    [66, 64],
    [112, 82],
    [76, 113],
  ]);
