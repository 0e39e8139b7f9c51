/** As much of opentype.js 2.0 as is used; it comes without types. */
declare module "opentype.js" {
  type Command = { type: string } & Partial<Record<"x1" | "y1" | "x2" | "y2" | "x" | "y", number>>;
  interface Glyph {
    advanceWidth: number;
    getPath(x: number, y: number, size: number): { commands: Command[] };
    getBoundingBox(): { x1: number; x2: number; y2: number };
  }
  export interface Font {
    unitsPerEm: number;
    charToGlyph(letter: string): Glyph;
  }
  export function parse(file: ArrayBuffer): Font;
}
