/*
 * Draws the size guide's pictures and the hanger logo as SVG text and hands them to sharp. The
 * guide's art is put together once, when the module loads, and kept by name. A request lays that
 * art over a white ground and the shared body outline.
 */
import sharp from "sharp";
import { both } from "../svg";
import { svgOf } from "./model";

const ACCENT = "#ff3f6c";
const pen = (d: string, ink = "#4a4e5c", width = 1.4) =>
  `<path d="${d}" fill="none" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const FORM = both(
  pen("M0 14H11V30Q14 38 44 46Q48 62 41 80C44 104 30 122 30 144C30 164 46 178 46 204H0"),
);
/**
 * The flat end of the curve sags by about three quarters of depth, so a depth of 24 reaches y
 * 99.75. In the space pictures, space5 is row 1, place 1: apart 6, depth 25.
 */
const cups = (apart: number, depth: number, wide = 30) =>
  both(
    pen(
      `M${apart} 82C${apart} ${82 + depth} ${apart + wide} ${82 + depth} ${apart + wide} 80`,
      ACCENT,
    ),
  );
const tape = (y: number, half: number) => pen(`M${-half} ${y}Q0 ${y + 8} ${half} ${y}`, ACCENT, 4);
const bra = (band: number, depth: number) =>
  cups(2, depth, 36) + both(pen("M2 82L27 66L38 80M27 66V41", ACCENT)) + tape(106, band);

/** The size guide's pictures, by the name of their file without its ending. */
const DIAGRAMS = new Map<string, string>([
  ["b1", cups(4, 24) + tape(84, 42)],
  ["b2", cups(4, 24) + tape(106, 39)],
  ...[14, 26, 38].map((depth, at) => [`shape${at + 1}`, cups(4, depth)] as const),
  ...[1, 6, 12].flatMap((apart, row) =>
    [16, 25, 34].map((depth, at) => [`space${row * 3 + at + 1}`, cups(apart, depth, 27)] as const),
  ),
  ["size1", bra(39, 26)],
  ["size2", bra(35, 31)],
  ["size3", bra(43, 20)],
]);

/**
 * An unknown name gives undefined; a known one gives a sharp pipeline whose output format is still
 * open.
 */
export function diagram(name: string) {
  const art = DIAGRAMS.get(name);
  const ground = '<rect x="-60" width="120" height="220" fill="#fff"/>';
  return art && sharp(svgOf("-60 0 120 220", 480, 880, ground + FORM + art));
}

const HANGER = "M20 17a4 4 0 1 1 4 4v3L10 33h28L24 24";

export const logo = () =>
  sharp(
    svgOf(
      "0 0 48 48",
      120,
      120,
      `<circle cx="24" cy="24" r="23" fill="#282c3f"/>${pen(HANGER, "#fff", 2)}`,
    ),
  )
    .png()
    .toBuffer();
