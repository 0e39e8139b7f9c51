import { rgb, shade } from "./colours";
import type { Relief } from "./relief";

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

type Weights = [number, number, number, number];

const between = (plane: Int16Array, k: number, l: number, [a, b, c, d]: Weights) =>
  (plane[k] as number) * a +
  (plane[k + 1] as number) * b +
  (plane[l] as number) * c +
  (plane[l + 1] as number) * d;

const betweenBytes = (plane: Uint8ClampedArray, k: number, l: number, [a, b, c, d]: Weights) =>
  (plane[k] as number) * a +
  (plane[k + 1] as number) * b +
  (plane[l] as number) * c +
  (plane[l + 1] as number) * d;

/**
 * Lays light on a flat picture (RGBA) and adds the shadow that it throws behind itself. A pattern
 * follows the folds: where the cloth leans, it is read from a little further along.
 */
export function lightUp(
  flat: Buffer,
  width: number,
  height: number,
  relief: Relief,
  {
    colour,
    patterned,
    shine = 0.1,
    contrast = 1,
  }: Finish & { colour: string; patterned: boolean },
): Buffer {
  const out = Buffer.alloc(width * height * 4);
  const tint = rgb(shade(colour, -0.9));
  const toRelief = relief.width / width;
  const pull = (2.6 * width) / 400;
  const weights: Weights = [0, 0, 0, 0];
  for (let y = 0, at = 0; y < height; y++) {
    const ry = Math.min(relief.height - 1.001, Math.max(0, (y + 0.5) * toRelief - 0.5));
    const row = Math.floor(ry);
    const fy = ry - row;
    for (let x = 0; x < width; x++, at += 4) {
      const rx = Math.min(relief.width - 1.001, Math.max(0, (x + 0.5) * toRelief - 0.5));
      const column = Math.floor(rx);
      const fx = rx - column;
      const k = row * relief.width + column;
      const l = k + relief.width;
      weights[0] = (1 - fx) * (1 - fy);
      weights[1] = fx * (1 - fy);
      weights[2] = (1 - fx) * fy;
      weights[3] = fx * fy;
      const alpha = flat[at + 3] as number;
      const behind =
        alpha < 255 ? (1 - alpha / 255) * betweenBytes(relief.cast, k, l, weights) : 0;
      out[at + 3] = alpha + behind;
      if (alpha === 0) continue;

      const gx = between(relief.right, k, l, weights) / 4096;
      const gy = between(relief.down, k, l, weights) / 4096;
      let from = at;
      let next = at;
      let part = 0;
      if (patterned) {
        const sx = x + (pull * gx) / (1 + Math.abs(gx));
        const sy = Math.round(y + (pull * gy) / (1 + Math.abs(gy)));
        const px = Math.floor(sx);
        const moved = (sy * width + px) * 4;
        if (px >= 0 && px < width - 1 && flat[moved + 3] === 255 && flat[moved + 7] === 255) {
          from = moved;
          next = moved + 4;
          part = sx - px;
        }
      }

      const length = Math.sqrt(1 + gx * gx + gy * gy);
      const facing = (1 - gx * KEY.right - gy * KEY.down) / length;
      const value =
        (facing - 1) * contrast - betweenBytes(relief.shade, k, l, weights) / 255;
      const dark = value < 0 ? soften(-1.2 * value) : 0;
      const gloss = (HALF.out - gx * HALF.right - gy * HALF.down) / length;
      const bright =
        (value > 0 ? soften(0.7 * value) : 0) + (gloss > 0.8 ? shine * gloss ** 24 * 0.5 : 0);
      const solid = alpha / (alpha + behind);
      for (let i = 0; i < 3; i++) {
        const own = flat[from + i] as number;
        const base = own + ((flat[next + i] as number) - own) * part;
        const shaded = base + ((tint[i] as number) - base) * dark;
        out[at + i] = Math.min(255, shaded + (255 - shaded) * bright) * solid;
      }
    }
  }
  return out;
}
