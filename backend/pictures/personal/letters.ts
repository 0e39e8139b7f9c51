/*
 * Turns a text into the data of a single SVG path, with the left edge and width that callers need
 * to place it. Fonts are read from disk at first use and then kept by file.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { type Font, parse } from "opentype.js";

const bundled = (name: string) => `app/assets/fonts/${name}.ttf`;
const packaged = (family: string, name: string) =>
  `node_modules/@expo-google-fonts/${family}/${name.split("_")[1]}/${name}.ttf`;

/** The face of each pattern, or a free one that is like it. */
export const FACES: Record<string, string> = {
  2: packaged("great-vibes", "GreatVibes_400Regular"),
  4: bundled("avenir_nextlt_pro_semibold"),
  5: packaged("marck-script", "MarckScript_400Regular"),
  7: packaged("cinzel", "Cinzel_700Bold"),
  8: packaged("fustat", "Fustat_700Bold"),
  9: packaged("bodoni-moda", "BodoniModa_700Bold"),
  10: packaged("dancing-script", "DancingScript_700Bold"),
  11: packaged("allura", "Allura_400Regular"),
  12: bundled("kaiseitokumin_regular"),
  13: bundled("GFSDidot_Regular"),
};

const fonts = new Map<string, Font>();

function fontOf(pattern: number) {
  const file = FACES[pattern] ?? "";
  // Copying into a new Uint8Array matters: a Node Buffer can be a view on a larger shared block,
  // and `.buffer` would then hand the parser all of that.
  const font =
    fonts.get(file) ??
    parse(new Uint8Array(readFileSync(join(__dirname, "../../..", file))).buffer);
  fonts.set(file, font);
  return font;
}

/** A text as one path on a base line at 0, with capitals that are `height` high. Some letters swing out beyond their own width. */
export function outlineOf(text: string, pattern: number, height: number) {
  const font = fontOf(pattern);
  const scale = height / font.charToGlyph("H").getBoundingBox().y2;
  let [start, left, right] = [0, 0, 0];
  let d = "";
  for (const glyph of [...text].map((letter) => font.charToGlyph(letter))) {
    // `getPath` wants the size of the em, not of a capital: for 20 high, an H of 700 units and an
    // em of 1000, that is 20 / 700 * 1000 = 28.6.
    const { commands } = glyph.getPath(start, 0, scale * font.unitsPerEm);
    for (const { type, x1, y1, x2, y2, x, y } of commands) {
      d += type + [x1, y1, x2, y2, x, y].flatMap((n) => n?.toFixed(2) ?? []).join(" ");
    }
    const { x1, x2 } = glyph.getBoundingBox();
    // The ink is measured rather than the advance, so a swash that reaches back before 0 makes
    // `left` negative and still counts in the width.
    left = Math.min(left, start + x1 * scale);
    right = Math.max(right, start + x2 * scale);
    start += glyph.advanceWidth * scale;
  }
  return { d, left, width: right - left };
}
