/*
 * Turns layered outlines into per-pixel maps of slope and shade for lighting a picture. `reliefOf`
 * takes the surfaces from the lowest to the topmost: `coverage` makes a mask of the outline,
 * `heightsOf` bulges it and adds folds and wrinkles, and differences between neighbouring heights
 * become slopes. Each surface is blended over the results of those before it, so the order of the
 * list decides what hides what. Masks and blurs work in pixels, folds and wrinkles in drawing
 * units, with `scale` between them. The shadow on the wall comes last, as it needs the joint cover
 * of the pieces.
 */
import { flatten } from "./outline";

/** A crease from one point to another; `bend` bows it sideways, a negative depth is a valley. */
export interface Fold {
  from: [number, number];
  to: [number, number];
  bend?: number;
  /**
   * In drawing units. Half way along, the crease has sunk to about 37% of its depth at 0.7 widths
   * on one side and 1.3 on the other.
   */
  width: number;
  depth: number;
}

export interface Surface {
  outline: string;
  /** What it bulges as, where that is larger than what is seen: a body goes on beyond a hem. */
  form?: string;
  /** How far it bulges towards the viewer, and over what distance from its edge. */
  puff?: number;
  round?: number;
  folds?: Fold[];
  /**
   * Extra height at a point given in drawing units, not pixels; asked for only where the mask is
   * above zero.
   */
  relief?: (x: number, y: number) => number;
  /** Small irregular wrinkles, and the direction (degrees from upright) that they run in. */
  crumple?: number;
  grain?: number;
  /** How dark a shadow it throws on what lies beneath it. */
  lift?: number;
}

/**
 * Measured in drawing units, while a `Grid` counts pixels.
 */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The pixels around one surface. `x` and `y` give its corner in pixels from the zero point of the
 * drawing units, and may be fractions.
 */
interface Grid {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** How much of each pixel the outline covers, by summing signed areas along its edges. */
function coverage(rings: [number, number][][], grid: Grid): Float32Array {
  const { width, height } = grid;
  // The spare room at the end takes the write to `at + 1` when `at` is the very last pixel.
  const sums = new Float32Array(width * height + 2);
  for (const ring of rings) {
    for (let i = 0; i < ring.length; i++) {
      const [ax, ay] = ring[i] as [number, number];
      const [bx, by] = ring[(i + 1) % ring.length] as [number, number];
      // A level edge encloses no height, and its slope would divide by zero.
      if (ay === by) continue;
      const down = ay < by ? 1 : -1;
      const [x0, y0, x1, y1] = ay < by ? [ax, ay, bx, by] : [bx, by, ax, ay];
      const slope = (x1 - x0) / (y1 - y0);
      for (let row = Math.max(0, Math.floor(y0)); row < Math.min(height, Math.ceil(y1)); row++) {
        const top = Math.max(row, y0);
        const bottom = Math.min(row + 1, y1);
        if (bottom <= top) continue;
        const area = (bottom - top) * down;
        const middle = x0 + ((top + bottom) / 2 - y0) * slope;
        // An edge left of the grid counts at column 0, so that the pixels to its right are still
        // filled.
        const x = Math.min(width - 1, Math.max(0, middle));
        const column = Math.floor(x);
        const part = 1 - (x - column);
        const at = row * width + column;
        // Only the change of cover is noted here, to be summed along the row later. An edge down a
        // whole row at x = 2.25 adds 0.75 to pixel 2 and 0.25 to pixel 3, so pixel 2 is three
        // quarters covered and those after it fully.
        sums[at] = (sums[at] ?? 0) + area * part;
        sums[at + 1] = (sums[at + 1] ?? 0) + area * (1 - part);
      }
    }
  }
  const mask = new Float32Array(width * height);
  for (let row = 0; row < height; row++) {
    let sum = 0;
    for (let i = row * width; i < (row + 1) * width; i++) {
      sum += sums[i] as number;
      // The absolute value makes the direction of a ring irrelevant, and the limit keeps
      // overlapping rings at 1. An inner ring that runs the other way round cancels to 0 and
      // leaves a hole.
      mask[i] = Math.min(1, Math.abs(sum));
    }
  }
  return mask;
}

function blurAcross(
  from: Float32Array,
  to: Float32Array,
  width: number,
  height: number,
  r: number,
) {
  const share = 1 / (2 * r + 1);
  for (let row = 0; row < height; row++) {
    const start = row * width;
    const last = start + width - 1;
    // Beyond its ends a row goes on with its end pixel: for r = 2 the first window is three times
    // the first pixel plus the next two.
    let sum = (from[start] as number) * (r + 1);
    for (let k = 1; k <= r; k++) sum += from[Math.min(last, start + k)] as number;
    for (let at = start; at <= last; at++) {
      to[at] = sum * share;
      const add = at + r + 1;
      const drop = at - r;
      // Slides the window by one pixel instead of adding it up anew, so the cost does not grow
      // with the radius. It reads pixels already passed, hence `from` and `to` must be different
      // arrays.
      sum += (from[Math.min(add, last)] as number) - (from[Math.max(drop, start)] as number);
    }
  }
}

function blurDown(from: Float32Array, to: Float32Array, width: number, height: number, r: number) {
  const share = 1 / (2 * r + 1);
  // One running sum for each column, so that the picture can be walked row by row, in the order it
  // lies in memory.
  const sums = new Float32Array(width);
  for (let k = -r; k <= r; k++) {
    const start = Math.min(height - 1, Math.max(0, k)) * width;
    for (let i = 0; i < width; i++) sums[i] = (sums[i] as number) + (from[start + i] as number);
  }
  for (let row = 0; row < height; row++) {
    const start = row * width;
    const add = Math.min(height - 1, row + r + 1) * width;
    const drop = Math.max(0, row - r) * width;
    for (let i = 0; i < width; i++) {
      const sum = sums[i] as number;
      to[start + i] = sum * share;
      sums[i] = sum + (from[add + i] as number) - (from[drop + i] as number);
    }
  }
}

/** Two running means in each direction: close enough to a Gaussian. */
function blur(source: Float32Array, { width, height }: Grid, radius: number): Float32Array {
  const r = Math.max(1, Math.round(radius));
  // Two buffers take turns, the last pass ending in `two`. The source is left as it was, because
  // `reliefOf` blurs the same mask several times.
  const one = new Float32Array(source.length);
  const two = new Float32Array(source.length);
  blurAcross(source, one, width, height, r);
  blurAcross(one, two, width, height, r);
  blurDown(two, one, width, height, r);
  blurDown(one, two, width, height, r);
  return two;
}

/**
 * A table of 64 by 64 values from -0.5 up to 0.5, worked out from the index alone, so a picture
 * drawn again gets the same wrinkles.
 */
const LATTICE = Float32Array.from({ length: 4096 }, (_, i) => {
  const x = Math.sin(i * 127.1 + 11.7) * 43758.5453;
  return x - Math.floor(x) - 0.5;
});

/**
 * The masks wrap both ways, so column -1 reads column 63 and negative coordinates need no special
 * care.
 */
const lattice = (column: number, row: number) =>
  LATTICE[(column & 63) + ((row & 63) << 6)] as number;

function noise(x: number, y: number): number {
  const column = Math.floor(x);
  const row = Math.floor(y);
  const u = x - column;
  const v = y - row;
  // Smoothed weights that are level at 0 and 1, so that no ridge shows where two cells of the
  // lattice meet.
  const a = u * u * (3 - 2 * u);
  const b = v * v * (3 - 2 * v);
  const top = lattice(column, row);
  const bottom = lattice(column, row + 1);
  const upper = top + a * (lattice(column + 1, row) - top);
  return upper + b * (bottom + a * (lattice(column + 1, row + 1) - bottom) - upper);
}

function heightsOf(surface: Surface, mask: Float32Array, grid: Grid, scale: number) {
  const heights = new Float32Array(mask.length);
  const { puff = 2, round = 3, crumple = 0, relief } = surface;
  const wide = blur(mask, grid, round * scale * 0.75);
  const near = blur(mask, grid, round * scale * 0.22);
  for (let i = 0; i < mask.length; i++) {
    // The weights add up to 2, so far from an edge the height is twice `puff`: 4 by default.
    heights[i] = puff * ((wide[i] as number) * 1.5 + (near[i] as number) * 0.5);
  }
  for (const fold of surface.folds ?? []) addFold(heights, grid, scale, fold);
  if (!crumple && !relief) return heights;
  const turn = ((surface.grain ?? 0) * Math.PI) / 180;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  for (let j = 0, i = 0; j < grid.height; j++) {
    const y = (j + grid.y) / scale;
    for (let c = 0; c < grid.width; c++, i++) {
      if (!mask[i]) continue;
      const x = (c + grid.x) / scale;
      let more = relief?.(x, y) ?? 0;
      if (crumple) {
        // Across (`u`) and along (`v`) the wrinkles. With a grain of 0 these are x and y, and as
        // the noise changes over 22 units of `u` but 90 of `v`, the wrinkles run upright.
        const u = x * cos + y * sin;
        const v = y * cos - x * sin;
        // A slower noise pushes the lookups aside by up to 1.2 cells, which makes the wrinkles
        // wander instead of following the lattice.
        const shift = noise(u / 40 + 7, v / 60) * 2.4;
        more +=
          crumple *
          (noise(u / 22 + shift, v / 90 + shift * 0.4) * 7 +
            noise(u / 10 + shift * 1.6, v / 38 + 31) * 2.2);
      }
      heights[i] = (heights[i] as number) + more;
    }
  }
  return heights;
}

function addFold(heights: Float32Array, grid: Grid, scale: number, fold: Fold) {
  const [x0, y0] = fold.from;
  const dx = fold.to[0] - x0;
  const dy = fold.to[1] - y0;
  const length = Math.hypot(dx, dy);
  const bend = fold.bend ?? 0;
  const reach = fold.width * 3 + Math.abs(bend);
  const top = Math.max(0, Math.round((Math.min(y0, fold.to[1]) - reach) * scale - grid.y));
  const end = Math.max(y0, fold.to[1]) + reach;
  const bottom = Math.min(grid.height, Math.round(end * scale - grid.y));
  // Of each row only the stretch that the fold can touch.
  const steep = Math.abs(dy) > 0.05 * length;
  // Half the width of the slanting band, measured along a row: with dx 3, dy 4 and a reach of 12
  // it is 15. For an almost level fold this would grow without bound, so the whole length is
  // searched instead.
  const side = steep ? (reach * length) / Math.abs(dy) : 0;
  for (let j = top; j < bottom; j++) {
    const y = (j + grid.y) / scale - y0;
    const middle = steep ? (y * dx) / dy : 0;
    const from = steep ? middle - side : Math.min(0, dx) - reach;
    const to = steep ? middle + side : Math.max(0, dx) + reach;
    const left = Math.max(0, Math.round((from + x0) * scale - grid.x));
    const right = Math.min(grid.width, Math.round((to + x0) * scale - grid.x));
    for (let i = left; i < right; i++) {
      const x = (i + grid.x) / scale - x0;
      // Position along the straight line between the ends, 0 at `from` and 1 at `to`.
      const along = (x * dx + y * dy) / (length * length);
      if (along <= 0 || along >= 1) continue;
      const arc = Math.sin(Math.PI * along);
      // Height and width both fade towards the ends: 1 half way, about 0.59 at a quarter, 0 at the
      // tips.
      const ease = arc * Math.sqrt(arc);
      // Distance from the bowed line. The parabola is 1 half way and 0.75 at a quarter, so `bend`
      // is the largest shift; for a fold drawn downwards, positive means to the right.
      const across = (x * dy - y * dx) / length - bend * 4 * along * (1 - along);
      // One side falls off steeply, as cloth does where it turns under.
      const t = across / (fold.width * (0.55 + 0.45 * ease) * (across < 0 ? 0.7 : 1.3));
      // Past three widths less than 1/8000 of the depth is left, not worth an exponential.
      if (t * t > 9) continue;
      const k = j * grid.width + i;
      heights[k] = (heights[k] as number) + fold.depth * ease * Math.exp(-t * t);
    }
  }
}

/** What the light needs to know of each point: how the surface leans, how shaded it lies. */
export interface Relief {
  /** The part of the canvas that it covers, and its pixels per unit. */
  frame: Frame;
  scale: number;
  width: number;
  height: number;
  /** Slopes to the right and downwards, in 1/4096. */
  right: Int16Array;
  down: Int16Array;
  /** Light kept out by seams, hollows and pieces above (0 to 255). */
  shade: Uint8ClampedArray;
  /** Shadow on the wall behind. */
  cast: Uint8ClampedArray;
}

export function reliefOf(surfaces: Surface[], frame: Frame, scale: number): Relief {
  const width = Math.round(frame.width * scale);
  const height = Math.round(frame.height * scale);
  const size = width * height;
  const right = new Float32Array(size);
  const down = new Float32Array(size);
  const shade = new Float32Array(size);
  const covered = new Float32Array(size);
  for (const surface of surfaces) {
    const rings = flatten(surface.outline);
    const xs = rings.flat().map(([x]) => x);
    const ys = rings.flat().map(([, y]) => y);
    // Room for the thrown shadow: two blur passes of 3.2 units and a shift of 2 reach about 8.4
    // units past the outline.
    const margin = 10 * scale;
    const limit = (n: number, most: number) => Math.min(most, Math.max(0, Math.round(n)));
    const left = limit((Math.min(...xs) - frame.x) * scale - margin, width);
    const top = limit((Math.min(...ys) - frame.y) * scale - margin, height);
    const grid: Grid = {
      x: left + frame.x * scale,
      y: top + frame.y * scale,
      width: limit((Math.max(...xs) - frame.x) * scale + margin, width) - left,
      height: limit((Math.max(...ys) - frame.y) * scale + margin, height) - top,
    };
    // Skips what lies outside the frame or has no points, and grids too small to have a pixel with
    // neighbours on all sides.
    if (grid.width < 3 || grid.height < 3) continue;
    const place = (shape: [number, number][][]) =>
      coverage(
        shape.map((ring) => ring.map(([x, y]) => [x * scale - grid.x, y * scale - grid.y])),
        grid,
      );
    const mask = place(rings);
    const heights = heightsOf(
      surface,
      surface.form ? place(flatten(surface.form)) : mask,
      grid,
      scale,
    );
    const lift = surface.lift ?? 0.3;
    const shadow = lift ? blur(mask, grid, 3.2 * scale) : mask;
    // Where the blurred height is above the real one, the point lies lower than its surroundings
    // and gets darker.
    const hollow = blur(heights, grid, 5 * scale);
    // The differences below span two pixels; this makes them height per drawing unit, so slopes do
    // not depend on the resolution.
    const slope = scale / 2;
    const drop = Math.round(2 * scale);
    for (let j = 1; j < grid.height - 1; j++) {
      for (let i = 1; i < grid.width - 1; i++) {
        const k = j * grid.width + i;
        const at = (j + top) * width + i + left;
        const cover = mask[k] as number;
        if (cover < 1 && lift) {
          // Looks up and to the left, so the shadow falls 2 units down and 1 to the right. It must
          // be added before the surface's own cover is blended in, which then hides it where the
          // surface lies on top.
          const from = k - drop * grid.width - (drop >> 1);
          shade[at] = (shade[at] as number) + lift * (from > 0 ? (shadow[from] as number) : 0);
        }
        if (!cover) continue;
        const rest = 1 - cover;
        const gx = ((heights[k + 1] as number) - (heights[k - 1] as number)) * slope;
        const gy =
          ((heights[k + grid.width] as number) - (heights[k - grid.width] as number)) * slope;
        const depth = ((hollow[k] as number) - (heights[k] as number)) * 0.05;
        right[at] = (right[at] as number) * rest + gx * cover;
        down[at] = (down[at] as number) * rest + gy * cover;
        shade[at] = (shade[at] as number) * rest + Math.max(0, Math.min(0.3, depth)) * cover;
        covered[at] = Math.max(covered[at] as number, cover);
      }
    }
  }
  const whole = { x: 0, y: 0, width, height };
  const near = blur(covered, whole, 3 * scale);
  const far = blur(covered, whole, 12 * scale);
  const cast = new Uint8ClampedArray(size);
  // The wall's shadow falls to the lower right, a dark one close by and a soft one further off.
  for (let y = 0, at = 0; y < height; y++) {
    const nearRow = Math.max(0, y - Math.round(3 * scale)) * width;
    const farRow = Math.max(0, y - Math.round(13 * scale)) * width;
    for (let x = 0; x < width; x++, at++) {
      const close = near[nearRow + Math.max(0, x - Math.round(1.5 * scale))] as number;
      const wide = far[farRow + Math.max(0, x - Math.round(7 * scale))] as number;
      // At most 112 of 255, where both blurred covers are full.
      cast[at] = 51 * close + 61 * wide;
    }
  }
  const relief = {
    frame,
    scale,
    width,
    height,
    right: new Int16Array(size),
    down: new Int16Array(size),
    shade: new Uint8ClampedArray(size),
    cast,
  };
  for (let at = 0; at < size; at++) {
    // The limit of 7 keeps the value in 16 bits: 7 * 4096 is 28672, while 8 * 4096 would already
    // be too large.
    relief.right[at] = Math.max(-7, Math.min(7, right[at] as number)) * 4096;
    relief.down[at] = Math.max(-7, Math.min(7, down[at] as number)) * 4096;
    // Shadows of several pieces can add up to more than 1; the clamped array stops them at 255.
    relief.shade[at] = (shade[at] as number) * 255;
  }
  return relief;
}
