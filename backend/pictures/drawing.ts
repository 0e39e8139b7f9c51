import type { Pattern } from "./cloths";
import { lightness, mix, shade } from "./colours";
import type { Frame, Surface } from "./relief";

/** A piece of a garment: its outline with folds, its colour, and what is sewn on it. */
export interface Piece extends Surface {
  /** A colour of its own, or a step lighter or darker than the cloth. */
  colour?: string;
  tone?: number;
  /** Without the cloth's pattern: rib, lining, leather trims. */
  plain?: boolean;
  /** How the pattern lies, in degrees. */
  lie?: number;
  /** No cloth of its own: only what is sewn on the pieces beneath. */
  bare?: boolean;
  /** Seams, stitches and buttons. */
  trims?: string;
}

/** Draws what is sewn on a garment, in shades that stand out from its colour. */
export function needle(colour: string) {
  const dark = lightness(colour) < 0.22;
  const line = dark ? shade(colour, 0.16) : shade(colour, -0.42);
  const thread = dark ? shade(colour, 0.28) : shade(colour, lightness(colour) > 0.75 ? -0.25 : 0.3);
  const path = (d: string, stroke: string, width: number, opacity: number, more = "") =>
    `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" ${more}/>`;
  return {
    line,
    thread,
    /** Two inks for what is printed on it. */
    print:
      lightness(colour) > 0.5
        ? (["#c4512f", "#22364f"] as const)
        : (["#e8b54a", "#f3eee2"] as const),
    seam: (d: string, width = 0.9, opacity = 0.75) => path(d, line, width, opacity),
    stitch: (d: string, tint = thread) => path(d, tint, 0.75, 0.85, 'stroke-dasharray="2.2 1.5"'),
    /** Where one layer ends on another: a line with its shadow to the left. */
    edge: (d: string) =>
      `<g transform="translate(-2.4 0)">${path(d, "#000", 5, 0.1)}</g><g transform="translate(-1.2 0)">${path(d, "#000", 2.6, 0.16)}</g>${path(d, line, 1, 0.9)}`,
    button: (x: number, y: number, r = 3.1, fill = mix(colour, "#f4f1ea", 0.82)) =>
      `<g transform="translate(${x} ${y})"><circle cy="1" r="${r}" fill="#000" opacity=".28"/><circle r="${r}" fill="${fill}"/><circle r="${r * 0.72}" fill="none" stroke="#000" stroke-opacity=".16" stroke-width=".6"/><g fill="${shade(fill, -0.55)}"><circle cx="-.8" cy="-.8" r=".45"/><circle cx=".8" cy="-.8" r=".45"/><circle cx="-.8" cy=".8" r=".45"/><circle cx=".8" cy=".8" r=".45"/></g></g>`,
  };
}
export type Needle = ReturnType<typeof needle>;

/** The garment in flat colours, before light falls on it. */
export function flatPicture(
  pieces: Piece[],
  {
    colour,
    pattern,
    frame,
    width,
  }: { colour: string; pattern?: Pattern; frame: Frame; width: number },
): string {
  const lies = pattern ? [...new Set(pieces.map((p) => p.lie ?? 0))] : [];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame.x} ${frame.y} ${frame.width} ${frame.height}" width="${width}" height="${(width * frame.height) / frame.width}"><defs>${pattern?.svg ?? ""}${lies
    .map(
      (lie) =>
        `<pattern id="lie${lie}" href="#cloth" patternTransform="rotate(${lie + (pattern?.turn ?? 0)} 200 200)"/>`,
    )
    .join("")}</defs>${pieces
    .map((piece, i) => {
      if (piece.bare) return piece.trims;
      const fill = piece.colour ?? (piece.tone ? shade(colour, piece.tone) : colour);
      const edge = lightness(fill) < 0.22 ? shade(fill, 0.12) : shade(fill, -0.5);
      const path = `<path d="${piece.outline}"`;
      return `${path} fill="${fill}"/>${pattern && !piece.plain ? `${path} fill="url(#lie${piece.lie ?? 0})"/>` : ""}${path} fill="none" stroke="${edge}" stroke-opacity=".5" stroke-width=".7"/>${
        piece.trims
          ? `<clipPath id="p${i}">${path}/></clipPath><g clip-path="url(#p${i})">${piece.trims}</g>`
          : ""
      }`;
    })
    .join("")}</svg>`;
}
