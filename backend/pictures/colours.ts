/**
 * Does colour sums on hex strings: rgb splits one into channels, the helpers calculate on those,
 * and hex rounds and clamps the result back into a string. Input needs six digits after the hash,
 * since #fff would be read as 0, 15, 255.
 */
export type Rgb = [number, number, number];

export function rgb(hex: string): Rgb {
  const n = Number.parseInt(hex.slice(1), 16);
  return [(n >> 16) & 255, (n >> 8) & 255, n & 255];
}

const hex = (c: Rgb) =>
  `#${c
    .map((n) =>
      Math.round(Math.min(255, Math.max(0, n)))
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;

/**
 * Share 0 gives a and 1 gives b. Black and white at 0.5 give 127.5 per channel, rounded to
 * #808080.
 */
export const mix = (a: string, b: string, share: number): string => {
  const [x, y] = [rgb(a), rgb(b)];
  return hex(x.map((n, i) => n + ((y[i] ?? 0) - n) * share) as Rgb);
};

/**
 * Weighted by how bright each channel looks, from 0 for black to 1 for white.
 */
export const lightness = (colour: string): number => {
  const [r, g, b] = rgb(colour);
  return (0.299 * r + 0.587 * g + 0.114 * b) / 255;
};

/** Lighter for a positive step, darker for a negative one; shadows stay coloured. */
export const shade = (colour: string, step: number): string =>
  step > 0 ? mix(colour, "#ffffff", step) : mix(colour, mix(colour, "#0a0c14", 0.85), -step);
