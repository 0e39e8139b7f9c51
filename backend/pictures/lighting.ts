/*
 * Lights a flat RGBA picture with the slopes, shade and cast shadow of a relief. Each pixel is
 * mapped to a place on the relief's grid, whose planes are read there by blending four cells. The
 * slopes decide how light and glossy the cloth is and, if it has a pattern, where its colour is
 * read. The result goes into a new buffer; `flat` is left as it is.
 */
import { rgb, shade } from "./colours";
import type { Frame, Relief } from "./relief";

/**
 * The light's share towards the viewer counts as 1 where `facing` is worked out, so a flat surface
 * gives exactly 1, neither lighter nor darker.
 */
const KEY = { right: -0.55, down: -0.66 };
/** Halfway between the light and the eye: where glossy cloth shines. */
const HALF = { right: -0.24, down: -0.285, out: 0.928 };

export interface Finish {
  /** 0 for matte wool, 1 for patent leather. */
  shine?: number;
  /** How deep the folds look. */
  contrast?: number;
}

/** Light or dark beyond what a flat surface shows, levelling off towards white and black. */
const soften = (n: number) => n / (1 + 0.7 * n);

function between(plane: Int16Array, k: number, l: number, fx: number, fy: number) {
  const top = (plane[k] as number) + ((plane[k + 1] as number) - (plane[k] as number)) * fx;
  const low = (plane[l] as number) + ((plane[l + 1] as number) - (plane[l] as number)) * fx;
  return top + (low - top) * fy;
}

function betweenBytes(plane: Uint8ClampedArray, k: number, l: number, fx: number, fy: number) {
  const top = (plane[k] as number) + ((plane[k + 1] as number) - (plane[k] as number)) * fx;
  const low = (plane[l] as number) + ((plane[l + 1] as number) - (plane[l] as number)) * fx;
  return top + (low - top) * fy;
}

/**
 * Lays light on a flat picture (RGBA) and adds the shadow that it throws behind itself. A pattern
 * follows the folds: where the cloth leans, it is read from a little further along.
 */
export function lightUp(
  flat: Buffer,
  width: number,
  height: number,
  frame: Frame,
  relief: Relief,
  { colour, patterned, shine = 0.1, contrast = 1 }: Finish & { colour: string; patterned: boolean },
): Buffer {
  const out = Buffer.alloc(width * height * 4);
  const tint = rgb(shade(colour, -0.9));
  const step = (frame.width / width) * relief.scale;
  const startX = (frame.x - relief.frame.x) * relief.scale - 0.5;
  const startY = (frame.y - relief.frame.y) * relief.scale - 0.5;
  const line = width * 4;
  const pull = (2.6 * width) / frame.width;
  for (let y = 0, at = 0; y < height; y++) {
    // Stopping 1.001 short of the size leaves a next row to blend with: of 100 rows, 98.999 is the
    // furthest, which reads rows 98 and 99.
    const ry = Math.min(relief.height - 1.001, Math.max(0, (y + 0.5) * step + startY));
    const row = Math.floor(ry);
    const fy = ry - row;
    for (let x = 0; x < width; x++, at += 4) {
      const rx = Math.min(relief.width - 1.001, Math.max(0, (x + 0.5) * step + startX));
      const column = Math.floor(rx);
      const fx = rx - column;
      const k = row * relief.width + column;
      const l = k + relief.width;
      const alpha = flat[at + 3] as number;
      const behind = alpha < 255 ? (1 - alpha / 255) * betweenBytes(relief.cast, k, l, fx, fy) : 0;
      out[at + 3] = alpha + behind;
      if (alpha === 0) continue;

      const gx = between(relief.right, k, l, fx, fy) / 4096;
      const gy = between(relief.down, k, l, fx, fy) / 4096;
      let from = at;
      let partX = 0;
      let partY = 0;
      if (patterned) {
        // The fraction stays below 1, so no fold pulls further than `pull`: a slope of 1 moves the
        // pattern by half of it.
        const sx = x + (pull * gx) / (1 + Math.abs(gx));
        const sy = y + (pull * gy) / (1 + Math.abs(gy));
        const px = Math.floor(sx);
        const py = Math.floor(sy);
        const moved = py * line + px * 4;
        // All four pixels that get blended must be opaque, or the empty ground would bleed in.
        // `px` needs its own check because a step past the side lands in a neighbouring row, while
        // above or below the picture the lookup gives undefined and fails.
        const inside =
          px >= 0 &&
          px < width - 1 &&
          flat[moved + 3] === 255 &&
          flat[moved + 7] === 255 &&
          flat[moved + line + 3] === 255 &&
          flat[moved + line + 7] === 255;
        if (inside) {
          from = moved;
          partX = sx - px;
          partY = sy - py;
        }
      }

      const length = Math.sqrt(1 + gx * gx + gy * gy);
      // A slope of 1 to the right gives 1.55 / 1.414 = 1.096, so `value` is 0.096 at normal
      // contrast without shade.
      const facing = (1 - gx * KEY.right - gy * KEY.down) / length;
      const value = (facing - 1) * contrast - betweenBytes(relief.shade, k, l, fx, fy) / 255;
      const dark = value < 0 ? soften(-1.2 * value) : 0;
      const gloss = (HALF.out - gx * HALF.right - gy * HALF.down) / length;
      const bright =
        (value > 0 ? soften(0.7 * value) : 0) + (gloss > 0.8 ? shine * gloss ** 24 * 0.5 : 0);
      // The shadow behind a half-clear edge is black, so it darkens the colour by its share: alpha
      // 128 over a cast of 100 gives 128 / 178 = 0.72.
      const solid = alpha / (alpha + behind);
      for (let i = 0; i < 3; i++) {
        let base = flat[from + i] as number;
        if (partX || partY) {
          const right = flat[from + 4 + i] as number;
          const low = flat[from + line + i] as number;
          const corner = flat[from + line + 4 + i] as number;
          const top = base + (right - base) * partX;
          base = top + (low + (corner - low) * partX - top) * partY;
        }
        const shaded = base + ((tint[i] as number) - base) * dark;
        out[at + i] = Math.min(255, shaded + (255 - shaded) * bright) * solid;
      }
    }
  }
  return out;
}
