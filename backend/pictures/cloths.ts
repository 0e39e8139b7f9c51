/*
 * Describes cloths as finish numbers plus, for many of them, a function that draws one small
 * repeating SVG tile for a given base colour. patternOf is the way in: it calls the cloth's tile
 * function, fills in missing measures and wraps the art in a pattern element. Tile functions take
 * most of their colours from the base colour through ink, accent, shade and mix, so the motif
 * still shows when the cloth is dyed light or dark. Nothing is random or stored, so the same cloth
 * and colour give the same markup.
 */
import { lightness, mix, rgb, shade } from "./colours";
import type { Finish } from "./lighting";

interface Tile {
  /**
   * Size of one repeat in drawing units. It also serves as the height when none is given, so only
   * tiles that aren't square need both.
   */
  width: number;
  height?: number;
  /**
   * Degrees, passed on beside the markup and not applied to the art itself.
   */
  turn?: number;
  art: string;
}

/**
 * Every field can be left out: an empty entry is a valid cloth with no pattern.
 */
export interface Cloth extends Finish {
  /** What repeats over the plain colour. */
  tile?: (colour: string) => Tile;
}

/** A shade that shows on the cloth: darker on light ones, lighter on dark ones. */
const ink = (colour: string, step: number) =>
  shade(colour, lightness(colour) > 0.45 ? -step : step);

/**
 * Kept as six-digit hex because rgb and lightness read them. Their order matters: accent picks by
 * position, so moving or adding one changes the colours of existing pictures.
 */
const ACCENTS = ["#b5382f", "#1f3a5f", "#d9a441", "#2f6b4f", "#f2ede2", "#7b4a8a", "#d9764a"];

/** Other colours that go with this one, always the same ones. */
const accent = (colour: string, nth = 0): string => {
  // The channels serve as a cheap hash of the colour. For #ffffff the sum is 255 + 765 + 1785 =
  // 2805.
  const [r, g, b] = rgb(colour);
  // Drops accents too close in lightness to be told from the cloth. On white, #f2ede2 at about
  // 0.93 goes and six remain.
  const far = ACCENTS.filter((c) => Math.abs(lightness(c) - lightness(colour)) > 0.18);
  // Continues the white example: 2805 % 6 is 3, which gives #2f6b4f, and with nth 1 it is 2807 % 6
  // = 5, which gives #d9764a.
  return far[(r + g * 3 + b * 7 + nth * 2) % far.length] ?? "#f2ede2";
};

/**
 * The fill has to be switched off, as SVG would otherwise fill the area between the points of an
 * open path with black.
 */
const line = (d: string, stroke: string, width: number, opacity = 1) =>
  `<path d="${d}" stroke="${stroke}" stroke-width="${width}" stroke-opacity="${opacity}" fill="none"/>`;
/**
 * Takes closed shapes. Several shapes can share one path string, and then also share a single
 * colour and opacity.
 */
const fill = (d: string, colour: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}" fill-opacity="${opacity}"/>`;

/**
 * Draws around 0, 0 and then moves and scales the whole group. Petals reach 4.2 + 3.9 = 8.1 units
 * from the middle, so size 1.7 gives a radius of about 13.8. The heart comes last to cover the
 * inner ends of the petals.
 */
const flower = (x: number, y: number, size: number, petals: string, heart: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288]
    .map(
      (turn) =>
        `<ellipse cy="-4.200" rx="2.700" ry="3.900" fill="${petals}" transform="rotate(${turn})"/>`,
    )
    .join("")}<circle r="1.900" fill="${heart}"/></g>`;
/**
 * x and y mark the stem end, not the middle. The leaf runs 16 units from there times size, to the
 * right at turn 0 and clockwise from that as turn grows.
 */
const leaf = (x: number, y: number, turn: number, size: number, colour: string) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0C4 -5 11 -5 16 0C11 5 4 5 0 0Z" fill="${colour}"/>`;

/**
 * The closing satisfies checks the entries against Cloth yet keeps the exact keys, from which
 * ClothName is made. Tile edges have to meet their opposite edges, since each tile is laid
 * directly against the next.
 */
export const CLOTHS = {
  plain: {},
  satin: { shine: 0.75, contrast: 1.25 },
  leather: { shine: 0.5, contrast: 1.15 },
  suede: {
    shine: 0,
    contrast: 0.8,
    // Two specks of different size and opacity, placed unevenly so the repeat of 5 units is less
    // obvious.
    tile: (c) => ({
      width: 5,
      art: `<circle cx="1" cy="2" r=".6" fill="${ink(c, 0.2)}" opacity=".5"/><circle cx="3.600" cy="4" r=".5" fill="${ink(c, 0.2)}" opacity=".4"/>`,
    }),
  },
  oxford: {
    shine: 0.05,
    // Two squares of 1.2 on the diagonal of a 2.4 tile make a checkerboard of half covered, half
    // bare cloth.
    tile: () => ({
      width: 2.4,
      art: `<rect width="1.200" height="1.200" fill="#fff" opacity=".3"/><rect x="1.200" y="1.200" width="1.200" height="1.200" fill="#fff" opacity=".3"/>`,
    }),
  },
  linen: {
    shine: 0.03,
    contrast: 1.15,
    // The strokes all start and end inside the 61 units, so none is cut at a tile edge. Spreading
    // them unevenly over a large tile keeps the repeat from reading as a grid.
    tile: (c) => ({
      width: 61,
      art:
        line(
          "M3 4H14M28 9H37M44 17H58M9 22H17M22 31H40M2 38H9M46 42H55M14 49H30M35 57H42",
          ink(c, 0.4),
          0.6,
          0.3,
        ) +
        line(
          "M6 8V19M13 30V44M21 3V12M27 40V56M33 14V27M40 33V41M47 24V38M52 48V60M57 5V14M18 52V60",
          ink(c, 0.4),
          0.6,
          0.26,
        ) +
        line("M8 14H22M30 24H44M4 52H16M40 6H50", "#ffffff", 0.7, 0.35),
    }),
  },
  denim: {
    shine: 0.02,
    contrast: 1.15,
    // The lines are drawn level and the slant comes only from turn. Level lines join up from tile
    // to tile without any fitting, which slanted ones in so small a tile would need.
    tile: (c) => ({
      width: 2.6,
      turn: 62,
      art:
        line("M0 .6H2.6", mix(c, "#ffffff", 0.5), 0.7, 0.34) +
        line("M0 1.9H2.6", "#0a1420", 0.6, 0.18),
    }),
  },
  corduroy: {
    shine: 0.1,
    // A dark groove and a faint light ridge side by side, both running the full height so that
    // they join into unbroken cords.
    tile: (c) => ({
      width: 4.4,
      art: line("M.8 0V4.4", shade(c, -0.5), 1.3, 0.5) + line("M3 0V4.4", "#ffffff", 1, 0.14),
    }),
  },
  pique: {
    shine: 0.04,
    tile: (c) => ({
      width: 3.2,
      art: `<circle cx=".8" cy=".8" r=".6" fill="${ink(c, 0.4)}" opacity=".35"/><circle cx="2.400" cy="2.400" r=".6" fill="${ink(c, 0.4)}" opacity=".35"/>`,
    }),
  },
  knit: {
    shine: 0,
    contrast: 0.9,
    // The V starts and ends at the same height, 0.4, so neighbouring tiles join into one zigzag. A
    // height of 4 packs the rows closer than the width of 5.
    tile: (c) => ({ width: 5, height: 4, art: line("M0 .4L2.5 3L5 .4", ink(c, 0.5), 0.9, 0.4) }),
  },
  melange: {
    shine: 0,
    contrast: 0.95,
    // Mixes dark or light flecks from ink with white ones, so the cloth looks blended from several
    // yarns.
    tile: (c) => ({
      width: 23,
      art:
        line(
          "M2 0V5M7 9V16M12 3V8M17 12V20M21 1V6M4 17V23M10 19V23M19 6V9M14 14V18M1 9V13",
          ink(c, 0.45),
          0.8,
          0.45,
        ) +
        line("M5 3V8M9 1V5M15 8V13M20 14V19M3 12V16M12 11V15M17 1V5M7 18V22", "#ffffff", 0.8, 0.35),
    }),
  },
  pinstripes: {
    shine: 0.06,
    tile: (c) => ({ width: 10, art: line("M5 0V10", ink(c, 0.55), 0.7, 0.8) }),
  },
  stripes: { tile: (c) => ({ width: 8, art: line("M2 0V8", ink(c, 0.5), 1.5, 0.9) }) },
  bengal: {
    // The band takes 5.5 of 11 units, so stripe and ground are equally wide. Cloth lighter than
    // 0.8 would swallow an off-white stripe and gets an accent instead.
    tile: (c) => ({
      width: 11,
      art: fill("M0 0H5.500V11H0Z", lightness(c) > 0.8 ? accent(c) : "#f7f6f2", 0.92),
    }),
  },
  breton: {
    // The stripe is 6 units high with 14 of bare cloth between stripes, and switches between dark
    // and pale at a lightness of 0.5.
    tile: (c) => ({
      width: 20,
      art: fill("M0 2H20V8H0Z", lightness(c) > 0.5 ? "#1d2b47" : "#f3f0e8"),
    }),
  },
  gingham: {
    // Two half-opaque bands cross. Where they overlap the cover is 1 - 0.5 * 0.5 = 0.75, elsewhere
    // 0.5, and a quarter of the tile stays bare, which gives three tones from one colour.
    tile: (c) => {
      const w = lightness(c) > 0.8 ? accent(c) : "#ffffff";
      return { width: 16, art: fill("M0 0H8V16H0Z", w, 0.5) + fill("M0 0H16V8H0Z", w, 0.5) };
    },
  },
  checks: {
    // Wide bands go first and thin lines last, so the lines stay crisp on top. Each path holds an
    // upright and a level band at the same offsets, which keeps the check square.
    tile: (c) => ({
      width: 48,
      art:
        fill("M4 0H18V48H4ZM0 4H48V18H0Z", shade(c, -0.45), 0.45) +
        fill("M28 0H38V48H28ZM0 28H48V38H0Z", accent(c), 0.4) +
        line("M23 0V48M0 23H48", "#ffffff", 1.5, 0.65) +
        line("M44 0V48M0 44H48", accent(c, 1), 1.4, 0.7),
    }),
  },
  windowpane: {
    shine: 0.04,
    tile: (c) => ({ width: 36, art: line("M18 0V36M0 18H36", ink(c, 0.5), 1, 0.65) }),
  },
  houndstooth: {
    shine: 0.03,
    tile: (c) => ({
      width: 10,
      art: fill(
        "M0 0H5V5H0ZM5 5L10 0V5ZM0 5H2.500L0 7.500ZM5 5V10L2.500 10L5 7.500Z",
        ink(c, 0.7),
        0.85,
      ),
    }),
  },
  herringbone: {
    shine: 0.03,
    // The height of 3 repeats the zigzag in close rows; without it the tile would be 12 high and
    // mostly empty.
    tile: (c) => ({
      width: 12,
      height: 3,
      art: line("M0 3L6 0L12 3M0 0L0 0M0 4.500L6 1.500L12 4.500", ink(c, 0.5), 0.8, 0.5),
    }),
  },
  dots: {
    // The second dot sits 7.5 units, half the tile, across and down from the first, so rows are
    // staggered evenly over tile edges too.
    tile: (c) => ({
      width: 15,
      art: `<g fill="${lightness(c) > 0.7 ? accent(c) : "#f7f4ec"}" opacity=".95"><circle cx="4" cy="4" r="1.700"/><circle cx="11.500" cy="11.500" r="1.700"/></g>`,
    }),
  },
  floral: {
    tile: (c) => {
      const [a, b] = [accent(c), accent(c, 1)];
      // A quarter of the cloth colour tones the green in. On white the red channel goes from 93 to
      // 93 + 162 * 0.25 = 133.5, rounded to 134.
      const green = mix("#5d7a4e", c, 0.25);
      // Leaves come before flowers in the string, so the blossoms cover the stem ends.
      return {
        width: 74,
        art:
          leaf(14, 20, 35, 1, green) +
          leaf(24, 34, 160, 0.9, green) +
          leaf(50, 60, -30, 1, green) +
          leaf(58, 18, 80, 0.9, green) +
          leaf(12, 62, 200, 0.8, green) +
          flower(18, 18, 1.7, a, "#f1c95b") +
          flower(54, 30, 1.35, b, "#fff4d8") +
          flower(36, 56, 1.9, mix(a, "#ffffff", 0.35), "#c9543a") +
          flower(8, 46, 0.9, b, "#fff4d8") +
          flower(66, 62, 1.1, a, "#f1c95b"),
      };
    },
  },
  tropical: {
    tile: (c) => {
      const [deep, pale] = [mix("#2c6a50", c, 0.1), mix("#88a867", c, 0.15)];
      const palm = (x: number, y: number, turn: number, size: number, tint: string) => {
        const blades = Array.from({ length: 10 }, (_, i) => {
          // Blades are longest at the fourth pair: 16.5 at i 0, 21 at i 3 and 12 at i 9.
          const long = 21 - Math.abs(i - 3) * 1.5;
          // The angle to the rib falls from 66 to 30 degrees, so blades near the tip point further
          // forward. Each is drawn at plus and minus that angle to fill both sides.
          const lean = 66 - i * 4;
          return [lean, -lean]
            .map(
              (angle) =>
                `<path transform="translate(${3 + i * 4.8} 0) rotate(${angle})" d="M0 0Q${long * 0.5} -2.600 ${long} 0Q${long * 0.5} 1.400 0 0Z" fill="${tint}"/>`,
            )
            .join("");
        });
        return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${blades.join("")}${line("M0 0Q24 -2 52 0", tint, 1.3)}</g>`;
      };
      return {
        width: 112,
        art:
          palm(14, 40, -38, 0.95, deep) +
          palm(98, 64, 150, 0.9, pale) +
          palm(60, 104, -100, 0.8, deep) +
          palm(70, 6, 24, 0.62, pale) +
          palm(18, 104, -12, 0.55, pale),
      };
    },
  },
  paisley: {
    tile: (c) => {
      const a = accent(c);
      // Drawn upright around its own middle. The two uses are turned by 10 and 190 degrees, so the
      // second is the first upside down.
      const drop = (x: number, y: number, turn: number) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M0 -12C9 -12 11 0 6 7C1 13 -8 10 -8 2C-8 -3 -3 -5 0 -12Z" fill="${a}" fill-opacity=".25" stroke="${a}" stroke-width="1.200"/><circle cy="2" r="2.400" fill="${a}"/></g>`;
      return {
        width: 46,
        art: `${drop(12, 14, 10)}${drop(35, 36, 190)}<g fill="${a}"><circle cx="34" cy="10" r="1.300"/><circle cx="11" cy="36" r="1.300"/><circle cx="23" cy="24" r="1"/></g>`,
      };
    },
  },
  block: {
    tile: (c) => {
      const a = lightness(c) > 0.5 ? accent(c) : "#efe2c4";
      // One petal is repeated at quarter turns around 0, 0. The motifs sit 16 units apart both
      // ways in a tile of 32, an even half-drop.
      const motif = (x: number, y: number) =>
        `<g transform="translate(${x} ${y})" fill="${a}">${[0, 90, 180, 270]
          .map(
            (turn) =>
              `<path transform="rotate(${turn})" d="M0 -1.500C3 -3.500 2.600 -7 0 -9C-2.600 -7 -3 -3.500 0 -1.500Z"/>`,
          )
          .join(
            "",
          )}<circle r="1.200"/><g fill-opacity=".7"><circle cx="5" cy="-5" r=".9"/><circle cx="-5" cy="-5" r=".9"/><circle cx="5" cy="5" r=".9"/><circle cx="-5" cy="5" r=".9"/></g></g>`;
      return { width: 32, art: motif(8, 9) + motif(24, 25) };
    },
  },
  geometric: {
    // The outer diamond touches the middle of each tile edge, so its corners meet those of its
    // neighbours and form a continuous lattice.
    tile: (c) => {
      const a = accent(c);
      return {
        width: 24,
        art:
          line("M0 12L12 0L24 12L12 24Z", a, 1.4, 0.85) +
          fill("M8 12L12 8L16 12L12 16Z", accent(c, 1), 0.9),
      };
    },
  },
  camo: {
    shine: 0.03,
    tile: (c) => ({
      width: 90,
      art:
        fill(
          "M6 10C22 0 36 12 30 24C22 36 8 30 4 22ZM56 40C74 34 86 46 76 58C62 66 48 54 56 40ZM14 62C28 56 40 66 32 78C20 86 6 76 14 62Z",
          shade(c, -0.5),
          0.75,
        ) +
        fill(
          "M44 4C58 0 68 10 62 20C50 28 38 16 44 4ZM30 40C42 36 50 46 42 54C30 58 22 48 30 40ZM68 72C82 66 90 78 80 86C68 88 60 80 68 72Z",
          mix(c, "#d8cfa8", 0.5),
          0.8,
        ),
    }),
  },
  fairisle: {
    shine: 0,
    contrast: 0.85,
    // Motifs cut by the left edge have their other half at the right edge: the triangles at 0 and
    // 24 become one whole diamond once tiles are side by side.
    tile: (c) => {
      const [a, b] = ["#f3ede0", accent(c)];
      return {
        width: 24,
        height: 84,
        art:
          line("M0 .4L3 3L6 .4L9 3L12 .4L15 3L18 .4L21 3L24 .4", ink(c, 0.4), 0.8, 0.3) +
          fill("M12 10L18 18L12 26L6 18ZM0 14L3 18L0 22ZM24 14L21 18L24 22Z", a) +
          fill(
            "M0 34H4V38H0ZM8 34H12V38H8ZM16 34H20V38H16ZM4 38H8V42H4ZM12 38H16V42H12ZM20 38H24V42H20Z",
            b,
          ) +
          fill("M12 50L15 56H9ZM12 56L15 62H9ZM0 50L3 56H0ZM24 50L21 56H24Z", a, 0.9),
      };
    },
  },
} satisfies Record<string, Cloth>;

export type ClothName = keyof typeof CLOTHS;

export interface Pattern {
  /** An SVG pattern named "cloth". */
  svg: string;
  /** Degrees that it is turned by on a piece that hangs straight. */
  turn: number;
}

/**
 * Gives undefined for a cloth without a tile, which callers must handle. The id is fixed, so one
 * SVG document can hold just one such pattern. With userSpaceOnUse the size is in drawing units
 * and doesn't stretch with the piece: knit repeats every 5 by 4 units, whatever it fills.
 */
export function patternOf(cloth: Cloth, colour: string): Pattern | undefined {
  const tile = cloth.tile?.(colour);
  if (!tile) return undefined;
  const { width, height = width, turn = 0, art } = tile;
  const svg = `<pattern id="cloth" width="${width}" height="${height}" patternUnits="userSpaceOnUse">${art}</pattern>`;
  return { svg, turn };
}
