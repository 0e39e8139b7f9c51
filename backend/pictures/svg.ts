type Size = { width: number; height: number };

/** A drawing as a file of its own. Unless told otherwise, a unit of it is a pixel. */
export const svg = ({ width, height }: Size, art: string, viewBox = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" width="${width}" height="${height}">${art}</svg>`;

/** One half of a figure, and its mirror image. */
export const both = (art: string) => `${art}<g transform="scale(-1 1)">${art}</g>`;
